-- The player collection. Players of whom the club has a card can be activated, and those of the main clubs can be
-- raised.
local PROP, ACTIVATE = 1156, 1

function start.collected()  -- the collection's star, by player id
  return by{newcomer = {}, manager = {[10007915] = 2, [10008856] = 1}}
end

local function step(playerId, star) return row("common_player_collect_add", {player_id = playerId, star = star}) end

local function isMain(club, playerId)
  local his = step(playerId, 1).club
  return his == club.icon or his == 20888 or his == 21000
end

local function bestStars(club)
  local best = copy(club.collected)
  for _, card in pairs(club.cards) do
    if step(card.playerId, 1) then best[card.playerId] = math.max(best[card.playerId] or 0, card.star) end
  end
  return best
end

local function state(club)
  local value = 0
  for playerId, reached in pairs(club.collected) do
    for star = 1, reached do value = value + step(playerId, star).collect_num end
  end
  return {
    require = value, propNum = count(PROP),
    level = sql("select count(*) n from common_player_collect_level where require <= " .. value)[1].n,
    playerList = list(bestStars(club),
                      function(star, id) return {playerId = id, level = club.collected[id] or 0, star = star} end),
  }
end

local function raise(club, playerId)
  local star = (club.collected[playerId] or 0) + 1
  spend{[PROP] = step(playerId, star).cost}
  club.collected[playerId] = star
end

function login.collected(data, club)
  data.playerCollect = state(club)
  data.playerCollect.require = nil
end

answer[2249] = function(_, club) return state(club) end

answer[2250] = function(asked, club)
  local best = bestStars(club)
  local function mayRise(id)
    local star = club.collected[id] or 0
    return best[id] and star < best[id] and (star == 0 or isMain(club, id))
  end
  if asked.id > 0 then
    if not mayRise(asked.id) then refuse("球员还没有满足条件") end
    raise(club, asked.id)
    return state(club)
  end
  local activates = asked.levelType == ACTIVATE
  for star = activates and 0 or 1, activates and 0 or 8 do
    for id in sorted(best) do
      local fits = asked.type == 3 or isMain(club, id) == (asked.type == 1)
      if fits and (club.collected[id] or 0) == star and mayRise(id) and count(PROP) >= step(id, star + 1).cost then
        raise(club, id)
      end
    end
  end
  return state(club)
end

return {state = state}
