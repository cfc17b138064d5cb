-- Locking and selling cards.
answer[2150] = function(asked)
  local card = ownCard(asked.id)
  card.lock = flag(card.lock ~= 1)
  return {status = card.lock}
end

answer[1051] = function(asked, club)
  for _, id in ipairs(numbers(asked.playerId)) do
    local card = removeCard(id)
    if card.lock == 1 or card.position > 0 then refuse("这名球员正在上阵或已锁定") end
    gain{[COIN] = (row("common_player_experience", {level = card.level, star = card.star}) or {}).price or 0}
  end
  return {coin = tostring(club.coin)}
end
