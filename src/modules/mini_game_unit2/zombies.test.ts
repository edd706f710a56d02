/*
 * Plays whole runs of the zombie game without pictures or windows. Before each test a world is
 * built, the game is entered and the timer is advanced past the loading; afterwards everything is
 * torn down again. Time passes only through timer.advance, and dialogs are recorded in opened
 * instead of being shown, so the tests themselves answer as the player would.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import zombieRows from "../../../content/rows/mini_game_unit2";
import gameRows from "../../../content/rows/miniGame";
import { enterWorld, leaveWorld, OWN_ID } from "../../../test/world";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { MONSTER } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import { SceneRoleModel } from "../../game/scene/SceneRoleModel";
import { WindowManager } from "../core/WindowManager";
import { MiniZombieBuffModel } from "./MiniZombieBuffModel";
import { MiniZombieCtl } from "./MiniZombieCtl";
import { MiniZombieGameCtrl } from "./MiniZombieGameCtrl";
import { MiniZombieGameModel } from "./MiniZombieGameModel";
import { MiniZombieSkillModel } from "./MiniZombieSkillModel";

const [CHOICE, DEFEAT, VICTORY, PAPER, LEVEL] = [260017, 260015, 260016, 1, 2];
let opened: [id: number, param: readonly unknown[]][];

beforeEach(async () => {
  // The scene rows are left out because enterWorld gets a scene of its own. Where both sets have a
  // table of the same name, zombieRows wins, being spread last.
  const { scene: _, ...rows } = gameRows;
  const tables = { ...rows, ...zombieRows };
  await enterWorld([31, 60], { scene: { type: 32 }, tables });
  MiniZombieCtl.instance.setup();
  SceneRoleModel.instance.addUnitWeightingFactor([[OWN_ID, 1, 0, 0, 0]]);
  opened = [];
  // Nothing opens: the tests read from here which dialog was asked for and with what, and call its
  // callback themselves.
  vi.spyOn(WindowManager.instance, "openDialog").mockImplementation((id, param) => {
    opened.push([id, param as readonly unknown[]]);
  });
  // The last two entries, 4 and LEVEL, are expected again as the first two parameters of the
  // dialogs for victory and defeat.
  MiniZombieGameModel.instance.enterScene = [2361, 0, 0, 1, 4, LEVEL];
  MiniZombieSkillModel.instance.addSkill(PAPER);
  GameCenter.instance.getMyRole()?.property.set("hp", [100, 100]);
  MiniZombieGameCtrl.instance.enterGame();
  // Nobody has pictures here: the run waits for them as long as it may.
  timer.advance(30_200);
});

afterEach(() => {
  MiniZombieGameCtrl.instance.leaveGame();
  MiniZombieCtl.instance.dispose();
  leaveWorld();
});

const dead = (): number[] =>
  GameCenter.instance.roleIds.filter((id) => GameCenter.instance.getRole(id)?.type === MONSTER);
/**
 * Time passes in slices, as it does with frames: run(1000) makes 20 advances of 50 ms.
 */
const run = (ms: number, step = 50): void => {
  for (let t = 0; t < ms; t += step) timer.advance(step);
};
const choices = (): number => opened.filter(([id]) => id === CHOICE).length;

it("comes from the first wave to the boss, with a choice at each new rank, and ends with him", () => {
  const { instance: game } = MiniZombieGameCtrl;
  for (let second = 0; second < 90 && !opened.some(([id]) => id === VICTORY); second++) {
    run(1000);
    // The filtered list is a copy, so monsters that vanish meanwhile don't disturb the loop. Each
    // is hit until getRole no longer finds it.
    for (const id of dead()) while (GameCenter.instance.getRole(id)) game.addHurt(id, OWN_ID, PAPER);
    const last = opened.at(-1);
    // An answered choice stays the last entry until another dialog comes; game.pause tells whether
    // it still waits.
    if (last?.[0] !== CHOICE || !game.pause) continue;
    // While the player chooses, nobody comes.
    const time = game.waveTime;
    run(5000);
    expect([game.waveTime, dead()]).toEqual([time, []]);
    const [buff] = MiniZombieBuffModel.instance.getBuffPool(false);
    if (buff) MiniZombieBuffModel.instance.addBuff(buff);
    MiniZombieBuffModel.instance.clearBuffPool();
    // The first parameter of the choice dialog is a callback; the loop relies on it to let the run
    // go on.
    (last[1][0] as () => void)();
  }
  const [, param] = opened.at(-1) ?? [];
  // Each choice has added one buff, so the counts of all buffs must sum up to the number of
  // choices.
  expect([choices() >= 4, choices(), param?.slice(0, 3)]).toEqual([
    true,
    MiniZombieBuffModel.instance.getBuffs().reduce((sum, { count }) => sum + count, 0),
    [4, LEVEL, true],
  ]);
});

it("lets the dead come as fast, and shots hit as often, at any frame rate", () => {
  run(1200);
  // Frames of about 83, 17 and 8 ms, tried one after the other in the same run, each for 3000 ms.
  const ways = [1000 / 12, 1000 / 60, 1000 / 120].map((frame) => {
    const [first = 0] = dead();
    const place = GameCenter.instance.getRole(first)?.property.get("transform");
    if (!place) throw new Error("nobody has come");
    // Enough life to outlast all six shots, which start at 0, 500 and so on up to 2500 ms.
    GameCenter.instance.getRole(first)?.property.set("hp", [1000, 1000]);
    // The transform is read again through place after the loop, so the starting y must be kept
    // apart.
    const start = place.y;
    let shots = 0;
    for (let t = 0; t < 3000; t += frame) {
      // Half a second behind the last one.
      if (t >= shots * 500) {
        GameCenter.instance.world.publish("launchBullet", OWN_ID, first, PAPER, ++shots, {
          x: place.x,
          y: place.y - 600,
        });
      }
      timer.advance(frame);
    }
    const [life = 0] = GameCenter.instance.getRole(first)?.property.get("hp") ?? [];
    // Rounding to tens of pixels hides the small differences between frame lengths. The shots must
    // have taken more than 80 of the 1000 life.
    return [Math.round((start - place.y) / 10), life < 1000 - 20 * 4];
  });
  expect(ways).toEqual([ways[0], ways[0], ways[0]]);
  // Three equal results could also be three misses, so the hit is checked by itself.
  expect(ways[0]?.[1]).toBe(true);
});

it("takes the hero's life by blows of the dead, to the last one", () => {
  run(1200);
  const [first = 0] = dead();
  const strike = (times: number): void => {
    for (let i = 0; i < times; i++) MiniZombieGameCtrl.instance.addHurt(OWN_ID, first);
  };
  strike(19);
  // 19 blows take 95 of 100, that is 5 each, and no dialog may have come yet.
  expect([GameCenter.instance.getMyRole()?.property.get("hp"), opened]).toEqual([[5, 100], []]);
  // The first of these blows takes the last 5; the two after it must not announce the defeat
  // again.
  strike(3);
  expect(opened.map(([id, param]) => [id, ...param.slice(0, 3)])).toEqual([[DEFEAT, 4, LEVEL, true]]);
});

it("makes everybody stronger by what he chooses, and forgets it with the run", () => {
  const buffOf = (id: number) => zombieRows.mini_zombie_buff.find((buff) => buff.id === id) as never;
  const paper = () => MiniZombieSkillModel.instance.getSkillById(PAPER, OWN_ID);
  const heard = vi.fn();
  GlobalData.dispatcher.on("MINI_GAME_ZOMBIE_UPDATE_SKILL", null, heard);
  // Buff 1 is taken twice, and each of the three additions must send the event once.
  for (const id of [1, 1, 3]) MiniZombieBuffModel.instance.addBuff(buffOf(id));
  expect([paper()?.attack, paper()?.bullet_number, heard.mock.calls.length]).toEqual([32, 2, 3]);
  MiniZombieGameCtrl.instance.leaveGame();
  expect([paper(), MiniZombieBuffModel.instance.getBuffs()]).toEqual([null, []]);
  GlobalData.dispatcher.off("MINI_GAME_ZOMBIE_UPDATE_SKILL", null, heard);
});
