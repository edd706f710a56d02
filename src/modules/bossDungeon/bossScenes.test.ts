/*
 * Plays out boss fights in a scene of type 12: whom the role goes for, how rivals are ranked, and
 * what boss rows, rival rows and the boss panel show. The tests feed the models directly, as
 * server messages would, and then read either what the models hold or what the views display. The
 * models are shared singletons, so a world with two bosses is built before each test and left
 * after it. Time has two sources here: timer.advance moves timers and drawing, while a mocked
 * Date.now ages the blows.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { addMonster, addPlayer, enterWorld, leaveWorld, OWN_ID } from "../../../test/world";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { targetChoosers } from "../../game/ai/targetChoosers";
import { GameCenter } from "../../game/GameCenter";
import { SceneRoleModel } from "../../game/scene/SceneRoleModel";
import { BossListItem } from "../bossHome/BossListItem";
import { PlayerListItem } from "../bossHome/PlayerListItem";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { BossRow } from "../dungeon/messages";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { BelongPanel } from "../zhandou/BelongPanel";
import { BossDungeonCtrl } from "./BossDungeonCtrl";
import { BossDungeonModel } from "./BossDungeonModel";
import { type PlayerRow, rivalsHere } from "./rivals";
import { selectTarget } from "./selectTarget";

const HOME = 2121;
const [BOSS, OTHER] = [11, 12];
const ROLE = 900;
const MINUTE = 60_000;

/**
 * ReviveClock.update takes the third entry apart, reading isDead first and the time of return
 * third; selectTarget keeps the fourth as selectTargetPos.
 */
const row = (id: number, isDead: boolean, revives = 0): BossRow => [
  id,
  ["", 0, 0, 0],
  [isDead, isDead ? 0 : 1, revives, 0, 0, 1],
  [30, 30],
  0,
];

beforeEach(async () => {
  await enterWorld([20, 20], {
    mapId: HOME,
    scene: { type: 12 },
    tables: {
      scene_home_boss: [BOSS, OTHER].map((occ) => ({ mapId: HOME, level: 1, occ })),
      monster_res: [BOSS, OTHER].map((id) => ({ id, kind: 1, name: `首领${id}`, level: 30, lifeLayers: 4 })),
    },
  });
  // Must run for each world: it registers selectTarget for the boss scenes, which also undoes the
  // chooser that the last test puts in its place.
  BossDungeonCtrl.instance.setup();
  // BOSS lives and OTHER is due in 90 minutes, which the test of the list row reads back as
  // 01:30:00.
  DungeonModel.instance.bosses.updateBossInfos([row(BOSS, false), row(OTHER, true, timer.now + 90 * MINUTE)]);
  // rivalsHere walks through this map, so it may hold only those whom a test adds.
  SceneRoleModel.instance.living.clear();
});
afterEach(leaveWorld);

/**
 * A rival has to be in both places: setBeAttackId and setPlayAttackId ignore ids that GameCenter
 * doesn't know as players, and rivalsHere lists only the living.
 */
function meet(id: number, name: string): void {
  addPlayer(id, [22, 20], { name, hp: [50, 100] });
  SceneRoleModel.instance.living.set(id, [id, name, 0]);
}

it("lists the owner first, then whom one attacks, who attacks one, and all others; fights are forgotten", () => {
  const model = BossDungeonModel.instance;
  for (const [id, name] of [
    [701, "路人"],
    [702, "来犯"],
    [703, "目标"],
    [704, "归属"],
  ] as const) {
    meet(id, name);
  }
  model.updateBossDropOwns([[BOSS, 704, "归属"]]);
  // Ownership counts only for the boss in selectLastBoss, so without this choice 704 would rank as
  // one of the others.
  selectTarget(BOSS, true);
  const names = (): string[] => rivalsHere().map(([, name, state]) => `${name}${state}`);
  // Within a group the order of arrival stays: 701, 702 and 703 are all neutral and follow the
  // owner.
  expect(names()).toEqual(["归属1", "路人0", "来犯0", "目标0"]);
  model.setBeAttackId(702);
  model.setPlayAttackId(703);
  // The owner stays in front when he is attacked; just his state goes from 1 to 3.
  model.setPlayAttackId(704);
  expect(names()).toEqual(["归属3", "目标2", "来犯2", "路人0"]);
  // 6000 ms is past the 5000 for which a blow counts. The timer stands still, so loopHandler
  // hasn't removed anything: the age alone must end the fights.
  const clock = vi.spyOn(Date, "now").mockReturnValue(Date.now() + 6000);
  expect(names()).toEqual(["归属1", "路人0", "来犯0", "目标0"]);
  clock.mockRestore();
});

it("goes only for bosses of which the server has told", () => {
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
  selectTarget(BOSS, true);
  selectTarget(99, true);
  // The refused id 99 brings a notice and leaves the earlier target as it was.
  expect([PlayerModel.instance.selectTargetId, notice.mock.calls]).toEqual([BOSS, [["BOSS: 99 拿不到信息", true]]]);
  // Set by hand, because selectTarget would never store a boss without a row.
  BossDungeonModel.instance.selectLastBoss = 99;
  BossDungeonCtrl.instance.enterScene();
  expect(BossDungeonModel.instance.selectLastBoss).toBe(-1);
});

it("a boss is there, or its row counts the time until it is", () => {
  const item = BossListItem.create();
  Stage.instance.addChild(item);
  // The second value is false while the time is hidden and its text otherwise, so one comparison
  // covers both.
  const shown = (): (string | boolean)[] => [
    item.hasRefreshTxt.visible,
    item.remainTime.visible && item.remainTime.text,
  ];
  item.setData(BOSS);
  expect(shown()).toEqual([true, false]);
  item.setData(OTHER);
  expect(shown()).toEqual([false, "01:30:00"]);
  // The row has to follow the new state without another setData.
  DungeonModel.instance.bosses.updateBossInfos([row(OTHER, false)]);
  expect(shown()).toEqual([true, false]);
  // What has passed already is no time to wait.
  DungeonModel.instance.bosses.updateBossInfos([row(OTHER, true, timer.now - 1)]);
  expect(shown()).toEqual([true, false]);
  item.destroy();
});

it.each<[who: string, row: PlayerRow, isChosen: boolean, notices: number]>([
  ["a stranger", [701, "路人", 2], true, 0],
  ["not who is of the own guild", [702, "同门", 0], false, 1],
  ["not oneself", [OWN_ID, "我", 1], false, 0],
])("one may choose %s", (_who, data, isChosen, notices) => {
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockImplementation(() => {});
  // The cases share one spied method, so calls left by an earlier case would be counted again.
  notice.mockClear();
  meet(701, "路人");
  addPlayer(702, [22, 22], { name: "同门", familyKeyId: "7" });
  // The own role gets the same familyKeyId as 702, which is what makes the second case one of the
  // own guild.
  GameCenter.instance.getMyRole()?.property.set("familyKeyId", "7");
  const item = PlayerListItem.create();
  item.setData(data);
  item.setSelected(true);
  expect([item.isSelect.visible, notice.mock.calls.length]).toEqual([isChosen, notices]);
});

it("draws a blow that falls while the bar still moves", () => {
  const { property } = addMonster(ROLE, [21, 20], { occ: BOSS, level: 30, hp: [1000, 1000] });
  selectTarget(BOSS, true);
  const panel = BelongPanel.create();
  Stage.instance.addChild(panel);
  property.set("hp", [900, 1000]);
  timer.advance(50);
  // Only 50 ms after the first blow, so the bar is still on its way to 900 when its goal becomes
  // 400.
  property.set("hp", [400, 1000]);
  timer.advance(1000);
  // 400 of 1000 is 40%. With four lifeLayers each holds 250, so 400 reaches into the second one.
  expect([panel.bossPercentTxt.text, panel.bossBloodNum.text]).toEqual(["40.00%", "×2"]);
  panel.close();
});

it("marks the rival whom the role attacks, wherever his row stands", () => {
  const rows = [701, 702].map((id) => {
    const item = PlayerListItem.create();
    Stage.instance.addChild(item);
    item.setData([id, "", 0]);
    return item;
  });
  const marks = (): boolean[] => rows.map(({ isSelect }) => isSelect.visible);
  selectTarget(702, false);
  const before = marks();
  // The two rows swap players: the first now gets 702 and the second 701. The mark must move along
  // although no new target is chosen.
  for (const [i, item] of rows.entries()) item.setData([702 - i, "", 0]);
  expect([before, marks()]).toEqual([
    [false, true],
    [true, false],
  ]);
  for (const item of rows) item.destroy();
});

it("shows the boss with its owner, whom one tap attacks", () => {
  addMonster(ROLE, [21, 20], { occ: BOSS, level: 30, hp: [500, 1000] });
  meet(701, "归属者");
  BossDungeonModel.instance.updateBossDropOwns([[BOSS, 701, "归属者"]]);
  selectTarget(BOSS, true);
  const panel = BelongPanel.create();
  Stage.instance.addChild(panel);
  timer.advance(50);
  expect([panel.bossPercentTxt.text, panel.nameTxt.text, panel.tipTxt.visible]).toEqual(["50.00%", "归属者", false]);
  const choose = vi.fn();
  // Takes the place of selectTarget for this scene type, so the tap is recorded and the boss stays
  // the chosen target.
  targetChoosers.set(12, choose);
  tap(panel.btn);
  expect(choose.mock.calls).toEqual([[701, false]]);
  BossDungeonModel.instance.setPlayAttackId(701);
  timer.advance(50);
  expect([panel.btn.visible, panel.tipTxt.text]).toEqual([false, "正在抢夺归属"]);
  // The blow must look old and loopHandler must run, which it does each 1000 ms: it drops the blow
  // and sends BOSS_ATTACK_UPDATE, upon which the button returns.
  const clock = vi.spyOn(Date, "now").mockReturnValue(Date.now() + 6000);
  timer.advance(1100);
  clock.mockRestore();
  expect(panel.btn.visible).toBe(true);
  BossDungeonModel.instance.updateBossDropOwns([[BOSS, OWN_ID, "我"]]);
  timer.advance(50);
  expect(panel.tipTxt.text).toBe("当前归属自己");
  panel.close();
});
