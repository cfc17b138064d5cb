-- Drawing players.
local STAR, TOP_STAR, TEN, CLUB = 1, 2, 3, 4
local PRICES = {[STAR] = 100, [TOP_STAR] = 280, [TEN] = 2520, [CLUB] = 500}
local TICKET, TICKETS = 1135, {[STAR] = 1, [TOP_STAR] = 1, [TEN] = 10}
local GIFT, GIFTS = 717, {[TOP_STAR] = 1, [TEN] = 10, [CLUB] = 2}
-- Stars that the first paid draw of a kind is sure to give.
local FIRST_STARS, FULL_POINTS = {[STAR] = 4, [TOP_STAR] = 5}, 1000
local CHANCES = {[3] = 620, [4] = 280, [5] = 80, [6] = 16, [7] = 4}  -- of a thousand, by stars
local FIRST_STAR = 9100000012  -- the card that the tutorial draws

function start.recruit()
  return {isFirst = by{newcomer = true}, freeAt = {}, points = by{newcomer = 0, manager = 320}}
end
function start.recruitPaid() return {} end  -- by kind; true if it was paid for

-- Returns the price in diamonds for a draw. The clerks of the scouting department lower it.
local function priceOf(type)
  return math.ceil((PRICES[type] or refuse("没有这种招募")) * (1000 - require("Office").recruitingDiscount()) / 1000)
end

local function hasTickets(type) return TICKETS[type] and count(TICKET) >= TICKETS[type] end

-- Draws a player with at least this number of stars, if "club" is given from that club.
local function draw(leastStars, club)
  local chance, stars = math.random(1000), 7
  while stars > 3 and chance > CHANCES[stars] do chance, stars = chance - CHANCES[stars], stars - 1 end
  local players = sql("select player_id from common_player_data where honor_status = 0 and " ..
                      (club and ("club = %d and star >= %d"):format(club.icon, leastStars) or "star = " .. math.max(stars, leastStars)))
  return addCard(players[math.random(#players)].player_id)
end

-- Returns how often each kind was drawn today.
local function drawnToday(recruit)
  if recruit.day ~= today() then recruit.day, recruit.drawn = today(), {} end
  return recruit.drawn
end

function login.recruit(data, club)
  data.recruitCount = #list({STAR, TOP_STAR}, function(type) return (club.recruit.freeAt[type] or 0) <= now() end)
end
extend(1037, function(data, _, club) login.recruit(data, club) end)

answer[1035] = function(_, club)
  local recruit = club.recruit
  local kinds = by{veteran = {STAR, TOP_STAR, TEN, CLUB}} or {STAR, TOP_STAR, TEN}
  return {maxRp = FULL_POINTS, userRp = recruit.points, userDiamond = club.diamond, countStatus = 1,
          remainingTime = secondsToMidnight(), list = list(kinds, function(type)
            local gifts = GIFTS[type]
            return {id = type, type = type, title = "", desc = "", count = 0, cdTime = DAY,
                    diamond = hasTickets(type) and 0 or priceOf(type),
                    remainingTime = math.max(0, (recruit.freeAt[type] or 0) - now()),
                    oneStatus = club.recruitPaid[type] or 0, dayCount = drawnToday(recruit)[type] or 0,
                    propType = gifts and ITEM or 0, propId = gifts and GIFT or 0,
                    propDesc = gifts and "每次招募赠送" .. gifts .. "个" or ""}
          end)}
end

answer[1036] = function(asked, club)
  local recruit, type, leastStars = club.recruit, asked.type, 0
  local isPaid = type == TEN or asked.recruitType == 1
  if isPaid then
    spend(hasTickets(type) and {[TICKET] = TICKETS[type]} or {[DIAMOND] = priceOf(type)})
    leastStars = type == TEN and 5 or not club.recruitPaid[type] and FIRST_STARS[type] or 0
    club.recruitPaid[type] = 1
  else
    if (recruit.freeAt[type] or 0) > now() then refuse("今天的免费招募已经用完") end
    recruit.freeAt[type] = now() + DAY
  end
  if recruit.points >= FULL_POINTS then leastStars, recruit.points = 5, 0 end
  local cards
  if recruit.isFirst and not isPaid then
    recruit.isFirst = nil
    cards = {club.cards[FIRST_STAR] or addCard(row("common_team_club", {id = club.club}).player_id, {id = FIRST_STAR, number = 12})}
  else
    cards = list(range(1, type == TEN and 10 or 1), function(n) return draw(n == 1 and leastStars or 0, type == CLUB and club) end)
  end
  recruit.points = math.min(FULL_POINTS, recruit.points + 10 * #cards)
  for _, card in ipairs(cards) do club.starPoints = club.starPoints + (card.star > 5 and 20 or 2) end
  did("recruit", #cards)
  local drawn, gifts = drawnToday(recruit), GIFTS[type]
  drawn[type] = (drawn[type] or 0) + 1
  if gifts then gain{[GIFT] = gifts} end
  return {diamond = club.diamond, rp = recruit.points, cdTime = type == TEN and 0 or DAY, count = #cards,
          dayCount = drawn[type], propType = gifts and ITEM or 0, propId = gifts and GIFT or 0,
          propNum = gifts or 0, list = list(cards, function(card)
            return {id = tostring(card.id), playerId = card.playerId, position = 0}
          end)}
end
