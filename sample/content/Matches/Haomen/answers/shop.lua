local PRESTIGE = 718

require("Store/shops").open(3, {currency = PRESTIGE, goods = {
  {798, name = "豪门礼包", price = 90, buyCount = 1, hotStatus = 1, packageList = {[982] = 10, [706] = 10}},
  {744, num = 5, price = 20, buyCount = 5}, {745, price = 40, buyCount = 3}, {746, price = 80, buyCount = 1, vipLevel = 100},
  {1032, num = 2, price = 30, buyCount = 5}, {1045, price = 50, buyCount = 2}, {735, price = 10},
  {1120, price = 15, buyCount = 10}, {COIN, num = 50000, price = 25},
}})
