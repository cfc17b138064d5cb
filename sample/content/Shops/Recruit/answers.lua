-- Drawing players.
local STAR, TOP_STAR, TEN, CLUB = 1, 2, 3, 4
local PRICES = {[STAR] = 100, [TOP_STAR] = 280, [TEN] = 2520, [CLUB] = 500}
local GIFT, GIFTS = 717, {[TOP_STAR] = 1, [TEN] = 10, [CLUB] = 2}
local ONE = {10030408}
local MANY = {10030203, 10030407, 10031305, 10030510, 10031308, 10030606, 10030811, 10031302, 10030904, 10031007}
local FIRST_STAR = 9100000012  -- the card that the tutorial draws

function start.recruit() return {isFirst = by{newcomer = true}, freeAt = {}, points = 320} end

-- How often each kind was drawn today.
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
  return {maxRp = 1000, userRp = recruit.points, userDiamond = club.diamond, countStatus = 1,
          remainingTime = DAY - (now() + 8 * 3600) % DAY, list = list(kinds, function(type)
            local gifts = GIFTS[type]
            return {id = type, type = type, title = "", desc = "", diamond = PRICES[type], count = 0, cdTime = DAY,
                    remainingTime = math.max(0, (recruit.freeAt[type] or 0) - now()),
                    oneStatus = (recruit.paid or {})[type] or 0, dayCount = drawnToday(recruit)[type] or 0,
                    propType = gifts and ITEM or 0, propId = gifts and GIFT or 0,
                    propDesc = gifts and "每次招募赠送" .. gifts .. "个" or ""}
          end)}
end

answer[1036] = function(asked, club)
  local recruit, isTen = club.recruit, asked.type == TEN
  if isTen or asked.recruitType == 1 then
    spend{[DIAMOND] = PRICES[asked.type] or refuse("没有这种招募")}
    recruit.paid = merge(recruit.paid or {}, {[asked.type] = 1})
  else
    recruit.freeAt[asked.type] = now() + DAY
  end
  local cards = recruit.isFirst and not isTen and
                {addCard(row("common_team_club", {id = club.club}).player_id, {id = FIRST_STAR, number = 12})} or
                list(isTen and MANY or ONE, function(playerId) return addCard(playerId) end)
  recruit.isFirst, recruit.points = nil, math.min(1000, recruit.points + 10 * #cards)
  did("recruit", #cards)
  local drawn, gifts = drawnToday(recruit), GIFTS[asked.type]
  drawn[asked.type] = (drawn[asked.type] or 0) + 1
  if gifts then gain{[GIFT] = gifts} end
  return {diamond = club.diamond, rp = recruit.points, cdTime = isTen and 0 or DAY, count = #cards,
          dayCount = drawn[asked.type], propType = gifts and ITEM or 0, propId = gifts and GIFT or 0,
          propNum = gifts or 0, list = list(cards, function(card)
            return {id = tostring(card.id), playerId = card.playerId, position = 0}
          end)}
end
