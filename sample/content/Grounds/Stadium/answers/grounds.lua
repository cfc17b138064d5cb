-- The buildings of the club's grounds. club.grounds.ends[name] is the time at which a running upgrade ends. Other files
-- get a building's level with require("Stadium/grounds").level("office").
local BUILDINGS = {  -- by the numbers with which their upgrades are cancelled
  {name = "stadium", table = "common_field", upgrade = 1167, finish = 1168},
  {name = "coachHall", table = "common_coach_hall", info = 1202, upgrade = 1203, finish = 1204, part = "coaches", key = "hallLevel"},
  {name = "infirmary", table = "common_medical_room", info = 1231, upgrade = 1232, finish = 1233, part = "infirmary", key = "level"},
  {name = "advertising", table = "common_ad_center", info = 1806, upgrade = 1789, finish = 1790, needed = "condition", feature = "Advertise"},
  {name = "fanShop", table = "common_fans_shop", info = 1874, upgrade = 1872, finish = 1873, needed = "require_fans", feature = "FanShop"},
  {name = "office", table = "common_manager_building", info = 1923, upgrade = 1924, finish = 1925},
}
local STADIUM = BUILDINGS[1]

function start.grounds()
  return merge({ends = {}, collected = now() - 2 * HOUR}, by{
    newcomer = {stadium = 0, advertising = 0, fanShop = 0, office = 0},
    manager = {stadium = 8, advertising = 2, fanShop = 5, office = 4},
    veteran = {stadium = 8, advertising = 4, fanShop = 5, office = 7},
  })
end

-- Returns the table and the key that hold the building's level.
local function kept(building) return theClub()[building.part or "grounds"], building.key or building.name end

local function stop(building, raised)
  local grounds, holder, key = theClub().grounds, kept(building)
  if building.name == "advertising" then  -- the fans of the time before the new level come at the old level's speed
    require("Advertise").attract(holder[key], math.min(now(), grounds.ends.advertising))
  end
  if building == STADIUM then grounds.collected = math.min(now(), grounds.ends.stadium) end  -- its earnings count from there
  grounds.ends[building.name], holder[key] = nil, holder[key] + raised
end

-- Returns the building's level and the seconds left of its upgrade. First completes an upgrade whose time is over.
local function look(building)
  local ends = theClub().grounds.ends
  if ends[building.name] and ends[building.name] <= now() then stop(building, 1) end
  local holder, key = kept(building)
  return holder[key], ends[building.name] and ends[building.name] - now()
end

local function level(name) return (look((find(BUILDINGS, {name = name})))) end

local function levelRow(building, wanted)
  return row(building.table, {level = wanted, club_id = building == STADIUM and theClub().club or nil})
end

local function state(building)
  local reached, left = look(building)
  local status, time = flag(left), left or 0
  if building == STADIUM then
    return {fieldStatus = left and 2 or flag(reached > 0), level = reached, fieldTime = left or now() - theClub().grounds.collected}
  elseif building.name == "advertising" then
    return {adCenterStatus = status, level = reached, adCenterTime = time, advetiseAwardStatus = require("Advertise").award()}
  elseif building.name == "fanShop" then
    return {fansShopStatus = status, level = reached, levelTime = time, useStatus = flag(level("advertising") >= 2)}
  end
  return {status = status, level = reached, levelTime = time}
end

function login.grounds(data) data.fieldLevel, data.fansShopLevel = level("stadium"), level("fanShop") end

answer[1165] = function(_, club)
  local packs, cards = require("Facility").ready("medical"), require("Facility").ready("centres")
  local field, coaches, room, ads, shop, office = unpack(list(BUILDINGS, state))
  return {
    fieldvo = field, coachvo = merge(coaches, {propNum = 0}), roomvo = merge(room, {propNum = packs}),
    adCentervo = merge(ads, {openStatus = 1}), fansShopvo = merge(shop, {openStatus = 1}), managerBuildingvo = office,
    leaveHospitalStatus = require("Infirmary").healed(), medicalCenterStatus = flag(packs > 0), footBallClassAward = 0, palyerAppoint = 0,
    academyFreedomStatus = require("Teens").tip(club), academyOpenStatus = 1, assistantCenterStatus = flag(cards > 0),
  }
end

-- Returns the seconds until the stadium holds all the coins that it can, or null where it earns none.
local function timeToFull()
  local reached, left = look(STADIUM)
  local field = reached > 0 and not left and levelRow(STADIUM, reached)
  return field and math.max(0, math.ceil(field.max_coin * 60 / field.produce_coin) - (now() - theClub().grounds.collected))
end

answer[1166] = function(_, club)
  local reached, left = look(STADIUM)
  local field = not left and levelRow(STADIUM, reached) or refuse("球场现在没有收入")
  local coins = math.min(field.max_coin, math.floor((now() - club.grounds.collected) * field.produce_coin / 60))
  coins = math.floor(coins * (1000 + require("Office").incomeBonus()) / 1000)
  club.grounds.collected = now()
  gain{[COIN] = coins}
  return {coin = tostring(coins)}
end

for _, building in ipairs(BUILDINGS) do
  if building.info then answer[building.info] = function() return state(building) end end

  answer[building.upgrade] = function(_, club)
    local reached, left = look(building)
    if left then refuse("正在施工") end
    local cost = levelRow(building, reached + 1) or refuse("已经是最高等级")
    if building.needed and require(building.feature).fans(reached) < cost[building.needed] then refuse("球迷不足") end
    spend{[COIN] = cost.coin or cost.level_coin}
    club.grounds.ends[building.name] = now() + cost.level_time * 60
    return {coin = tostring(club.coin)}
  end

  answer[building.finish] = function(_, club)
    local reached, left = look(building)
    local cost = left and levelRow(building, reached + 1) or refuse("没有正在进行的施工")
    spend{[DIAMOND] = (cost.diamond or cost.complete_diamond) * math.ceil(left / 60)}
    stop(building, 1)
    return {diamond = club.diamond}
  end
end

answer[1230] = function(asked)
  local building = BUILDINGS[asked.type]
  if not building or not select(2, look(building)) then refuse("没有正在进行的施工") end
  stop(building, 0)
  return object()
end

return {level = level, timeToFull = timeToFull}
