-- The infirmary's beds. require("Infirmary").healed() returns 1 while a player can be discharged.
local ORDINARY, SENIOR = 735, 736

function start.infirmary() return {level = by{newcomer = 0, manager = 3, veteran = 5}} end

local function hoursLeft(card) return math.ceil(((card.injuryTime or 0) - now()) / HOUR) end

local function heal(card) card.wound, card.day, card.injuryTime = 0, 0, nil end

-- Each morning another starter of a club that has an infirmary is injured, and earlier injuries have healed. The game
-- asks for injuries at five o'clock, so a club that is in use at midnight keeps its players as they are for that day.
function daily.infirmary(club)
  if club.infirmary.level == 0 or not hasStruck("05:00") then return end
  for _, card in pairs(club.cards) do
    if (card.wound or 0) > 0 and hoursLeft(card) <= 0 then heal(card) end
  end
  local starter = find(club.cards, {position = daysSince("2026-01-01") % 11 + 1})
  if starter and (starter.wound or 0) == 0 then starter.wound, starter.day, starter.injuryTime = 1, 1, now() + 20 * HOUR end
end

local function patient(id)
  local card = ownCard(id)
  return (card.wound or 0) > 0 and card or refuse("这名球员没有受伤")
end

local function healed()
  return flag(#list(theClub().cards, function(card) return (card.wound or 0) > 0 and hoursLeft(card) <= 0 end) > 0)
end

-- The last ten hours need senior packs.
answer[1914] = function(asked)
  local card = patient(asked.playerId)
  local wound, cured = hoursLeft(card), 0
  if asked.treatHour < 1 or wound < 1 then refuse("不需要治疗") end
  while cured < asked.treatHour do
    local ordinary = wound - cured > 10 and count(ORDINARY) > 0
    spend{[ordinary and ORDINARY or SENIOR] = 1}
    cured = cured + (ordinary and 6 or 8)
  end
  card.injuryTime = card.injuryTime - asked.treatHour * HOUR
  return {propNum = count(ORDINARY), senPropNum = count(SENIOR)}
end

-- A player who was healed by a new day can be discharged, too: the game may still show him as injured.
answer[1915] = function(asked)
  local card = ownCard(asked.playerId)
  if hoursLeft(card) > 0 then refuse("伤势还没有痊愈") end
  heal(card)
  return {succ = healed()}
end

return {healed = healed}
