import { FamilyFlagConfig } from "../config/familyTables";
import { jiazuBiaoshiGrp } from "../jiazu/JiazuModel";
import { Result, type Team } from "./messages";

const STAMPS: Readonly<Record<number, string>> = {
  [Result.won]: "common/img_qlds_sheng.png",
  [Result.lost]: "common/img_qlds_bai.png",
};

/** How a match has ended for a guild; nothing while it is open. */
export const stampOf = (team: Team | null | undefined): string => STAMPS[team?.[7] ?? Result.open] ?? "";

const icon = (group: number, sId: number): string =>
  `resources/ui/jiazu/${FamilyFlagConfig.instance.iconOf(group, sId)}.png`;

/** The three pictures of a guild's emblem; where nobody is, the first one is a vacant place. */
export function emblemOf(team: Team | null | undefined): readonly [banner: string, pattern: string, surname: string] {
  if (!team) return ["jiazuliansai/img_jzls_kong.png", "", ""];
  const { qizhi, huawen, xingshi } = jiazuBiaoshiGrp;
  return [icon(qizhi, team[2]), icon(huawen, team[3]), icon(xingshi, team[4])];
}
