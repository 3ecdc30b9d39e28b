/** A calendar day, `YYYY-MM-DD`. Compared and sorted as text. */
export type CivilDate = string

/** A wall-clock moment in Germany, `YYYY-MM-DDTHH:MM`, without seconds and zone. Compared and sorted as text. */
export type Stamp = string

/** `YYYY-MM`, the id of a month's record too. */
export type MonthId = string
