/*
 * Builds a list of advice from two configured lists under one id: numbers name the functions, and
 * strings come in pairs of icon and text. Entries are dropped only after the pairing, so the
 * places in both lists still match.
 */
import { BlendCfg } from "../config/BlendCfg";
import { isOffered } from "../main/entries";
import { PlayerModel } from "../player/PlayerModel";
import { LineClearMoreItem } from "./LineClearMoreItem";
import { type Advice, LineClearMoreUI } from "./ui/LineClearMoreUI";

const [EXPERIENCE, RANKING] = [32004, 56008];
/** Not before the server's second day. */
const LATER: readonly number[] = [231, 2311, 111];

/** Lists ways to gain more; which ones, a parameter says. */
export class LineClearMoreAlert extends LineClearMoreUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = LineClearMoreItem;
  }

  protected override setOpenParam(paramId: number | null): void {
    const id = paramId ?? EXPERIENCE;
    const cfg = BlendCfg.instance;
    const texts = cfg.getStringParam(id) ?? [];
    const isFirstDay = PlayerModel.instance.openDay === 1;
    // Entry i takes strings 2i and 2i + 1, so the third reads places 4 and 5. A missing string
    // becomes empty, and the entry stays.
    const advice = (cfg.getIntParam(id) ?? []).map(
      (funcId, i): Advice => [funcId, texts[i * 2] ?? "", texts[i * 2 + 1] ?? ""],
    );
    this.titleTex.text = id === RANKING ? "冲榜秘诀" : "经验加成";
    this.list.array = advice.filter(([funcId]) => !(isFirstDay && LATER.includes(funcId)) && isOffered(funcId));
    this.list.scrollTo(0);
  }
}
