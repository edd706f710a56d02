/*
 * Opens boxes for a price and keeps one progress count per role. Opening adds to the count
 * whichever box it is, but only the first box in the configuration can cash it in, by drawing from
 * its best units alone. The draw is made before room and price are checked, and nothing is kept of
 * it if either fails.
 */
import { getItemQualityById } from "../../src/modules/common/items";
import { DrawBoxCfg } from "../../src/modules/config/drawGiftTables";
import { DrawUnitCfg } from "../../src/modules/config/drawTables";
import * as messages from "../../src/modules/draw/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { countOf, give, hasRoom, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { pick } from "./lottery";

const BOXES = 392;
/** What each box adds to the progress of the first one; when it is full, that one gives its best. */
const [STEP, FULL] = [5, 100];

const kept = rolePart("drawBox", () => ({ progress: 0 }));
const tell = (player: Player): void => player.send(messages.boxProgress, [kept(player).progress]);
keepsTold(tell);
answer(messages.askBoxes, tell);

function open(player: Player, id: number): [code: number, rewards: readonly messages.Reward[]] {
  const row = DrawBoxCfg.instance.getConfig(id);
  if (!row || !isFunctionOpen(player, BOXES)) return [REFUSED, []];
  const part = kept(player);
  const units = DrawUnitCfg.instance.getPool(row.pool);
  // Other boxes leave a full count untouched, so the guarantee waits until the first box is
  // opened.
  const isDue = id === DrawBoxCfg.instance.getIds()[0] && part.progress >= FULL;
  // A unit is judged by its first reward only. Units that share the highest quality all stay in
  // the draw.
  const qualities = units.map(({ rewards }) => getItemQualityById(rewards[0]?.[0] ?? 0));
  const best = units.filter((_, i) => qualities[i] === Math.max(...qualities));
  const rewards = pick(isDue ? best : units)?.rewards ?? [];
  // An empty pool or a unit without rewards ends here, before anything is paid.
  if (rewards.length === 0) return [REFUSED, []];
  if (!hasRoom(player, rewards)) return [NO_ROOM, []];
  if (!spend(player, row.price)) return [TOO_POOR, []];
  // Twenty boxes fill the count from 0. Beyond 100 it does not grow, and the guaranteed draw sets
  // it back to 0.
  part.progress = isDue ? 0 : Math.min(FULL, part.progress + STEP);
  give(player, rewards, TOLD);
  return [0, rewards];
}

answer(messages.openBox, (player, [id]) => {
  const opened = open(player, id);
  // Progress goes out before the result, also after a refusal.
  tell(player);
  player.send(messages.boxOpened, opened);
});

veteran((player) => {
  // Three more boxes, by way of 90 and 95, make the first one due.
  kept(player).progress = 85;
  const [[key = 0] = []] = DrawBoxCfg.instance.getConfig(DrawBoxCfg.instance.getIds()[0] ?? 0)?.price ?? [];
  if (key > 0 && countOf(player, key) === 0) give(player, [[key, 12]], 0);
});
