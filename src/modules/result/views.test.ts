/*
 * Opens the result dialogs directly in the dialog layer and drives them with a simulated clock,
 * taps and a fake game line. Each test gets a new line and enters the field scene again, while
 * tables and layers are set up once. Leaving a scene shows as a goTo request on that line, which
 * timesLeft counts.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { goTo } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import type { BaseDialog } from "../core/BaseDialog";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { MvpMember } from "../dungeon/messages";
import { LayerManager } from "../layer/LayerManager";
import { PlayerModel } from "../player/PlayerModel";
import { CoinWinView } from "./CoinWinView";
import { CommonResultUtil } from "./CommonResultUtil";
import type { MvpShare } from "./MvpRow";
import { MvpWinAlert } from "./MvpWinAlert";
import { PetWinView } from "./PetWinView";
import { SingleWinAlert } from "./SingleWinAlert";
import type { SkyEyeCard } from "./SkyEyeCard";
import { SkyEyeCards } from "./SkyEyeCards";
import { WinPanel } from "./WinPanel";

const STONE = 10120001;
/**
 * HOLY_DOMAIN gets scene type 44 in the table below, the field gets no type; the boss test depends
 * on that difference.
 */
const [FIELD, HOLY_DOMAIN] = [1001, 2381];
const BOSS = 10300001;

let line: GameLine;

beforeAll(async () => {
  await useTables({
    scene: [{ id: FIELD }, { id: HOLY_DOMAIN, type: 44 }],
    item_material: [{ id: STONE }],
    blend: [{ id: 10303, numbers: [3000] }],
    monster: [{ id: BOSS, name: "镇陵狮王" }],
  });
  LayerManager.instance.init();
});
afterAll(() => useTables({}));

beforeEach(() => {
  // Windows that the code asks for by number do nothing here; show puts its dialog on the stage
  // without this manager.
  vi.spyOn(WindowManager.instance, "open").mockImplementation(() => {});
  SceneModel.instance.setEnterSceneInfo([FIELD, 0, 0, 1, 0, 0]);
  // A new line has no requests yet, so timesLeft starts at 0 in each test.
  line = new GameLine();
  line.logIn();
});

function show<D extends BaseDialog>(dialog: D, param: unknown): D {
  // The parameter goes in before the dialog opens, so it is filled when it first appears.
  dialog.setOpenParamInterface(param);
  LayerManager.instance.dialogManager.open(dialog, true, false, false);
  // These 50 ms count towards each countdown below.
  timer.advance(50);
  return dialog;
}
const timesLeft = (): number => line.askedFor(goTo).length;

it("shows a trial's score, and leaves when its time is over", () => {
  // The score of 1200 beats the 900 beside it, so both texts show 1200 and the record mark is
  // visible.
  const view = show(CoinWinView.create(), [[true, [[STONE, 3]], [1200, 900]]]);
  expect([view.coinTxt1.text, view.coinTxt2.text, view.recordImg.visible]).toEqual(["1200", "1200", true]);
  expect(view.okBtn.label).toBe("确定(3)");
  // With the 50 ms from show this makes 2950, just short of the three seconds on the button.
  timer.advance(2900);
  expect(timesLeft()).toBe(0);
  // The clock runs far past the end, to prove that the dialog leaves once and not again.
  timer.advance(5000);
  expect([timesLeft(), view.displayedInStage]).toEqual([1, false]);
});

it("lets an impatient tap show all stars first, and the next one leave", () => {
  const view = show(PetWinView.create(), [[true, [[STONE, 3]], [2]]]);
  // Presses and releases at a corner of the stage, away from the view's buttons.
  const tapBeside = (): void => {
    Stage.instance.pointers.down(20, 20);
    Stage.instance.pointers.up(20, 20);
  };
  expect(view.star2.alpha).toBe(0);
  tapBeside();
  // Two stars were won: the first tap completes the second star, leaves the third hidden and
  // doesn't leave the scene yet.
  expect([view.star2.alpha, view.star3.visible, timesLeft()]).toEqual([1, false, 0]);
  tapBeside();
  expect(timesLeft()).toBe(1);
});

// A width of 330 equals 3 * 100 + 2 * 15, and 445 equals 4 * 100 + 3 * 15, so five rewards get the
// width of four columns. The ground has the same height for three and five.
it.each([
  { rewards: 0, width: 0, isShown: false, height: 592 },
  { rewards: 3, width: 330, isShown: true, height: 932 },
  { rewards: 5, width: 445, isShown: true, height: 932 },
])("makes room for $rewards rewards of a victory", ({ rewards, width, isShown, height }) => {
  const panel = show(WinPanel.create(), [[true, Array.from({ length: rewards }, () => [STONE, 1]), []]]);
  const list = panel.spAward.getChildAt(0) as unknown as { width: number };
  expect([panel.rewardBox.visible, panel.imgBg.height]).toEqual([isShown, height]);
  // Without rewards the box is hidden, and the row's width of 0 isn't checked.
  if (isShown) expect(list.width).toBe(width);
  panel.close();
});

it("tells the shares of a team, while nobody chooses a target", () => {
  // Only the name and the last number, the damage, differ between members.
  const member = (name: string, damage: number): MvpMember => [1, name, 1, 0, 0, 0, 0, damage];
  // The members come unsorted and their damage adds up to 1000, so 500 becomes a share of 50 and
  // goes to the top as MVP.
  const alert = show(MvpWinAlert.create(), [65_900, [member("乙", 300), member("甲", 500), member("丙", 200)], BOSS]);
  const rows = alert.list.array as readonly MvpShare[];
  expect(rows.map(({ member: [, name], share, isMvp }) => [name, share, isMvp])).toEqual([
    ["甲", 50, true],
    ["乙", 30, false],
    ["丙", 20, false],
  ]);
  // The target type stays null while the alert is open and is set to 1 when it closes.
  expect(PlayerModel.instance.selectTargetType).toBeNull();
  // The countdown already reads 0 at 5550 ms, but the alert stays until some time within the next
  // second.
  timer.advance(5500);
  expect([alert.displayedInStage, alert.timeTex.text]).toEqual([true, "0"]);
  timer.advance(1000);
  expect([alert.displayedInStage, PlayerModel.instance.selectTargetType]).toEqual([false, 1]);
});

it.each([
  { mapId: FIELD, ms: 2000, leaves: 0 },
  { mapId: HOLY_DOMAIN, ms: 3000, leaves: 1 },
])("tells who has killed a boss for $ms ms, anew with each boss", ({ mapId, ms, leaves }) => {
  // Replaces the field entered before each test, and must come before the alert is made.
  SceneModel.instance.setEnterSceneInfo([mapId, 0, 0, 1, 0, 0]);
  const killed = [BOSS, "镇陵狮王", 0, "<b>甲", 0, ""];
  const alert = show(SingleWinAlert.create(), killed);
  // Stops just short of the end: 50 + 1800 = 1850 of 2000 ms in the field.
  timer.advance(ms - 200);
  // The same alert gets a second boss while open, and its time has to start over.
  alert.setOpenParamInterface(killed);
  // In the field 3650 ms have passed since opening but only 1800 since the second boss, so a
  // countdown that wasn't restarted would have closed the alert.
  timer.advance(ms - 200);
  expect([alert.displayedInStage, alert.des1.visible, alert.des2.visible]).toEqual([true, true, false]);
  // Now 2100 ms have passed since the second boss in the field, or 3100 in the holy domain, where
  // closing also leaves the scene.
  timer.advance(300);
  expect([alert.displayedInStage, timesLeft()]).toEqual([false, leaves]);
});

it("praises who has done most, also when he isn't listed", () => {
  const { ranking } = DungeonModel.instance;
  // Must come before the ranks are filled, as the model is shared and the answer is null only
  // without ranks.
  expect(CommonResultUtil.getCompPlayerStatistcs2VO()).toBeNull();
  ranking.ranksNew = [
    [7, "甲", 750, 0, 1, 0],
    [8, "乙", 250, 0, 1, 0],
  ];
  // Role 7 also leads in damage, so he appears twice in the top list below.
  ranking.lastHit = 7;
  // Turns each tag into a space, so that names and praise stay apart and can be split at white
  // space.
  const texts = (units: readonly (readonly [unknown, string])[]): string[] =>
    units.map(([, html]) => html.replace(/<[^>]+>/g, " ").trim());
  // 750 of 750 + 250 is 75.00%.
  expect(texts(CommonResultUtil.getCompPlayerStatistcs2VO()?.units ?? [])[0]).toContain("75.00%");
  expect(texts(CommonResultUtil.getCompPlayerStatistcs2VO("", ["乙"])?.units ?? [])).toEqual([
    expect.stringContaining("啦啦队队长"),
  ]);
  expect(texts(CommonResultUtil.getCompPlayerTopVO().units).map((text) => text.split(/\s+/))).toEqual([
    ["甲", "伤害第一"],
    ["甲", "最后一击"],
  ]);
});

it("turns the sky eye's cards one by one, then all, then goes", () => {
  const table = show(SkyEyeCards.create(), [Array.from({ length: 5 }, () => [STONE, 1])]);
  // Reads the state from the cells on screen, since the array holds only the items.
  const turned = (): boolean[] => table.list.array.map((_, i) => (table.list.getCell(i) as SkyEyeCard).isTurned);
  tap(table.list.getCell(1) as SkyEyeCard);
  expect(turned()).toEqual([false, true, false, false, false]);
  expect(table.turnBtn.label).toBe("全部翻开(3)");
  // The first tap on the button turns the cards that are left and changes its label; only the
  // second one closes the table.
  tap(table.turnBtn);
  expect([turned().every(Boolean), table.turnBtn.label, table.displayedInStage]).toEqual([true, "确定(3)", true]);
  tap(table.turnBtn);
  expect(table.displayedInStage).toBe(false);
});
