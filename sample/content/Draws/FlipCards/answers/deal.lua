-- A game of five cards, which the flipped cards and the poker of Rio use.
local NO_HAND, CAN_EXCHANGE, CAN_ONLY_FINISH = 1, 2, 3
local START_PRICE, CHANGE_PRICE = 20, 10  -- diamonds, for clubs without a ticket
local deal = {}

function deal.new()
  return {state = NO_HAND, cards = {}, deals = 0, drawn = 0, starts = by{newcomer = 3, manager = 7, veteran = 60},
          changes = by{newcomer = 1, manager = 2, veteran = 30}}
end

local function state(own)
  return {olympicesStatus = own.state, changePropNum = 1, changeDiamond = CHANGE_PRICE, propNum1 = own.starts,
          propNum2 = own.changes, diamond = theClub().diamond,
          proList = list(own.cards, function(face, place) return {type = place, pro = face} end)}
end

function deal.info(own)
  local info = merge(state(own), {startPropNum = 1, startDiamond = START_PRICE})
  info.diamond = nil
  return info
end

local function pay(own, purse, tickets, diamonds)
  if own[purse] >= tickets then own[purse] = own[purse] - tickets else spend{[DIAMOND] = diamonds} end
end

local function draw(own, faces)
  own.drawn = own.drawn + 1
  return (own.drawn * own.drawn + own.drawn) % faces + 1
end

function deal.start(own, times, faces)
  if own.state ~= NO_HAND or times ~= 1 and times ~= 5 then refuse("还有未完成的牌局") end
  pay(own, "starts", times, START_PRICE * times)
  own.state, own.deals = CAN_EXCHANGE, times
  for place = 1, 5 do own.cards[place] = draw(own, faces) end
  return state(own)
end

function deal.exchange(own, places, faces)
  if own.state ~= CAN_EXCHANGE then refuse("不能再换牌了") end
  pay(own, "changes", 1, CHANGE_PRICE)
  for _, place in ipairs(numbers(tostring(places))) do own.cards[place] = draw(own, faces) end
  own.state = CAN_ONLY_FINISH
  return state(own)
end

-- Ends the hand. Returns how many cards have the same face as another, and the number of deals.
function deal.finish(own)
  if own.state == NO_HAND then refuse("还没有开始牌局") end
  local same = 0
  for place, face in ipairs(own.cards) do
    for other, otherFace in ipairs(own.cards) do
      if other ~= place and otherFace == face then same = same + 1 break end
    end
  end
  own.cards, own.state = {}, NO_HAND
  return same, own.deals
end

return deal
