import type { Cell } from "../../src/game/map/cells";
import type { Beast, Mind } from "./Beast";
import { chase } from "./fight";
import { bite, nearestPrey } from "./leadBeast";
import type { Room } from "./Room";
import type { Unit } from "./Unit";

const SHY = 420;
const [LEAP, FAR_LEAP] = [160, 320];
const WAYS_OUT = 4;
const BREATH_MS = 500;

function go(room: Room, beast: Beast, to: Cell): void {
  beast.goTo(to);
  room.moved(beast);
}

/** Goes on to the next part of a way round something; true while it is on its way. */
function isUnderWay(room: Room, beast: Beast): boolean {
  if (beast.isWalking) return true;
  if (!beast.goOn()) return false;
  room.moved(beast);
  return true;
}

/** Runs from who comes near, and stops for breath now and then. */
export const flees: Mind = (room, beast, now) => {
  const hunter = nearestPrey(room, beast, SHY);
  if (!hunter || now < beast.nextAttack || isUnderWay(room, beast)) return;
  const ways = Array.from({ length: WAYS_OUT }, () => room.grid.around(beast.cell, LEAP, FAR_LEAP));
  const safety = (cell: Cell): number => room.grid.distance(cell, hunter.cell);
  go(
    room,
    beast,
    ways.reduce((best, cell) => (safety(cell) > safety(best) ? cell : best)),
  );
  beast.nextAttack = now + BREATH_MS;
};

/** Keeps its place, and strikes who comes within reach. */
export const guards: Mind = (room, beast, now) => {
  const prey = nearestPrey(room, beast, beast.reach);
  if (prey) bite(room, beast, prey, now);
};

/** Minds nobody on its way to somebody. */
export const crawlsTo =
  (goal: Unit, arrived: (beast: Beast) => void): Mind =>
  (room, beast) => {
    if (beast.distanceTo(goal) <= beast.reach) arrived(beast);
    else if (!isUnderWay(room, beast)) chase(room, beast, goal, beast.reach);
  };
