-- The cards for condition and stamina. A card lasts for a week, for the eleven or for one player, and restores them
-- each morning. club.recovery has the time at which each card ends. Using another card makes it last longer.
local BEST, RESTED = 1, 100
local KINDS = {statusVo = {player = 1120, team = 1121, restores = "form", to = BEST},
               powerVo = {player = 1122, team = 1123, restores = "stamina", to = RESTED}}

function start.recovery() return {statusVo = {team = 0, players = {}}, powerVo = {team = 0, players = {}}} end

local function kindForm(ends)
  return {teamEndTime = ends.team > now() and date(ends.team) or "", playerEndList = list(ends.players, function(time, id)
    return time > now() and {id = tostring(id), endTime = date(time)}
  end)}
end

local function form(club)
  return {statusVo = kindForm(club.recovery.statusVo), powerVo = kindForm(club.recovery.powerVo)}
end

function login.recovery(data, club) data.modePropVo = form(club) end

local function prolong(ends, key) ends[key] = math.max(ends[key] or 0, now()) + 7 * DAY end

answer[2151] = function(asked, club)
  for kind, card in pairs(KINDS) do
    local ends = club.recovery[kind]
    if asked.propId == card.team then prolong(ends, "team") end
    if asked.propId == card.player then prolong(ends.players, ownCard(asked.playerId).id) end
  end
  spend{[asked.propId] = 1}
  return form(club)
end

function daily.recovery(club)
  for kind, card in pairs(KINDS) do
    local ends = club.recovery[kind]
    for id, one in pairs(club.cards) do
      local last = math.max(ends.players[id] or 0, one.position >= 1 and one.position <= 11 and ends.team or 0)
      if last > now() then one[card.restores] = card.to end
    end
  end
end
