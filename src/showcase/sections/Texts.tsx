import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { NothingFound } from '../../shared/components/lists/NothingFound'
import { Spinner } from '../../shared/components/motion/Spinner'
import { textSizes, type TextSize } from '../../shared/textSizes'
import { State } from '../State'

export function Texts() {
  const text = t('General.MyAccountMsg')
  return (
    <>
      <State name="AppText, by size">
        {(Object.keys(textSizes) as TextSize[]).map((size) => (
          <AppText key={size} size={size}>
            {size}: {text}
          </AppText>
        ))}
      </State>
      <State name="Heading: of a page, of a part">
        <Heading isPage>{text}</Heading>
        <Heading>{text}</Heading>
      </State>
      <State name="NothingFound, Spinner">
        <NothingFound searchText={t('General.Search')} />
        <Spinner />
      </State>
      <State name="Numbers keep their order">
        <AppText size="body">+962 79 012 3456</AppText>
        <AppText size="body">1,250.500 JOD</AppText>
        <AppText size="body">JO94 CBJO 0010 0000 0000 0131 0003 02</AppText>
      </State>
    </>
  )
}
