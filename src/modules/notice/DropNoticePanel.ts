/*
 * Draws a single 400 by 42 line for a gained item: a grey label, the item's picture, then its name
 * and count in the colour of its quality. The constructor places the fixed parts once, and setItem
 * then changes only the picture and the text, so one panel can be used for item after item. Null
 * clears the line.
 */
import { Sprite } from "../../engine/display/Sprite";
import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import { getColorByQuality } from "../common/colours";
import { getItemTypeById, runeBaseOf } from "../common/itemIds";
import { getIconById, getItemQualityById, getNameById } from "../common/items";
import { ItemRuneCfg } from "../config/ItemRuneCfg";
import type { ItemRecord } from "../player/messages";

const WIDTH = 400;
const HEIGHT = 42;
const ICON = 40;
/** Beast gear is announced by its own feature. */
const SILENT_TYPE = 8;
const RUNE = 7;

/** One gain on a line: what it is, its picture and how many. */
export class DropNoticePanel extends Sprite {
  private readonly icon = new Image();
  private readonly text = new Text();

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    const ground = new Image();
    ground.skin = "common_sg/txtbg_common_tipsbg.png";
    ground.sizeGrid = "10,90,10,90";
    ground.size(WIDTH, HEIGHT);
    const label = new Text();
    label.text = "获得 ";
    label.color = "#b8b8b8";
    label.pos(90, 7).size(60, 24);
    // The picture is centred in the line's height: (42 - 40) / 2 leaves 1 pixel above and below.
    this.icon.pos(150, (HEIGHT - ICON) / 2).size(ICON, ICON);
    this.text.pos(190, 7).height = 24;
    this.addChildren(ground, label, this.icon, this.text);
  }

  setItem(item: ItemRecord | null): void {
    if (!item) {
      this.setTxt("", "#ffffff");
      this.icon.skin = "";
      return;
    }
    const [id, count] = item;
    const colour = getColorByQuality(getItemQualityById(id));
    if (getItemTypeById(id) === SILENT_TYPE) {
      this.text.color = colour;
      return;
    }
    this.setTxt(` ${getNameById(id)}x${count}`, colour);
    this.icon.skin = pictureOf(id);
  }

  setTxt(text: string, color: string): void {
    this.text.text = text;
    this.text.color = color;
  }
}

/** Runes have small pictures of their own for these lines. */
function pictureOf(id: number): string {
  // The type decides the source: runes look up their own picture through their base id, the rest
  // use the usual item icon. A rune without a row or an icon gives an empty skin.
  if (getItemTypeById(id) !== RUNE) return getIconById(id);
  const icon = ItemRuneCfg.instance.getCfgById(runeBaseOf(id))?.icon;
  return icon ? `assets/icon/item/${icon}.png` : "";
}
