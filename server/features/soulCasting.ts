import { EquipmentZhuHunCfg } from "../../src/modules/config/EquipmentZhuHunCfg";
import type { ItemRecord } from "../../src/modules/player/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import type { Player } from "../game/Player";
import { veteran } from "../game/veteran";
import { strengthens } from "./attributes";
import "./bag";
import { partGrowth, worn } from "./equipment";

const SOUL_LEVEL = 8;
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

const attrsOn = (player: Player, part: number): readonly AttrPair[] =>
  EquipmentZhuHunCfg.instance.getDateByPartAndLevel(part, worn(player)[part]?.[3]?.[SOUL_LEVEL] ?? 0)?.attrs ?? [];

partGrowth.push((player, part) => ({ attrs: attrsOn(player, part) }));
strengthens((player) => Object.keys(worn(player)).flatMap((part) => attrsOn(player, Number(part))), "装备");
