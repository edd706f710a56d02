import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { PartnerHeadGroup } from "../PartnerHeadGroup";
import { TalentTree } from "../TalentTree";

const roundButton = { type: "Image", width: 56, height: 56, mouseEnabled: true } as const;

/** The talent trees of partners and of pets, one for each position. */
export class CompanionTalentUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Image", var: "bg", width: 720, height: 1280 },
  { type: "Text", var: "titleTxt", text: "天赋", bold: true },
  { type: PartnerHeadGroup, var: "headGroup", x: 120, y: 96 },
  { type: "Image", skin: "partner_talent/img_tianfu_dianshu.png", x: 210, y: 248, width: 300, height: 46 },
  {
    type: "Text",
    var: "pointTxt",
    text: "守护天赋点：2",
    x: 210,
    y: 248,
    width: 300,
    height: 46,
    align: "center",
    valign: "middle",
    fontSize: 24,
    bold: true,
    color: "#ffd592",
  },
  { ...roundButton, var: "btnDetail", skin: "common/icon_common_detail.png", x: 40, y: 240 },
  { ...roundButton, var: "btnRefresh", skin: "common/icon_common_refresh.png", x: 624, y: 240 },
  { type: TalentTree, var: "tree", y: 310, width: 720, height: 800 },
]) {}
