/*
 * Lays out the store page, with the level strip on top, a line with a note and the entry to the
 * ticket shop, and the offers in a scrolling grid.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CommonVip } from "../CommonVip";
import { NOTHING_CHARGED } from "../localStore";
import { RechargeItem } from "../RechargeItem";

/**
 * The ground is 660 wide and the list 628, which leaves 16 on either side. Two cells of 308 and
 * the space of 12 between them fill the 628 exactly, so a change to one width affects the others.
 */
const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", height: 34, valign: "middle", fontSize: 22 } as const;

/** The store: how far the next level is, and the offers. */
export class RechargeViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "充值", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { type: CommonVip, var: "vipCom", x: 30, y: 136 },
  { ...text, text: NOTHING_CHARGED, x: 36, y: 264, color: "#2be45c" },
  {
    ...text,
    var: "ticketTxt",
    text: "金券商城",
    x: 550,
    y: 264,
    width: 134,
    align: "right",
    color: "#ffd592",
    underline: true,
    mouseEnabled: true,
  },
  { ...ground, x: 30, y: 310, width: 660, height: 906 },
  {
    type: "List",
    var: "list",
    x: 46,
    y: 330,
    width: 628,
    height: 868,
    repeatX: 2,
    spaceX: 12,
    spaceY: 14,
    vScrollBarSkin: "",
    cell: RechargeItem,
  },
]) {}
