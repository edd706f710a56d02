/*
 * Shows won items on a banner with an optional button, whose callback runs after the banner has
 * closed.
 */
import { ItemBanner } from "./ItemBanner";
import type { AlertParams } from "./openAlert";

/** What has been won, with a button when there is something to go on with. */
export class CommonRewardsShow extends ItemBanner {
  protected readonly grid = {
    gap: [25, 25],
    mostRows: 2,
    scrolled: 290,
    title: "jiesuan/font_gongxihuodei.png",
  } as const;
  private goOn: (() => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    this.goBtn.on("click", this, this.goOnTapped);
  }

  protected override setOpenParam(param: AlertParams[900815] | null): void {
    if (!param) return;
    const [items, button] = param;
    // Must be settled before show, which makes room for the button only if it is visible.
    this.goBtn.visible = button !== undefined;
    this.goBtn.label = button?.[1] ?? "确定";
    // Replaced at each opening, so that no callback of an earlier one remains.
    this.goOn = button?.[0] ?? null;
    this.show(items);
  }

  private goOnTapped(): void {
    this.close();
    this.goOn?.();
  }
}
