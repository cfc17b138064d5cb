-- The match player that the game loads at its start.
matchPlayer = {version = 1}
