import { bothLanguages, record, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

/** The answers are HTML. */
const question = record({ question: bothLanguages, answer: bothLanguages })
export type FaqItem = ReadBy<typeof question>

/** Frequently asked questions. */
export const FAQQuestion = () => CrudService.Get('FAQ', question)
