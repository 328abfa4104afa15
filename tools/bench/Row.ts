/** A line of the table: what was measured, the result, and the result that we want. */
export type Row = [what: string, measured: string, wanted?: string];

export const ms = (time: number) => `${Math.round(time)} ms`;
export const kb = (bytes: number) => `${Math.round(bytes / 1024)} KB`;
export const mb = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(1)} MB`;
export const percent = (part: number) => `${(part * 100).toFixed(1)} %`;

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
