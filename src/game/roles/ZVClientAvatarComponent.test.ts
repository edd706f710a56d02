/*
 * Checks that a ZVClientAvatarComponent follows its master's look and visibility, first with a
 * separate master and then with the unit as its own. The look helper reads clothes, the avatar's
 * visibility and the "visible" property together.
 */
import { afterEach, expect, test } from "vitest";
import { addPlayer, enterWorld, leaveWorld } from "../../../test/world";
import { Role } from "../entity/Role";
import { ZVClientAvatarComponent } from "./ZVClientAvatarComponent";

const OTHER_KIND = 11;

afterEach(leaveWorld);

function follower(master: Role, unit = new Role(3)): Role {
  unit.property.set("direction", 90);
  unit.addComponent(ZVClientAvatarComponent, master, 6, OTHER_KIND);
  unit.enter();
  return unit;
}
const look = (unit: Role): unknown => {
  const avatar = unit.property.get("avatar");
  return [avatar?.clothes, avatar?.visible, unit.property.get("visible")];
};

test("a client's unit dresses, hides and comes back with its master, until one of them goes", async () => {
  await enterWorld([10, 20]);
  const master = addPlayer(7, [12, 20], { exterior: [1, 0, 0, 0, 0, 3010001] });
  const unit = follower(master);
  // The clothes are entry 5 of the master's "exterior"; "visible" is still undefined because
  // nobody has published it.
  expect(look(unit)).toEqual([3010001, true, undefined]);
  master.publish("visible", false);
  master.property.set("exterior", [1, 0, 0, 0, 0, 3010002]);
  // The new clothes arrive even while the unit is hidden.
  expect(look(unit)).toEqual([3010002, false, false]);
  master.publish("visible", true);
  expect(look(unit)).toEqual([3010002, true, true]);
  unit.leave();
  master.publish("visible", false);
  expect(look(unit)).toEqual([3010002, true, true]);
});

test("a unit can be its own master", async () => {
  await enterWorld([10, 20]);
  const coffin = new Role(4);
  coffin.property.set("exterior", [0, 0, 0, 0, 0, 3010001]);
  // The unit now hears its own "visible" event, so passing it on has to stop once the avatar
  // agrees.
  follower(coffin, coffin);
  coffin.publish("visible", false);
  expect(look(coffin)).toEqual([3010001, false, false]);
});
