type Task = readonly [taskId: number, state: number, progress: number];

const DONE = 1;

/** The tasks after news of one of them: what can be claimed moves up, above the rest. */
export function withNews(tasks: readonly Task[], news: Task): Task[] {
  const isListed = tasks.some(([id]) => id === news[0]);
  const now = isListed ? tasks.map((task) => (task[0] === news[0] ? news : task)) : [...tasks, news];
  return now.sort(([, a], [, b]) => Number(b === DONE) - Number(a === DONE));
}
