/*
 * Checks the estate's model and controller against small tables: notices of gain, red points,
 * handbook states, reminders, places of events, requests to the server and the price of ending a
 * run. Each test starts with a new model, a server clock that stands at NOW and a bag that claims
 * to hold two of everything. The expected numbers follow from these and from the tables in
 * beforeEach, so a change there shifts results in several tests.
 */
import { beforeEach, expect, it, vi } from "vitest";
import type { RedPoint } from "../../base/GameEvents";
import "../../../test/views";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FENG_SHUI } from "./buildings";
import * as messages from "./messages";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const NOW = 1_700_000_000_000;
const TEN_HOURS = 36_000_000;
const [WOOD, PAGE] = [17530001, 98530001];
const lit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);
const model = (): XianfuModel => XianfuModel.instance;

/**
 * For types 0 and 1 the time is how long the building has worked, in milliseconds; for a furnace
 * it is the time stamp at which its run ends.
 */
const building = (type: number, time: number, state: number): messages.Building => [
  type,
  1,
  time,
  state,
  0,
  0,
  0,
  [],
  null,
  null,
  0,
  0,
];
const animal = (id: number, state: number, trips = 0): messages.Animal => [id, id, null, state, 0, 1, trips];

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(NOW);
  vi.spyOn(BagModel.instance, "getItemCountById").mockReturnValue(2);
  await useTables({
    blend: [
      { id: 27001, numbers: [0, 60_000, 43_200_000, 1, 60_000, 43_200_000] },
      { id: 27005, numbers: [10] },
      { id: 27007, numbers: [3] },
      { id: 27011, texts: ["[20#90330001#5000]", "[50#90240001#10]"] },
      { id: 27015, numbers: [2] },
    ],
    xianfu: [1, 2, 3].map((level) => ({
      level,
      building: 0,
      tasks: [
        [4, 100 * level, 116],
        [3, 10, 0],
      ],
    })),
    xianfu_skill: [5, 6].map((level, i) => ({ level, skillId: 17_110_001 + i })),
    xianfu_animal: [1, 2].map((id) => ({ id, exterior: id, level: id })),
    xianfu_travel: [{ id: 1, cost: [91830001, 100] }],
    xianfu_decorate: [0, 1, 2].flatMap((level) => [
      { id: 1100 + level, cost: [WOOD, 2 + level], effect: 4, params: [10 * level], tab: 0 },
      { id: 2100 + level, cost: [WOOD, 9], effect: 4, params: [5 * level], tab: 1 },
    ]),
    xianfu_handbook: [0, 1, 2].map((level) => ({ id: 101, level, cost: [PAGE, level < 2 ? 3 : 0] })),
    scene_homestead: [{ level: 1, wheel: 2, raids: [[1, 1, 0, 0, 7]], treasure: [1, 0, 0, 0, 0, 3000, 4] }],
  });
  // Renewed last, when tables, clock and bag are in place, so that no level, building or event of
  // the previous test is left in the model.
  ModulesUtil.reInstance(XianfuModel);
});

it("tells of what is gained, but not of what was there before", () => {
  const gains = vi.spyOn(DropNoticeManager.instance, "addItems").mockReturnValue();
  model().updateProduceCoin([500, 10, 0, 0, 0, 0]);
  model().updateProduceCoin([400, 10, 30, 0, 0, 0]);
  // The first message only sets the base, so its 500 and 10 count as no gain. In the second, the
  // fall from 500 to 400 is passed over and the rise from 0 to 30 is told. Kind 3 reads the 30
  // from position 2 of the message: kinds aren't positions.
  expect(gains.mock.calls).toEqual([[[]], [[[FENG_SHUI, 30, 0, null]]]]);
  expect([model().treasureInfos(0), model().treasureInfos(3)]).toEqual([400, 30]);
});

it("celebrates a higher level of feng shui, and lets the last decoration of a kind decide", () => {
  const banner = vi.spyOn(SuccessEffectCtrl.instance, "play").mockReturnValue();
  // Level 1 sets the base, the second 1 is no rise, and only the step to 2 plays the banner.
  for (const level of [1, 1, 2]) model().updateXianFuFengShuiInfo([level, [1102, 2101]]);
  expect(banner).toHaveBeenCalledTimes(1);
  // Both decorations have effect 4, 1102 with 20 and 2101 with 5. They aren't added up: the later
  // 5 replaces the 20, and a trip for 100 costs 95.
  expect([model().travelConsumeReduceValue, model().tripCost(1)]).toEqual([5, 95]);
  // The first stands at its top, the second is too dear.
  expect([lit("xianfuArticleRP_0"), lit("xianfuArticleRP_1")]).toEqual([false, false]);
  // Raising 1100 takes 2 of WOOD, just what the bag holds, so an exact match is enough. The list
  // of tab 0 leaves out 2100, which belongs to tab 1.
  model().updateXianFuFengShuiInfo([2, [1100, 2100]]);
  expect([lit("xianfuArticleRP_0"), model().getDecorations(0)]).toEqual([true, [1100]]);
});

it("knows how an entry of the handbook stands", () => {
  const states = [
    [0, 0],
    [0, 2],
    [0, 3],
    [1, 2],
    [1, 3],
    [2, 9],
  ].map(([level = 0, held = 0]) => {
    // The pages held come with the reply, not from the bag, whose mocked count of 2 would never
    // reach the 3 that a step costs.
    model().getIllustratedHandbookReply([[[101, level]], [[PAGE, held]]]);
    return [model().getHandbookStateById(101), lit("xianfuBlueHandBookRP")];
  });
  // Three pages turn state 0 into 4 at level 0, and state 1 into 3 at level 1; both light the
  // point. Level 2 is the last, so nine pages still give state 2 and no light.
  expect(states).toEqual([
    [0, false],
    [0, false],
    [4, true],
    [1, false],
    [3, true],
    [2, false],
  ]);
});

// Every row starts at level 3 with 299 used up, one short of the 300 asked there, so nothing is
// lit. Level 1 asks for 100 and lights; level 5 has no tasks in the table but a skill not yet
// learned. Ten hours of work light a producer, one millisecond less doesn't.
it.each<[string, () => unknown, string[]]>([
  ["nothing", () => {}, []],
  ["the next level", () => model().updateInfo([1, 0, []]), ["xianfuShengjiOnlyRP"]],
  ["a skill", () => [model().saveSkills([]), model().updateInfo([5, 0, []])], ["xianfuShengjiOnlyRP"]],
  ["a long day's yield", () => model().saveBuildings([building(1, TEN_HOURS, 2)]), ["xianfuBaiCaoPu"]],
  ["not yet", () => model().saveBuildings([building(0, TEN_HOURS - 1, 2)]), []],
  ["a furnace", () => model().saveBuildings([building(2, 0, messages.SMELTED)]), ["xianfuZhiYaoTai"]],
  ["an animal", () => model().saveAnimals([animal(1, 1), animal(2, 2)]), ["xianfuMengChongWu"]],
  ["an animal behind one that is missing", () => model().saveAnimals([animal(2, 2)]), []],
])("lights for what waits on the estate: %s", (_, happens, points) => {
  vi.spyOn(XianfuCtrl.instance, "getSpiritAnimalTravel").mockReturnValue();
  // The red points aren't renewed in beforeEach as the model is, so the lights of the previous row
  // have to be cleared here.
  RedPointCtrl.instance.dispose();
  model().getXianFuInfoReply([3, 0, 0, 10, 0, 0, [], 299, 0]);
  happens();
  const all = [
    "xianfuShengjiOnlyRP",
    "xianfuZaoShenGuo",
    "xianfuBaiCaoPu",
    "xianfuZhiYaoTai",
    "xianfuMengChongWu",
  ] as const;
  expect(all.filter(lit)).toEqual(points);
  // This point sums up the others: it is lit as soon as one of them is.
  expect(lit("xianfuShengjiRP")).toBe(points.length > 0);
});

it("reminds once of what has come up, of an event before all else", () => {
  const news = vi.fn();
  GlobalData.dispatcher.on("XIANFU_ALL_RP_EVENT", news, news);
  const look = (): readonly number[] => {
    model().checkAllRPEvent();
    return model().eventIds;
  };
  model().getXianFuInfoReply([1, 0, 94, 0, 0, 0, [], 0, 0]);
  model().saveAnimals([animal(1, messages.AT_HOME)]);
  expect(look()).toEqual([]);
  model().getXianFuInfoReply([1, 0, 100, 0, 0, 0, [], 0, 0]);
  // The same reminder stands after the second look, but the news is sent only when it first
  // appears.
  expect([look(), look()]).toEqual([[9], [9]]);
  expect(news).toHaveBeenCalledTimes(1);
  // A running event of kind 5 gives reminder 4 and hides reminder 9, although the cause of 9 is
  // still there.
  model().saveEvent([5, 0, NOW + 1000, 2, 1]);
  expect([look(), news.mock.calls.length]).toEqual([[4], 2]);
  // An end equal to the server's time counts as over, so reminder 9 comes back.
  model().saveEvent([5, 0, NOW, 2, 1]);
  expect(look()).toEqual([9]);
  // The dispatcher is shared by all tests; the listener would stay on it without this.
  GlobalData.dispatcher.off("XIANFU_ALL_RP_EVENT", news, news);
});

it("leads to where something happens", () => {
  model().updateXianFuFengShuiInfo([1, []]);
  const areas = [
    [2, 2, 1],
    [5, 2, 1],
    [4, 9, 1],
    [1, 2, 1],
  ].map(([kind = 0, wheel = 0, ware = 0]) => {
    model().saveEvent([kind, 0, NOW, wheel, ware]);
    return model().areaId();
  });
  // Wheel 2 finds the row. Kind 2 takes the 7 that closes its raid, kind 5 the 4 that closes its
  // treasure. Wheel 9 has no row and kind 1 no place, which gives -1, and with it no time to
  // gather.
  expect([...areas, model().gatherMs()]).toEqual([7, 4, -1, -1, 0]);
});

it("asks for the estate before all else, and again when a run or a trip must have ended", () => {
  const line = new GameLine();
  line.logIn();
  XianfuCtrl.instance.setup();
  expect(line.asked[0]?.id).toBe(messages.askEstate);
  expect(line.askedFor(messages.askAnimal)).toEqual([[1], [2]]);
  line.say(messages.buildings, [[building(2, NOW + 5000, messages.SMELTING), building(3, NOW + 90_000, 1)]]);
  timer.advance(4000);
  expect(line.askedFor(messages.askBuilding)).toEqual([]);
  // The timer runs the controller's checks, but the mocked server clock has to be moved by hand.
  // At NOW + 5000 furnace 2 is due, while building 3 has 85 seconds left and isn't asked for.
  vi.spyOn(GlobalData, "serverTime", "get").mockReturnValue(NOW + 5000);
  timer.advance(1100);
  expect(line.askedFor(messages.askBuilding)).toEqual([[2]]);
  XianfuCtrl.instance.dispose();
});

// Seconds are rounded to the nearest and cost 2 each: 90.4 count as 90 and make 180, 90.5 count as
// 91 and make 182. A run five seconds past its end costs 0.
it("prices the rest of a run by the second, and never below nothing", () => {
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue(undefined as never);
  const costs = [90_400, 90_500, -5000].map((left) => {
    model().buildType = 2;
    model().saveBuildings([building(2, NOW + left, messages.SMELTING)]);
    XianfuCtrl.instance.endSmelt();
    // The price is read out of the markup given to the dialog: the digits between the end of a tag
    // and the next hard space.
    return /\/>(\d+)&nbsp;/.exec(String(open.mock.lastCall?.[1]))?.[1];
  });
  expect(costs).toEqual(["180", "182", "0"]);
});
