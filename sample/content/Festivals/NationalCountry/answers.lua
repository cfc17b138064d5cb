local shops = require "Store/shops"

function start.nationPoints() return by{newcomer = 0, manager = 240, veteran = 5100} end

shops.open(26, {purse = "nationPoints", goods = {
  {701, num = 2, price = 40, buyCount = 5}, {992, price = 150, buyCount = 1, buyType = 2},
  {754, name = "国家礼包", price = 60, buyCount = 3, packageList = {[717] = 20, [742] = 10}, hotStatus = 1}, {706, num = 2, price = 16},
  {982, num = 3, price = 24, buyCount = 20, buyType = 3}}})
