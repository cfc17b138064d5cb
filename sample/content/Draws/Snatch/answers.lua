-- Goods that are sold in numbered shares. One of the numbers wins them at each full and half hour, and the next sale
-- begins. A few of the goods can be bought whole.
local PRICE, NOBLE_PRICE, HALF_HOUR = 10, 8, 1800
local ON_SALE, FINISHED, WAITING = 0, 1, 2
local RUNNING, TO_BE_DRAWN, DRAWN = 1, 2, 3  -- states of goods in which a club has shares
local OWN, MINE = 0, 2                       -- types of the requested list
-- "again" is the number of shares that others have bought when the goods are on sale again, in every second half hour.
local MALL = {
  {prize = "701-20", shares = 200, sold = 126, whole = 5, soldWhole = 2},
  {prize = "992-5", shares = 300, sold = 298, whole = 2, soldWhole = 1},
  {prize = "1135-10", shares = 150, sold = 150, whole = 3, soldWhole = 1, again = 64},
  {prize = "717-200", shares = 120, sold = 120, whole = 3, soldWhole = 2, winner = 2, number = 77, again = 35},
}
local FIRST = 38000

local function nameOf(entry)
  local prize = goods(entry.prize)[1]
  return row("common_property", {type = prize.id}).name .. " ×" .. prize.num
end

activity[38] = 5638

-- "shares" are those of the sale that ends at "ends", by the goods' place in the list. "drawn" are past sales, the
-- latest last.
function start.snatch()
  return {shares = {}, ends = 0, whole = {}, drawn = by{newcomer = {}, manager = {{place = 4, num = 3, number = 77, winner = 2}}}}
end
daily.snatch = {whole = {}}

-- Returns the goods as they are in the half hour of that time.
local function mall(time)
  local isSecond = math.floor((time or now()) / HALF_HOUR) % 2 == 1
  return list(MALL, function(entry)
    return isSecond and entry.again and merge({}, entry, {sold = entry.again, winner = false, number = 0}) or entry
  end)
end

local function nextDraw() return now() - now() % HALF_HOUR + HALF_HOUR end

local function sum(shares)
  local all = 0
  for _, bought in ipairs(shares or {}) do all = all + bought.num end
  return all
end

local function draw(club, place, shares)
  local entry, num = mall(club.snatch.ends - 1)[place], sum(shares)
  local won = {place = place, num = num, number = (club.snatch.ends / HALF_HOUR * 37 + place) % entry.shares + 1}
  won.winner = won.number <= entry.sold + num and 3 or nil  -- nil: nobody has bought this number
  for _, bought in ipairs(shares) do
    if won.number >= bought.first and won.number < bought.first + bought.num then won.winner = 0 end
  end
  if won.winner == 0 then gain(entry.prize) end
  table.insert(club.snatch.drawn, won)
end

-- Returns the club's shares in the present sale. Draws the winners first if the last sale is over.
local function sale(club)
  local own = club.snatch
  if now() >= own.ends then
    for place, shares in sorted(own.shares) do draw(club, place, shares) end
    own.shares, own.ends = {}, nextDraw()
  end
  return own
end

local function ownOf(club, place) return sum(sale(club).shares[place]) end
local function soldOf(club, place) return mall()[place].sold + ownOf(club, place) end
local function wholeOf(club, place) return MALL[place].soldWhole + (club.snatch.whole[place] or 0) end
local function statusOf(club, place)
  return mall()[place].winner and FINISHED or soldOf(club, place) < MALL[place].shares and ON_SALE or WAITING
end

local function entryOf(asked)
  local place = asked.mallId - FIRST
  return mall()[place] or refuse("没有这件商品"), place
end

-- Returns the winning club: "winner" is the number of a rival, 0 for the player's club, or nil.
local function winnerOf(winner, number)
  local club = winner == 0 and theClub() or winner and rival(winner) or {channel = 0, sid = 0, uid = "", teamName = ""}
  return {channel = club.channel, sid = club.sid, uid = club.uid, teamName = club.teamName, winNum = number or 0}
end

answer[1495] = function(_, club)
  return {mallList = list(MALL, function(entry, place)
    local status = statusOf(club, place)
    return {id = FIRST + place, name = nameOf(entry), mallCount = entry.shares, buyCount = soldOf(club, place), myCount = ownOf(club, place),
            allCount = entry.whole, buyAllCount = wholeOf(club, place), mallStatus = status,
            remainTime = status == WAITING and nextDraw() - now() or 0, startTime = date(nextDraw() - HALF_HOUR, "%H:%M"),
            endTime = date(nextDraw(), "%H:%M"), prop = goods(entry.prize)[1]}
  end), teamList = list(rivals(3), function(winner, place)
    return {sid = winner.sid, channel = winner.channel, teamName = winner.teamName, name = nameOf(MALL[place]), type = place % 2}
  end)}
end

answer[1496] = function(asked, club)
  local entry, place = entryOf(asked)
  local sold = soldOf(club, place)
  if statusOf(club, place) ~= ON_SALE or asked.num < 1 or sold + asked.num > entry.shares then refuse("剩余份数不足") end
  spend{[DIAMOND] = (isNoble() and NOBLE_PRICE or PRICE) * asked.num}
  local shares = club.snatch.shares
  shares[place] = shares[place] or {}
  table.insert(shares[place], {first = sold + 1, num = asked.num, time = date(now(), "%m-%d %H:%M")})
  return {diamond = club.diamond, startId = sold + 1, endId = sold + asked.num}
end

answer[1497] = function(asked, club)
  local entry, place = entryOf(asked)
  if entry.winner or wholeOf(club, place) >= entry.whole then refuse("已经售完") end
  spend{[DIAMOND] = PRICE * entry.shares}
  club.snatch.whole[place] = (club.snatch.whole[place] or 0) + 1
  local left = club.diamond
  return {diamond = left, prop = gain(entry.prize)[1]}
end

answer[1498] = function()
  local function legend(entry, place, winner)
    return merge({mallId = FIRST + place, name = nameOf(entry), endTime = date(nextDraw() - place * HALF_HOUR, "%m-%d %H:%M"), winStatus = flag(winner),
                  prop = goods(entry.prize)[1]}, winnerOf(winner, place * 37 % entry.shares + 1))
  end
  return {mallList = list(MALL, function(entry, place) return legend(entry, place, place ~= 3 and place or nil) end),
          teamList = list(MALL, function(entry, place) return legend(entry, place, place + 3) end)}
end

local function taken(place, num, status, winner, number, isOwn)
  return merge({mallId = FIRST + place, name = nameOf(MALL[place]), buyCount = num, myMallStatus = flag(isOwn), mallStatus = status,
                prop = goods(MALL[place].prize)[1]}, winnerOf(winner, number))
end

answer[1499] = function(asked, club)
  if asked.type ~= OWN then
    return {mallList = list(MALL, function(entry, place)
      local isOwn = entry.winner and rival(entry.winner).uid == asked.winUid
      return taken(place, 10 * place, entry.winner and DRAWN or mall()[place].sold < entry.shares and RUNNING or TO_BE_DRAWN, entry.winner, entry.number, isOwn)
    end)}
  end
  local entries = list(sale(club).shares, function(shares, place)
    return taken(place, sum(shares), statusOf(club, place) == WAITING and TO_BE_DRAWN or RUNNING)
  end)
  for n = #club.snatch.drawn, 1, -1 do
    local one = club.snatch.drawn[n]
    entries[#entries + 1] = taken(one.place, one.num, DRAWN, one.winner, one.number, one.winner == 0)
  end
  return {mallList = entries}
end

answer[1500] = function(asked, club)
  local entry, place = entryOf(asked)
  if asked.type == MINE then
    return {logList = list(sale(club).shares[place] or {}, function(one)
      return {channel = club.channel, sid = club.sid, uid = club.uid, teamName = club.teamName, startId = one.first, endId = one.first + one.num - 1, buyTime = one.time}
    end)}
  end
  return {logList = list(rivals(8), function(buyer, n)
    return {channel = buyer.channel, sid = buyer.sid, uid = buyer.uid, teamName = buyer.teamName, startId = n * 10, endId = math.min(entry.shares, n * 10 + n - 1),
            buyTime = date(now() - n * HOUR, "%m-%d %H:%M")}
  end)}
end
