import { isRTL } from '../../i18n'
import type { PickedFile } from '../../platform/picker/types'
import { done, mapAnswer } from '../../services/core/answer'
import { GetLimitProfilesDocuments } from '../../services/limitProfiles'

/** A required document. The operator's staff identify it by the English name. */
type AskedDocument = { label: string; nameEN: string }
export type SupportingFile = PickedFile & Pick<AskedDocument, 'nameEN'>

/** Loads the required documents in both languages, which the server lists in the same order. */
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

/** Gives each file a unique name. The document's name ends at the second "_", so it must not contain one. */
export const uploadsOf = (files: SupportingFile[]) =>
  files.map(({ uri, type, nameEN }, place) => ({
    uri,
    type,
    name: `ZUZ_${nameEN.replace(/[\\/:_.]/g, ' ').trim()}_${place + 1}`,
  }))

/** The request's member that lists the uploaded files. */
export const documentsOf = (files: SupportingFile[], paths: string[]) =>
  JSON.stringify(files.map(({ nameEN }, place) => ({ label: nameEN.trim(), url: paths[place] })))
