/*
 * Checks which tier the panel stays on as states change and the day turns. Each step feeds the
 * model directly, whose event refreshes the panel, and then reads the first slot's count, the
 * button and the third tip.
 */
import { expect, it } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { ClaimState } from "../widgets/Claimable";
import { DayPayModel } from "./DayPayModel";
import { DayPayPanel } from "./DayPayPanel";

const { notYet, ready, claimed } = ClaimState;

it("stays at the gift that waits, and shows those of the next day when it comes", async () => {
  await useTables({
    day_pay: [
      { id: 1, rewards1: [[90140001, 1]], rewards2: [[90140001, 2]], tip3: ["", "今日"] },
      { id: 2, rewards1: [[90140001, 3]], rewards2: [[90140001, 4]], tip3: ["", "明日"] },
    ],
  });
  const say = (row: number, yuan: number, states: readonly number[]): void =>
    DayPayModel.instance.updateInfo([2, row, yuan, states.map((state, tier) => [tier, state])]);
  const panel = Stage.instance.addChild(DayPayPanel.create());
  panel.onOpened();
  const seen = () => [panel.DayBase1.data?.[1], panel.BtnSure.visible && panel.BtnSure.label, panel.tipText3.text];
  // Tier 1 is the first one ready, so the panel moves there and shows its count of 2.
  say(1, 36, [claimed, ready, notYet]);
  const before = seen();
  // With none ready the tier settles at 1, and the claimed gift hides the button.
  say(1, 36, [claimed, claimed, notYet]);
  const taken = seen();
  // The new row replaces the rewards while the tier stays at 1, hence 4 and not 3.
  say(2, 0, [notYet, notYet, notYet]);
  expect([before, taken, seen()]).toEqual([
    [2, "领取", "今日"],
    [2, false, "今日"],
    [4, "前往充值", "明日"],
  ]);
});
