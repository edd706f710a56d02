import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Face = RowOf<"chat_expression">;

/** A code such as "[笑]" is text, not a pattern. */
const patternOf = (code: string): RegExp => new RegExp(code.replace(/[.*+?^${}()|[\]\\]/g, "\\$&"), "gi");

const tagOf = (id: number): string => `<img src="resources/icon/expression/${id}.png" width="40" height="36"/>`;

/** The faces of the chat, in two families. */
export class ChatFaceCfg {
  static get instance(): ChatFaceCfg {
    return accessor(ChatFaceCfg);
  }

  private readonly byType = groupBy(
    [...DataCfg.rows("chat_expression")].sort((a, b) => a.id - b.id),
    (row) => row.type,
  );
  private readonly patterns = this.lists(({ code }) => patternOf(code));
  private readonly images = this.lists(({ id }) => tagOf(id));
  private readonly ids = this.lists(({ id }) => id);

  getCfgById(id: number): Face | null {
    return DataCfg.getCfgById("chat_expression", id);
  }

  getCfgByTypeAndId(type: number, id: number): Face | null {
    const face = this.getCfgById(id);
    return face?.type === type ? face : null;
  }

  getFaceIdsByType(type: number): readonly number[] {
    return this.ids.get(type) ?? [];
  }

  /** For each face what finds its code in a text. */
  getFaceNamesByType(type: number): readonly RegExp[] {
    return this.patterns.get(type) ?? [];
  }

  /** For each face the picture that takes the place of its code. */
  getFaceImgsByType(type: number): readonly string[] {
    return this.images.get(type) ?? [];
  }

  private lists<T>(value: (face: Face) => T): ReadonlyMap<number, readonly T[]> {
    return new Map([...this.byType].map(([type, faces]) => [type, faces.map(value)]));
  }
}
