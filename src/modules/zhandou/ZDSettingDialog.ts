import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import { isInBossCity, isInSixKarmaCity } from "../dungeon/DungeonUtil";
import { PlayerModel } from "../player/PlayerModel";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import { ZDSettingDialogUI } from "./ui/ZDSettingDialogUI";

/** What the server keeps for the player: whom he spares, and what his role does once it has beaten somebody. */
const [FAMILY, SERVER, GOES_ON] = [18, 19, 20];
/** Whom the role may fight in the boss city: everybody, or all but those whom the player spares. */
const [ALL, PLAYERS] = [1, 2];
/** The second group of settings is there where one goes on to something after a fight. */
const [WITH_BOTH, WITH_FIRST] = [360, 256];

/** Whom the role fights by itself where players are fought. */
export class ZDSettingDialog extends ZDSettingDialogUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SETTING_RES", this, this.refresh);
    this.addAutoListener(this.jzBtn, "click", this, () => this.spare(FAMILY, this.jzBtn, SERVER));
    this.addAutoListener(this.bfBtn, "click", this, () => this.spare(SERVER, this.bfBtn, FAMILY));
    this.addAutoListener(this.btnContinue, "click", this, () => store(GOES_ON, !this.btnContinue.selected));
  }

  protected override setOpenParam(): void {
    const [isCity, isSixPaths] = [isInBossCity(), isInSixKarmaCity()];
    this.bfBox.visible = !isCity && !isSixPaths;
    this.set2.visible = isCity || isSixPaths;
    this.height = this.set2.visible ? WITH_BOTH : WITH_FIRST;
    this.txtContinue.text = isCity
      ? "击败玩家后,自动攻击或采集刚才选中的BOSS和水晶(取消勾选则不做其他动作)"
      : "击败玩家后,自动攻击刚才选中的BOSS(取消勾选则不做其他动作)";
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
  }

  /** Buttons change when the server has answered, not with the tap. */
  private refresh(): void {
    const buttons = new Map<number, Button>([
      [FAMILY, this.jzBtn],
      [SERVER, this.bfBtn],
      [GOES_ON, this.btnContinue],
    ]);
    for (const [id, value] of RenameModel.instance.getSettingData) {
      const button = buttons.get(id);
      if (button) button.selected = value >= 1;
    }
  }

  /** One spares either one's family or one's server. */
  private spare(setting: number, { selected }: Button, other: number): void {
    if (!selected) store(other, false);
    store(setting, !selected);
    if (setting === FAMILY && isInBossCity()) PlayerModel.instance.pkMode = selected ? ALL : PLAYERS;
  }
}

const store = (setting: number, on: boolean): void => RenameCtrl.instance.getSettingSetReq(setting, on ? 1 : 0);
