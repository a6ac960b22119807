import { useIsFocused } from '@react-navigation/core'
import { useEffect, useState } from 'react'
import {
  CheckPublish,
  CheckPublishDateImagePopUp,
  type ImageNotice,
} from '../../services/announcements'
import { dataOf } from '../../services/core/answer'
import {
  getAnnouncementID,
  getPublishDate,
  setAnnouncementID,
} from '../../services/core/deviceStorage'

/** A card that comes later than this would push the page away under the finger. */
const PATIENCE = 1500

type Card =
  /** Its room is kept until the server has told. */
  | 'awaited'
  | 'shown'
  | 'none'
  /** It comes when the holder looks elsewhere. */
  | 'late'

/** What the operator has to tell, and the holder has not put away yet. */
export function useNews() {
  const [image, setImage] = useState<ImageNotice>()
  const [announcement, setAnnouncement] = useState('')
  const [card, setCard] = useState<Card>('awaited')
  const isFocused = useIsFocused()

  useEffect(() => {
    const openedAt = Date.now()
    const hidden = getAnnouncementID()
    const closedImage = getPublishDate()

    void CheckPublishDateImagePopUp().then(async (answer) => {
      const popup = dataOf(answer)
      if (popup && popup.id !== (await closedImage)) setImage(popup)
    })
    // After a card was put away there is seldom another.
    void hidden.then((id) => id && setCard('none'))
    void CheckPublish().then(async (answer) => {
      const id = dataOf(answer)
      const before = await hidden
      if (!id || id === before) return setCard('none')
      setAnnouncement(id)
      setCard(before && Date.now() - openedAt > PATIENCE ? 'late' : 'shown')
    })
  }, [])

  if (card === 'late' && !isFocused) setCard('shown')

  return {
    image,
    /** Called when the picture was closed. */
    markSeen: () => setImage(undefined),
    card,
    hideCard() {
      void setAnnouncementID(announcement)
      setCard('none')
    },
  }
}
