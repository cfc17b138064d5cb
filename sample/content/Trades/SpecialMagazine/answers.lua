-- The magazine: there are interviews until Friday, and at the weekend it is published with its three clubs.
-- "club.magazine.out" publishes it on other days, too.
local mails = require "Email"
local ONE, MANY, INTERVIEWS, PUBLISHED, LEAST, COVERS, PRIZES = 50, 450, 1, 2, 400, 3, 2129
local RIVALS = {2400, 2100, 1800, 1500, 1200, 900, 600}  -- popularity of the other clubs
local BASE = {"3-713-10000", "3-717-5", "3-742-2", "3-706-1", "3-981-5", "3-714-20", "3-982-1", "3-717-20", "3-701-1"}
local SPECIAL = {{101, "3-992-1"}, {102, "3-701-3"}, {5, "3-706-10"}, {6, "3-982-5"}, {7, "3-742-20"}, {8, "3-717-50"},
                 {9, "3-981-50"}, {10, "3-714-200"}, {14, "3-1013-5"}, {15, "3-1095-5"}}
local GIFTS = {{50, "3-714-30"}, {100, "3-717-20#3-742-5"}, {300, "3-701-2"}, {800, "3-992-1#3-714-200"}}

activity[106] = 5306

function start.magazine()
  return {out = false, cover = 0, popularity = {}, done = 0, taken = {}, desc = ""}
end

mails.prize(PRIZES, "特刊专访")

local function isOut(own) return own.out or weekday() > 5 end
local function popularity(own) return own.popularity[own.cover] or 10 end

local function gifts(own)
  return list(GIFTS, function(gift, id)
    return {id = id, popularity = gift[1], awrads = goods(gift[2]),
            receiveStatus = own.taken[id] and 2 or flag(own.cover > 0 and popularity(own) >= gift[1])}
  end)
end

-- Returns the ranking of clubs by their most popular player, and the club's rank; 0: too little popularity.
local function ranks(own)
  local best, star = 0, 0
  for id, fame in sorted(own.popularity) do
    if fame > best then best, star = fame, id end
  end
  local places, place = ranking(RIVALS, best >= LEAST and best or 0)
  return list(places, function(entry, rank)
    local team, playerId = entry.team, rank == place and star or entry.team.playerId
    return {rank = rank, name = team.teamName, channel = team.channel, sid = team.sid, uid = team.uid, playerId = playerId,
            popularity = entry.score, playerName = row("common_player_data", {player_id = playerId}).name,
            desc = rank == place and own.desc or rank == 1 and "他为球队打进了无数关键进球，是球迷心中永远的英雄。" or ""}
  end), place
end

local function prize(place) return goods("3-714-" .. 1000 - 100 * place .. "#3-701-" .. 9 - place) end

-- On Monday the mail has the prize for the rank, and the gifts that were not claimed.
function weekly.magazine(club)
  local own, won = club.magazine, {}
  local _, place = ranks(own)
  if place > 0 then won[1] = prize(place) end
  for _, gift in ipairs(gifts(own)) do
    if gift.receiveStatus == 1 then won[#won + 1] = gift.awrads end
  end
  for _, one in ipairs(won) do mails.send(club, PRIZES, one) end
  club.magazine = start.magazine()
end

answer[2126] = function(_, club)
  local own = club.magazine
  local out, clubs, place = isOut(own), ranks(own)
  return {diamond = club.diamond, status = out and PUBLISHED or INTERVIEWS, countDown = secondsLeft(out and 7 or 5), curPlayer = own.cover,
          curPopularity = popularity(own), interviewNum = own.done, costDiamond = ONE, manyTimesCostDiamond = MANY,
          editStatus = out and place > 0 and place <= COVERS and (own.desc == "" and 1 or 2) or 0,
          playerList = list(own.popularity, function(fame, id) return {playerId = id, popularity = fame} end),
          baseInterviewAwadsList = list(BASE, function(prize, id)
            return {id = id, upperLimit = 0, vip = id == 9 and 3 or 0, awrads = goods(prize)}
          end),
          specialInterviewAwadsList = list(SPECIAL, function(award, n)
            return {id = 100 + n, skillType = award[1], upperLimit = flag(n == 2), vip = 0, awrads = goods(award[2])}
          end),
          popAwardVoList = gifts(own),
          rankList = list(out and clubs or {}, function(one)
            return one.rank <= COVERS and {rank = one.rank, name = one.name, channel = one.channel, sid = one.sid, uid = one.uid,
                                           maxPlayer = one.playerId, maxPopularity = one.popularity, desc = one.desc, academyStatus = 0}
          end),
          descRankList = list(clubs, function(one)
            return {rank = one.rank, name = one.name, channel = one.channel, sid = one.sid, playerId = one.playerId,
                    popularity = one.popularity, playerName = one.playerName}
          end)}
end

answer[2127] = function(asked, club)
  local own, won, last = club.magazine, {}, 0
  if own.cover == 0 then refuse("请先选择封面球员") end
  if isOut(own) then refuse("访谈已经结束") end
  spend{[DIAMOND] = asked.type == 1 and ONE or MANY}
  local skill = row("common_skill_data", {id = row("common_player_data", {player_id = own.cover}).skill1}).add_type
  for _ = 1, asked.type do
    own.done = own.done + 1
    local _, special = find(SPECIAL, {own.done % 10 == 0 and 101 or own.done % 5 == 0 and skill or 0})
    last = special and 100 + special or own.done * 4 % #BASE + 1
    won[#won + 1] = goods(special and SPECIAL[special][2] or BASE[last])[1]
  end
  own.popularity[own.cover] = popularity(own) + 20 * asked.type
  won = gain(won)
  return {diamonds = club.diamond, lastAwardId = last, propList = won}
end

answer[2128] = function(asked, club)
  local own = club.magazine
  local gift = find(gifts(own), {id = asked.packageId}) or refuse("没有这个礼包")
  if gift.receiveStatus ~= 1 then refuse("还不能领取") end
  own.taken[gift.id] = true
  return {awrads = gain(gift.awrads)}
end

answer[2129] = function()
  return {minPopularity = LEAST, rankRespVos = list(range(1, #RIVALS + 1), function(place)
    return {rank = place, rankAwardList = prize(place)}
  end)}
end

answer[2130] = function(asked, club)
  local own = club.magazine
  if not isOut(own) or own.desc ~= "" then refuse("现在不能编辑") end
  own.desc = tostring(asked.desc)
end
answer[2131] = function(asked, club)
  if not find(club.cards, {playerId = asked.playerId}) then refuse("没有这名球员") end
  club.magazine.cover = asked.playerId
end

extend(1627, function(data, _, club)
  data.specailAwardStatus = flag(not isOut(club.magazine) and find(gifts(club.magazine), {receiveStatus = 1}))
end)
