/*
 * Wraps the brains' update on the prototype so that the time of its calls adds up in `spent`,
 * apart from whatever else the timer runs in a frame. The world is filled first, then the wrapper
 * and the skill listeners go in, and last the frame loop advances the timer by hand and keeps one
 * sum a frame.
 */
import "../../src/engine/platform/node";
import { timer } from "../../src/engine/time/Timer";
import { HumanBrainComponent } from "../../src/game/ai/brains/HumanBrainComponent";
import { MASTER } from "../../src/game/entity/Role";
import { GameCenter } from "../../src/game/GameCenter";
import { addMonster, addRole, enterWorld } from "../../test/world";

// What 100 roles that fight by themselves cost a frame, among 300 monsters that are always somewhere else.

const BRAINS = 100;
const MONSTERS = 300;
const FRAMES = 3000;
const COLUMN_OF_WALLS = 8;

const walls = Array.from({ length: 7 }, (_, i) => [(i + 1) * COLUMN_OF_WALLS, i % 2 === 0 ? 0 : 8, 1, 56] as const);
const somewhere = (): readonly [number, number] => {
  const column = Math.floor(Math.random() * 64);
  // A wall's column gives way to the one on its right, 16 to 17, so nobody is put into a wall.
  return [column % COLUMN_OF_WALLS === 0 ? column + 1 : column, Math.floor(Math.random() * 64)];
};

// The result goes out through console.info, which stays as it is.
console.log = console.warn = console.error = () => {};
await enterWorld(somewhere(), { walls });
// Monsters take the ids 101 to 400, clear of the 1 to 99 that the roles below get.
for (let id = 1; id <= MONSTERS; id++) addMonster(BRAINS + id, somewhere());
for (let id = 1; id < BRAINS; id++) {
  addRole(id, MASTER, somewhere(), { occ: 1, speed: 300 });
  // Players don't strike in step.
  timer.advance(Math.random() * 100);
}

let spent = 0;
let casts = 0;
const { update } = HumanBrainComponent.prototype;
HumanBrainComponent.prototype.update = function (this: HumanBrainComponent): void {
  const start = performance.now();
  update.call(this);
  spent += performance.now() - start;
};
for (let id = 0; id < BRAINS; id++) {
  const role = id === 0 ? GameCenter.instance.getMyRole() : GameCenter.instance.getRole(id);
  role?.on("useSkill", null, (targetId: number) => {
    // All roles share the counter: the 3rd, 6th and 9th cast move their target, whoever struck.
    if (++casts % 3 !== 0) return;
    const target = GameCenter.instance.getRole(targetId);
    target?.publish("leave");
    target?.publish("setCoordinate", ...somewhere());
  });
}

const frames: number[] = [];
for (let i = 0; i < FRAMES; i++) {
  spent = 0;
  timer.advance(16);
  frames.push(spent);
}
frames.sort((a, b) => a - b);
const at = (share: number): string => (frames[Math.floor(FRAMES * share)] ?? 0).toFixed(3);
console.info(
  `${BRAINS} brains among ${MONSTERS} monsters: a frame ${at(0.5)} ms, 95 % below ${at(0.95)} ms; ${casts} casts`,
);
