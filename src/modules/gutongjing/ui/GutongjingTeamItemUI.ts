/*
 * Arranges one team row as a picture with two lines of rich text over it.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { TeamPlace } from "../GutongjingTeamItem";

/**
 * Both lines share their left edge and width, and add only their own y and height.
 */
const line = { type: "HTMLDivElement", x: 126, width: 532 } as const;

export class GutongjingTeamItemUI extends layout(ItemRender<TeamPlace>, { width: 665, height: 118 }, [
  { type: "Image", skin: "gutongjing/floor_gutongjing_hongbao.png", width: 665, height: 114 },
  { ...line, var: "titleTex", y: 20, height: 30 },
  { ...line, var: "desTex", y: 62, height: 36 },
]) {}
