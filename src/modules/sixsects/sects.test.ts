/*
 * Drives the sect controller, its model and a few windows the way a server and a player would:
 * messages arrive over a test line, the bag is filled by hand, and red points, lists and requests
 * are read back. Each test gets fresh models and a new line, while the controller object stays the
 * same. What a red point depends on must be in place before it is read, and filling the bag also
 * runs the checks for it.
 */
import { beforeEach, expect, it, vi } from "vitest";
import bag from "../../../content/rows/bag";
import rows from "../../../content/rows/sects";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { RedPoint } from "../../base/GameEvents";
import { Stage } from "../../engine/stage/Stage";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type Choice, isFilled, rowsFor, tapped } from "./advancing";
import * as messages from "./messages";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsEquipReplaceAlert } from "./SixSectsEquipReplaceAlert";
import { SixSectsJueBingPanel } from "./SixSectsJueBingPanel";
import { SixSectsLevelRewardAlert } from "./SixSectsLevelRewardAlert";
import { SixSectsModel } from "./SixSectsModel";

const ctrl = SixSectsCtrl.instance;
const IRON = 16530001;
const [TOKEN, PILL] = [16550001, 16640001];
/** A piece by quality, star, sect and position; the first two positions attack, the others defend and help. */
const piece = (quality: number, star: number, type: number, position: number): number =>
  62_000_000 + quality * 10_000 + star * 1000 + Math.ceil(position / 2) * 100 + type * 10 + position;

/** A sect by what its positions wear, and the level of its soul skill. */
const sect = (
  type: number,
  worn: readonly number[] = [],
  soul = worn.length,
  levels: readonly number[] = [],
): messages.Sect => [
  type,
  [1, 2, 3, 4, 5, 6].map((position, i) => [position, levels[i] ?? 1, worn[i] ?? 0] as const),
  1,
  [soul, 0],
  100,
];

let line: GameLine;
const lit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);

/**
 * Both bags get a list even when it is empty, as the tests count on a later call taking away what
 * an earlier one gave. Ids below 20,000,000 go to bag 0 as stacks of 100, ids above 60,000,000 to
 * bag 11 as single pieces; an id in between would land in neither.
 */
function hold(...ids: readonly number[]): void {
  // The argument's place plus one becomes the number in the bag, so the same id passed twice makes
  // two items.
  const records = ids.map((id, i): ItemRecord => [id, id < 20_000_000 ? 100 : 1, i + 1, null]);
  BagModel.instance.addItemsByBagId(
    11,
    records.filter(([id]) => id > 60_000_000),
  );
  BagModel.instance.addItemsByBagId(
    0,
    records.filter(([id]) => id < 20_000_000),
  );
  SixSectsModel.instance.checkJinjieRp();
  ctrl.checkBagRP();
}

beforeEach(async () => {
  // Two ranks at 5 iron each and a second stage without a task give the cultivation test its end
  // points.
  await useTables(rows, bag, {
    six_karma_rank: [
      { rank: 1, cost: [[IRON, 5] as const] },
      { rank: 2, cost: [[IRON, 5] as const] },
    ],
    six_karma_task: [{ stage: 1, task: [[3, 10] as const] }, { stage: 2 }],
  });
  registerBag(() => BagModel.instance);
  // Without new models, open sects and held items would leak from one test into the next.
  for (const Model of [BagModel, SixSectsModel]) ModulesUtil.reInstance(Model);
  line = new GameLine();
  ctrl.setup();
});

it("lights the gear for what can be raised, worn or claimed, and a first sect for who can open one", () => {
  expect([lit("SixSectsJueBingRP"), lit("SixSectsUnlockRP")]).toEqual([false, false]);
  hold(TOKEN);
  expect([lit("SixSectsJueBingRP"), lit("SixSectsUnlockRP")]).toEqual([false, true]);
  // An open sect puts out the unlock light although the token is still held.
  line.say(messages.sects, [[sect(2)]]);
  expect([lit("SixSectsJueBingRP"), lit("SixSectsUnlockRP")]).toEqual([false, false]);
  // Iron is of no use without gear.
  hold(IRON, piece(4, 0, 1, 1));
  expect(lit("SixSectsJueBingRP")).toBe(false);
  // Quality outweighs stars: 62,050,121 (quality 5, no star) beats 62,041,121 (quality 4, one
  // star). A piece equal to the worn one lights nothing, and in the last row it is the iron that
  // pays for a level.
  for (const [held, worn, isLit] of [
    [piece(4, 0, 2, 1), piece(4, 0, 2, 1), false],
    [piece(4, 1, 2, 1), piece(4, 0, 2, 1), true],
    [piece(5, 0, 2, 1), piece(4, 1, 2, 1), true],
    [IRON, piece(6, 1, 2, 1), true],
  ] as const) {
    // The soul skill defaults to the number of worn pieces, here 1, which is also its top, so it
    // cannot light the gear by itself.
    line.say(messages.sects, [[sect(2, [worn])]]);
    // The power skill has a level to gain from good pieces.
    if (worn > piece(5, 0, 0, 0)) line.say(messages.sects, [[[2, sect(2, [worn])[1], 1, [1, 1], 0]]]);
    hold(held);
    expect(lit("SixSectsJueBingRP")).toBe(isLit);
  }
  // The iron of the last row has to go, or it would keep the light on after the reward is claimed.
  hold();
  line.say(messages.rewards, [[]]);
  expect(lit("SixSectsJueBingRP")).toBe(true);
  line.say(messages.rewards, [[1]]);
  expect(lit("SixSectsJueBingRP")).toBe(false);
});

it("finds the cheapest position, the first of equals, among those that wear something", () => {
  // Levels 3 and 2 cost 9 and 7, so 7 wins. With levels 5, 1, 1, 4 the two positions at level 1
  // would cost 5, but they wear nothing, so level 4 wins with 11. Level 20 has no next step to pay
  // for.
  const costAt = (level: number): number => 3 + 2 * level;
  const [one, two, four] = [1, 2, 4].map((position) => piece(4, 0, 1, position));
  for (const [worn, levels, cost] of [
    [[], [], null],
    [
      [one, two],
      [3, 2],
      [IRON, costAt(2)],
    ],
    [
      [one, 0, 0, four],
      [5, 1, 1, 4],
      [IRON, costAt(4)],
    ],
    [[one], [20], null],
  ] as const) {
    line.say(messages.sects, [
      [
        sect(
          1,
          worn.map((id) => id ?? 0),
          0,
          levels,
        ),
      ],
    ]);
    expect(ctrl.getMinCostPostionLevelByType(1)).toEqual(cost);
  }
});

it("asks for cultivation while a rank is left that can be paid, or a stage is done", () => {
  hold(IRON);
  const told: boolean[] = [];
  // Rank 1 can be paid with the iron. Rank 2 is the last, so from there only the task counts: 9 of
  // 10 is not enough, 10 is, and stage 2 has nothing left to finish.
  for (const [rank, stage, done] of [
    [1, 1, 0],
    [2, 1, 9],
    [2, 1, 10],
    [2, 2, 10],
  ] as const) {
    line.say(messages.cultivation, [rank]);
    line.say(messages.tasks, [stage, [[3, done]]]);
    told.push(lit("SixSectsXiuLianRP"));
  }
  expect(told).toEqual([true, false, true, false]);
});

it("offers elixirs that the bag holds and that can still rise", () => {
  expect(ctrl.searchUpgradeRefine()).toBeNull();
  hold(PILL, PILL + 1);
  line.say(messages.elixirs, [
    [
      [1, 30],
      [2, 29],
    ],
  ]);
  // Both pills are held, but elixir 1 at level 30 can rise no further, so only elixir 2 at 29 is
  // offered.
  expect([ctrl.refineRedData, lit("SixSectsFaXiangRP")]).toEqual([[2], true]);
});

it("puts tapped pieces where they fit, and takes them out again", () => {
  // The first two ids share all but their last two digits (620411), while the third begins with
  // 620412 and so fits no slot beside them.
  const [main, same, other] = [piece(4, 1, 1, 1), piece(4, 1, 3, 2), piece(4, 1, 3, 3)];
  let choice: Choice = tapped([], main, -1);
  expect(rowsFor(choice, [main, main, other]).map(([, , slot, isLocked]) => [slot, isLocked])).toEqual([
    [0, false],
    [-1, false],
    [-1, true],
  ]);
  // The tap on the piece that does not fit changes nothing; the other two fill slots 1 and 2.
  choice = tapped(tapped(tapped(choice, other, -1), same, -1), main, -1);
  expect([choice, isFilled(choice), tapped(choice, same, -1)]).toEqual([[main, same, main], true, choice]);
  // Taking out an extra piece leaves a 0 so that the others keep their slots, while taking out the
  // main piece in slot 0 clears the whole choice.
  expect([tapped(choice, same, 1), tapped(choice, main, 0)]).toEqual([[main, 0, main], []]);
  // The best pieces have nothing to become.
  const best = piece(6, 1, 1, 1);
  expect([tapped([best], main, -1), isFilled([best]), rowsFor([], [best])[0]?.[3]]).toEqual([[best], false, true]);
});

it("fills an advancement with pieces that no sect waits for", () => {
  // Sect 1 is open with position 2 empty, so its piece for that position is kept back and the one
  // of sect 5 is used up instead.
  const [main, wanted, spare] = [piece(3, 0, 1, 1), piece(3, 0, 1, 2), piece(3, 0, 5, 2)];
  line.say(messages.sects, [[sect(1, [main], 1)]]);
  hold(main, wanted, spare, 16540001);
  expect([...SixSectsModel.instance.equipCompose.values()][0]).toEqual([[main, spare]]);
  hold(main, wanted, spare);
  expect(lit("SixSectsJinJieRP")).toBe(false);
});

it("converts the only open sect, the first of two into the second, and never one into itself", () => {
  const model = SixSectsModel.instance;
  for (const open of [[], [3], [2, 6], [1, 2, 3, 4]]) {
    line.say(messages.sects, [open.map((type) => sect(type))]);
    // The pick may differ from call to call, so each case is tried ten times and mostly checked by
    // range.
    for (let i = 0; i < 10; i++) {
      ctrl.setChangeKarma();
      const { changeCurKarma: from, changeTargetKarma: to } = model;
      expect(from).not.toBe(to);
      // With no sect open, the source comes from the first three and the target from the last
      // three.
      if (open.length === 0) expect([from < 4, to > 3]).toEqual([true, true]);
      else expect(open).toContain(from);
      if (open.length === 2) expect([from, to]).toEqual(open);
      if (open.length > 2) expect(open).toContain(to);
    }
  }
});

it("shows what a position wears first, then what it could wear, the best first", () => {
  const [worn, good, best] = [piece(4, 0, 1, 1), piece(5, 0, 1, 1), piece(5, 1, 1, 1)];
  // The two pieces of quality 6 are better but belong to another sect or another position, so they
  // must not be listed.
  hold(good, piece(6, 0, 2, 1), best, piece(6, 0, 1, 2));
  line.say(messages.sects, [[sect(1, [worn])]]);
  const dialog = Stage.instance.addChild(SixSectsEquipReplaceAlert.create());
  dialog.setOpenParamInterface([1, 1]);
  const list = dialog.listBox.getChildAt(0) as unknown as { readonly datas: readonly [number, number, ItemRecord][] };
  expect(list.datas.map(([, , [itemId]]) => itemId)).toEqual([worn, best, good]);
  // The worn piece is in the list but not in the count, which covers the bag alone.
  expect([dialog.sizeTxt.text, dialog.emptyBox.visible]).toEqual(["2/100", false]);
  dialog.setOpenParamInterface([1, 3]);
  expect([dialog.sizeTxt.text, dialog.emptyBox.visible]).toEqual(["0/100", true]);
  dialog.destroy();
});

it("opens a sect by a tap on a position, and lists claimed rewards last", () => {
  // Windows are only recorded, not opened, so the arguments of the last call can be read.
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue(undefined as never);
  const say = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  line.logIn();
  const panel = Stage.instance.addChild(SixSectsJueBingPanel.create());
  tap(panel.item1);
  // Without a token the tap leads to window 106 for the missing item; with one, window 12 asks for
  // confirmation first.
  expect(open.mock.lastCall).toEqual([106, [TOKEN, 1, false]]);
  hold(TOKEN);
  tap(panel.item1);
  const [windowId, [, text, [unlock]]] = open.mock.lastCall as [number, [string, string, [() => void]]];
  expect([windowId, text]).toEqual([12, "是否消耗[六派令]解锁天罗派？"]);
  // Calling the first callback stands for pressing the confirm button, and only then does the
  // request go out.
  unlock();
  expect(line.askedFor(messages.unlock)).toEqual([[1]]);
  panel.destroy();

  const rewards = Stage.instance.addChild(SixSectsLevelRewardAlert.create());
  line.say(messages.sects, [[sect(1, [], 3), sect(2, [], 2)]]);
  line.say(messages.rewards, [[1]]);
  expect(rewards.list.list.array).toMatchObject([2, 3, 4, 5, 6, 7, 8, 1].map((id) => ({ id })));
  rewards.destroy();
  // The spies sit on shared instances and would affect later tests if left in place.
  for (const spy of [open, say]) spy.mockRestore();
});
