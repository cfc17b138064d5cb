-- The guild battle. Its four rounds are played from Wednesday to Saturday. Then it is over until the next Wednesday.
local play, society = require "Competition/play", require "Society"
local READY, TAKEN, SLOTS, ALL_ROUNDS, OWN = 1, 2, 5, 4, 1
local WITH_RESERVES, SLOTS_ONLY = 1, 2  -- which members can change their places in the lineup
local FIRST_DAY, LAST_DAY, KICK_OFFS = 3, 6, {"21:30", "21:35", "21:40", "21:45"}
local LISTS, SEEDS = {"eightList", "fourList", "sfList", "fList"}, {1, 2, 3, 4}
local ROUNDS = {  -- home club, visiting club, the side that wins
  {{5, 12, 1}, {6, 11, 2}, {7, 10, 1}, {8, 9, 1}},
  {{1, 5, 1}, {2, 11, 2}, {3, 7, 1}, {4, 8, 1}},
  {{1, 11, 1}, {3, 4, 2}},
  {{1, 4, 1}},
}

-- "order" has the numbers of the members, with those in the slots first. "orders" has the orders of rounds after whose
-- kick-off the lineup was changed.
function start.guildBattle()
  return {supported = {}, order = range(1, 14), orders = {}, awards = by{newcomer = {0, 0}, manager = {READY, READY}}}
end

function daily.guildBattle(club, days)
  if hasCome(FIRST_DAY, days) then merge(club.guildBattle, {supported = {}, orders = {}}) end
  if hasCome(LAST_DAY + 1, days) then club.guildBattle.awards = {READY, READY} end
end

local function isMatchDay() return weekday() >= FIRST_DAY and weekday() <= LAST_DAY end
local function isGamePlayed(number) return isMatchDay() and hasStruck(KICK_OFFS[number]) end  -- a game of today's round

local function roundsPlayed()
  return isMatchDay() and weekday() - FIRST_DAY + flag(isGamePlayed(#KICK_OFFS)) or ALL_ROUNDS
end

-- Returns the date of a round. On Monday and Tuesday the previous week's battle is shown.
local function dayOf(round)
  local first = FIRST_DAY - weekday()
  return dayAhead((first > 0 and first - 7 or first) + round - 1, "%Y-%m-%d")
end

local function phase() return isMatchDay() and 2 or 3 end
local function clubOf(id) return row("common_team_club", {id = id}) end

extend(1261, function(data, _, club)
  local battle = club.guildBattle
  data.matchStatus, data.awardStatus = phase(), flag(battle.awards[1] == READY or battle.awards[2] == READY)
end)

answer[1277] = function(_, club)
  local battle, holder = club.guildBattle, clubOf(OWN)
  local wonThisWeek = weekday() >= FIRST_DAY and roundsPlayed() == ALL_ROUNDS
  return {type = phase(), clubName = holder.name, clubIcon = holder.icon, winNum = weeklySeason(3) + flag(wonThisWeek),
          allStatus = battle.awards[1], joinStatus = battle.awards[2]}
end

-- Returns the members in their order. The first five play.
local function lineup(club)
  local members = society.members(club)
  return list(club.guildBattle.order, function(number, place)
    local one = members[number]
    return {type = place <= SLOTS and place or 0, uid = one.uid, teamName = one.teamName, zhanli = one.power,
            front = one.front, mid = one.mid, back = one.back}
  end)
end

-- ---- the bracket; a tie's id is made of its round and its number: 31

local function sides(battle, round, tie)
  if round > roundsPlayed() + 1 then return {homeIcon = 0, homeName = "", visitingIcon = 0, visitingName = ""} end
  local home, visiting = clubOf(tie[1]), clubOf(tie[2])
  return {homeIcon = home.icon, homeName = home.name, visitingIcon = visiting.icon, visitingName = visiting.name}
end

local function tieOf(id)
  local round = math.floor(id / 10)
  return round, (ROUNDS[round] or {})[id % 10] or refuse("没有这场对决")
end

local function isSupportOpen(battle, round)
  return round == roundsPlayed() + 1 and not isGamePlayed(1) and not battle.supported[round]
end

answer[1278] = function(_, club)
  local battle = club.guildBattle
  local data = {matchStatus = math.min(roundsPlayed() + 1, ALL_ROUNDS),
                seedList = list(SEEDS, function(id) return {name = clubOf(id).name} end)}
  for round, ties in ipairs(ROUNDS) do
    data[LISTS[round]] = list(ties, function(tie, place)
      return merge(sides(battle, round, tie), {
        id = round * 10 + place, matchStatus = round <= roundsPlayed() and tie[3] or 0,
        topStatus = flag(isSupportOpen(battle, round)), matchTime = dayOf(round)})
    end)
  end
  return data
end

answer[1279] = function(asked, club)
  local battle, round, tie = club.guildBattle, tieOf(asked.matchId)
  local order, totals = battle.orders[round] or battle.order, {0, 0}
  -- The winner of the tie wins at least three of its four games.
  local games = list(range(1, #KICK_OFFS), function(number)
    local clubs = {tie[1] == OWN and order[number] - 1 or number + 27, number + 23}
    local home, visiting = play.team(clubs[1]), play.team(clubs[2])
    local isPlayed = round <= roundsPlayed() or round == roundsPlayed() + 1 and isGamePlayed(number)
    local result = play.result(clubs[1], clubs[2], round, isPlayed, false, number ~= 3 and clubs[tie[3]] or nil)
    totals = {totals[1] + result.homeScore, totals[2] + result.visitingScore}
    return {type = number, homeName = home.teamName, homeUid = home.uid, homeScore = result.homeScore,
            visitingName = visiting.teamName, visitingUid = visiting.uid, visitingScore = result.visitingScore,
            matchLog = result.matchId}
  end)
  local supported = battle.supported[round]
  return merge(sides(battle, round, tie), {
    homeScore = totals[1], visitingScore = totals[2], teamMatchList = games,
    homeNum = 300 - 17 * tie[1] + flag(supported == asked.matchId .. "-1"),
    visitingNum = 300 - 17 * tie[2] + flag(supported == asked.matchId .. "-2")})
end

answer[1286] = function(asked, club)
  local battle, round = club.guildBattle, tieOf(asked.matchId)
  if not isSupportOpen(battle, round) then refuse("现在不能助威") end
  battle.supported[round] = asked.matchId .. "-" .. asked.type
  return {con = club.contribution}
end

-- ---- the lineup

answer[1280] = function(_, club)
  return {teamList = list(lineup(club), function(one)
    return one.type > 0 and {type = one.type, uid = one.uid, teamName = one.teamName} or nil
  end)}
end

answer[1281] = function(_, club)
  local all = lineup(club)
  local hasBegun = isMatchDay() and (roundsPlayed() > 0 or isGamePlayed(1))
  return {matchStatus = hasBegun and SLOTS_ONLY or WITH_RESERVES,
          clubList = list(all, function(one) return one.type > 0 and one or nil end),
          teamList = list(all, function(one) return one.type == 0 and one or nil end)}
end

answer[1283] = function(asked, club)
  local battle, places = club.guildBattle, {}
  for place, one in ipairs(lineup(club)) do places[one.uid] = place end
  local first, second = places[asked.teamUid1], places[asked.teamUid2]
  if not (first and second) then refuse("这支球队不在名单中") end
  local order, isOn = battle.order, isGamePlayed(1) and not isGamePlayed(#KICK_OFFS)
  for round = 1, roundsPlayed() + flag(isOn) do battle.orders[round] = battle.orders[round] or copy(order) end
  order[first], order[second] = order[second], order[first]
end

-- ---- the awards: type 1 is for all, type 2 for those who played

local function prize(type, level)
  local share = type * (6 - level)
  return {[DIAMOND] = 40 * share, [COIN] = 50000 * share, [717] = 4 * share, [706] = level <= 2 and share or nil}
end

local function tiers(type)
  return list(range(1, 5), function(level) return {level = level, awardList = goods(prize(type, level))} end)
end

answer[1284] = function() return {allAward = tiers(1), joinAward = tiers(2)} end

answer[1285] = function(asked, club)
  local awards = club.guildBattle.awards
  if awards[asked.type] ~= READY then refuse("没有可以领取的奖励") end
  awards[asked.type] = TAKEN
  return {awardList = gain(prize(asked.type, 1))}
end
