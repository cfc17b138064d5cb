function start.peakPoints() return by{newcomer = 0, manager = 420, veteran = 9000} end

require("Store/shops").open(9, {purse = "peakPoints", goods = {
  {798, name = "巅峰礼盒", price = 360, buyCount = 1, hotStatus = 1, packageList = {[783] = 2, [1143] = 10}},
  {782, num = 5, price = 60, buyCount = 5}, {783, price = 120, buyCount = 3}, {1143, num = 5, price = 80, buyCount = 5},
  {1128, num = 3, price = 100, buyCount = 3}, {1129, price = 150, buyCount = 2}, {748, price = 70}, {1065, num = 10, price = 90},
  {COIN, num = 100000, price = 100},
}})
