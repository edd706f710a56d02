/*
 * Lays out the dialog that sells a single item: picture, enlarged item, two lines of text, the
 * button with its discount mark, and the remaining time.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityDialog } from "../../common/BaseActivityDialog";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";

/**
 * Shared by the three texts. From 40 over a width of 629 the middle is 354.5, half of the dialog's
 * 709. What follows the spread wins, so m_endTime has size 20 and not 24.
 */
const text = { type: "Text", x: 40, width: 629, align: "center", fontSize: 24 } as const;

/**
 * imgGot lies on the spot of buyBtn, at 490 against 488, so whoever shows one has to hide the
 * other.
 */
export class ActivityCizhouCollecionPayUI extends layout(BaseActivityDialog, { width: 709, height: 611 }, [
  { ...dialogFrame, width: 709, height: 611 },
  { ...dialogTitle, text: "一元珍藏", x: 154, width: 400 },
  { ...dialogClose, x: 663, y: -12 },
  { type: "Image", var: "adimg", skin: "cizhou/img_zhencang.png", x: 34, y: 88, width: 640, height: 280 },
  {
    type: "Box",
    var: "modelShowBox",
    x: 270,
    y: 134,
    width: 170,
    height: 170,
    child: [{ type: BaseItem, var: "item", scaleX: 1.7, scaleY: 1.7 }],
  },
  { ...text, var: "txtDesc", y: 384, height: 60, wordWrap: true, leading: 6, color: "#fbe6b4" },
  { ...text, var: "txtDesc1", y: 446, bold: true, color: "#ffd592" },
  {
    ...goldButton,
    var: "buyBtn",
    label: "1元购买",
    x: 254,
    y: 488,
    child: [
      { type: "Image", var: "imgDiscount", skin: "cizhou/img_zhekou.png", x: 158, y: -22, width: 70, height: 44 },
    ],
  },
  { type: "Image", var: "imgGot", skin: "common/txt_common_ygm.png", x: 294, y: 490, width: 120, height: 60 },
  { ...text, var: "m_endTime", y: 566, fontSize: 20, color: "#2be45c" },
  { ...dialogHint, x: 154, y: 628, width: 400 },
]) {}
