import { askSettings, type Setting, settingStored, settings, storeSetting } from "../../src/modules/rename/messages";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { hidden, type Looks } from "../scene/showRecord";
import { isFunctionOpen } from "./functions";
import { tellLooks } from "./scene";

/** The role earns while its player is away. */
export const AWAY_INCOME = 21;
/** The player doesn't want to hear who comes online. */
export const QUIET_ARRIVALS = 6;

const INVALID = 10001;
const VOLUMES = [1, 2];
const LARGEST_ID = 1000;

const LOOKS_OPEN = 523;
/** Settings that hide a part of the role's looks. */
const hides: Readonly<Record<number, keyof Looks>> = { 41: "wing", 42: "weapon", 43: "tattoo" };

/** Only the volumes are numbers, all others are switches. */
const stored = rolePart("settings", (): Record<number, number> => ({ 1: 60, 2: 80, [AWAY_INCOME]: 1 }));

/** The value of a setting, for the rules of fights. */
export const settingOf = (player: Player, id: number): number => stored(player)[id] ?? 0;

function tell(player: Player): void {
  const list = Object.entries(stored(player)).map(([id, value]): Setting => [Number(id), value]);
  player.send(settings, [list]);
}

hidden.push((player) => {
  const looks: Looks = {};
  for (const [id, part] of Object.entries(hides)) if (settingOf(player, Number(id)) === 1) looks[part] = 0;
  return looks;
});

answer(askSettings, tell);

answer(storeSetting, (player, [id, value]) => {
  const most = VOLUMES.includes(id) ? 100 : 1;
  const isOpen = !(id in hides) || isFunctionOpen(player, LOOKS_OPEN);
  const isValid = isOpen && id > 0 && id < LARGEST_ID && value >= 0 && value <= most;
  if (isValid) stored(player)[id] = value;
  player.send(settingStored, [isValid ? 0 : INVALID]);
  tell(player);
  if (isValid && id in hides) tellLooks(player);
});
