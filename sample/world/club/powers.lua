-- What the club is worth, reckoned by the game itself.
local native = require "native"

local function reckon(data)
  local powers = native.powers(data)
  local cards = {}
  for id, card in pairs(powers.cards or {}) do cards[tonumber(id)] = card end
  return merge(powers, {cards = cards})
end

-- {power, rating, front, mid, back, cards}, the latter {power, rating} by id. As the club is now: whoever needs several
-- asks once.
function powers() return reckon(require("Login").view(theClub())) end

-- {rating, front, mid, back} of the club, or of a rival as its power tells.
function ratings(team)
  if team.account then return powers() end
  local rating = math.floor(3.65 * (team.power / 11) ^ 0.515 + 5)
  return {rating = rating, front = rating + 9, mid = rating, back = rating - 6}
end

function powerOf(card) return powers().cards[card.id].power end

-- The answer that brings the clan's lineup, with the powers that its players have there.
function withClanPowers(data)
  local told = native.powers(merge(require("Login").view(theClub()), {clanLineup = data})).clan
  for _, card in ipairs(data.playerBattleInstance) do card.z = told.cards[tostring(card.i)] end
  return merge(data, {clubAdd = told.clubAdd, clubAddId = told.clubAddId})
end

-- The login's data with the powers of the team and of all its cards.
function withPowers(data)
  local told = reckon(data)
  data.teamInfo.combatPower = told.power
  for _, card in ipairs(data.player.playerBattleInstance) do card.z = told.cards[tonumber(card.i)].power end
  return data
end
