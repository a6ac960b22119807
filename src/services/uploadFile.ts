import { APIUrl } from './httpClient'

/** `name` is the part that the caller finds the stored file by. */
type FileToUpload = { uri: string; name: string; type?: string }
export type UploadKind = 'image' | 'video'
/** The stored files in the order in which they were sent; each address contains the name. */
type UploadReply = { data: { uploadURL: string }[] }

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

/** In a browser a file lies in the page's memory; on the phone its address is enough. */
const readBlob = async (uri: string) =>
  /^(blob|data):/.test(uri) ? (await fetch(uri)).blob() : null

/** Streams the files from the phone's storage, which `fetch` would first load into memory. */
const post = (address: string, form: FormData) =>
  new Promise<string>((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open('POST', address)
    request.setRequestHeader('Accept', 'application/json')
    request.onload = () =>
      request.status >= 200 && request.status < 300
        ? resolve(request.responseText)
        : reject(request.status)
    request.onerror = reject
    request.send(form)
  })

const uploadAs =
  (isClassic: boolean) =>
  async (
    files: FileToUpload | FileToUpload[],
    subFolder: string,
    walletID: string,
    kind: UploadKind = 'image',
  ) => {
    const purpose = { isClassic, isListed: Array.isArray(files), subFolder, kind }
    const address = `${APIUrl}api/UploadFiles/UploadMultiFiles/?subFolder=${subFolder}&WalletID=${walletID}&IsConvert=false`
    try {
      const form = new FormData()
      for (const file of [files].flat()) {
        const blob = await readBlob(file.uri)
        const { name, type } = partOf({ ...file, type: file.type || blob?.type }, purpose)
        if (blob) form.append('files', blob.slice(0, blob.size, type), name)
        else form.append('files', { uri: file.uri, name, type } as unknown as Blob)
      }
      return JSON.parse(await post(address, form)) as UploadReply
    } catch {
      return undefined
    }
  }

/** Stores files for a wallet on the server. Without a reply nothing was stored. */
export const UploadFile = uploadAs(false)
/** The same for the classic flows, which tell pictures from papers. */
export const UploadFileClassic = uploadAs(true)
