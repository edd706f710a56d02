/*
 * Checks in a real scene that the model places the NPC of a client task and removes him again. One
 * step builds on the other, from no task through m1, m2 and m1 again to the removal by hand.
 */
import { afterAll, expect, it } from "vitest";
import { enterWorld, leaveWorld } from "../../../test/world";
import { GameCenter } from "../../game/GameCenter";
import { TaskModel } from "./TaskModel";

const KEEPER = 12;
const WALK_TO = 3;

afterAll(leaveWorld);

it("places whom the task leads to at once, and takes him away with the task or the scene", async () => {
  const task = { id: "m1", conditions: [[1000, [WALK_TO, 14, 20, 60, 0, KEEPER]]] as [number, number[]][] };
  await enterWorld([10, 20], { tables: { task: [task, { id: "m2" }], npc: [{ id: KEEPER, model: 1 }] } });
  // A new task places its NPC only while this is set.
  GameCenter.isLoadScene = true;
  const model = TaskModel.instance;
  // Without a task there are no parameters, so nobody is placed.
  model.createTaskNpc();
  expect(GameCenter.instance.getRole(KEEPER)).toBeUndefined();
  model.updateTaskInfo(["m1", 1, [[1000, 0, 1]]]);
  expect(GameCenter.instance.getRole(KEEPER)?.property.get("occ")).toBe(KEEPER);
  // m2 has no client condition: the old NPC is removed first and none follows.
  model.updateTaskInfo(["m2", 1, []]);
  expect(GameCenter.instance.getRole(KEEPER)).toBeUndefined();
  model.updateTaskInfo(["m1", 1, [[1000, 0, 1]]]);
  expect(GameCenter.instance.getRole(KEEPER)).toBeDefined();
  model.removeTaskNpc();
  expect(GameCenter.instance.getRole(KEEPER)).toBeUndefined();
});
