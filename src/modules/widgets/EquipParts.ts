/*
 * Draws ten places for equipment, fills them from PlayerModel and keeps one filled part chosen,
 * which also stands in the centre. showEquips runs on opening and on equipment events: it fills or
 * empties the places, repairs the choice and then calls refresh, which asks faceOf for texts and
 * dots. The owner sets faceOf, closedText and refused, calls showEquips when a part opens or
 * closes, and refresh when only the faces change. refresh alone raises no "change".
 */
import { GlobalData } from "../../base/GlobalData";
import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { getNameByPart } from "../common/equipment";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { isPartMissing, showWayToPart } from "../player/rareParts";
import { EquipPartsUI, placeOfPart } from "./ui/EquipPartsUI";

export const PARTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

const SUCCESS = "StrengtheningSuccessBoom";
const LAST_SUCCESS = 29;
const FRAME_OUTSIDE = 8;

/** What a page tells of a part. */
export interface PartFace {
  /** Below the piece, "" for nothing. */
  readonly text: string;
  readonly hasDot: boolean;
}

/**
 * The worn equipment around the piece that the player has chosen: the ground of the pages that grow parts of the body.
 * Raises "change" after a choice and when the equipment has changed.
 */
export class EquipParts extends EquipPartsUI {
  /** What a part says of itself now. */
  faceOf: (part: number) => PartFace = () => ({ text: "", hasDot: false });
  /** Parts that are still closed show this in place of their equipment; "" when they are open. */
  closedText: (part: number) => string = () => "";
  /** A closed part was tapped. */
  refused: ((part: number) => void) | null = null;
  /**
   * Made at the first piece of a part and kept when the part is emptied, so an entry here doesn't
   * mean that the part is worn.
   */
  private readonly slots = new Map<number, BaseItem>();
  private readonly grounds = new Map<number, { readonly image: Image; readonly text: Text }>();
  private readonly clips = new Map<number, CustomClip>();
  private _selected = 0;

  protected override initialize(): void {
    super.initialize();
    // The grounds go in before any slot, so that a slot lies above its ground and gets the tap.
    for (const part of PARTS) this.addGround(part);
    this.centreItem.needTip = this.centreItem.valueDisplay = false;
    this.centreItem.setNum("");
    // The 1 and 2 are the types that showAddTipsBtn asks isPartMissing about, not the numbers in
    // the buttons' names.
    this.addTipsBtn2.on("click", this, this.addTipsBtnHandler, [1]);
    this.addTipsBtn3.on("click", this, this.addTipsBtnHandler, [2]);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PLAYER_EQUIPS_INITED", this, this.showEquips);
    this.addAutoListener(dispatcher, "PLAYER_WEAR_EQUIPS", this, this.showEquips);
    this.addAutoListener(dispatcher, "PLAYER_TOTAL_ATTR_UPDATE", this, this.showAddTipsBtn);
  }

  override onOpened(): void {
    super.onOpened();
    this.showEquips();
  }

  /** The chosen part; 0 while nothing can be chosen. */
  get selected(): number {
    return this._selected;
  }

  /** The parts that can be chosen, in their order. */
  get parts(): readonly number[] {
    // A slot has a parent only while setEquip has put it on the ground, so empty and closed parts
    // drop out.
    return PARTS.filter((part) => this.slots.get(part)?.parent);
  }

  select(part: number): void {
    if (!this.parts.includes(part)) return;
    this._selected = part;
    this.refresh();
    this.event("change");
  }

  showEquips(): void {
    for (const part of PARTS)
      this.setEquip(part, this.closedText(part) ? null : PlayerModel.instance.getEquipByPart(part));
    // Must follow the loop, as parts depends on the slots just set. If part 5 was chosen and only
    // 2 and 3 are still worn, 2 is chosen; with nothing worn it is 0.
    if (!this.parts.includes(this._selected)) this._selected = this.parts[0] ?? 0;
    this.showAddTipsBtn();
    this.refresh();
    this.event("change");
  }

  /** Asks what the parts say of themselves. */
  refresh(): void {
    for (const part of this.parts) {
      const slot = this.slots.get(part);
      const { text, hasDot } = this.faceOf(part);
      slot?.setNum(text);
      if (slot) slot.rpImg.visible = hasDot;
      if (part === this._selected) this.centreItem.setNum(text);
    }
    this.centreItem.dataSource = PlayerModel.instance.getEquipByPart(this._selected);
    this.selectedImg.visible = this._selected > 0;
    const { x, y } = placeOfPart(this._selected);
    // The frame begins 8 above and 8 left of the slot: a slot at 200, 100 has its frame at 192,
    // 92.
    this.selectedImg.pos(x - FRAME_OUTSIDE, y - FRAME_OUTSIDE);
  }

  /** Celebrates parts that have grown. */
  celebrate(parts: readonly number[]): void {
    for (const part of parts) {
      if (!this.parts.includes(part)) continue;
      const clip = this.clipOf(part);
      // The clip hid itself when it last ended, so it has to be shown again before it plays from
      // the start.
      clip.visible = true;
      clip.play(0);
    }
  }

  protected setEquip(part: number, equip: ItemRecord | null): void {
    const closed = this.closedText(part);
    const ground = this.grounds.get(part);
    // The text of a closed part wins over the name of the part.
    if (ground) ground.text.text = closed || (getNameByPart(part) ?? "");
    // The slot is only taken off, not destroyed; slotOf hands it out again with its click listener
    // when a piece returns.
    if (!equip) this.slots.get(part)?.removeSelf();
    else this.ground.addChild(this.slotOf(part)).dataSource = equip;
  }

  private showAddTipsBtn(): void {
    // Type 1 belongs to part 9 and type 2 to part 10; a closed part offers no button.
    this.addTipsBtn2.visible = !this.closedText(9) && isPartMissing(1);
    this.addTipsBtn3.visible = !this.closedText(10) && isPartMissing(2);
  }

  private addTipsBtnHandler(type: number): void {
    showWayToPart(type);
  }

  private slotOf(part: number): BaseItem {
    const old = this.slots.get(part);
    if (old) return old;
    const slot = BaseItem.create();
    const { x, y } = placeOfPart(part);
    slot.pos(x, y);
    slot.needTip = slot.valueDisplay = false;
    slot.on("click", this, this.select, [part]);
    this.slots.set(part, slot);
    return slot;
  }

  private addGround(part: number): void {
    const image = new Image();
    const text = new Text();
    image.skin = "item/img_fenjie_daojuk.png";
    const { x, y } = placeOfPart(part);
    image.pos(x, y).size(100, 100);
    image.on("click", this, this.groundTapped, [part]);
    text.size(92, 100).pos(4, 0);
    Object.assign(text, {
      align: "center",
      valign: "middle",
      fontSize: 20,
      color: "#8d99a3",
      wordWrap: true,
      leading: 4,
    });
    image.addChild(text);
    this.ground.addChild(image);
    this.grounds.set(part, { image, text });
  }

  private groundTapped(part: number): void {
    // An open part without equipment does nothing at a tap.
    if (this.closedText(part)) this.refused?.(part);
  }

  private clipOf(part: number): CustomClip {
    let clip = this.clips.get(part);
    if (clip) return clip;
    clip = creatEff(this, SUCCESS, LAST_SUCCESS, 0, false);
    const { x, y } = placeOfPart(part);
    clip.pos(x - 50, y - 50);
    // The clip lies over the slot and would otherwise catch its taps.
    clip.mouseEnabled = false;
    // A const keeps its type inside the callback, where the let could count as undefined again.
    const ended = clip;
    clip.on("complete", this, () => (ended.visible = false));
    this.clips.set(part, clip);
    return clip;
  }

  /** Slots of empty parts stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const slot of this.slots.values()) slot.destroy();
    super.onDestroy();
  }
}
