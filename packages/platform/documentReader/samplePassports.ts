const portrait = (skin: string, hair: string, shirt: string) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="140" height="152"><path d="M0 0h140v152H0z" fill="#DCE8F5"/><path d="M32 116V62a38 40 0 0 1 76 0v54z" fill="${hair}"/><path d="M14 152q4-40 56-40t56 40z" fill="${shirt}"/><path d="M59 92h22v22q-11 14-22 0z" fill="${skin}"/><ellipse cx="70" cy="68" rx="27" ry="33" fill="${skin}"/><path d="M41 62q2-34 34-30 24 2 24 30-16-4-26-18-10 14-32 18z" fill="${hair}"/><path d="M59 68v2m22-2v2M62 85q8 7 16 0" fill="none" stroke="#1C2330" stroke-width="3.5" stroke-linecap="round"/></svg>`,
  )}`;

const MIRA = {
  familyName: 'OKANDE',
  givenNames: 'MIRA ELIN',
  birthDate: '19900314',
  sexCode: 'F',
  portrait: portrait('#D9A27B', '#3A2A24', '#13579A'),
};
const TEO = {
  familyName: 'VARNHOLT',
  givenNames: 'TEO',
  birthDate: '19851102',
  sexCode: 'M',
  portrait: portrait('#F0C9A8', '#8A5A2B', '#1B7F4B'),
};

/** `monthsLeft` counts from today. The first two are all that a phone's three-button alert can offer. */
const ROWS = [
  { label: 'Velmora passport', holder: MIRA, country: 'VLM', number: 'V48201736', monthsLeft: 96 },
  { label: 'Norland passport', holder: MIRA, country: 'NRL', number: 'N70315582', monthsLeft: 72 },
  { label: 'Sundara passport', holder: MIRA, country: 'SDR', number: 'S19944027', monthsLeft: 60 },
  { label: 'Soon to expire', holder: MIRA, country: 'NRL', number: 'N20488163', monthsLeft: 3 },
  { label: 'Expired', holder: MIRA, country: 'SDR', number: 'S05127790', monthsLeft: -2 },
  {
    label: 'Issued in 2018',
    holder: MIRA,
    country: 'VLM',
    number: 'V11739054',
    monthsLeft: 12,
    issueDate: '20180605',
  },
  { label: "Someone else's", holder: TEO, country: 'VLM', number: 'V66092418', monthsLeft: 84 },
];

/**
 * Date.UTC carries months past the year's end: in November 2026, 3 months ahead is month index 13,
 * which gives "20270201". Day 1 exists in every month, so a short month cannot push the date into
 * the next. Building the date in UTC keeps toISOString from moving it to the day before.
 */
function firstOfMonth(monthsFromNow: number) {
  const today = new Date();
  return new Date(Date.UTC(today.getFullYear(), today.getMonth() + monthsFromNow, 1))
    .toISOString()
    .slice(0, 10)
    .replaceAll('-', '');
}

/** What the chips of the invented passports hold. */
export const samplePassports = () =>
  ROWS.map(({ label, holder, country, number, monthsLeft, issueDate = firstOfMonth(-24) }) => {
    const expiryDate = firstOfMonth(monthsLeft);
    // The first line of a passport's machine-readable zone, such as "P<VLMOKANDE<<MIRA<ELIN",
    // filled up with "<" to 44 characters. padEnd does not shorten, so a longer name would exceed
    // that length.
    const mrzString = `P<${country}${holder.familyName}<<${holder.givenNames}`
      .replaceAll(' ', '<')
      .padEnd(44, '<');
    const claims = {
      ...holder,
      passportNumberIdentifier: number,
      natlCode: country,
      issuerCode: country,
      expiryDate,
      mrzString,
    };
    return { label, issueDate, claims };
  });
