-- What a club has, spends and gains.

COIN, DIAMOND, TILI, JINGLI, SCORE = 713, 714, 709, 710, 712  -- items that are members of the club, not in its bag
LEGEND_POINTS = 1149                                          -- come with recharges
CARD, EQUIPMENT, ITEM = 1, 2, 3                               -- types of goods

local UNKNOWN = 700  -- stands for a good that is not told yet; nobody owns it
local MONEY = {
  [COIN] = {member = "coin", code = 305},
  [DIAMOND] = {member = "diamond", code = 302},
  [TILI] = {member = "tili", code = 303, offer = {goodsId = 9, diamond = 50, num = 60, count = 3}},
  [JINGLI] = {member = "jingli", code = 304, offer = {goodsId = 10, diamond = 50, num = 5, count = 3}},
  [SCORE] = {member = "score"},
  [1001] = {member = "starsPoints"},
  [715] = {member = "chips"},
}

-- Counted goods that are no items, such as pieces of players: club.stock[type][id].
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

-- The table and the key under which goods are counted.
local function shelf(id, type)
  local club = theClub()
  if type and type ~= ITEM then
    club.stock[type] = club.stock[type] or {}
    return club.stock[type], id
  end
  if MONEY[id] then return club, MONEY[id].member end
  return club.bag, id
end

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

-- Whoever names goods that no table has, is told so.
local function checked(one)
  local key, place = one.type .. "-" .. one.id, TABLES[one.type]
  known[key] = known[key] or not place or row(place[1], {[place[2]] = one.id}) ~= nil
  return known[key] and one or error("there are no goods " .. key)
end

-- A list of {type, id, num}, from one of: such a list, whose types may be left out for items; one of its entries;
-- {[item] = num}; a table's text of items, "717-5#713-20000", or of any goods, "3-717-5#1-10030101-1".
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

-- Counted goods. With too little the request is refused, with the code that the game knows for that shortage.
function spend(given)
  for _, one in ipairs(goods(given)) do
    if one.num < 0 then refuse("数量不对") end
    if count(one.id, one.type) < one.num then
      local item = one.type == ITEM and row("common_property", {type = one.id})
      local money = item and MONEY[one.id] or {}
      refuse((item and item.name or "材料") .. "不足", money.code, money.offer)
    end
    add(one.id, one.type, -one.num)
    if one.type == ITEM and MONEY[one.id] then did(one.id, one.num) end
  end
end

-- Any goods. gains[type](id, club) makes one of a type that is not counted. Gives the goods as an answer's list of
-- {type, id, num}.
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

-- What a shortage offers can be bought.
for item, money in pairs(MONEY) do
  if money.offer then
    when(1034, {goodsId = money.offer.goodsId}, function(_, club)
      spend{[DIAMOND] = money.offer.diamond}
      gain{[item] = money.offer.num}
      return {coin = tostring(club.coin), diamond = club.diamond, score = club.score}
    end)
  end
end

-- Goods in the short form of drops.
function drops(given)
  return list(goods(given), function(one) return {i = "0", p = one.id, n = one.num, t = one.type, l = 0} end)
end

-- {id, num} of each of these items, "742-1120" or a list, as the club has them now.
function counts(items)
  return list(type(items) == "table" and items or numbers(items), function(id) return {id = id, num = count(id)} end)
end

-- The coins or the experience of a match: so much for a noble, a fifth less for anybody else.
function matchPay(amount) return isNoble() and amount or math.floor(amount * 4 / 5) end

-- Of the team, whose level rises with it.
function gainExperience(amount)
  local club = theClub()
  club.experience = club.experience + amount
  while true do
    local above = row("common_user_level", {level = club.level + 1})
    if not above or club.experience < tonumber(above.experience_str) then return end
    club.level = above.level
  end
end
