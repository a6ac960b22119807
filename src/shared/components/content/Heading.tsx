import { ink } from '../../theme'
import { AppText, type AppTextProps } from './AppText'

type Props = AppTextProps & {
  /** Names the page itself, not a part of it. */
  isPage?: boolean
}

export const Heading = ({ isPage, ...props }: Props) => (
  <AppText size={isPage ? 'title' : 'heading'} color={ink.strong} role="heading" {...props} />
)
