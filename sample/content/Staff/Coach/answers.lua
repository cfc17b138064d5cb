-- The club's coaches. club.coaches.list has them in the form of the responses. require "Coach" has own(id).

local COACH, AWAKENING_ITEM = 11, 776

local function coach(id, members)
  return merge({coachId = id, level = 1, star = 1, position = 0, num = 0, masteryFormat = 0, adeptFormat = 0,
                masteryLevel = 0, adeptLevel = 0, awaken = 0}, members or {})
end

function start.coaches(club)
  local grown = list({
    -- id, level, star, position, spare cards, the two formations, their levels
    {20000002, 40, 5, 1, 12, 3, 8, 10, 6}, {20000007, 35, 4, 2, 8, 3, 2, 8, 3}, {20000019, 28, 3, 3, 5, 8, 3, 4, 4},
    {20000009, 30, 3, 4, 6, 12, 3, 5, 2}, {20000011, 26, 3, 5, 4, 3, 11, 3, 1}, {20000028, 12, 2, 0, 2, 0, 0, 0, 0},
    {20000203, 5, 1, 0, 1, 0, 0, 0, 0}, {20000107, 18, 3, 0, 3, 11, 12, 2, 2},
  }, function(c)
    return coach(c[1], {level = c[2], star = c[3], position = c[4], num = c[5], masteryFormat = c[6],
                        adeptFormat = c[7], masteryLevel = c[8], adeptLevel = c[9]})
  end)
  return club.account == "newcomer" and {hallLevel = 0, list = {}} or {hallLevel = 9, list = grown}
end

-- Returns what all the club's coaches add to a tactic, in thousandths.
local function tacticsAdd(club, id)
  local sum = 0
  for _, owned in ipairs(club.coaches.list) do
    local known = row("common_coach_info", {coach_id = owned.coachId})
    if known.lua_tactics_id == id then
      sum = sum + (row("common_coach_grow", {star = owned.star, add_type = known.quality}) or {add_value = 0}).add_value +
            (row("common_coach_awaken", {level = owned.awaken}) or {tactics_value = 0}).tactics_value
    end
  end
  return sum
end

function login.coaches(data, club)
  if club.coaches.hallLevel == 0 then return end
  merge(data, {coachBuildStatus = 1, studyDiamond = 50, coachAwakenProp = count(AWAKENING_ITEM)})
  data.coach = {
    -- The game itself calculates these from the list of coaches, unless the list is empty.
    shem = 0, chuanq = 0, daiqiu = 0, jiewei = 0, dingren = 0, qiangduan = 0, pujiu = 0, vs = 0,
    atkTactics = club.tactic.atkTactics, defTactics = club.tactic.defTactics,
    coachLevel = club.coaches.hallLevel, coachList = club.coaches.list,
    tactics = list(range(1, 6), function(id) return {tacticsId = id, addValue = tacticsAdd(club, id)} end),
  }
end

local function own(id) return find(theClub().coaches.list, {coachId = id}) or refuse("没有这名教练") end

gains[COACH] = function(id, club)
  local owned = find(club.coaches.list, {coachId = id})
  if owned then owned.num = owned.num + 1 else table.insert(club.coaches.list, coach(id)) end
end

answer[1212] = function(_, club) return {luaMatchStatus = club.tactic.luaMatchStatus, coachList = club.coaches.list} end

-- The coach who held the position gets the chosen coach's old one.
local function place(coaches, asked)
  local chosen = find(coaches, {coachId = asked.coachId}) or refuse("没有这名教练")
  local holder = find(coaches, {position = asked.positionId})
  if holder then holder.position = chosen.position end
  chosen.position = asked.positionId
  return object()
end

answer[1214] = function(asked, club) return place(club.coaches.list, asked) end

-- Returns the slots of one type that the hall has opened.
local function openPlaces(type)
  return list(rows("common_coach_hall_bit", {type = type}), function(one)
    if one.level <= theClub().coaches.hallLevel then return one end
  end)
end

return {own = own, place = place, openPlaces = openPlaces, GOODS = COACH}
