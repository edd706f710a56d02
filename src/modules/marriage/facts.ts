/** "" without a spouse. */
export const marriageFacts = { spouseName: (): string => "" };
