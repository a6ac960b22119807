import { isRTL } from '../i18n'
import { shows } from './core/changes'
import { languageID } from './core/languageID'
import { filled, or, record, rows, word, type ReadBy } from './core/read'
import { CrudService, get, getBare } from './core/rest'

/** One page of an announcement. */
const slide = record({ image: filled, title: word, description: word })
export type Slide = ReadBy<typeof slide>

const imageNotice = record({ id: filled, image: filled })
export type ImageNotice = ReadBy<typeof imageNotice>

export const GetPublish = () =>
  CrudService.Create('Notifications/GetPublish', { isLanguage: isRTL() ? 2 : 1 }, rows(slide))

/** The id of the announcement that is out now. */
export const CheckPublish = () => get('Notifications/CheckThePublishDate', filled)

/** The picture that lies over the home page, if there is one. */
export const CheckPublishDateImagePopUp = () =>
  CrudService.Create(
    'Notifications/CheckThePopUp',
    { language: languageID() },
    or(imageNotice, undefined),
  )

/** How many notifications wait unread. */
export const GetNotificationCount = shows(['notifications'], () =>
  getBare(
    'Notifications/GetCountNotifications',
    (body) => record({ totalofNotification: filled })(body).totalofNotification,
  ),
)
