/** The city's challenge, wave after wave. */
export const cityWavesFacts = { onSceneStart: (): void => {} };
