-- The complete squads of the nation and of the clan's melee.
local recruit = require "NationRecruit"
local each, tactics = recruit.each, require "Lineup/tactics"
local BOND_LEVEL, COLLECTED = 30, {{type = 5, value = 12}, {type = 8, value = 9}, {type = 14, value = 6}}

local function kits(club, own)
  return list(ask(1607, {}).jerseysList, function(kit) return merge(kit, {userStatus = flag(kit.debrisId == own.kit)}) end)
end

local function wornKit(club, own)
  local data = {}
  login.kit(data, club)
  return {vo = find(kits(club, own), {debrisId = own.kit}) or data.jerseysvo.vo, addList = data.jerseysvo.addList}
end

-- Each player of the eleven wears six pieces, which have about his own stars.
local function equipment(players)
  local pieces = {}
  for _, candidate in ipairs(players) do
    local card = candidate.card
    for category = 1, candidate.position <= 11 and 6 or 0 do
      local star = math.min(7, math.max(4, card.star))
      pieces[#pieces + 1] = {
        id = tostring(card.id * 10 + category), equipmentId = 3000 + 100 * category + 10 * (category % 2 + 1) + star,
        playerId = tostring(card.id), type = category, level = 10 * star - 4, star = star, ir = candidate.type,
        authType = category <= 2 and 5 or 0, authCount = flag(category <= 2), authValue = category <= 2 and 15 or 0}
    end
  end
  return pieces
end

each(1908, 2038, function(_, club, own)
  local players = list(own.candidates, function(candidate) return candidate.position > 0 and candidate or nil end)
  local cards = list(recruit.cards(club, players), function(card, n)
    return merge(card, {indexId = players[n].indexId, ir = players[n].type, rentStatus = 0})
  end)
  local bonds = list(players, function(candidate)
    return candidate.position % 3 == 1 and
           {playerId = candidate.card.playerId, uid = candidate.card.uid, level = BOND_LEVEL + candidate.position, exp = 0}
  end)
  return {lineupStatus = 0, formatId = own.formatId, clubAdd = 0, clubAddId = 0, clubId = club.club,
          equipCollectAdd = COLLECTED, playerFetterList = bonds, eqList = equipment(players), equipReformAtt = {},
          playerReformAdd = {}, userSkinReformList = {}, jerseysvo = wornKit(club, own), playerBattleInstance = cards}
end)

local function manages(own) return own.role == 1 or refuse("只有主教练可以调整阵容") end

each(1909, 2039, function(asked, _, own)
  manages(own)
  local positions = {}
  for position = 1, 11 do
    if asked["position" .. position] then positions[asked["position" .. position]] = position end
  end
  for position, indexId in tostring(asked.alternate or ""):gmatch("(%d+)%-(%d+)") do
    positions[tonumber(indexId)] = tonumber(position)
  end
  for _, candidate in ipairs(own.candidates) do
    if candidate.position > 0 then candidate.position = positions[candidate.indexId] or refuse("阵容已经变动") end
  end
  own.formatId = asked.formatId
end)

each(1910, 2040, function(asked, _, own)
  for indexId, shirt in tostring(asked.number):gmatch("(%d+)%-(%d+)") do
    local candidate = find(own.candidates, {indexId = tonumber(indexId)})
    if candidate then candidate.card.number = tonumber(shirt) end
  end
end)

each(1911, 2041, function(asked, club, own)
  manages(own)
  if (club.kits.levels[asked.debrisId] or -1) < 0 then refuse("没有这件球衣") end
  own.kit = asked.debrisId
end)
each(1913, 2043, function(_, club, own) return {jerseysList = kits(club, own)} end)

each(1900, 2034, function(_, _, own) return own.tactic end)
each(1901, 2035, function(asked, _, own)
  manages(own)
  return tactics.change(own.tactic, asked)
end)

require("Chat").room(1902, 1904, 1903)
