import { defineArea, endpoint, reply } from '../define'

export default defineArea({
  rest: {
    'POST UploadFiles/UploadAvatar': endpoint('WalletID', ({ wallet, files, keepFile }) => {
      if (!files[0]) return reply({})
      wallet.mainImage = keepFile(`Avatars/${wallet.number}`, files[0])
      return reply({ uploadURL: wallet.mainImage })
    }),

    'POST UploadFiles/UploadMultiFiles': endpoint(
      'subFolder WalletID IsConvert=false',
      ({ files, params, keepFile }) => {
        const folder = `${params.subFolder}/${params.WalletID}`
        return files.map((file) => ({ uploadURL: keepFile(folder, file) }))
      },
    ),
  },
})
