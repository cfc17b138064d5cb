-- The words, and the markets on which clubs trade them. Two activities have a market each.
local FIRST, LAST, ALLOWED, GONE = 1502, 1517, 3, 9517
local OFFERS = {{1503, 1502}, {1504, 1505}, {1510, 1507}, {1512, 1511}, {1514, 1502}}  -- words that a club gives and wants
local market = {}

-- Returns the offers of other clubs on a day: {id, gives, wants}. The id is also the number of the rival.
local function offersOn(day)
  local function word(id) return FIRST + (id - FIRST + day) % (LAST - FIRST + 1) end
  return list(OFFERS, function(offer, n) return {n + #OFFERS * (day % 8), word(offer[1]), word(offer[2])} end)
end

function market.words()
  local own = {}
  for id = FIRST, LAST do
    if count(id) > 0 then own[#own + 1] = merge(goods{[id] = count(id)}[1], {name = row("common_property", {type = id}).name}) end
  end
  return own
end

-- Adds a market. "club[name]" has the offers of other clubs and of the player's own. Each morning other clubs have taken
-- the player's offers, and have made new ones.
function market.new(name)
  start[name] = function()
    return {offers = offersOn(0), last = 100,
            own = by{newcomer = {}, manager = {{id = 90, give = 1506, get = 1509, taker = 3}}, veteran = {{id = 90, give = 1506, get = 1509, taker = 3}, {id = 91, give = 1503, get = 1517}}}}
  end
  daily[name] = function(club)
    club[name].offers = offersOn(daysSince("2026-03-04"))
    for n, offer in ipairs(club[name].own) do offer.taker = offer.taker or n end
  end
end

function market.open(name, commands)
  local function left(club) return ALLOWED - #club[name].own end

  answer[commands.offers] = function(_, club)
    return {remainNum = left(club), changeList = list(club[name].offers, function(offer)
      local team = rival(offer[1])
      return {id = offer[1], type = 1, publishUid = team.uid, icon = team.icon, teamName = team.teamName, debrisId = offer[2], friendDebrisId = offer[3],
              addTime = now()}
    end)}
  end

  answer[commands.take] = function(asked, club)
    for place, offer in ipairs(club[name].offers) do
      if offer[1] == asked.changeId then
        spend{[offer[3]] = 1}
        gain{[offer[2]] = 1}
        table.remove(club[name].offers, place)
        return object()
      end
    end
    refuse("这个交换已经被别人抢先了", GONE)
  end

  answer[commands.own] = function(_, club)
    return {publishList = list(club[name].own, function(offer)
      local taker = offer.taker and rival(offer.taker)
      return {changeId = offer.id, getPropId = offer.get, givePropId = offer.give, uid = taker and taker.uid or "", icon = taker and taker.icon or 0,
              teamName = taker and taker.teamName or "", changeStatus = flag(taker)}
    end)}
  end

  answer[commands.publish] = function(asked, club)
    local own = club[name]
    if left(club) < 1 then refuse("发布的交换已达上限") end
    spend{[asked.outPropId] = 1}
    own.last = own.last + 1
    own.own[#own.own + 1] = {id = own.last, give = asked.outPropId, get = asked.inPropId}
    return object()
  end

  answer[commands.back] = function(asked, club)
    for place, offer in ipairs(club[name].own) do
      if offer.id == asked.changeId then
        gain{[offer.taker and offer.get or offer.give] = 1}
        table.remove(club[name].own, place)
        return object()
      end
    end
    refuse("没有这个交换")
  end
end

return market
