export type IntegrityIssue = 'rooted' | 'vpn' | 'pinning'

export type Integrity = { check(): Promise<IntegrityIssue | null> }
