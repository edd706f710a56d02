/*
 * Gives people, things, a portal and loot coffins their models under `partner/`.
 */
import { lootCoffin } from "../world/coffin";
import { between, dyed } from "../world/dyed";
import { effects } from "../world/effects";
import { light, type Models, thing } from "../world/models";
import { npcs } from "../world/npcs";
import { hex } from "../world/palette";

export default {
  "partner/4001": { figure: npcs.merchant },
  "partner/4002": { figure: npcs.scholar },
  "partner/4003": { figure: npcs.gateKeeper },
  "partner/4011": thing("jar"),
  "partner/4012": light(effects.portal),
  "partner/3010001": { figure: lootCoffin },
  "partner/3010002": { figure: () => dyed(lootCoffin(), between(hex("#5a3208"), hex("#ffe28a"))) },
  "partner/3010003": { figure: () => dyed(lootCoffin(), between(hex("#0c3a30"), hex("#b8ffe0"))) },
  "partner/*": Object.values(npcs).map((figure) => ({ figure })),
} satisfies Models;
