/*
 * Keeps the list of buffs running on each human and tells the room when one begins or ends. Both
 * changes pass through keep, which stores a new list and derives the guard from it, and the clock
 * takes each buff off again. Whoever enters a room is told what is already running there.
 */
import { type BuffChange, buffs } from "../../src/modules/buff/messages";
import { EffectCfg } from "../../src/modules/config/EffectCfg";
import { clock } from "../game/clock";
import type { Human } from "../scene/Human";
import { Room } from "../scene/Room";

/** While it lasts nothing hurts. */
export const UNHURT = 3201001;
const [ADD, REMOVE] = [1, 2];

interface Running {
  readonly instance: number;
  readonly buffId: number;
}

const running = new WeakMap<Human, readonly Running[]>();
/**
 * Shared by all humans and rooms, so two buffs of the same kind on one human still have different
 * instances.
 */
let lastInstance = 0;

const of = (human: Human): readonly Running[] => running.get(human) ?? [];
const changeOf = (kind: number, human: Human, list: readonly Running[]): BuffChange => [
  kind,
  list.map(({ instance, buffId }) => [instance, buffId]),
  human.id,
];

function keep(human: Human, list: readonly Running[]): void {
  running.set(human, list);
  // Worked out from the whole list: when two UNHURT buffs overlap, the end of the first leaves the
  // human guarded.
  human.isGuarded = list.some(({ buffId }) => buffId === UNHURT);
}

/** Lasts as long as its row says, and ends with the stay in this room. */
export function addBuff(room: Room, human: Human, buffId: number): void {
  const buff = { instance: ++lastInstance, buffId };
  keep(human, [...of(human), buff]);
  room.tell(buffs, [[changeOf(ADD, human, [buff])]]);
  // The list is read again when the time is up, so buffs added meanwhile stay. The filter compares
  // the object itself, not buffId, and so takes off just this one.
  clock.after(EffectCfg.instance.getCfgById(buffId)?.time ?? 0, () => {
    keep(
      human,
      of(human).filter((other) => other !== buff),
    );
    room.tell(buffs, [[changeOf(REMOVE, human, [buff])]]);
  });
}

Room.guests.push({
  entered: (room, fighter) => {
    const others = room.humans.filter((human) => of(human).length > 0);
    fighter.player.send(buffs, [
      [changeOf(ADD, fighter, []), ...others.map((human) => changeOf(ADD, human, of(human)))],
    ]);
  },
});
