import { expect, it } from "vitest";
import { Sprite } from "../../engine/display/Sprite";
import { RedPointCtrl } from "./RedPointCtrl";

it("shows nothing of the last account to the next, and lights the same images again", () => {
  const points = RedPointCtrl.instance;
  points.setup();
  const [dot, parentDot] = [new Sprite(), new Sprite()];
  points.setRPProperty("mail", false);
  points.setRPProperty("mail$new", true);
  points.registeRedPoint(dot, ["mail$new"]);
  points.registeRedPoint(parentDot, ["mail"]);
  const seen = (): boolean[] => [dot.visible, parentDot.visible];
  expect(seen()).toEqual([true, true]);
  points.dispose();
  expect(seen()).toEqual([false, false]);
  points.setRPProperty("mail$new", true);
  expect(seen()).toEqual([true, true]);
});
