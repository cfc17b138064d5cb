-- Drawing players.
local STAR, TOP_STAR, TEN = 1, 2, 3
local PRICES = {[STAR] = 100, [TOP_STAR] = 280, [TEN] = 2520}
local ONE = {10030408}
local MANY = {10030203, 10030407, 10031305, 10030510, 10031308, 10030606, 10030811, 10031302, 10030904, 10031007}
local FIRST_STAR = 9100000012  -- the card that the tutorial draws

function start.recruit() return {isFirst = by{newcomer = true}, freeAt = {}, points = 320} end

answer[1035] = function(_, club)
  return {maxRp = 1000, userRp = club.recruit.points, userDiamond = club.diamond, countStatus = 0, remainingTime = 0,
          list = list(PRICES, function(price, type)
            return {id = type, type = type, diamond = price, oneStatus = 0,
                    remainingTime = math.max(0, (club.recruit.freeAt[type] or 0) - now())}
          end)}
end

answer[1036] = function(asked, club)
  local recruit, isTen = club.recruit, asked.type == TEN
  if isTen or asked.recruitType == 1 then
    spend{[DIAMOND] = PRICES[asked.type] or refuse("没有这种招募")}
  else
    recruit.freeAt[asked.type] = now() + DAY
  end
  local cards = recruit.isFirst and not isTen and
                {addCard(row("common_team_club", {id = club.club}).player_id, {id = FIRST_STAR, number = 12})} or
                list(isTen and MANY or ONE, function(playerId) return addCard(playerId) end)
  recruit.isFirst, recruit.points = nil, math.min(1000, recruit.points + 10 * #cards)
  return {diamond = club.diamond, rp = recruit.points, cdTime = isTen and 0 or DAY, count = #cards, dayCount = 1,
          propType = 0, propId = 0, propNum = 0, list = list(cards, function(card)
            return {id = tostring(card.id), playerId = card.playerId, position = 0}
          end)}
end
