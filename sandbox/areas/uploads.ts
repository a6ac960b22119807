import { defineArea } from '../define'

export default defineArea({
  rest: {
    'POST UploadFiles/UploadMultiFiles': ({ files, query, keepFile }) => {
      const folder = `${query.subFolder}/${query.WalletID}`
      return files.map((file) => ({ uploadURL: keepFile(folder, file) }))
    },
  },
})
