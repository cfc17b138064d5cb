-- Levels, stars, decomposition and transfer.
local wearing, remould = require "Equip/wearing", require "Equip/remould"

local EVOLVE_ITEM, TUPO_ITEM = 717, 1124
-- Number that a decomposed piece gives back, by its stars.
local STONES = {[4] = 5, [5] = 15, [6] = 50, [7] = 150, [8] = 300, [9] = 500, [10] = 800}

local function firstStar(piece) return row("common_equipment_info", {id = piece.equipmentId}).star end
local function starCost(piece, star) return row("common_equipment_star_levelup_cost", {star = firstStar(piece), new_star = star}) end
local function materials(club) return {coin = tostring(club.coin), propList = counts{EVOLVE_ITEM, TUPO_ITEM}} end

local function coinsBetween(from, to)
  return sql(("select total(coin) coin from common_equipment_level where level > %d and level <= %d"):format(from, to))[1].coin
end

answer[1009] = function(asked, club)
  local piece = ownEquipment(asked.eqId)
  local level = math.min(piece.level + asked.level, piece.star * 10)
  if level <= piece.level then refuse("已经是最高等级") end
  spend{[COIN] = coinsBetween(piece.level, level)}
  piece.level = level
  did("equipment", 1)
  return {level = level, coin = tostring(club.coin), player = wearing.wearer(piece)}
end

local function raiseStar(asked, club)
  local piece = ownEquipment(asked.eqId)
  local cost = starCost(piece, piece.star + 1) or refuse("已经是最高星级")
  spend(cost.prop)
  spend{[COIN] = cost.coin}
  piece.star = cost.new_star
  return materials(club), piece
end

answer[1149] = function(asked, club)
  local data, piece = raiseStar(asked, club)
  return merge(data, {player = wearing.wearer(piece)})
end
answer[2156] = function(asked, club) return (raiseStar(asked, club)) end

answer[1174] = function(asked, club)
  for _, id in ipairs(numbers(asked.equipId)) do
    local piece, spent = wearing.consume(id), 0
    for star = 8, piece.star do
      spent = spent + (find(goods((starCost(piece, star) or {prop = ""}).prop), {id = TUPO_ITEM}) or {num = 0}).num
    end
    gain{[EVOLVE_ITEM] = STONES[piece.star] or 0, [TUPO_ITEM] = math.floor(0.3 * spent),
         [COIN] = math.floor(0.7 * wearing.price(piece))}
  end
  return materials(club)
end

-- ---- transfer

local TRANSFER_ITEMS = {1105, 1127}
local MOST_IDENTITY = 800

-- The parts that can be transferred, by bit. "value" selects the price, which is that of the lowest band including it.
-- Without a value there is nothing to transfer.
local OPTIONS = {
  {bit = 1024, value = function(source) return source.star > firstStar(source) and source.star end, move = function(source, target)
    source.star, target.star = firstStar(source), math.max(source.star, target.star)
  end},
  {bit = 2048, value = function(source) return source.level > 1 and source.level end, move = function(source, target)
    local coins, from = coinsBetween(1, source.level), target.level
    while target.level < target.star * 10 and coinsBetween(from, target.level + 1) <= coins do target.level = target.level + 1 end
    source.level = 1
  end},
  {bit = 4096, value = function(source) return remould.points(source) > 0 and remould.points(source) end, move = remould.move},
  {bit = 8192, value = function(source, target) return (source.authValue or 0) > 0 and source.type == target.type and source.authValue end,
   move = function(source, target)
    if (target.authValue or 0) > 0 then  -- the target keeps its attribute, and the source a value of 1
      target.authValue = math.min(target.authValue + source.authValue, MOST_IDENTITY)
      target.authCount = (target.authCount or 0) + (source.authCount or 0)
      source.authValue, source.authCount = 1, 1
    else
      for _, name in ipairs{"authType", "authValue", "authCount"} do source[name], target[name] = 0, source[name] end
    end
  end},
  {bit = 262144, value = function() return 0 end, move = function(source)
    local recipe = row("common_equipment_upgrade_info", {in_equip = source.equipmentId}) or refuse("这件装备不能还原")
    source.equipmentId = recipe.out_equip
    return gain(list(goods(recipe.prop), function(one) return one.id ~= EVOLVE_ITEM and one or nil end))
  end},
}

local function transferForm(piece) return merge(equipmentForm(piece), {isRecruit = piece.ir or 0}) end

answer[2160] = function(asked, club)
  local source, returned = ownEquipment(asked.sourceId), {}
  local target = asked.targetId ~= 0 and ownEquipment(asked.targetId) or nil
  for _, option in ipairs(OPTIONS) do
    local value = math.floor(asked.optionNum / option.bit) % 2 == 1 and option.value(source, target or source)
    if value then
      local price = sql(("select * from common_player_inherit_consume where inherit_type = %d and grow_type_max >= %d " ..
                         "order by grow_type_max limit 1"):format(option.bit, value))[1]
      if price then spend(price.prop_str .. "#" .. COIN .. "-" .. price.coin) end
      returned = option.move(source, target or source) or returned
    end
  end
  source.level = math.min(source.level, source.star * 10)
  remould.fit(source)
  local refunded = find(returned, {id = COIN}) or {num = 0}  -- the game adds these to "coin"
  return {coin = tostring(club.coin - refunded.num), propList = counts(TRANSFER_ITEMS), retrunList = returned,
          sourceEquipment = transferForm(source), sourceReform = remould.slots(source),
          targetEquipment = target and transferForm(target), targetReform = target and remould.slots(target)}
end
