-- The kits. Their pieces are counted goods.
local PIECES, NOT_MADE, HOME_KIT = 15, -1, 6001

-- kit, level, pieces
local GROWN = {
  {6001, 3, 8}, {6002, 0, 40}, {6101, 9, 3}, {6103, -1, 30}, {6105, -1, 4}, {6102, 4, 21}, {6104, 2, 12}, {6106, 1, 6},
  {6107, -1, 7}, {6108, 5, 18}, {6109, 3, 26}, {6110, 1, 9},
}

function start.kits()
  local levels = {}
  for _, kit in ipairs(by{newcomer = {{HOME_KIT, 0, 2}}, manager = GROWN}) do
    levels[kit[1]] = kit[2]
    gain{type = PIECES, id = kit[1], num = by{veteran = 900} or kit[3]}
  end
  return {worn = HOME_KIT, levels = levels}
end

local function cost(level) return (row("common_jerseys_level", {level = level + 1}) or {}).need_num end

local function form(club, id)
  local level, pieces = club.kits.levels[id] or NOT_MADE, count(id, PIECES)
  return {debrisId = id, level = level, num = pieces, levelStatus = flag(pieces >= (cost(level) or math.huge)),
          userStatus = flag(id == club.kits.worn)}
end

-- Returns the bonuses by their type. A kit that isn't worn gives half of its bonus.
local function bonuses(club)
  local sums = {}
  for id, level in pairs(club.kits.levels) do
    local kit = row("common_jerseys_info", {debris_id = id, club = club.club}) or row("common_jerseys_info", {debris_id = id})
    local value = kit.add_grow * (level + 1)
    sums[kit.add_type] = (sums[kit.add_type] or 0) + (id == club.kits.worn and value or math.floor(value / 2))
  end
  return list(sums, function(value, type) return value > 0 and {type = type, value = value} end)
end

function login.kit(data, club)
  data.jerseysvo = {levelStatus = 0, vo = form(club, club.kits.worn), addList = bonuses(club)}
end

answer[1607] = function(_, club) return {jerseysList = list(GROWN, function(kit) return form(club, kit[1]) end)} end

answer[1608] = function(asked, club)
  local kit = form(club, asked.debrisId)
  spend{type = PIECES, id = kit.debrisId, num = cost(kit.level) or refuse("已经是最高等级")}
  club.kits.levels[kit.debrisId] = kit.level + 1
  return {level = kit.level + 1, num = count(kit.debrisId, PIECES)}
end

answer[1609] = function(asked, club)
  if form(club, asked.debrisId).level == NOT_MADE then refuse("没有这件球衣") end
  club.kits.worn = asked.debrisId
end
