export default {
  ScanQR: 'Scan QR code',
  PlaceTheQRcode: 'Place the QR code on the scanner below',
  QRError: 'Wrong QR code',
  SomethingWentWrong: 'Wrong QR code, Please try another QR code',
  NoAvailableQRcode:
    'No QR code is available in the image or the QR code is not clear, please try another QR code image',
  Retry: 'Retry',
  QRNotFound: 'QR not found',
  CheckingCamera: 'Checking Camera Access...',
  ChoosePicture: 'Choose a picture',
  NoCamera: 'The camera did not open. You can choose a picture of the code.',
}
