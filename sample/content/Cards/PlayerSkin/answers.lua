-- Skins: their fragments, wearing them, the bonuses that count, and their shop.
local FRAGMENTS, UNIVERSAL, MALL, SKIN_FAMILY = 17, 1013, 17, 3
local COMPOSE, WEAR = 1, 2
local HELD = {[301102] = 18, [301071] = 34, [301111] = 12, [302091] = 30, [303061] = 21, [304111] = 8, [305011] = 45,
              [306071] = 17, [307091] = 26, [308021] = 3}

function start.skins()  -- by skin id
  local skins = {[301101] = {skinNum = 0, debrisStatus = 1}}
  for id, num in pairs(HELD) do skins[id] = {skinNum = num, debrisStatus = 0} end
  return by{newcomer = {}, manager = skins}
end

function login.skinShop(data) data.skinMallStatus = 1 end

gains[FRAGMENTS] = function(id, club)
  local skin = club.skins[id] or {skinNum = 0, debrisStatus = 0}
  if skin.debrisStatus == 1 then refuse("已经拥有这款皮肤") end
  skin.skinNum = skin.skinNum + 1
  club.skins[id] = skin
end

local function needed(id) return (row("common_player_skin", {id = id}) or refuse("没有这款皮肤")).need_num end

local function stacks(club)
  return list(club.skins, function(skin, id)
    return skin.debrisStatus == 0 and skin.skinNum > 0 and {debrisId = id, num = skin.skinNum, needNum = needed(id)} or nil
  end)
end

-- Surplus fragments become universal fragments.
local function compose(club, id)
  local skin = club.skins[id]
  if not skin or skin.debrisStatus == 1 or skin.skinNum < needed(id) then refuse("皮肤碎片不足") end
  local surplus = skin.skinNum - needed(id)
  club.skins[id] = {skinNum = 0, debrisStatus = 1}
  return {awardStatus = flag(surplus > 0), propList = surplus > 0 and gain{[UNIVERSAL] = surplus} or {}}
end

local function checkOwned(club, id)
  if (club.skins[id] or {}).debrisStatus ~= 1 then refuse("尚未拥有这款皮肤") end
end

answer[1777] = function(_, club) return {guideStatus = 1, debrisList = stacks(club)} end

when(1778, {type = SKIN_FAMILY}, function(_, club)
  for _, stack in ipairs(stacks(club)) do
    if stack.num >= stack.needNum then compose(club, stack.debrisId) end
  end
  return {debrisList = stacks(club),
          playerSkinList = list(club.skins, function(skin, id) return merge({uid = club.uid, skinId = id}, skin) end)}
end)

answer[1681] = function(asked, club)
  if asked.type == COMPOSE then return compose(club, asked.skinId) end
  local card, id = ownCard(asked.id), asked.skinId
  checkOwned(club, id)
  card.skinId = asked.type == WEAR and id or 0
  if asked.type == WEAR and numbers(card.skinAttr or "0")[1] == 0 then card.skinAttr = id .. "-1#" .. id .. "-2" end
  return {awardStatus = 0}
end

answer[2100] = function(asked, club)
  checkOwned(club, asked.skinIdA)
  checkOwned(club, asked.skinIdB)
  ownCard(asked.id).skinAttr = ("%d-%d#%d-%d"):format(asked.skinIdA, asked.typeA, asked.skinIdB, asked.typeB)
  return object()
end

-- The shop sells each skin whose row names this tab of the store. The skins for the clubs' stars, whom new clubs get, cost
-- least. Purchases are counted by place, so new skins come after those in "sold".
local TAB = 1013
local function isForStar(id) return math.floor(id / 10) % 100 == 10 end
local sold = {301111, 301071, 302091, 303061, 304111, 305011, 306071, 307091, 308021}
local others = ("select id from common_player_skin where jump = %d and id not in (%s) order by id"):format(TAB, table.concat(sold, ","))
for _, skin in ipairs(sql(others)) do sold[#sold + 1] = skin.id end
local goods = {}
for place, id in ipairs(sold) do
  local name = row("common_player_skin", {id = id}).name
  goods[place] = {id, type = FRAGMENTS, name = name .. "碎片", price = isForStar(id) and 1 or 2 + place % 3,
                  buyCount = (place == 4 or place == 8) and 1 or 20, hotStatus = flag(place <= 2)}
end
require("Store/shops").open(MALL, {currency = UNIVERSAL, goods = goods})
