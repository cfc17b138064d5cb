local DRINK, PER_DRINK, FULL, ALREADY_FULL = 742, 5, 100, 4294

-- Type 1 gives each of the players one drink, type 2 fills them up.
answer[1290] = function(asked)
  local power
  for _, id in ipairs(numbers(asked.playerId)) do
    local card = ownCard(id)
    if card.stamina < FULL then
      local drinks = asked.type == 1 and 1 or math.ceil((FULL - card.stamina) / PER_DRINK)
      drinks = math.max(1, math.min(drinks, count(DRINK)))
      spend{[DRINK] = drinks}
      card.stamina = math.min(FULL, card.stamina + drinks * PER_DRINK)
      power = card.stamina
    end
  end
  return {power = power or refuse("体能已满", ALREADY_FULL), propNum = count(DRINK)}
end
