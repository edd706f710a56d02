/*
 * Draws an item record as frame, icon, count, name, level, badges and effect. setData hands the
 * record to setDataSource, which clears the marks of the last item, calls showItem or showNothing
 * and finally brings the overlays to the top. Overlays, badges and effect are made at first need
 * and belong to the slot. Choices such as a fixed count, the name's size and the display switches
 * outlive the item and apply to the next one.
 */
import { Image } from "../../engine/ui/Image";
import { LogUtils } from "../../utils/LogUtils";
import { openBagItemTip } from "../bag/BagUtil";
import { CustomClip } from "../common/CustomClip";
import { getColorByQuality } from "../common/colours";
import { fitLine } from "../common/fitLine";
import { getItemTypeById } from "../common/itemIds";
import { getIconById, getItemCfgById, getItemQualityById, getNameById, type ItemRow } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { getIconQualityBG } from "../common/qualityPictures";
import type { ItemRecord } from "../player/messages";
import { handOnPicture } from "./handOnPicture";
import { ItemBadges, type NumImgComp } from "./ItemBadges";
import { shownEffectOf } from "./itemEffects";
import { BaseItemUI, EMPTY_SLOT, NAME_SIZE } from "./ui/BaseItemUI";

const EQUIPMENT = 5;
const ELEMENT = 6;
/**
 * Higher qualities are drawn with this frame too.
 */
const BEST_FRAME = 7;
/** Effects up to this id are none. */
const NO_EFFECT = 3;
/**
 * Where the strengthening level stands in the detail of a record.
 */
const STRENGTHENED = 5;
const SMALLEST_NAME = 14;

/** The item slot of the whole game: a square of 100 that shows an item record. */
export class BaseItem extends BaseItemUI {
  /** A tap opens the item's tip. */
  needTip = true;
  /** The occupation whose icons are shown; 0 for the player's own. */
  occ = 0;
  /** Whether equipment shows how far it is strengthened. */
  valueDisplay = true;
  /** Whether the corners show badges. */
  showItemDisplay = true;
  protected _btnClip: CustomClip | null = null;
  /**
   * The effect id asked for last, even one that shows no effect; setCustomClip compares with it.
   */
  protected _btnClipId = 0;
  protected _itemCfg: ItemRow | null = null;
  protected _itemType = 0;
  /**
   * While true, showCount leaves the text and its visibility alone.
   */
  protected _numSet = false;
  private _itemData: ItemRecord | null = null;
  private _maskImg: Image | null = null;
  private _upImg: Image | null = null;
  private _rpImg: Image | null = null;
  private _selectImg1: Image | null = null;
  private _lockBtnImg: Image | null = null;
  private badges: ItemBadges | null = null;
  /**
   * The size a name starts from before it is shrunk to fit; namePos changes it for later items as
   * well.
   */
  private nameSize = NAME_SIZE;

  get itemData(): ItemRecord | null {
    return this._itemData;
  }

  /** Nothing clears the slot. */
  override get dataSource(): ItemRecord | null {
    return this._itemData;
  }

  override set dataSource(value: ItemRecord | null | undefined) {
    // Turns undefined into null, so the drawing code has one value for an empty slot.
    this.data = value ?? null;
  }

  get nameVisible(): boolean {
    return this._nameTxt.visible;
  }

  set nameVisible(value: boolean) {
    this._nameTxt.visible = value;
    // Names are fitted only while visible, so one that was set while hidden has to be fitted now.
    if (this._itemCfg) this.showName();
  }

  get numVisible(): boolean {
    return this._numTxt.alpha > 0;
  }

  set numVisible(value: boolean) {
    // Works on alpha because showCount sets visible with every item that comes. The count is seen
    // only when both allow it.
    this._numTxt.alpha = value ? 1 : 0;
  }

  /** Shows or hides the frame behind the icon. */
  get boxVisible(): boolean {
    return this._qualityBg.visible;
  }

  set boxVisible(value: boolean) {
    this._qualityBg.visible = value;
  }

  get frameImg(): Image {
    return this._frameImg;
  }

  get maskImg(): Image {
    // Made hidden at first use, like the other overlays, so whoever asks for it must also set
    // visible. Merely reading the getter creates the image.
    this._maskImg ??= this.overlay("item/mask_common_item.png", 3, 3, 94, 94);
    return this._maskImg;
  }

  get upImg(): Image {
    this._upImg ??= this.overlay("common/icon_zongzi_jiantougreen.png", 66, 4, 30, 30);
    return this._upImg;
  }

  get rpImg(): Image {
    this._rpImg ??= this.overlay("common/icon_common_hongdian.png", 80, -6, 28, 28);
    return this._rpImg;
  }

  /** The mark of a chosen item. */
  get select(): Image {
    this._selectImg1 ??= this.overlay("common/img_common_gou.png", 56, 54, 40, 40);
    return this._selectImg1;
  }

  get lockBtn(): Image {
    if (!this._lockBtnImg) {
      this._lockBtnImg = this.overlay("item/mask_shenzhuang_bg.png", 3, 3, 94, 94);
      const lock = new Image();
      lock.skin = "item/icon_common_suo.png";
      lock.size(44, 44);
      lock.centerX = 0;
      lock.centerY = 0;
      // The lock is a child of the mask, so showing or hiding the mask takes the lock with it.
      this._lockBtnImg.addChild(lock);
    }
    return this._lockBtnImg;
  }

  set isbtnClipIsPlayer(value: boolean) {
    const clip = this._btnClip;
    // Without a clip there is nothing to play or stop, so callers needn't check first.
    if (!clip) return;
    clip.visible = value;
    if (value) clip.play();
    else clip.stop();
  }

  override setData(value: ItemRecord | null): void {
    super.setData(value);
    this.setDataSource(value);
  }

  /** Draws an item, or the empty slot. */
  protected setDataSource(item: ItemRecord | null): void {
    if (this._rpImg) this._rpImg.visible = false;
    this.badges?.clear();
    // Stored before anything is drawn, since showName reads the item from this field and not from
    // an argument.
    this._itemData = item;
    if (item) this.showItem(item);
    else this.showNothing();
    // Comes last, because an effect added while drawing may have changed the order of the
    // children.
    this.updateOrder();
  }

  /** Fixes the text of the count, whatever item comes; without a text the count follows the item again. */
  setNum(text?: string, colour = "#ffffff"): void {
    this._numSet = text !== undefined;
    this._numTxt.color = colour;
    if (text === undefined) this.showCount(this._itemData);
    else {
      this._numTxt.text = text;
      this._numTxt.visible = true;
    }
  }

  setSelectImg(on: boolean): void {
    // Reading select would create the image, so switching off a mark that was never made does
    // nothing.
    if (on || this._selectImg1) this.select.visible = on;
  }

  namePos(x: number, y: number, size = this.nameSize, width = this._nameTxt.width): void {
    this._nameTxt.pos(x, y);
    this._nameTxt.width = width;
    this.nameSize = size;
    if (this._itemCfg) this.showName();
  }

  /** Leaves nothing but the icon. */
  hideAll(): void {
    this.boxVisible = false;
    this.numVisible = false;
    this.nameVisible = false;
    this.valueDisplay = false;
    this.showItemDisplay = false;
    this._levelTxt.visible = false;
    this.badges?.clear();
    this.isbtnClipIsPlayer = false;
  }

  /** Shows the effect of an id on the icon or, in layer 0, below it. Answers whether there is one. */
  setCustomClip(id = 0, layer = 0): boolean {
    // The same effect, still visible, goes on without a restart. A hidden one doesn't count and is
    // built again below.
    if (id === this._btnClipId && this._btnClip?.visible) return true;
    this._btnClipId = id;
    // The old clip stays in place here; showItem passes the false on to isbtnClipIsPlayer, which
    // hides and stops it.
    if (id <= NO_EFFECT) return false;
    this._btnClip?.destroy();
    const clip = new CustomClip();
    clip.setAtlas(`res/atlas/item/ef${id}.atlas`);
    clip.name = `itemEffect${id}`;
    clip.durationFrame = 5;
    clip.pos(-40, -40);
    // Starts hidden and idle: the caller decides with isbtnClipIsPlayer whether it plays.
    clip.visible = false;
    clip.mouseEnabled = false;
    // With the icon at index 3, layer 0 inserts the clip at 2, below the icon. Any other layer
    // inserts it just under the topmost child: at 9 when there are 10.
    this.addChildAt(clip, (layer === 0 ? this.getChildIndex(this._icon) : this.numChildren) - 1);
    this._btnClip = clip;
    return true;
  }

  updateItemDisplay(badges: string): void {
    // Without badges the existing ones are cleared, but no ItemBadges is made just for that.
    if (this.showItemDisplay && badges) this.corners.show(badges);
    else this.badges?.clear();
  }

  getNumImgComp(): NumImgComp {
    return this.corners.getNumImgComp();
  }

  /** Puts the overlays back above the count. */
  updateOrder(): void {
    this.setChildIndex(this._frameImg, 1);
    const overlays = [this._maskImg, this._upImg, this._rpImg, this._selectImg1, this._lockBtnImg];
    // Each overlay in turn moves to the top, so the order of the list is the order of drawing and
    // the lock ends above the rest. One that has been moved to another parent is left there.
    for (const overlay of overlays) if (overlay?.parent === this) this.setChildIndex(overlay, this.numChildren - 1);
  }

  override clickHandler(): void {
    super.clickHandler();
    if (this.needTip && this._itemData) openBagItemTip(this._itemData);
  }

  protected override onDestroy(): void {
    this._btnClipId = 0;
    this._btnClip = null;
    // Badges kept for reuse are no children of the slot, so they have to be destroyed on their
    // own.
    this.badges?.destroy();
    super.onDestroy();
  }

  private showItem(item: ItemRecord): void {
    const [id] = item;
    // Quality 9 becomes 7. Frame and count are drawn before the row is looked up, so an unknown id
    // still gets both.
    const quality = Math.min(BEST_FRAME, getItemQualityById(id));
    this._qualityBg.skin = getIconQualityBG(quality);
    this.showCount(item);
    this._nameTxt.color = getColorByQuality(quality);
    this._itemCfg = getItemCfgById(id);
    if (!this._itemCfg) {
      LogUtils.info(7, `不存在的道具ID：${id}`);
      return;
    }
    // Must be set before showLevel, which decides by the type whether a level is shown.
    this._itemType = getItemTypeById(id);
    this.showName();
    this.showIcon(getIconById(id, false, this.occ));
    this._icon.pos(0, 0).size(100, 100);
    const { clipId, layer, badges } = shownEffectOf(id);
    this.updateItemDisplay(badges);
    // setCustomClip answers false for an item without an effect, and that same answer stops the
    // clip of the item before.
    this.isbtnClipIsPlayer = this.setCustomClip(clipId, layer);
    this.showLevel(item);
  }

  /** Letters are measured only where somebody reads them. */
  private showName(): void {
    const name = this._itemData ? getNameById(this._itemData[0]) : "";
    // Fitting starts at the chosen size and goes no lower than 14.
    if (this.nameVisible) fitLine(this._nameTxt, name, this._nameTxt.width, this.nameSize, SMALLEST_NAME);
    else this._nameTxt.text = name;
  }

  /** The picture of the last item must not stay until the new one has come. */
  private showIcon(skin: string): void {
    // An unchanged picture stays as it is, so a mere change of the count doesn't make the icon
    // blink.
    if (skin === this._icon.skin) return;
    // Has to come before the skin is emptied, while the icon still names the old picture.
    handOnPicture(this._icon.skin);
    this._icon.skin = "";
    this._icon.skin = skin;
  }

  private showNothing(): void {
    this._itemCfg = null;
    this._itemType = 0;
    this.showIcon("");
    this._nameTxt.text = "";
    this._levelTxt.visible = false;
    // A text fixed by setNum survives the empty slot as well.
    if (!this._numSet) this._numTxt.text = "";
    this._qualityBg.skin = EMPTY_SLOT;
    if (this._upImg) this._upImg.visible = false;
    if (this._maskImg) this._maskImg.visible = false;
    this.isbtnClipIsPlayer = false;
    this._btnClipId = 0;
  }

  private showCount(item: ItemRecord | null): void {
    if (this._numSet) return;
    const count = item?.[1] ?? 0;
    this._numTxt.text = item ? bigNumToString(count) : "";
    // A single item shows no number: a count of 1 is written but hidden, 2 is visible.
    this._numTxt.visible = count > 1;
  }

  private showLevel([, , , detail]: ItemRecord): void {
    const marked = this.valueDisplay && (this._itemType === EQUIPMENT || this._itemType === ELEMENT);
    // A record without detail counts as level 0 and shows nothing; level 5 reads "+5".
    const level = marked ? (detail?.[STRENGTHENED] ?? 0) : 0;
    this._levelTxt.visible = level > 0;
    this._levelTxt.text = `+${level}`;
  }

  private get corners(): ItemBadges {
    // The keys are the values that pos takes in item_display.
    this.badges ??= new ItemBadges(this, { 1: this.leftTop, 2: this.leftBottom, 3: this.rightTop });
    return this.badges;
  }

  private overlay(skin: string, x: number, y: number, width: number, height: number): Image {
    const image = new Image();
    image.skin = skin;
    image.pos(x, y).size(width, height);
    // Hidden until its user shows it; updateOrder later keeps it above the count.
    image.visible = false;
    return this.addChild(image);
  }
}
