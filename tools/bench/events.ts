import EventEmitter from "eventemitter3";
import { EventDispatcher } from "../../src/engine/events/EventDispatcher";

// Raising an event to 1 and to 10 listeners, beside a plain emitter without rules for changes during a pass.

const ROUNDS = 1_000_000;
const TURNS = 12;

function perSecond(raise: () => void): number {
  for (let i = 0; i < ROUNDS / 10; i++) raise();
  const start = performance.now();
  for (let i = 0; i < ROUNDS; i++) raise();
  return ROUNDS / (performance.now() - start) / 1000;
}

let heard = 0;
for (const listeners of [1, 10]) {
  const ours = new EventDispatcher();
  const plain = new EventEmitter();
  for (let i = 0; i < listeners; i++) {
    const caller = { i };
    ours.on("tick", caller, (value: number) => (heard += value));
    plain.on("tick", (value: number) => (heard += value), caller);
  }
  // They take turns and the best of each counts: other work on the machine only ever slows them.
  let [own, other] = [0, 0];
  for (let turn = 0; turn < TURNS; turn++) {
    own = Math.max(
      own,
      perSecond(() => ours.event("tick", 1)),
    );
    other = Math.max(
      other,
      perSecond(() => plain.emit("tick", 1)),
    );
  }
  console.log(
    `${listeners} listeners: ${own.toFixed(1)} M a second, eventemitter3 ${other.toFixed(1)} M (${(own / other).toFixed(2)} times its speed)`,
  );
}
