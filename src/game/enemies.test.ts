/*
 * Checks isEnemy for the own role, its partner, another player and a monster in each of the four
 * PK modes.
 */
import { afterEach, expect, test } from "vitest";
import { addMonster, addPlayer, addRole, enterWorld, leaveWorld, OWN_ID } from "../../test/world";
import { PlayerModel } from "../modules/player/PlayerModel";
import { isEnemy } from "./enemies";
import { PARTNER } from "./entity/Role";

afterEach(leaveWorld);

test("nobody fights himself or his own followers, in whatever mode", async () => {
  const own = await enterWorld([10, 10]);
  const partner = addRole(5, PARTNER, [11, 10], { own: OWN_ID });
  const [rival, beast] = [addPlayer(20, [12, 10]), addMonster(8, [13, 10])];
  const seen = [0, 1, 2, 3].map((mode) => {
    PlayerModel.instance.pkMode = mode;
    return [own, partner, rival, beast].map((role) => isEnemy(own, role));
  });
  // One row for each mode from 0 to 3, with columns own, partner, rival, beast. In mode 3 even the
  // monster is no enemy, because its organizationId equals the own role's.
  expect(seen).toEqual([
    [false, false, false, true],
    [false, false, true, true],
    [false, false, true, true],
    [false, false, false, false],
  ]);
});
