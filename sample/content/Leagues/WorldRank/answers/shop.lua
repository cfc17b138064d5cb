require("Store/shops").open(1, {currency = SCORE, goods = {
  {706, num = 5, price = 100, buyCount = 5, hotStatus = 1}, {717, num = 10, price = 150, buyCount = 10},
  {734, price = 300, buyCount = 3}, {1013, num = 5, price = 500, buyCount = 2, vipLevel = 100}, {742, price = 120, buyCount = 1},
  {COIN, num = 50000, price = 200}, {981, num = 10, price = 80}, {1015, num = 5, price = 160, buyCount = 5},
  {747, num = 5, price = 140, buyCount = 5},
}})
