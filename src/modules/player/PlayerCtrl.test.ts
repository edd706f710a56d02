/*
 * Plays server messages into the real controller, model and notices through a GameLine, and checks
 * what the player and the host are told. Before each test the singletons are rebuilt and the
 * handlers subscribed; most tests then log in with a known tuple, so that a push can be measured
 * against its totals. Announced gains are read back from DropNoticeManager, requests to the server
 * from the line.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import type { MessageId, Replied } from "../../net/message";
import { BagModel } from "../bag/BagModel";
import { delayedPutInBag } from "../bag/BagUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { authenticated, type BaseTuple } from "../login/messages";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { registerBag } from "./bag";
import * as messages from "./messages";
import { PlayerCtrl } from "./PlayerCtrl";
import { PlayerModel } from "./PlayerModel";

const ROLE = 100_001;
/**
 * These are gain sources. The blend rows in beforeEach decide where a source shows: CENTRE, HUNT,
 * DRAW and 93 stand in the first, BOTTOM in the second, SILENT in neither.
 */
const CENTRE = 4;
const BOTTOM = 5;
const SILENT = 7;
const HUNT = 37;
const DRAW = 112;

/**
 * The totals that pushes are compared with, by place: level 12 at 4, experience 340 at 5, ingots
 * 100 at 6, bound ingots 30 at 7, copper 500 at 8, skill currency 7 at 9 and star glow 9 at 17.
 */
const base: BaseTuple = ["霁月", 1, 0, 0, 12, 340, 100, 30, 500, 7, 0, 3, 3, 0, 0, 0, "一服", 9, 0, 0];
/**
 * Stubbed for the whole suite, so that announcing a gain opens no real window.
 */
const open = vi.spyOn(WindowManager.instance, "open").mockReturnValue(undefined);
let line: GameLine;

/**
 * Hands over a copy, because the model keeps the list it gets and writes later pushes into it; the
 * shared tuple would drift from case to case.
 */
const logIn = (role: number): void => PlayerCtrl.instance.initBaseInfo(role, [...base], false);

beforeEach(async () => {
  await useTables({
    blend: [
      { id: 71005, numbers: [CENTRE, HUNT, DRAW, 93] },
      { id: 71006, numbers: [BOTTOM] },
    ],
  });
  // Must come before setup(), which has to subscribe the handlers of the new controller, not those
  // of the last test's.
  ModulesUtil.reset();
  PlayerCtrl.instance.setup();
  line = new GameLine();
  line.say(authenticated, [0, ROLE, base, null, 3, 0, 0]);
  // Reading the notices also empties them, so gains left over from an earlier test cannot appear
  // in this one.
  DropNoticeManager.instance.getDropRewards();
  DropNoticeManager.instance.getDropRewardsBottom();
  open.mockClear();
});

// Records host calls, steps, the login event and feature setup in one list, since their relative
// order is what counts here.
it("tells the host of a new role and asks for equipment before the features start", () => {
  const told: string[] = [];
  PlatParams.newRegister = 1;
  for (const event of ["playerRegister", "playerLogin", "playerCreate"] as const) {
    vi.spyOn(PlatParams, event).mockImplementation(() => void told.push(event));
  }
  vi.spyOn(PlatParams, "recordStep").mockImplementation((step) => void told.push(`${step}`));
  PlatParams.osdk_user_id = "secret";
  const share = vi.fn();
  PlatParams.onAutoShare = share;
  const log = vi.spyOn(console, "log").mockReturnValue(undefined);
  GlobalData.dispatcher.on("LOGIN_SUCCESS", told, () => told.push("LOGIN_SUCCESS"));
  // Notes during its own setup how many equipment requests have gone out; 1 proves that the
  // request came before ModulesUtil.init().
  class Feature extends BaseCtrl {
    override setup(): void {
      told.push(`setup, ${line.askedFor(messages.askEquips).length} equipment`);
    }
  }
  ModulesUtil.setInitAry([() => BaseCtrl.single(Feature)]);
  PlayerCtrl.instance.initBaseInfo(ROLE, base, true);
  // Empties the list again, or the second login below would run the feature's setup once more.
  ModulesUtil.setInitAry([]);
  expect(told).toEqual([
    "playerRegister",
    "playerLogin",
    "10240",
    "playerCreate",
    "10220",
    "LOGIN_SUCCESS",
    "setup, 1 equipment",
  ]);
  // A second login in the same run must not share again, hence one call in total.
  logIn(ROLE);
  expect(share).toHaveBeenCalledOnce();
  expect(share.mock.calls[0]?.[1]).toBe(`uId=${ROLE}&token=secret`);
  // The token belongs in the shared query but must not reach the console.
  expect(log.mock.calls.flat().join()).not.toContain("secret");
});

it("announces what is more than before, where its source wants it", () => {
  // A row holds the message, its push, then the notices expected in the centre and at the bottom.
  // In the first, ingots go from 100 to 150 and give 50, bound ingots fall from 30 to 20 and give
  // nothing, copper stays at 500. In the incomes row, type 9 yields no item and is dropped, while
  // type 38 takes the item id it carries.
  const cases = [
    [messages.money, [150, 20, 500, CENTRE], [[90140001, 50, 0, null]], []],
    [
      messages.money,
      [150, 31, 600, BOTTOM],
      [],
      [
        [90330001, 100, 0, null],
        [90140001, 50, 0, null],
        [90240001, 1, 0, null],
      ],
    ],
    [messages.money, [150, 20, 600, SILENT], [], []],
    [messages.experience, [20, 80, CENTRE, 13], [[90430001, 80, 0, null]], []],
    [messages.experience, [20, 0, CENTRE, 13], [], []],
    [messages.skillCurrency, [10, CENTRE], [[90530001, 3, 0, null]], []],
    [messages.starGlow, [8, CENTRE], [], []],
    [
      messages.incomes,
      [
        [
          [1, 10, 0],
          [9, 5, 0],
          [38, 2, 12345678],
        ],
        BOTTOM,
      ],
      [],
      [
        [90140001, 10, 0, null],
        [12345678, 2, 0, null],
      ],
    ],
  ] as const;
  for (const [id, push, centre, bottom] of cases) {
    // Sets the totals back to the base tuple, so that no case builds on the push before it.
    logIn(ROLE);
    line.say(id as MessageId, push);
    const shown = DropNoticeManager.instance;
    expect([push, shown.getDropRewards(), shown.getDropRewardsBottom()]).toEqual([push, centre, bottom]);
  }
  // The last case was an income push, which announces gains but leaves the totals as the login set
  // them.
  const { level, exp, ingot, copper } = PlayerModel.instance;
  expect([level, exp, ingot, copper]).toEqual([12, 340, 100, 500]);
  // One ingot more, 101 against 100, from the treasure hunt opens a window of its own.
  line.say(messages.money, [101, 30, 500, HUNT]);
  expect(open).toHaveBeenLastCalledWith(2834);
  expect(PlayerModel.instance.ingot).toBe(101);
});

// The same role logging in again keeps its held gains, and a second release adds nothing because
// the first emptied the list. Another role's login throws them away.
it("holds back what a draw brings until its animation ends, for this role only", () => {
  const income: Replied<typeof messages.incomes> = [[[1, 10, 0]], DRAW];
  const shown = (): number => DropNoticeManager.instance.getDropRewards().length;
  logIn(ROLE);
  line.say(messages.incomes, income);
  expect(shown()).toBe(0);
  logIn(ROLE);
  delayedPutInBag();
  delayedPutInBag();
  expect(shown()).toBe(1);
  line.say(messages.incomes, income);
  logIn(ROLE + 1);
  delayedPutInBag();
  expect(shown()).toBe(0);
});

// Source 93 is in the blend table on purpose: a source without a place for its gains is dropped
// before a taker is looked up.
it("gives the gains of a source to the feature that shows them itself", () => {
  logIn(ROLE);
  const taker = vi.fn();
  PlayerCtrl.instance.gainTakers.set(93, taker);
  line.say(messages.incomes, [[[1, 10, 0]], 93]);
  expect([taker.mock.calls, open.mock.calls]).toEqual([[[[[90140001, 10, 0, null]]]], []]);
});

it("tells the host of a new level, once", () => {
  logIn(ROLE);
  const told = vi.spyOn(PlatParams, "playerLevelUp").mockReturnValue();
  // Against level 12 the first push is no rise, the second is, and the third meets a stored 13.
  for (const level of [12, 13, 13]) line.say(messages.experience, [1, 1, SILENT, level]);
  expect(told).toHaveBeenCalledOnce();
});

it("takes nothing for a gain before the role is known", () => {
  // Lets any source show its gains, so that the missing base tuple alone can be what keeps the
  // notices quiet.
  const kind = vi.spyOn(BagModel.instance, "getShowRewardType").mockReturnValue(1);
  line.say(messages.money, [150, 20, 500, CENTRE]);
  line.say(messages.experience, [1, 1, CENTRE, 2]);
  line.say(messages.incomes, [[[1, 10, 0]], CENTRE]);
  expect([open.mock.calls, PlayerModel.instance.ingot]).toEqual([[], 0]);
  kind.mockRestore();
});

it("learns the server's day by asking first, and asks again after a lost connection", () => {
  logIn(ROLE);
  const day = (): number[] => [PlayerModel.instance.openDay, PlayerModel.instance.addDay];
  // No answer has come yet, so this push is ignored; after the answer [4, 1] the same push moves
  // the day to 5 and keeps the offset 1.
  line.say(messages.serverDayPush, [5]);
  expect(day()).toEqual([0, 0]);
  line.say(messages.serverDay, [4, 1]);
  line.say(messages.serverDayPush, [5]);
  expect(day()).toEqual([5, 1]);
  expect(line.askedFor(messages.askServerDay)).toHaveLength(0);
  // The day is known by now, which the controller takes as the sign of a reconnect.
  logIn(ROLE);
  expect(line.askedFor(messages.askServerDay)).toHaveLength(1);
});

it("lights the point of better equipment whenever bag or body change", () => {
  // Part 8 lies within the parts 1 to 10 that the check goes through. The map is emptied later,
  // and the light goes out only once BAG_UPDATE makes the controller look again.
  const better = new Map([[8, [51110801, 1, 3, null] as const]]);
  registerBag(() => ({ getItemCountById: () => 0, getBestEquipDic: () => better }));
  const isLit = (): boolean => RedPointCtrl.instance.getRPProperty("equipPartRP");
  logIn(ROLE);
  line.say(messages.wornEquips, [[]]);
  expect(isLit()).toBe(true);
  better.clear();
  GlobalData.dispatcher.event("BAG_UPDATE", 1);
  expect(isLit()).toBe(false);
});
