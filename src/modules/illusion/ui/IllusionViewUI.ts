/*
 * Arranges the illusion page: a ground, a space for the model, the title and the box of looks.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { LookBox } from "../../growthLine/LookBox";
import { close, title } from "../../growthLine/ui/faceParts";
import { help } from "../../magicPet/ui/petParts";

/**
 * The space modelBox lets touches on its empty parts through. The fields box and modelBox are
 * filled by PetIllusionPanel.
 */
export class IllusionViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "magicPet/bg_huanhua.jpg" },
  { type: "Box", var: "modelBox", width: 720, height: 700, mouseThrough: true },
  { ...title, text: "灵宠幻化" },
  { type: LookBox, var: "box" },
  close,
  help,
]) {}
