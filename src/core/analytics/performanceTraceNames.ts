/** Ended by the first screen that can be used. Only native code runs early enough to begin it. */
export const FIRST_TIME_TO_BE_INTERACTIVE = 'first_time_to_be_interactive';

export const RECENT_TRANSACTION_HOME_WIDGET_LOAD = 'recent_transaction_home_widget_load';
