// Columns of the tables about progress.

