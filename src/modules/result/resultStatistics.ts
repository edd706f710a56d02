import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { bigNumToString } from "../common/numbers";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { Damage } from "../dungeon/messages";
import { PlayerModel } from "../player/PlayerModel";
import { CompPlayerStatistcsVO, CompUnitStatistcsVO, type PlayerRow } from "./resultData";

const TITLE = "数据统计";
const [OWN, OTHER] = ["#ffd592", "#Ffffff"];
const CHEERLEADER = "啦啦队队长,大佬们实在太厉害啦！";
const TOP_DAMAGE = 1;
const LAST_HIT = 2;

/** A fellow of the player's team: his share is in percent of what the whole team has done. */
export type TeamMember = readonly [
  id: number,
  name: string,
  occ: number,
  headIcon: number,
  headFrame: number,
  share: number,
];

const nameOf = ([id, name]: Damage): string =>
  formatHtmlStrByColor(id === PlayerModel.instance.actorId ? OWN : OTHER, escapeHtml(name));
const under = (name: string, text: string): string => `${name}<br>${text}`;
const praise = (share: string): string => `输出爆炸,输出占比高达${formatHtmlStrByColor("#2be45c", `${share}%`)}!`;

/** Of those who have fought, the ones with these names; all without names. */
const listed = (names: readonly string[] | null): Damage[] =>
  DungeonModel.instance.ranking.ranksNew.filter(([, name]) => !names || names.includes(name));

/** What the units of the player and other players have done in a fight, for the components of results. */
export const resultStatistics = {
  getCompUnitStatistcsVO(): CompUnitStatistcsVO {
    const units = new CompUnitStatistcsVO();
    const [role = null, partners = [], pet = null] = DungeonModel.instance._PlayerAndMoreStatisticsRes ?? [];
    units.addUnit(role);
    units.addUnits(partners);
    units.addUnit(pet);
    return units;
  },

  /** Who has done most, and who has struck last; it may be the same player. */
  getCompPlayerTopVO(title = TITLE): CompPlayerStatistcsVO {
    const shown = new CompPlayerStatistcsVO(title);
    shown.isTopPlayer = true;
    const { ranking } = DungeonModel.instance;
    const [first, last] = [ranking.getTopPlayerByType(TOP_DAMAGE), ranking.getTopPlayerByType(LAST_HIT)];
    for (const row of ranking.ranksNew) {
      const [id] = row;
      if (id <= 0) continue;
      if (id === first) shown.addUnit(row, under(nameOf(row), formatHtmlStrByColor(OWN, "伤害第一")));
      if (id === last) shown.addUnit(row, under(nameOf(row), formatHtmlStrByColor(OWN, "最后一击")));
    }
    return shown;
  },

  getCompPlayerStatistcsVO(title = TITLE, idFilter: readonly string[] | null = null): CompPlayerStatistcsVO {
    const shown = new CompPlayerStatistcsVO(title);
    for (const row of listed(idFilter)) {
      const damage = formatHtmlStrByColor("#ffffff", bigNumToString(row[2]));
      shown.addUnit(row, under(nameOf(row), `${formatHtmlStrByColor("#b8bfc9", "伤害:")}${damage}`));
    }
    return shown;
  },

  /** Praises who has done most of all, also of those who aren't listed. Null when nobody has done anything. */
  getCompPlayerStatistcs2VO(title = TITLE, idFilter: readonly string[] | null = null): CompPlayerStatistcsVO | null {
    const damages = listed(null).map(([, , damage]) => damage);
    const total = damages.reduce((sum, damage) => sum + damage, 0);
    if (total <= 0) return null;
    const most = Math.max(...damages);
    const shown = new CompPlayerStatistcsVO(title);
    for (const row of listed(idFilter)) {
      const share = ((row[2] / total) * 100).toFixed(2);
      shown.addUnit(row, under(nameOf(row), row[2] === most ? praise(share) : CHEERLEADER));
    }
    return shown;
  },

  /** A whole team, who has done most first. */
  getCompPlayerVO(title = TITLE, members: readonly TeamMember[] = [], like = false): CompPlayerStatistcsVO {
    const shown = new CompPlayerStatistcsVO(title);
    shown.like = like;
    shown.rank = false;
    for (const [id, name, occ, headIcon, headFrame, share] of [...members].sort((a, b) => b[5] - a[5])) {
      const player: PlayerRow = [id, name, 0, headIcon, occ, headFrame];
      const whole = Math.floor(share);
      const text = whole === 0 ? CHEERLEADER : praise(`${whole}`);
      shown.addUnit(player, under(formatHtmlStrByColor(OTHER, escapeHtml(name)), text));
    }
    return shown;
  },
};
