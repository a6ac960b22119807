import { Text } from '../../components/ui/Text'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { Heading } from '../../shared/components/content/Heading'
import { NothingFound } from '../../shared/components/lists/NothingFound'
import { Spinner } from '../../shared/components/motion/Spinner'
import { State } from '../State'

export function Texts() {
  const text = t('General.MyAccountMsg')
  return (
    <>
      <State name="AppText: header bold, caption bold, regular, small">
        <AppText size="title">{text}</AppText>
        <AppText bold size="body">
          {text}
        </AppText>
        <AppText>{text}</AppText>
        <AppText size="small">{text}</AppText>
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
      <State name="Text: large, small, medium, caption, header, description, red, bold">
        <Text large>{text}</Text>
        <Text small>{text}</Text>
        <Text medium>{text}</Text>
        <Text caption>{text}</Text>
        <Text header>{text}</Text>
        <Text description>{text}</Text>
        <Text red>{text}</Text>
        <Text bold>{text}</Text>
      </State>
    </>
  )
}
