/*
 * Lays out the room dialog, which holds two pages in the same frame: a list of teams with a
 * refresh button, and a room with three seats. The two tabs stand for these pages, but the layout
 * hides neither box, so the code behind it must show one and hide the other. The seats come from
 * one helper and differ by name prefix and position.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { TeamListItem } from "../TeamListItem";
import { teamText } from "./teamParts";

/**
 * Builds one seat around the point (x, y), where the avatar box stands; the other parts are
 * offsets from it. For the centre seat at (350, 360) the platform runs from x 248 to 452 and the
 * add button from y 220 to 300. The type parameters and "as const" keep names such as centerAvatar
 * as literal types instead of widening them to string.
 */
const seat = <N extends "center" | "left" | "right", X extends number, Y extends number>(name: N, x: X, y: Y) =>
  [
    { type: "Image", skin: "team/img_zudui_tai.png", x: x - 102, y: y - 36, width: 204, height: 74 },
    { type: "Box", var: `${name}Avatar`, x, y, mouseEnabled: false },
    { ...teamText, var: `${name}NameTxt`, x: x - 120, y: y + 38, width: 240, align: "center", color: "#ffffff" },
    {
      ...teamText,
      var: `${name}FightTxt`,
      x: x - 120,
      y: y + 68,
      width: 240,
      align: "center",
      fontSize: 20,
      color: "#ffd592",
    },
    { ...jadeButton, var: `${name}Btn`, label: "踢出", x: x - 60, y: y + 100, width: 120, height: 50, labelSize: 20 },
    {
      type: "Button",
      var: `${name}AddBox`,
      skin: "team/btn_zudui_jia.png",
      stateNum: 1,
      x: x - 40,
      y: y - 140,
      width: 80,
      height: 80,
    },
  ] as const;
/**
 * Keys written after the spread replace those given here; both uses set their own y of 176.
 */
const halo = { type: "Button", stateNum: 1, y: 690, width: 72, height: 72 } as const;
/**
 * Shared by both tabs, which add their own var, label and x.
 */
const tab = { ...pageTab, y: 88, width: 196 } as const;

/**
 * In m_box1 the button and the two time texts take up the same area near the bottom, so showing
 * one calls for hiding the other.
 */
export class TeamCopyRoomAlertUI extends layout(BaseDialog, { width: 700, height: 960 }, [
  { ...dialogFrame, width: 700, height: 960 },
  { ...dialogTitle, text: "组队房间", x: 150, width: 400 },
  { ...dialogClose, x: 654, y: -12 },
  { ...tab, var: "roomsTab", label: "房间列表", x: 144 },
  { ...tab, var: "ownTab", label: "我的房间", x: 360 },
  {
    type: "Box",
    var: "m_box2",
    child: [
      {
        type: "List",
        var: "m_list",
        x: 24,
        y: 166,
        width: 653,
        height: 670,
        repeatX: 1,
        spaceY: 8,
        vScrollBarSkin: "",
        cell: TeamListItem,
      },
      { ...jadeButton, var: "m_btnRefresh", label: "刷新", x: 250, y: 854 },
    ],
  },
  {
    type: "Box",
    var: "m_box1",
    child: [
      ...seat("center", 350, 360),
      ...seat("left", 150, 540),
      ...seat("right", 550, 540),
      { ...halo, var: "btnMarriageBuff", skin: "team/btn_zudui_qingyuan.png", x: 40, y: 176 },
      { ...teamText, var: "txtMarriageBuff", x: 120, y: 196, width: 90 },
      { ...halo, var: "btnGuildBuff", skin: "team/btn_zudui_jiazu.png", x: 500, y: 176 },
      { ...teamText, var: "txtGuildBuff", x: 580, y: 196, width: 90 },
      { ...teamText, var: "timeDesTxt", text: "即将进入副本", x: 200, y: 830, width: 300, align: "center" },
      { ...teamText, var: "timeTxt", x: 200, y: 866, width: 300, align: "center", fontSize: 34, color: "#ffd592" },
      { ...goldButton, var: "btn", x: 250, y: 840 },
    ],
  },
]) {}
