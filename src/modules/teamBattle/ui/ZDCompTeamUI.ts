/*
 * Lays out the narrow team panel that docks at the right edge, vertically centred, with a heading
 * and three ZDCompTeamPlayer entries.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { ZDCompTeamPlayer } from "../ZDCompTeamPlayer";

/**
 * An entry is 122 high, so those at 40, 167 and 293 end at 162, 289 and 415, just within the
 * panel's 420.
 */
export class ZDCompTeamUI extends layout(
  BaseView,
  { width: 120, height: 420, right: 0, centerY: 0, mouseThrough: true },
  [
    {
      type: "Image",
      var: "imgBg",
      skin: "zhujiemian/img_zhandou_heidi.png",
      width: 120,
      height: 420,
      sizeGrid: "12,40,12,40",
    },
    {
      type: "Text",
      text: "队伍",
      y: 4,
      width: 120,
      height: 30,
      align: "center",
      valign: "middle",
      font: "SimHei",
      fontSize: 24,
      color: "#ffd592",
    },
    { type: "Image", skin: "common/img_tips_fengexian.png", x: 8, y: 34, width: 104, height: 2 },
    { type: ZDCompTeamPlayer, var: "role1", y: 40 },
    { type: ZDCompTeamPlayer, var: "role2", y: 167 },
    { type: ZDCompTeamPlayer, var: "role3", y: 293 },
  ],
) {}
