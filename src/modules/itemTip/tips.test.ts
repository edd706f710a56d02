/*
 * Exercises the parts of the tips without a running game: small tables are loaded once, a part is
 * created, given data, and its nodes are read back. Calls that would leave the tip, such as using
 * an item or opening a window, are replaced by spies whose arguments are compared. Where a part
 * reacts to clicks, the test raises "display" on it before clicking.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { BagCtrl } from "../bag/BagCtrl";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";
import { registerTipModel } from "../item/tipModels";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { TipCompAttTypeList } from "./comp/TipCompAttTypeList";
import { TipCompDescGroupList } from "./comp/TipCompDescGroupList";
import { TipCompGo } from "./comp/TipCompGo";
import { TipCompItemTopEquip } from "./comp/TipCompItemTopEquip";
import { TipCompItemTopMat } from "./comp/TipCompItemTopMat";
import { TipCompitemList } from "./comp/TipCompitemList";
import { TipCompModelShow } from "./comp/TipCompModelShow";
import { TipCompSkillTop } from "./comp/TipCompSkillTop";
import { TipCompUse } from "./comp/TipCompUse";
import { SkillPassiveTip } from "./SkillPassiveTip";

const [STONE, STRONG_STONE, TALENT, GUILD_ITEM] = [10120001, 10120002, 94650001, 10120003];
/**
 * No item_rune row has this id: the expected name comes from row 71030000, and the expected level
 * 12 matches the last two digits.
 */
const RUNE = 71030012;
const [SWORD, WEAK_SWORD, LATE_SWORD] = [50121011, 50111011, 50411011];

beforeAll(() =>
  useTables({
    item_material: [
      { id: STONE, name: "石" },
      { id: STRONG_STONE, params: [0, 500] },
      { id: TALENT },
      { id: 11220001, name: "羽" },
      { id: GUILD_ITEM, funcId: 457 },
    ],
    item_rune: [{ id: 71030000, name: "破军" }],
    rune_refine: [{ id: RUNE }],
    item_equip: [
      { id: SWORD, name: "剑", level: 1, score: [300] },
      { id: WEAK_SWORD, name: "旧剑", score: [120] },
      { id: LATE_SWORD, name: "神剑", era: 2, level: 150, score: [900] },
    ],
    skill: [1, 2, 0].map((kind) => ({ id: 10_000 + kind, name: `${kind}`, icon: "a", kind })),
    action_open: [{ id: 457 }, { id: 471 }],
  }),
);
afterAll(() => useTables({}));
// One test puts a sword on the player; the model is renewed each time so that the others do not
// depend on it.
beforeEach(() => ModulesUtil.reInstance(PlayerModel));

/**
 * A record of one piece without detail, in the order id, count, uid, detail.
 */
const of = (id: number, uid = 0): ItemRecord => [id, 1, uid, null];

it("heads a tip with name, power, level and what the player owns, without holes between them", () => {
  // One part serves all four items in turn, so text left over from the item before would show up
  // in the next result.
  const top = TipCompItemTopMat.create();
  const shown = (id: number): unknown[] => {
    top.setData(of(id));
    const rows = [top.txtLabel1, top.txtValue1, top.txtLabel2, top.txtValue2].map(({ text }) => text).join("");
    return [top.nameTxt.text, top.goPower.visible, rows];
  };
  expect(shown(RUNE)).toEqual(["破军", false, "使用等级：12拥有数量：0"]);
  expect(shown(TALENT)).toEqual(["", false, ""]);
  expect(shown(STRONG_STONE)).toEqual(["", true, "拥有数量：0"]);
  // The strong stone shows its power and the plain stone does not, so the first label row has to
  // move up by 45 to close the gap.
  const below = top.goLabel1.y;
  expect(shown(STONE)).toEqual(["石", false, "拥有数量：0"]);
  expect(below - top.goLabel1.y).toBe(45);
});

it("weighs equipment against another piece, and adds it up only where it is worn", () => {
  const worn = of(SWORD, 9);
  PlayerModel.instance.setEquips([[1, worn]]);
  const top = TipCompItemTopEquip.create();
  const shown = (record: ItemRecord, compared: ItemRecord | null): unknown[] => {
    top.setData(record, compared);
    return [
      top.lvTxt.text,
      top.goPowerTotal.visible,
      top.goUpBase.visible && [top.txtUpBase.text, top.txtUpBase.color],
    ];
  };
  expect(shown(worn, null)).toEqual(["[无级别]", true, false]);
  // An equal piece gives 300 - 300 = 0, which counts as no loss and stays green; the total power
  // is hidden in a comparison.
  expect(shown([...worn], worn)).toEqual(["[无级别]", false, ["0", "#2be45e"]]);
  // 900 - 300 = 600 in green; era 2 and level 150 make up the level text.
  expect(shown(of(LATE_SWORD), worn)).toEqual(["[2转150级]", false, ["600", "#2be45e"]]);
  // 120 - 300 = -180 is shown without its sign, so the red colour alone tells that it is a loss.
  expect(shown(of(WEAK_SWORD), worn)).toEqual(["[无级别]", false, ["180", "#ef432c"]]);
});

it("lays rewards out in rows of five", () => {
  const list = TipCompitemList.create();
  const size = (count: number): number[] => {
    list.setData(Array.from({ length: count }, () => of(STONE)));
    return [list.list.width, list.list.height, list.height];
  };
  // Three items need one row of 3*100 + 2*12 = 324. Seven need two rows, 2*100 + 12 = 212 high,
  // and the part adds a gap of 20 below.
  expect([size(3), size(7)]).toEqual([
    [324, 100, 120],
    [548, 212, 232],
  ]);
  list.setData([]);
  expect(list.visible).toBe(false);
});

it("uses the whole stack unless the player wants less, and leaves special items to their features", () => {
  const use = vi.spyOn(BagCtrl.instance, "useBagItemByIdUid").mockImplementation(() => {});
  const ownUse = vi.fn();
  // An entry in ownUses takes the item over, so useBagItemByIdUid must not be called for it.
  BagCtrl.instance.ownUses.set(STRONG_STONE, ownUse);
  const part = TipCompUse.create();
  const press = (record: ItemRecord): void => {
    part.setData(record);
    part.btnUse.event("click");
  };
  part.event("display");
  press([STONE, 7, 33, null]);
  press([STRONG_STONE, 3, 34, null]);
  // The record holds the count before the uid, but useBagItemByIdUid takes id, uid, count. The
  // item's own use gets id and count only.
  expect([use.mock.calls, ownUse.mock.calls]).toEqual([[[STONE, 33, 7]], [[STRONG_STONE, 3]]]);
});

it("leads who has no guild to the list of guilds", () => {
  const open = vi.spyOn(WindowManager.instance, "openByActionId").mockImplementation(() => {});
  const part = TipCompGo.create();
  part.event("display");
  part.setData(of(GUILD_ITEM));
  part.btnUse.event("click");
  // The stone has no funcId, so this second click must open nothing and the list of calls stays at
  // one.
  part.setData(of(STONE));
  part.btnUse.event("click");
  expect(open.mock.calls).toEqual([[471, null]]);
});

it("tells of a skill what it is, does and needs", () => {
  const top = TipCompSkillTop.create();
  // The kinds are 1, 0 and 2 in this order; only kind 2 counts as active.
  const badges = [10_001, 10_000, 10_002].map((id) => {
    top.setData([id, 1, 0]);
    return top.txtSkillType.text;
  });
  expect(badges).toEqual(["被动技能", "被动技能", "主动技能"]);
  const group = TipCompDescGroupList.create();
  group.setData(Array.from({ length: 6 }, (_, i) => ({ desc: `${i}`, isActive: i === 0 })));
  // Six effects go in but five lines come out. The 70 agrees with the lines starting at 50 and a
  // gap of 20 below them.
  expect([group.con.numChildren, group.height]).toEqual([5, 70 + group.con.height]);
  const tiles = TipCompAttTypeList.create();
  tiles.setData([1, 2, 3, 4].map((id) => [id, 1] as const));
  // Four tiles in rows of three take two rows: 2*94 + 12 = 200, with 8 above and 8 below.
  expect(tiles.height).toBe(216);
});

it("shows the appearance that an item unlocks, and nothing for other items", () => {
  const model = { attrs: [], showId: 7, power: 1, shenjia: 12_345, type: 300, itemId: 0 };
  // The resolver knows linked id 0 alone and answers null otherwise, which must hide the part.
  registerTipModel(12, (linkedId) => (linkedId === 0 ? { ...model, isActive: true, starLv: 2 } : null));
  const part = TipCompModelShow.create();
  part.setData(of(STRONG_STONE));
  expect(part.visible).toBe(false);
  part.setData(of(11220001));
  // The model brings no name, so the expected one is that of the item's own row.
  expect([part.visible, part.txtModelName.text]).toEqual([true, "羽"]);
  expect([part.compSHenjia.txtShenjia.value, part.txtTip.plainText]).toEqual(["1.2万", "已拥有2星，可用于升星"]);
});

it("tells what it takes to learn a passive skill", () => {
  const info = SkillTipInfo.getSkillTipInfo(10_001, 0);
  const tip = SkillPassiveTip.create();
  const show = (activeCodition: string) => {
    // Object.assign writes into the same info object, so the second call replaces the condition
    // set by the first.
    tip.setOpenParamInterface([Object.assign(info ?? {}, { activeCodition })]);
    return tip.conMiddle.numChildren;
  };
  // A condition adds a second child to the scrolled middle; an empty one must not leave an empty
  // part there.
  expect([show("伙伴达到3星"), show("")]).toEqual([2, 1]);
});
