-- Training a player with books and with other players.
local COIN_FOR_EXP = 0.3

local function trained(card)
  return {id = tostring(card.id), playerId = card.playerId, number = card.number, experience = card.exp, level = card.level,
          position = card.position, star = card.star, wound = card.wound or 0, day = card.day or 0,
          gradation = card.gradation, zhanli = card.power}
end

answer[1008] = function(asked, club)
  local card, gained = ownCard(asked.playerId), 0
  for _, book in ipairs(goods(asked.propStuffId or "")) do
    spend(book)
    gained = gained + book.num * row("common_property", {type = book.id}).price
  end
  for _, id in ipairs(numbers(asked.playerStuffId)) do
    local used = removeCard(id)
    gained = gained + row("common_player_experience", {level = used.level, star = used.star}).experience
  end
  spend{[COIN] = math.floor(gained * COIN_FOR_EXP)}
  local before = card.level
  card.exp = card.exp + gained
  card.level = sql("select max(level) level from common_player_level where need_experience <= " .. card.exp)[1].level
  require("Tutorial").done(club, "training")
  return {experience = card.exp, level = flag(card.level > before), coin = tostring(club.coin), qianli = card.tq or 0,
          player = card.level > before and trained(card) or nil}
end
