/*
 * Tells what an item is, how many the player has, where it can be got and how it looks.
 * setOpenParam fills the texts, has setPositionImage stack the parts from top to bottom, and calls
 * showMode if the item has a model. showMode owns the endless floating tween, which is stopped
 * before another begins and again on closing.
 */
import { Tween } from "../../engine/time/Tween";
import { getPropCountById } from "../common/costs";
import { getColorById, getItemCfgById, getNameById } from "../common/items";
import { getBgImgById } from "../common/qualityPictures";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { getWaysOf } from "../item/getWays";
import { getItemTipModelInfo } from "../item/ItemUtil";
import { WayCell } from "../item/WayCell";
import { styleText } from "../itemTip/comp/TipPart";
import type { ItemRecord } from "../player/messages";
import { AvatarClip } from "../widgets/AvatarClip";
import { PropAlertUI } from "./ui/PropAlertUI";

/** How an appearance is shown: on a body, as the ring below it, or as a picture. */
const ShowMode = { clothes: 0, aura: 1, picture: 2 } as const;

const MOST_DESC = 500;
const MOST_WAYS = 4;
const MODEL_PLACE = [250, 400] as const;
const PICTURE = "assets/icon/ui/get_way/2.png";
/**
 * This is 0.6, the factor by which a configured avatar scale is reduced.
 */
const SHRUNK = 768 / 1280;
const FLOAT = 10;
const FLOAT_MS = 1000;

/** What an appearance item is, where it can be got and what it looks like. */
export class PropAlert extends PropAlertUI {
  private readonly model = AvatarClip.create();
  private floating: Tween<{ y: number }> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.item.needTip = false;
    this.sourceList.cell = WayCell;
    this.modelShowBox.addChild(this.model);
    styleText(this.descTxt, "#ffffff", 22);
    for (const text of [this.numTxt, this.levelTxt]) styleText(text, "#b8bfc9", 24);
  }

  protected override setOpenParam(record: ItemRecord | null): void {
    if (!record) return;
    const [id] = record;
    const row = getItemCfgById(id);
    const model = getItemTipModelInfo(record);
    this.headImg.skin = getBgImgById(id);
    this.item.dataSource = record;
    this.nameTxt.text = getNameById(id);
    this.nameTxt.color = getColorById(id);
    this.numTxt.innerHTML = `拥有数量：${getPropCountById(id)}`;
    // Not every kind of row has needLevel, hence the test with "in"; without it the level counts
    // as 0 and its line stays empty.
    const level = row && "needLevel" in row ? row.needLevel : 0;
    this.levelTxt.innerHTML = level > 0 ? `使用等级：${level}` : "";
    this.setPositionImage(row && "desc" in row ? row.desc : "", getWaysOf(id), model !== null);
    if (model) this.showMode(model.showId, true, ShowMode.clothes);
  }

  /** Stacks description, ways and model, and makes the alert as high as them. */
  setPositionImage(desc: string, ways: readonly number[], hasModel = false): void {
    this.descTxt.innerHTML = desc;
    const { descPanel, getSourceImg, modelShowBox } = this;
    // The panel takes the text's height up to 500, so the text has to be set before it is
    // measured. A text 620 high gets a panel of 500, and everything below is placed by that.
    const height = (descPanel.height = Math.min(MOST_DESC, this.descTxt.contextHeight));
    const below = descPanel.y + height;
    const hasWays = ways.length > 0;
    getSourceImg.visible = this.sourceList.visible = hasWays;
    this.sourceList.array = ways.slice(0, MOST_WAYS);
    getSourceImg.y = below + 3;
    const belowHeading = getSourceImg.y + getSourceImg.height;
    // Their names end where the model begins.
    this.sourceList.y = belowHeading + 6;
    modelShowBox.visible = hasModel;
    modelShowBox.y = hasWays ? belowHeading + 120 : below + 26;
    // The end is measured from the lowest part shown. If the heading of the ways ends at 300, a
    // model box starts at 420 and the alert ends at 420 plus the box's height; without a model it
    // ends at 456.
    const end = hasWays ? belowHeading + (hasModel ? 120 : 156) : below + (hasModel ? 30 : 26);
    this.height = this.bgImage.height = end + (hasModel ? modelShowBox.height : 0);
    this.clickTxt.y = this.height + 50;
  }

  showMode(showId: number, isFloating: boolean, mode: number): void {
    // An endless tween doesn't finish by itself, so the old one has to stop before the same view
    // gets a new one.
    this.floating?.stop();
    const isPicture = mode === ShowMode.picture;
    this.modelShowImg.visible = isPicture;
    this.model.visible = !isPicture;
    const shown = isPicture ? this.modelShowImg : this.model;
    if (isPicture) this.modelShowImg.skin = PICTURE;
    else {
      this.setAvatar(showId);
      // Brings the avatar back to y = 400, since a stopped tween may have left it higher and the
      // new one takes its goal from the present y: 400 - 10 = 390.
      this.model.pos(...MODEL_PLACE);
      if (mode === ShowMode.aura) this.model.reset(0, 0, 0, 0, showId);
      else this.model.reset(showId);
    }
    if (!isFloating) return;
    this.floating = new Tween<{ y: number }>(shown)
      .to({ y: shown.y - FLOAT }, FLOAT_MS)
      .yoyo()
      .repeat(Number.POSITIVE_INFINITY)
      .start();
  }

  setAvatar(id: number): void {
    const row = ExteriorCfg.instance.getCfgById(id);
    // A row with scale 0.5 gives 0.5 * 0.6 = 0.3, and one with no scale or 0 gives 1. An id
    // without a row leaves the avatar's scale as it was.
    if (row) this.model.avatarScale = row.scale ? row.scale * SHRUNK : 1;
  }

  override onClosed(type?: string): void {
    this.floating?.stop();
    super.onClosed(type);
  }
}
