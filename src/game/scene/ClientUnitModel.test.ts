/*
 * Places the NPCs of one map, swaps the tables for those of another and places again, expecting
 * that only the new ones remain.
 */
import { afterEach, expect, test } from "vitest";
import { enterWorld, leaveWorld } from "../../../test/world";
import { useTables } from "../../../tools/tables/useTables";
import { NPC } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { ClientUnitModel } from "./ClientUnitModel";

afterEach(leaveWorld);

test("whoever walks into the map beside his own finds its people there, not those of the last one", async () => {
  // Sets the NPCs side by side in row 10, from column 10 on.
  const scene = (...npcs: readonly number[]) => ({ npcs: npcs.map((id, i) => [id, [10 + i, 10], 1] as const) });
  const npc = [50, 51, 52].map((id) => ({ id, model: 1 }));
  await enterWorld([10, 20], { scene: scene(50, 51), tables: { npc } });
  GameCenter.isLoadScene = true;
  const present = (): (number | undefined)[] =>
    GameCenter.instance.roleIds.flatMap((id) => {
      const role = GameCenter.instance.getRole(id);
      return role?.type === NPC ? [role.property.get("occ")] : [];
    });
  ClientUnitModel.instance.createClientUnit();
  expect(present()).toEqual([50, 51]);
  await useTables({ scene: [{ id: 1001, res: 1001, ...scene(52) }], npc });
  // Units are numbered from 1, so 52 gets the unit id that 50 had. The old ones must leave before
  // it enters.
  ClientUnitModel.instance.createClientUnit();
  expect(present()).toEqual([52]);
});
