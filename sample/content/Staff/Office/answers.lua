-- club.clerks.list has the clerks in the form of the responses. club.clerks.round is the number of the present list of
-- offers, and club.clerks.signed marks the clerks taken from it. The list changes at noon and at eight in the evening.
local CLERK, FIRST, KINDS, REFRESH = 18, 30001, 18, 20
local OPENS = {{1, 3}, {2, 5}, {1, 4}, {3, 8}}  -- office levels that open the positions of each department

local function clerk(id, star, position, num) return {managerId = id, star = star, position = position, num = num} end

local function changesSoFar() return 2 * daysSince("2026-03-04") + flag(hasStruck("12:00")) + flag(hasStruck("20:00")) end

function start.clerks()
  local staff = {clerk(30001, 3, 1, 4), clerk(30003, 2, 1, 1), clerk(30007, 3, 1, 2), clerk(30006, 1, 0, 1)}
  local bench = {clerk(30009, 2, 0, 3), clerk(30002, 2, 0, 9), clerk(30010, 1, 0, 2), clerk(30004, 2, 0, 5),
                 clerk(30013, 2, 0, 4)}
  local more = {clerk(30002, 5, 0, 40), clerk(30009, 7, 0, 3), clerk(30010, 2, 0, 5), clerk(30011, 1, 0, 6),
                clerk(30005, 4, 1, 12), clerk(30004, 3, 2, 20), clerk(30008, 2, 0, 2),
                clerk(30019, 4, 0, 3), clerk(30020, 3, 0, 1), clerk(30021, 1, 0, 0), clerk(30022, 4, 0, 5),
                clerk(30023, 2, 0, 2), clerk(30024, 1, 0, 1)}
  for id = 30025, 30038 do table.insert(more, clerk(id, 1 + id % 3, 0, id % 4)) end
  for _, one in ipairs(by{newcomer = {}, manager = bench, veteran = more}) do table.insert(staff, one) end
  return {list = by{newcomer = {}, manager = staff}, round = 0, signed = {}, changes = changesSoFar()}
end

function login.clerks(data, club) data.managerList = club.clerks.list end

local function own(id) return find(theClub().clerks.list, {managerId = id}) end
local function kind(id) return row("common_manager_info", {manager_id = id}) or refuse("没有这名职员") end
local function cardsFor(star) return (row("common_manager_level", {level = star}) or {need_count = 0}).need_count end
local function isOpen(department, position)
  return require("Stadium/grounds").level("office") >= (OPENS[department][position] or refuse("没有这个职位"))
end

gains[CLERK] = function(id, club)
  local held = own(id)
  if held then held.num = held.num + 1 else table.insert(club.clerks.list, clerk(id, 1, 0, 0)) end
end

local INCOME, RECRUITING, REWARDS, FANS = 2, 3, 8, 9

-- Returns the thousandths by which the clerks in their positions raise the stadium's income, the rewards of sponsors or
-- the number of fans that sponsors bring, or lower the price of recruiting. An assistant in the position of a head adds
-- as much as with two stars less.
local function bonus(type)
  local sum = 0
  for _, one in ipairs(theClub().clerks.list) do
    local known = kind(one.managerId)
    if known.type == type and one.position > 0 then
      local isAssistantAsHead = known.position > one.position
      sum = sum + known.add_value + known.add_grow * math.max(0, one.star - (isAssistantAsHead and 3 or 1))
    end
  end
  return sum
end

answer[1926] = function()
  local positions = {}
  for department, levels in ipairs(OPENS) do
    for position, level in ipairs(levels) do
      table.insert(positions, {department = department, position = position, desc = "办公楼" .. level .. "级开启",
                               openStatus = isOpen(department, position) and 1 or 0})
    end
  end
  return {postionList = positions}
end

local function offers(club)
  return list(range(1, 6), function(place)
    local id = FIRST + (club.clerks.round * 5 + (place - 1) * 7) % KINDS
    local held, dear = own(id), kind(id).position == 1
    local star = held and held.star or 1
    return {recruitId = place, managerId = id, managerStatus = held and 0 or 1, managerStar = star,
            managerNum = held and held.num or 0, needStarNum = cardsFor(star + 1), buyType = dear and 1 or 2,
            price = dear and kind(id).diamond or kind(id).coin, recruitStatus = club.clerks.signed[place] or 0}
  end)
end

local function newOffers(club) club.clerks.round, club.clerks.signed = club.clerks.round + 1, {} end

local function market(club)
  if club.clerks.changes ~= changesSoFar() then
    club.clerks.changes = changesSoFar()
    newOffers(club)
  end
  return {coin = tostring(club.coin), diamond = club.diamond, managerBuildRefreshDiamond = REFRESH,
          recrutiList = offers(club)}
end

answer[1927] = function(_, club) return market(club) end

answer[1928] = function(_, club)
  spend{[DIAMOND] = REFRESH}
  newOffers(club)
  return market(club)
end

answer[1929] = function(asked, club)
  local offer = find(offers(club), {recruitId = asked.recruitId, recruitStatus = 0}) or refuse("这名职员已经签约")
  spend{[offer.buyType == 1 and DIAMOND or COIN] = offer.price}
  gains[CLERK](offer.managerId, club)
  club.clerks.signed[offer.recruitId] = 1
  return market(club)
end

answer[1930] = function(_, club) return {managerList = club.clerks.list} end

answer[1931] = function(asked)
  local held = own(asked.managerId) or refuse("没有这名职员")
  if held.star >= kind(held.managerId).max_level then refuse("已经是最高级别") end
  if held.num < cardsFor(held.star + 1) then refuse("职员卡不足") end
  held.num, held.star = held.num - cardsFor(held.star + 1), held.star + 1
  return {num = held.num}
end

answer[1932] = function(asked, club)
  local chosen = own(asked.managerId) or refuse("没有这名职员")
  local department = kind(chosen.managerId).department
  if not isOpen(department, asked.position) then refuse("这个职位还没有开放") end
  for _, other in ipairs(club.clerks.list) do
    if other.position == asked.position and kind(other.managerId).department == department then other.position = 0 end
  end
  chosen.position = asked.position
  return object()
end

return {incomeBonus = function() return bonus(INCOME) end, recruitingDiscount = function() return bonus(RECRUITING) end,
        rewardBonus = function() return bonus(REWARDS) end, fansBonus = function() return bonus(FANS) end}
