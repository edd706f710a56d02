/*
 * Turns a level row of a set into HTML for the set screens, one text for its demands and one for
 * its attributes.
 */
import { AttrUtil } from "../common/AttrUtil";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import type { SetLevel } from "../config/ElevenWarehouseCfg";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { levelOf, membersOf } from "./setMembers";

/** What a level is called, wants and has of it, as HTML. */
export function wantsText(row: SetLevel): string {
  const lit = ElevenWarehouseModel.instance.getActiveprogress(row.keyId);
  // Reaching the target is enough for green: 3/3 is green, 2/3 is red.
  const colour = lit >= row.targetNum ? COLOR_GREEN : COLOR_RED;
  // The stars shown are those of the first member, or 0 for a level without members.
  return (
    `${row.groupname}·${levelOf(row.keyId)}阶` +
    `　<span style="color:#ffffff;font-size:20px">需${membersOf(row)[0]?.star ?? 0}星</span>` +
    ` <span style="color:${colour};font-size:20px">(${lit}/${row.targetNum})</span>`
  );
}

/** What a level gives. */
export function givesText({ keyId, attr }: SetLevel, between = "　"): string {
  // Each pair becomes one "name+value" piece, and the pieces are joined by the given separator.
  const gains = attr.map((pair) => AttrUtil.getResultByAttr(pair).join("+")).join(between);
  return `${levelOf(keyId)}阶属性：<span style="color:${COLOR_GREEN}">${gains}</span>`;
}
