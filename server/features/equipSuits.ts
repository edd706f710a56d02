/*
 * Lets a player light the parts of equipment suits by wearing fitting pieces, and turns lit parts
 * into attributes. What is lit is stored and stays lit, whatever is worn later. A request is
 * checked in full before the part is stored; reward, suit list and attributes follow from the
 * stored state, and the answer goes out last.
 */
import { EquipSuitCfg } from "../../src/modules/config/EquipSuitCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import * as messages from "../../src/modules/equipSuit/messages";
import { attrsOfTier, fitsSuit, SUIT_PARTS, tierAt } from "../../src/modules/equipSuit/suitRules";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { give } from "./bag";
import { worn } from "./equipment";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { growth } from "./player";

const SUITS = 194;

/** The lit parts of each suit. */
const collection = rolePart("equipSuits", () => ({ lit: {} as Record<number, number[]> }));

/** One suit complete, one begun. */
veteran((player) => {
  const [first = 0, second = 0] = EquipSuitCfg.instance.ids;
  Object.assign(collection(player).lit, { [first]: [...SUIT_PARTS], [second]: [1, 2, 3] });
});

const litOf = (player: Player, suitId: number): readonly number[] => collection(player).lit[suitId] ?? [];
/**
 * Comparing lengths is enough because a part that is already lit is refused, so the list holds no
 * duplicates.
 */
const isComplete = (player: Player, suitId: number): boolean => litOf(player, suitId).length >= SUIT_PARTS.length;

/** The first suit of a class waits for rebirth, the others for the one before. */
const isOpen = (player: Player, suitId: number): boolean =>
  suitId % 10 > 1
    ? isComplete(player, suitId - 1)
    : growth(player).rebirth >= (EquipSuitCfg.instance.getCfgById(suitId)?.rebirth ?? 0);

strengthens(
  (player): AttrPair[] =>
    EquipSuitCfg.instance.ids.flatMap((id) => {
      const row = EquipSuitCfg.instance.getCfgById(id);
      const lit = litOf(player, id).length;
      if (!row || lit === 0) return [];
      const skill = isComplete(player, id) ? (SkillCfg.instance.getCfgClsById(row.skill)?.tipAttrs ?? []) : [];
      // A suit gives the attributes of the one tier that its number of lit parts reaches. Those of
      // the skill are added only when the suit is complete.
      return [...attrsOfTier(row.attrTiers[tierAt(row.attrTiers, lit)] ?? []), ...skill];
    }),
  "装备",
);

function tell(player: Player): void {
  const { ids } = EquipSuitCfg.instance;
  const begun = ids.flatMap((id) => (litOf(player, id).length > 0 ? [[id, litOf(player, id)] as const] : []));
  player.send(messages.suits, [ids.filter((id) => isComplete(player, id)), begun]);
}

answer(messages.askSuits, tell);

answer(messages.lightPart, (player, [suitId, part]) => {
  const row = EquipSuitCfg.instance.getCfgById(suitId);
  const lit = litOf(player, suitId);
  // A part with nothing on it is checked as item 0.
  const isFitting = fitsSuit(row, part, worn(player)[part]?.[0] ?? 0);
  // Whether a suit is open depends on the last digit of its id: 12 waits for 11 to be complete, 11
  // for a rebirth.
  if (!row || !isFitting || lit.includes(part) || !isOpen(player, suitId) || !isFunctionOpen(player, SUITS)) {
    player.send(messages.partLit, [REFUSED, suitId, part]);
    return;
  }
  // Has to be stored before the next line, which reads the collection again to see whether the
  // suit is now complete.
  collection(player).lit[suitId] = [...lit, part];
  // Pays once for each suit: only the request that lights the last part gets here with a complete
  // suit, and any later one is refused as already lit.
  if (isComplete(player, suitId)) give(player, row.rewards, TOLD);
  tell(player);
  tellAttributes(player);
  player.send(messages.partLit, [0, suitId, part]);
});
