// Most two-letter country codes are the first two letters of the three-letter code. These are the
// exceptions.
const others = Object.fromEntries(
  `ABWAW AGOAO ALAAX ANDAD AREAE ARMAM ATAAQ ATFTF ATGAG AUTAT BDIBI BENBJ BESBQ BGDBD BHSBS BIHBA
  BLRBY BLZBZ BRBBB BRNBN CAFCF CHLCL CHNCN CODCD COGCG COKCK COMKM CPVCV CUWCW CYMKY DNKDK ESHEH
  ESTEE FLKFK FROFO FSMFM GINGN GLPGP GNBGW GNQGQ GRDGD GRLGL GUFGF GUYGY IRLIE IRQIQ ISRIL JAMJM
  KAZKZ KORKR LBRLR LBYLY MACMO MAFMF MDGMG MDVMV MEXMX MLTMT MNEME MNPMP MOZMZ MTQMQ MYTYT NIUNU
  PAKPK PCNPN PLWPW PNGPG POLPL PRKKP PRTPT PRYPY PYFPF SENSN SGSGS SLBSB SLVSV SPMPM SRBRS SURSR
  SVKSK SVNSI SWESE SWZSZ SYCSC TCDTD TKMTM TUNTN TURTR TUVTV UKRUA URYUY WLFWF`
    .split(/\s+/)
    .map((codes) => [codes.slice(0, 3), codes.slice(3)]),
)

/** Converts a three-letter country code (ISO 3166) to the two-letter one. */
export const alpha2Of = (alpha3: string) => others[alpha3] ?? alpha3.slice(0, 2)

/** The flag emoji of a two-letter country code. It consists of regional indicator symbols. */
export const flagOf = (alpha2: string) =>
  String.fromCodePoint(...[...alpha2.toUpperCase()].map((letter) => 0x1f1a5 + letter.charCodeAt(0)))
