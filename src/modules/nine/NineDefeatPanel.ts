/*
 * Shows the winner and the defeated of the latest kill for three seconds, with the score gained.
 * Both come from NineModel: each new kill or score redraws its own part, and onOpened draws both,
 * since the kill was stored before the window opened.
 */
import { GlobalData } from "../../base/GlobalData";
import { SHOWN } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import { MonsterResCfg } from "../config/MonsterResCfg";
import type { CompHead } from "../widgets/CompHead";
import { NineModel } from "./NineModel";
import { NineDefeatViewUI } from "./ui/NineDefeatViewUI";

const [SHOWN_MS, A_MONSTER] = [3000, 2];

/** Who has struck whom down, for a moment. */
export class NineDefeatPanel extends NineDefeatViewUI {
  protected override initialize(): void {
    super.initialize();
    this.closeByOthers = false;
    // Taps go through to the scene, so the panel doesn't hinder the fight.
    this.mouseEnabled = false;
    this.centerX = 0;
    // Above the floor's score, below the pages.
    this.layer = 3;
    this.top = 290;
    for (const head of [this.myHead, this.otherHead]) head.showVip(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "NINE_DEFEAT_UPDATE", this, this.update);
    this.addAutoListener(GlobalData.dispatcher, "NINE_SCORE_UPDATE", this, this.updateScore);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
    this.updateScore();
  }

  protected override onCloseed(): void {
    // A panel closed early must drop its timer, or the old one could shut it soon after it opens
    // again.
    this.clearTimer(this, this.close);
    super.onCloseed();
  }

  private update(): void {
    const { defeatInfo } = NineModel.instance;
    if (!defeatInfo) return;
    // Each kill starts the time anew: a second one after 2000 ms keeps the panel up until 5000 ms.
    this.clearTimer(this, this.close);
    this.timerOnce(SHOWN_MS, this, this.close);
    const [defeated, winner] = defeatInfo;
    // myHead takes the winner, whether or not he is the player.
    showHead(this.myHead, winner);
    if (SceneModel.instance.getRoleByObjId(defeated)) showHead(this.otherHead, defeated);
    // A role out of view gives undefined, which hides the monster's frame.
    this.monsterHeadBg.visible = SceneModel.instance.getRoleByObjId(defeated)?.[0] === A_MONSTER;
  }

  private updateScore(): void {
    const [, gain = 0] = NineModel.instance.score ?? [];
    // Without a gain the former text stays.
    if (gain > 0) this.jifenTXT.text = `积分+${gain}`;
  }
}

/** Who isn't in view leaves his place empty. */
function showHead(head: CompHead, id: number): void {
  const role = SceneModel.instance.getRoleByObjId(id);
  head.visible = role !== null;
  if (!role) return;
  if (role[0] === A_MONSTER) {
    // A monster's head comes from the table by its occ, with icon 0 if it has no row; a human
    // brings his own.
    const occ = role[1][1];
    head.setHeadIcon(MonsterResCfg.instance.getCfgById(occ)?.icon ?? 0, occ);
    return;
  }
  const show = role[1][5];
  head.setHeadIcon(Number(show[SHOWN.headIcon]), show[1]);
  head.setHeadBg(Number(show[SHOWN.headShot]));
}
