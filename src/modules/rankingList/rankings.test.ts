/*
 * Checks the rankings at three depths: the model on its own, a single box filled by hand, and the
 * whole list view fed by a simulated server. In the larger tests a GameLine logs in, the
 * controller is set up, and replies are spoken in the order the view needs them, while the
 * requests sent are read back with askedFor. Tables are loaded anew and the model is dropped
 * before each test, so none depends on another's rankings.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { MainCtrl } from "../main/MainCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { RankRow } from "./messages";
import * as messages from "./messages";
import { PlayerRankingCtrl } from "./PlayerRankingCtrl";
import { PlayerRankingModel } from "./PlayerRankingModel";
import { RankBox } from "./RankBox";
import { RankListPlane } from "./RankListPlane";

const TOMB = 16777216;
/**
 * Looked up on each call, since a reference kept from before beforeEach would point to the dropped
 * instance.
 */
const model = () => PlayerRankingModel.instance;

beforeEach(async () => {
  await useTables({
    rank_top: [
      { id: 1, rankType: TOMB, value: 10, funcId: 5 },
      { id: 2, rankType: TOMB, value: 30, funcId: 5 },
    ],
    rank_sign: [
      { id: 1, rankType: 1, name: "战力", showMyFight: 1 },
      { id: 2, rankType: 2, name: "等级" },
      { id: 3, rankType: 4, name: "九门" },
      { id: 44, rankType: 3, name: "帮会" },
    ],
    rank_type: [{ id: 16, name: "战力", showChange: 1 }],
    language: [
      { id: 10001, text: "升：#0#" },
      { id: 10002, text: "降：#0#" },
      { id: 100017, text: "七" },
    ],
  });
  // Milestones and taken rewards live in this instance and would otherwise leak into the next
  // test.
  ModulesUtil.clearInstance(PlayerRankingModel);
});

it("lights for milestones that somebody has reached until their reward is taken", () => {
  const lit: boolean[] = [];
  // The light has to be worked out by checkDsRankRP before it is read; 0 returns in the property's
  // name and 5 is the funcId of both milestones.
  const check = (taken: readonly number[]): void => {
    model().rankUserRely = [taken, [], 3];
    model().checkDsRankRP(0, 5);
    lit.push(RedPointCtrl.instance.getRPProperty(`rankGod0_${TOMB}`));
  };
  check([]);
  model().updateMilestones([0, [[7, "霁月", 0, 1]]]);
  check([]);
  check([1]);
  expect(lit).toEqual([false, true, false]);
});

it("tells of changes in the ranking of these days alone", () => {
  // With 16 as the current type, the change for type 7 in the same reply must be left out of the
  // map.
  vi.spyOn(MainCtrl.instance, "getCurrentRankType").mockReturnValue(16);
  model().UpdateRankReply([
    [
      [16, 3, 5],
      [7, 1, 2],
    ],
  ]);
  expect([...model()._rankChangeMap.keys()]).toEqual([16]);
  // From place 3 to 5 is a fall, as a greater number is a lower place. An old place of 0 means
  // unranked, so 0 to 57 is a rise, and an unchanged 5 reads as a rise too. Type 7 has no row in
  // rank_type and gets its name from the language table.
  const told = (
    [
      [16, 3, 5],
      [16, 0, 57],
      [7, 5, 5],
    ] as const
  ).map((change) => model().getRankChangeStr(change));
  expect(told).toEqual(["降：战力", "升：战力", "升：七"]);
});

it("shows rebirths as turns and steps, and an empty place without a way to its player", () => {
  const box = RankBox.create();
  const category = { id: 1, serverType: 0, rankType: 9, name: "转生", label: "转生：", funcId: 26, showMyFight: 0 };
  const row = (value: number): RankRow => [7, 1, "霁月", 0, 1, value, 0, 0, 0, 0];
  const shown = [305, 1200].map((value) => {
    box.fillRankBoxData(category as never, row(value));
    return box.txtDesc.text;
  });
  // 305 splits into 3 turns and 5 steps; 1200 gives 12 turns and 0 steps, and the zero leaves no
  // numeral before 阶.
  expect(shown).toEqual(["转生：三转五阶", "转生：十二转阶"]);
  box.fillRankBoxData(category as never, undefined);
  expect([box.actorId, box.txtName.text, box.btnLIke.visible]).toEqual([0, "虚位以待", false]);
});

it("leads through the categories by likes, and shows what the player's own value is made of", () => {
  const line = new GameLine();
  line.logIn();
  PlayerRankingCtrl.instance.setup();
  const view = RankListPlane.create();
  // The panel id must be set before the view joins the stage, because 901713 decides the server
  // type 0 in its first request.
  view.panelId = 901713;
  Stage.instance.addChild(view);
  expect(line.askedFor(messages.askRank)).toEqual([[1, 0]]);
  line.say(messages.ownRecord, [[], [], 3]);
  line.say(messages.rank, [1, 0, [[7, 1, "霁月", 0, 1, 500, 0, 0, 0, 0]]]);
  line.say(messages.ownRank, [1, 0, 20]);
  expect([view.rankBox1.txtName.text, view.myranktxt.text]).toEqual(["霁月", "我的排名：未上榜"]);

  const open = vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
  tap(view.rankBox1.btnLIke);
  expect([line.askedFor(messages.like), open.mock.calls]).toEqual([[[1, 7]], []]);
  const chosen: unknown[] = [];
  // The likes left are 3 - category, so 2 and then 1. The first reply moves the menu on to index
  // 1, and the second leaves it there.
  for (const category of [1, 2]) {
    line.say(messages.liked, [0, category, 3 - category]);
    chosen.push(view.menuPanel.selectedIndex);
  }
  expect([chosen, view.txtRemainedSignCount.text]).toEqual([[1, 1], "1/3"]);

  line.say(messages.ownRank, [2, 9, 30]);
  tap(view.myTex);
  // 68 goes into the title and the other numbers fill the rows: 34260 stands as it is, 0.5 becomes
  // 50% and 0 reads as not active.
  line.say(messages.breakdown, [0, [68, 34_260, 0.5, 0], []]);
  expect([view.contrastBox.titleValue.text, view.contrastBox.conList.array]).toEqual([
    "68号墓",
    [
      ["倒斗经验", "34260"],
      ["福利周卡", "50%"],
      ["AI秘书", "未激活"],
    ],
  ]);
});

it("asks again for all rankings when a day begins, last for the one that was opened last", () => {
  const line = new GameLine();
  line.logIn();
  PlayerRankingCtrl.instance.setup();
  for (const rankType of [1, 2, 1]) PlayerRankingCtrl.instance.askOwnRank(rankType, 0);
  line.asked.length = 0;
  GlobalData.dispatcher.event("SERVER_DAY_CHANGE");
  // Type 1 was asked for twice but is asked again only once, and its second request moved it
  // behind type 2.
  expect(line.askedFor(messages.askOwnRank).map(([rankType]) => rankType)).toEqual([2, 1]);
});
