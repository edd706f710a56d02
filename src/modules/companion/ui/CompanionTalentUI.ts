import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { PartnerHeadGroup } from "../PartnerHeadGroup";
import { TalentTree } from "../TalentTree";
import { talentBar } from "./pageParts";

/** The talent trees of partners and of pets, one for each position. */
export class CompanionTalentUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Image", var: "bg", width: 720, height: 1280 },
  { type: "Text", var: "titleTxt", text: "天赋", bold: true },
  { type: PartnerHeadGroup, var: "headGroup", x: 120, y: 96 },
  { type: "Box", y: 240, width: 720, height: 56, child: talentBar },
  { type: TalentTree, var: "tree", y: 310, width: 720, height: 800 },
]) {}
