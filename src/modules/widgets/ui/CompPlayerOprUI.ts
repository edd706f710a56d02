/*
 * Lays out the card shown for another player: head, name, online state, power, level and guild,
 * with a row of buttons beneath. The line for a player of another server group lies in the area of
 * infoBox and starts hidden, so a screen that shows it has to deal with infoBox too.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../CompHead";

/**
 * Spread first in each entry, so that what follows can override it, as the green colour of
 * txtOnline does.
 */
const line = { type: "Text", fontSize: 22, color: "#b8bfc9" } as const;
/**
 * Spread after goldButton and jadeButton, so that this size and label size win over whatever those
 * parts set.
 */
const button = { width: 150, height: 56, labelSize: 24 } as const;

export class CompPlayerOprUI extends layout(BaseView, { width: 560, height: 250, mouseEnabled: true }, [
  {
    type: "Image",
    skin: "common/tips_common_bg2.png",
    sizeGrid: "60,60,60,60",
    width: 560,
    height: 250,
  },
  { type: CompHead, var: "compHead", x: 28, y: 28 },
  { type: "Image", var: "imgOcc", skin: "common/icon_lt_nan.png", x: 164, y: 30, width: 30, height: 30 },
  { type: "Text", var: "txtName", x: 202, y: 30, fontSize: 26, bold: true, color: "#fff3d6" },
  { ...line, var: "txtOnline", x: 440, y: 32, width: 92, align: "right", color: "#2be45e" },
  {
    type: "Image",
    var: "tdImg",
    skin: "common/icon_lt_tuandui.png",
    x: 404,
    y: 28,
    width: 34,
    height: 34,
    visible: false,
  },
  {
    type: "Box",
    var: "infoBox",
    x: 164,
    y: 68,
    child: [
      { type: "Image", var: "prefixClipPower", skin: "common/txt_common_zl.png", width: 62, height: 32 },
      {
        type: "FontClip",
        var: "clipPower",
        skin: "common/num_common_zl.png",
        sheet: ".1234567890百千万亿古戈尔",
        x: 70,
        y: 2,
        scaleX: 0.66,
        scaleY: 0.66,
      },
      { ...line, var: "txtLvl", y: 40 },
      { ...line, var: "txtGuild", y: 72 },
    ],
  },
  { ...line, var: "crossTxt", text: "来自其他跨服分区的玩家", x: 164, y: 90, visible: false },
  {
    type: "HBox",
    var: "hBoxBtn",
    x: 164,
    y: 176,
    space: 24,
    child: [
      { ...goldButton, ...button, var: "btnShowInfo", label: "查看信息" },
      { ...jadeButton, ...button, var: "btnBlacklist", label: "黑名单" },
      { ...jadeButton, ...button, var: "btnJoinTeam", label: "加入队伍" },
    ],
  },
]) {}
