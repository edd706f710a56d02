import { askSettings, type Setting, settingStored, settings, storeSetting } from "../../src/modules/rename/messages";
import { type Player, rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";

/** The role earns while its player is away. */
export const AWAY_INCOME = 21;
/** The player doesn't want to hear who comes online. */
export const QUIET_ARRIVALS = 6;

/** Settings that more depends on than their own value. Whoever brings them says when they may change, and hears of it. */
export const watched = new Map<
  number,
  { readonly mayChange: (player: Player) => boolean; readonly changed: (player: Player) => void }
>();

const VOLUMES = [1, 2];
const LARGEST_ID = 1000;

/** Only the volumes are numbers, all others are switches. */
const stored = rolePart("settings", (): Record<number, number> => ({ 1: 60, 2: 80, [AWAY_INCOME]: 1 }));

/** The value of a setting, for the rules of fights. */
export const settingOf = (player: Player, id: number): number => stored(player)[id] ?? 0;

function tell(player: Player): void {
  const list = Object.entries(stored(player)).map(([id, value]): Setting => [Number(id), value]);
  player.send(settings, [list]);
}

answer(askSettings, tell);

answer(storeSetting, (player, [id, value]) => {
  const most = VOLUMES.includes(id) ? 100 : 1;
  const isValid =
    id > 0 && id < LARGEST_ID && value >= 0 && value <= most && watched.get(id)?.mayChange(player) !== false;
  if (isValid) stored(player)[id] = value;
  player.send(settingStored, [isValid ? 0 : REFUSED]);
  tell(player);
  if (isValid) watched.get(id)?.changed(player);
});
