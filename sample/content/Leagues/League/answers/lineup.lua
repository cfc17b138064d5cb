-- The lineup that plays the league. Until the player saves one, it is the one that the club had at the first request.
local shown = require "Lineup/shown"

answer[1150] = function(_, club)
  club.leagueLineup = club.leagueLineup or shown.saved(club)
  return merge({leagueStatus = 0, valueStatus = 0, cardStatus = 1}, club.leagueLineup)
end

answer[1151] = function(_, club)
  club.leagueLineup = shown.saved(club)
  return ask(1150, {})
end
