export const storyFacts = {
  /** The player is being told how it all began: his role listens. */
  hearsStory: false,
};
