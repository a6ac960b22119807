import { changes } from './core/changes'
import { encryptMembers } from './core/encryption'
import { or, record, optionalText } from './core/read'
import { CrudService } from './core/rest'

/** The reply to a change of a credential: a new private token, which replaces the old one. */
export const newToken = or(record({ token: optionalText }), { token: '' })

/** The server's message if the new password equals the current one. */
export const SAME_PASSWORD = 'The new Password should be different than the current password'

/** The server's message for a wrong old password. */
export const WRONG_PASSWORD = 'Unvalid Old Password'

export const ChangePasswords = changes(
  [],
  (form: { UserName: string; oldPassword: string; NewPassword: string }) =>
    CrudService.Create('ApplicationUser/ChangePassword', encryptMembers(form), newToken),
)

export const UpdatePinCode = changes([], (form: { newPin: string; oldPin: string }) =>
  CrudService.Create('ApplicationUser/UpdatePinCode', encryptMembers(form), newToken),
)

/** Sets a new PIN with an SMS code. */
export const ForgetPinCode = changes([], (form: { newPin: string; OTP: string }) =>
  CrudService.Create('ApplicationUser/ForgetPinCode', encryptMembers(form), newToken),
)
