export type Id = string | number;

/** An ISO 8601 time as the server writes it. */
export type Timestamp = string;

/** What operations answer that only tell whether they went through. */
export interface SuccessAnswer {
  success: boolean;
}
