-- The travelling merchant. Once a day he takes a spare piece of equipment and some of his coins for a prize.
local BADGE, OPEN, DONE = 560003, 1, 2
local TRADES = {{coins = 30, prize = {id = 701, num = 5}}, {coins = 50, prize = {id = 992, num = 1}}, {coins = 20, prize = {id = 717, num = 30}}}

activity[90] = 5690

function start.travelMerchant() return {day = ""} end

-- He wants kinds of equipment of which the club had a spare piece at his first visit.
local function kindsOf(club)
  if not club.travelMerchant.kinds then
    local kinds, known = {}, {}
    for _, piece in sorted(club.equipment) do
      if piece.playerId == 0 and piece.lock ~= 1 and not piece.secondEquipId and not known[piece.equipmentId] then
        known[piece.equipmentId], kinds[#kinds + 1] = true, piece.equipmentId
      end
    end
    for place = #kinds + 1, #TRADES do kinds[place] = 3115 end
    club.travelMerchant.kinds = kinds
  end
  return club.travelMerchant.kinds
end

answer[1972] = function(_, club)
  local kinds = kindsOf(club)
  return {remainTime = secondsLeft(7), propNum = count(BADGE), travelerCount = weekday(), awardList = goods("701-5#992-1#717-30#742-10"),
          exchangeList = list(TRADES, function(trade, id)
            return {id = id, exchangeStatus = club.travelMerchant.day == today() and DONE or OPEN, type1 = EQUIPMENT, propId1 = kinds[id],
                    propNum1 = 1, type2 = ITEM, propId2 = BADGE, propNum2 = trade.coins, type3 = ITEM, propId3 = trade.prize.id,
                    propNum3 = trade.prize.num}
          end)}
end

answer[1998] = function(asked, club)
  local trade, piece = TRADES[asked.id] or refuse("没有这项交换"), ownEquipment(asked.eqId)
  if club.travelMerchant.day == today() then refuse("今天已经交换过了") end
  if piece.equipmentId ~= kindsOf(club)[asked.id] or tonumber(piece.playerId) ~= 0 then refuse("装备不符合要求") end
  spend{[BADGE] = trade.coins}
  removeEquipment(asked.eqId)
  gain(trade.prize)
  club.travelMerchant.day = today()
  return {propNum = count(BADGE)}
end
