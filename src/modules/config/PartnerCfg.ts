import type { RowOf } from "../../../content/table";
import type { AttrPair } from "../../utils/attr/attributes";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { CompanionCfg, type MemberStar, POSITIONS, type SkillOfStar } from "./CompanionCfg";
import { DataCfg } from "./DataCfg";

type Crest = RowOf<"partner_crest">;

/** Partners with their stars, stories and star-signs. */
export class PartnerCfg extends CompanionCfg {
  static get instance(): PartnerCfg {
    return accessor(PartnerCfg);
  }

  readonly getCfgPartnersArr = () => this.membersArr;
  readonly getCfgPartnerTalentArr = () => this.talentArr;
  private readonly crests: ReadonlyMap<number, readonly Crest[]>;

  constructor() {
    super({
      members: "partner",
      stars: "partner_star",
      levels: "partner_level",
      equips: "partner_equip",
      talents: "partner_talent",
    });
    this.crests = groupBy(DataCfg.rows("partner_crest"), ({ crestId }) => crestId);
  }

  /** A row's attributes count once for each star. */
  getSkinAttr(row: MemberStar | null, star: number): readonly AttrPair[] {
    return row?.attrs.map(([id, value]): AttrPair => [id, value * star]) ?? [];
  }

  getSkinPower(row: MemberStar | null, star: number): number {
    return (row?.fighting ?? 0) * star;
  }

  getSkillOfStar(row: MemberStar | null, star: number): number {
    return (row && skillsOf(row).find(([, at]) => at === star)?.[0]) ?? 0;
  }

  getSkillList(occ: number): SkillOfStar[] {
    return [...new Map(DataCfg.rows("partner_star").flatMap((row) => (row.occ === occ ? skillsOf(row) : [])))];
  }

  /** What a partner says, line by line. */
  getTalk(occ: number): readonly string[] {
    return DataCfg.getCfgById("partner", occ)?.talk ?? [];
  }

  /** The stars at which a partner's story pays something. */
  getStarStoryAwardCfgByOcc(occ: number): RowOf<"partner_star">[] {
    return DataCfg.rows("partner_star").filter((row) => row.occ === occ && row.storyAward.length > 0);
  }

  /** Three lists: the crests for attack, defence and support. */
  getCfgPartnerFortuneIDList(): number[][] {
    return POSITIONS.map((type) =>
      [...this.crests].filter(([, slots]) => slots[0]?.groupType === type).map(([crestId]) => crestId),
    );
  }

  /** The main star-sign of a crest, then its sub-signs. */
  getCfgPartnerFortuneSlotList(crestId: number): readonly Crest[] {
    return this.crests.get(crestId) ?? [];
  }

  getFortuneCfg(crestId: number, slot: number): Crest | null {
    return DataCfg.getCfgByKeys("partner_crest", crestId, slot);
  }
}

/** Each skill stands beside its star. */
const skillsOf = ({ skill }: MemberStar): SkillOfStar[] =>
  skill.flatMap((id, i) => (i % 2 === 0 ? [[id, skill[i + 1] ?? 0] as const] : []));
