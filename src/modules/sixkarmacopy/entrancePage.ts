let wanted = 0;

/** Several functions lead to one entrance: it opens with the path of the function that was asked for. */
export const entrancePage = {
  ask(funcId: number): void {
    wanted = funcId;
  },
  take(): number {
    const funcId = wanted;
    wanted = 0;
    return funcId;
  },
};
