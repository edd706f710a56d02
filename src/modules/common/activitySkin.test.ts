/*
 * Runs a view with four kinds of elements through two editions of one activity and checks what the
 * rows of `operation_skin` make of it. The window entry ties panel 7001 to feature 88, the model
 * says which edition of 88 runs, and putting the view on the stage applies the rows.
 */
import "../../../test/views";
import { expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { layout } from "../../engine/layout/layout";
import { Stage } from "../../engine/stage/Stage";
import { PANEL, WindowConfig } from "../core/WindowConfig";
import { ActivityOpenModel } from "../funcOpen/ActivityOpenModel";
import { BaseActivityView } from "./BaseActivityView";

class Fair extends layout(BaseActivityView, {}, [
  { type: "Image", var: "bannerImg", skin: "common/plain.png" },
  { type: "Text", var: "nameTxt", text: "庙会" },
  { type: "HTMLDivElement", var: "rewardTxt", width: 400 },
  { type: "List", var: "rules", width: 10, height: 10 },
]) {}

it("shows the edition in which its activity runs now, whenever it opens", async () => {
  const skin = (skinId: number, param: string, replaceParam: string) => ({ skinId, funcId: 88, param, replaceParam });
  await useTables({
    item_material: [{ id: 10120001, name: "强化石", icon: "21", quality: 2 }],
    operation_skin: [
      skin(1, "bannerImg", "fair/spring.png"),
      skin(1, "rewardTxt", "得{0}，{0}与{1}#10120001#7"),
      skin(1, "missingTxt", "?"),
      skin(1, "rules", "一#二#三"),
      skin(2, "nameTxt", "秋会"),
      skin(2, "nameTxt", "中秋会"),
    ],
  });
  // The last entry, 88, is the feature id that the view finds by its `panelId`; without it no row
  // would match.
  WindowConfig.register([[7001, PANEL, () => Promise.reject(), null, 0, 88]]);
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  const fair = Fair.create();
  fair.panelId = 7001;
  const open = (skinId: number): void => {
    ActivityOpenModel.instance.setActivityOpen(88, 0, skinId, 1);
    // The view must leave the stage first, since it is opening anew that applies the rows.
    fair.removeSelf();
    Stage.instance.addChild(fair);
  };
  open(1);
  // Edition 1 has no row for `nameTxt`, so the text of the layout stays. Item 7 is unknown, so
  // `{1}` becomes nothing.
  expect([fair.bannerImg.skin, fair.nameTxt.text, fair.rewardTxt.plainText, fair.rules.array]).toEqual([
    "fair/spring.png",
    "庙会",
    "得强化石，强化石与",
    ["一", "二", "三"],
  ]);
  expect(logged.mock.calls.map(([text]) => text)).toEqual(["道具id是空 7", "不存在的元素：missingTxt"]);
  // Two rows of edition 2 name `nameTxt`; they apply in table order, so the later one stays.
  open(2);
  expect(fair.nameTxt.text).toBe("中秋会");
});
