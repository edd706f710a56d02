import type { Feature } from "../core/Feature";
import { noticeError } from "../notice/noticeError";
import { jiazuFacts } from "./facts";

const TASKS = 2437;
const NO_GUILD = 42708;

export default {
  windowRules: { [TASKS]: { way: tasksOfMembers } },
  collects: { 2430: [85030, 85020, 85040] },
} satisfies Feature;

function tasksOfMembers(): number {
  if (jiazuFacts.guildName()) return TASKS;
  noticeError(NO_GUILD);
  return 0;
}
