/** Begun by the phone when it starts the app; ended by the first screen that can be used. */
export const FIRST_TIME_TO_BE_INTERACTIVE = 'first_time_to_be_interactive';

export const RECENT_TRANSACTION_HOME_WIDGET_LOAD = 'recent_transaction_home_widget_load';
