/*
 * Declares the routes of the classic registration and of its resubmission, and the flow object
 * that ties them to their folder. The resubmission pages sit in a navigator of their own, so some
 * of them are also listed with the navigator that holds them.
 */
import { folder, type Flow, type Later, type Nested } from '../../navigation/flow'

/** What holders do again whose registration was sent back. */
export type ResubmissionRoutes = {
  RejectedWrongInformation: undefined
  RejectedDocumentImages: undefined
  RejectAdditionalImage: undefined
  RejectedConfirmLivenessCheck: undefined
  RejectedLivenessCheck: undefined
  RejectedRecordingSelfie: undefined
  RejectedProcessing: undefined
  RejectedConfirmation: undefined
}

/**
 * The keys also pick the types for the flow below, so each must be a name in ResubmissionRoutes.
 */
const inner = {
  RejectedWrongInformation: 'ResubmissionStackScreen',
  RejectedDocumentImages: 'ResubmissionStackScreen',
  RejectAdditionalImage: 'ResubmissionStackScreen',
  RejectedConfirmLivenessCheck: 'ResubmissionStackScreen',
} as const

export type ClassicRegistrationRoutes = {
  RegistrationStackScreen: Later
  ResubmissionStackScreen: Nested<ResubmissionRoutes>
}

export const classicRegistration: Flow<
  ClassicRegistrationRoutes,
  Pick<ResubmissionRoutes, keyof typeof inner>
> = {
  load: folder('RegistrationFlow'),
  routes: {
    RegistrationStackScreen: {},
    ResubmissionStackScreen: {},
  },
  inner,
}
