/*
 * Checks how red points travel from a name to the images that show it. Setting a point changes the
 * tree, an event tells of it, and the controller looks again at the registered images. The cases
 * cover the change of account, functions that are not open yet, the climb to parent functions and
 * the silence on repeated values. The last one tests the tree alone.
 */
import { expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { RedDotTree } from "../../base/redDotTree/RedDotTree";
import { Sprite } from "../../engine/display/Sprite";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "./RedPointCtrl";

it("shows nothing of the last account to the next, and lights the same images again", () => {
  const points = RedPointCtrl.instance;
  points.setup();
  const [dot, parentDot] = [new Sprite(), new Sprite()];
  // The parent is never switched on itself: it lights because the tree carries the child's count
  // up, and goes dark the same way.
  points.setRPProperty("emailRP", false);
  points.setRPProperty("emailRP$1", true);
  points.registeRedPoint(dot, ["emailRP$1"]);
  points.registeRedPoint(parentDot, ["emailRP"]);
  const seen = (): boolean[] => [dot.visible, parentDot.visible];
  expect(seen()).toEqual([true, true]);
  // Only the points go out. The images stay registered, so the next true lights them without a new
  // registration.
  points.dispose();
  expect(seen()).toEqual([false, false]);
  points.setRPProperty("emailRP$1", true);
  expect(seen()).toEqual([true, true]);
});

it("lights an image while one of its names is on whose functions are all open", async () => {
  const [PARENT, CHILD, OTHER] = [1, 2, 3];
  // The table has to be there before the names are registered, since the climb to the parents
  // reads it at that moment.
  await useTables({ action_open: [{ id: PARENT, group: [PARENT, CHILD] }, { id: CHILD }, { id: OTHER }] });
  // The mock reads this set at each call, so a function added later counts at the next check.
  const open = new Set([CHILD, OTHER]);
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockImplementation((id) => open.has(id));
  const points = RedPointCtrl.instance;
  points.registerFuncIDProperty(CHILD, "bagRP");
  points.registerFuncIDProperty(OTHER, "stoneRP");
  const dot = new Sprite();
  const seen = [points.registeRedPoint(dot, ["bagRP", "stoneRP"])];
  const steps = [
    () => points.setRPProperty("bagRP", true),
    // The parent's function has to be open, too.
    () => open.add(PARENT) && GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [[PARENT]]),
    () => points.setRPProperty("bagRP", false),
    () => points.setRPProperty("stoneRP", true),
  ];
  for (const step of steps) {
    step();
    seen.push(dot.visible);
  }
  expect(seen).toEqual([false, false, true, false, true]);
  expect(points.getPropertysByFuncID(PARENT)).toEqual(["bagRP"]);
});

it("lights at most five functions above its own, and ends where the tree leads in a circle", async () => {
  // Ten functions form the circle. The climb ties 11 and its five ancestors 12 to 16, then gives
  // up and reports the function it started from.
  const [FIRST, LAST] = [11, 20];
  const ids = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i);
  // Each is the parent of the one before, and the first that of the last.
  await useTables({ action_open: ids.map((id) => ({ id, group: [id, id === FIRST ? LAST : id - 1] })) });
  const said = vi.spyOn(console, "error").mockImplementation(() => {});
  RedPointCtrl.instance.registerFuncIDProperty(FIRST, "runeRP");
  const lit = ids.filter((id) => RedPointCtrl.instance.getPropertysByFuncID(id).includes("runeRP"));
  expect([lit, said.mock.calls]).toEqual([ids.slice(0, 6), [["功能id树有问题", FIRST]]]);
});

it("tells of a point only when it is another one than before", () => {
  const told: string[] = [];
  GlobalData.dispatcher.on("RED_POINT", null, (name: string) => told.push(name));
  // The first false is told because the name is still unknown to the tree; after it only the
  // changes to true and back are.
  for (const value of [false, false, true, true, false]) RedPointCtrl.instance.setRPProperty("storeRP", value);
  expect(told.length).toBe(3);
});

it("counts in the tree: an inner node follows its children", () => {
  const tree = new RedDotTree();
  for (const [path, isNum] of [
    ["mails", true],
    ["mails$new", true],
    ["mails$old", true],
    ["any", false],
  ] as const) {
    tree.addNode(path, isNum);
  }
  const counts: number[] = [];
  tree.registerCallback("mails", (count) => counts.push(count));
  tree.changeRedDotNum("mails$new", 3);
  tree.changeRedDotNum("mails$old", 2);
  tree.changeRedDotNum("mails$new", 0);
  // The leading 0 comes from the registration itself. An inner node refuses a count of its own,
  // and an unknown name gives -1, by which setRPProperty knows a new point.
  expect([counts, tree.changeRedDotNum("mails", 9), tree.getRedDotNum("nobody")]).toEqual([[0, 3, 5, 2], false, -1]);
});
