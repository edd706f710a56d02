import { type Player, rolePart } from "../game/Player";
import { days, renew } from "../game/periods";
import { veteran } from "../game/veteran";
import { Room } from "../scene/Room";
import { onAttributes } from "./attributes";
import { growth } from "./player";

type Counts = Record<string, number>;

/** What a role has done, by the names of the deeds: on the latest day, and in all. */
const counts = rolePart("deeds", () => ({ day: "", today: {} as Counts, ever: {} as Counts }));
const deeds = new Set<string>();
const marks = new Map<string, (player: Player) => number>();

/** Hears of every deed, and when what a role has reached may have changed: tasks tell their progress then. */
export const onDeed: ((player: Player, name: string) => void)[] = [];

/** Hears of every deed before it is counted: what counts from now on notes how much was done until now. */
export const beforeDeed: ((player: Player) => void)[] = [];

/**
 * Names something that tasks can ask for, and answers the function to call whenever it has been done:
 * `const smelted = deed("smelt")`, then `smelted(player, pieces)`.
 */
export function deed(name: string): (player: Player, times?: number) => void {
  deeds.add(name);
  return (player, times = 1) => {
    for (const hear of beforeDeed) hear(player);
    const part = renew(counts(player), "day", days(), { today: {} });
    part.today[name] = (part.today[name] ?? 0) + times;
    part.ever[name] = (part.ever[name] ?? 0) + times;
    for (const hear of onDeed) hear(player, name);
  };
}

/** Names something that a role reaches, like a level. It counts as it stands, whenever the task began. */
export function mark(name: string, reached: (player: Player) => number): void {
  marks.set(name, reached);
}

/** Whether tasks can ask for it. */
export const isCounted = (name: string): boolean => deeds.has(name) || marks.has(name);

/** For tasks that begin anew every midnight. */
export function doneToday(player: Player, name: string): number {
  return marks.get(name)?.(player) ?? renew(counts(player), "day", days(), { today: {} }).today[name] ?? 0;
}

/** All that was ever done. A task that counts from its beginning keeps this number then and hands it over as `before`. */
export const doneSince = (player: Player, name: string, before = 0): number =>
  marks.get(name)?.(player) ?? (counts(player).ever[name] ?? 0) - before;

const killed = deed("kill");
const bossKilled = deed("boss");
Room.guests.push({
  killed: (_room, { row }, { player }) => {
    if (!player) return;
    // Who counts all kills without the bosses must never see one too many.
    if (row.bossType > 0) bossKilled(player);
    killed(player);
  },
});

/** He has been on the hunt today. */
veteran((player) => {
  killed(player, 170);
  bossKilled(player, 2);
});

mark("level", (player) => growth(player).level);
onAttributes.push((player) => {
  for (const hear of onDeed) hear(player, "level");
});
