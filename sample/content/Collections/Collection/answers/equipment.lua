-- The showroom: a position is activated with a matching piece, which the club keeps.
local HELD, ACTIVATED = 1, 2
local READY, CLAIMED = 1, 2
local LEVELS = {"入门藏家", "见习藏家", "资深藏家", "精英藏家", "鉴赏家", "陈列专家", "收藏大师", "传奇馆长"}

local function setOf(ids)
  local set = {}
  for _, id in ipairs(ids) do set[id] = true end
  return set
end

function start.showroom()
  return {
    activated = setOf(by{newcomer = {}, manager = {111, 112, 113, 114, 211, 212, 213, 214, 221, 411, 412},
                         veteran = {111, 112, 121, 122, 123, 211, 212, 213, 214, 221,
                                    311, 312, 313, 314, 411, 412, 421}}),
    claimed = setOf(by{newcomer = {}, manager = {1, 2}}),
  }
end

local function positions(club, type)
  local owned = setOf(list(club.equipment, function(piece) return piece.equipmentId end))
  return list(rows("common_equip_collect_add_position", type and {type = type} or {}), function(position)
    position.status = club.showroom.activated[position.id] and ACTIVATED or owned[position.equip_value] and HELD or 0
    return position
  end)
end

local function positionForm(position)
  return {type = position.type, minType = position.min_type, position = position.position, status = position.status}
end

-- Returns the points of all halls, and the numbers of activated positions and of all positions, in one hall or in all.
local function progress(club, type)
  local points, done, all, inSet = 0, 0, 0, {}
  for _, position in ipairs(positions(club)) do
    local counts = flag(not type or position.type == type)
    all = all + counts
    if position.status == ACTIVATED then
      local set = row("common_equip_collect_add", {type = position.type, min_type = position.min_type})
      inSet[set.id] = (inSet[set.id] or 0) + 1
      points, done = points + position.prop_num + (inSet[set.id] == set.num and set.prop_num or 0), done + counts
    end
  end
  return points, done, all
end

local function levels(club)
  local points = progress(club)
  return list(LEVELS, function(name, id)
    local need = 5 * id * (id + 1) - (id == #LEVELS and 40 or 0)
    return {id = id, name = name, needNum = need,
            awardStatus = club.showroom.claimed[id] and CLAIMED or points >= need and READY or 0,
            propList = goods{[DIAMOND] = 50 * id, [717] = 10 * id, [754] = 5 * id}}
  end)
end

local function awardStatus(club) return flag(find(levels(club), {awardStatus = READY})) end

local function summary(club, type)
  local points, done, all = progress(club, type)
  return {propNum = points, userNum = done, sumNum = all, pre = ("%.1f"):format(100 * done / all), awardStatus = awardStatus(club)}
end

local function exhibit(asked, club)
  return merge(summary(club, asked.type), {positionList = list(positions(club, asked.type), positionForm)})
end

function login.showroom(data, club)
  data.equipAchieveAward = awardStatus(club)
  data.collectPositionList = list(positions(club), function(position) return position.status > 0 and positionForm(position) end)
end

answer[2242] = function(_, club) return summary(club) end
answer[2244] = exhibit

answer[2245] = function(asked, club)
  local wished = list(positions(club, asked.type), function(position)
    return position.status == HELD and (asked.id == 0 or asked.id == position.id) and position.id
  end)
  if #wished == 0 then refuse("没有可以激活的装备") end
  merge(club.showroom.activated, setOf(wished))
  return exhibit(asked, club)
end

answer[2247] = function(_, club) return {awardStatus = awardStatus(club), awardList = levels(club)} end

answer[2243] = function(asked, club)
  local level = find(levels(club), {id = asked.id, awardStatus = READY}) or refuse("现在不能领取")
  club.showroom.claimed[level.id] = true
  return {awardList = gain(level.propList)}
end

-- Returns the highest level that was reached.
local function levelOf(club)
  local reached = {id = 0, name = "暂无称号"}
  for _, level in ipairs(levels(club)) do reached = level.awardStatus > 0 and level or reached end
  return reached
end

return {summary = summary, levelOf = levelOf}
