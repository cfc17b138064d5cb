-- The cups as the cup hub shows them, and their awards.
local play = require "Competition/play"

extend(1195, function(data)
  merge(data, {faCupStatus = 1, faCupLevel = 6, faCupGroup = 9, championCupStatus = 1, championCupLevel = 5,
               championCupGroup = 1, championCupFinalGroup = 1, uefaCupStatus = 2, uefaCupLevel = 3, uefaCupGroup = 1,
               faCup = merge(play.match(play.OWN, 9, 3, true, true), {time = "11:00"}),
               championCup = merge(play.match(3, play.OWN, 5, false), {time = "20:00", matchLevel = 5, homeStatus = 1})})
end)

answer[1194] = function() return {cupAward = play.awards(7)} end
answer[1198] = function() return {cupAward = play.awards(6, "level", 3)} end
answer[1315] = function() return {cupAward = play.awards(6, "level", 2)} end
