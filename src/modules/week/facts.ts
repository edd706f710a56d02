/** The events of the week whose entries have nothing more to offer. */
export const weekFacts = {
  isOver: (): boolean => false,
  isCarnivalOver: (): boolean => false,
};
