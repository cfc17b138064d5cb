function start.yinji() return by{newcomer = 0, manager = 860, veteran = 9000} end

require("Store/shops").open(4, {purse = "yinji", goods = {
  {1125, price = 300, buyCount = 1, hotStatus = 1}, {1124, num = 5, price = 120, buyCount = 3},
  {754, name = "传奇礼包", price = 400, buyCount = 2, packageList = {[717] = 20, [706] = 5}}, {734, price = 150, buyCount = 5},
  {1016, price = 200, buyCount = 2}, {982, num = 5, price = 90}, {1031, num = 5, price = 110, buyCount = 5},
  {992, price = 260, buyCount = 1}, {COIN, num = 80000, price = 100},
}})
