import { changes } from './core/changes'
import { sealed } from './core/encryption'
import { or, record, optionalText } from './core/read'
import { CrudService } from './core/rest'

/** The private token that goes with a new credential; the old one ends. */
export const newToken = or(record({ token: optionalText }), { token: '' })

export const ChangePasswords = changes(
  [],
  (form: { UserName: string; oldPassword: string; NewPassword: string }) =>
    CrudService.Create('ApplicationUser/ChangePassword', sealed(form), newToken),
)

export const UpdatePinCode = changes([], (form: { newPin: string; oldPin: string }) =>
  CrudService.Create('ApplicationUser/UpdatePinCode', sealed(form), newToken),
)

/** Sets a new PIN with the code that was sent for it. */
export const ForgetPinCode = changes([], (form: { newPin: string; OTP: string }) =>
  CrudService.Create('ApplicationUser/ForgetPinCode', sealed(form), newToken),
)
