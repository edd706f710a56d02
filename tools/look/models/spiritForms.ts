import type { Models } from "../world/models";
import { forms } from "../world/spiritForms";

/** What roles turn into, in windows and in a fight. */
export default {
  "psychic/6001": { figure: forms.kun },
  "psychic/6002": { figure: forms.fox },
  "psychic/6003": { figure: forms.phoenix },
  "psychic/6004": { figure: forms.dragon },
  "psychic/6005": { figure: forms.general },
  "psychic/6011": { figure: forms.stone },
  "psychic/6012": { figure: forms.jade },
  "psychic/6013": { figure: forms.gilded },
} satisfies Models;
