local LOWER, HIGHER, PRICE, SPIRIT = 782, 783, 5000, 21

local function newSpirit(id, headId, stars, playerId)
  return {id = id, headId = headId, stars = stars, playerId = playerId or 0, exper = (stars - 1) * stars * 150}
end

function start.spirits(club)
  local owned = {}
  if by{newcomer = false, manager = true, veteran = true} then
    for slot = 1, 4 do owned[slot] = newSpirit(9300000000 + slot, 50150 + slot, 3, 9000000010) end
    owned[5] = newSpirit(9300000009, 50345, 1)
  end
  for n = 1, by{newcomer = 0, manager = 0, veteran = 12} do
    owned[#owned + 1] = newSpirit(9300000010 + n, (n <= 6 and 50240 or 50520) + (n - 1) % 6 + 1, 1)
  end
  return {owned = owned}
end

gains[SPIRIT] = function(id, club) table.insert(club.spirits.owned, newSpirit(newId(), id, 1)) end

local function forms(club)
  local all = {}
  for i, spirit in ipairs(club.spirits.owned) do
    all[i] = {id = tostring(spirit.id), headId = spirit.headId, stars = spirit.stars, exper = spirit.exper,
              playerId = tostring(spirit.playerId), uid = club.uid}
  end
  return all
end

local function own(club, id)
  for i, spirit in ipairs(club.spirits.owned) do
    if spirit.id == tonumber(id) then return spirit, i end
  end
  refuse("没有这个斗魂")
end

local function card(spirit) return row("common_toukon_heat_evolution", {id = spirit.headId}) end

local function wear(club, chosen, playerId)
  for _, spirit in ipairs(club.spirits.owned) do
    if spirit.playerId == playerId and card(spirit).space == card(chosen).space then spirit.playerId = 0 end
  end
  chosen.playerId = playerId
end

local function powerWith(club, playerId) return club.cards[playerId] and powerOf(club.cards[playerId]) or 0 end

local function worn(club, playerId)
  local ids = {}
  for _, spirit in ipairs(club.spirits.owned) do
    if spirit.playerId == playerId then ids[#ids + 1] = tostring(spirit.id) end
  end
  return {wear = table.concat(ids, "-"), zhanli = powerWith(club, playerId)}
end

function login.spirits(data, club) data.heatList = forms(club) end

answer[2264] = function(asked, club) return forms(club) end

answer[2265] = function(asked, club)
  if asked.type == 0 then
    wear(club, own(club, asked.wearId), asked.playerId)
  else
    local best = {}
    for _, spirit in ipairs(club.spirits.owned) do
      local slot = card(spirit).space
      local free = spirit.playerId == 0 or spirit.playerId == asked.playerId
      if free and (not best[slot] or card(spirit).quality > card(best[slot]).quality) then best[slot] = spirit end
    end
    for _, spirit in pairs(best) do wear(club, spirit, asked.playerId) end
  end
  return worn(club, asked.playerId)
end

answer[2267] = function(asked, club)
  for _, spirit in ipairs(club.spirits.owned) do
    if spirit.playerId == asked.playerId and (asked.type == 1 or spirit.id == asked.wearId) then spirit.playerId = 0 end
  end
  return worn(club, asked.playerId)
end

answer[2268] = function() return {less = count(LOWER), high = count(HIGHER), coin = PRICE} end

answer[2266] = function(asked, club)
  local spirit = own(club, asked.wearId)
  local units = asked.less + asked.high
  spirit.exper = spirit.exper + asked.less * 10 + asked.high * 50
  for id in tostring(asked.soul or ""):gmatch("%d+") do
    local fed, place = own(club, id)
    spirit.exper = spirit.exper + row("common_toukon_heat_expend_exper", {quality = card(fed).quality, stars = fed.stars}).exper
    table.remove(club.spirits.owned, place)
    units = units + 1
  end
  spend{[COIN] = units * PRICE, [LOWER] = asked.less, [HIGHER] = asked.high}
  while spirit.stars < card(spirit).quality and
        spirit.exper >= row("common_toukon_heat_exper_limit", {stars = spirit.stars + 1}).exper do
    spirit.stars = spirit.stars + 1
  end
  return {zhanli = powerWith(club, spirit.playerId), less = count(LOWER), high = count(HIGHER), exper = spirit.exper, stars = spirit.stars,
          coin = tostring(club.coin)}
end
