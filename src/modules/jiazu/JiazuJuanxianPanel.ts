/*
 * Shows the guild's level beside the next one and lets the player donate through four boxes. show
 * redraws everything from JiazuModel, while changes of bag or money redraw just the boxes. A click
 * ends in donate, which asks for confirmation if there is a price. Pressing one of the HELD boxes
 * also starts a timer that calls donate until letGo stops it, so hold and letGo must stay paired.
 */
import { GlobalData } from "../../base/GlobalData";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { useCurrencyConfirm } from "../common/costs";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { FamilyDonatedConfig, FamilyLevelConfig, type GuildLevelRow } from "../config/familyTables";
import { WindowManager } from "../core/WindowManager";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { showEmblem } from "./showEmblem";
import { JiazuJuanxianViewUI } from "./ui/JiazuJuanxianViewUI";

const REWARDS = 2446;
const REPEAT_MS = 300;
/** These repeat while they are held. */
const HELD = [1, 2];
/**
 * The x of the current level's box: the first beside the next level's box, the second when that
 * one is hidden.
 */
const [BESIDE_NEXT, ALONE] = [255, 379];
const ALL = 0;

/** What members give their guild, and what its level gives them. */
export class JiazuJuanxianPanel extends JiazuJuanxianViewUI {
  private _barWid = 0;
  private _selectType = 0;
  private _selectBtn: Button | null = null;

  protected override initialize(): void {
    super.initialize();
    // Taken before showLevel first resizes the bar, since the full width could not be recovered
    // afterwards.
    this._barWid = this.prg_level.width;
    for (const [i, box] of this.boxes.entries()) {
      const id = JiazuModel.instance.juanxianIdList[i] ?? 0;
      box.btn.on("click", this, this.donate, [id]);
      // The click stays bound on these too, so a short press still donates without the timer.
      if (HELD.includes(id)) box.btn.on("mousedown", this, this.hold, [id, box.btn]);
    }
    this.btn_allset.on("click", this, () => JiazuCtrl.instance.familyDonatedReq(ALL));
    this.btnJXReward.on("click", this, () => WindowManager.instance.openDialog(REWARDS));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["JIAZU_JUANXIAN_RES", "JIAZU_SELF_RES", "JIAZU_HURT_RES"] as const) {
      this.addAutoListener(dispatcher, event, this, this.show);
    }
    // Stocks affect prices and red points but not the level, so the boxes alone are redrawn.
    for (const event of ["BAG_UPDATE", "PLAYER_UPDATE_MONEY"] as const) {
      this.addAutoListener(dispatcher, event, this, this.showBoxes);
    }
    this.addAutoRegisteRedPoint(this.rpJuanxianReward, ["rp_jiazu_juanxian_reward"]);
  }

  protected override removeListeners(): void {
    // Ends a hold that is still running; otherwise its timer and stage handlers would go on
    // donating after the panel has gone.
    this.letGo();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private get boxes() {
    return [this.box_1, this.box_2, this.box_3, this.box_4] as const;
  }

  private show(): void {
    const { selfFamilyInfo: guild } = JiazuModel.instance;
    showEmblem(this, guild);
    // Without a guild the panel shows level 1 with no experience.
    this.showLevel(guild?.[5] ?? 1, guild?.[6] ?? 0);
    this.showBoxes();
  }

  private showBoxes(): void {
    for (const [i, box] of this.boxes.entries()) box.show(JiazuModel.instance.juanxianIdList[i] ?? 0);
  }

  private showLevel(level: number, exp: number): void {
    // Either row may be missing, past the last level for instance; the fallbacks below then show 0
    // or empty text.
    const [row, next] = [level, level + 1].map((each) => FamilyLevelConfig.instance.getConfigByLevel(each));
    const need = row?.nextExp ?? 0;
    this.txt_lv.text = `Lv.${level}`;
    this.lb_jingyan.text = need > 0 ? `${exp}/${need}` : `${exp}`;
    // With a full width of 400, 50 of 200 experience gives 100. Min keeps surplus experience
    // inside the frame, and a need of 0 fills the bar without dividing by it.
    this.prg_level.width = need > 0 ? Math.min(1, exp / need) * this._barWid : this._barWid;
    this.prg_level.visible = need === 0 || exp > 0;
    this.txt_lv2.text = `Lv.${level}`;
    this.txtPopulationCur.text = `${row?.population ?? 0}`;
    this.txtGongfengLvCur.text = `${row?.halllevel ?? 0}`;
    showLines(row, [
      [this.txt_sm_name1, this.txt_sm1],
      [this.txt_gj_name1, this.txt_gj1],
      [this.txt_fy_name1, this.txt_fy1],
    ]);
    // A need of 0 counts as the last level: the next box disappears and the current one moves
    // over.
    this.box_lv2.visible = need > 0;
    this.box_lv1.x = need > 0 ? BESIDE_NEXT : ALONE;
    this.txt_lv3.text = `Lv.${level + 1}`;
    this.txtPopulationNext.text = `${next?.population ?? 0}`;
    this.txtGongfengLvNext.text = `${next?.halllevel ?? 0}`;
    showLines(next, [
      [this.txt_sm_name2, this.txt_sm2],
      [this.txt_gj_name2, this.txt_gj2],
      [this.txt_fy_name2, this.txt_fy2],
    ]);
  }

  // ---- giving

  private donate(id: number): void {
    const [item = 0, count = 0] = FamilyDonatedConfig.instance.getConfigByLevel(id)?.constItem ?? [];
    const send = (): void => JiazuCtrl.instance.familyDonatedReq(id);
    // A donation without a cost item has nothing to confirm and is sent at once.
    if (item > 0) useCurrencyConfirm(item, count, send);
    else send();
  }

  private hold(id: number, button: Button): void {
    // Clears an earlier hold first, so that two presses never leave two sets of handlers behind.
    this.letGo();
    this._selectType = id;
    this._selectBtn = button;
    this.timerLoop(REPEAT_MS, this, this.repeat);
    // Listened for on the stage, because the pointer may be off the button when it moves or is
    // released.
    Stage.instance.on("mousemove", this, this.moved);
    Stage.instance.on("mouseup", this, this.letGo);
  }

  private repeat(): void {
    this.donate(this._selectType);
  }

  /** Who slides off the button has changed his mind. */
  private moved({ stageX, stageY }: PointerInfo): void {
    const button = this._selectBtn;
    if (!button) return;
    const { x, y } = button.globalToLocal({ x: stageX, y: stageY });
    // Local coordinates start at the button's corner: on one 100 wide, x = 100 still holds and x =
    // 101 lets go.
    if (x < 0 || y < 0 || x > button.width || y > button.height) this.letGo();
  }

  private letGo(): void {
    // Caller and method must match those given in hold, or nothing is removed. Calling this with
    // no hold running is normal, as hold itself does.
    this.clearTimer(this, this.repeat);
    Stage.instance.off("mousemove", this, this.moved);
    Stage.instance.off("mouseup", this, this.letGo);
    this._selectBtn = null;
  }
}

/** What a level gives each member. */
function showLines(
  row: GuildLevelRow | null | undefined,
  lines: readonly (readonly [name: Text, value: Text])[],
): void {
  for (const [i, [name, value]] of lines.entries()) {
    // A missing row or attribute gives id 0; if no configuration is found for it, both texts stay
    // empty.
    const [id, amount] = row?.attr[i] ?? [0, 0];
    const attribute = AttrItemCfg.instance.getCfgById(id);
    name.text = attribute?.[1] ?? "";
    // Attributes flagged in field 2 are fractions: 0.05 becomes +5.00%, while a plain 12.4 becomes
    // +12.
    value.text = !attribute ? "" : attribute[2] ? `+${(amount * 100).toFixed(2)}%` : `+${Math.round(amount)}`;
  }
}
