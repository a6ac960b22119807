import { t } from '../i18n'
import { done, refused, type Answer } from './core/answer'
import { answerOf } from './core/answerOf'
import { APIUrl, TransportFailure } from './core/httpClient'
import { filled, given, record, rows, Unreadable } from './core/read'

/** `name` becomes part of the name under which the file is stored. */
type FileToUpload = { uri: string; name: string; type?: string }
export type UploadKind = 'image' | 'video'

const jpg = { extension: '.jpg', type: 'image/jpeg' }
const pdf = { extension: '.pdf', type: 'application/pdf' }
const mp4 = { extension: '.mp4', type: 'video/mp4' }

type Purpose = { isClassic: boolean; isListed: boolean; subFolder: string; kind: UploadKind }

function formatOf(file: FileToUpload, { isClassic, isListed, subFolder, kind }: Purpose) {
  const isVideo = isListed && !isClassic ? file.type === 'video' : kind === 'video'
  if (isVideo) return mp4
  if (!isListed || !isClassic) return jpg
  if (subFolder === 'CreditCardRequests') return file.type === pdf.type ? pdf : jpg
  // The address of a browser's file has no extension, so its type tells.
  const isPicture = /\.\w+$/.test(file.uri)
    ? file.uri.toLowerCase().includes('jpg')
    : file.type?.startsWith('image/')
  return isPicture ? jpg : pdf
}

/** The name and type under which a file travels. */
export function partOf(file: FileToUpload, purpose: Purpose) {
  const { extension, type } = formatOf(file, purpose)
  return { name: `_${file.name}${extension}`, type }
}

/** A file that the phone or the browser can't give. */
class NoFile extends Error {}

/**
 * What the form carries of a file: the browser has its content in the page's memory, and the phone
 * streams it from its address.
 */
async function contentOf({ uri }: FileToUpload) {
  if (/^(blob|data):/.test(uri))
    return (await fetch(uri).catch(() => Promise.reject(new NoFile()))).blob()
  if (!/^(file|content|ph|assets-library):|^\//.test(uri)) throw new NoFile()
}

/** Streams the files from the phone's storage, which `fetch` would first load into memory. */
const post = (address: string, form: FormData) =>
  new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest()
    const lose = () => reject(new TransportFailure('UploadMultiFiles', request.status))
    request.open('POST', address)
    request.setRequestHeader('Accept', 'application/json')
    request.onload = () =>
      request.status >= 200 && request.status < 300 ? resolve(request.responseText) : lose()
    request.onerror = lose
    request.send(form)
  })

const storedFiles = record({ data: given(rows(record({ uploadURL: filled }))) })

function readReply(text: string, count: number) {
  let reply: unknown
  try {
    reply = JSON.parse(text)
  } catch {
    throw new Unreadable('no reply')
  }
  const paths = storedFiles(reply).data.map(({ uploadURL }) => uploadURL)
  if (paths.length !== count) throw new Unreadable('not every file was stored')
  return paths
}

const uploadAs =
  (isClassic: boolean) =>
  (
    files: FileToUpload | FileToUpload[],
    subFolder: string,
    walletID: string,
    kind: UploadKind = 'image',
  ): Promise<Answer<string[]>> =>
    answerOf(async () => {
      const purpose = { isClassic, isListed: Array.isArray(files), subFolder, kind }
      const address = `${APIUrl}api/UploadFiles/UploadMultiFiles/?subFolder=${subFolder}&WalletID=${walletID}&IsConvert=false`
      const form = new FormData()
      const list = [files].flat()
      try {
        for (const file of list) {
          const content = await contentOf(file)
          const { name, type } = partOf({ ...file, type: file.type || content?.type }, purpose)
          if (content) form.append('files', content.slice(0, content.size, type), name)
          else form.append('files', { uri: file.uri, name, type } as unknown as Blob)
        }
      } catch (error) {
        if (error instanceof NoFile) return refused(t('General.UnreadableFile'))
        throw error
      }
      return done(readReply(await post(address, form), list.length))
    })

/** Stores files for a wallet on the server, and gives their paths there in the same order. */
export const UploadFile = uploadAs(false)
/** The same for the classic flows, which tell pictures from papers. */
export const UploadFileClassic = uploadAs(true)
