-- The best world cup. Its phase is the stage of the month (Matches/MatchHub): 1 and 2 the choice of a country and the
-- groups, 3 the time after them, 4 the knock-out, 5 the final, 6 the end of the event. require "BestWorldCup" has
-- board(club) for the home screen.
local cup, play, ladder, squad = require "Nation/cup", require "Competition/play", require "Ladder/season", require "BwcLineup"
local module = {}

local PRICE, MOST_BOUGHT, WIN, LOSS, LENT, FIRST, PLACEMENT = 50, 3, 1, 3, 6, 1000, 10
local COUNTRIES = {1, 2, 4, 5, 6, 8, 11, 12, 14}
local GOALS = {1200, 1300, 1400, 1500, 1650, 1800}

function start.bestWorldCup()
  return {count = 5, bought = 0, claimed = {}, primary = {1000, 1060, 1035, 1090, 1150, 1125, 1180, 1240},
          normal = by{veteran = {1240, 1285, 1255, 1300, 1345, 1315, 1360, 1405}} or {}}
end
daily.bestWorldCup = {count = 5, bought = 0}

local function stageOf(club) return club.month.mode == "bestWorldCup" and club.month.stage or 1 end

-- Returns the club's scores. With each newly chosen country they start again.
local function scores(club)
  local own = club.bestWorldCup
  if stageOf(club) < 3 and squad.own(club).countryId == 0 then return {FIRST} end
  return #own.normal > 0 and own.normal or own.primary
end

local function top() return by{newcomer = 1450, manager = 1450, veteran = 1615} end
local function scoreOf(club) return scores(club)[#scores(club)] end

local function offered(countryId)
  return sql(("select player_id from common_player_data where country = %d and honor_status = 0 " ..
              "order by star desc, player_id limit %d"):format(countryId, LENT))
end

local function playersOf(countryId, keys)
  local players = offered(countryId)
  return list(keys, function(key) return (players[key] or refuse("没有这名球员")).player_id end)
end

-- After the groups every club has a country.
local function countryOf(club)
  local own = squad.own(club)
  if own.countryId == 0 and stageOf(club) > 2 then squad.choose(club, COUNTRIES[1], playersOf(COUNTRIES[1], {1, 2, 3})) end
  return own.countryId
end

local function awards(club)
  return list(GOALS, function(demand, id)
    local claimed, reached = club.bestWorldCup.claimed[id], scoreOf(club) >= demand
    return {awardId = id, awardStatus = claimed and 2 or reached and 0 or 1, demand = demand, num = scoreOf(club),
            desc = "小组赛积分达到" .. demand,
            propList = goods{{id = DIAMOND, num = 20 * id}, {id = 717, num = 5 * id}, {id = 1013, num = id}}}
  end)
end

function module.board(club)
  return {competeStatus = math.min(stageOf(club), 5), score = scoreOf(club), rankVo = {type = ladder.tierOf(scoreOf(club))},
          awardStatus = flag(find(awards(club), {awardStatus = 0}))}
end

-- ---- the state of the cup

local function log(history)
  return list(history, function(score, n)
    return {count = n, score = score, winStatus = n == 1 and 0 or score > history[n - 1] and WIN or LOSS}
  end)
end

local function tiers(history)
  if #history == 0 then return {} end
  local own = ladder.tierOf(history[#history])
  return list(range(own - 1, own + 1), function(n) return ladder.tier(n) end)
end

local function countTurns(history, wanted)
  return #list(log(history), function(match) return match.winStatus == wanted and match end)
end

-- Returns a match of the knock-out in the form of this cup, between clubs of two countries.
local function knockOut(match, level)
  match.matchNumber = nil
  return merge(match, {matchStatus = flag(match.matchId > 0), matchLevel = level, homeCountryId = 1, visitingCountryId = 2})
end

local function matches(club)
  local stage = stageOf(club)
  if stage >= 5 then return {knockOut(cup.single(play.OWN, 21, 3, 1, 5 - stage), 1)} end
  if stage < 4 then return {} end
  local all = {}
  for level, first in ipairs{5, 13} do
    local sides = range(first, first + 7)
    if level == 1 then sides[3] = play.OWN end
    local bracket = cup.bracket(sides, 1, play.OWN)
    for place = 1, 7 do table.insert(all, knockOut(bracket["matchvo" .. place], level)) end
  end
  return all
end

answer[2067] = function(_, club)
  local own, stage, country, committed = club.bestWorldCup, stageOf(club), countryOf(club), {}
  local board, history = module.board(club), scores(club)
  login.clanLease(committed, club)
  if stage == 6 then own.closes = own.closes or now() + 2 * HOUR end
  return {
    beforeId = country == 0 and by{manager = 0, veteran = 2} or 0, countryId = country,
    competeStatus = country == 0 and 1 or math.max(2, board.competeStatus), timeStatus = stage <= 2 and 2 or stage,
    countDown = stage == 6 and math.max(0, own.closes - now()) or secondsLeft(6), diamond = club.diamond, buyDiamond = PRICE,
    buyStatus = flag(own.bought >= MOST_BOUGHT), remainNum = own.count, totalNum = 5, winNum = countTurns(history, WIN),
    loseNum = countTurns(history, LOSS), score = scoreOf(club), rank = board.rankVo.type, awardStatus = board.awardStatus,
    scoreStatus = flag(#own.normal > 0), scoreLog = log(own.normal), primaryScoreLog = log(own.primary),
    rankList = tiers(own.primary), normalRankList = tiers(own.normal), matchList = matches(club),
    corpsList = committed.corpsList,
    countryInfo = list(COUNTRIES, function(id)
      local country = row("common_player_country", {id = id})
      return {countryId = id, countryIcon = country.icon, countryName = country.country_name,
              playerList = list(offered(id), function(player, key) return {id = key, playerId = player.player_id} end)}
    end),
  }
end

answer[2068] = function(asked, club)
  if stageOf(club) > 2 then refuse("小组赛已经结束") end
  squad.choose(club, asked.countryId, playersOf(asked.countryId, numbers(asked.playerStr)))
  merge(club.bestWorldCup, {primary = {FIRST}, normal = {}})
end

answer[2069] = function(_, club)
  if stageOf(club) > 2 then refuse("小组赛已经结束") end
  squad.choose(club, 0, {})
end

-- ---- matches

answer[2070] = function(_, club)
  if club.bestWorldCup.count < 1 then refuse("比赛次数不足") end
  local pair = cup.pair(club, top(), scores(club))
  return merge(pair, {atkRank = ladder.tierOf(pair.atkScore), defRank = ladder.tierOf(pair.defScore)})
end

answer[2071] = function(_, club)
  local own = club.bestWorldCup
  if own.count < 1 then refuse("比赛次数不足") end
  local played = scriptedMatch(squad.eleven(club), eleven(rival(cup.opponent(top(), scores(club)))), decided())
  local result = played.luaMatchvo.matchlog
  own.count = own.count - 1
  table.insert(scores(club), scoreOf(club) + (result.atkScore > result.defScore and 45 or -30))
  if #own.normal == 0 and #own.primary > PLACEMENT then own.normal = {scoreOf(club)} end
  return played
end

answer[2074] = function(_, club)
  local own = club.bestWorldCup
  if own.bought >= MOST_BOUGHT then refuse("今日的购买次数已用完") end
  spend{[DIAMOND] = PRICE}
  own.count, own.bought = own.count + 1, own.bought + 1
  return {num = own.count, diamond = club.diamond}
end

answer[2075] = function(asked) return ask(1647, {matchId = asked.matchId, matchType = 0}) end

-- ---- awards and rankings

answer[2072] = function(_, club) return {awardRespList = awards(club)} end

answer[2073] = function(asked, club)
  local award = find(awards(club), {awardId = asked.awardId, awardStatus = 0}) or refuse("现在不能领取")
  club.bestWorldCup.claimed[award.awardId] = true
  return {propList = gain(award.propList)}
end

answer[2076] = function(_, club)
  local country, score = countryOf(club), scoreOf(club)
  local clubs = cup.ranks(20, top(), score, function(rank) return {propList = cup.prizes(rank)} end)
  for _, row in ipairs(clubs) do row.countryIcon, row.teamIcon = row.teamIcon, nil end
  local own = 0
  local countries = list(COUNTRIES, function(id, place)
    if id == country then own = place end
    local best, nation = rival(3 * place), row("common_player_country", {id = id})
    return {rank = place, uid = best.uid, sid = best.sid, channel = best.channel, teamName = best.teamName,
            countryIcon = nation.icon, score = 1980 - 35 * place, propList = {},
            desc = nation.country_name .. "队最佳球队"}
  end)
  return {userTeamRank = country > 0 and cup.rank(top(), score) or 0, userCountryRank = own, score = score,
          teamRankList = clubs, countryRankList = countries}
end

return module
