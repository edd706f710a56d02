/*
 * Checks the rules of the spirit companion from the server's message down to red points, model
 * answers and the widgets of its pages. A test sets the bag with hold and the server's state with
 * tell, then reads what the shared model, the red points or a page make of it. Both helpers
 * replace the whole state instead of adding to it. The bag goes first where a red point depends on
 * it, since hold only swaps the mocks and tells nobody.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import type { RedPoint } from "../../base/GameEvents";
import { Stage } from "../../engine/stage/Stage";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { STAR_GAINED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import type { AwakeItem } from "../companion/AwakeItem";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { enterGrowth } from "../ride/growth";
import type { SkinRecord } from "../ride/messages";
import type { CustomList } from "../widgets/CustomList";
import { tonglingFacts } from "./facts";
import { addSkin, type PsychicInfo, type TaskRecord } from "./messages";
import { PsychicAwakePanel } from "./PsychicAwakePanel";
import { PsychicCtrl } from "./PsychicCtrl";
import { PsychicModel } from "./PsychicModel";
import { PsychicRankPanel } from "./PsychicRankPanel";
import { PsychicRefinePanel } from "./PsychicRefinePanel";

const [KUN, FOX, PHOENIX, DRAGON] = [6001, 6002, 6003, 6004];
const [TOKEN, JADE, SOUL] = [16440001, 16740001, 16740021];
const [PLAIN, RARE, OTHER] = [16430091, 16440092, 16430093];
/**
 * A task record is id, progress and state; state 2 stands for claimed, and 1 for finished but
 * still to be claimed.
 */
const ALL_CLAIMED = [1, 2, 3, 4].map((id): TaskRecord => [id, 1, 2]);

/**
 * Puts these items in the bag by mocking the two reads of BagModel. The position in the list
 * becomes the uid, so two stacks of one item stay apart, while their counts are summed. The same
 * records come back for whatever type is asked.
 */
function hold(items: readonly (readonly [itemId: number, count: number])[]): void {
  const records = items.map(([id, count], uid): ItemRecord => [id, count, uid, null]);
  const count = (id: number): number => records.reduce((sum, [of, n]) => (of === id ? sum + n : sum), 0);
  vi.spyOn(BagModel.instance, "getItemCountById").mockImplementation(count);
  vi.spyOn(BagModel.instance, "getItemsByType").mockReturnValue(records);
}

const skin = (id: number, star: number): SkinRecord => [id, star, 100, []];

/** What the server tells at the login. */
function tell(skins: readonly SkinRecord[], more: { tasks?: TaskRecord[]; points?: number; star?: number } = {}): void {
  // Tasks default to claimed, so a test about anything else starts with the companion unlocked.
  const { tasks = ALL_CLAIMED, points = 0, star = 0 } = more;
  const info: PsychicInfo = [[star, 0, []], skins, 0, 0, [], tasks, [[1, 1, 0, []]], [], points, [], []];
  PsychicModel.instance.initPsychicInfo(info);
}

/**
 * The list is not open to outside code, hence the cast; a renamed field would fail only when the
 * test runs.
 */
const cardsOf = (page: PsychicRefinePanel) => (page as unknown as { readonly list: CustomList<number> }).list;
const lit = (name: RedPoint): boolean => RedPointCtrl.instance.getRPProperty(name);

beforeEach(async () => {
  // A reqId of 0 means that no other talent is required. Below, slot 2 asks for slot 1 at level 2,
  // and slot 3 for slot 1 at level 1.
  const talent = (slotId: number, level: number, reqId = 0, reqLevel = 0) => ({
    slotId,
    level,
    groupType: 1,
    reqId,
    reqLevel,
    costPoint: 2,
  });
  // Star 2 is the last row both for the rank and for each skin, so it counts as the top. The skin
  // rows of star 1 have no items: the step from there is paid by awakening, not by tokens.
  await useTables({
    psychic_rank: [0, 1, 2].map((star) => ({ star, blessing: 50, items: [JADE, 2, 5], showId: star === 0 ? 6011 : 0 })),
    psychic_skin: [KUN, FOX, PHOENIX, DRAGON].flatMap((showId) =>
      [0, 1, 2].map((star) => ({
        group: 1,
        showId,
        star,
        items: star === 1 ? [] : [TOKEN, 3],
        awake: [
          [3, 5],
          [4, 2],
        ] as const,
      })),
    ),
    psychic_talent: [talent(1, 1), talent(1, 2), talent(2, 1, 1, 2), talent(3, 1, 1, 1)],
    psychic_god_soul: [0, 1].map((slot) => ({
      crestId: KUN,
      slot,
      groupType: 1,
      level: 3,
      needCount: 4,
      costItemId: SOUL,
    })),
    psychic_formation: [{ id: 1, level: 1, needStar: 2, occ: [KUN, FOX, PHOENIX, DRAGON] }],
    psychic_task: [1, 2, 3, 4].map((id) => ({ id, type: 206, condition: [7] })),
  });
  ModulesUtil.reset();
  registerBag(() => BagModel.instance);
  enterGrowth(PsychicCtrl.instance);
  // The bag starts empty, whatever the test before it held.
  hold([]);
});

it("comes once all four tasks are claimed; till then only they are told", () => {
  // This has to come before the first tell, while the model knows nothing of the companion.
  expect(tonglingFacts.companion()).toBeNull();
  hold([[JADE, 9]]);
  // The fourth task is finished but not claimed. Its red point lights, while the rank stays dark
  // although 9 jade would pay for the 2 of a use.
  tell([], { tasks: [...ALL_CLAIMED.slice(0, 3), [4, 4, 1]] });
  const model = PsychicModel.instance;
  expect([model.checkTaskFinish(), lit("psychicTaskRP"), lit("psychicRankRP1")]).toEqual([false, true, false]);
  // Progress 4 and state 1 come from the record, the need of 7 from the condition in psychic_task.
  expect(tonglingFacts.companion()?.unlockTasks[3]).toEqual({ progress: 4, need: 7, state: 1 });
  // With a task open both ids lead to 315; once all are claimed, 316 leads to itself and 314 to
  // 317.
  expect([model.getOpenFuncId(316), model.getOpenFuncId(314)]).toEqual([315, 315]);
  tell([]);
  expect([model.checkTaskFinish(), lit("psychicTaskRP"), lit("psychicRankRP1")]).toEqual([true, false, true]);
  expect([model.getOpenFuncId(316), model.getOpenFuncId(314)]).toEqual([316, 317]);
  // At the last star there is nothing left to pay for.
  tell([], { star: 2 });
  expect(lit("psychicRankRP1")).toBe(false);
});

it("lights for a skin that can be activated, not for one that waits for its awakening", () => {
  hold([[TOKEN, 3]]);
  // KUN is missing here, and the 3 tokens are just what its row of star 0 costs.
  tell([FOX, PHOENIX, DRAGON].map((id) => skin(id, 1)));
  expect([lit("psychicRefine_skinGroup1RP"), PsychicModel.instance.checkCanActive(KUN)]).toEqual([true, true]);
  // The tokens are still in the bag, but at star 1 they buy nothing, so the light goes out.
  tell([KUN, FOX, PHOENIX, DRAGON].map((id) => skin(id, 1)));
  expect([lit("psychicRefine_skinGroup1RP"), PsychicModel.instance.checkCanUpStar(KUN)]).toEqual([false, false]);
});

it("forms a circle of four grown skins, not of three, once there are artefacts", () => {
  tell([KUN, FOX, PHOENIX, DRAGON].map((id) => skin(id, 2)));
  // The four skins have the needed star 2, yet the point stays dark until the function is open.
  expect(lit("psychicWeaopnRP")).toBe(false);
  vi.spyOn(FuncOpenModel.instance, "getFuncIsOpen").mockReturnValue(true);
  // DRAGON at star 1 is below needStar, and one such skin is enough to prevent the circle.
  tell([skin(KUN, 2), skin(FOX, 2), skin(PHOENIX, 2), skin(DRAGON, 1)]);
  expect(lit("psychicWeaopnRP")).toBe(false);
  tell([KUN, FOX, PHOENIX, DRAGON].map((id) => skin(id, 2)));
  expect(lit("psychicWeaopnRP")).toBe(true);
  // FuncOpenModel is shared, so the real answer is put back for the tests that follow.
  vi.mocked(FuncOpenModel.instance.getFuncIsOpen).mockRestore();
});

// The codes seen here: 0 is free to rise, 1 lacks points, 2 has no further row, 3 lacks the
// required talent. With 1 point slot 2 gives 3 and not 1, so the requirement counts before the
// cost of 2.
it("tells what keeps a talent from rising", () => {
  const obstacles = () => [1, 2, 3, 4].map((slot) => PsychicModel.instance.checkCanUpTalent(slot));
  tell([], { points: 1 });
  expect(obstacles()).toEqual([1, 3, 1, 2]);
  tell([], { points: 2 });
  expect(obstacles()).toEqual([0, 3, 0, 2]);
});

// Slot 0 is the origin. Four souls meet needCount for either slot, so only the missing skin, and
// then the other slots, hold it back.
it("feeds souls of skins that are there, the origin only after all others", () => {
  const model = PsychicModel.instance;
  const ready = () => [0, 1].map((slot) => model.checkRPGodSoulSlot(KUN, slot));
  hold([[SOUL, 4]]);
  tell([]);
  expect(ready()).toEqual([false, false]);
  tell([skin(KUN, 1)]);
  expect([...ready(), lit("psychicGodSoulRP")]).toEqual([false, true, true]);
  // The first level of a slot has no record yet.
  for (let slot = 1; slot <= 8; slot++) model.s2cUpGodSoulReply([0, KUN, slot, 1, 0]);
  // Slot 0 turns ready once slots 1 to 8 have a level. The mocked bag spends nothing, so slot 1 is
  // still ready too.
  expect([model.getGodSoulByCrestIDAndSlotID(KUN, 8)?.level, ...ready()]).toEqual([1, true, true]);
});

it("asks for a single use, and lights one key when the bag fills the star", () => {
  tell([]);
  const page = Stage.instance.addChild(PsychicRankPanel.create());
  const shown = () => {
    const { txtCost, redDotUp, redDotOneKey } = page.conUpGrade;
    return [txtCost.text, redDotUp.visible, redDotOneKey.visible];
  };
  const withJade = (count: number) => {
    hold([[JADE, count]]);
    // The page is refreshed by hand, because changing the mocks sends no event.
    page.updateRank();
    return shown();
  };
  // One use costs 2, so 1 is too little and 9 lights the single key. The other key needs the full
  // 10.
  expect([withJade(1), withJade(9), withJade(10)]).toEqual([
    ["1/2", false, false],
    ["9/2", true, false],
    ["10/2", true, true],
  ]);
  const celebrate = vi.spyOn(SuccessEffectCtrl.instance, "play").mockImplementation(() => {});
  tell([], { star: 2 });
  // At the top star the cost gives way to the sign for full, and the gain is celebrated once.
  expect([page.conUpGrade.visible, page.goFull.visible, celebrate.mock.calls]).toEqual([false, true, [[STAR_GAINED]]]);
  page.destroy();
});

it("turns to what can be activated, then to the best skin, and leads each to its next star", () => {
  hold([[TOKEN, 3]]);
  tell([skin(FOX, 1), skin(PHOENIX, 2)]);
  const page = Stage.instance.addChild(PsychicRefinePanel.create());
  const ways = () => [page.cost.conCost, page.cost.conAwake, page.cost.goMaxLv].map(({ visible }) => visible);
  // KUN and DRAGON are not owned and 3 tokens can activate either, so they precede the owned
  // skins. The first card is selected and shows its cost.
  expect([cardsOf(page).datas, ways()]).toEqual([
    [KUN, DRAGON, FOX, PHOENIX],
    [true, false, false],
  ]);
  const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
  // FOX is at star 1, whose row has no items, so the way leads to the awakening.
  cardsOf(page).selectedIndex = 2;
  expect(ways()).toEqual([false, true, false]);
  tap(page.cost.goJuexing);
  expect(openDialog.mock.calls[0]?.[0]).toBe(1020);
  // PHOENIX is at star 2, the last row, so only the sign for the maximum is left.
  cardsOf(page).selectedIndex = 3;
  expect(ways()).toEqual([false, false, true]);
  page.destroy();
});

// The row of star 1 asks for 5 and 2 pieces. PLAIN gives its whole stack of 4 and OTHER the 1
// still missing from 5, while RARE covers the other demand with 2.
it("awakens with the pieces that are ticked: whole stacks first", () => {
  hold([
    [RARE, 2],
    [PLAIN, 4],
    [OTHER, 9],
  ]);
  tell([skin(KUN, 1)]);
  const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
  const panel = Stage.instance.addChild(PsychicAwakePanel.create());
  panel.setOpenParamInterface([KUN]);
  const cells = (name: "targets" | "pieces") =>
    (panel as unknown as Record<string, { items: AwakeItem[] }>)[name]?.items;
  const amounts = (name: "targets" | "pieces") => cells(name)?.map(({ curNum, maxNum }) => `${curNum}/${maxNum}`);
  for (const cell of cells("pieces") ?? []) cell.clickHandler();
  expect([amounts("targets"), amounts("pieces")]).toEqual([
    ["5/5", "2/2"],
    ["2/2", "4/4", "1/9"],
  ]);
  tap(panel.btnSure);
  // The message names each ticked item once and carries no amounts.
  expect(publish.mock.calls).toEqual([[addSkin, [KUN, [PLAIN, RARE, OTHER]]]]);
  // Taking out PLAIN leaves the 1 from OTHER: the gap is not refilled from its other 8 pieces.
  cells("pieces")?.[1]?.clickHandler();
  expect(amounts("targets")).toEqual(["1/5", "2/2"]);
});
