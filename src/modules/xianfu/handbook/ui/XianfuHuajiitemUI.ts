/*
 * Lays out a 328 by 200 list cell whose data is a pair of id and level. The picture, the name and
 * the level are the ground state; over them lie parts for an entry that is locked, can be
 * activated, has reached its top level or is selected. Those four start hidden, and the code that
 * renders the cell has to switch them on and off to match its data.
 */
import { layout } from "../../../../engine/layout/layout";
import { redDot } from "../../../common/ui/panelParts";
import { ItemRender } from "../../../core/ItemRender";

/**
 * Centres by default; levelText overrides this with "right" to keep its end at 292 however long
 * the text is.
 */
const text = { type: "Text", bold: true, align: "center", stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Spread into the state parts, so that a cell without data shows neither a lock nor a frame.
 */
const hidden = { visible: false } as const;

/**
 * isExit is the box with the veil, the lock and the words 未激活, so it is to be shown for an entry
 * that is not active. The icon is anchored at its middle: 164, 88 is its centre, and it covers x
 * 69 to 259. frameImg starts at -4 and is 8 larger both ways, which lets it stand out by 4 on each
 * side.
 */
export class XianfuHuajiitemUI extends layout(
  ItemRender<readonly [id: number, level: number]>,
  { width: 328, height: 200 },
  [
    { type: "Image", var: "img_bg", skin: "pankou/img_pk_difang01.png", width: 328, height: 200 },
    { type: "Image", var: "icon", x: 164, y: 88, width: 190, height: 170, anchorX: 0.5, anchorY: 0.5 },
    { type: "Image", var: "bgQuality", skin: "pankou/img_huaji_mingcheng1.png", x: 44, y: 152, width: 240, height: 42 },
    { ...text, var: "nameText", text: "鬼面具鬼面", x: 44, y: 160, width: 240, fontSize: 22, color: "#ffffff" },
    { ...text, var: "levelText", x: 176, y: 12, width: 116, fontSize: 18, align: "right", color: "#ffe9b8" },
    {
      type: "Box",
      var: "isExit",
      width: 328,
      height: 200,
      ...hidden,
      child: [
        { type: "Image", skin: "pankou/img_huaji_zhezhao.png", width: 328, height: 200 },
        { type: "Image", skin: "item/icon_common_suo.png", x: 138, y: 42, width: 52, height: 60 },
        { ...text, text: "未激活", y: 108, width: 328, fontSize: 24, color: "#b8bfc9" },
      ],
    },
    {
      type: "Box",
      var: "activeTxt",
      width: 328,
      height: 200,
      ...hidden,
      child: [
        { type: "Image", skin: "common/icon_common_yellowsuokai.png", x: 138, y: 38, width: 52, height: 60 },
        { ...text, text: "可激活", y: 108, width: 328, fontSize: 24, color: "#ffe28a" },
      ],
    },
    {
      type: "Image",
      var: "maxLvImg",
      skin: "common/img_common_yimanji.png",
      x: 8,
      y: 8,
      width: 104,
      height: 60,
      ...hidden,
    },
    {
      type: "Image",
      var: "frameImg",
      skin: "common/frame_common_xianzhong.png",
      sizeGrid: "30,30,30,30",
      x: -4,
      y: -4,
      width: 336,
      height: 208,
      ...hidden,
    },
    { ...redDot, var: "redDot", x: 296, y: 4 },
  ],
) {}
