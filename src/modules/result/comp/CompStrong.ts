import { CompStrongUI } from "../ui/CompStrongUI";

/** Encourages who has lost. */
export class CompStrong extends CompStrongUI {
  setData(): void {}
}
