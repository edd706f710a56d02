/*
 * Keeps a list, a page size and a current page, and hands out the slice for a page on request.
 * Both buttons and the `page` setter go through `setPage`, which clamps the page, greys the
 * buttons and raises "change".
 */
import { EventDispatcher } from "../../engine/events/EventDispatcher";
import type { Component } from "../../engine/ui/Component";

/** Shows a list page by page. Raises "change" when another page is asked for. */
export class CommonPage<T = unknown> extends EventDispatcher {
  totalPage = 0;
  private datas: readonly T[] = [];
  private pageSize = 1;
  /** From 1 on. */
  private _page = 0;

  constructor(
    private readonly prevBtn: Component,
    private readonly nextBtn: Component,
  ) {
    super();
    prevBtn.on("click", this, this.turn, [-1]);
    nextBtn.on("click", this, this.turn, [1]);
  }

  /**
   * Clamps the current page to the new list but raises no "change", so the caller redraws by
   * himself. 7 entries at 3 a page make 3 pages; an empty list still counts as 1.
   */
  setPageData(datas: readonly T[] | null, pageSize = 1): void {
    this.datas = datas ?? [];
    this.pageSize = pageSize;
    this.totalPage = Math.max(1, Math.ceil(this.datas.length / pageSize));
    this.refresh();
  }

  getPageData(page: number): readonly T[] | null {
    if (page < 1 || this.datas.length === 0) return null;
    return this.datas.slice((page - 1) * this.pageSize, page * this.pageSize);
  }

  get page(): number {
    return this._page;
  }

  set page(value: number) {
    this.setPage(value);
  }

  setPage(page: number, fire = true): void {
    this._page = Math.max(0, page);
    this.refresh();
    if (fire) this.event("change");
  }

  /** Grey buttons go on to react: the page stays within its range. */
  private refresh(): void {
    // Until data is set `totalPage` is 0 and the page stays 0.
    this._page = Math.max(Math.min(1, this.totalPage), Math.min(this._page, this.totalPage));
    this.prevBtn.gray = this._page <= 1;
    this.nextBtn.gray = this._page >= this.totalPage;
  }

  private turn(by: number): void {
    this.page += by;
  }
}
