/*
 * Answers questions about guilds from five config tables: emblem pieces, donations, levels, god
 * levels and challenge rows. The accessors read their rows through DataCfg at each call; only the
 * highest guild level is worked out once, when its instance is made. Lookups of a single row can
 * give null, while the filtered lists are empty when nothing matches.
 */
import type { RowOf } from "../../../content/table";
import { accessorOf } from "./accessor";
import { DataCfg } from "./DataCfg";

export type FlagRow = RowOf<"family_flag">;
export type DonationRow = RowOf<"family_donated">;
export type GuildLevelRow = RowOf<"family_level">;
export type ChallengeRow = RowOf<"family_challenge">;

/** The pieces of guilds' emblems. */
export const FamilyFlagConfig = accessorOf(
  class {
    /** 1 banners, 2 patterns, 3 surname marks. */
    getCfgByGrp(group: number): readonly FlagRow[] {
      return DataCfg.rows("family_flag").filter(({ grp }) => grp === group);
    }

    /**
     * An unknown sId falls back to the first row of the group, and a group without rows gives an
     * empty string.
     */
    iconOf(group: number, sId: number): string {
      const rows = this.getCfgByGrp(group);
      return (rows.find((row) => row.sId === sId) ?? rows[0])?.icon ?? "";
    }
  },
);

/** What members can give, by the number of the donation. */
export const FamilyDonatedConfig = accessorOf(
  class {
    get table(): readonly DonationRow[] {
      return DataCfg.rows("family_donated");
    }

    getConfigByLevel(id: number): DonationRow | null {
      return DataCfg.getCfgById("family_donated", id);
    }
  },
);

export const FamilyLevelConfig = accessorOf(
  class {
    /**
     * The 0 keeps an empty table from giving -Infinity, which Math.max returns without arguments.
     */
    readonly maxlevel = Math.max(0, ...DataCfg.rows("family_level").map(({ level }) => level));

    getConfigByLevel(level: number): GuildLevelRow | null {
      return DataCfg.getCfgById("family_level", level);
    }
  },
);

export const FamilyGodLevelConfig = accessorOf(
  class {
    getConfigByLevel(level: number): RowOf<"family_god_level"> | null {
      return DataCfg.getCfgById("family_god_level", level);
    }
  },
);

/** The kinds of rows of the guilds' challenge. */
export const [TASK, MILESTONE] = [1, 2];

export const FamilyChallengeCfg = accessorOf(
  class {
    get cfgs(): readonly ChallengeRow[] {
      return DataCfg.rows("family_challenge");
    }

    getTaskCfgs(): readonly ChallengeRow[] {
      return this.cfgs.filter(({ kind }) => kind === TASK);
    }

    /** The milestones, the nearest first. */
    getRewardCfgs(): readonly ChallengeRow[] {
      return this.cfgs.filter(({ kind }) => kind === MILESTONE);
    }

    /**
     * Takes the largest specialReward, so the order of the rows doesn't matter; 0 when there are
     * no milestones.
     */
    getMaxRewardScore(): number {
      return Math.max(0, ...this.getRewardCfgs().map(({ specialReward }) => specialReward));
    }
  },
);
