/*
 * Lays out a dialog with the figure before a picture at the top, the ranking below it and the
 * player's own rank at the foot.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";
import { AvatarClip } from "../../widgets/AvatarClip";
import { CustomList } from "../../widgets/CustomList";
import { JiuMenArenaRankItem } from "../JiuMenArenaRankItem";
import { frame, head, text } from "./rankParts";

/**
 * The figure stands at 330, half the width. The list's 430 hold five rows of 82 with their gaps of
 * 4. myRankTxt starts as 未上榜, which stays until a row of the player is known.
 */
export class JiuMenArenaRankAlertUI extends layout(BaseDialog, { width: 660, height: 1010 }, [
  ...frame("排行榜"),
  { type: "Image", skin: "arena/img_arena_duishou.png", x: 30, y: 90, width: 600, height: 350 },
  { type: AvatarClip, var: "figure", x: 330, y: 424 },
  { ...head, text: "排名", x: 30, y: 452, width: 110 },
  { ...head, text: "玩家", x: 140, y: 452, width: 200 },
  { ...head, text: "每日奖励", x: 440, y: 452, width: 180 },
  { type: CustomList, var: "list", x: 30, y: 486, width: 600, height: 430, itemRender: JiuMenArenaRankItem, spaceY: 4 },
  { ...text, var: "myRankTxt", text: "我的排名：未上榜", x: 40, y: 932, width: 260, color: "#ffd592" },
  { ...text, text: "每日奖励每日22点通过邮件发送", x: 300, y: 934, width: 330, align: "right", fontSize: 20 },
]) {}
