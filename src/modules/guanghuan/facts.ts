/** When the halo's draws end, on the server's clock. */
export const guanghuanFacts = { end: (): number => 0 };
