/*
 * Plays the server to the marriage controller and model, then reads what they make of it. A test
 * sends replies through `line`, mostly with `tell`, and looks at the model, the red points or the
 * windows that were asked for. The window spies, the bag and the line are shared by the tests, and
 * beforeEach puts them back to an empty start.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { deviceStorage } from "../../base/deviceStorage";
import type { RedPoint } from "../../base/GameEvents";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { registerBag } from "../player/bag";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { marriageFacts } from "./facts";
import { DEW, KNOT, PROPOSAL_TOKEN } from "./items";
import { MarriageCtrl } from "./MarriageCtrl";
import { MarriageModel } from "./MarriageModel";
import * as messages from "./messages";

/**
 * 2500 and 2418 are the notice and the match dialog of the feature table, and have to follow it
 * when an id changes there.
 */
const [CONFIRM, TIP, NOTICE, MATCH] = [12, 900823, 2500, 2418];
const open = vi.spyOn(WindowManager.instance, "open");
const openDialog = vi.spyOn(WindowManager.instance, "openDialog");
/**
 * Counts by item id, read through the mocked getItemCountById; an item that isn't in it counts as
 * 0.
 */
const bag = new Map<number, number>();
let line: GameLine;

/**
 * Asked for anew at each use, because beforeEach and logInOn clear the instance and a kept
 * reference could be an earlier model.
 */
const model = (): MarriageModel => MarriageModel.instance;
const isLit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);
/**
 * A row has 25 fixed places; the id goes to 0 and the name to 5, as ShowRow has them, and the rest
 * stays 0.
 */
const someone = (id: number, name = "霁月"): messages.ShowRow =>
  Object.assign(new Array(25).fill(0), { 0: id, 5: name }) as unknown as messages.ShowRow;
/**
 * The keys of `changes` are places in CoupleData: 1 is the partner, 4 the ring, 13 the lifetime
 * tasks. Each call starts from an empty record, so what an earlier `tell` has set is gone unless
 * it is given again.
 */
const couple = (changes: Partial<Record<number, unknown>> = {}): messages.CoupleData =>
  Object.assign([0, null, [], [], null, null, [], [], [], [], null, null, null, []], changes) as never;
/** What the server tells, with all that follows from it. */
function tell(changes: Partial<Record<number, unknown>> = {}): void {
  line.say(messages.marriageData, couple(changes));
  // Runs what the reply has put on the timer, so that the next check sees it done.
  timer.advance(2000);
}

beforeEach(async () => {
  await useTables({
    qingyuan_gift: [{ id: 1, cost: [[KNOT, 60]] }],
    marriage_ring_bless: [0, 1].map((star) => ({ star, expValue: 100, items: [DEW, 2, 15] })),
    marriage_task: [{ taskID: 1 }],
    marriage_all_task: [101, 102, 201, 202, 301].map((taskID) => ({ taskID, group: Math.floor(taskID / 100) })),
    scene_marriage_trait: [{ type: 1, level: 3, occ: 77 }],
    monster_res: [{ id: 77, icon: 310009 }],
    scene_marriage_sparring: [1, 2].map((level) => ({ level })),
  });
  ModulesUtil.clearInstance(MarriageModel);
  bag.clear();
  vi.spyOn(BagModel.instance, "getItemCountById").mockImplementation((id) => bag.get(id) ?? 0);
  registerBag(() => BagModel.instance);
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(true);
  // mockReset takes the stub away along with the calls, so the empty one has to be set after it.
  for (const spy of [open, openDialog]) spy.mockReset().mockImplementation(() => {});
  // Device storage isn't cleared with the model, so this entry has to be emptied for each test.
  deviceStorage.set("MarriagePublish", "");
  line = new GameLine();
  line.logIn();
  MarriageCtrl.instance.setup();
});

it("knows a partner by his id, and shows who has none where to look", () => {
  // The elements are evaluated from left to right: checkMarriage has to run before lastCall is
  // read.
  expect([model().checkMarriage(), openDialog.mock.lastCall?.[0]]).toEqual([[false, ""], CONFIRM]);
  openDialog.mockClear();
  // A row with id 0 is nobody, although the partner isn't null. The argument false keeps the
  // dialog away.
  tell({ 1: someone(0) });
  expect([model().checkMarriage(false), openDialog.mock.calls]).toEqual([[false, ""], []]);
  tell({ 1: someone(8) });
  expect([model().checkMarriage(), marriageFacts.spouseName()]).toEqual([[true, "霁月"], "霁月"]);
});

it("lights for suitors, for a token that can be used, for the gift, for what is done", () => {
  const points = ["marriagebeList", "marriageItemList", "cumulate4RP", "marriageTask", "marriageForeverTask"] as const;
  const lit = (): string[] => points.filter(isLit);
  tell();
  expect(lit()).toEqual([]);
  for (const id of [PROPOSAL_TOKEN, KNOT]) bag.set(id, 60);
  tell({ 6: [[1, 1, 5]], 8: [someone(4)], 13: [[101, 1, 5, 5]] });
  expect(lit()).toEqual(points);
  // The bag still holds tokens and knots here, yet their points go out: there is a partner, and
  // the gift has state 1, bought.
  tell({ 1: someone(8), 9: [[1, 1]] });
  expect(lit()).toEqual([]);
});

it("reminds who is alone once a day to look for somebody", () => {
  const told = (): number => open.mock.calls.filter(([id]) => id === TIP).length;
  // A cleared model stands for a new login. The data is told twice, so a reminder on every update
  // would be counted.
  const logInOn = (day: number, changes = {}): void => {
    ModulesUtil.clearInstance(MarriageModel);
    PlayerModel.instance.openDay = day;
    tell(changes);
    tell(changes);
  };
  logInOn(5);
  logInOn(5);
  expect(told()).toBe(1);
  // The first login of day 6 has a partner and the second has none, yet the count stays at 1: the
  // first login uses up the day even when it reminds nobody.
  logInOn(6, { 1: someone(8) });
  logInOn(6);
  expect(told()).toBe(1);
  logInOn(7);
  expect(told()).toBe(2);
});

it("counts the dew that the ring's next star still takes", () => {
  const canWith = (dew: number, star: number, blessing: number): boolean => {
    bag.set(DEW, dew);
    tell({ 4: [0, blessing, star, [], 0] });
    return model().checkCanOneKeyToNextStage();
  };
  // A star takes 100, a use gives 15 and costs 2 dew: 100 / 15 rounds up to 7 uses, so 14 dew are
  // enough and 13 aren't. With the blessing at 100 no use is left and 0 dew will do. Star 7 has no
  // row, so even 99 dew give false.
  expect([canWith(13, 0, 0), canWith(14, 0, 0), canWith(0, 0, 100), canWith(99, 7, 0)]).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

it("presents a new look of the ring, celebrates its next stars, and neither when that was refused", () => {
  const play = vi.spyOn(SuccessEffectCtrl.instance, "play").mockImplementation(() => {});
  // The spy sits on the ring of the present model, so the model mustn't be cleared within this
  // test.
  const present = vi.spyOn(model().ring, "present").mockImplementation(() => {});
  // Keeps the server's order, request, new data, then the reply with its code. The counts add up
  // over the calls: level 1 presents, level 2 celebrates, and code 12020 adds nothing.
  const raise = (level: number, code: number): readonly number[] => {
    MarriageCtrl.instance.raiseRingSkin(9);
    tell({ 5: [0, [[9, level, 50, []]]] });
    line.say(messages.ringSkinRaised, [code]);
    return [present, play].map((shown) => shown.mock.calls.length);
  };
  expect([raise(1, 0), raise(2, 0), raise(2, 12020)]).toEqual([
    [1, 0],
    [1, 1],
    [1, 1],
  ]);
});

it("shows of each group of lifetime tasks the step that the couple is at", () => {
  tell({
    13: [
      [101, 2, 9, 9],
      [102, 0, 3, 1],
      [201, 2, 9, 9],
      [202, 2, 9, 9],
    ],
  });
  const steps = model()
    .getForeverTaskList()
    .map(([row, task]) => [row.taskID, task?.[1] ?? null]);
  // Groups are the hundreds of the id. In group 1 step 101 is claimed, so 102 is shown; in group 2
  // all are claimed, so the last one stays; 301 has no progress yet and comes with null.
  expect(steps).toEqual([
    [102, 0],
    [202, 2],
    [301, null],
  ]);
});

it("tells what a trial has brought", () => {
  expect(model().getTraitResultInfo()).toEqual(["", "", false]);
  Object.assign(model(), { _mapId: 9, _traitType: 1, _mapLevel: 3, _bossHp: 0.8 });
  const after = (life: number, level: number, topped = 0): readonly unknown[] => {
    tell({ 7: [[1, life, level, topped]] });
    return model().getTraitResultInfo().slice(1);
  };
  // The share is 1 minus the life left: 0.625 gives 37.5%. The flag compares with the 0.8 set
  // above, not with the call before, so 0.9 is no gain and 0.71 is one even after 0.5. A higher
  // level or a topped trial counts as 100%.
  expect([after(0.625, 3), after(0.9, 3), after(0.5, 4), after(0.5, 3, 1), after(0.71, 3)]).toEqual([
    ["37.5%", true],
    ["10%", false],
    ["100%", true],
    ["100%", true],
    ["29%", true],
  ]);
  // The icon is found in two steps: the trait row of type 1, level 3 names monster 77, whose icon
  // is 310009.
  expect(model().getTraitResultInfo()[0]).toContain("310009");
});

it("forgets the last opponents when new ones are looked for", () => {
  // Leaves an old match behind, which the start of the search then has to replace.
  line.say(messages.opponentsFound, [messages.Match.couple, [], 4]);
  line.say(messages.searchStarted, [0]);
  const { _CopyMarriageSparringDataReplyResult: match, _CopyMarriageSparringDataReplyEnemyInfo: opponents } = model();
  expect([match, opponents, open.mock.lastCall]).toEqual([messages.Match.searching, null, [MATCH]]);
});

it("keeps new couples until each has been shown", () => {
  const [first, second] = [
    [someone(1), someone(2)],
    [someone(3), someone(4)],
  ] as const;
  line.say(messages.newCouple, first);
  line.say(messages.newCouple, second);
  expect(open.mock.calls.every(([id]) => id === NOTICE)).toBe(true);
  // Three calls for two couples: they come out in the order of their arrival, then undefined.
  expect([1, 2, 3].map(() => model().taskOutMarriageNotice())).toEqual([first, second, undefined]);
});
