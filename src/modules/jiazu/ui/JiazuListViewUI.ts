/*
 * Lays out the page for players looking for a guild: a scrolling list of guilds, a tick that also
 * shows full ones, and buttons to create a guild or to apply to many at once.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { JiazuJiazuRankItem } from "../JiazuJiazuRankItem";
import { label, nobody, tick } from "./guildParts";

/**
 * The box for an empty list starts hidden and lies over the list, so code must show it once no
 * rows come. Rows are 116 px high with 4 px between them, so 820 px hold six whole rows.
 */
export class JiazuListViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { type: "Text", var: "titleTxt", text: "加入帮会", bold: true },
  { ...label, text: "结伴而行，方能走得更深", x: 40, y: 128, width: 400, fontSize: 22 },
  { ...tick, var: "cb_sel", label: "显示已满帮会", x: 486, y: 124, labelSize: 22 },
  {
    type: "List",
    var: "list_content",
    x: 40,
    y: 170,
    width: 640,
    height: 820,
    repeatX: 1,
    spaceY: 4,
    vScrollBarSkin: "",
    cell: JiazuJiazuRankItem,
  },
  {
    type: "Box",
    var: "box_nojiazu",
    x: 160,
    y: 440,
    width: 400,
    height: 190,
    visible: false,
    child: nobody("还没有帮会，来创建第一个吧"),
  },
  { ...jadeButton, var: "btn_create", label: "创建帮会", x: 130, y: 1030, width: 210 },
  { ...goldButton, var: "btn_shenqing", label: "一键申请", x: 380, y: 1030, width: 210 },
]) {}
