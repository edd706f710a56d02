import type { RowOf } from "../../../content/table";
import { indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

interface Rank {
  readonly star: number;
  readonly skill: readonly number[];
  readonly showId: number;
}

/** Ranks by stars, some of which bring a skill or another model. */
export class StarRankCfg<Row extends Rank> {
  private readonly byStar: ReadonlyMap<number, Row>;
  private readonly bySkill: ReadonlyMap<number, Row>;
  private readonly shown: readonly Row[];
  readonly maxStar: number;

  constructor(readonly cfgs: readonly Row[]) {
    this.byStar = indexBy(cfgs, (row) => row.star);
    this.bySkill = indexBy(
      cfgs.filter(({ skill }) => skill.length > 0),
      ({ skill }) => skill[0] ?? 0,
    );
    this.shown = cfgs.filter(({ showId }) => showId !== 0);
    this.maxStar = Math.max(0, ...this.byStar.keys());
  }

  get showIds(): number[] {
    return this.shown.map(({ showId }) => showId);
  }

  /** The star that brings each model of `showIds`. */
  get showStars(): number[] {
    return this.shown.map(({ star }) => star);
  }

  getCfgBySkillId(skillId: number): Row | undefined {
    return this.bySkill.get(skillId);
  }

  /** The rank after the one that brings the model. */
  getActivateCfgByShowId(showId: number): Row | undefined {
    const at = showId === 0 ? -1 : this.cfgs.findLastIndex((row) => row.showId === showId);
    return at < 0 ? undefined : this.cfgs[at + 1];
  }

  /** The next skill from a star on, without the highest star. */
  getTargetSkillCfgByRank(star: number): Row | undefined {
    for (let next = star; next < this.maxStar; next++) {
      const row = this.byStar.get(next);
      if (row && row.skill.length > 0) return row;
    }
    return undefined;
  }

  rowOf(star: number): Row | undefined {
    return this.byStar.get(star);
  }
}

/** The blessing of the wedding ring. */
export class MarriageRingBlessCfg extends StarRankCfg<RowOf<"marriage_ring_bless">> {
  static get instance(): MarriageRingBlessCfg {
    return accessor(MarriageRingBlessCfg);
  }

  constructor() {
    super(DataCfg.rows("marriage_ring_bless"));
  }

  getRingBlessCfgBySt(star: number): RowOf<"marriage_ring_bless"> | undefined {
    return this.rowOf(star);
  }

  getBlessCfgBySkillId(skillId: number): RowOf<"marriage_ring_bless"> | undefined {
    return this.getCfgBySkillId(skillId);
  }
}

/** The rank of the spirit companion. */
export class PsychicRankCfg extends StarRankCfg<RowOf<"psychic_rank">> {
  static get instance(): PsychicRankCfg {
    return accessor(PsychicRankCfg);
  }

  constructor() {
    super(DataCfg.rows("psychic_rank"));
  }

  getRankCfgBySt(star: number): RowOf<"psychic_rank"> | undefined {
    return this.rowOf(star);
  }

  getRankCfgBySkillId(skillId: number): RowOf<"psychic_rank"> | undefined {
    return this.getCfgBySkillId(skillId);
  }
}

/** The stars of the spirit pet, ten to a rank. */
export class PetRankCfg extends StarRankCfg<RowOf<"pet_rank">> {
  static get instance(): PetRankCfg {
    return accessor(PetRankCfg);
  }

  /** In the order of their stars. */
  readonly skillIds: readonly number[] = this.cfgs.flatMap(({ skill }) => skill.slice(0, 1));

  constructor() {
    super(DataCfg.rows("pet_rank"));
  }

  getPetRankCfgBySt(star: number): RowOf<"pet_rank"> | undefined {
    return this.rowOf(star);
  }
}

/** The stars of the halo, ten to a rank. */
export class GuangHuanRankCfg extends StarRankCfg<RowOf<"guanghuan_rank">> {
  static get instance(): GuangHuanRankCfg {
    return accessor(GuangHuanRankCfg);
  }

  constructor() {
    super(DataCfg.rows("guanghuan_rank"));
  }

  getRideRankCfgBySt(star: number): RowOf<"guanghuan_rank"> | undefined {
    return this.rowOf(star);
  }
}
