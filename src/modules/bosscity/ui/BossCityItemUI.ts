/*
 * Lays out one boss tile with its head, name, follow mark, status line and selection frame. Later
 * children are drawn over earlier ones, so the frame comes last and covers the whole tile once it
 * is made visible.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Has no width of its own; centring works because both texts are given the tile's full 130.
 */
const text = { type: "Text", align: "center", fontSize: 18, stroke: 3, strokeColor: "#0a1416" } as const;

export class BossCityItemUI extends layout(BaseView, { width: 130, height: 160, mouseEnabled: true }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 130, height: 160 },
  { type: "Image", var: "imgHead", x: 20, y: 8, width: 90, height: 90 },
  { type: "Image", var: "imgFollowing", skin: "zongzi/icon_zongzi_guanzhu.png", x: 94, y: 4, width: 32, height: 32 },
  { ...text, var: "txtName", y: 102, width: 130, bold: true, color: "#fff3d6" },
  {
    type: "Box",
    var: "goStatus",
    y: 128,
    width: 130,
    height: 26,
    child: [{ ...text, var: "txtStatus", text: "已刷新", width: 130, color: "#2be45c" }],
  },
  {
    type: "Image",
    var: "selectBox",
    skin: "bosscity/img_bosscity_xuanzhong.png",
    width: 130,
    height: 160,
    visible: false,
  },
]) {}
