import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { TalentTree } from "../../companion/TalentTree";
import { talentBar } from "../../companion/ui/pageParts";
import { BaseView } from "../../core/BaseView";
import { pageTitle } from "../../ride/ui/pageParts";

/** The talents of the spirit companion. */
export class PsychicTalentUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Image", var: "bg", width: 720, height: 1280 },
  { ...pageTitle, var: "titleTxt", text: "天赋", langCode: 810001 },
  { type: "Box", y: 104, width: 720, height: 56, child: talentBar },
  { type: TalentTree, var: "tree", y: 190, width: 720, height: 930 },
]) {}
