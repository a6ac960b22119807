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

/** While it is awaited the page keeps its room, so that it moves nothing however late it comes. */
type Card = 'awaited' | 'shown' | 'none'

/** What the operator has to tell, and the holder has not put away yet. */
export function useNews() {
  const [image, setImage] = useState<ImageNotice>()
  const [announcement, setAnnouncement] = useState('')
  const [card, setCard] = useState<Card>('awaited')

  useEffect(() => {
    const hidden = getAnnouncementID()
    const closedImage = getPublishDate()

    void CheckPublishDateImagePopUp().then(async (answer) => {
      const popup = dataOf(answer)
      if (popup && popup.id !== (await closedImage)) setImage(popup)
    })
    void CheckPublish().then(async (answer) => {
      const id = dataOf(answer)
      const isNew = !!id && id !== (await hidden)
      if (isNew) setAnnouncement(id)
      setCard(isNew ? 'shown' : 'none')
    })
  }, [])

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
