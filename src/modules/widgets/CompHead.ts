/*
 * Draws head, frame and VIP badge through shared helpers, and remembers the last icon and frame so
 * that setting the same ones again costs nothing.
 */
import { setHeadBg, setHeadIcon, setHeadIconMask } from "../common/heads";
import { setSVIPandVIP } from "../common/vip";
import { WindowManager } from "../core/WindowManager";
import { CompHeadUI } from "./ui/CompHeadUI";

const FREE_VIP = 230;
const RADIUS = 49;

/** A player's head in its frame, with the badge of his VIP level. */
export class CompHead extends CompHeadUI {
  private shownHead = "";
  private shownFrame = 0;

  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.headImg, RADIUS, RADIUS, RADIUS - 2);
    this.vipBox.on("click", this, () => WindowManager.instance.openByActionId(FREE_VIP));
  }

  setHeadIcon(icon: number, occ: number): void {
    // Both numbers make the key, as "3/1" for icon 3 and occ 1, so a change of either one redraws
    // the head.
    const head = `${icon}/${occ}`;
    if (head === this.shownHead) return;
    this.shownHead = head;
    setHeadIcon(this.headImg, occ, icon, false);
  }

  setHeadBg(frameId: number): void {
    // 0 is also the starting value, so frame 0 changes nothing on a fresh or cleared head.
    if (frameId === this.shownFrame) return;
    this.shownFrame = frameId;
    setHeadBg(this.headBg, frameId);
  }

  /** Who shows several players with one head calls this between them. */
  clearData(): void {
    this.shownHead = "";
    this.shownFrame = 0;
  }

  set headIcon(skin: string) {
    // Leaves the remembered key alone: to return to the same icon by `setHeadIcon` afterwards,
    // call `clearData` first.
    this.headImg.skin = skin;
  }

  set headBgIcon(skin: string) {
    this.headBg.skin = skin;
  }

  setVip(vip: number, svip: number): void {
    setSVIPandVIP(vip, svip, this.vipBtn, this.vipNum);
  }

  showVip(shown: boolean): void {
    this.vipBox.visible = shown;
  }
}
