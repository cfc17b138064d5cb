-- The melee. The map is a hexagon of 61 points. Each of the three clans has its home in a corner, the player's at the
-- top left. The melee starts again each morning. The clan's state has melee = {phase, status, challenges, score, place,
-- taken = {p31 = true}, scores, since}: the clans' scores at the time "since". During the fight, each point of the map
-- adds to its clan's score every minute, and the point that the player holds also adds to his own.
local clans, matches = require "Clan", require "ClanCompetition/matches"
local RADIUS, FIRST_ID, PRICE, DURABILITY, OUT_OF_DATE, STOP = 4, 260000, 50, 100, 8482, 20000
local HOMES = {{0, -4}, {4, 0}, {-4, 4}}
local CONQUERED = {[47] = 2, [53] = 2, [54] = 2, [59] = 2, [60] = 2}  -- by number: the side that has taken it
local KINDS = {"街区店铺", "球迷中心", "地标球场", "城市中心"}
local FIGHTING, ENDED = 1, 2

local function distance(a, b)
  local q, r = a[1] - b[1], a[2] - b[2]
  return math.max(math.abs(q), math.abs(r), math.abs(q + r))
end

local PLACES = {}
for r = -RADIUS, RADIUS do
  for q = math.max(-RADIUS, -RADIUS - r), math.min(RADIUS, RADIUS - r) do table.insert(PLACES, {q, r}) end
end

local function melee(club)
  local clan = clans.own(club)
  local since = clan.melee and clan.melee.since
  if since and date(since, "%Y-%m-%d") == today() then return clan.melee end
  clan.melee = merge({phase = 2, status = FIGHTING, challenges = 3, score = 420, place = 22, taken = {}, scores = {7820, 8350, 6120}, since = now()}, not since and clan.melee or {})
  return clan.melee
end

local function contenders(club)
  local own = clans.own(club)
  return {{id = own.id, corpsName = own.name}, clans.opponent(club, 1), clans.opponent(club, 2)}
end

local function kindOf(place)
  local fromMiddle = distance(place, {0, 0})
  if fromMiddle == 0 then return 4 end
  if fromMiddle == 2 and place[1] % 2 == 0 and place[2] % 2 == 0 then return 3 end
  return (place[1] - place[2]) % 3 == 0 and 2 or 1
end

-- Returns the clan whose territory includes this position, and whether the position belongs to the clan's home.
local function reach(place)
  for side, home in ipairs(HOMES) do
    if distance(place, home) <= 3 then return side, distance(place, home) <= 1 end
  end
end

local function point(club, number)
  local state, place = melee(club), PLACES[number] or refuse("没有这个据点")
  local kind, side, isHome = kindOf(place), reach(place)
  local homeId = isHome and contenders(club)[side].id or 0
  side = state.taken["p" .. number] and 1 or CONQUERED[number] or side
  local clan = side and contenders(club)[side]
  local holder = number == state.place and club or
                 clan and number % 3 == 0 and not state.taken["p" .. number] and rival(number % 12 + 1) or {}
  return {id = FIRST_ID + number, number = number, type = kind, icon = 10 * kind, level = kind, perScore = 5 * kind,
          name = KINDS[kind], durability = DURABILITY, remainDurability = DURABILITY, corpsId = homeId,
          neighborNumber = table.concat(list(PLACES, function(other, n) return distance(place, other) == 1 and n or nil end), "#"),
          occupyCorpsId = clan and clan.id or 0, occupyCorpsName = clan and clan.corpsName or "", occupyUid = holder.uid or "",
          occupyName = holder.teamName or "", channel = holder.channel or 0, sid = holder.sid or 0,
          isOwn = flag(number == state.place), isEnemy = 0}
end

local function points(club) return list(PLACES, function(_, number) return point(club, number) end) end

-- Updates the scores to the present minute. A clan with enough score ends the fight.
local function collect(club, map)
  local state = melee(club)
  local minutes = state.status == FIGHTING and math.floor((now() - state.since) / 60) or 0
  if minutes < 1 then return end
  for side, clan in ipairs(contenders(club)) do
    for _, held in ipairs(map) do
      if held.occupyCorpsId == clan.id then state.scores[side] = math.min(STOP, state.scores[side] + minutes * held.perScore) end
    end
  end
  if map[state.place] then state.score = state.score + minutes * map[state.place].perScore end
  state.since = state.since + 60 * minutes
  if math.max(unpack(state.scores)) >= STOP then state.status = ENDED end
end

local function ownScore(club)
  collect(club, points(club))
  return melee(club).scores[1]
end

local function standings(club, map)
  collect(club, map)
  return list(contenders(club), function(clan, side)
    local standing = {corpsId = clan.id, corpsName = clan.corpsName, pointNum = 0, perScore = 0, number = side,
                      score = melee(club).scores[side]}
    for _, held in ipairs(map) do
      if held.occupyCorpsId == clan.id then
        standing.pointNum, standing.perScore = standing.pointNum + 1, standing.perScore + held.perScore
      end
    end
    return standing
  end)
end

local function mainInfo(club)
  local state, map, member = melee(club), points(club), clans.own(club).members[1]
  local all, best = standings(club, map), member and rival(member.n) or club
  local own, held = all[1], map[state.place]
  local data = {
    status = state.status, countDown = secondsToMidnight(), level = 2, pointMap = map,
    leaderStatus = flag(clans.own(club).myRank == 1),
    teamInfo = {corpsId = own.corpsId, score = own.score, pointNum = own.pointNum, perScore = own.perScore,
                teamName = best.teamName, channel = best.channel, sid = best.sid},
    userInfo = {name = held and held.name or "", durability = DURABILITY, totalDurability = DURABILITY, isOwn = flag(held),
                num = state.challenges, buyDiamond = PRICE, score = state.score},
    teamList = list(all, function(clan) return {corpsId = clan.corpsId, score = clan.score} end)}
  if state.status == ENDED then
    table.sort(all, function(a, b) return a.score > b.score end)
    data.accountInfo = {rank = select(2, find(all, {corpsId = own.corpsId})), list = all}
  end
  return data
end

-- Shows the melee's page on the home screen.
extend(1627, function(data, _, club) data.pmStatus = flag(data.pmTime and club.clan.id) end)

answer[2032] = function(_, club)
  local state, me, squad = melee(club), find(clans.members(club), {uid = club.uid}), require "NationRecruit"
  local eleven = list(squad.own(club, "melee").candidates, function(candidate)
    return candidate.position > 0 and candidate.position <= 11 and candidate
  end)
  return {corps = clans.corps(club), worth = 186000, score = ownScore(club), matchStatus = 0, timeStatus = state.phase,
          battleStatus = 0, myStatus = squad.own(club, "melee").role, fw = me.fw, mf = me.mf, df = me.df,
          playerList = list(squad.cards(club, eleven), function(card)
            return {playerId = card.p, position = card.t, zhanli = card.z}
          end)}
end

answer[2033] = function(_, club)
  local score = ownScore(club)
  return {myRank = 5, rankList = list(matches.ranking(club, 5, 1), function(entry)
    return merge(entry, {score = score + 260 * (5 - entry.rank)})
  end)}
end

answer[2026] = function(_, club) return mainInfo(club) end
answer[2029] = function(_, club) return {stopScore = STOP, corpsList = standings(club, points(club))} end

answer[2030] = function(_, club)
  melee(club).place = 0
  return mainInfo(club)
end

answer[2031] = function(_, club)
  spend{[DIAMOND] = PRICE}
  melee(club).challenges = 1
  return {diamond = club.diamond}
end

-- Every attack takes its point. A match is played only if somebody holds the point.
answer[2027] = function(asked, club)
  local state, target = melee(club), point(club, asked.businessId - FIRST_ID)
  if target.occupyCorpsId ~= asked.curCorpsId then refuse("据点已经易主", OUT_OF_DATE) end
  if target.occupyCorpsId ~= club.clan.id and asked.type == 1 then
    state.challenges = state.challenges > 0 and state.challenges - 1 or refuse("挑战次数不足")
  end
  state.taken["p" .. target.number], state.place, state.score = true, target.number, state.score + 10 * target.perScore
  state.scores[1] = state.scores[1] + 10 * target.perScore
  local defended = target.occupyUid ~= ""
  return merge({winStatus = 1, score = 0, matchStatus = flag(defended), mainInfo = mainInfo(club)},
               defended and scriptedMatch(eleven(club), eleven(rival(target.occupyUid)), "2:1") or {})
end

answer[2165] = function(asked, club)
  local members = asked.corpsId == clans.own(club).id and clans.members(club) or list(range(41, 49), function(n) return rival(n) end)
  local scorers = list(members, function(member, n)
    return {icon = member.icon, teamName = member.teamName, channel = member.channel, sid = member.sid, num = 9 - n % 7,
            score = member.uid == club.uid and melee(club).score or math.max(30, 900 - 55 * n)}
  end)
  table.sort(scorers, function(a, b) return a.score > b.score end)
  return {userList = scorers}
end
