-- The euro cup. club.euroCup.phase is the name of a phase. Each phase has the statuses that the hub and the ladder get.
local ladder = require "EuroCup/ladder"
local server = require("Nation/cup").server

local PHASES = {
  announced = {match = 1, ladder = 1, cheer = 1, final = 1, status = 0},  -- countries can only be looked at
  ladder = {match = 1, ladder = 1, cheer = 1, final = 1, status = 1},
  results = {match = 4, ladder = 2, cheer = 1, final = 1, status = 2},
  settled = {match = 3, ladder = 1, cheer = 1, final = 1, status = 3},
  missed = {match = 4, ladder = 1, cheer = 1, final = 1, status = 2},  -- the club has not taken part
  teams = {match = 2, ladder = 2, cheer = 2, final = 1, status = 2},
  finals = {match = 2, ladder = 2, cheer = 2, final = 2, status = 2},
}
local COUNTRIES = {{4, "西班牙"}, {5, "意大利"}, {6, "德国"}, {7, "法国"}, {8, "荷兰"}, {9, "葡萄牙"}, {10, "英格兰"},
                   {11, "挪威"}, {12, "塞尔维亚"}, {16, "土耳其"}, {17, "比利时"}, {18, "克罗地亚"}, {19, "丹麦"}, {20, "瑞士"},
                   {21, "奥地利"}, {22, "波兰"}, {23, "捷克"}, {24, "匈牙利"}, {25, "乌克兰"}, {26, "瑞典"}, {27, "苏格兰"},
                   {28, "威尔士"}, {29, "罗马尼亚"}, {30, "斯洛伐克"}}
local ICON, PRICE, STRENGTH_PRICE, SCORERS = 30000, 50, 100, 30

-- "players" is 1 if they are ready, 2 if some are tired, 3 if some are injured.
function start.euroCup()
  return {phase = by{newcomer = "announced", manager = "ladder", veteran = "finals"}, team = by{newcomer = 1, manager = 1, veteran = 2}, country = by{newcomer = 0, manager = 7, veteran = 7},
          score = by{newcomer = 0, manager = 1000, veteran = 1000}, played = 0, strengthened = 0, players = 1}
end

local function phase() return PHASES[theClub().euroCup.phase] or error("the euro cup has no such phase") end
local function countryOf(n) return ICON + COUNTRIES[n % #COUNTRIES + 1][1] end

answer[1400] = function(_, club)
  local at = phase()
  local days = ladder.days(at, {name = "euro", last = 7, over = "20:00"})
  return {ladderStatus = at.ladder, matchStatus = at.match, ladderTeamStatus = club.euroCup.team, cheerStatus = at.cheer,
          finalStatus = at.final, ladderTime = days.ladder, playerMatchTime = days.teams,
          finalMatchTime = days.finals, cheerTime = days.cheer, bigMatchTime = "每日\n全天\n开放"}
end

answer[1433] = function() return {link = address() .. "euro"} end

-- ---- the ladder

answer[1377] = function(_, club)
  local own = club.euroCup
  local country = find(COUNTRIES, {own.country})
  local icon = country and ICON + country[1] or 0
  local ranks, rank = ladder.ranks(50, own.score, icon, countryOf)
  return {diamond = club.diamond, matchStatus = phase().status, remainingTime = ladder.left(phase()), rank = country and rank or 0,
          score = own.score, shoppingStatus = own.strengthened, shoppingDiamond = STRENGTH_PRICE, countryDiamond = PRICE,
          countryId = own.country, countryIcon = icon, countryName = country and country[2] or "",
          countryList = list(COUNTRIES, function(entry, place)
            return {id = place, countryId = entry[1], name = entry[2], icon = ICON + entry[1], count = 180 + entry[1] * 37 % 210}
          end), rankList = ranks}
end

local function whileOpen() if phase().status ~= 1 then refuse("天梯赛未开启") end end

answer[1378] = function(asked, club)
  whileOpen()
  if not find(COUNTRIES, {asked.countryId}) then refuse("没有这个国家") end
  club.euroCup.country = asked.countryId
  return ask(1377, {})
end

-- Gives up the present country, so that another can be chosen.
answer[1379] = function(_, club)
  whileOpen()
  spend{[DIAMOND] = PRICE}
  club.euroCup.country = 0
  return ask(1377, {})
end

answer[1380] = function(_, club)
  if club.euroCup.strengthened == 1 then refuse("已经开启血拼") end
  spend{[DIAMOND] = STRENGTH_PRICE}
  club.euroCup.strengthened = 1
  return {diamond = club.diamond}
end

answer[1381] = ladder.awards
answer[1382] = function() whileOpen() return object() end
answer[1383] = function(_, club)
  local match = ladder.play(club.euroCup, 1 + club.euroCup.strengthened)
  club.euroScore = club.euroScore + match.addProp
  return match
end
answer[1424] = function(_, club) return {playerStatus = club.euroCup.players} end

-- ---- the top scorers

-- Returns a club's first forward. From the thirteenth on, the sides are the same clubs again, which send other
-- forwards.
local function forward(team, side) return 10030000 + team.club * 100 + ({10, 11, 9})[math.floor((side - 1) / 12) % 3 + 1] end

local function scorer(side, rank)
  local team, channel, sid = side == 0 and theClub() or rival(side), server(side)
  local best = side == 0 and (find(team.cards, {position = 11}) or select(2, next(team.cards))).playerId or forward(team, side)
  local country = side == 0 and find(COUNTRIES, {team.euroCup.country}) or COUNTRIES[side % #COUNTRIES + 1]
  return {rank = rank, playerId = best, uid = team.uid, teamName = team.teamName, channel = channel, sid = sid,
          countryId = country and country[1] or 0, countryIcon = country and ICON + country[1] or 0, num = math.max(0, 46 - rank)}
end

answer[1409] = function()
  return {rankvo = scorer(0, 17), rankList = list(range(1, SCORERS), function(rank) return scorer(rank == 17 and 0 or rank, rank) end)}
end
