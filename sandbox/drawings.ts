const coin = (x: number, y: number, r: number) =>
  `<g transform="translate(${x} ${y})"><circle r="${r}" fill="#fff"/><circle r="${r * 0.74}" fill="none" stroke="#45A1FF" stroke-width="${r * 0.14}"/><path d="M0 ${-r * 0.36}V${r * 0.36}M${-r * 0.26} ${-r * 0.12}H${r * 0.26}M${-r * 0.26} ${r * 0.14}H${r * 0.26}" stroke="#29519C" stroke-width="${r * 0.15}" stroke-linecap="round"/></g>`

const star = (x: number, y: number, r: number, opacity = 0.9) =>
  `<path transform="translate(${x} ${y}) scale(${r})" d="M0-1Q.14-.14 1 0Q.14.14 0 1Q-.14.14-1 0Q-.14-.14 0-1z" fill="#fff" opacity="${opacity}"/>`

const shadow = (rx: number, y: number) =>
  `<ellipse cy="${y}" rx="${rx}" ry="${rx * 0.09}" fill="#081E42" opacity=".22"/>`

const phone = (x: number, turn: number, screen: string) =>
  `<g transform="translate(${x} 4) rotate(${turn})"><rect x="-46" y="-92" width="92" height="184" rx="18" fill="#081E42"/><rect x="-39" y="-85" width="78" height="170" rx="12" fill="#fff"/><rect x="-13" y="-79" width="26" height="5" rx="2.5" fill="#081E42" opacity=".25"/>${screen}</g>`

const rows = `<rect x="-27" y="30" width="54" height="8" rx="4" fill="#E3F1FF"/><rect x="-27" y="46" width="36" height="8" rx="4" fill="#E3F1FF"/>`

const badge = (x: number, y: number, colour: string, sign: string) =>
  `<g transform="translate(${x} ${y})"><circle r="29" fill="#fff"/><g transform="scale(1.35) translate(-12 -12)" fill="none" stroke="${colour}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round">${sign}</g></g>`

/** Our own drawings. Each is centred on the origin and fits 440 by 330. */
export const drawings: Record<string, string> = {
  /** The chip and the contactless symbol of a bank card. The client draws the card's data above them. */
  chip: `<g transform="translate(-158 -44)"><rect x="-34" y="-25" width="68" height="50" rx="10" fill="#fff" opacity=".85"/><path d="M-34 0h68M0-25v50" stroke="#29519C" stroke-width="2.5" opacity=".5"/></g>
<path d="M-102-58q12 14 0 28M-89-66q18 22 0 44M-76-74q24 30 0 60" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".85"/>`,

  card: `${shadow(120, 128)}
<g transform="translate(26 -26) rotate(10)"><rect x="-112" y="-70" width="224" height="140" rx="18" fill="#DB0D89"/><circle cx="84" cy="-70" r="74" fill="#fff" opacity=".12"/></g>
<g transform="translate(-16 20) rotate(-8)"><clipPath id="front"><rect x="-118" y="-74" width="236" height="148" rx="18"/></clipPath><g clip-path="url(#front)"><rect x="-118" y="-74" width="236" height="148" fill="#fff"/><circle cx="104" cy="66" r="104" fill="#45A1FF" opacity=".22"/><circle cx="120" cy="84" r="74" fill="#45A1FF" opacity=".45"/></g>
<rect x="-94" y="-34" width="40" height="30" rx="7" fill="#29519C"/><path d="M-94-19h40M-74-34v30" stroke="#fff" stroke-width="2" opacity=".6"/>
<path d="M-38-30q9 11 0 22M-28-36q14 17 0 34" fill="none" stroke="#29519C" stroke-width="4" stroke-linecap="round"/>
<g fill="#081E42" opacity=".75"><rect x="-94" y="20" width="36" height="9" rx="4.5"/><rect x="-50" y="20" width="36" height="9" rx="4.5"/><rect x="-6" y="20" width="36" height="9" rx="4.5"/></g><rect x="-94" y="42" width="62" height="8" rx="4" fill="#081E42" opacity=".3"/></g>
${star(-166, -74, 15)}${star(172, 70, 19)}${star(-152, 92, 9, 0.6)}${star(150, -104, 9, 0.6)}`,

  transfer: `${shadow(176, 118)}
${phone(-128, -7, `<circle cy="-30" r="22" fill="#45A1FF"/><circle cy="-36" r="7.5" fill="#fff"/><path d="M-13-18q13-15 26 0" fill="#fff"/>${rows}`)}
${phone(128, 7, `<circle cy="-30" r="22" fill="#009662"/><path d="M-9-30l7 7 12-13" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>${rows}`)}
<path d="M-70-58Q0-142 70-58" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-dasharray="2 13"/>
<g transform="translate(4 -94) rotate(12)"><path d="M-34 2L36-20 12 34 0 12z" fill="#fff"/><path d="M36-20L0 12l-6 20 10-12z" fill="#DB0D89"/></g>
${coin(-26, 22, 21)}${coin(24, 44, 26)}${coin(14, -12, 14)}${star(-44, 78, 10)}${star(58, -10, 8, 0.7)}`,

  bills: `${shadow(104, 132)}
<g transform="rotate(-4)"><path d="M-74-126h148v238l-18.5-14-18.5 14-18.5-14-18.5 14-18.5-14-18.5 14-18.5-14-18.5 14z" fill="#fff"/>
<circle cy="-84" r="22" fill="#E3F1FF"/><path d="M4-100l-14 18h9l-3 14 14-18h-9z" fill="#45A1FF"/>
<g fill="#081E42"><g opacity=".16"><rect x="-50" y="-46" width="58" height="9" rx="4.5"/><rect x="-50" y="-22" width="44" height="9" rx="4.5"/><rect x="-50" y="2" width="52" height="9" rx="4.5"/></g><g opacity=".4"><rect x="26" y="-46" width="24" height="9" rx="4.5"/><rect x="26" y="-22" width="24" height="9" rx="4.5"/><rect x="26" y="2" width="24" height="9" rx="4.5"/></g></g>
<path d="M-50 30H50" stroke="#081E42" stroke-width="2" stroke-dasharray="5 6" opacity=".3"/><rect x="-8" y="44" width="58" height="14" rx="7" fill="#29519C"/></g>
<g transform="translate(74 84)"><circle r="33" fill="#fff"/><circle r="27" fill="#009662"/><path d="M-12 0l8 9 16-17" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/></g>
${badge(-150, -44, '#45A1FF', '<path d="M12 22a7 7 0 0 0 7-7c0-2-1-3.9-3-5.500s-3.5-4-4-6.500c-.5 2.5-2 4.9-4 6.500C6 11.1 5 13 5 15a7 7 0 0 0 7 7z"/>')}
${badge(146, -66, '#DB0D89', '<path d="M12 20h.01M2 8.820a15 15 0 0 1 20 0M5 12.859a10 10 0 0 1 14 0M8.5 16.429a5 5 0 0 1 7 0"/>')}
${badge(-136, 66, '#29519C', '<path d="M13.8 16.600a1 1 0 0 0 1.2-.3l.4-.5a2 2 0 0 1 1.6-.8h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2A18 18 0 0 1 2 4a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v3a2 2 0 0 1-.8 1.600l-.5.3a1 1 0 0 0-.3 1.3 14 14 0 0 0 6.4 6.4"/>')}`,

  world: `${shadow(96, 134)}
<circle r="104" fill="#fff"/><circle r="104" fill="#45A1FF" opacity=".18"/>
<g fill="#009662"><path d="M-88-34q16-40 54-56q14 10 4 24t6 24-18 18-14 26-22-6-10-30z"/><path d="M-34 40q20-14 34 2t4 30-22 24q-18-4-18-28t2-28z"/><path d="M22-92q42 14 62 50q-8 16-26 8t-34 2-10-22 8-38z"/><path d="M44 12q28-12 46 6q-10 40-38 60-16-14-10-32t2-34z"/></g>
<g fill="none" stroke="#29519C" stroke-width="2" opacity=".28"><ellipse rx="46" ry="104"/><path d="M-104 0H104M-90-52H90M-90 52H90"/></g>
<ellipse rx="166" ry="44" transform="rotate(-18)" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-dasharray="2 13"/>
<g transform="translate(152 -66) rotate(6)"><path d="M-34 2L36-20 12 34 0 12z" fill="#fff"/><path d="M36-20L0 12l-6 20 10-12z" fill="#DB0D89"/></g>
<g fill="#DB0D89"><path d="M-44-22c-14-20-20-28-20-40a20 20 0 0 1 40 0c0 12-6 20-20 40z"/><path d="M58 44c-14-20-20-28-20-40a20 20 0 0 1 40 0c0 12-6 20-20 40z"/></g><g fill="#fff"><circle cx="-44" cy="-62" r="8"/><circle cx="58" cy="4" r="8"/></g>
${coin(-158, 56, 24)}${star(-150, -70, 14)}${star(140, 88, 11, 0.7)}`,

  gift: `${shadow(122, 126)}
<path d="M-92-8H92v116a14 14 0 0 1-14 14H-78a14 14 0 0 1-14-14z" fill="#fff"/><path d="M-92-8H92v22H-92z" fill="#081E42" opacity=".12"/>
<rect x="-108" y="-48" width="216" height="46" rx="12" fill="#fff"/><path d="M-20-48h40v46h-40zM-20-2h40v124h-40z" fill="#DB0D89"/><path d="M-20-2h40v16h-40z" fill="#081E42" opacity=".16"/>
<g fill="none" stroke="#DB0D89" stroke-width="15" stroke-linejoin="round"><path d="M0-54C-14-112-76-118-72-82C-69-60-32-54 0-54z"/><path d="M0-54C14-112 76-118 72-82C69-60 32-54 0-54z"/></g><circle cy="-54" r="15" fill="#B00A6E"/>
${coin(-158, 34, 26)}${coin(156, -22, 22)}${coin(146, 74, 16)}
${star(-138, -74, 17)}${star(118, -104, 13)}${star(-176, 96, 9, 0.6)}${star(184, 24, 8, 0.6)}
<g stroke-width="7" stroke-linecap="round"><path d="M-92-112l-8-14" stroke="#45A1FF"/><path d="M86-128l10-10" stroke="#fff"/><path d="M-170-22l-12 8" stroke="#fff"/><path d="M170-70l14-4" stroke="#45A1FF"/></g>`,
}
