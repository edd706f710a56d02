/*
 * Shows tabs with tasks, topics and more, of which only the open ones appear. Choosing a tab hides
 * the host's buttons, switches the boxes, and then fills the tab. For tasks it also asks
 * WXGalleryModel for fresh counts; the answer comes back as an event that runs refresh. The host's
 * buttons lie outside the game's own display tree, so this class shows, hides and destroys them by
 * hand.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { HostButton } from "../../base/platform/MiniGameHost";
import { BlendCfg } from "../config/BlendCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { askForPermission } from "./askForPermission";
import { clubButtonOver } from "./clubButton";
import { type GalleryLink, GalleryLinkItem } from "./GalleryLinkItem";
import type { GalleryTask } from "./GalleryTaskItem";
import { WXGalleryDialogUI } from "./ui/WXGalleryDialogUI";
import { WXGalleryModel } from "./WXGalleryModel";

const ON_THIRD = 28160;
const [CIRCLE, ACCOUNT] = [89015, 89014];
const [GROUND, LINKS] = [360004, 360003];
const WECHAT = 1;
/**
 * LINK_WORDS is how many strings in a row describe one post.
 */
const [STEP, TABS, LINK_WORDS] = [155, 4, 4];
const [TASKS, TOPICS, THIRD] = [0, 1, 2];

/** The game's circle at the host: what to do there, and posts to read. */
export class WXGalleryDialog extends WXGalleryDialogUI {
  private tab = TASKS;
  private button: HostButton | null = null;

  protected override initialize(): void {
    super.initialize();
    for (const [i, button] of this.buttons.entries()) button.on("click", this, this.showTab, [i]);
    this.galleryBtn.on("click", this, askForPermission);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "WX_GALLERY_STATUS_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "ON_ACTIVITY_DAILYREWARD", this, this.refresh);
    // The player may have liked or written something while away, so the counts are asked for
    // again, though only where they are shown.
    this.addAutoListener(dispatcher, "ON_GAMESHOW", this, () => {
      if (this.tab === TASKS) WXGalleryModel.instance.updateYouxuquanStatus();
    });
  }

  override onOpened(): void {
    super.onOpened();
    const functions = FuncOpenModel.instance;
    // The first two tabs depend on the same function. There is no entry for the fourth button, so
    // it falls back to false and stays hidden.
    const isShown = [CIRCLE, CIRCLE, ACCOUNT].map((id) => functions.getFuncIsOpen(id));
    // The filter also sets each button's visibility, by the assignment inside it. With only CIRCLE
    // open, two buttons remain at 0 and 155, and btnBox is centred as 310 wide.
    const shown = this.buttons.filter((button, i) => (button.visible = isShown[i] ?? false));
    for (const [i, button] of shown.entries()) button.x = i * STEP;
    this.btnBox.x = (this.width - shown.length * STEP) / 2;
    this.showTab(this.dialogId === ON_THIRD ? THIRD : TASKS);
  }

  protected override onCloseed(): void {
    // Without this the host's buttons would remain on the screen after the dialog has gone.
    this.hideButtons();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    // Covers only the button over galleryBtn; the rows destroy their own.
    this.button?.destroy?.();
    super.onDestroy();
  }

  private get buttons() {
    // The order matches the tab numbers and the boxes in showTab.
    return [this.btn1, this.btn2, this.btn3, this.btn4];
  }

  private get isWeChat(): boolean {
    return DeviceInfoManager.os() === WECHAT;
  }

  private get links(): readonly GalleryLinkItem[] {
    return this.list2.cells.filter((cell) => cell instanceof GalleryLinkItem);
  }

  private hideButtons(): void {
    this.button?.hide();
    for (const link of this.links) link.showButton(false);
  }

  private showTab(tab: number): void {
    this.tab = tab;
    // Comes before the switch, so that no button of the former tab is left over the new one.
    this.hideButtons();
    const boxes = [this.yxqBox, this.rtBox, this.gzhBox, this.kfBox];
    for (let i = 0; i < TABS; i++) {
      const [box, button] = [boxes[i], this.buttons[i]];
      if (box) box.visible = i === tab;
      if (button) button.selected = i === tab;
    }
    if (tab === TASKS) {
      this.bgImg.skin = `resources/icon/wxquan/${BlendCfg.instance.getStringParam(GROUND)?.[0] ?? ""}.png`;
      WXGalleryModel.instance.updateYouxuquanStatus();
    }
    if (tab === TOPICS) this.showLinks();
    this.refresh();
  }

  private refresh(): void {
    // Events arrive whichever tab is open, and without this check they would bring the button back
    // over another tab.
    if (this.tab !== TASKS) return;
    const model = WXGalleryModel.instance;
    const tasks: readonly GalleryTask[] = [
      [89011, "加入游戏圈任务", model.isFollowYouxiquan() ? 1 : 0],
      [89012, "每日点赞1个游戏圈官方帖子", model.getPost()],
      [89013, "每日评论1次游戏圈官方帖子", model.getSend()],
      [89016, "每日游戏圈发帖", model.getmySend()],
    ];
    this.list1.array = tasks;
    if (!this.isWeChat) return;
    // With the button hidden, taps reach galleryBtn, which asks for the permission.
    if (model.isUseForbiden()) {
      this.button?.hide();
      return;
    }
    this.button ??= clubButtonOver(this.galleryBtn);
    this.button?.show();
  }

  private showLinkButtons(): void {
    // Runs later than showLinks, when the player may have changed tabs, so the tab is checked
    // again here.
    for (const link of this.links) link.showButton(this.tab === TOPICS);
  }

  private showLinks(): void {
    const words = BlendCfg.instance.getStringParam(LINKS) ?? [];
    // An incomplete group at the end is dropped: 9 words give 2 posts, from words 0 to 3 and 4 to
    // 7.
    this.list2.array = Array.from({ length: Math.floor(words.length / LINK_WORDS) }, (_, i): GalleryLink => {
      const [name = "", head = "", ground = "", link = ""] = words.slice(i * LINK_WORDS, (i + 1) * LINK_WORDS);
      return [name, head, ground, link];
    });
    // The host wants to know where the buttons are: they have to be there first.
    if (this.isWeChat) this.callLater(this.showLinkButtons);
  }
}
