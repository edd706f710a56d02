/*
 * Lays out one person in the lists of seekers and proposals, and defines the data such a row
 * takes. Portrait, name and power stand on the left, up to four tags run below, and two buttons
 * stand on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { MarriagePublishItem1 } from "../MarriagePublishItem1";
import type { PoolEntry, ShowRow } from "../messages";

/** Somebody who looks for a partner, with his tags; or, without any, who has proposed to the player. */
export interface Seeker {
  /**
   * 1 for somebody from the published list, 2 for somebody who proposed; the latter comes with
   * empty tags.
   */
  readonly type: 1 | 2;
  readonly row: ShowRow | null;
  readonly tags: PoolEntry[2];
}

const [WIDTH, HEIGHT] = [620, 150];
const text = { type: "Text", x: 124, fontSize: 22, color: "#b8bfc9" } as const;
const act = { x: 484, width: 120, height: 54, labelSize: 22 } as const;
/**
 * The tags stand 112 apart, from 136 to 136 + 3 * 112 = 472.
 */
const tag = { type: MarriagePublishItem1, y: 98 } as const;

/**
 * The four buttons fill two places: proposing and accepting share y 18, the token proposal and
 * declining share y 78. Showing both pairs would stack them, so one pair must be hidden.
 */
export class MarriageLogItemUI extends layout(ItemRender<Seeker>, { width: WIDTH, height: HEIGHT }, [
  {
    type: "Image",
    skin: "qingyuan/img_qingyuan_dikuang.png",
    sizeGrid: "40,40,40,40",
    width: WIDTH,
    height: HEIGHT - 2,
  },
  { type: "Image", var: "headiconImg", x: 18, y: 24, width: 98, height: 98 },
  { type: "Image", skin: "common/icon_common_headquality.png", x: 12, y: 18, width: 110, height: 110 },
  { ...text, var: "nameTxt", x: 136, y: 22, fontSize: 26, bold: true, color: "#fff3d6" },
  { ...text, var: "fightTxt", x: 136, y: 60, color: "#ffd592" },
  { ...text, var: "factionTxt", x: 340, y: 60, visible: false },
  { type: "Box", visible: false, child: [{ ...text, var: "stateText", text: "-" }] },
  { ...tag, var: "impressionItem1", x: 136 },
  { ...tag, var: "impressionItem2", x: 248 },
  { ...tag, var: "impressionItem3", x: 360 },
  { ...tag, var: "impressionItem4", x: 472 },
  { ...jadeButton, ...act, var: "applyBtn", label: "提亲", y: 18 },
  { ...goldButton, ...act, var: "forceApplyBtn", label: "信物提亲", y: 78 },
  { ...jadeButton, ...act, var: "refuseImg", label: "婉拒", y: 78 },
  { ...goldButton, ...act, var: "agreeImg", label: "应允", y: 18 },
]) {}
