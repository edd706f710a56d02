/*
 * Lays out one level row of the map as a tile: a picture of the place, a name bar along its bottom
 * edge, a reward icon and a mark for completion. The name bar and the icon each take the mouse, so
 * a click on one can be told from a click on the other.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

const text = { type: "Text", stroke: 3, strokeColor: "#0a1416", bold: true } as const;

/**
 * The box goIcon holds the icon, its background and the red dot, so hiding the box hides all
 * three. The mark imgComplete starts visible, so the renderer has to set it for each row, also
 * because lists reuse their cells.
 */
export class VaultLogsMapItemUI extends layout(
  ItemRender<RowOf<"scene_copy_lanyuanchuangguan">>,
  { width: 326, height: 194 },
  [
    { type: "Image", var: "img_place", width: 326, height: 194 },
    {
      type: "Image",
      var: "img_namebg",
      skin: "lanyuan/img_dt_guanqiamcbg.png",
      y: 126,
      width: 326,
      height: 68,
      mouseEnabled: true,
    },
    { ...text, var: "lb_layer", x: 16, y: 146, width: 52, align: "center", fontSize: 24, color: "#ffd592" },
    { ...text, var: "lb_name", x: 78, y: 144, width: 180, fontSize: 26, color: "#ffffff" },
    {
      type: "Box",
      var: "goIcon",
      x: 226,
      y: 16,
      width: 84,
      height: 84,
      child: [
        { type: "Image", var: "img_iconbg", skin: "lanyuan/img_dt_jianglibg.png", width: 84, height: 84 },
        {
          type: "Image",
          var: "img_icon",
          skin: "lanyuan/img_dt_baoxiang.png",
          x: 6,
          y: 6,
          width: 72,
          height: 72,
          mouseEnabled: true,
          guideCompId: 11102,
        },
        { ...redDot, var: "reddot", x: 66, y: -8 },
      ],
    },
    { type: "Image", var: "imgComplete", skin: "common/icon_common_gou.png", x: 270, y: 138, width: 44, height: 44 },
  ],
) {}
