/*
 * Lays out the card of a boss and names the fields its rows must have. The marks for selection,
 * following, revive time and lock are all separate parts over the same picture, so each can be
 * shown or hidden without touching the others.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * The width is that of the card, which centres a text without an x. Texts in smaller boxes
 * override it, as lvTex does with 80.
 */
const text = { type: "Text", width: 173, height: 26, align: "center", valign: "middle", fontSize: 20 } as const;
/**
 * Used for the two texts that stand out against the picture, csTxt and zhuanjie_num.
 */
const outline = { stroke: 3, strokeColor: "#0a1416" } as const;

/** A boss in a list of its layer, or the boss that stands for a layer. */
export class ChaoXueBossItemUI extends layout(ItemRender<BossOfLayer>, { width: 173, height: 157 }, [
  { type: "Image", skin: "zongzi/frame_zongzi_shouling.png", width: 173, height: 157 },
  { type: "Image", var: "iconImg", x: 34, y: 12, width: 105, height: 105 },
  {
    type: "Image",
    var: "selectedImg",
    skin: "zongzi/frame_zongzi_shoulingxz.png",
    width: 173,
    height: 157,
    visible: false,
  },
  { ...text, ...outline, var: "csTxt", x: 12, y: 8, width: 90, align: "left", bold: true, color: "#ffffff" },
  { ...text, var: "nameTxt", y: 122, color: "#ffd592" },
  { type: "Image", var: "lvImg", skin: "zongzi/img_zongzi_guogao.png", x: 96, y: 84, width: 66, height: 30 },
  {
    type: "Image",
    var: "zbImg",
    skin: "zongzi/img_zongzi_biaoqian.png",
    x: 6,
    y: 84,
    width: 80,
    height: 30,
    child: [{ ...text, var: "lvTex", width: 80, height: 30, fontSize: 18, color: "#ffffff" }],
  },
  { type: "Image", var: "gzImg", skin: "zongzi/icon_zongzi_guanzhu.png", x: 10, y: 36, width: 34, height: 34 },
  {
    type: "Image",
    var: "img_sj_bg",
    skin: "common/img_common_heidi.png",
    x: 14,
    y: 52,
    width: 145,
    height: 36,
    child: [{ ...text, var: "sjTxt", width: 145, height: 36, fontSize: 22, bold: true, color: "#ef432c" }],
  },
  {
    type: "Image",
    var: "grayImg",
    skin: "zongzi/img_zongzi_suo.png",
    width: 173,
    height: 157,
    child: [{ ...text, ...outline, var: "zhuanjie_num", y: 98, bold: true, color: "#ffd592" }],
  },
  { type: "Image", var: "imgMapType", x: 128, y: 6, width: 38, height: 38, mouseEnabled: false },
]) {}

/** What rows of bosses have in all tables that make layers. */
export interface BossOfLayer {
  /**
   * The map that holds the layer.
   */
  readonly mapId: number;
  /**
   * The layer, counted from 1 in the home table, where the panel subtracts 1 to get a list index.
   */
  readonly level: number;
  /**
   * The boss's number, by which its name is looked up.
   */
  readonly occ: number;
  /**
   * What a locked layer says. The home cells show it only while the player's era is too low.
   */
  readonly lockText: string;
}
