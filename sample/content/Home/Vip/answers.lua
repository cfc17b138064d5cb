-- The gift of each VIP level.
local PRICE = 50  -- the first one is free
local GIFTS = {
  {
    id = 9000, vipLevel = 0,
    propList = {{type = 3, id = 754, num = 1}, {type = 3, id = 1121, num = 2}, {type = 3, id = 1135, num = 1}},
  },
  {id = 9001, vipLevel = 1, propList = {{type = 3, id = 754, num = 2}, {type = 3, id = 1121, num = 4}}},
  {id = 9002, vipLevel = 2, propList = {{type = 3, id = 717, num = 60}, {type = 3, id = 754, num = 3}}},
  {
    id = 9003, vipLevel = 3,
    propList = {{type = 3, id = 754, num = 4}, {type = 3, id = 1147, num = 8}, {type = 3, id = 717, num = 80}},
  },
  {
    id = 9004, vipLevel = 4,
    propList = {
      {type = 3, id = 742, num = 25}, {type = 3, id = 1147, num = 10}, {type = 3, id = 717, num = 100},
      {type = 3, id = 754, num = 5}, {type = 3, id = 1121, num = 10},
    },
  },
  {
    id = 9005, vipLevel = 5,
    propList = {
      {type = 3, id = 1013, num = 60}, {type = 3, id = 742, num = 30}, {type = 3, id = 1147, num = 12},
      {type = 3, id = 717, num = 120}, {type = 3, id = 754, num = 6},
    },
  },
  {
    id = 9006, vipLevel = 6,
    propList = {
      {type = 3, id = 754, num = 7}, {type = 3, id = 706, num = 70}, {type = 3, id = 1013, num = 70},
      {type = 3, id = 742, num = 35}, {type = 3, id = 1147, num = 14}, {type = 3, id = 717, num = 140},
    },
  },
  {
    id = 9007, vipLevel = 7,
    propList = {
      {type = 3, id = 754, num = 8}, {type = 3, id = 734, num = 40}, {type = 3, id = 706, num = 80},
      {type = 3, id = 1013, num = 80}, {type = 3, id = 742, num = 40}, {type = 3, id = 1147, num = 16},
    },
  },
  {
    id = 9008, vipLevel = 8,
    propList = {
      {type = 3, id = 754, num = 9}, {type = 3, id = 1124, num = 18}, {type = 3, id = 734, num = 45},
      {type = 3, id = 706, num = 90}, {type = 3, id = 1013, num = 90}, {type = 3, id = 742, num = 45},
    },
  },
  {
    id = 9009, vipLevel = 9,
    propList = {
      {type = 3, id = 754, num = 10}, {type = 3, id = 735, num = 30}, {type = 3, id = 1124, num = 20},
      {type = 3, id = 734, num = 50}, {type = 3, id = 706, num = 100}, {type = 3, id = 1013, num = 100},
    },
  },
  {
    id = 9010, vipLevel = 10,
    propList = {
      {type = 3, id = 754, num = 11}, {type = 3, id = 992, num = 33}, {type = 3, id = 735, num = 33},
      {type = 3, id = 1124, num = 22}, {type = 3, id = 734, num = 55}, {type = 3, id = 706, num = 110},
    },
  },
  {
    id = 9011, vipLevel = 11,
    propList = {
      {type = 3, id = 754, num = 12}, {type = 3, id = 1135, num = 12}, {type = 3, id = 992, num = 36},
      {type = 3, id = 735, num = 36}, {type = 3, id = 1124, num = 24}, {type = 3, id = 734, num = 60},
    },
  },
  {
    id = 9012, vipLevel = 12,
    propList = {
      {type = 3, id = 754, num = 13}, {type = 3, id = 1121, num = 26}, {type = 3, id = 1135, num = 13},
      {type = 3, id = 992, num = 39}, {type = 3, id = 735, num = 39}, {type = 3, id = 1124, num = 26},
    },
  },
  {
    id = 9013, vipLevel = 13,
    propList = {
      {type = 3, id = 754, num = 14}, {type = 3, id = 1121, num = 28}, {type = 3, id = 1135, num = 14},
      {type = 3, id = 992, num = 42}, {type = 3, id = 735, num = 42},
    },
  },
  {
    id = 9014, vipLevel = 14,
    propList = {
      {type = 3, id = 717, num = 300}, {type = 3, id = 754, num = 15}, {type = 3, id = 1121, num = 30},
      {type = 3, id = 1135, num = 15}, {type = 3, id = 992, num = 45},
    },
  },
  {
    id = 9015, vipLevel = 15,
    propList = {
      {type = 3, id = 1147, num = 32}, {type = 3, id = 717, num = 320}, {type = 3, id = 754, num = 16},
      {type = 3, id = 1121, num = 32}, {type = 3, id = 1135, num = 16},
    },
  },
}

-- The highest gift also contains a package of choices.
local function contents(gift)
  local all = copy(gift.propList)
  if gift == GIFTS[#GIFTS] then all[#all + 1] = require("Package/bag").choice(2) end
  return all
end

function start.vipGifts() return {} end

answer[1572] = function(_, club)
  return {vipList = list(GIFTS, function(gift)
    return {id = gift.id, vipLevel = gift.vipLevel, buyStatus = flag(club.vipGifts[gift.id]), propList = contents(gift)}
  end)}
end

when(1034, function(asked) return find(GIFTS, {id = asked.goodsId}) end, function(asked, club)
  local gift = find(GIFTS, {id = asked.goodsId})
  if club.vipGifts[gift.id] then refuse("已经购买过了") end
  if club.vip < gift.vipLevel then refuse("VIP等级不足") end
  club.vipGifts[gift.id] = true
  spend{[DIAMOND] = gift.vipLevel > 0 and PRICE or 0}
  gain(contents(gift))
  return {coin = tostring(club.coin), diamond = club.diamond, score = club.score}
end)
