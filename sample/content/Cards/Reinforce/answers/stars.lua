-- The next star of a player, and sublimation.
local cards = require "Reinforce/cards"

local GEM, RISE_GEM = 701, 992

function start.starUp() return {explained = by{newcomer = false, manager = true}} end

answer[1650] = function(_, club)
  local explained = club.starUp.explained
  club.starUp.explained = true
  return {propNum = count(GEM), guideStatus = flag(explained)}
end

answer[1010] = function(asked, club)
  local card, used = ownCard(asked.playerId1), 0
  if card.star < 4 or card.star > 6 then refuse("这名球员不能进化") end
  for _, id in ipairs{asked.playerId2, asked.playerId3} do
    if id ~= 0 then
      local material = cards.consume(id)
      if material.playerId ~= card.playerId or material.star ~= card.star then refuse("这名球员不能作为材料") end
      used = used + 1
    end
  end
  local cost = row("common_player_star_levelup_cost", {base_star_3 = 0, star = card.star})
  local withOne, withNone = cost.prop:match("(%d+)|(%d+)")
  spend{[GEM] = tonumber(({withNone, withOne, 0})[used + 1]), [COIN] = cost.gold_num}
  card.star, card.tq, card.form = card.star + 1, (card.tq or 0) + 20, 1
  local stars = 0
  for _, owned in pairs(club.cards) do stars = stars + (owned.position > 0 and owned.star or 0) end
  return {propNum = count(GEM), coin = tostring(club.coin), qianli = card.tq, starNum = stars, player = cards.form(card)}
end

answer[1508] = function(asked) return {list = counts(asked.propId)} end

answer[1506] = function(asked, club)
  local card, name = ownCard(asked.playerId), ({"riseAtk", "riseDef", "riseGk"})[asked.type] or refuse("没有这种升华")
  local step = row("common_player_rise", {level = (card[name] or 0) + 1}) or refuse("已经是最高等级")
  spend{[GEM] = step.star_prop, [RISE_GEM] = step.rise_prop, [COIN] = step.coin}
  card[name] = step.level
  return {starProp = count(GEM), riseProp = count(RISE_GEM), coin = tostring(club.coin), level = step.level}
end
