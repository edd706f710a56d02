/*
 * Shows the guild's points at the left and a list of milestones beside them. Each cell draws its
 * own piece of the progress bar: 108 wide from -12, it ends at 96 in a cell of 88, so neighbours
 * meet while the gap between cells is at most 20. btnAlpha spans the whole cell to take the
 * clicks, and gettedImg stays hidden until code shows it. Cell and list are both typed with
 * ChallengeRow and have to change together.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import type { ChallengeRow } from "../../config/familyTables";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";

/**
 * Base of the texts here; a node overrides what it needs, as the guild's points do with size 32 in
 * place of 22.
 */
const text = { type: "Text", align: "center", fontSize: 22, color: "#ffd592" } as const;
/** Segments of neighbours touch each other. */
const segment = { type: "Image", x: -12, y: 87, height: 12, sizeGrid: "4,8,4,8" } as const;

/** What a number of points of the guild brings each of its members. */
export class MergeFamilyRewardItemUI extends layout(ItemRender<ChallengeRow>, { width: 88, height: 140 }, [
  { ...segment, skin: "common/pro_common_jindubg.png", width: 108 },
  { ...segment, var: "progressImg", skin: "hefuhuodong/pro_hfhd_jindutiaoda.png", width: 108 },
  { type: BaseItem, var: "item", x: 9, y: 4, scaleX: 0.7, scaleY: 0.7 },
  {
    type: "Image",
    var: "imgLight",
    skin: "longmaixunbao/icon_lmxb_jindu.png",
    x: 44,
    y: 93,
    width: 30,
    height: 30,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  {
    type: "Image",
    var: "gettedImg",
    skin: "common/img_common_yilingqu.png",
    x: 2,
    y: 16,
    width: 84,
    height: 49,
    visible: false,
  },
  { ...redDot, var: "rpImg", x: 66, y: -6 },
  { ...text, var: "scoreTxt", y: 112, width: 88 },
  { type: "Box", var: "btnAlpha", width: 88, height: 140, mouseEnabled: true },
]) {}

/** The points of the guild, and their milestones. */
export class MergeFamilyRewardsUI extends layout(BaseView, { width: 660, height: 160 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 660, height: 160 },
  { ...text, text: "帮会积分", x: 6, y: 42, width: 108, color: "#b8bfc9" },
  { ...text, var: "scoreTxt", x: 6, y: 74, width: 108, fontSize: 32, bold: true },
  { type: CustomList<ChallengeRow>, var: "list", x: 106, y: 12, width: 546, height: 144 },
]) {}
