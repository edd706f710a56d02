/*
 * Tests the life bar in a small made-up world. Each test calls fight, which enters a scene with
 * two monsters and opens the bar on the first; then it changes properties of roles and moves the
 * timer on by hand. What the bar shows is read from its parts. The bar must be closed before the
 * world is left, as the clean-up after each test does.
 */
import { afterEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { addMonster, addPlayer, enterWorld, leaveWorld } from "../../../test/world";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import type { Role } from "../../game/entity/Role";
import { WindowManager } from "../core/WindowManager";
import { dungeonFacts } from "../dungeon/facts";
import { leftTopState } from "../main/leftTopState";
import { PlayerModel } from "../player/PlayerModel";
import { HealthPointPanel } from "./HealthPointPanel";
import { HealthPointPanelNew } from "./HealthPointPanelNew";

const STONE = 10120001;
const [LORD, OTHER] = [8, 9];
const HOME = 12;
let bar: HealthPointPanelNew;

/**
 * The first monster has 350 of 400 in four layers of 100, so three and a half are left: the count
 * is ×4 and the upper bar is half full. The second has full life, which tells the two apart.
 */
async function fight(sceneType = 0, mapId?: number, Bar = HealthPointPanelNew): Promise<Role> {
  await enterWorld([10, 10], {
    mapId,
    scene: { type: sceneType },
    tables: {
      monster_res: [{ id: 3, kind: 1, name: "守陵兽", lifeLayers: 4 }],
      monster: [{ id: 3, bossType: 1 }],
      scene_home_boss: [{ occ: 3, rewards: [[STONE, 3]] }],
    },
  });
  const lord = addMonster(LORD, [12, 10], { occ: 3, level: 7, hp: [350, 400] });
  addMonster(OTHER, [13, 10], { occ: 3, level: 9, hp: [400, 400] });
  bar = Bar.create();
  bar.setOpenParamInterface([LORD, 3]);
  Stage.instance.addChild(bar);
  return lord;
}
afterEach(() => {
  bar.close();
  leaveWorld();
});

const shown = (): unknown[] => [bar.bossBloodNum.text, bar.hpPercent.text, Math.round(bar.bossProgressUp.width)];

it("wears a boss down layer by layer, and goes with him", async () => {
  const lord = await fight();
  expect([bar.nameTxt.text, ...shown()]).toEqual(["Lv.7  守陵兽", "×4", "87.50%", 212]);
  // 150 of 400 is 37.5%, or one and a half layers, so the bar has to pass ×3 on its way to ×2.
  lord.property.set("hp", [150, 400]);
  // A set keeps the order of first sight and drops repeats, so 20 readings, 10 ms apart, come down
  // to the counts passed.
  const counts = new Set<string>();
  for (let i = 0; i < 20; i++) {
    timer.advance(10);
    counts.add(bar.bossBloodNum.text);
  }
  expect([...counts]).toEqual(["×4", "×3", "×2"]);
  timer.advance(200);
  expect(shown()).toEqual(["×2", "37.50%", 212]);
  lord.property.set("hp", [0, 400]);
  timer.advance(500);
  expect(bar.displayedInStage).toBe(false);
});

it("turns to the next target only when the last blow has settled", async () => {
  const lord = await fight();
  // This blow sets the bar moving; the other target, asked for meanwhile, is only remembered until
  // the bar has settled.
  lord.property.set("hp", [340, 400]);
  bar.setOpenParamInterface([OTHER, 3]);
  expect(bar.nameTxt.text).toBe("Lv.7  守陵兽");
  timer.advance(400);
  expect([bar.nameTxt.text, ...shown()]).toEqual(["Lv.9  守陵兽", "×4", "100.00%", 425]);
});

it("stays for the next target, found in the frame in which the last one fell", async () => {
  const lord = await fight();
  lord.property.set("hp", [0, 400]);
  // The fall has already queued the closing, but the new target is named before that runs, so the
  // bar stays.
  bar.setOpenParamInterface([OTHER, 3]);
  timer.advance(500);
  expect([bar.displayedInStage, bar.nameTxt.text]).toEqual([true, "Lv.9  守陵兽"]);
});

it("stands below the entries that a fight leaves", async () => {
  // This state is shared between tests, so it is set to a known start before the bar reads it on
  // opening.
  Object.assign(leftTopState, { isShowAll: false, lineNum: 0 });
  await fight();
  const alone = Number(bar.top);
  GlobalData.dispatcher.event("ACTION_LEFTTOP_SHOW_ALL_BTN", [false, 1]);
  // One row moves the bar from 150 to 176 plus a row's height, hence more than the row alone.
  expect(Number(bar.top) - alone).toBeGreaterThanOrEqual(HealthPointPanelNew.One_line_H);
});

it("tells at the bosses' home what one drops and how long his rage lasts", async () => {
  // Replaced so that no dialog opens and the arguments can be compared.
  const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
  // An end 65 seconds ahead must read 01:05.
  vi.spyOn(dungeonFacts, "bossStateEnd").mockReturnValue(timer.now + 65_000);
  await fight();
  // The common scene has neither rewards nor timed states, even with an end given.
  expect([bar.rewardNode.visible, bar.timeImg.visible]).toEqual([false, false]);
  // A second fight in one test needs its own clean-up first, as afterEach runs only at the end.
  bar.close();
  leaveWorld();
  await fight(HOME);
  expect([bar.timeImg.visible, bar.timeTxt.text]).toEqual([true, "状态剩余 01:05"]);
  tap(bar.rewardNode);
  expect(openDialog.mock.calls).toEqual([[1024, [[[STONE, 3, 0, null]], "BOSS奖励"]]]);
});

it("names who owns the drops, and one tap goes for him", async () => {
  const owner = vi.spyOn(dungeonFacts, "dropOwner").mockReturnValue([701, "纪守夜"]);
  await fight();
  addPlayer(701, [20, 20], { hp: [50, 100] });
  PlayerModel.instance.pkMode = 1;
  // The signs are asked for once a second, so one second brings the new state of the owner into
  // view.
  timer.advance(1000);
  const { compOwer } = bar;
  expect([compOwer.visible, compOwer.txtOwnerName.text, compOwer.barHp.width]).toEqual([true, "纪守夜", 95]);
  tap(compOwer.btnFight);
  expect([PlayerModel.instance.selectTargetType, PlayerModel.instance.selectTargetId]).toEqual([2, 701]);
  owner.mockReturnValue(null);
  timer.advance(1000);
  expect(compOwer.visible).toBe(false);
});

it("has an older form, which leaves the bosses of two maps to other panels", async () => {
  await fight(HOME, undefined, HealthPointPanel);
  expect([bar.top, ...shown(), bar.rewardNode.visible]).toEqual([350, "×4", "87.50%", 212, false]);
  expect(bar.bossProgressUp.skin).toBe("health_point/dt_guaiwu_6.png");
  bar.close();
  leaveWorld();
  // Map 2121 and a bossType of 1 together make the bar refuse the target. It closes in a deferred
  // call, so the timer has to move on first.
  await fight(HOME, 2121, HealthPointPanel);
  timer.advance(10);
  expect(bar.displayedInStage).toBe(false);
});
