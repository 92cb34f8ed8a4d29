// Columns of the tables that say what can be done on a day.

