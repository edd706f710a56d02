import { furnace, itemsSmelted, smeltItems } from "../../src/modules/bag/messages";
import { getPartById, getStageById } from "../../src/modules/common/itemIds";
import { getItemQualityById } from "../../src/modules/common/items";
import { ItemSmeltCfg } from "../../src/modules/config/ItemSmeltCfg";
import { COPPER } from "../../src/modules/player/currencies";
import { type Player, rolePart } from "../game/Player";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { EQUIPMENT_BAG, give, takeHeld } from "./bag";
import { deed } from "./deeds";

const ESSENCE = 90730001;
const SMELTED = 7;
const REFUSED = 10001;
const LAST_PLAIN_PART = 8;
const COPPER_EACH = 100;

const smelted = deed("smelt");
const heat = rolePart("furnace", () => ({ level: 1, exp: 0 }));

veteran((player) => {
  heat(player).level = 12;
});

onEntry((player) => player.send(furnace, [heat(player).level, heat(player).exp]));

strengthens((player) => {
  const row = ItemSmeltCfg.instance.getItemCfgByLevel(heat(player).level);
  return row
    ? [
        [1, row.attack],
        [2, row.life],
      ]
    : [];
});

answer(smeltItems, (player, [uids]) => {
  const pieces = takeHeld(player, EQUIPMENT_BAG, uids, ([id]) => getPartById(id) <= LAST_PLAIN_PART);
  if (!pieces) {
    const { level, exp } = heat(player);
    player.send(itemsSmelted, [REFUSED, level, exp, 0, 0, []]);
    return;
  }
  const worth = pieces.reduce((sum, [id]) => sum + getStageById(id) * getItemQualityById(id), 0);
  const gains = [
    [ESSENCE, worth],
    [COPPER, worth * COPPER_EACH],
  ] as const;
  give(player, gains, SMELTED);
  if (feed(player, worth)) tellAttributes(player);
  const { level, exp } = heat(player);
  smelted(player, pieces.length);
  player.send(itemsSmelted, [0, level, exp, worth, worth * COPPER_EACH, []]);
});

/** True when the furnace has risen. */
function feed(player: Player, exp: number): boolean {
  const part = heat(player);
  const before = part.level;
  part.exp += exp;
  for (;;) {
    const needed = ItemSmeltCfg.instance.getItemCfgByLevel(part.level)?.exp ?? 0;
    if (part.exp < needed || !ItemSmeltCfg.instance.getItemCfgByLevel(part.level + 1)) return part.level > before;
    part.exp -= needed;
    part.level++;
  }
}
