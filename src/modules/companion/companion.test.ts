/*
 * Checks the rules of partners and pets: stars, positions, equipment, star-signs, talents and
 * line-ups, and at last how the partner controller answers messages. Each test starts from the
 * same small tables and an empty bag. It then feeds records into a model, as messages would, and
 * compares what the model says; hold decides what the bag contains. The numbers in the tables and
 * in the tests belong together, so changing a price moves the expected results.
 */
import { beforeEach, expect, it, vi } from "vitest";
import type { RedPoint } from "../../base/GameEvents";
import "../../../test/views";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Body } from "../../net/codec";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { type PartnerRecord, partnerMessages } from "../partner/messages";
import { PartnerCtrl } from "../partner/PartnerCtrl";
import { PartnerModel } from "../partner/PartnerModel";
import type { PetRecord } from "../pet/messages";
import { PetModel } from "../pet/PetModel";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { PositionEntry } from "./messages";

const [FOOD, BREAK, TOKEN, SAND, MAIN] = [17130001, 17140001, 15130001, 17330001, 17340001];
const MATERIAL_BAG = 8;
const line = new GameLine();

/**
 * The fields go by their order in the message. By default it is a position at level 1 without a
 * member.
 */
const position = (type: number, level = 1, member = 0, exp = 0): PositionEntry => [
  type,
  level,
  null,
  exp,
  member,
  0,
  [],
  [],
];
/**
 * The power is given twice, once alone and once as the value of the pair [1, power].
 */
const partner = (id: number, star: number, power = 0, claimed: number[] = []): PartnerRecord => [
  id,
  star,
  power,
  [[1, power]],
  null,
  null,
  claimed,
  0,
  null,
  0,
];
const pet = (id: number, power: number): PetRecord => [id, 1, power, [], null, null, [1], 10, [], 0, []];
const lit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);

/** So many of some items; whatever lies in bag 8 can be asked for as well. */
function hold(items: Readonly<Record<number, number>>): void {
  // Items that aren't named count as 0, so a test lists just what it wants to be affordable.
  vi.spyOn(BagModel.instance, "getItemCountById").mockImplementation((id) => items[id] ?? 0);
  const records = Object.entries(items).map(([id, count]): ItemRecord => [Number(id), count, 1, null]);
  vi.spyOn(BagModel.instance, "getItemsByBagId").mockImplementation((bag) => (bag === MATERIAL_BAG ? records : []));
}

beforeEach(async () => {
  // The old spies have to go first; the ones set below would otherwise be removed with them.
  vi.restoreAllMocks();
  // Companion 4 shares position 1 with companion 1, which gives that position two candidates;
  // positions 2 and 3 have one each.
  const members = [1, 2, 3, 4].map((occ) => ({ occ, groupType: occ === 4 ? 1 : occ }));
  await useTables({
    partner: members,
    pet: members,
    partner_star: [
      { occ: 1, star: 1, actItem: [TOKEN, 2], awake: [[4, 99]] },
      {
        occ: 1,
        star: 2,
        awake: [
          [4, 3],
          [4, 3],
        ],
        storyAward: [[FOOD, 1]],
      },
      { occ: 1, star: 3 },
    ],
    partner_level: [1, 2].map((level) => ({
      groupType: 1,
      level,
      items: [FOOD, 2, 100],
      speItems: [[BREAK, 1]],
      nextNeedExp: 250,
    })),
    pet_position_level: [1, 2].map((level) => ({ groupType: 1, level, items: [FOOD, 2, 100] })),
    partner_equip: [1, 2, 3].map((slot) => ({
      occ: 1,
      slot,
      star: slot === 1 ? 4 : 5,
      needCount: 5,
      costItemId: FOOD,
    })),
    partner_crest: [0, 1, 2].map((slot) => ({
      crestId: 7,
      slot,
      groupType: 1,
      level: 9,
      needCount: 2,
      costItemId: slot ? SAND : MAIN,
    })),
    partner_talent: [
      { slotId: 11, level: 1, groupType: 1, costItemId: [94650001, 2] },
      { slotId: 12, level: 1, groupType: 1, reqId: 11, reqLevel: 1, costItemId: [94650001, 9] },
    ],
    action_open: [310, 330, 311, 312].map((id) => ({ id })),
  });
  ModulesUtil.reset();
  // Function 313 alone answers that it is still locked. This keeps the pets' third place closed
  // until a test lifts it.
  vi.spyOn(FuncOpenModel.instance, "getFuncOpenTipById").mockImplementation((id) => (id === 313 ? "80级开启" : ""));
  hold({});
});

it("knows which stars the bag pays: items before pieces, and each quality for itself", () => {
  const model = PartnerModel.instance;
  const can = (star: number): boolean => model.checkCanUpStar(1, star);
  // With an empty bag star 3 passes because its row names no price, while star 4 fails for want of
  // a row.
  expect([can(1), can(2), can(3), can(4)]).toEqual([false, false, true, false]);
  // Two tokens pay star 1 although its awake entry asks for 99. Three of 15140009 are enough for
  // star 2, whose two entries both ask for 3.
  hold({ [TOKEN]: 2, 15140009: 3 });
  expect([can(1), can(2)]).toEqual([true, true]);
  expect(model.getItemsByGroups(1)?.occ).toBe(1);
});

it("raises positions only under somebody, and counts half a batch in proportion", () => {
  const model = PartnerModel.instance;
  const canFill = (exp: number): boolean => {
    model.setGroupData([position(1, 1, 1, exp)]);
    return model.checkGroupCanLevelUpOneKey(1, 1);
  };
  hold({ [FOOD]: 5 });
  // There is food enough, but nobody stands in the position, so neither the check nor the red
  // point says yes.
  model.setGroupData([position(1)]);
  expect([model.checkGroupCanLevelUp(1, 1), lit("partnerUpLevelAttRP")]).toEqual([false, false]);
  // Two food give 100 experience, so 5 give 250, exactly what is needed from 0. From -1 they fall
  // one short, yet the red point stays lit because it doesn't wait for a full level.
  expect([canFill(0), canFill(-1), lit("partnerUpLevelAttRP")]).toEqual([true, false, true]);
  const pets = PetModel.instance;
  expect(pets.checkGroupCanLevelUp(1, 1)).toBe(false);
  pets.setGroupData([position(1, 1, 1)]);
  // The pets' table ends at level 2, so level 1 can rise and level 2 can't.
  expect([1, 2].map((level) => pets.checkGroupCanLevelUp(1, level))).toEqual([true, false]);
});

it("has a suit when every slot is active, as strong as its weakest slot", () => {
  const model = PartnerModel.instance;
  // The stars go to slots 1, 2, 3 in order; a shorter list leaves the last slots inactive.
  const suit = (...stars: number[]) => {
    model.setEquipRes(
      stars.map((star, i) => [1, i + 1, star, 0, 10, [[1, star]], []]),
      [],
    );
    return model.getEquipSuitStar(1);
  };
  // The first value is the lowest star, or 0 if a slot is missing. The second is true in the cases
  // where each slot sent stands at its top, which is 4 for slot 1 and 5 for the others.
  expect([suit(4, 2, 5), suit(4, 5), suit(4, 5, 5), suit()]).toEqual([
    [2, false],
    [0, true],
    [4, true],
    [0, false],
  ]);
  model.setEquipRes([[1, 1, 2, 3, 10, [], []]], []);
  hold({ [FOOD]: 2 });
  // Slot 1 has 3 of the 5 needed and the bag adds 2, which is just enough. Slot 2 starts from
  // nothing and slot 4 isn't in the table.
  expect([1, 2, 4].map((slot) => model.checkCanUpEquipSlot(1, slot))).toEqual([true, false, false]);
});

it("keeps the main star-sign below its weakest sub-sign", () => {
  const model = PartnerModel.instance;
  hold({ [MAIN]: 2 });
  const canRise = (main: number, ...subs: number[]): boolean => {
    // The place in the list becomes the slot: 0 is the main sign, 1 and 2 are its sub-signs.
    model.setPartnerFortuneRes([[main, ...subs].map((level, slot) => [7, slot, level, 0, 0, []])]);
    return model.checkPartnerCanUpFortuneSlot(7, 0);
  };
  // A main sign at 3 can't pass a sub-sign at 3, but may rise once the lowest is at 4. In the last
  // case the second sub-sign is missing, which also forbids it.
  expect([canRise(3, 3, 4), canRise(3, 4, 5), canRise(1, 1)]).toEqual([false, true, false]);
  canRise(1, 4, 6);
  // The lowest sub-sign is at 4. The bag pays for the main sign but not for the sub-signs, and the
  // check called with false finds nothing to raise.
  expect([
    model.getFortuneLowLvl(7),
    model.checkPartnerCanUpFortune(7),
    model.checkPartnerCanUpFortune(7, false),
  ]).toEqual([[4, 1, 2], true, false]);
});

it("tells of talents what they wait for, and of points only what is new", () => {
  const model = PartnerModel.instance;
  const gains = vi.spyOn(DropNoticeManager.instance, "addItems").mockReturnValue();
  const tell = (level: number, ...points: readonly [number, number]): void =>
    model.setPartnerTalentRes([level > 0 ? [[11, level, 0, []]] : [], points.map((count, i) => [94650001 + i, count])]);
  tell(0, 5, 4);
  // 0 means that nothing is in the way: slot 11 costs 2 and there are 5 points. Slot 12 gives 3 as
  // it waits for slot 11, and slot 13, which has no row, gives 2.
  expect([11, 12, 13].map((slot) => model.checkCanUpTalent(slot))).toEqual([0, 3, 2]);
  tell(1, 7, 3);
  // Slot 11 has reached its last level and gives 2. Slot 12 no longer waits for it but costs 9
  // with 7 points there, which gives 1.
  expect([11, 12].map((slot) => model.checkCanUpTalent(slot))).toEqual([2, 1]);
  // The first list brings no notice, although it holds points. After that the rise from 5 to 7 is
  // told as 2, and the fall from 4 to 3 isn't told.
  expect(gains.mock.calls).toEqual([[[[94650001, 2, 0, null]]]]);
});

it("suggests the strongest: partners at their own positions, pets anywhere", () => {
  const model = PartnerModel.instance;
  model.setListData([partner(1, 1, 500), partner(4, 1, 500), partner(2, 1, 100)]);
  model.setGroupData([position(1, 1, 4), position(2, 1, 2), position(3)]);
  // In the result 0 leaves a place as it is. Companions 1 and 4 are equally strong, and 1 is
  // suggested although 4 stands there.
  expect([model.getReplaceBattleList(), lit("partnerBattleRP")]).toEqual([[1, 0, 0], true]);
  const pets = PetModel.instance;
  const suggest = (...standing: number[]) => {
    pets.setGroupData(standing.map((id, i) => position(i + 1, 1, id)));
    return pets.getReplaceBattleList();
  };
  pets.setListData([pet(3, 700), pet(1, 900), pet(2, 800)]);
  // Pet 1 with 900 goes to the first place, and 2, which stood there with 800, moves on to the
  // second.
  expect(suggest(2, 0)).toEqual([1, 2, 0]);
  // Who isn't in the list is left alone; who would replace him goes on to the next place.
  expect(suggest(99, 0)).toEqual([0, 1, 0]);
  // A newcomer isn't sent to a place that is still closed.
  suggest(1, 2, 0);
  expect(pets.checkPetCanBattle(3)).toBe(0);
  vi.mocked(FuncOpenModel.instance.getFuncOpenTipById).mockReturnValue("");
  // With the third place open the weakest pet has somewhere to go, and the three are sorted by
  // power: 900, 800, 700.
  expect([pets.checkPetCanBattle(3), suggest(3, 1, 2)]).toEqual([3, [1, 2, 3]]);
});

it("celebrates what has come, gives newcomers their place and says why something was refused", () => {
  const sent = vi.spyOn(Channel.instance, "publish").mockReturnValue();
  const banner = vi.spyOn(SuccessEffectCtrl.instance, "play").mockReturnValue();
  const notice = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();
  vi.spyOn(WindowManager.instance, "openDialog").mockReturnValue(undefined as never);
  line.logIn();
  PartnerCtrl.instance.setup();
  const hear = (id: number, body: Body): number[] => {
    // Earlier messages are forgotten first, so the result holds just the numbers sent in answer to
    // this one.
    sent.mockClear();
    line.say(id, body);
    return sent.mock.calls.map(([message]) => message);
  };
  const { positions, starRaised, equipRaised, positionRaised, askMembers, askEquips, askPositions } = partnerMessages;
  hear(positions, [[position(1), position(2, 1, 2)]]);
  // The first message makes the controller send 2105771, while the second makes it ask for the
  // members again.
  expect([hear(starRaised, [0, 1, 1]), hear(starRaised, [0, 2, 1])]).toEqual([[2105771], [askMembers]]);
  expect([hear(equipRaised, [0, 1, 1, 1, 0]), hear(equipRaised, [0, 1, 1, 4, 2])]).toEqual([[askEquips], [askEquips]]);
  // Of the five messages heard so far exactly one plays the banner.
  expect(banner).toHaveBeenCalledOnce();
  // A code other than 0 is a refusal: the player gets a notice with true as its second argument,
  // and the positions are asked for again.
  expect([hear(positionRaised, [10001, []]), notice.mock.calls.at(-1)?.[1]]).toEqual([[askPositions], true]);
  // The dispatcher is shared, so its listeners are removed once the test is done.
  GlobalData.dispatcher.offAll();
});
