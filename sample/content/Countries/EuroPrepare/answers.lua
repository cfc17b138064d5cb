-- The chat of the country's team, and its friendly matches.
local squad = require "EuroSquad"
local show = require "Show"

require("Chat").room(1399, 1420, 1398)

answer[1411] = function(_, club)
  local own = squad.own(club)
  if own.friendly > 0 then
    own.friendly = own.friendly - 1
  elseif own.leads then
    spend{[DIAMOND] = squad.PRICE}
  end
  return show.watch(eleven(club), eleven(rival(7)))
end
