-- The nation cup. Its phase is the stage of the month (Matches/MatchHub): 1 and 2 the qualifying, 3 the groups, 4 the
-- semi-finals, 5 and 6 the matches for the places.
local cup = require "Nation/cup"
local play = require "Competition/play"

local PRICE, MOST_BOUGHT, TOP, ROUNDS = 30, 5, 1695, 6
local GROUPS = {4, 4, 2, 1}  -- number of groups in each tier
local COUNTRIES = {{"欧洲", 4, 5, 6, 7, 8, 9, 10, 11, 12, 16}, {"南美洲", 2, 3, 37}, {"亚洲", 1, 15}, {"非洲", 13, 14}}
local OTHERS = {{61, "墨西哥"}, {62, "加拿大"}, {63, "哥斯达黎加"}}

function start.nationCup()
  return {country = by{newcomer = 0, manager = 0, veteran = 2}, count = 10, bought = 0,
          scores = {1050, 1020, 1120, 1080, 1165, 1240, 1205, 1290, 1345, 1310, 1400, 1485}}
end
daily.nationCup = {count = 10, bought = 0}

local function present() return monthlySeason(6) end

local function scoreOf(club) return club.nationCup.scores[#club.nationCup.scores] end
local function stageOf(club) return club.month.mode == "nation" and club.month.stage or 1 end
local function isOver(club) return stageOf(club) > 1 end

local function placesOf(season)
  if season == 2 then return {{rank = 1, countryIcon = 0, uid = "0", teamName = "", sid = 0, channel = 0}} end
  return list(range(1, 3), function(rank)
    local side = (season * 5 + rank * 3) % 20 + 1
    local channel, sid = cup.server(side)
    return {rank = rank, countryIcon = 30000 + (season + rank * 4) % 15 + 1, uid = rival(side).uid,
            teamName = rival(side).teamName, sid = sid, channel = channel}
  end)
end

local function countries()
  local all = {}
  for type, ids in ipairs(COUNTRIES) do
    for i = 2, #ids do
      all[#all + 1] = {type = type, contryId = ids[i], countryName = row("common_player_country", {id = ids[i]}).country_name}
    end
  end
  for _, country in ipairs(OTHERS) do all[#all + 1] = {type = 5, contryId = country[1], countryName = country[2]} end
  return all
end

answer[1890] = function(_, club)
  local own = club.nationCup
  return {fall = present(), maxFall = present(), activityTime = (thisMonth()), buyCount = own.bought, countryId = own.country,
          matchCount = own.count, maxBuyCount = MOST_BOUGHT, maxScore = math.max(unpack(own.scores)),
          minScore = math.min(unpack(own.scores)), matchStatus = isOver(club) and 2 or 1,
          myScore = scoreOf(club), myRank = own.country > 0 and cup.rank(TOP, scoreOf(club)) or 0,
          buyDiamond = PRICE * (own.bought + 1),
          fallList = placesOf(present()), dayLogList = cup.log(own.scores), groupList = countries()}
end

answer[1891] = function(asked, club)
  if isOver(club) then refuse("预选赛已经结束") end
  club.nationCup.country = asked.countryId
  return ask(1890, {})
end

answer[1892] = function(asked)
  if asked.fall < 1 or asked.fall > present() then refuse("没有这个赛季") end
  return {fall = asked.fall, fallList = placesOf(asked.fall)}
end

-- ---- the qualifying

answer[1893] = function(_, club)
  if isOver(club) then refuse("预选赛已经结束") end
  if club.nationCup.count < 1 then refuse("比赛次数不足") end
  return cup.pair(club, TOP, club.nationCup.scores)
end

answer[1894] = function(_, club)
  local own = club.nationCup
  if own.count < 1 then refuse("比赛次数不足") end
  local played = scriptedMatch(eleven(club), eleven(rival(cup.opponent(TOP, own.scores))), decided())
  local score = played.luaMatchvo.matchlog
  own.count = own.count - 1
  table.insert(own.scores, scoreOf(club) + (score.atkScore > score.defScore and 45 or -30))
  return played
end

answer[1895] = function(_, club)
  local own = club.nationCup
  if own.bought >= MOST_BOUGHT then refuse("今日的购买次数已用完") end
  spend{[DIAMOND] = PRICE * (own.bought + 1)}
  own.count, own.bought = own.count + 1, own.bought + 1
  return {matchCount = own.count, buyCount = own.bought, diamond = club.diamond, buyDiamond = PRICE * (own.bought + 1)}
end

-- Ranking 1 has the clubs of the country. Ranking 0 has the countries, with tier and group in place of channel and
-- server.
answer[1896] = function(asked, club)
  local score = scoreOf(club)
  if asked.type == 1 then
    return {myRank = cup.rank(TOP, score), myScore = score, rankList = cup.ranks(10, TOP, score, function(rank)
      return {propList = cup.prizes(rank)}
    end)}
  end
  local ranked, place = {}, 0
  for _, country in ipairs(countries()) do
    place = place + 1
    ranked[place] = {rank = place, uid = tostring(country.contryId), channel = math.ceil(place / 8),
                     sid = math.floor((place - 1) % 8 / 2) + 1, teamName = country.countryName,
                     teamIcon = 30000 + country.contryId, score = 52800 - 870 * place, propList = {}}
  end
  local own = find(countries(), {contryId = club.nationCup.country})
  return {myRank = own and find(ranked, {teamName = own.countryName}).rank or 0, myScore = score, rankList = ranked}
end

-- Whoever has played gets the prize of his rank, and begins the next season with his first score.
require("Email").season(1896, "国家队联赛", 0, present, function(club)
  local own, rank = club.nationCup, cup.rank(TOP, scoreOf(club))
  local hasPlayed = own.country > 0 and #own.scores > 1
  own.scores = {own.scores[1]}
  return hasPlayed and cup.prizes(rank)
end)

-- ---- the groups and the knock-out

local function squadStatus(club, data) return merge(require("NationRecruit").status(club, "nation"), data) end

answer[1897] = function(asked, club)
  local tier, group = asked.type, asked.matchGroup
  if tier == 0 then tier, group = 1, 2 end
  if not GROUPS[tier] then refuse("没有这个分组") end
  group = math.min(group, GROUPS[tier])
  local first, groups = 4 * (5 * tier + group), {}
  local sides = range(first, first + 3)
  if tier == 1 and group == 2 then sides[4] = play.OWN end
  for type, count in ipairs(GROUPS) do
    for number = 1, count do groups[#groups + 1] = {type = type, matchGroup = number} end
  end
  local form, today = cup.group(sides, stageOf(club) > 3 and ROUNDS or 3, ROUNDS)
  return squadStatus(club, merge(form, {matchType = math.min(today, ROUNDS), matchGroup = group, type = tier, typGroupList = groups}))
end

answer[1898] = function(asked, club)
  local stage = stageOf(club)
  local first, winner1, loser1 = cup.single(play.OWN, 3, 1, 1, 4 - stage)
  local second, winner2, loser2 = cup.single(5, 8, 1, 2, 4 - stage)
  if asked.type == 1 then return squadStatus(club, {matchvo1 = first, matchvo2 = second}) end
  return squadStatus(club, {matchvo1 = cup.single(winner1, winner2, 2, 1, 5 - stage),
                            matchvo2 = cup.single(loser1, loser2, 2, 2, 5 - stage)})
end

answer[1899] = cup.preview
