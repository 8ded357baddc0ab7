/** How much the company wants a release to be taken; the store hands the number on. */
export const UpdatePriority = { NOT_REQUIRED: 1, IMMEDIATE: 5 } as const;
