-- The club's cards. The response also has those lists from the response to the login that change together with the
-- cards.
answer[1025] = function(_, club)
  local data = withPowers(require("Login").view(club))
  return {list = data.player.playerBattleInstance, playerReformAdd = data.playerReformAdd,
          academyBaseData = data.academyBaseData, honorPlayerList = data.honorPlayerList, supervisorList = data.supervisorList}
end

answer[1152] = function(_, club)
  return {academyBaseData = require("Login").view(club).academyBaseData, list = list(club.cards, function(card)
    return card.position > 0 and {id = tostring(card.id), status = card.form, wound = card.wound or 0, day = card.day or 0,
                                  power = card.stamina, injuryTime = tostring(card.injuryTime or "")}
  end)}
end
