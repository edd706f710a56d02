import { afterEach, expect, it } from "vitest";
import { addMonster, cellOf, enterWorld, leaveWorld, passUntil } from "../../../../test/world";
import { CombatComponent } from "../../roles/CombatComponent";

afterEach(leaveWorld);

it("finds the nearest monster, walks round the wall to it and casts", async () => {
  const own = await enterWorld([10, 10], { walls: [[15, 0, 2, 20]] });
  const casts: unknown[] = [];
  own.on("useSkill", null, (...cast: unknown[]) => casts.push(cast));
  addMonster(7, [35, 10]);
  const near = addMonster(8, [22, 10]);
  passUntil(() => casts.length > 1);
  expect(own.getComponent(CombatComponent)?.target).toBe(near);
  expect(casts).toEqual([
    [8, 1010],
    [8, 9001],
  ]);
  expect(cellOf(own)[0]).toBeGreaterThan(16);
});
