-- The finals of the euro cup and the team league.
require "Competition/play".replays(1410)
