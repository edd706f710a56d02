/*
 * Fills an overlay of four head slots and six weapon icons. Opening asks for the skills and draws
 * both parts at once from what the models already hold; later the heads are redrawn when humans or
 * monsters are added or the scene is entered, and the icons when skill info arrives. No list is
 * kept here, so each redraw reads the models anew.
 */
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { SceneModel } from "../../game/scene/SceneModel";
import { teamBattleFacts } from "../teamBattle/facts";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { GuTongJingModel } from "./GuTongJingModel";
import { GutongjingSceneUI } from "./ui/GutongjingSceneUI";

const MAIN_UI = 3;

/** Around the fight in the mirror: the player, who has stepped out, and the weapons that help. */
export class GutongjingScene extends GutongjingSceneUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.centerX = 0;
    this.top = 170;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["SCENE_ADD_HUMANS", "SCENE_ADD_MONSTERS", "SCENE_ENTER"] as const) {
      this.addAutoListener(dispatcher, event, this, this.showHeads);
    }
    this.addAutoListener(dispatcher, "GUTONGJING_SKILL_INFO", this, this.showSkills);
  }

  override onOpened(): void {
    super.onOpened();
    GuTongJingCtrl.instance.ReqSkillInfo();
    this.showHeads();
    this.showSkills();
  }

  private showHeads(): void {
    const roles = SceneModel.instance.monsters.flatMap(([id]) => GameCenter.instance.getRole(id) ?? []);
    // A role without an hp entry counts as living; only a known hp of 0 or less drops it.
    const living = roles.filter(({ property }) => (property.get("hp")?.[0] ?? 1) > 0);
    // Fellows stand beside the player; who steps out of the mirror has the places that are left.
    const team = teamBattleFacts.members().flatMap((id) => GameCenter.instance.getRole(id) ?? []);
    // The order decides who gets a slot: with three members and two living monsters found, the
    // second monster is left out.
    const shown = [...team, ...living];
    for (const [i, head] of [this.head1, this.head2, this.head3, this.head4].entries()) {
      const role = shown[i] ?? null;
      head.visible = role !== null;
      // The same role in the same slot is not set again, however often the events come.
      if (role !== head.data) head.setData(role);
    }
  }

  private showSkills(): void {
    // Until the first reply there are no entries, so all six icons are hidden.
    const [entries] = GuTongJingModel.instance.gutongjingSkillInfo ?? [[]];
    const icons = [this.skill1, this.skill2, this.skill3, this.skill4, this.skill5, this.skill6];
    for (const [i, icon] of icons.entries()) {
      const entry = entries[i];
      icon.visible = entry !== undefined;
      if (entry) icon.showSkill(entry);
    }
  }
}
