/** When the governors' boss appears, on the server's clock. */
export const jiumentiduFacts = { bossStart: (): number => 0 };
