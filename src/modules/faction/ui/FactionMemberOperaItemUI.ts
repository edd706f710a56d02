/*
 * Lays out one row of the member list used for managing: the same head, name and power, with the
 * post as text and a button to act on the member.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Member } from "../messages";
import { body, rowGround, strong } from "./parts";

/**
 * Its size equals that of FactionMemberItemUI, so either row fits the same space. The button is
 * centred by 32 + 58 + 32 = 122, and contributionTxt ends at 482, four pixels before it.
 */
export class FactionMemberOperaItemUI extends layout(ItemRender<Member>, { width: 620, height: 122 }, [
  { ...rowGround, width: 620, height: 122 },
  { type: CompHead, var: "head", x: 14, y: 8, scaleX: 0.86, scaleY: 0.86 },
  { ...strong, var: "nameTxt", x: 130, y: 20, width: 220 },
  { ...body, var: "fightTxt", x: 130, y: 64, width: 190, color: "#ffd592" },
  { ...body, var: "postTxt", x: 352, y: 20, width: 110, color: "#fff3d6" },
  { ...body, var: "contributionTxt", x: 352, y: 64, width: 130 },
  { ...goldButton, var: "btn", label: "操作", x: 486, y: 32, width: 118, height: 58, labelSize: 24 },
]) {}
