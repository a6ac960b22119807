import { isRTL } from '../i18n'
import { shows } from './core/changes'
import { languageID } from './core/languageID'
import { nonEmptyText, or, record, rows, optionalText, type ReadBy } from './core/read'
import { CrudService, get, getBare } from './core/rest'

/** One page of an announcement. */
const slide = record({ image: optionalText, title: optionalText, description: optionalText })

const imageNotice = record({ id: nonEmptyText, image: nonEmptyText })
export type ImageNotice = ReadBy<typeof imageNotice>

export const GetPublish = () =>
  CrudService.Create('Notifications/GetPublish', { isLanguage: isRTL() ? 2 : 1 }, rows(slide))

/** The id of the current announcement. */
export const CheckPublish = () => get('Notifications/CheckThePublishDate', nonEmptyText)

/** The picture that pops up over the home page, if there is one. */
export const CheckPublishDateImagePopUp = () =>
  CrudService.Create(
    'Notifications/CheckThePopUp',
    { language: languageID() },
    or(imageNotice, undefined),
  )

/** The number of unread notifications. */
export const GetNotificationCount = shows(['notifications'], () =>
  getBare(
    'Notifications/GetCountNotifications',
    (body) => record({ totalofNotification: nonEmptyText })(body).totalofNotification,
  ),
)
