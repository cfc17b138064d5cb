-- The rankings of the two collections have the same clubs. Their points depend on those of the player's club. Clubs
-- above it get additional points, so that they are ahead even if it has collected nothing yet.
local RANKED, LEAD, HEAD_START = 30, 0.08, 15

local function placeOf(tab) return 2 + 3 * tab end  -- rank of the player's club

local function ranking(tab, club, points, more)
  local own = placeOf(tab)
  return {kuafuStatus = 1, rankList = list(range(1, RANKED), function(rank)
    local team = rank == own and club or rival(rank + 12 * (tab - 1))
    local share = rank < own and 1 + LEAD * (own - rank) or (RANKED + 1 - rank) / (RANKED + 1 - own)
    return merge({rank = rank, uid = team.uid, teamName = team.teamName, channel = team.channel, sid = team.sid,
                  propNum = math.ceil(points * share) + HEAD_START * math.max(0, own - rank)}, more(team, rank, share))
  end)}
end

answer[2251] = function(asked, club)
  local points = require("Collection/players").state(club).require
  return ranking(asked.type, club, points, function(team) return {icon = team.icon} end)
end

local function prizes(rank) return goods{[DIAMOND] = 220 - 6 * rank, [717] = rank <= 10 and 10 or nil} end

require("Email").season(2246, "收藏排行", 0, function() return weeklySeason(1) end, function(club)
  if require("Collection/equipment").summary(club).propNum == 0 then return nil end
  local won = {}
  for tab = 1, 3 do  -- of the server, of all servers, and of the friends
    for _, one in ipairs(prizes(placeOf(tab))) do won[#won + 1] = one end
  end
  return won
end)

answer[2246] = function(asked, club)
  local own = require("Collection/equipment").summary(club)
  local place = placeOf(asked.type)
  return ranking(asked.type, club, own.propNum, function(_, rank, share)
    return {pre = ("%.1f"):format(math.min(100, own.pre * share + 2 * math.max(0, place - rank))), propList = prizes(rank)}
  end)
end
