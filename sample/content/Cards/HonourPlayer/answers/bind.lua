-- Binding, following and selling honour players. A bound one has a card of his own in club.cards.
local honours = require "HonourPlayer/growth"
local PRICE = 30

local function withRelations(club, data)
  return merge(data, {relationList = list(club.relations.groups), playerRelationList = list(club.relations.members)})
end

extend(1627, function(data) data.honorLevelAndStarStatus = 1 end)

answer[2197] = function() return {openStatus = 1} end

answer[2199] = function(asked, club)
  local honour, base = honours.own(asked.honorId), ownCard(asked.localId)
  if honour.bind == 1 then refuse("这名荣誉球员已经绑定") end
  local cost = row("common_bind_honor_player_cost", {grow = playerRow(base).grow_type})
  local paid = goods((base.bind or 0) == 0 and cost.prop or cost.second_prop)
  spend(paid)
  base.bind = 1
  local card = addCard(honour.playerId, {star = honour.star, level = honour.level, gradation = honour.gradation,
                                         honorId = honour.id, honorPlayer = base.playerId})
  merge(honour, {bind = 1, bindPlayer = base.id, bindPlayerId = base.playerId, honorInstanceId = card.id,
                 equipStatus = asked.equipHerit, relationStatus = asked.relationHerit})
  return withRelations(club, {
    playerInfo = honours.form(honour), riseAtk = 0, riseDef = 0, riseGk = 0,
    propList = list(paid, function(one) return merge(one, {num = count(one.id)}) end),
    honorPlayerInstance = {id = tostring(card.id), playerId = card.playerId, playerType = honour.playerType,
                           skill = honour.skill1, skillBreach = honour.skillBreach, star = honour.star,
                           gradation = honour.gradation, level = honour.level, bindPlayerId = base.playerId}})
end

answer[2200] = function(asked, club)
  local honour = honours.own(asked.honorId)
  if honour.bind ~= 1 then refuse("还没有绑定球员") end
  removeCard(honour.honorInstanceId)
  merge(honour, {bind = 0, bindPlayer = 0, bindPlayerId = 0, honorInstanceId = 0, equipStatus = 0, relationStatus = 0})
  return withRelations(club, {playerInfo = honours.form(honour)})
end

answer[2203] = function(_, club)
  for _, honour in pairs(club.honourPlayers) do
    if honour.bind == 1 then removeCard(honour.honorInstanceId) end
  end
  club.honourPlayers = {}
  return object()
end

answer[2241] = function(asked)
  for _, id in ipairs(numbers(asked.id)) do
    local honour = honours.own(id)
    honour.follow = 1 - (honour.follow or 0)
  end
  return object()
end

answer[2304] = function(asked, club)
  for _, id in ipairs(numbers(asked.condition)) do
    club.honourPlayers[honours.own(id).id] = nil
    gain{[DIAMOND] = PRICE}
  end
  return {diamond = club.diamond}
end
