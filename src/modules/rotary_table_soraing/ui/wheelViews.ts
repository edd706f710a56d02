/*
 * Declares the bare views of the treasure wheels: the page, a ranking entry and two dialogs. They
 * carry layout only; data and behaviour have to come from the classes that extend or use them. The
 * page takes the shared wheel parts and adds an empty box, which ends at y 790, just above the
 * points row that starts at 796.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { ClaimList } from "../../widgets/ClaimList";
import { RecordLines } from "../../widgets/RecordLines";
import { text, wheelPage } from "./parts";

/** Prizes are added by each wheel, in a shape of its own. */
export class RotaryViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  ...wheelPage,
  { type: "Box", var: "prizesBox", y: 180, width: 720, height: 610 },
]) {}

/**
 * Both rewards of a ranking entry share this size and height; only their x differs.
 */
const reward = { type: BaseItem, y: 64, scaleX: 0.66, scaleY: 0.66 } as const;

/** Who leads the ranking of points, and what his place brings. */
export class RotaryTableItemUI extends layout(BaseView, { width: 150, height: 172 }, [
  { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 150, height: 172 },
  { type: "Image", var: "rankImg", x: 47, y: 6, width: 56, height: 56 },
  { ...text, var: "txtRank", y: 20, width: 150 },
  { ...reward, var: "reward1", x: 6 },
  { ...reward, var: "reward2", x: 78 },
  { ...text, var: "playername", y: 138, width: 150, fontSize: 20, color: "#ffd592" },
]) {}

/**
 * Title and hint are centred by hand: (680 - 400) / 2 gives x 140. The hint at y 880 lies 20 below
 * the frame, so a new size means new numbers here too.
 */
export class RotaryTableRewardRankAlertUI extends layout(BaseDialog, { width: 680, height: 860 }, [
  { ...dialogFrame, width: 680, height: 860 },
  { ...dialogTitle, text: "积分奖励", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { ...text, var: "tipTxt", x: 40, y: 84, width: 600, color: "#ffd592" },
  { type: ClaimList, var: "list", x: 30, y: 124, width: 620, height: 700 },
  { ...dialogHint, text: "点击空白区域关闭", x: 140, y: 880, width: 400 },
]) {}

/**
 * Follows the same sums as the rewards dialog: x is (640 - 400) / 2 = 120, and the hint is at 760
 * + 20.
 */
export class RotaryRecordAlertUI extends layout(BaseDialog, { width: 640, height: 760 }, [
  { ...dialogFrame, width: 640, height: 760 },
  { ...dialogTitle, text: "我的记录", x: 120, width: 400 },
  { ...dialogClose, x: 594, y: -12 },
  { type: RecordLines, var: "lines", x: 54, y: 96, width: 540, height: 620 },
  { ...dialogHint, text: "点击空白区域关闭", x: 120, y: 780, width: 400 },
]) {}
