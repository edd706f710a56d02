import { SkillCfg } from "../config/SkillCfg";
import type { GuTongJingModel } from "./GuTongJingModel";
import type { SkillEntry } from "./messages";

export const [ONE, GROUP] = [0, 1] as const;

/** A row of the weapons: one of them, or a group. */
export interface SkillRecord {
  readonly type: typeof ONE | typeof GROUP;
  readonly skill: SkillEntry[0];
  readonly task: SkillEntry[1];
  /** The names of all weapons of a group. */
  readonly skillName?: string;
}

/** What can rise now comes first, then what is weakest; groups stand before their weapons once those are active. */
export function skillRows(model: GuTongJingModel): SkillRecord[] {
  const entries = model.gutongjingSkillInfo?.[0] ?? [];
  const single = entries.map(([skill, task]): SkillRecord => ({ type: ONE, skill, task }));
  const groups = model.getType().flatMap((type): SkillRecord[] => {
    const own = entries.filter(([[id]]) => model.getSkillCfg(id)?.type === type);
    const [skill, task] = own.findLast(([[id]], i) => i > 0 && model.getSkillCfg(id + 1)) ?? own[0] ?? [];
    if (!skill || !task) return [];
    const names = own.map(([[id]]) => `[${SkillCfg.instance.getCfgById(id)?.name ?? ""}]`);
    return [{ type: GROUP, skill, task, skillName: names.join("、") }];
  });
  const kindFirst = (a: SkillRecord, b: SkillRecord): number => (a.skill[1] > 0 ? b.type - a.type : a.type - b.type);
  return [...single, ...groups].sort((a, b) => a.task[1] - b.task[1] || a.skill[1] - b.skill[1] || kindFirst(a, b));
}
