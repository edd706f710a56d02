/** The level that is paid for, shown as SVIP. */
export const vipFacts = { vipLevel: (): number => 0 };
