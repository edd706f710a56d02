/*
 * Shows the pet's level, attributes, skills and food, with experience as water rising in a round
 * spring. Opening and model events lead to updateCulturePanel, which redraws everything and passes
 * level and experience to fill. fill compares them with what shows now and either sets the water
 * at once or starts a tween on wavePro, whose setter moves the wave and writes the number. Because
 * the tween outlives a single call, closing and destroying have to stop it.
 */
import { Sprite } from "../../engine/display/Sprite";
import { Tween } from "../../engine/time/Tween";
import { creatEff } from "../common/creatEff";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PetFeedCfg } from "../config/PetFeedCfg";
import { SkillCfg } from "../config/SkillCfg";
import { IllusionModel } from "../illusion/IllusionModel";
import { FEEDING } from "./functions";
import { MagicPetCtrl } from "./MagicPetCtrl";
import { MagicPetModel } from "./MagicPetModel";
import { MagicPetSkillItem } from "./MagicPetSkillItem";
import { PetFrame } from "./PetFrame";
import { PetStage } from "./PetStage";
import { MagicPetFeedViewUI } from "./ui/MagicPetFeedViewUI";

const COLUMN_OF_ATTRS = 5;
const SKILL_DIALOG = 901511;
const LAST_WAVE = 7;
const SPRING = 125;
const FEET = 520;
/** Filling a spring from its ground to its rim. */
const FILL_MS = 600;

/** Feeds the spirit pet: what it eats rises as water in a spring, and a full spring lets it grow. */
export class MagicPetFeedPanel extends MagicPetFeedViewUI {
  private frame!: PetFrame;
  private readonly _showModelClip = PetStage.create().stand(FEET);
  private readonly _waveClip = creatEff(null, "wave", LAST_WAVE);
  private _wavePro = 0;
  private _tween: Tween<MagicPetFeedPanel> | null = null;
  /** What shows now; -1 after opening. */
  private _feedLv = -1;
  private _feedExp = -1;
  private _feedMaxExp = 1;
  /** The spring still fills for a level that has ended. */
  private isRunningOver = false;

  protected override initialize(): void {
    super.initialize();
    this.frame = new PetFrame(this, FEEDING);
    const spring = new Sprite();
    spring.graphics.drawCircle(SPRING / 2, SPRING / 2, SPRING / 2, "#ffffff");
    // The wave is a moving rectangle of frames; the mask cuts it to a circle 125 wide.
    this.con.mask = spring;
    this.con.addChild(this._waveClip);
    this.feedBox.addChild(this._showModelClip);
    this.regGuideSpr(23, this.step.goBtn);
    this.step.take = () => MagicPetCtrl.instance.feedPet();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.frame.addListeners(this.updateCulturePanel, "MAGIC_PET_HUANHUA_SHOWID");
  }

  override onOpened(): void {
    super.onOpened();
    // Marks that nothing shows yet, so the next fill sets the water without a tween, even if the
    // values have not changed since the last opening.
    this._feedLv = this._feedExp = -1;
    this.isRunningOver = false;
    this._waveClip.play(0);
    this.frame.open();
    this.updateCulturePanel();
  }

  protected override onCloseed(): void {
    // A tween left running would go on writing to the water and its text after closing.
    this.rest();
    this._waveClip.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.rest();
    this.frame.destroy();
    super.onDestroy();
  }

  /** How full the spring is, from 0 to 1. */
  get wavePro(): number {
    return this._wavePro;
  }

  set wavePro(share: number) {
    this._wavePro = share;
    // A full spring puts the wave at 0 and an empty one at 125; a share of 0.4 gives 75.
    this._waveClip.y = (1 - share) * SPRING;
    const max = this._feedMaxExp;
    // The small addition makes up for rounding: 0.29 × 100 comes out just below 29 and would show
    // as 28. A maximum of 0 stands for the last level.
    this.feedNumTxt.text = max > 0 ? `${Math.floor(max * share + 1e-6)}/${max}` : "已满级";
  }

  private updateCulturePanel(): void {
    const { feed, _curLv: level, _curExp: experience } = MagicPetModel.instance;
    // Until the first record has come there is nothing to show.
    if (!feed) return;
    const table = PetFeedCfg.instance;
    const row = table.getPetFeedCfgByLv(level);
    const next = table.getPetFeedCfgByLv(level + 1);
    const showId = IllusionModel.instance.magicShowId;
    this._showModelClip.showLook(showId);
    this.lvTxt.text = `${ExteriorCfg.instance.getCfgById(showId)?.name ?? ""} ${level}级`;
    this.attrLines.setRows(row, next, COLUMN_OF_ATTRS);
    // Without a next level the step gets no cost.
    this.step.setStep(next && row && [row.cost[0] ?? 0, row.cost[1] ?? 0], "一键喂养");
    this.fill(level, experience, next ? (row?.exp ?? 1) : 0);
    this.showHint(level);
    this.showSkills();
  }

  /** Rises to what the pet has eaten; a spring that has run over begins anew. */
  private fill(level: number, experience: number, max: number): void {
    // Events that change neither value, such as a new appearance, must not restart a tween that is
    // under way.
    if (level === this._feedLv && experience === this._feedExp) return;
    const isFirst = this._feedLv === -1;
    // Stays set until the water has reached the rim. Otherwise a second record arriving meanwhile,
    // with the same level and more experience, would forget the overflow and measure its share
    // against the old maximum.
    this.isRunningOver ||= !isFirst && level > this._feedLv;
    this._feedLv = level;
    this._feedExp = experience;
    this.rest();
    // Runs once the rim is reached. The maximum is replaced first, because setting wavePro writes
    // the text with it; until then the number climbs to the old maximum. With 30 of 200 in the new
    // level, the text starts at 0/200 and rises to a share of 0.15. A jump over several levels
    // also fills the spring just once.
    const begin = (): void => {
      this.isRunningOver = false;
      this._feedMaxExp = max;
      this.wavePro = 0;
      this.rise(max > 0 ? experience / max : 1);
    };
    if (isFirst) {
      this._feedMaxExp = max;
      this.wavePro = max > 0 ? experience / max : 1;
    } else if (this.isRunningOver) this.rise(1, begin);
    else this.rise(experience / max);
  }

  private rise(share: number, done: () => void = () => {}): void {
    this._tween = new Tween<MagicPetFeedPanel>(this)
      .to({ wavePro: share }, Math.abs(share - this.wavePro) * FILL_MS)
      .onComplete(done)
      .start();
  }

  /**
   * Called before a new tween starts, so that two never write to wavePro at the same time.
   */
  private rest(): void {
    this._tween?.stop();
    this._tween = null;
  }

  /** What the next lesson is, and how far away. */
  private showHint(level: number): void {
    const lesson = PetFeedCfg.instance.getNextSkillCfgByLv(level);
    const [skillId = 0, rank = 0] = lesson?.skill ?? [];
    const name = SkillCfg.instance.getCfgById(skillId)?.name ?? "";
    // For a lesson at level 10 and a pet at level 7 the text names 3 more levels. With no lesson
    // left it is empty.
    this.hintTxt.text = lesson ? `再升${lesson.level - level}级可习得【${name}】${rank}级` : "";
  }

  private showSkills(): void {
    for (const [i, skill] of (MagicPetModel.instance.feedSkills ?? []).entries()) {
      // Skill and icon are matched by index, so the children of skillBox must stand in the order
      // of feedSkills; a place without a skill icon is passed over.
      const icon = this.skillBox.getChildAt(i);
      if (icon instanceof MagicPetSkillItem) icon.setPetSkill(skill, SKILL_DIALOG);
    }
  }
}
