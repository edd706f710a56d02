/*
 * Lays out the ranking dialog: a stage with a figure above, the list of places below.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { nothing } from "../../teamBattle/ui/teamParts";
import { NineRankItem } from "../NineRankItem";

/**
 * The figure box stands at 340, the middle of both the stage and the dialog, and lets taps
 * through. List cells are as wide as the list, 600, and need NineRankItem to keep that width.
 */
export class XZLLPaihangbangViewUI extends layout(BaseDialog, { width: 680, height: 980 }, [
  { ...dialogFrame, width: 680, height: 980 },
  { ...dialogTitle, text: "楼兰排行", x: 140, width: 400 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Image", var: "stageImg", skin: "team/img_zudui_tai.png", x: 230, y: 356, width: 220, height: 74 },
  { type: "Box", var: "figureBox", x: 340, y: 400, mouseEnabled: false },
  {
    type: "List",
    var: "list",
    x: 40,
    y: 440,
    width: 600,
    height: 500,
    repeatX: 1,
    spaceY: 2,
    vScrollBarSkin: "",
    cell: NineRankItem,
  },
  nothing("imgNone", "本场暂无人攀登", 190, 520),
  { ...dialogHint, x: 140, y: 1000, width: 400 },
]) {}
