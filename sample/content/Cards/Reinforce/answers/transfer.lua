-- Transfers training from one player to another.
local cards, remould = require "Reinforce/cards", require "Reinforce/remould"

-- Share of the experience that the older kind of transfer keeps, by its item.
local RATES = {[730] = 0.5, [731] = 0.7, [732] = 1}

answer[1187] = function(asked)
  local target, material = ownCard(asked.playerId), ownCard(asked.stuffId)
  local rate = RATES[asked.propId] or refuse("没有这种传承")
  spend{[asked.propId] = 1}
  cards.setExperience(target, target.exp + material.exp * rate)
  cards.setExperience(material, 0)
  material.tq = 0
  return {player1 = cards.form(target), player2 = cards.form(material), qianli = target.tq}
end


local function members(...)
  local names = {...}
  return function(source, target)
    local moved = false
    for _, name in ipairs(names) do
      if (source[name] or 0) ~= 0 then source[name], target[name], moved = nil, math.max(source[name], target[name] or 0), true end
    end
    return moved
  end
end

local function moveEntry(entries, from, to)
  local given, own = entries[from], entries[to]
  if not given or from == to then return false end  -- two cards of one player share their bond
  entries[from], entries[to] = nil, own and (own.exp or 0) > (given.exp or 0) and own or given  -- a higher bond stays
end

-- The parts that can be transferred, in the order of the transfer: stars come before the levels that they allow. "move"
-- returns false if there is nothing to transfer; then the part costs nothing.
local OPTIONS = {
  {bit = 2, band = "star", move = function(source, target)
    if source.star <= playerRow(source).star then return false end
    source.star, target.star = playerRow(source).star, math.max(source.star, target.star)
  end},
  {bit = 1, move = function(source, target)
    if source.exp == 0 then return false end
    cards.setExperience(target, target.exp + source.exp)
    cards.setExperience(source, 0)
  end},
  {bit = 4, band = "gradation", move = function(source, target)
    if source.gradation == 0 then return false end
    source.gradation, target.gradation = 0, math.max(source.gradation, target.gradation)
  end},
  {bit = 8, band = "star", move = members("attack", "defend", "gatekeeper", unpack(cards.TRAINED))},
  {bit = 16, move = members("skillBreach")},
  {bit = 32, move = function(source, target, club) return moveEntry(club.bonds, source.playerId, target.playerId) end},
  {bit = 64, move = members("reformLevel", "reformCount", "reformLevel7", "reformLevel8", "reformLevel9", "reformLevel10",
                            "reformSenior")},
  {bit = 128, move = function(source, target, club) return moveEntry(club.reforms, source.id, target.id) end},
  {bit = 256, move = members("riseAtk", "riseDef", "riseGk")},
  {bit = 512, move = members("counterStage")},
}

local function priceOf(option, source, percentType)
  local growth = playerRow(source).grow_type
  for _, price in ipairs(rows("common_player_inherit_consume", {inherit_type = option.bit, percent_type = percentType,
                                                                type_num = option.band and source[option.band] or 0})) do
    if growth >= price.grow_type_min and growth < price.grow_type_max then return price end
  end
end

-- Returns the response, and the goods that the transfer costs.
local function transfer(asked, club)
  local source, target = club.cards[ownCard(asked.sourceId).id], club.cards[ownCard(asked.targetId).id]
  if source == target then refuse("请选择两名球员") end
  local before, costs, data = copy(source), {}, {skinId = 0, propList = {}}
  for _, option in ipairs(OPTIONS) do
    if math.floor(asked.optionNum / option.bit) % 2 == 1 and option.move(source, target, club) ~= false then
      local price = priceOf(option, before, asked.percentType)
      for _, item in ipairs(price and goods(price.prop_str .. "#" .. COIN .. "-" .. price.coin) or {}) do
        costs[item.id] = (costs[item.id] or 0) + item.num
      end
    end
  end
  for side, card in pairs{source = source, target = target} do
    data[side .. "Id"], data[side .. "Player"] = tostring(card.id), cards.wholeForm(card)
    data[side .. "Train"], data[side .. "ReformList"] = cards.trainForm(card), remould.choices(club, card)
    data[side .. "Fetter"] = merge({playerId = card.playerId}, club.bonds[card.playerId] or {level = 0, exp = 0})
  end
  return data, costs
end

-- Returns what a transfer would bring, and changes nothing.
answer[2094] = function(asked, club)
  local trial = {cards = copy(club.cards), bonds = copy(club.bonds), reforms = copy(club.reforms)}
  return merge(transfer(asked, setmetatable(trial, {__index = club})), {coin = tostring(club.coin)})
end

answer[2095] = function(asked, club)
  local data, costs = transfer(asked, club)
  spend(costs)
  return merge(data, {coin = tostring(club.coin), remainList = list(costs, function(_, item)
    return item ~= COIN and {type = ITEM, id = item, num = count(item)}
  end)})
end
