-- Goods that are sold in numbered shares. A share costs ten diamonds; a few of the goods can be bought whole.
local PRICE, HALF_HOUR = 10, 1800
local ON_SALE, FINISHED, WAITING = 0, 1, 2
local MALL = {
  {name = "球星宝石 ×20", prize = "701-20", shares = 200, sold = 126, whole = 5, soldWhole = 2},
  {name = "升华宝石 ×5", prize = "992-5", shares = 300, sold = 298, whole = 2, soldWhole = 2},
  {name = "招募券 ×10", prize = "1135-10", shares = 150, sold = 150, whole = 3, soldWhole = 1, status = WAITING},
  {name = "进阶石 ×200", prize = "717-200", shares = 120, sold = 120, whole = 3, soldWhole = 3, status = FINISHED, winner = 2, number = 77},
}
local FIRST = 38000

activity[38] = 5638

function start.snatch() return {shares = {}, whole = {}} end

local function soldOf(club, place)
  local sold = MALL[place].sold
  for _, bought in ipairs(club.snatch.shares[place] or {}) do sold = sold + bought.num end
  return sold
end
local function ownOf(club, place) return soldOf(club, place) - MALL[place].sold end
local function wholeOf(club, place) return MALL[place].soldWhole + (club.snatch.whole[place] or 0) end

local function entryOf(asked)
  local place = asked.mallId - FIRST
  return MALL[place] or refuse("没有这件商品"), place
end

local function winnerOf(entry)
  local club = entry.winner and rival(entry.winner) or {channel = 0, sid = 0, uid = "", teamName = ""}
  return {channel = club.channel, sid = club.sid, uid = club.uid, teamName = club.teamName, winNum = entry.number or 0}
end

answer[1495] = function(_, club)
  local second = now() % HALF_HOUR
  return {mallList = list(MALL, function(entry, place)
    return {id = FIRST + place, name = entry.name, mallCount = entry.shares, buyCount = soldOf(club, place), myCount = ownOf(club, place),
            allCount = entry.whole, buyAllCount = wholeOf(club, place), mallStatus = entry.status or ON_SALE,
            remainTime = entry.status == WAITING and HALF_HOUR - second or 0, startTime = "3月1日 10:00", endTime = "3月10日 22:00",
            prop = goods(entry.prize)[1]}
  end), teamList = list(rivals(3), function(winner, place)
    return {sid = winner.sid, channel = winner.channel, teamName = winner.teamName, name = MALL[place].name, type = place % 2}
  end)}
end

answer[1496] = function(asked, club)
  local entry, place = entryOf(asked)
  local sold = soldOf(club, place)
  if entry.status or asked.num < 1 or sold + asked.num > entry.shares then refuse("剩余份数不足") end
  spend{[DIAMOND] = PRICE * asked.num}
  club.snatch.shares[place] = club.snatch.shares[place] or {}
  table.insert(club.snatch.shares[place], {first = sold + 1, num = asked.num, time = date(now(), "%m-%d %H:%M")})
  return {diamond = club.diamond, startId = sold + 1, endId = sold + asked.num}
end

answer[1497] = function(asked, club)
  local entry, place = entryOf(asked)
  if entry.status or wholeOf(club, place) >= entry.whole then refuse("已经售完") end
  spend{[DIAMOND] = PRICE * entry.shares}
  club.snatch.whole[place] = (club.snatch.whole[place] or 0) + 1
  local left = club.diamond
  return {diamond = left, prop = gain(entry.prize)[1]}
end

answer[1498] = function()
  local function legend(entry, place, winner)
    return merge({mallId = FIRST + place, name = entry.name, endTime = "3月" .. place .. "日 22:00", winStatus = flag(winner),
                  prop = goods(entry.prize)[1]}, winnerOf{winner = winner, number = place * 37 % entry.shares + 1})
  end
  return {mallList = list(MALL, function(entry, place) return legend(entry, place, place ~= 3 and place or nil) end),
          teamList = list(MALL, function(entry, place) return legend(entry, place, place + 3) end)}
end

answer[1499] = function(asked, club)
  local entries = {}
  for place, entry in ipairs(MALL) do
    local own = asked.type == 0 and ownOf(club, place) or asked.type == 1 and 10 * place or 0
    if own == 0 and entry.winner then own = timesDone(nil, 3) end
    if own > 0 then
      local won = entry.winner and asked.type == 1 and rival(entry.winner).uid == asked.winUid
      entries[#entries + 1] = merge({mallId = FIRST + place, name = entry.name, buyCount = own, myMallStatus = flag(won),
                                     mallStatus = entry.winner and 3 or entry.status == WAITING and 2 or 1, prop = goods(entry.prize)[1]},
                                    winnerOf(entry))
    end
  end
  return {mallList = entries}
end

answer[1500] = function(asked, club)
  local entry, place = entryOf(asked)
  if asked.type == 2 then
    local bought = club.snatch.shares[place] or {{first = 5, num = 3, time = "03-01 12:30"}}
    return {logList = list(bought, function(one)
      return {channel = club.channel, sid = club.sid, uid = club.uid, teamName = club.teamName, startId = one.first, endId = one.first + one.num - 1, buyTime = one.time}
    end)}
  end
  return {logList = list(rivals(8), function(buyer, n)
    return {channel = buyer.channel, sid = buyer.sid, uid = buyer.uid, teamName = buyer.teamName, startId = n * 10, endId = math.min(entry.shares, n * 10 + n - 1),
            buyTime = "03-0" .. n .. " 18:00"}
  end)}
end
