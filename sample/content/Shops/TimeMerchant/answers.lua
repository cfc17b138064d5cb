local OFFERS = {
  {
    round = 7200,
    awardList = {
      {
        rechargeId = 301, money = 6, pid = "gift1", status = 1, price = 460, id = 1,
        propList = {{type = 3, id = 714, num = 60}, {type = 3, id = 742, num = 5}, {type = 3, id = 706, num = 10}},
      },
      {
        rechargeId = 302, money = 30, pid = "gift2", status = 1, price = 1400, id = 2,
        propList = {{type = 3, id = 714, num = 300}, {type = 3, id = 706, num = 50}, {type = 3, id = 1135, num = 5}},
      },
      {
        rechargeId = 303, money = 68, pid = "gift3", status = 1, price = 2920, id = 3,
        propList = {{type = 3, id = 714, num = 680}, {type = 3, id = 734, num = 10}, {type = 3, id = 1135, num = 12}},
      },
    },
  },
  {
    round = 86400,
    awardList = {
      {
        rechargeId = 304, money = 30, pid = "gift4", status = 1, price = 1200, id = 4,
        propList = {
          {type = 3, id = 717, num = 60}, {type = 3, id = 1093, num = 20}, {type = 3, id = 713, num = 300000},
        },
      },
      {
        rechargeId = 305, money = 68, pid = "gift5", status = 1, price = 3600, id = 5,
        propList = {{type = 3, id = 1013, num = 20}, {type = 3, id = 992, num = 8}, {type = 3, id = 798, num = 3}},
      },
    },
  },
}

function start.boughtPackages() return {} end  -- by id: the time at which it is on sale again

local function timeLeft(offer) return (secondsToMidnight() - 1) % offer.round + 1 end

-- An offer begins again when its time is over.
extend(1627, function(data, _, club)
  data.pushPackageList = list(OFFERS, function(offer)
    return {
      remainingTime = timeLeft(offer),
      awardList = list(offer.awardList, function(gift)
        return merge({}, gift, {status = (club.boughtPackages[gift.id] or 0) > now() and 2 or 1})
      end),
    }
  end)
end)

for _, offer in ipairs(OFFERS) do
  for _, gift in ipairs(offer.awardList) do
    require("Store/order").sell(gift.rechargeId, gift.money, function(club)
      gain(gift.propList)
      club.boughtPackages[gift.id] = now() + timeLeft(offer)
    end)
  end
end
