/*
 * Feeds CommonFunction with progress events, as the controller would raise them, and compares the
 * text and its colour for a counted and an uncounted effect.
 */
import "../../../test/views";
import { expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import type { EffectProgress } from "../funcOpen/messages";
import { CommonFunction } from "./CommonFunction";

it("says how far the player has come towards an effect, and shows what is active", async () => {
  const [funcId, counted, plain] = [386, 1, 2];
  await useTables({
    function_effect: [
      { funcId, id: counted, words: ["攻击+100", "收集"], step: 1, goal: 5, conditions: [[1, 100]] },
      { funcId, id: plain, words: ["每日礼包"], awards: [[90330001, 5]] },
    ],
  });
  const view = CommonFunction.create();
  const told = (effectId: number, ...effects: EffectProgress[]): unknown[] => {
    view.change(funcId, effectId);
    GlobalData.dispatcher.event("FUNCTION_EFFECT", [funcId, effects]);
    return [view.desTex.plainText, view.desTex.style.color];
  };
  // Without an entry the count falls back to 0 and the colour to inactive. The second effect has
  // awards but no conditions, so its text carries no count.
  expect([told(counted), told(counted, [counted, 0, 5, 0, 1]), told(plain, [plain, 0, 0, 0, 1])]).toEqual([
    ["攻击+100（收集:0/5）", "#890f09"],
    ["攻击+100（收集:5/5）", "#382b25"],
    ["每日礼包", "#382b25"],
  ]);
  // An event for function 387 must leave the text of 386 as it was.
  GlobalData.dispatcher.event("FUNCTION_EFFECT", [funcId + 1, []]);
  expect(view.desTex.plainText).toBe("每日礼包");
});
