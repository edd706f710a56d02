/*
 * Lays out the gauntlet page: the figure in the middle, three jewel slots on either side, and
 * below them the power, the dragon's skill, the summed attributes and the raise button. Numbered
 * parts such as stoneGrid1 to stoneGrid6 are made from SLOTS, and the panel finds them again by
 * the same names, so a renamed prefix must change in both places. The class has no behaviour of
 * its own.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { SkillIcon } from "../../skill/SkillIcon";
import { CompPower } from "../../widgets/CompPower";

/**
 * The literal type lets names such as stoneIcon1 be known to the type checker, which a plain
 * number array would not.
 */
const SLOTS = [1, 2, 3, 4, 5, 6] as const;
/**
 * Ignores the mouse, so a label inside a slot or on the wear button doesn't take the click meant
 * for its parent.
 */
const small = { type: "Text", bold: true, stroke: 3, strokeColor: "#0a1416", mouseEnabled: false } as const;
/**
 * Both arrows share height and size and differ in picture and x; 160 and 504 with a width of 56
 * put them evenly around the middle, 360.
 */
const arrow = { type: "Image", y: 380, width: 56, height: 70, mouseEnabled: true } as const;

/**
 * The close button belongs to the visit to another player's gauntlet; on the player's own page the
 * panel hides it.
 */
export class GlovesViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "guixi/bg_guixi.jpg" },
  { type: "Text", var: "titleTxt", text: "鬼玺神戒", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56, mouseEnabled: true },
  { type: "Box", var: "goModel", x: 360, y: 560, mouseEnabled: false },
  { ...small, var: "txtRideName", y: 122, width: 720, align: "center", fontSize: 30, color: "#ffd592" },
  { type: "Text", var: "lvSignle", x: 24, y: 120, width: 120, font: "font_title", fontSize: 40 },
  { ...small, var: "txtTarget", y: 164, width: 720, align: "center", fontSize: 22, color: "#2be45c" },
  { ...arrow, var: "btnLast", skin: "common/btn_common_zuo.png", x: 160 },
  { ...arrow, var: "btnext", skin: "common/btn_common_you.png", x: 504 },
  ...SLOTS.flatMap((i) => {
    // Slots 1 to 3 go down the left side and 4 to 6 down the right. Slot 5 gets x 580 and y 210 +
    // 1 * 134 = 344. The step of 134 leaves 34 under each 100 high grid, where the level text sits
    // at y 102.
    const [x, y] = [i <= 3 ? 40 : 580, 210 + ((i - 1) % 3) * 134];
    return [
      {
        type: "Image",
        var: `stoneGrid${i}`,
        skin: "guixi/img_guixi_kong.png",
        x,
        y,
        width: 100,
        height: 100,
        mouseEnabled: true,
        child: [
          { type: "Image", var: `stoneIcon${i}`, x: 12, y: 12, width: 76, height: 76 },
          { ...small, var: `stone${i}`, y: 102, width: 100, align: "center", fontSize: 20, color: "#ffffff" },
          { ...redDot, var: `rp${i}`, x: 82, y: -8 },
        ],
      } as const,
    ];
  }),
  {
    type: "Image",
    var: "selectImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    width: 110,
    height: 110,
    mouseEnabled: false,
  },
  {
    type: "Image",
    var: "btnWear",
    skin: "guixi/img_guixi_longhunhuanxing.png",
    x: 270,
    y: 584,
    width: 180,
    height: 60,
    mouseEnabled: true,
    child: [{ ...small, var: "wearTex", y: 16, width: 180, align: "center", fontSize: 24, color: "#fff3d6" }],
  },
  { type: CompPower, var: "compPower", centerX: 0, y: 660 },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 726,
    width: 672,
    height: 124,
  },
  { type: SkillIcon, var: "skillIcon", x: 40, y: 738, scaleX: 0.95, scaleY: 0.95 },
  { ...small, var: "skillNameTxt", x: 158, y: 744, fontSize: 24, color: "#ffd592" },
  { type: "HTMLDivElement", var: "skillDescTxt", x: 158, y: 782, width: 520, height: 56, mouseEnabled: false },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 858,
    width: 672,
    height: 186,
  },
  ...SLOTS.flatMap((i) => {
    // Two rows of three: slot 5 gets x 52 + 1 * 212 = 264 and y 872 + 34 = 906. The last value
    // starts at 548 and ends at 678, within the frame's right edge at 696.
    const [x, y] = [52 + ((i - 1) % 3) * 212, 872 + Math.floor((i - 1) / 3) * 34];
    return [
      { type: "Text", var: `attrName${i}`, x, y, width: 70, fontSize: 22, color: "#b8bfc9" },
      { type: "Text", var: `attrValue${i}`, x: x + 72, y, width: 130, fontSize: 22, color: "#ffffff" },
    ] as const;
  }),
  { type: "HTMLDivElement", var: "stoneSkillDescTxt", x: 52, y: 946, width: 616, height: 56, mouseEnabled: false },
  { type: "HTMLDivElement", var: "stoneRateTxt", x: 52, y: 1006, width: 616, height: 30, mouseEnabled: false },
  {
    type: "Box",
    var: "matBox",
    x: 270,
    y: 1052,
    child: [
      { type: "Image", var: "matImg", width: 36, height: 36 },
      { type: "Text", var: "matTxt", x: 44, y: 5, width: 200, fontSize: 22 },
    ],
  },
  { ...goldButton, var: "inlayBtn", label: "升级", x: 260, y: 1092 },
]) {}
