import { Loader } from "./Loader";

/** Holds the one owner count that a control has taken on its picture, and gives it back exactly once. */
export class SkinHold {
  private path = "";

  constructor(private readonly owner: object) {}

  take(path: string): void {
    if (path === this.path) return;
    this.giveBack();
    this.path = path;
    Loader.keepCache(this.owner, path);
  }

  giveBack(checkRes = false): void {
    const path = this.path;
    this.path = "";
    if (path) Loader.clearCache(this.owner, path, checkRes);
  }
}
