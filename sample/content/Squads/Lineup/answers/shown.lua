-- Lineups for screens that show a club: require "Lineup/shown".
local shown = {}

local AWAY_KIT = 6002
local COACHES = {20000003, 20000010, 20000007, 20000107, 20000009, 20000006, 20000024}
-- For each position on the bench, the players who can have it.
local BENCH = {{10031301, 10031312}, {10031303, 10031302, 10031304}, {10031306, 10031307}, {10031309, 10031305, 10031308},
               {10031311, 10031310}}

local function choiceOf(other, among) return among[other.club % #among + 1] end

local function entry(card, uid)
  return {id = tostring(card.id), uid = uid, playerId = card.playerId, level = card.level, star = card.star,
          position = card.position, status = card.form, gradation = card.gradation, wound = card.wound or 0,
          number = card.number, skinId = card.skinId or 0, counterStage = card.counterStage or 0}
end

-- Returns the id of the head coach of the club or a rival, or 0 if the club has none.
function shown.headCoach(team)
  return team.account and (find(team.coaches.list, {position = 1}) or {coachId = 0}).coachId or choiceOf(team, COACHES)
end

-- Returns the club's present lineup in the form in which a competition saves it.
function shown.saved(club)
  local players, worth = {}, powers()
  for _, card in pairs(club.cards) do
    if card.position > 0 then
      players[#players + 1] = merge(entry(card, club.uid), {
        power = card.stamina, day = card.day or 0, cardType = card.cardType or 0, cardNum = card.cardNum or 0})
    end
  end
  table.sort(players, function(a, b) return a.position < b.position end)
  return {zhanli = worth.power, atkTactics = 1, defTactics = 8, formatId = club.formatId, jerseysId = club.kits.worn,
          playerList = players,
          front = worth.front, mid = worth.mid, back = worth.back}
end

-- The substitutes have no more stars and no higher level than the keeper.
local function cardsOf(other)
  local cards = eleven(other).players
  local keeper = cards[1]
  for place, among in ipairs(BENCH) do
    cards[11 + place] = {playerId = choiceOf(other, among), level = math.min(keeper.level, 10 + place),
                         star = math.min(keeper.star, 3), position = 11 + place, number = 11 + place}
  end
  return list(cards, function(card)
    return merge(card, {id = card.position, form = 3 + card.position % 3, gradation = card.position % 4})
  end)
end

-- Returns a rival's {icon, coachId, formatId, jerseysId, playerList}, and the ratings of its three lines.
function shown.foreign(other)
  local lines = ratings(other)
  return {icon = other.icon, coachId = shown.headCoach(other), formatId = other.formatId, jerseysId = AWAY_KIT,
          playerList = list(cardsOf(other), function(card) return entry(card, other.uid) end)},
         {fw = lines.front, mf = lines.mid, df = lines.back}
end

return shown
