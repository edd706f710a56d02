import { DataCfg } from "../../src/modules/config/DataCfg";
import { XianfuDecorateCfg } from "../../src/modules/config/estateTables";
import { slotOf } from "../../src/modules/xianfu/fengShui";
import * as messages from "../../src/modules/xianfu/messages";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { spend } from "./bag";
import { counted, levelOf, onEstate, tellProduce } from "./estate";
import { isFunctionOpen } from "./functions";

/** The decorations of the estate, and the luck that they bring. */

const FUNCTION = 901600;
const PRODUCTION = 0;
/** Kinds of bonus: more every second, a share more, and seconds that count several times. */
const [MORE, SHARE, LUCKY] = [1, 2, 3];

/** By slot. */
const decorations = rolePart("decorations", (): Record<number, number> => ({}));

const idsOf = (player: Player): number[] =>
  [0, 1, 2].flatMap((tab) =>
    XianfuDecorateCfg.instance.getIdsByBigType(tab).map((id) => id + (decorations(player)[slotOf(id)] ?? 0)),
  );
const rowsOf = (player: Player) => idsOf(player).flatMap((id) => XianfuDecorateCfg.instance.getCfgById(id) ?? []);

/** Of several decorations with the same effect the last one counts. */
export const effectOf = (player: Player, kind: number): number =>
  rowsOf(player).findLast(({ effect }) => effect === kind)?.params[0] ?? 0;

/** What decorations add to what a building brings every second. */
export const producedBy = (player: Player, building: number, perSecond: number): number =>
  rowsOf(player).reduce((sum, { effect, params: [place, kind, value = 0, times = 1] }) => {
    if (effect !== PRODUCTION || place !== building) return sum;
    if (kind === MORE) return sum + value;
    return sum + perSecond * (value / 100) * (kind === SHARE ? 1 : kind === LUCKY ? times - 1 : 0);
  }, 0);

strengthens((player) => rowsOf(player).flatMap(({ attrs }) => attrs));

counted.luck = (player) => rowsOf(player).reduce((sum, { fengShui }) => sum + fengShui, 0);

/** The level of the feng shui: that which is needed for one level is the beginning of the next. */
export function luckLevel(player: Player): number {
  const luck = counted.luck(player);
  return DataCfg.rows("xianfu_fengshui").filter(({ need }) => need > 0 && luck >= need).length;
}

const info = (player: Player): messages.FengShui => [luckLevel(player), idsOf(player)];

answer(messages.askFengShui, (player) => {
  if (levelOf(player) > 0) player.send(messages.fengShui, info(player));
});
onEstate.push((player) => player.send(messages.fengShuiChanged, info(player)));

answer(messages.raiseDecoration, (player, [id]) => player.send(messages.decorationRaised, [raise(player, id)]));

function raise(player: Player, id: number): number {
  const row = XianfuDecorateCfg.instance.getCfgById(id);
  const isNext = idsOf(player).includes(id) && XianfuDecorateCfg.instance.getCfgById(id + 1) !== null;
  if (!row || !isNext || levelOf(player) === 0 || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  const [material = 0, count = 0] = row.cost;
  if (!spend(player, [[material, count]])) return TOO_FEW;
  decorations(player)[slotOf(id)] = (id % 100) + 1;
  tellAttributes(player);
  tellProduce(player);
  player.send(messages.fengShuiChanged, info(player));
  return 0;
}

/** Some stand in full splendour, one isn't there yet. */
veteran((player) => {
  const levels = [10, 6, 5, 3, 4, 4, 2, 1, 3, 0, 2, 1];
  for (const [i, id] of idsOf(player).entries()) decorations(player)[slotOf(id)] = levels[i] ?? 0;
});
