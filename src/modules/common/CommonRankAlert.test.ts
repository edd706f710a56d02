/*
 * Opens the ranking dialog and one of its rows without a server, feeds them data, and reads back
 * what they show. The first test checks the figures and column titles, the second the rank, score
 * and reward position of a row.
 */
import "../../../test/views";
import { expect, it } from "vitest";
import { CommonRankAlert } from "./CommonRankAlert";
import { CommonRankAlertItem } from "./CommonRankAlertItem";

it("names the columns by itself, and shows one leader in the middle or a pair side by side", () => {
  const alert = CommonRankAlert.create();
  const places = (clothesL: number, clothesR: number): unknown => {
    alert.setOpenParamInterface(CommonRankAlert.GetItemVO(clothesL, 0, 1, "未上榜", [], clothesR, 0, 2));
    const models = [alert.leftModel, alert.rightModel];
    // A hidden figure counts as null, since its x may be left from an earlier call.
    return models.map(({ visible, x }) => (visible ? x : null));
  };
  expect([places(1, 0), places(1, 2), places(0, 0)]).toEqual([
    [360, null],
    [250, 510],
    [null, null],
  ]);
  expect([alert.txtScore.text, alert.txtMyScore.text]).toEqual(["积分", ""]);
});

it("gives medals to the first three and shows any other place as it is", () => {
  const row = CommonRankAlertItem.create();
  const shown = (rank: number | string, score: number, rewards: number): unknown => {
    const rewardList = Array.from({ length: rewards }, () => [90140001, 1, 0, null] as const);
    row.data = { rank, name: "沈青崖", score, rewardList };
    return [row.rankImg.visible, row.txtRank.text, row.txtScore.text, row.rewardBox.x];
  };
  expect(shown(2, 40, 2)).toEqual([true, "", "40", 452]);
  // A range such as "4-10" stays text, and a score of 0 leaves its column blank.
  expect(shown("4-10", 0, 1)).toEqual([false, "4-10", "", 495]);
});
