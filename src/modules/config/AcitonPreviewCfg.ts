import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

export type PreviewRow = RowOf<"action_preview">;

/** The functions that are announced before they open. */
export class AcitonPreviewCfg {
  static get instance(): AcitonPreviewCfg {
    return accessor(AcitonPreviewCfg);
  }

  private readonly rows = [...DataCfg.rows("action_preview")].sort((a, b) => a.place - b.place);

  /** In the order of their opening. Without what opens quietly. */
  get_arr(): readonly PreviewRow[] {
    return this.rows.filter(({ isQuiet }) => isQuiet === 0);
  }

  /** Also what opens quietly. */
  ofKind(kind: number): readonly PreviewRow[] {
    return this.rows.filter((row) => row.kind === kind);
  }

  getCfgById(funcId: number): PreviewRow | null {
    return DataCfg.getCfgById("action_preview", funcId);
  }
}
