-- Counts, spends and gains the goods of a club.

COIN, DIAMOND, TILI, JINGLI, SCORE = 713, 714, 709, 710, 712  -- items that are members of the club instead of its bag
LEGEND_POINTS = 1149                                          -- given for recharges
CARD, EQUIPMENT, ITEM = 1, 2, 3                               -- types of goods

local UNKNOWN = 700  -- item that is shown for goods that are still secret; no club has it
local MONEY = {
  [COIN] = {member = "coin", code = 305},
  [DIAMOND] = {member = "diamond", code = 302},
  [TILI] = {member = "tili", code = 303, offer = {goodsId = 9, diamond = 50, num = 60, count = 3}},
  [JINGLI] = {member = "jingli", code = 304, offer = {goodsId = 10, diamond = 50, num = 5, count = 3}},
  [SCORE] = {member = "score"},
  [1001] = {member = "starsPoints"},
  [715] = {member = "chips"},
}

-- Goods that are counted but are no items, such as pieces of players: club.stock[type][id].
function start.stock() return {} end

function start.bag()
  local bag = {}
  for _, item in ipairs(sql("select type from common_property")) do
    if not MONEY[item.type] and item.type ~= UNKNOWN then
      bag[item.type] = by{manager = 10 + item.type * 7 % 190, veteran = 9000}
    end
  end
  return merge(bag, by{newcomer = {[981] = 37, [982] = 4, [1503] = 2, [1506] = 1, [1510] = 1, [1512] = 1}, manager = {[706] = 12, [981] = 37, [982] = 44, [LEGEND_POINTS] = 300}, veteran = {}})
end

-- Returns the table in which goods are counted, and their key there.
local function shelf(id, type)
  local club = theClub()
  if type and type ~= ITEM then
    club.stock[type] = club.stock[type] or {}
    return club.stock[type], id
  end
  if MONEY[id] then return club, MONEY[id].member end
  return club.bag, id
end

-- Returns how often the club can buy that money today. Each VIP level allows one more.
local function offersLeft(offer) return offer.count + theClub().vip - timesDoneToday("offer " .. offer.goodsId) end

function count(id, type)
  if type and type ~= ITEM then return (theClub().stock[type] or {})[id] or 0 end
  local place, key = shelf(id)
  return place[key] or 0
end

local function add(id, type, change)
  local place, key = shelf(id, type)
  local sum = (place[key] or 0) + change
  place[key] = (sum > 0 or place == theClub()) and sum or nil
end

local TABLES = {[CARD] = {"common_player_data", "player_id"}, [EQUIPMENT] = {"common_equipment_info", "id"},
                [ITEM] = {"common_property", "type"}}
local known = {}

-- Raises an error if no config table has these goods.
local function checked(one)
  local key, place = one.type .. "-" .. one.id, TABLES[one.type]
  known[key] = known[key] or not place or row(place[1], {[place[2]] = one.id}) ~= nil
  return known[key] and one or error("there are no goods " .. key)
end

-- Converts goods to a list of {type, id, num}. Accepts such a list, in which items need no type; a single entry;
-- {[item] = num}; or a text of a config table, either with items only, "717-5#713-20000", or with types,
-- "3-717-5#1-10030101-1".
function goods(given)
  if type(given) == "string" then
    local parts = {}
    for part in given:gmatch("[^#|,;]+") do
      local n = numbers(part)
      if #n > 1 then parts[#parts + 1] = #n > 2 and {type = n[1], id = n[2], num = n[3]} or {id = n[1], num = n[2]} end
    end
    return goods(parts)
  end
  return list(given.id and {given} or given, function(entry, key)
    if type(entry) == "number" then return checked{type = ITEM, id = key, num = entry} end
    return checked{type = entry.type or ITEM, id = entry.id, num = entry.num or 1}
  end)
end

-- Takes counted goods from the club. If it has too few, refuses the request with the code by which the game recognises
-- that shortage.
function spend(given)
  for _, one in ipairs(goods(given)) do
    if one.num < 0 then refuse("数量不对") end
    if count(one.id, one.type) < one.num then
      local item = one.type == ITEM and row("common_property", {type = one.id})
      local money = item and MONEY[one.id] or {}
      refuse((item and item.name or "材料") .. "不足", money.code,
             money.offer and merge({}, money.offer, {count = offersLeft(money.offer)}))
    end
    add(one.id, one.type, -one.num)
    if one.type == ITEM and MONEY[one.id] then did(one.id, one.num) end
  end
end

-- Gives the club any goods, and returns them as a list of {type, id, num} for the response. For goods that are not
-- counted, gains[type](id, club) creates a single one.
function gain(given)
  local all = goods(given)
  for _, one in ipairs(all) do
    if gains[one.type] then
      for _ = 1, one.num do gains[one.type](one.id, theClub()) end
    else
      add(one.id, one.type, one.num)
    end
  end
  return all
end

-- If money is short, the game offers to buy some for diamonds. This command buys it.
for item, money in pairs(MONEY) do
  if money.offer then
    when(1034, {goodsId = money.offer.goodsId}, function(_, club)
      if offersLeft(money.offer) < 1 then refuse("今日购买次数已用完") end
      did("offer " .. money.offer.goodsId, 1)
      spend{[DIAMOND] = money.offer.diamond}
      gain{[item] = money.offer.num}
      return {coin = tostring(club.coin), diamond = club.diamond, score = club.score}
    end)
  end
end

-- Returns the goods in the short form in which responses list drops.
function drops(given)
  return list(goods(given), function(one) return {i = "0", p = one.id, n = one.num, t = one.type, l = 0} end)
end

-- Returns {id, num} for each of these items, as the club has them now. "items" is a list, or a text such as "742-1120".
function counts(items)
  return list(type(items) == "table" and items or numbers(items), function(id) return {id = id, num = count(id)} end)
end

-- Returns the coins or the experience for a match. Only nobles get all of it; others get a fifth less.
function matchPay(amount) return isNoble() and amount or math.floor(amount * 4 / 5) end

-- Raises the team's experience, and its level if that is enough.
function gainExperience(amount)
  local club = theClub()
  club.experience = club.experience + amount
  while true do
    local above = row("common_user_level", {level = club.level + 1})
    if not above or club.experience < tonumber(above.experience_str) then return end
    club.level = above.level
  end
end
