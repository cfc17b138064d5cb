-- Eight cards, of which two are turned up: one has the goods, the other their number.
local SINGLE, SERIES, GOODS, NUMBER = 100, 950, 1, 2
local CARDS = {{prop = {701, 1}, quality = 1}, {num = 2}, {prop = {717, 5}, quality = 2}, {num = 3}, {prop = {981, 2}, quality = 3},
               {num = 5, quality = 2}, {prop = {742, 3}, quality = 3}, {num = 1}}

activity[96] = 5296

function start.flipJoy() return {free = by{newcomer = 1, manager = 1, veteran = 3}, turned = 0} end
function daily.flipJoy(club) club.flipJoy.free = math.max(club.flipJoy.free, 1) end

-- Returns the positions of a turn's two cards.
local function pair(turn) return 2 * (turn * 3 % 4) + 1, 2 * (turn * 5 % 4) + 2 end
local function won(turn)
  local prize, times = pair(turn)
  prize = CARDS[prize].prop
  return {id = prize[1], num = prize[2] * CARDS[times].num}
end

answer[2012] = function(_, club)
  local own = club.flipJoy
  local prize, times = pair(own.turned)
  return {countDown = secondsLeft(7), freeNum = own.free, diamond = club.diamond, singleDiamond = SINGLE, serialDiamond = SERIES,
          propId = 100 + prize, numId = 100 + times,
          cardList = list(CARDS, function(card, place)
            return {id = 100 + place, type = card.prop and GOODS or NUMBER, quality = card.quality or 3, num = card.num or 0,
                    prop = card.prop and {type = ITEM, id = card.prop[1], num = card.prop[2]} or nil}
          end),
          rankList = list(rivals(12), function(club, n)
            return {teamName = club.teamName, channel = club.channel, sid = club.sid, propNum = n % 4 * 5 + 1,
                    propName = row("common_property", {type = CARDS[n % 4 * 2 + 1].prop[1]}).name}
          end)}
end

answer[2013] = function(asked, club)
  local own, all = club.flipJoy, {}
  if asked.cardNum == 10 then
    spend{[DIAMOND] = SERIES}
  elseif own.free > 0 then
    own.free = own.free - 1
  else
    spend{[DIAMOND] = SINGLE}
  end
  for _ = 1, asked.cardNum do
    local one = won(own.turned)
    all[one.id] = (all[one.id] or 0) + one.num
    own.turned = own.turned + 1
  end
  return {propList = gain(all)}
end

extend(1627, function(data, _, club) data.heroCraftTwiceStatus = flag(club.flipJoy.free > 0) end)
