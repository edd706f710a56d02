/*
 * Checks with the partner tip and the quick-use card on the stage that field cards give way to one
 * another.
 */
import { afterAll, beforeAll, expect, it } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { setFieldCard } from "../core/fieldCards";
import { QuickUse } from "../quickUse/QuickUse";
import { CompQingyuanTip } from "./CompQingyuanTip";

// Scene 0 gets type 0, which CompQingyuanTip takes for the field; otherwise it would stay hidden
// throughout.
beforeAll(() => useTables({ scene: [{ id: 0, type: 0 }] }));
afterAll(() => useTables({}));

it("shows one card over the field at a time", () => {
  const partner = Stage.instance.addChild(CompQingyuanTip.create());
  const item = Stage.instance.addChild(QuickUse.create());
  const shown = () => [partner.visible, item.visible];
  expect(shown()).toEqual([false, true]);
  // A "guide" card goes before both, though no view stands for it here.
  setFieldCard("guide", true);
  expect(shown()).toEqual([false, false]);
  setFieldCard("guide", false);
  item.removeSelf();
  // The partner tip comes forward once the item is gone; the item is off the stage but keeps its
  // visible flag.
  expect(shown()).toEqual([true, true]);
  partner.removeSelf();
});
