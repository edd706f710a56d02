/*
 * Runs FollowAndAttack in a small world with a leader and three monsters, and reads from the
 * useSkill events whom the role strikes.
 */
import { afterEach, expect, it } from "vitest";
import { addMonster, addPlayer, cellOf, enterWorld, leaveWorld, passUntil } from "../../../../test/world";
import { timer } from "../../../engine/time/Timer";
import { RoleComponent } from "../../entity/RoleComponent";
import { CombatComponent } from "../../roles/CombatComponent";
import { BehaviorTree } from "../core/BehaviorTree";
import { FollowAndAttack } from "./FollowAndAttack";

afterEach(leaveWorld);

it("stays with its leader and strikes only what he has in reach", async () => {
  const own = await enterWorld([10, 10]);
  RoleComponent.canExeAI = false;
  const casts: number[] = [];
  own.on("useSkill", null, (target: number) => casts.push(target));
  const leader = addPlayer(20, [30, 10]);
  addMonster(7, [12, 10]);
  const [far, near] = [addMonster(8, [50, 10]), addMonster(9, [32, 10])];
  const tree = BehaviorTree.create(new FollowAndAttack(own, leader, 200));
  timer.eachFrame(tree, tree.run);

  // Beyond column 23 the role has already passed monster 7 at column 12.
  passUntil(() => cellOf(own)[0] > 23);
  leader.getComponent(CombatComponent)?.setTarget(far);
  timer.advance(1000);
  // Monster 8 stands 20 cells from the leader, out of his range, and monster 7 was never his
  // target.
  expect(casts).toEqual([]);
  leader.getComponent(CombatComponent)?.setTarget(near);
  timer.advance(1000);
  // Monster 9 is two cells from the leader; one second brings two strikes.
  expect(casts).toEqual([9, 9]);
  timer.clearOwner(tree);
});
