import { useIsFocused } from '@react-navigation/core'
import { useEffect, useState } from 'react'
import {
  CheckPublish,
  CheckPublishDateImagePopUp,
  type ImageNotice,
} from '../../services/announcements'
import {
  getAnnouncementID,
  getPublishDate,
  setAnnouncementID,
} from '../../services/core/deviceStorage'

/** So long the page waits for the card's place before it draws what comes below. */
const PATIENCE = 1500

/** What the operator has to tell, and the holder has not put away yet. */
export function useNews() {
  const [image, setImage] = useState<ImageNotice | null>(null)
  const [announcement, setAnnouncement] = useState('')
  const [isPlaced, setPlaced] = useState(false)
  const [isCardShown, setCardShown] = useState(false)
  const isFocused = useIsFocused()

  useEffect(() => {
    let isLate = false
    const timer = setTimeout(() => {
      isLate = true
      setPlaced(true)
    }, PATIENCE)
    const hiddenAnnouncement = getAnnouncementID()
    const closedImage = getPublishDate()

    void CheckPublishDateImagePopUp().then(async (popup) => {
      if (popup?.image && String(popup.id) !== (await closedImage)) setImage(popup)
    })
    void CheckPublish().then(async (id) => {
      const isNew = id !== undefined && String(id) !== (await hiddenAnnouncement)
      if (isNew) setAnnouncement(String(id))
      if (isNew && !isLate) setCardShown(true)
      setPlaced(true)
    })
    return () => clearTimeout(timer)
  }, [])

  // A card that is late would push the page away under the finger: it comes while another screen is open.
  if (announcement && !isCardShown && !isFocused) setCardShown(true)

  return {
    image,
    /** Called when the picture was closed. */
    markSeen: () => setImage(null),
    /** It is known whether the card stands on the page. */
    isPlaced,
    isCardShown: isCardShown && !!announcement,
    hideCard() {
      void setAnnouncementID(announcement)
      setAnnouncement('')
    },
  }
}
