import { emblemPicture } from "../jiazu/emblem";
import { Result, type Team } from "./messages";

const STAMPS: Readonly<Record<number, string>> = {
  [Result.won]: "common/img_qlds_sheng.png",
  [Result.lost]: "common/img_qlds_bai.png",
};

/** How a match has ended for a guild; nothing while it is open. */
export const stampOf = (team: Team | null | undefined): string => STAMPS[team?.[7] ?? Result.open] ?? "";

/** The three pictures of a guild's emblem; where nobody is, the first one is a vacant place. */
export function emblemOf(team: Team | null | undefined): readonly [banner: string, pattern: string, surname: string] {
  if (!team) return ["jiazuliansai/img_jzls_kong.png", "", ""];
  return [emblemPicture("qizhi", team[2]), emblemPicture("huawen", team[3]), emblemPicture("xingshi", team[4])];
}
