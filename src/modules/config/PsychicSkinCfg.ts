import type { RowOf } from "../../../content/table";
import { indexBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";
import { SkinTable } from "./SkinTable";

export type PsychicSkin = RowOf<"psychic_skin">;

/** The skins of the spirit companion. */
export class PsychicSkinCfg extends SkinTable<PsychicSkin> {
  static get instance(): PsychicSkinCfg {
    return accessor(PsychicSkinCfg);
  }

  protected readonly skins = indexBy(
    DataCfg.rows("psychic_skin").filter(({ star }) => star === 0),
    (row) => row.showId,
  );

  getHuanhuaCfgByIdAndLev(showId: number, star: number): PsychicSkin | null {
    return DataCfg.getCfgByKeys("psychic_skin", showId, star);
  }

  /** In the order of their texts: 10 comes before 2. */
  override getGroupList(): number[] {
    return super.getGroupList().sort((a, b) => (`${a}` < `${b}` ? -1 : 1));
  }

  getGroups(): number[] {
    return this.getGroupList();
  }

  /** The skill that a skin has at a star; 0 while it is locked. */
  getSkillIdByLevel(row: PsychicSkin | null, star: number): number {
    const [skillId = 0, from = 0] = row?.skillIDList ?? [];
    return star >= from ? skillId : 0;
  }

  getSkinSkillBySkinID(showId: number): PsychicSkin | undefined {
    return this.skins.get(showId);
  }

  /** The skin that has a skill; 0 for none. */
  getSkinId(skillId: number): number {
    return [...this.skins.values()].find(({ skillIDList }) => skillIDList[0] === skillId)?.showId ?? 0;
  }
}
