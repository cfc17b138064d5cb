-- The chat of the country's team, and its friendly matches.
local squad = require "EuroSquad"
local show = require "Show"

require("Chat").room(1399, 1420, 1398)

answer[1411] = function(_, club)
  local own = squad.own(club)
  own.friendly = math.max(0, own.friendly - 1)
  return show.watch(eleven(club), eleven(rival(7)))
end
