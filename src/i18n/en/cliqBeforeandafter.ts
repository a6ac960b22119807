export default {
  Attention: 'Attention',
  ActiveAccountcliq: 'Activate your CliQ account before',
  continuesta: 'to keep enjoying our journey!',
  Sep15: 'Sep 15',
  NotAllowed: 'Not Allowed',
  Activatecliqaccountbefore: 'Activate Your CliQ account to keep enjoying our journey smoothly',
  ActivateCliq: 'Activate CliQ',
  Cliq: 'Alias',
}
