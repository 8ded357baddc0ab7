/** What answers say of their request, beside what it was for. */
export const DONE = { code: '200', success: true };

export const decline = (message: string) => ({ code: '400', success: false, message });
