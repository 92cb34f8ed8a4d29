// Columns of the tables about troops and heroes' skills in battle.

