/*
 * Lays out a column of three picture buttons, each with a caption below that tells the bonus it
 * stands for.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * An x of 35 centres the 80 wide picture in the 150 wide column.
 */
const button = { type: "Image", x: 35, width: 80, height: 80, mouseEnabled: true } as const;
/**
 * As wide as the column, so centred text lines up with the button above it.
 */
const caption = {
  type: "Text",
  width: 150,
  align: "center",
  fontSize: 20,
  color: "#2be45c",
  stroke: 3,
  strokeColor: "#14100c",
} as const;

/**
 * Each pair is 136 below the last, and a caption sits 86 below its button: 136 + 86 = 222. The
 * texts are starting values until real bonuses are set.
 */
export class FactionCopyRBViewUI extends layout(BaseView, { width: 150, height: 410 }, [
  { ...button, var: "luxianBtn", skin: "faction/btn_xm_lx.png" },
  { ...caption, var: "luxianTxt", text: "攻击+10%", y: 86 },
  { ...button, var: "allComeOnBtn", skin: "faction/btn_xm_qygw.png", y: 136 },
  { ...caption, var: "allComeOnTxt", text: "伤害+0%", y: 222 },
  { ...button, var: "comeOnBtn", skin: "faction/icon_guwu.png", y: 272 },
  { ...caption, var: "comeOnTxt", text: "伤害+0%", y: 358 },
]) {}
