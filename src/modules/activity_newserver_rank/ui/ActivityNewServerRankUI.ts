/*
 * Lays out the ranking page from top to bottom: the picture with the model and the conditions of
 * the first place, the list of places, then the player's own rank beside the button.
 * ActivityNewServerRank reaches the parts that have a var; the others keep the text and skin given
 * here. The styles build on one another, and whatever a part sets after a spread wins.
 */
import { layout } from "../../../engine/layout/layout";
import type { CrossPlace } from "../../activity_cizhou/ui/CrossRankItemUI";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { bannerFrame } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";

/**
 * The countdown texts, for example, start from fontSize 22 here and set their own 20.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The order matters: fontSize 24 and the gold colour replace 22 and the grey only because they
 * follow the spread of text.
 */
const heading = { ...text, ...onPicture, fontSize: 24, bold: true, color: "#ffd592" } as const;
/**
 * These are HTML parts because the page writes coloured spans into them through innerHTML. Each is
 * 30 high, and the pairs stand 30 apart, at 282 and 312 and at 402 and 432, so the lines meet
 * without overlapping.
 */
const condition = { type: "HTMLDivElement", x: 372, width: 310, height: 30, mouseEnabled: false } as const;

/** Praises what the first place of the running sprint wins, above all its places. */
export class ActivityNewServerRankUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", skin: "sprint_rank/bg_chongbang.png", x: 30, y: 136, width: 660, height: 400 },
  { ...bannerFrame, height: 408 },
  { type: "Box", var: "modelBox" },
  { ...heading, text: "榜首", x: 54, y: 150 },
  { ...heading, var: "oneNameText", x: 112, y: 150, width: 230, color: "#ffffff" },
  { ...text, ...onPicture, var: "activityText1", text: "活动倒计时：", x: 54, y: 184, width: 250, fontSize: 20 },
  { ...text, ...onPicture, var: "activityText", x: 166, y: 184, width: 180, fontSize: 20, color: "#2be45c" },
  { type: "Image", var: "imgBanner", x: 366, y: 148, width: 250, height: 56 },
  { type: "Image", var: "helpBtn", skin: "common/btn_common_wenhao.png", x: 632, y: 148, width: 44, height: 44 },
  { ...text, ...onPicture, var: "txt_tiaojian", x: 372, y: 208, width: 310, fontSize: 20 },
  { ...heading, text: "榜首条件", x: 372, y: 246 },
  { ...condition, var: "hd_ranklv", y: 282 },
  { ...condition, var: "hd_extra", y: 312 },
  { ...heading, text: "榜首称号", x: 372, y: 352 },
  { type: "Image", var: "imgTitle", x: 490, y: 344, width: 180, height: 54 },
  { ...condition, var: "hd_xiaoguo1", y: 402 },
  { ...condition, var: "hd_xiaoguo2", y: 432 },
  { ...jadeButton, var: "wayBtn", label: "冲榜秘诀", x: 490, y: 462, width: 186, height: 62 },
  { type: CustomList<CrossPlace>, var: "list_content", x: 30, y: 550, width: 660, height: 500 },
  { ...text, text: "我的排名", x: 46, y: 1062 },
  { ...heading, var: "rankingText", x: 140, y: 1062, width: 200 },
  { ...text, var: "img_pingfen", text: "我的战力", x: 46, y: 1098 },
  { ...heading, var: "myDamageTxt", x: 140, y: 1098, width: 200, color: "#ffffff" },
  { ...goldButton, var: "goBtn", label: "前往冲榜", x: 490, y: 1060, height: 68 },
]) {}
