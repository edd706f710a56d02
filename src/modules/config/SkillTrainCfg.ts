/*
 * Splits the training table once, at construction, by digits of the ids: branch 1 into knowledge
 * and ledges, branch 2 into science. The order of the fields matters, because `first` feeds
 * `knowledge` and `ledges`, and `ledges` feeds `groups`.
 */
import type { RowOf } from "../../../content/table";
import { groupBy, indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Skill = RowOf<"skill_train">;

/**
 * The id 10320001 gives branch 1 here; its ten-thousands digit 2 makes it a ledge, as 0 would mean
 * knowledge, and its hundred-thousands digit 3 is its group.
 */
const branchOf = ({ id }: Skill): number => Math.floor(id / 10_000_000);
const isKnowledge = ({ id }: Skill): boolean => Math.floor(id / 10_000) % 10 === 0;
const groupOf = ({ id }: Skill): number => Math.floor((id % 1_000_000) / 100_000);

/** The skill training tree: knowledge with its ledges, and science. */
export class SkillTrainCfg {
  static get instance(): SkillTrainCfg {
    return accessor(SkillTrainCfg);
  }

  private readonly first = DataCfg.rows("skill_train").filter((row) => branchOf(row) === 1);
  private readonly knowledge = indexBy(this.first.filter(isKnowledge), (row) => row.id);
  private readonly ledges = indexBy(
    this.first.filter((row) => !isKnowledge(row)),
    (row) => row.id,
  );
  private readonly groups = groupBy(this.ledges.values(), groupOf);
  private readonly science = indexBy(
    DataCfg.rows("skill_train").filter((row) => branchOf(row) === 2),
    (row) => row.id,
  );

  getKnowledgeCfgById(skillID: number): Skill | undefined {
    return this.knowledge.get(skillID);
  }

  getledgeCfgById(skillID: number): Skill | undefined {
    return this.ledges.get(skillID);
  }

  getScienceCfgById(skillID: number): Skill | undefined {
    return this.science.get(skillID);
  }

  /**
   * Gives ids, not rows; a group without ledges gives an empty list.
   */
  getgetledgeCfg(group: number): number[] {
    return this.groups.get(group)?.map(({ id }) => id) ?? [];
  }

  getScienceCfg(): ReadonlyMap<number, Skill> {
    return this.science;
  }
}
