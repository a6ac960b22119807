import { isRTL } from '../../i18n'
import type { PickedFile } from '../../platform/picker/types'
import { done, mapAnswer } from '../../services/core/answer'
import { GetLimitProfilesDocuments } from '../../services/limitProfiles'

/** A paper that the operator wants to see. Its people know it by the English name. */
type AskedDocument = { label: string; nameEN: string }
export type SupportingFile = PickedFile & Pick<AskedDocument, 'nameEN'>

/** What the operator wants, in the holder's language. Both lists have the same order. */
export async function askForDocuments() {
  const [arabic, english] = await Promise.all([
    GetLimitProfilesDocuments({ LanguageID: '2' }),
    GetLimitProfilesDocuments({ LanguageID: '1' }),
  ])
  if (english.outcome !== 'done') return english
  return mapAnswer(isRTL() ? arabic : done(english.data), ({ Comment, Data }) => ({
    comment: Comment,
    documents: Data.map(({ Label }, place): AskedDocument => ({
      label: Label,
      nameEN: english.data.Data[place]?.Label ?? Label,
    })),
  }))
}

/** Each file has a name of its own, in which the document's ends at the second "_". */
export const uploadsOf = (files: SupportingFile[]) =>
  files.map(({ uri, type, nameEN }, place) => ({
    uri,
    type,
    name: `ZUZ_${nameEN.replace(/[\\/:_.]/g, ' ').trim()}_${place + 1}`,
  }))

/** What the request says of the stored files. */
export const documentsOf = (files: SupportingFile[], paths: string[]) =>
  JSON.stringify(files.map(({ nameEN }, place) => ({ label: nameEN.trim(), url: paths[place] })))
