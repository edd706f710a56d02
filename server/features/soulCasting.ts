import { EquipmentZhuHunCfg } from "../../src/modules/config/EquipmentZhuHunCfg";
import type { ItemRecord } from "../../src/modules/player/messages";
import { veteran } from "../game/veteran";
import { strengthens } from "./attributes";
import "./bag";
import { worn } from "./equipment";

const VETERANS_LEVEL = 3;

/** What he wears comes from the bag's part of him. */
veteran((player) => {
  for (const [part, record] of Object.entries(worn(player))) {
    const [id, count, uid, detail] = record;
    if (!detail) continue;
    const [best0, best1, best2, refined, gems, strengthened, power, total] = detail;
    const cast: ItemRecord[3] = [best0, best1, best2, refined, gems, strengthened, power, total, VETERANS_LEVEL];
    worn(player)[Number(part)] = [id, count, uid, cast];
  }
});

strengthens((player) =>
  Object.entries(worn(player)).flatMap(
    ([part, [, , , detail]]) =>
      EquipmentZhuHunCfg.instance.getDateByPartAndLevel(Number(part), detail?.[8] ?? 0)?.attrs ?? [],
  ),
);
