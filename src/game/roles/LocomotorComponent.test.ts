/*
 * Checks walks of the locomotor in a small simulated world: where they end, how deep a flat
 * monster is drawn, and what the joystick does at the edge of the map. The tests order a walk, let
 * time pass until the mover rests and then compare cells.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { addMonster, cellOf, enterWorld, leaveWorld, passUntil } from "../../../test/world";
import { useTables } from "../../../tools/tables/useTables";
import { RUN, STAND } from "../avatar/AvatarConst";
import type { Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import { TileMap } from "../map/TileMap";
import { ViewBounds } from "../map/ViewBounds";
import { CombatComponent } from "./CombatComponent";
import { LocomotorComponent } from "./LocomotorComponent";

let own: Role;

beforeEach(async () => {
  own = await enterWorld([30, 4]);
  // The switch is static and shared by all roles, so it is turned back on after each test.
  RoleComponent.canExeAI = false;
});
afterEach(() => {
  leaveWorld();
  RoleComponent.canExeAI = true;
});

const mover = (): LocomotorComponent => own.getComponent(LocomotorComponent) as LocomotorComponent;

function arrive(): readonly [number, number] {
  passUntil(() => !mover().running);
  return cellOf(own);
}

test("whoever fights a boss goes to his side, but everywhere else as far as he was sent", () => {
  const boss = addMonster(9, [40, 20], { occ: 2, bossType: 1 });
  own.getComponent(CombatComponent)?.setTarget(boss);
  mover().moveToCoordinate({ x: 20, y: 10 });
  // The boss is the target here too, but the goal isn't his cell, so the walk isn't diverted.
  expect(arrive()).toEqual([20, 10]);
  const { x, y } = boss.property.get("transform") ?? { x: 0, y: 0 };
  mover().moveToAndRun(x, y);
  const [column, row] = arrive();
  expect([column, row]).not.toEqual([40, 20]);
  // Cells are turned back into pixels, 32 by 24 each. The way ends about 100 from the boss, and
  // the bound leaves room for rounding to a cell.
  expect(Math.hypot((column - 40) * 32, (row - 20) * 24)).toBeLessThan(130);
});

test("flat monsters lie on the map and under everybody's feet, also while they move", async () => {
  await useTables({ monster_res: [{ id: 3, isFlat: 1 }] });
  const flat = addMonster(9, [30, 30], { occ: 3, speed: 300 });
  const avatar = flat.property.get("avatar");
  const map = new TileMap(new ViewBounds());
  const isOnTheGround = (): boolean =>
    (avatar?.zOrder ?? 0) > map.zOrder && (avatar?.zOrder ?? 0) < (own.property.get("avatar")?.zOrder ?? 0);
  expect(isOnTheGround()).toBe(true);
  flat.getComponent(LocomotorComponent)?.moveToCoordinate({ x: 30, y: 34 });
  passUntil(() => `${cellOf(flat)}` === "30,34");
  expect(isOnTheGround()).toBe(true);
});

test("a stick that points nearly straight up leads to the edge and not back", () => {
  mover().moveByJoystick(0.05, 1);
  expect(own.property.get("avatar")?.action).toBe(RUN);
  // The stick's y runs up while rows count down the map, so a push of 1 leads towards row 0.
  expect(arrive()).toEqual([30, 0]);
  mover().moveByJoystick(0.05, 1);
  expect([arrive(), own.property.get("avatar")?.action]).toEqual([[30, 0], STAND]);
});
