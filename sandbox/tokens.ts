import { createHmac, timingSafeEqual } from 'node:crypto'
import { settings } from './settings'
import type { State } from './state'

/**
 * A token contains its data and a signature. It is not stored here, so clients stay signed in when the
 * sandbox is reset or restarted.
 */
export type Token = { kind: 'public' | 'private'; subject: string; issuedAt: number }

const sign = (content: string) =>
  createHmac('sha256', `tokens ${settings.EnsaltKey}`).update(content).digest('base64url')

export function issueToken(kind: Token['kind'], subject: string) {
  const token: Token = { kind, subject, issuedAt: Date.now() }
  const content = Buffer.from(JSON.stringify(token)).toString('base64url')
  return `${content}.${sign(content)}`
}

/** Reads the token of an `Authorization` header. Null if its signature is wrong or made with an earlier key. */
export function readToken(authorization = '', { tokens }: State): Token | null {
  const [content = '', signature = ''] = authorization.replace(/^Bearer /, '').split('.')
  const [given, right] = [Buffer.from(signature), Buffer.from(sign(content))]
  if (given.length !== right.length || !timingSafeEqual(given, right)) return null
  const token: Token = JSON.parse(Buffer.from(content, 'base64url').toString())
  return token.issuedAt > tokens.newKeysAt ? token : null
}

export const isExpired = ({ kind, issuedAt }: Token, { tokens }: State) =>
  kind === 'private' &&
  (issuedAt + tokens.lifetimeMs <= Date.now() || issuedAt <= tokens.endedBefore)
