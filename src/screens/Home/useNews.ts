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

/** While 'awaited', a placeholder is drawn, so that the page doesn't jump when the card appears. */
type Card = 'awaited' | 'shown' | 'none'

/** Announcements that the holder hasn't closed yet: a full-screen picture, and a card on the page. */
export function useNews() {
  const [image, setImage] = useState<ImageNotice>()
  const [announcement, setAnnouncement] = useState('')
  const [card, setCard] = useState<Card>('awaited')

  useEffect(() => {
    const hiddenId = getAnnouncementID()
    const closedImageId = getPublishDate()

    void CheckPublishDateImagePopUp().then(async (answer) => {
      const popup = dataOf(answer)
      if (popup && popup.id !== (await closedImageId)) setImage(popup)
    })
    void CheckPublish().then(async (answer) => {
      const id = dataOf(answer)
      const isNew = !!id && id !== (await hiddenId)
      if (isNew) setAnnouncement(id)
      setCard(isNew ? 'shown' : 'none')
    })
  }, [])

  return {
    image,
    markSeen: () => setImage(undefined),
    card,
    hideCard() {
      void setAnnouncementID(announcement)
      setCard('none')
    },
  }
}
