/*
 * Lays out the mail box: a list in one column, a picture and text for when it is empty, and two
 * buttons for all mails at once.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { EmailItem } from "../EmailItem";

/**
 * A row of 112 and its gap of 10 take 122, so the list's 890 show seven rows and part of an
 * eighth. emptyBox lies over the list and starts hidden until the panel knows that there are no
 * mails.
 */
export class EmailViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "email/bg_youjian.jpg" },
  { type: "Text", var: "titleTxt", text: "邮件", bold: true },
  {
    type: "List",
    var: "itemPanel",
    x: 36,
    y: 124,
    width: 656,
    height: 890,
    repeatX: 1,
    spaceY: 10,
    vScrollBarSkin: "",
    cell: EmailItem,
  },
  {
    type: "Box",
    var: "emptyBox",
    x: 160,
    y: 430,
    width: 400,
    height: 220,
    visible: false,
    child: [
      { type: "Image", skin: "email/icon_youjian_yidu.png", x: 130, width: 140, height: 140, alpha: 0.7 },
      { type: "Text", text: "暂无邮件", y: 164, width: 400, align: "center", fontSize: 26, color: "#b8bfc9" },
    ],
  },
  { ...jadeButton, var: "deleteBtn", label: "一键删除", x: 134, y: 1040 },
  { ...goldButton, var: "getBtn", label: "一键领取", x: 386, y: 1040 },
]) {}
