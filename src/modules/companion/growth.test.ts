/*
 * Drives the talent, divine equipment and star-sign pages of partners and pets over the content
 * tables. Each test fills the models through the setters that take the server's tuples, puts a
 * page on the stage, taps it or sends an event, and then reads the page or the calls that the
 * spies have recorded. Sending, dialogs and notices are replaced by empty functions, so a request
 * is checked by its arguments and the server's answer has to be played by hand.
 */
import { beforeEach, expect, it, vi } from "vitest";
import partnerRows from "../../../content/rows/partners";
import petRows from "../../../content/rows/pets";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { Channel } from "../../net/Channel";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import type { Upgrade } from "../growthDialogs/liveTips";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { type PartnerRecord, partnerMessages, raiseFortune } from "../partner/messages";
import { PartnerFortune } from "../partner/PartnerFortune";
import { PartnerGodEquip } from "../partner/PartnerGodEquip";
import { PartnerModel } from "../partner/PartnerModel";
import { PartnerTalent } from "../partner/PartnerTalent";
import type { PetRecord } from "../pet/messages";
import { PetGodEquip } from "../pet/PetGodEquip";
import { PetModel } from "../pet/PetModel";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import type { PositionEntry } from "./messages";
import { TalentItem } from "./TalentItem";

const THIEF = 4101;
const [POINT, SAND] = [94650001, 17330001];
const publish = vi.spyOn(Channel.instance, "publish").mockImplementation(() => {});
const openDialog = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
const say = vi.spyOn(SystemNoticeManager.instance, "addNotice").mockReturnValue();

const places = [1, 2, 3].map((type): PositionEntry => [type, 1, null, 0, 0, 0, [], []]);
const partner = (id: number): PartnerRecord => [id, 1, 1, [], null, null, [], 0, null, 0];
const pet = (id: number): PetRecord => [id, 1, 1, [], null, null, [1], 1, [], 0, []];

/**
 * Puts items into bag 0. The third field counts up from 2 within a call, so no two entries of one
 * call share it.
 */
const hold = (...items: readonly (readonly [id: number, count: number])[]): void =>
  BagModel.instance.addItemsByBagId(
    0,
    items.map(([id, count], i): ItemRecord => [id, count, i + 2, null]),
  );

beforeEach(async () => {
  // The tables come first, since the models and pages built afterwards look up their rows in them.
  await useTables({ blend: [{ id: 900301, numbers: [51, 61] }] }, partnerRows, petRows);
  registerBag(() => BagModel.instance);
  for (const Class of [BagModel, PartnerModel, PetModel]) ModulesUtil.reInstance(Class);
  // `mockClear` forgets the recorded calls but keeps the empty implementations, so the spies stay
  // silent for the next test.
  for (const spy of [publish, openDialog, say]) spy.mockClear();
});

it("tells what a talent takes, and gives back only what has been learnt", () => {
  const model = PartnerModel.instance;
  const page = Stage.instance.addChild(PartnerTalent.create());
  tap(page.btnRefresh);
  expect(say).toHaveBeenCalledWith("当前没有可重置的天赋", true);
  model.setPartnerTalentRes([[[101, 1, 0, []]], [[POINT, 1]]]);
  expect(page.pointTxt.text).toBe("攻击天赋点:1");
  // The tree has other children besides its talents, so only the `TalentItem` ones are kept, in
  // the order in which they were added.
  const nodes = Array.from({ length: page.tree.numChildren }, (_, i) => page.tree.getChildAt(i))
    .filter((child) => child instanceof TalentItem)
    .map(({ data }) => data);
  expect(nodes.map((node) => node?.level).slice(0, 3)).toEqual(["1/3", "0/3", "0/3"]);
  // `tipVO` works out the tip when it is called, so the conditions reflect the talents set above.
  // The pattern strips the colour tags and line breaks, leaving bare text to compare.
  const plain = nodes.map((node) => node?.tipVO()?.condition.replace(/<[^>]+>/g, ""));
  // The first asks for nothing; the third one's second level will ask for more.
  expect([plain[0], plain[2]]).toEqual(["", expect.stringMatching(/^前置条件：.+（1\/1）需要天赋：1\/1$/)]);
  tap(page.btnRefresh);
  expect(openDialog).toHaveBeenCalledWith(12, expect.arrayContaining(["提示"]));
  // Nothing is learnt for the defence.
  page.headGroup.curSelectIndex = 2;
  // The first tap has already recorded a notice; without clearing it the check below would pass
  // even if this tap said nothing.
  say.mockClear();
  tap(page.btnRefresh);
  expect(say).toHaveBeenCalled();
  page.destroy();
});

it("partners go on with the first position that can be dressed, pets stay as long as there is something to do", () => {
  const first = (table: "partner" | "pet", type: number): number =>
    DataCfg.rows(table).find(({ groupType }) => groupType === type)?.occ ?? 0;
  const partners = [first("partner", 1), first("partner", 2)];
  const pets = [first("pet", 1), first("pet", 2)];
  const equips = [...DataCfg.rows("partner_equip"), ...DataCfg.rows("pet_equip")];
  // Many rows can cost the same item. The map keeps one entry for each item id, so each is held
  // once, 99 of it.
  hold(...new Map(equips.map(({ costItemId }) => [costItemId, 99])));
  PartnerModel.instance.setListData(partners.map(partner));
  PetModel.instance.setListData(pets.map(pet));
  for (const model of [PartnerModel.instance, PetModel.instance]) {
    model.setGroupData(places);
    // Runs after the bag, the members and the positions are filled, because the red points for
    // equipment depend on all three.
    model.checkUpEquipRP();
  }
  const ofPartners = Stage.instance.addChild(PartnerGodEquip.create());
  ofPartners.headGroup.curSelectIndex = 2;
  // Plays the server's answer: code 0, the second member, slot 1, now at star 1 with nothing paid
  // toward the next. The page was on position 2 and has to turn back to 1.
  GlobalData.dispatcher.event("PARTNER_EQUIP_UP", [0, partners[1] ?? 0, 1, 1, 0]);
  expect(ofPartners.headGroup.curSelectIndex).toBe(1);
  ofPartners.destroy();
  const ofPets = Stage.instance.addChild(PetGodEquip.create());
  tap(ofPets.btnGroup2);
  GlobalData.dispatcher.event("PET_EQUIP_UP", [0, pets[1] ?? 0, 1, 1, 0]);
  expect(ofPets.btnGroup2.selected).toBe(true);
  ofPets.destroy();
});

it("raises all star-signs at once when all eight shine, and the main one alone when only it can rise", () => {
  const model = PartnerModel.instance;
  hold([SAND, 99]);
  // Slot 0 is the main sign and slots 1 to `count` are the others, so `signs(7, 1)` sends eight
  // entries: the main one at level 0 and seven at level 1.
  const signs = (count: number, level: number, main = 0) =>
    model.setPartnerFortuneRes([
      Array.from({ length: count + 1 }, (_, slot) => [1, slot, slot === 0 ? main : level, 0, 5, []] as const),
    ]);
  signs(7, 1);
  const page = Stage.instance.addChild(PartnerFortune.create());
  expect(page.upBtn.visible).toBe(false);
  signs(8, 1);
  tap(page.upBtn);
  // All eight stand at 10 and the main one at 3, so now the main one rises alone: the last number
  // of the request turns from 1 to 0.
  signs(8, 10, 3);
  tap(page.upBtn);
  expect(publish.mock.calls.filter(([id]) => id === raiseFortune)).toEqual([
    [raiseFortune, [1, 0, 1]],
    [raiseFortune, [1, 0, 0]],
  ]);
  tap(page.xingsuImg);
  const [, tip] = openDialog.mock.calls.at(-1) ?? [];
  expect(tip as Upgrade).toMatchObject({
    title: "贪狼星纹",
    progress: [0, 10],
    step: { label: "升级", isFull: false },
  });
  page.destroy();
});

it("feeds one piece of equipment, or all of them", () => {
  const model = PartnerModel.instance;
  model.setListData([partner(THIEF)]);
  model.setGroupData(places);
  const page = Stage.instance.addChild(PartnerGodEquip.create());
  // Only one of the two boxes shows at a time, and the slot has to be tapped in that one.
  const box = page.box3Skill.visible ? page.box3Skill : page.box4Skill;
  tap(box.getChildByName("skillItem2") as never);
  const tip = openDialog.mock.calls.at(-1)?.[1] as Upgrade;
  tip.step.take?.();
  tap(page.btnOneKey);
  // Nobody stands at a position here, so the expected id is found from the name on the page rather
  // than assumed.
  const id = partnerRows.partner.find(({ name }) => name === page.nameTxt.text)?.occ;
  expect(publish.mock.calls.filter(([message]) => message === partnerMessages.raiseEquip)).toEqual([
    [partnerMessages.raiseEquip, [id, 2]],
    [partnerMessages.raiseEquip, [id, 0]],
  ]);
  page.destroy();
});
