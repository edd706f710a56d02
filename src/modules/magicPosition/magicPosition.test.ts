/*
 * Runs the feature against a simulated connection: a test says what the server would send, then
 * looks at the panel, the dialogs opened or the requests that went out. Small tables with two
 * stages of four ranks replace the real content, so the expected numbers can be worked out by
 * hand. Model, dialog calls and panel are renewed before each test, while tables and controller
 * are set up once.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { SceneModel } from "../../game/scene/SceneModel";
import type { AttrGroups } from "../common/attrGroups";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { MagicPositionCtrl } from "./MagicPositionCtrl";
import { MagicPositionItem } from "./MagicPositionItem";
import { MagicPositionModel } from "./MagicPositionModel";
import { MagicPositionPanel } from "./MagicPositionPanel";
import * as messages from "./messages";

const line = new GameLine();
/**
 * The spy opens nothing and only records, so tests can check which dialog was asked for and with
 * what.
 */
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
let panel: MagicPositionPanel;

beforeAll(async () => {
  // Gives 101 to 104 and 201 to 204. Their prestige runs from 100 to 800 and their attribute from
  // 10 to 80; all but 101 have a reward.
  const ids = [1, 2].flatMap((stage) => [1, 2, 3, 4].map((step) => stage * 100 + step));
  await useTables({
    action_open: [{ id: 10 }],
    attr_item: [{ id: 1, name: "攻击" }],
    position_task: [
      {
        id: 1,
        text: "挖土",
        need: 5,
        rewards: [
          [1, 10],
          [2, 20],
        ],
        link: [0],
      },
    ],
    position_rise: ids.map((id, i) => ({
      id,
      name: `${id}`,
      prestige: 100 * (i + 1),
      attrs: [[1, 10 * (i + 1)]],
      rewards: i > 0 ? [[20230001, 1]] : [],
    })),
  });
  line.logIn();
  MagicPositionCtrl.instance.setup();
});
afterAll(() => useTables({}));

beforeEach(() => {
  ModulesUtil.reInstance(MagicPositionModel);
  openDialog.mockClear();
  // Destroys the panel that the test before has left; the first time there is none.
  panel?.destroy();
});

function show(rankId: number, prestige: number, rewards: readonly messages.Claim[] = []): void {
  // The standing has to arrive before the panel is created, since the panel reads the model as it
  // opens. With no rewards given, nothing draws it away from the player's own page.
  line.say(messages.standing, [rankId, prestige, [], [[rankId, 1]], rewards]);
  panel = Stage.instance.addChild(MagicPositionPanel.create());
}

// Each gap is 122 wide. For 202 with 550 the stage starts at 400, so one full gap and a half make
// 183; 900 is beyond 800 and fills all four, 488.
it.each([
  [101, 0, "(0/100)", 0],
  [101, 50, "(50/100)", 61],
  // A threshold that is just reached: its node is, the next rank isn't.
  [102, 200, "(200/300)", 244],
  [202, 550, "(550/600)", 183],
  [204, 900, "(900/800)", 488],
])("rank %i with %i prestige", (rankId, prestige, text, width) => {
  show(rankId, prestige);
  expect([panel.numShow.text, panel.proImg.width]).toEqual([text, width]);
});

it("opens where the first reward waits, and turns to pages that exist", () => {
  // The reward for the first rank of a stage stands on the page before.
  show(203, 650, [
    [102, 2],
    [201, 1],
    [202, 1],
  ]);
  // Reward 201 belongs to page 10, so the panel opens on 104 although the rank is 203. Reward 202
  // waits on page 20 and lights the right dot.
  expect([panel.positionText.text, panel.rp2.visible]).toEqual(["104", true]);
  tap(panel.showAward);
  expect(line.askedFor(messages.claimReward)).toEqual([[201]]);
  line.say(messages.standingChanged, [
    203,
    650,
    [],
    [],
    [
      [201, 2],
      [202, 1],
    ],
  ]);
  // The new standing alone leaves the page as it is; the answer to the claim makes the panel jump
  // to the reward of 202.
  line.say(messages.rewardClaimed, [0]);
  expect([panel.positionText.text, panel.leftBtn.visible, panel.rightBtn.visible]).toEqual(["204", true, false]);
  tap(panel.leftBtn);
  expect([panel.positionText.text, panel.leftBtn.visible]).toEqual(["104", false]);
  tap(panel.compPower.btnAtt);
  const [[, groups] = []] = openDialog.mock.calls;
  // Rank 104 has 40 and rank 201 has 50, so the second group shows the gain and not the total.
  expect((groups as AttrGroups).datas.map(({ datas }) => datas)).toEqual([[[1, 40]], [[1, "+10", "#16ba17"]]]);
});

it("announces a new rank once, after the gate in which it was reached", () => {
  show(101, 90);
  SceneModel.instance.isInMission = true;
  line.say(messages.standingChanged, [102, 110, [], [], []]);
  expect(openDialog).not.toHaveBeenCalled();
  SceneModel.instance.isInMission = false;
  // Two scene entries must still give a single dialog.
  for (let i = 0; i < 2; i++) GlobalData.dispatcher.event("SCENE_ENTER", 1001);
  expect(openDialog.mock.calls).toEqual([[901302, 102]]);
});

it("a task that is done moves above those under way", () => {
  line.say(messages.standing, [101, 0, [1, 2, 3].map((id) => [id, 0, 0] as const), [], []]);
  panel = Stage.instance.addChild(MagicPositionPanel.create());
  for (const id of [3, 2]) line.say(messages.taskChanged, [[id, 1, 5]]);
  // Task 3 is done first and then 2: a finished one joins behind those already finished and ahead
  // of 1.
  expect((panel.list.datas as messages.TaskRecord[]).map(([id]) => id)).toEqual([3, 2, 1]);
});

it("a task shows how far it is and claims only while no other row is on its way", () => {
  const row = Stage.instance.addChild(MagicPositionItem.create());
  // A progress below zero is shown as 0, and only a finished task offers its button.
  const shown = (
    [
      [1, 0, -3],
      [1, 0, 4],
      [1, 1, 5],
    ] as const
  ).map((task) => {
    row.data = task;
    return [row.showProgress.text, row.getBtn.visible];
  });
  expect(shown).toEqual([
    ["0/5", false],
    ["4/5", false],
    ["5/5", true],
  ]);
  const isPlaying = vi.spyOn(ItemRenderNoticeManager.instance, "isPlaying", "get").mockReturnValue(true);
  tap(row.getBtn);
  isPlaying.mockRestore();
  // The same tap sends nothing while a row is playing and sends the claim once that is over.
  expect(line.askedFor(messages.claimTask)).toEqual([]);
  tap(row.getBtn);
  expect(line.askedFor(messages.claimTask)).toEqual([[1]]);
  row.destroy();
});
