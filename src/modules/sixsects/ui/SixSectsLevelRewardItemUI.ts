/*
 * Describes one row of a reward list as data: an HTML line, four item icons, a claim button with a
 * red dot, and two stamps. The class body is empty; each `var` names a part that the row's code
 * can fill.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * The number names the part and its index sets the place: 1 gives `reward1` at x 0, 4 gives
 * `reward4` at x 300.
 */
const REWARDS = [1, 2, 3, 4] as const;
/**
 * Both stamps share this place, which overlaps the button's, so they start hidden and would cover
 * it when shown.
 */
const stamp = { type: "Image", x: 420, y: 62, width: 120, height: 78, visible: false } as const;

/** What a number of sects at a level brings; by its number. */
export class SixSectsLevelRewardItemUI extends layout(ItemRender<number>, { width: 555, height: 164 }, [
  { type: "Image", skin: "common/img_zongzi_zhulibj.png", width: 555, height: 164 },
  { type: "HTMLDivElement", var: "htmlTxt", x: 20, y: 14, width: 520, height: 30, mouseEnabled: false },
  {
    type: "Box",
    var: "list",
    x: 20,
    y: 52,
    width: 390,
    height: 100,
    child: REWARDS.map(
      (place, i) => ({ type: BaseItem, var: `reward${place}`, x: i * 100, scaleX: 0.92, scaleY: 0.92 }) as const,
    ),
  },
  {
    ...goldButton,
    var: "rewardBtn",
    label: "领取",
    langCode: 188002,
    x: 408,
    y: 70,
    width: 136,
    height: 60,
    child: [{ ...redDot, var: "redDot", x: 116, y: -8, visible: true }],
  },
  { ...stamp, var: "imgGet", skin: "common/img_common_yilingqu.png" },
  { ...stamp, var: "imgIng", skin: "common/img_common_weidacheng.png" },
]) {}
