/*
 * Lays out one row of the plain member list: head, name, fighting power, a picture for the post,
 * contribution and presence.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { CompHead } from "../../widgets/CompHead";
import type { Member } from "../messages";
import { body, rowGround, strong } from "./parts";

/**
 * stateTxt is right-aligned and ends at 606, so a longer text grows towards the post picture,
 * which ends at 448. The picture has a starting skin that has to be replaced or hidden to suit
 * each member.
 */
export class FactionMemberItemUI extends layout(ItemRender<Member>, { width: 620, height: 122 }, [
  { ...rowGround, width: 620, height: 122 },
  { type: CompHead, var: "head", x: 14, y: 8, scaleX: 0.86, scaleY: 0.86 },
  { ...strong, var: "nameTxt", x: 130, y: 20, width: 230 },
  { ...body, var: "fightTxt", x: 130, y: 64, width: 230, color: "#ffd592" },
  { type: "Image", var: "postImg", skin: "jiumen/img_jiumen_tidu.png", x: 372, y: 20, width: 76, height: 36 },
  { ...body, text: "贡献", x: 372, y: 64, width: 50 },
  { ...body, var: "contributionTxt", x: 424, y: 64, width: 80, color: "#fff3d6" },
  { ...body, var: "stateTxt", x: 462, y: 20, width: 144, align: "right" },
]) {}
