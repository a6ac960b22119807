import dayjs from 'dayjs'

/** "05 Mar 2026": documents have their dates in English, whatever the language of the page. */
export const writtenDay = (date: Date) => dayjs(date).locale('en').format('DD MMM YYYY')
export const writtenTime = (date: Date) => dayjs(date).locale('en').format('DD MMM YYYY - HH:mm:ss')
