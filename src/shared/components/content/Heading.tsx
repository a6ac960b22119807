import { AppColors } from '../../colors'
import { AppText, type AppTextProps } from './AppText'

type Props = AppTextProps & {
  /** Names the page itself, not a part of it. */
  isPage?: boolean
}

export const Heading = ({ isPage, ...props }: Props) => (
  <AppText
    bold
    fontSize={isPage ? 22 : 17}
    lineHeight={isPage ? 30 : 24}
    color={AppColors.lightBlue}
    role="heading"
    {...props}
  />
)
