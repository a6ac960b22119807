export default {
  OpeningCamera: 'Getting the camera ready. The first time takes a little longer.',
  NoCamera: 'No camera found',
  NoCameraText:
    'Close other apps that use the camera and try again, or go on with a phone that has one.',
  HoldCard: 'Hold the card inside the frame. We read it by ourselves, no need to press anything.',
  TimeIsOver: 'We could not read the card yet. Try more light, and hold it flat and close.',
  ReadingCard: 'One moment, we are checking your card…',
  NoFaceOnCard: 'The face on your card can’t be seen',
  NoFaceOnCardText:
    'Hold the card flat, without light shining on its photo. We read the front once more.',
  DocumentPicture: 'Document Picture',
  HoldDocument: 'Fit the document into the frame, then take the photo.',
  PhotoFailed: 'The photo did not work. Please take it again.',
  RecordingFailed: 'The video did not work. Please record it again.',
  VideoHint: 'A short video without sound. Just look into the camera.',
  Recording: 'Recording',
  Sending: 'Sending your photos…',
  SendingText: 'This takes a few seconds. Please keep this page open.',
  NotSent: 'Your photos did not get through',
  NotSentText: 'Nothing is lost: we kept your photos. Check your connection and send them again.',
  SendAgain: 'Send again',
  PhotoMissing: 'A photo is missing or can’t be read. Please take it again.',
}
