/*
 * Lays out three heads in a row; with steps of 172 the last ends at 344 + 136 = 480.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { PartnerHead } from "../PartnerHead";

export class PartnerHeadGroupUI extends layout(BaseView, { width: 480, height: 142 }, [
  { type: PartnerHead, var: "head1" },
  { type: PartnerHead, var: "head2", x: 172 },
  { type: PartnerHead, var: "head3", x: 344 },
]) {}
