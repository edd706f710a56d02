/*
 * Shows the soul that GauntletDragonCfg gives as its highest, with name, rank, needed jewel level
 * and a moving figure. The figure is created once with the dialog, and each opening places it anew
 * and resets it to the soul's look.
 */
import { ExteriorCfg } from "../config/ExteriorCfg";
import { GauntletDragonCfg } from "../config/GauntletDragonCfg";
import { AvatarClip } from "../widgets/AvatarClip";
import { GlovesDragonAlertUI } from "./ui/GlovesDragonAlertUI";

/** The highest dragon soul, as a reason to go on. */
export class GlovesDragonAlert extends GlovesDragonAlertUI {
  private readonly model = AvatarClip.create();

  protected override initialize(): void {
    super.initialize();
    this.effBox.addChild(this.model);
  }

  override onOpened(): void {
    super.onOpened();
    const cfg = GauntletDragonCfg.instance;
    const soul = cfg.maxCfg();
    if (!soul) {
      this.close();
      return;
    }
    const look = ExteriorCfg.instance.getCfgById(soul.show);
    this.nameTex.text = soul.name;
    this.lvTex.text = `${soul.id}阶`;
    this.desTex.text = `鬼玺神戒全部升到${soul.level}级可觉醒此龙魂`;
    this.model.avatarX = look?.deviationX ?? 0;
    this.model.avatarY = look?.deviationY ?? 0;
    // A scale of 0 also becomes 1 here, since the figure would vanish at 0; the offsets above may
    // well be 0.
    this.model.avatarScale = look?.scale || 1;
    this.model.reset(soul.show);
  }
}
