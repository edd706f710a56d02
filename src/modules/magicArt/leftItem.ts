/*
 * Renders the cell of one slot: icon, name, level, dots for linked arts and a red point. setData
 * fills in what the configuration fixes and then calls refresh for what depends on the player,
 * while skill and bag events call refresh alone.
 */
import { GlobalData } from "../../base/GlobalData";
import { MagicArtModel } from "./MagicArtModel";
import { MagicArtItemleftUI } from "./ui/MagicArtItemleftUI";

const CLASS = 10_000;

/** One of the six slots, with the number of arts that are linked to it. */
export class leftItem extends MagicArtItemleftUI {
  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["SKILL_UPDATE", "SKILL_INITED", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
    }
  }

  override setData(slot: number | null): void {
    super.setData(slot);
    if (slot === null) return;
    const model = MagicArtModel.instance;
    // The configuration of the art's first level: art 1010 gives 10100001.
    const config = model.getRowSkillId(slot) * CLASS + 1;
    const row = model.getCfgById(config);
    this.icon.skin = `resources/icon/skill/${row?.icon}.png`;
    this.nameTxt.text = row?.name ?? "";
    this.lock.text = model.getKnowledgeInfoById(config)?.unlockText ?? "";
    this.refresh();
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    this.select.visible = isSelected;
  }

  private refresh(): void {
    const model = MagicArtModel.instance;
    const art = model.getRowSkillId(this.data ?? 0);
    const [, level = 0] = model._knowledgeSkill.find(([known]) => known === art) ?? [];
    // A slot's art and those linked to it differ in the last digit alone, so 1010 and 1013 both
    // give 101.
    const linked = model._knowSkill.filter(([known]) => Math.floor(known / 10) === Math.floor(art / 10)).length;
    this.icon.gray = level === 0;
    this.level.visible = this.leveIma.visible = this.skill.visible = level > 0;
    this.lock.visible = level === 0;
    this.level.text = `${level}`;
    for (const [i, dot] of [this.skill1, this.skill2, this.skill3, this.skill4, this.skill5].entries()) {
      dot.visible = i < linked;
    }
    // getRowSkillId takes the slot from 0, but this method takes it from 1.
    this.rpImg.visible = model.getKnowInfoArry((this.data ?? 0) + 1).some((id) => model.canLearn(id));
  }
}
