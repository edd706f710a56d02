import { lootCoffin } from "../world/coffin";
import { effects } from "../world/effects";
import { light, type Models, thing } from "../world/models";
import { npcs } from "../world/npcs";

export default {
  "partner/4001": { figure: npcs.merchant },
  "partner/4002": { figure: npcs.scholar },
  "partner/4003": { figure: npcs.gateKeeper },
  "partner/4011": thing("jar"),
  "partner/4012": light(effects.portal),
  "partner/3010001": { figure: lootCoffin },
  "partner/*": Object.values(npcs).map((figure) => ({ figure })),
} satisfies Models;
