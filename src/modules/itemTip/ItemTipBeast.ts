/*
 * Shows a piece of beast gear with its base attributes, its strengthening, its sources and a
 * button to the page where beasts are dressed. The record and the slot id come in together when
 * the tip opens, and the slot id decides which parts appear. All visible flags are set before show
 * runs, since it stacks only visible parts.
 */
import { ItemBeastCfg } from "../config/itemTables";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { leaveFor } from "../item/getWays";
import { getAttriStr, getBaseAtt } from "../item/ItemUtil";
import type { ItemRecord } from "../player/messages";
import { beastSlots } from "./beastSlots";
import { TipCompAttri } from "./comp/TipCompAttri";
import { TipCompGetWay } from "./comp/TipCompGetWay";
import { TipCompItemTopBeast } from "./comp/TipCompItemTopBeast";
import { ItemTip } from "./ItemTip";
import { TipCompGoUI } from "./ui/TipCompGoUI";

/** The page where beasts are dressed. */
const BEASTS = 91000;

/** The tip of beast gear, in a bag or in a beast's slot. */
export class ItemTipBeast extends ItemTip {
  private readonly head = TipCompItemTopBeast.create();
  private readonly attriBase = TipCompAttri.create();
  private readonly attriStrong = TipCompAttri.create();
  private readonly compGetWay = TipCompGetWay.create();
  private readonly compGo = TipCompGoUI.create();

  protected override initialize(): void {
    super.initialize();
    this.attriBase.setTitleLbl("基础属性");
    this.attriStrong.setTitleLbl("强化属性");
    for (const part of [this.attriBase, this.attriStrong]) part.showTitle(true);
    this.compGo.btnUse.label = "穿戴";
    this.compGo.btnUse.langCode = 510001;
    this.compGo.btnUse.on("click", this, () => leaveFor(BEASTS));
  }

  protected override setOpenParam(param: readonly [record: ItemRecord, slotId: number] | null): void {
    // Without a param the tip keeps what it showed before.
    if (!param) return;
    const [record, slotId] = param;
    const [id] = record;
    this.head.setBeastData(record, slotId);
    const [hasAttributes, names, values] = getBaseAtt(record);
    this.attriBase.visible = hasAttributes;
    this.attriBase.setDesc(names, values);
    const part = ItemBeastCfg.instance.getItemCfgById(id)?.inlayNumber ?? 0;
    // Slot id 0 means that no beast wears the piece. There is then no strengthening to ask for,
    // and the empty list hides the section.
    const strong = slotId > 0 ? beastSlots.strongAttrs(slotId, part) : [];
    this.attriStrong.visible = strong.length > 0;
    this.attriStrong.setDesc(...getAttriStr(strong));
    this.compGetWay.setData(id);
    // A beast wears what lies in the bag.
    const isInBag = record[2] > 0 && slotId === 0;
    // The button needs all three: a piece in the bag, a row that gives it a part above 0, and a
    // page that is already open to the player. A piece in slot 2, for instance, never gets it.
    this.compGo.visible = isInBag && part > 0 && FuncOpenModel.instance.getFuncIsOpen(BEASTS);
    this.show(this.head, [this.attriBase, this.attriStrong, this.compGetWay], [this.compGo]);
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    // Includes the sections that show left out, such as the strengthening of a piece from the bag.
    for (const part of [this.head, this.attriBase, this.attriStrong, this.compGetWay, this.compGo]) {
      part.destroy();
    }
    super.onDestroy();
  }
}
