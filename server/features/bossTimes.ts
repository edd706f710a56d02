import { CLOUD_DREAM, CROSS_BOSSES, FIELD_BOSSES, HOLY_DOMAIN } from "../../src/modules/dungeon/bossPlaces";
import { askBossTimes, type BossTimes, bossTimes } from "../../src/modules/dungeon/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";

/** How many rewarded fights a player can have saved up, by scene type; one comes back every half hour. */
const MOST: Readonly<Record<number, number>> = {
  [FIELD_BOSSES]: 5,
  [CROSS_BOSSES]: 3,
  [CLOUD_DREAM]: 5,
  [HOLY_DOMAIN]: 10,
};
const COMES_BACK_MS = 30 * 60_000;

/** What has been used of each kind, and since when it comes back. */
const used = rolePart("bossTimes", () => ({}) as Record<number, { count: number; since: number }>);

veteran((player) => {
  const since = clock.now();
  Object.assign(used(player), { [FIELD_BOSSES]: { count: 2, since }, [HOLY_DOMAIN]: { count: 4, since } });
});

function timesOf(player: Player, sceneType: number): BossTimes {
  const most = MOST[sceneType] ?? 0;
  const { count = 0, since = 0 } = used(player)[sceneType] ?? {};
  const back = Math.floor((clock.now() - since) / COMES_BACK_MS);
  // What somebody has bought counts beyond what can be saved up.
  const left = count < 0 ? most - count : Math.min(most, most - count + back);
  return [sceneType, most, left, left < most ? since + (back + 1) * COMES_BACK_MS : 0];
}

const waits = new WeakMap<Player, () => void>();

/** Tells how many there are, and again as soon as one comes back: dots and reminders wait for it. */
export function tellBossTimes(player: Player): void {
  const all = Object.keys(MOST).map((type) => timesOf(player, Number(type)));
  // Nobody reads "6/5".
  player.send(bossTimes, [all.map(([type, most, left, next]) => [type, Math.max(most, left), left, next] as const)]);
  waits.get(player)?.();
  const next = Math.min(...all.flatMap(([, , , end]) => (end > 0 ? [end] : [])));
  if (Number.isFinite(next)) {
    const stop = clock.after(next - clock.now(), () => player.session && tellBossTimes(player));
    waits.set(player, stop);
  }
}

/** Whether the player still gets something there. Kinds without a limit always bring something. */
export const hasBossTimes = (player: Player, sceneType: number): boolean =>
  MOST[sceneType] === undefined || timesOf(player, sceneType)[2] > 0;

/** Takes one of them, or gives some back with a negative count. */
export function useBossTimes(player: Player, sceneType: number, count = 1): void {
  if (MOST[sceneType] === undefined) return;
  const [, most, left, next] = timesOf(player, sceneType);
  const since = next > 0 ? next - COMES_BACK_MS : clock.now();
  used(player)[sceneType] = { count: most - left + count, since };
  tellBossTimes(player);
}

answer(askBossTimes, tellBossTimes);
keepsTold(tellBossTimes);
