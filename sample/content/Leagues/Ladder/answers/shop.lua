function start.ladderPoints() return by{newcomer = 0, manager = 640, veteran = 9000} end

require("Store/shops").open(15, {purse = "ladderPoints", closes = "monthly", goods = {
  {754, name = "天梯礼包", price = 300, buyCount = 1, hotStatus = 1, packageList = {[717] = 30, [742] = 2}},
  {1013, num = 5, price = 200, buyCount = 3}, {1146, price = 240, buyCount = 2}, {1033, price = 160, buyCount = 5},
  {1130, price = 400, buyCount = 1}, {784, price = 180, buyCount = 3}, {1135, price = 120, buyCount = 5}, {982, num = 5, price = 60},
  {COIN, num = 100000, price = 100},
}})
