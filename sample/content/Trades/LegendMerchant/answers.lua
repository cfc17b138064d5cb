-- The legend's merchant. His places take goods or diamonds, and give score. "club.merchant.given" has the number given
-- at each place.
local wearing = require "Equip/wearing"
local KIT_PIECES, EQUIPMENT_PIECES, SPECIFIC, CHOSEN = 15, 10, 0, 1

activity[99] = 5299

-- For equipment, "id" is the icon. Each trade takes one piece.
local PLACES = {
  {desc = "5星战靴", type = CHOSEN, propType = EQUIPMENT, star = 5, category = 1, limit = 1, score = 30, diamond = 60},
  {desc = "装备精华", type = SPECIFIC, propType = ITEM, id = 717, limit = 500, score = 1, diamond = 2},
  {desc = "球衣碎片", type = CHOSEN, propType = KIT_PIECES, limit = 10, score = 5, diamond = 8},
  {desc = "专业疾风球袜", type = SPECIFIC, propType = EQUIPMENT, id = 3214, star = 4, category = 2, limit = 1, score = 20, diamond = 40},
  {desc = "大师疾风战靴碎片", type = SPECIFIC, propType = EQUIPMENT_PIECES, id = 3115, limit = 20, score = 2, diamond = 5},
  {desc = "黄金钥匙", type = SPECIFIC, propType = ITEM, id = 732, limit = 3, score = 10, diamond = 20},
}
local AWARDS = {{"积分达到50", 50, "3-714-50#3-717-10"}, {"积分达到200", 200, "3-701-2#3-706-5#3-742-5"}, {"积分达到500", 500, "3-701-10"}}

function start.merchant() return {score = 0, given = {0, 0, by{newcomer = 0, manager = 4, veteran = 4}, 0, 0, 3}} end

weekly.merchant = {score = 0, given = {0, 0, 0, 0, 0, 0}}

local function fits(place, piece)
  if piece.playerId ~= 0 or piece.secondEquipId then return false end
  local kind = row("common_equipment_info", {id = piece.equipmentId})
  if place.id then return kind.icon == place.id end
  return kind.star == place.star and kind.category == place.category
end

local function owned(club, place)
  if place.propType == EQUIPMENT then return #list(club.equipment, function(piece) return fits(place, piece) end) end
  return place.id and count(place.id, place.propType) or 0
end

local function info(club)
  local own = club.merchant
  return {countDown = secondsLeft(7), score = own.score, diamond = club.diamond, chooseId = 0,
          goodsList = list(PLACES, function(place, n)
            return {goodsId = n, desc = place.desc, num = owned(club, place), limitNum = place.limit, type = place.type, propType = place.propType,
                    star = place.star or 0, category = place.category or 0, status = flag(own.given[n] >= place.limit), score = place.score,
                    diamond = place.diamond, costNum = own.given[n], prop = {type = place.propType, id = place.id or 0, num = 1}}
          end),
          awardList = list(AWARDS, function(award)
            return {status = flag(own.score >= award[2]), desc = award[1], propList = goods(award[3])}
          end)}
end

answer[2024] = function(_, club) return info(club) end

-- Takes the goods that a place wants. Returns their number and, if they are counted goods, what they were.
local function take(club, place, left, id)
  if place.propType == EQUIPMENT then
    local piece = id ~= 0 and ownEquipment(id) or list(club.equipment, function(one) return one.lock ~= 1 and fits(place, one) and one end)[1]
    if not piece or not fits(place, piece) then refuse("没有合适的装备") end
    wearing.consume(piece.id)
    return 1
  end
  local goodsId = place.id or id
  local taken = math.min(left, count(goodsId, place.propType))
  if taken < 1 then refuse("数量不足") end
  local given = {type = place.propType, id = goodsId, num = taken}
  spend{given}
  return taken, given
end

answer[2025] = function(asked, club)
  local own, place = club.merchant, PLACES[asked.goodsId] or refuse("没有这个交易")
  local left = place.limit - own.given[asked.goodsId]
  if left < 1 then refuse("已经完成") end
  local taken, given = left, nil
  if asked.type == 2 then
    spend{[DIAMOND] = left * place.diamond}
  else
    taken, given = take(club, place, left, tonumber(asked.eqId) or 0)
  end
  own.given[asked.goodsId] = own.given[asked.goodsId] + taken
  local before = own.score
  own.score = before + taken * place.score
  for _, award in ipairs(AWARDS) do
    if before < award[2] and own.score >= award[2] then gain(award[3]) end
  end
  return {mainInfo = info(club), prop = given}
end
