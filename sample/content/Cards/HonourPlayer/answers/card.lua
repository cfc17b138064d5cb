-- The requests of an honour player's card.
local honours = require "HonourPlayer/growth"

answer[2198] = function(asked)
  local honour = honours.own(asked.id)
  honour.follow = 1 - (honour.follow or 0)
  return object()
end

answer[2201] = function(asked, club)
  local honour = honours.own(asked.honorId)
  local card = club.cards[honour.bindPlayer] or refuse("还没有绑定球员")
  honour.skillBreach = card.skillBreach or 0
  local rises = {riseAtk = card.riseAtk or 0, riseDef = card.riseDef or 0, riseGk = card.riseGk or 0}
  merge(ownCard(honour.honorInstanceId), rises, {skillBreach = honour.skillBreach})
  return merge({playerInfo = honours.form(honour)}, rises)
end
