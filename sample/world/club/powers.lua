-- The powers and ratings of a club, calculated by the game's own formulas.
local native = require "native"

local function reckon(data)
  local powers = native.powers(data)
  local cards = {}
  for id, card in pairs(powers.cards or {}) do cards[tonumber(id)] = card end
  return merge(powers, {cards = cards})
end

-- Returns {power, rating, front, mid, back, cards} of the club as it is now; "cards" has {power, rating} by id. The
-- calculation is slow, so keep the result if you need several values.
function powers() return reckon(require("Login").view(theClub())) end

-- Returns {rating, front, mid, back} of the club, or of a rival, whose rating follows from its power.
function ratings(team)
  if team.account then return powers() end
  local rating = math.floor(3.65 * (team.power / 11) ^ 0.515 + 5)
  return {rating = rating, front = rating + 9, mid = rating, back = rating - 6}
end

function powerOf(card) return powers().cards[card.id].power end

-- Adds the powers of the players to the response with the clan's lineup.
function withClanPowers(data)
  local told = native.powers(merge(require("Login").view(theClub()), {clanLineup = data})).clan
  for _, card in ipairs(data.playerBattleInstance) do card.z = told.cards[tostring(card.i)] end
  return merge(data, {clubAdd = told.clubAdd, clubAddId = told.clubAddId})
end

-- Adds the powers of the team and of all its cards to the data of the login.
function withPowers(data)
  local told = reckon(data)
  data.teamInfo.combatPower = told.power
  for _, card in ipairs(data.player.playerBattleInstance) do card.z = told.cards[tonumber(card.i)].power end
  return data
end
