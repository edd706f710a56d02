/*
 * Puts a large model into a holder and lets it speak one random line in the page's speech box. The
 * page lends the box, the text and the timer, so a new boss replaces both model and words.
 */
import type { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import { getRandomInt } from "../common/numbers";
import { MonsterResCfg } from "../config/MonsterResCfg";
import type { BaseView } from "../core/BaseView";
import { showBoss } from "../lilian/showBoss";
import { AvatarClip } from "../widgets/AvatarClip";

const SECOND = 1000;

interface Page extends BaseView {
  readonly sayBox: Box;
  readonly sayTex: Text;
}

/** A boss as large as the page allows, with something to say. */
export class BossStage {
  private readonly model = AvatarClip.create(1024, 1024, 1024);

  constructor(
    private readonly page: Page,
    holder: Box,
  ) {
    holder.addChild(this.model);
  }

  selectShowModel(monsterId: number): void {
    const lines = showBoss(this.model, monsterId);
    const { page } = this;
    page.sayBox.visible = lines.length > 0;
    // With no lines there is no entry to pick, so the text becomes empty inside a hidden box.
    page.sayTex.text = lines[getRandomInt(0, lines.length - 1)] ?? "";
    // The config gives seconds, so 3 becomes 3000 milliseconds.
    page.timerOnce((MonsterResCfg.instance.getCfgById(monsterId)?.speaks ?? 0) * SECOND, this, this.fallSilent);
  }

  private fallSilent(): void {
    this.page.sayBox.visible = false;
  }
}
