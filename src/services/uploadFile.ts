import { t } from '../i18n'
import { contentAddress } from '../utils/addresses'
import { done, refused, type Answer } from './core/answer'
import { answerOf } from './core/answerOf'
import { changes } from './core/changes'
import { getPrivateToken } from './core/deviceStorage'
import { ANSWER_TIME, TransportFailure } from './core/httpClient'
import { nonEmptyText, required, messageText, record, rows, Unreadable } from './core/read'
import { withToken } from './core/tokens'

/**
 * `name` becomes part of the name under which the file is stored. `type` is "image", "video" or the MIME
 * type from the picker, such as "application/pdf", since the URI of a file on Android has no extension.
 */
type FileToUpload = { uri: string; name: string; type?: string }

const jpg = { extension: '.jpg', type: 'image/jpeg' }
const pdf = { extension: '.pdf', type: 'application/pdf' }
const mp4 = { extension: '.mp4', type: 'video/mp4' }
/** The video format of some browsers. */
const webm = { extension: '.webm', type: 'video/webm' }

/** The file name and content type of an uploaded file. */
export function partOf({ uri, name, type = '' }: FileToUpload, contentType = '') {
  const isPdf = [type, contentType].includes(pdf.type) || /\.pdf$/i.test(uri)
  const video = contentType.startsWith(webm.type) ? webm : mp4
  const format = isPdf ? pdf : type.startsWith('video') ? video : jpg
  return { name: `_${name}${format.extension}`, type: format.type }
}

/** The phone or the browser could not provide the file. */
class UnreadableFile extends Error {}

/**
 * The content of a file in a browser. Undefined on phones, which stream the file from its address.
 */
async function contentOf({ uri }: FileToUpload) {
  if (/^(blob|data):/.test(uri))
    return (await fetch(uri).catch(() => Promise.reject(new UnreadableFile()))).blob()
  if (!/^(file|content|ph|assets-library):|^\//.test(uri)) throw new UnreadableFile()
}

async function formOf(files: readonly FileToUpload[], field: string) {
  const form = new FormData()
  for (const file of files) {
    const content = await contentOf(file)
    const { name, type } = partOf(file, content?.type)
    if (content) form.append(field, content.slice(0, content.size, type), name)
    else form.append(field, { uri: file.uri, name, type } as unknown as Blob)
  }
  return form
}

/**
 * Sends the form with `XMLHttpRequest`, which streams files from the phone's storage; `fetch` would
 * load them into memory first. The timeout restarts with each progress event, so a slow upload
 * continues as long as data moves.
 */
export const post = (address: string, form: FormData, token?: string | null) =>
  new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest()
    let timer: ReturnType<typeof setTimeout>
    const restartTimeout = () => {
      clearTimeout(timer)
      timer = setTimeout(() => request.abort(), ANSWER_TIME)
    }
    request.upload.onprogress = restartTimeout
    request.onprogress = restartTimeout
    request.onloadend = () => {
      clearTimeout(timer)
      if (request.status >= 200 && request.status < 300) resolve(request.responseText)
      else reject(new TransportFailure('UploadMultiFiles', request.status))
    }
    request.open('POST', address)
    request.setRequestHeader('Accept', 'application/json')
    if (token) request.setRequestHeader('Authorization', `Bearer ${token}`)
    request.send(form)
    restartTimeout()
  })

type Reply = { uploadURL?: unknown; data?: unknown }

/** Sends files in one field of a form, and reads the reply. */
const upload = <Data>(
  path: string,
  files: readonly FileToUpload[],
  field: string,
  read: (reply: Reply) => Data,
  send = post,
): Promise<Answer<Data>> =>
  answerOf(async () => {
    let form
    try {
      form = await formOf(files, field)
    } catch (error) {
      if (error instanceof UnreadableFile) return refused(t('General.UnreadableFile'))
      throw error
    }
    const reply = parsed(await send(contentAddress(`api/UploadFiles/${path}`), form))
    return reply.succeeded === false ? refused(messageText(reply.msg)) : done(read(reply))
  })

/** Uploads the holder's profile picture. Returns its path. */
export const uploadAvatar = changes(['walletRecord'], (uri: string, walletID: string) =>
  upload(
    `UploadAvatar/?WalletID=${walletID}`,
    [{ uri, name: 'userAvata' }], // the server's spelling
    'file',
    ({ uploadURL }) => nonEmptyText(uploadURL),
    (address, form) => withToken(async () => post(address, form, await getPrivateToken())),
  ),
)

const storedFiles = required(rows(record({ uploadURL: nonEmptyText })))

function decoded(address: string) {
  try {
    return decodeURIComponent(address)
  } catch {
    return address
  }
}

/**
 * The path of each uploaded file, in the order of the files. A path contains the name of its file.
 * When several names match ("Doc_1" and "Doc_10"), the longest one counts.
 */
export function pathsOf(files: readonly FileToUpload[], data: unknown) {
  const paths = storedFiles(data).map(({ uploadURL }) => uploadURL)
  const longestFirst = files.map(({ name }) => name).sort((a, b) => b.length - a.length)
  const ownerOf = (path: string) =>
    files.length === 1 ? files[0]!.name : longestFirst.find((name) => decoded(path).includes(name))
  const unassigned = paths.map((path) => ({ path, name: ownerOf(path) }))
  return files.map(({ name }) => {
    const place = unassigned.findIndex((stored) => stored.name === name)
    if (place < 0) throw new Unreadable('a file was not stored')
    return unassigned.splice(place, 1)[0]!.path
  })
}

function parsed(text: string) {
  try {
    return Object(JSON.parse(text))
  } catch {
    throw new Unreadable('no reply')
  }
}

/**
 * Uploads files for a wallet. Done only if all of them were stored; the data has the path of each.
 *
 *     const answer = await UploadFile([{ uri, name: '_frontIdImage' }, …], 'Registrations', walletID)
 *     if (answer.outcome === 'done') const [frontSide, backSide] = answer.data
 */
export const UploadFile = <const Files extends readonly FileToUpload[]>(
  files: Files,
  subFolder: string,
  walletID: string,
) =>
  upload(
    `UploadMultiFiles/?subFolder=${subFolder}&WalletID=${walletID}&IsConvert=false`,
    files,
    'files',
    ({ data }) => pathsOf(files, data) as { -readonly [Place in keyof Files]: string },
  )
