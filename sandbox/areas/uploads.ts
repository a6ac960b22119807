import { defineArea, endpoint } from '../define'

export default defineArea({
  rest: {
    'POST UploadFiles/UploadMultiFiles': endpoint(
      'subFolder WalletID IsConvert=false',
      ({ files, params, keepFile }) => {
        const folder = `${params.subFolder}/${params.WalletID}`
        return files.map((file) => ({ uploadURL: keepFile(folder, file) }))
      },
    ),
  },
})
