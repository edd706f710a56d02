/*
 * Lays out a page of payment tiers: a banner with a figure or a large item, a row of tiers between
 * two arrows, the rewards of one tier and the buttons below. It holds places and names alone; the
 * classes built on it fill the `var` fields and choose what is visible.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { AvatarClip } from "../../widgets/AvatarClip";
import { CompPower } from "../../widgets/CompPower";
import { CustomList } from "../../widgets/CustomList";
import { PageStrip } from "../../widgets/PageStrip";
import type { PayTier } from "../PayEventModel";

/**
 * Base for the labels. It is spread first, so that keys after it win: `txt_rechage` ends up with
 * size 20 instead of 24.
 */
const text = { type: "Text", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * Outline that keeps letters readable on top of the banner picture.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The `sizeGrid` keeps 24 pixels at each edge unstretched, so the corners hold their shape at 660
 * by 132.
 */
const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * Centred on the row of tiers: 716 + 52 / 2 and 666 + 152 / 2 both give 742. Each arrow adds its
 * own `x`.
 */
const arrow = { type: "Image", mouseEnabled: true, y: 716, width: 40, height: 52 } as const;
/**
 * Both buttons get this same place, with `receivedImg` over it. Nothing here hides any of the
 * three, so the code that fills the page has to pick one.
 */
const button = { ...goldButton, x: 260, y: 1056 } as const;

/** A tier among all others. */
export class RechangeTatolTopUpItemUI extends layout(ItemRender<PayTier>, { width: 126, height: 145 }, [
  { type: "Image", var: "m_img_bg", skin: "shangyehua/btn_shangyehua_xfkh.png", width: 126, height: 145 },
  {
    type: "Image",
    var: "m_select_img",
    skin: "shangyehua/btn_shangyehua_xfkhxz.png",
    width: 126,
    height: 145,
    visible: false,
  },
  { type: BaseItem, var: "m_icon", x: 25, y: 12, scaleX: 0.76, scaleY: 0.76, mouseEnabled: false },
  { ...text, var: "txt_rechage", y: 106, width: 126, align: "center", fontSize: 20, bold: true, color: "#ffffff" },
  { ...redDot, var: "redDot", x: 100, y: -4 },
]) {}

/**
 * Later children cover earlier ones, so the frame has to follow `img_bg`. The list is 630 wide and
 * shows five tiers of 126. The six rewards stand 106 apart, from x 48 to 48 + 5 * 106 = 578.
 */
export class RechangeTatolTopUpUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "累计充值", bold: true },
  { type: PageStrip, var: "strip", x: 30, y: 132, width: 660 },
  { type: "Image", var: "img_bg", skin: "vip/bg_vip_stage.jpg", x: 36, y: 206, width: 648, height: 440 },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: 32,
    y: 202,
    width: 656,
    height: 448,
  },
  { ...text, ...onPicture, var: "nameTxt", x: 60, y: 222, width: 400, fontSize: 32, bold: true, color: "#ffd592" },
  { ...text, ...onPicture, var: "endTxt", x: 360, y: 226, width: 300, align: "right", fontSize: 22, color: "#2be45c" },
  { type: AvatarClip, var: "figure", x: 360, y: 590 },
  { type: BaseItem, var: "effectImg", x: 270, y: 320, scaleX: 1.8, scaleY: 1.8 },
  { type: CompPower, var: "jiageTxt", x: 330, y: 584 },
  { ...arrow, var: "lastBtn", skin: "common/btn_common_zuo.png", x: 2 },
  { type: CustomList<PayTier>, var: "itemPanel", x: 45, y: 666, width: 630, height: 152 },
  { ...arrow, var: "nextBtn", skin: "common/btn_common_you.png", x: 678 },
  { ...well, x: 30, y: 832, width: 660, height: 132 },
  ...([1, 2, 3, 4, 5, 6] as const).map(
    (place) => ({ type: BaseItem, var: `reward${place}`, x: 48 + (place - 1) * 106, y: 848 }) as const,
  ),
  { ...text, var: "totalTxt", y: 990, width: 720, align: "center", bold: true, color: "#ffd592" },
  { ...button, var: "qwcz_btn", label: "前往充值" },
  { ...button, var: "lqjl_btn", label: "领取", child: [{ ...redDot, var: "img_lq_rp", x: 182, y: -8, visible: true }] },
  {
    type: "Image",
    var: "receivedImg",
    skin: "common/img_common_yilingqu.png",
    x: 300,
    y: 1036,
    width: 120,
    height: 90,
  },
]) {}
