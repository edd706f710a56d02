/*
 * Lays out the page of the spirit beasts: five element buttons at the top, an avatar box with its
 * name plate in the middle, three small boxes in a row, and the power, attributes and growth step
 * at the bottom. The element buttons come from the page of the arrays, here at y 184. `conAvatar`
 * is empty and takes no mouse, so it is a place for a figure to be put in.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { GrowthStep } from "../../widgets/GrowthStep";
import { elementButton } from "./FivewalkGroupViewUI";
import { growthPage, outlined } from "./realmParts";

/**
 * There is no x, so the three boxes cover each other until they are placed. The children share
 * their names across the boxes and have to be looked up inside one of them. The item takes no
 * mouse, so a tap on it counts for the button, and `min` and `light` stay hidden until they are
 * switched on.
 */
const box = <I extends 1 | 2 | 3>(i: I) =>
  ({
    type: "Button",
    var: `box${i}` as `box${I}`,
    y: 650,
    width: 100,
    height: 100,
    child: [
      { type: BaseItem, name: "item", mouseEnabled: false, mouseThrough: true },
      {
        type: "Image",
        name: "min",
        skin: "common/img_common_weijihuo.png",
        x: 8,
        y: 34,
        width: 84,
        height: 34,
        visible: false,
      },
      {
        type: "Image",
        name: "light",
        skin: "common/frame_common_xianzhong.png",
        x: -4,
        y: -4,
        width: 108,
        height: 108,
        visible: false,
      },
      { ...redDot, name: "rp", x: 82, y: -8 },
    ],
  }) as const;

/**
 * `lvSignle` draws with pictures instead of a font: `sheet` gives the characters in the order of
 * their pictures in the skin, so its value may hold only the digits and `a`, which stands for the
 * eleventh picture. `lockImg` is centred on x 360 like the avatar box and listed after it, so it
 * is painted over the figure. `weapBtn` has a label style but no label here.
 */
export class FivewalkSkinViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ...growthPage("五行灵兽"),
  elementButton(1, 184),
  elementButton(2, 184),
  elementButton(3, 184),
  elementButton(4, 184),
  elementButton(5, 184),
  { type: "Box", var: "conAvatar", x: 360, y: 566, scaleX: 0.72, scaleY: 0.72, mouseEnabled: false },
  { ...namePlate, x: 195, y: 590 },
  { ...plateText, var: "txtRideName", x: 195, y: 590, width: 330 },
  { type: "FontClip", var: "lvSignle", skin: "wuxingyangcheng/num_wxyc_jie.png", sheet: "0123456789a", x: 40, y: 292 },
  {
    type: "Image",
    var: "lockImg",
    skin: "wuxingyangcheng/img_wxyc_suo.png",
    x: 320,
    y: 400,
    width: 80,
    height: 80,
  },
  { type: "Image", var: "minImg", skin: "common/img_common_weijihuo.png", x: 534, y: 590, width: 110, height: 48 },
  {
    type: "Button",
    var: "weapBtn",
    skin: "guixi/img_guixi_huanxing.png",
    stateNum: 1,
    x: 556,
    y: 520,
    width: 144,
    height: 48,
    labelSize: 24,
    labelColors: "#ffffff",
    labelStroke: 3,
    labelStrokeColor: "#000000",
  },
  {
    type: "Box",
    var: "skillBox",
    x: 614,
    y: 300,
    width: 84,
    height: 110,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "common/frame_common_skill.png", width: 84, height: 84 },
      { type: "Image", var: "skillImg", x: 5, y: 5, width: 74, height: 74 },
      { ...outlined, text: "庇佑", y: 82, width: 84, align: "center", fontSize: 20 },
    ],
  },
  box(1),
  box(2),
  box(3),
  { type: CompPower, var: "compSHenjia", centerX: 0, y: 762 },
  { ...actionFrame, y: 826, height: 304 },
  { type: AttrLines, var: "attrs", x: 40, y: 836 },
  { type: GrowthStep, var: "step", x: 260, y: 936 },
]) {}
