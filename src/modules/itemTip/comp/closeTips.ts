import { WindowManager } from "../../core/WindowManager";

/** The tips of items that can be used from there. */
const TIPS = [1210, 1211];

export function closeTips(): void {
  for (const id of TIPS) WindowManager.instance.close(id);
}
