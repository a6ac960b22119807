import { localized } from '../../../i18n'
import { HtmlView } from '../../../platform/htmlView'
import { mapAnswer } from '../../../services/core/answer'
import { getTerms } from '../../../services/terms'
import { useAnswer } from '../../useAnswer'
import { AnswerView } from '../lists/AnswerView'

type Wanted = {
  /** The server's name of the document, such as "Cliq". */
  screenName: string
  /** A coded value, such as "1=>TermsAndConditions". */
  screenType: string
}

// Without a document the data is undefined, like that of a lost answer.
const firstOf = async (wanted: Wanted) => mapAnswer(await getTerms(wanted), ([first]) => first!)

/** A document from the server. People agree to the text shown here, so there is no cached or default text. */
export const useDocument = (wanted: Wanted) => useAnswer(firstOf, wanted)

export function ServerDocument({
  of: document,
  title,
}: {
  of: ReturnType<typeof useDocument>
  title: string
}) {
  return (
    <AnswerView answer={document}>
      {({ description }) => <HtmlView html={localized(description)} title={title} />}
    </AnswerView>
  )
}
