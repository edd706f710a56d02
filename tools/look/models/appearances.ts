import type { Models } from "../world/models";
import { armed, dressed, mounted, ranked, stillBack, stillEye, stillWeapon, tattooed, watched, winged } from "../world/skins";

/** The skins of all appearance systems; a new one takes only its shape in `world/skins`. */
export default {
  "vehicle/skin_*": { figure: mounted, layer: "front" },
  "vehicle_back/skin_*": { figure: mounted },
  "weapon/skin_*": { figure: armed, layer: "weapon" },
  "role/skin_*": { figure: dressed, layer: "body" },
  "bag/skin_*": { figure: winged, layer: "wings" },
  "skyeye/skin_*": { figure: watched },
  "tattoo/skin_*": { figure: tattooed },
  "skin/mount_*": { figure: mounted },
  "skin/weapon_*": { figure: stillWeapon },
  "skin/back_*": { figure: stillBack },
  "skin/skyeye_*": { figure: stillEye },
  "skin/rank_*": { figure: ranked },
} satisfies Models;
