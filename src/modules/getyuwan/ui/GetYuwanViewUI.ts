/*
 * Lays out a 720 by 1280 view for receiving a partner: background, title, close control, a speech
 * bubble with two lines, one reward item and a gold button with a red dot. The class body is
 * empty, so the tree given to layout is all it adds to BaseView. Parts that carry a var are the
 * handles for code that fills them; timeNum, for one, starts without text.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { close } from "../../growthLine/ui/faceParts";
import { BaseItem } from "../../item/BaseItem";

/**
 * Spread first into both lines of the bubble, which then add their own text, place and size.
 * Starting at x 10, the 250 wide line ends at 260, inside the 270 wide picture.
 */
const saying = { type: "Text", width: 250, align: "center", bold: true, color: "#382b25" } as const;

export class GetYuwanViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bj_tongyong_2.png" },
  { type: "Image", skin: "shangyehua/bg_syh_dajibg.png", width: 720, height: 1280 },
  { type: "Text", var: "titleTxt", text: "领取伙伴", langCode: 445002, bold: true },
  close,
  {
    type: "Box",
    var: "boxSay",
    x: 420,
    y: 170,
    child: [
      { type: "Image", skin: "shangyehua/img_syh_liaotian.png", width: 270, height: 122 },
      { ...saying, text: "领取余婉", langCode: 445003, x: 10, y: 24, fontSize: 28 },
      { ...saying, text: "祝你纵横古墓", langCode: 445004, x: 10, y: 62, fontSize: 22 },
    ],
  },
  { type: "Image", skin: "shangyehua/img_syh_jianglikuang.png", x: 290, y: 838, width: 140, height: 140 },
  { type: BaseItem, var: "item1", x: 310, y: 858 },
  {
    type: "Text",
    var: "timeNum",
    y: 1000,
    width: 720,
    align: "center",
    fontSize: 34,
    bold: true,
    color: "#ffd592",
    stroke: 4,
    strokeColor: "#14100c",
  },
  {
    ...goldButton,
    var: "btn_get",
    label: "领取",
    langCode: 445001,
    x: 260,
    y: 1056,
    child: [{ ...redDot, var: "rpImg", x: 180, y: -6 }],
  },
]) {}
