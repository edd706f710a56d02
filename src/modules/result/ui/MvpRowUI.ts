/*
 * Lays out one player's row in the MVP list: head, name, a bar for the share with its text beside
 * it, and a badge that is hidden at first.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { MvpShare } from "../MvpRow";

/** How wide the bar is of who has done everything alone. */
export const WHOLE_BAR = 350;

/**
 * Shared by the empty bar and the filled one, so that they cover each other exactly; the filled
 * one comes later in the list and is drawn on top.
 */
const bar = { type: "Image", x: 130, y: 66, height: 20 } as const;

/**
 * Whoever fills a row sets the width of proImg as a part of WHOLE_BAR: half of the damage makes
 * 175. The full bar ends at 480, just before proTex at 492.
 */
export class MvpRowUI extends layout(ItemRender<MvpShare>, { width: 600, height: 122 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 600, height: 122 },
  { type: CompHead, var: "headCom", x: 14, y: 6 },
  { type: "Text", var: "nameTex", x: 130, y: 26, fontSize: 24, color: "#ffffff" },
  { ...bar, skin: "common/pro_common_jindubg.png", sizeGrid: "8,12,8,12", width: WHOLE_BAR },
  { ...bar, var: "proImg", skin: "common/pro_common_jindu.png", sizeGrid: "8,12,8,12", width: WHOLE_BAR },
  { type: "Text", var: "proTex", x: 492, y: 62, fontSize: 24, color: "#ffd592" },
  {
    type: "Image",
    var: "mvpImg",
    skin: "zongzi/img_zongzi_MVP.png",
    x: 486,
    y: 14,
    width: 96,
    height: 44,
    visible: false,
  },
]) {}
