/*
 * Lays out a page with two tabs, a shop button and two panels that fill the same place. The first
 * tab starts selected and the second panel starts hidden, so the two agree before any click.
 * Whoever switches tabs has to show one panel and hide the other.
 */
import { layout } from "../../../engine/layout/layout";
import { pageTab, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { RadioTabGroup } from "../../widgets/RadioTabGroup";
import { JuanceQiwenPanel } from "../JuanceQiwenPanel";
import { JuanceYishiPanel } from "../JuanceYishiPanel";

/**
 * The dots follow the tabs: the second tab stands 163 to the right of the first, and so does its
 * dot, 166 + 163 = 329. Move them together.
 */
export class VaultLogsJuanceViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "奇闻", langCode: 1065001, bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  {
    type: RadioTabGroup,
    var: "cbox_1",
    name: "cbox",
    x: 30,
    y: 132,
    width: 330,
    height: 58,
    child: [
      { ...pageTab, name: "cbox_0", label: "奇闻", selected: true },
      { ...pageTab, name: "cbox_1", label: "异事", x: 163 },
    ],
  },
  { ...redDot, var: "redpot_qiwen", x: 166, y: 124 },
  { ...redDot, var: "redpot_yishi", x: 329, y: 124 },
  {
    type: "Button",
    var: "btnShop",
    skin: "lanyuan/btn_vq_shangdian.png",
    stateNum: 1,
    x: 612,
    y: 120,
    width: 76,
    height: 76,
  },
  { ...redDot, var: "dotShop", x: 672, y: 114 },
  { type: JuanceQiwenPanel, var: "view_qiwen", x: 30, y: 212 },
  { type: JuanceYishiPanel, var: "view_yishi", x: 30, y: 212, visible: false },
]) {}
