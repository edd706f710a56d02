/*
 * Lays out one applicant row: head, name, fighting power and level on the left, refuse and agree
 * buttons on the right.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Applicant } from "../messages";
import { body, rowGround, strong } from "./parts";

/**
 * Shared by both buttons and spread after their style, so this size wins. A y of 34 centres them:
 * 34 + 54 + 34 = 122. With x at 368 and 486 the gap between them is 10.
 */
const act = { width: 108, height: 54, labelSize: 24, y: 34 } as const;

export class FactionAskItemUI extends layout(ItemRender<Applicant>, { width: 610, height: 122 }, [
  { ...rowGround, width: 610, height: 122 },
  { type: CompHead, var: "head", x: 14, y: 8, scaleX: 0.86, scaleY: 0.86 },
  { ...strong, var: "nameTxt", x: 130, y: 20, width: 230 },
  { ...body, var: "fightTxt", x: 130, y: 62, width: 150, color: "#ffd592" },
  { ...body, var: "lvTxt", x: 282, y: 62, width: 80 },
  { ...jadeButton, ...act, var: "refuseBtn", label: "拒绝", x: 368 },
  { ...goldButton, ...act, var: "agreeBtn", label: "通过", x: 486 },
]) {}
