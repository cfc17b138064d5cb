-- The euro campaign: three matches in a group, of which the club needs four points, and four that it has to win.
local MOST, PRICE, SWEEP, GROUP, ENOUGH = 3, 50, 30, 3, 4
local LAST, LUCK = 7, 10  -- LUCK: percent by which the club is at most stronger or weaker in a single match
-- The final rank and the slogan, by the match after which the club was out; 0: the cup is won. Together they make 8.
local RANK, SLOGAN = {[0] = 1, [3] = 6, [4] = 5, [5] = 4, [6] = 3, [7] = 2}, {[0] = 7, [3] = 2, [4] = 3, [5] = 4, [6] = 5, [7] = 6}

function start.euroCampaign()
  return {open = by{newcomer = 1, manager = 2, veteran = 5}, left = MOST, bought = 0, difficulty = 1, slogans = {0, 0, 0, 0, 0},
          history = {}, winners = {}}
end
daily.euroCampaign = {left = MOST, bought = 0}

-- Returns how many challenges can still be bought today: one for each VIP level.
local function forSale(club) return club.vip - club.euroCampaign.bought end

local function countries(difficulty) return rows("common_europe_cup_pve_player", {europe_type = difficulty}, "id") end
local function country(difficulty, id)
  return row("common_europe_cup_pve_player", {europe_type = difficulty, id = id}) or refuse("没有这支国家队")
end

-- Returns an opponent. They follow each other in the order of the table, beginning after the player's country.
local function opponent(run, number)
  local all = countries(run.difficulty)
  for place, one in ipairs(all) do
    if one.id == run.country then return all[(place + number * 3 - 1) % #all + 1] end
  end
end

local function entry(run, number, status)
  local own, rival = country(run.difficulty, run.country), opponent(run, number)
  return {param = number, atkName = own.name, atkIcon = own.icon, atkScore = 0, defName = rival.name, defIcon = rival.icon,
          defScore = 0, matchStatus = status}
end

-- "times" is the factor of the event and of the country that has won.
local function prize(difficulty, rank, times)
  local share = difficulty * (7 - rank) * (times or 1)
  return goods{{id = DIAMOND, num = math.floor(10 * share + 0.5)}, {id = 717, num = math.floor(share)}, {id = 706, num = math.ceil(share / 3)}}
end

local function isDoubled() return by{manager = false, veteran = true} end

local function pay(difficulty, countryId, rank)
  local bonus = rank == 1 and country(difficulty, countryId).prop_num or 0
  return gain(prize(difficulty, rank, (isDoubled() and 2 or 1) * (1 + bonus / 10)))
end

answer[1255] = function(_, club)
  local state = club.euroCampaign
  local data = {userType = state.open, matchStatus = flag(state.run), matchCount = state.left, maxCount = MOST,
                resetCount = forSale(club), resetDiamod = PRICE, activityCount = flag(isDoubled()),
                awardList = list(range(1, 5), function(difficulty)
    return {type = difficulty, slogan = state.slogans[difficulty], backList = state.history[tostring(difficulty)],
            rankList = list(range(1, 6), function(rank) return {rank = rank, propList = prize(difficulty, rank)} end)}
  end)}
  if state.run then data.matchList = state.run.matches end
  return data
end

answer[1256] = function(asked, club)
  local state = club.euroCampaign
  if asked.type > state.open then refuse("在上一难度夺冠后解锁") end
  state.difficulty = asked.type
  return {diamond = SWEEP, list = list(state.winners[tostring(asked.type)] or {}, function(id) return {playerId = id} end)}
end

answer[1257] = function(asked, club)
  local state = club.euroCampaign
  if state.left < 1 then refuse("挑战次数不足") end
  country(state.difficulty, asked.playerId)
  state.left = state.left - 1
  state.run = {difficulty = state.difficulty, country = asked.playerId}
  -- The results of equal sides repeat after four matches (match.lua). So a campaign that ends with its fourth match would
  -- be followed by an identical one, if each did not begin at a random point of that sequence.
  club.matchesPlayed = math.random(100)
  state.run.matches = list(range(1, GROUP), function(number) return entry(state.run, number, number == 1 and 1 or 2) end)
  return {matchList = state.run.matches}
end

local function isThroughGroup(matches)
  local points = 0
  for number = 1, GROUP do
    local lead = matches[number].atkScore - matches[number].defScore
    points = points + (lead > 0 and 3 or lead == 0 and 1 or 0)
  end
  return points >= ENOUGH
end

local function side(team, of) return merge(team, {teamName = of.name, icon = of.icon}) end

local function finish(club, lost)
  local state = club.euroCampaign
  local run, key = state.run, tostring(state.run.difficulty)
  state.history[key] = list(run.matches, function(match) return merge(copy(match), {matchStatus = nil}) end)
  state.slogans[run.difficulty] = math.max(state.slogans[run.difficulty], SLOGAN[lost])
  if lost == 0 then
    state.winners[key] = merge(state.winners[key] or {}, {})
    table.insert(state.winners[key], run.country)
    state.open = math.min(5, math.max(state.open, run.difficulty + 1))
  end
  state.run = nil
  return pay(run.difficulty, run.country, RANK[lost])
end

answer[1258] = function(asked, club)
  local run = club.euroCampaign.run or refuse("现在没有进行中的征程")
  local present = run.matches[asked.param]
  if not present or present.matchStatus ~= 1 then refuse("不是当前的比赛") end
  local number, own, rival = asked.param, country(run.difficulty, run.country), opponent(run, asked.param)
  local home, away = side(eleven(club, own.add_value + math.random(-LUCK, LUCK)), own), side(computerEleven(rival.player_id), rival)
  local played = (club.luaMatch == 1 and scriptedMatch or match)(home, away, number > GROUP and decided() or nil)
  local log = played.matchLog or played.luaMatchvo.matchlog
  merge(present, {atkScore = log.atkScore, defScore = log.defScore, matchStatus = 0})

  local isOut = number > GROUP and log.atkScore < log.defScore or number == GROUP and not isThroughGroup(run.matches)
  local over = isOut or number == LAST
  local following = entry(run, math.min(number + 1, LAST), 1)
  if not over then run.matches[number + 1] = following end
  local coin, experience = matchPay(1000 * run.difficulty), matchPay(40)
  gain{[COIN] = coin}
  gainExperience(experience)
  return merge(played, {
    atkPlayer = {formatId = home.formatId, playerList = home.players}, defPlayer = {formatId = away.formatId, playerList = away.players},
    awardList = over and finish(club, isOut and number or 0) or {}, matchStatus = flag(not isOut), param = following.param,
    score = 0, rank = 0, atkIcon = following.atkIcon, atkName = following.atkName, defIcon = following.defIcon, defName = following.defName,
    coin = coin, experience = experience,
    teaminfo = {coin = tostring(club.coin), experience = tostring(club.experience), level = club.level}})
end

answer[1259] = function(_, club)
  local state = club.euroCampaign
  if forSale(club) < 1 then refuse("购买次数已用完") end
  spend{[DIAMOND] = PRICE}
  state.bought, state.left = state.bought + 1, state.left + 1
  return {diamond = club.diamond, resetDiamond = PRICE, matchCount = state.left, resetCount = forSale(club)}
end

-- A sweep gives the prize of the best campaign of its difficulty, so there must have been one.
answer[1260] = function(asked, club)
  local state = club.euroCampaign
  local best = state.slogans[state.difficulty]
  if state.left < 1 then refuse("挑战次数不足") end
  if best < 1 then refuse("请先完成一次该难度的挑战") end
  country(state.difficulty, asked.playerId)
  spend{[DIAMOND] = SWEEP}
  state.left = state.left - 1
  local balance = club.diamond
  return {awardList = pay(state.difficulty, asked.playerId, 8 - best), diamond = balance, matchCount = state.left}
end
