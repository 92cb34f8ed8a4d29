// Columns of the tables about what stands on the world map.

