/*
 * Drives the field panel and the home panel by taps, on small tables and a simulated game line,
 * and checks what they show and which messages they send. Each test starts from a new
 * DungeonModel, an empty stage and a fresh login. The spies are shared by all tests, so their
 * calls are cleared in between.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { goTo } from "../../game/scene/messages";
import * as alerts from "../common/alerts";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { type BossRow, fightBosses, followBoss } from "../dungeon/messages";
import { ShiJieBossPanel } from "../multiBoss/ShiJieBossPanel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { ZhizunModel } from "../shangyehua/ZhizunModel";
import { vipFacts } from "../vip/facts";
import { VIPBossHomePanel } from "./VIPBossHomePanel";

const [FIELD, HOME, PILL] = [2101, 2121, 10120001];
/**
 * The third entry is the state that the panels read: dead or not, a count, and the revive time. A
 * dead boss comes back 60000 after the current server time, so its countdown has something to
 * show.
 */
const boss = (id: number, isDead: boolean): BossRow => [
  id,
  ["", 0, 0, 0],
  [isDead, isDead ? 0 : 1, isDead ? GlobalData.serverTime + 60_000 : 0, 0, 0, 1],
  [0, 0],
  0,
];
const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice");
/**
 * Dialogs are replaced by empty functions. A test that wants to go on must call the button's
 * action itself.
 */
const alert = vi.spyOn(alerts, "alert").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
let line: GameLine;

beforeEach(async () => {
  // Dropped so that bosses followed or reported in one test do not reach the next.
  ModulesUtil.clearInstance(DungeonModel);
  // Numbers below 10 are bosses of the field, 11 and 12 are those at home.
  const ids = [1, 2, 3, 4, 11, 12];
  await useTables({
    scene: [
      { id: FIELD, type: 4 },
      { id: HOME, type: 12 },
    ],
    monster: ids.map((id) => ({ id, bossType: id < 10 ? 4 : 9 })),
    monster_res: ids.map((id) => ({ id, name: `首领${id}`, level: 1 })),
    scene_multi_boss: [1, 2, 3, 4].map((id) => ({
      mapId: FIELD,
      level: id,
      occ: id,
      eraLevel: [0, 100, 103, 200][id - 1],
    })),
    scene_home_boss: [
      { mapId: HOME, level: 1, occ: 11, era: [0, 9], tempRewards: [[PILL, 1]], fight: 500 },
      { mapId: HOME, level: 2, occ: 12, era: [0, 9], tempRewards: [[PILL, 1]], vip: 3, costItem: [[PILL, 5]] },
    ],
  });
  PlayerModel.instance.bornLev = 103;
  // Below the 500 of boss 11, so that entering the first layer at home brings up the warning of
  // weakness.
  vi.spyOn(PlayerModel.instance, "fight", "get").mockReturnValue(100);
  for (const spy of [notice, alert, openDialog]) spy.mockClear();
  Stage.instance.removeChildren();
  line = new GameLine();
  line.logIn();
  // Only boss 3 is dead.
  DungeonModel.instance.bosses.updateBossInfos(ids.map((id) => boss(id, id === 3)));
});

function openField(bossId = 0): ShiJieBossPanel {
  const panel = ShiJieBossPanel.create();
  // Given before the panel joins the stage, as when a window is opened with a parameter. Zero asks
  // for no particular boss.
  panel.setOpenParamInterface(bossId);
  return Stage.instance.addChild(panel);
}

it("offers the last boss of the player's era that lives, and follows and fights the chosen one", () => {
  const panel = openField();
  // Bosses 1, 2 and 3 need 0, 100 and 103, within the player's 103, while boss 4 needs 200. Boss 3
  // is dead, so 2 is the last that is left.
  expect(panel.bossName.text).toBe("首领2");
  tap(panel.followBtn);
  tap(panel.autoKill);
  // Without time left in ZhizunModel, the tick for automatic fights sends nothing and opens dialog
  // 351 instead.
  expect([line.askedFor(followBoss), line.askedFor(fightBosses), openDialog.mock.calls]).toEqual([
    [[2, true]],
    [],
    [[351]],
  ]);
  // With time left, the same tap sends its request.
  ZhizunModel.instance.setLeftTime(1000);
  tap(panel.autoKill);
  tap(panel.killBtn);
  expect([line.askedFor(fightBosses), line.askedFor(goTo)]).toEqual([[[4, true]], [[FIELD, 2, [], [0, 0]]]]);
});

it("opens on the boss that was asked for, and says why it is too early", () => {
  const panel = openField(4);
  expect(panel.bossName.text).toBe("首领4");
  tap(panel.killBtn);
  expect([notice.mock.lastCall?.[0], line.askedFor(goTo)]).toEqual(["转职等级不足，请提升后再来。", []]);
  // A panel that is already open takes another boss too. Boss 3 is dead, hence the revive time, of
  // which only the fixed beginning is compared.
  panel.setOpenParamInterface(3);
  expect([panel.bossName.text, panel.reviveTxt.text]).toEqual(["首领3", expect.stringContaining("复活倒计时：")]);
});

it("asks at home for a price below the VIP level, and warns who is too weak", () => {
  // At VIP level 0 the second layer, which wants 3, is not chosen by default, so the panel opens
  // on the first.
  vi.spyOn(vipFacts, "vipLevel").mockReturnValue(0);
  const panel = Stage.instance.addChild(VIPBossHomePanel.create());
  tap(panel.goBtn);
  expect(alert.mock.lastCall?.[1]).toBe("当前战力不足,是否前往挑战？");
  // Presses the first button by hand, which leads through the level check to the request for floor
  // 1.
  alert.mock.lastCall?.[2]?.[0]?.();
  expect(line.askedFor(goTo)).toEqual([[HOME, 1, [], [0, 0]]]);
  panel.setOpenParamInterface(12);
  tap(panel.goBtn);
  // Boss 12 lies in the second layer, whose price of 5 is asked before any warning about strength.
  expect(alert.mock.lastCall?.[1]).toContain("SVIP等级不足，是否花费5");
});
