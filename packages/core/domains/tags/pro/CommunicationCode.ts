/** The ASCII codes that begin a frame, then the words that its payload can hold. */
export const CommunicationCode = {
  RequestAuthentication: '00',
  TagId: '01',
  SigfoxId: '02',
  BleMac: '03',
  FirmwareVersion: '04',
  /** An identity text of which the app makes no use. */
  OtherIdentity: '05',
  SystemStatus: '10',
  RequestActivation: '20',
  SystemCheck: '40',
  Yes: 'YS',
  No: 'NO',
  CompleteCharging: 'CE',
  IssueToReport: 'RT',
  ServiceCheckNeeded: 'SE',
  SystemCheckNoError: '0',
} as const;
