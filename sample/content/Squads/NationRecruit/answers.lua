-- The selection of the squads of the nation and of the clan's melee. Every club recommends a player for each line, and
-- the manager selects some of them. require("NationRecruit").own(club, "nation" or "melee") returns {role, step,
-- formatId, kit, tactic, candidates = {{indexId, type, position, card, teamName, sid, channel}}}.
local MANAGER, RECOMMENDING, SELECTING, ARRANGING = 1, 1, 2, 3
local LINES, MOST = {8, 4, 2, 1}, 22
local CHOICE = {nation = {[8] = 1, [4] = 3, [2] = 7, [1] = 10}, melee = {[8] = 1, [4] = 2, [2] = 6, [1] = 11}}
local ELEVEN = {[8] = {1}, [4] = {2, 3, 4, 5}, [2] = {6, 7, 8, 9}, [1] = {10, 11}}
local SELECTED = {[8] = 2, [4] = 6, [2] = 6, [1] = 4}
local FORMATION = 8
local recruit = {}

function start.nationSquads() return {} end

local function recommend(own, line, card, team)
  own.lastIndex = own.lastIndex + 1
  local candidate = {indexId = own.lastIndex, type = line, position = 0, card = card, teamName = team.teamName,
                     sid = team.sid, channel = team.channel}
  table.insert(own.candidates, candidate)
  return candidate
end

local function grown(team, place)
  local playerId = 10030000 + team.club * 100 + place
  local star = row("common_player_data", {player_id = playerId}).star
  return newCard(playerId, {uid = team.uid, level = 10 * star - playerId * 7 % 11, star = star, gradation = star + 2,
                            form = 3 + playerId % 3, stamina = 70 + playerId % 30})
end

local function enter(own, candidate)
  local places = {}
  for _, other in ipairs(own.candidates) do places[other.position] = true end
  for _, place in ipairs(ELEVEN[candidate.type]) do
    if not places[place] then candidate.position = place break end
  end
  for place = 12, MOST + 1 do
    if candidate.position == 0 and not places[place] then candidate.position = place end
  end
  candidate.card.number = candidate.position
end

function recruit.own(club, kind)
  local own = club.nationSquads[kind]
  if own then return own end
  own = {role = MANAGER, step = SELECTING, formatId = FORMATION, kit = club.kits.worn, tactic = copy(club.tactic),
         lastIndex = 500, candidates = {}}
  club.nationSquads[kind] = own
  for _, line in ipairs(LINES) do
    for n = 1, 12 do
      local candidate = recommend(own, line, grown(rival(n), CHOICE[kind][line]), rival(n))
      if n <= SELECTED[line] then enter(own, candidate) end
    end
  end
  local injured = find(own.candidates, {position = 4}).card
  injured.wound, injured.day, injured.injuryTime = 1, 1, now() + 5 * HOUR
  local star = find(club.cards, {position = 10})
  if star then recommend(own, 1, merge(copy(star), {uid = club.uid, position = 0}), club) end
  return own
end

function recruit.status(club, kind)
  local own = recruit.own(club, kind)
  return {myStatus = own.role, timeStatus = own.step == ARRANGING and 2 or 1}
end

-- Returns the candidates' cards in the form of the responses, with their powers.
function recruit.cards(club, candidates)
  local forms = list(candidates, function(candidate)
    return cardForm(merge(copy(candidate.card), {position = candidate.position}))
  end)
  withPowers(merge(require("Login").view(club), {player = {playerBattleInstance = forms}}))
  return forms
end

local function each(nations, melees, give)
  answer[nations] = function(asked, club) return give(asked, club, recruit.own(club, "nation")) end
  answer[melees] = function(asked, club) return give(asked, club, recruit.own(club, "melee")) end
end
recruit.each = each

each(1905, 2036, function(_, club, own)
  local players = list(recruit.cards(club, own.candidates), function(card, n)
    local candidate = own.candidates[n]
    return {indexId = candidate.indexId, id = card.i, playerType = candidate.type, playerId = card.p, level = card.l,
            star = card.s, gradation = card.g, skinId = card.skinId or 0, myStatus = flag(card.uid == club.uid),
            position = candidate.position, status = card.ps, wound = card.w or 0, power = card.pw, uid = card.uid,
            teamName = candidate.teamName, sid = candidate.sid, channel = candidate.channel,
            commBase = math.floor(3.65 * card.z ^ 0.515 + 5), reformLevel = 0, reformCount = 0, reformLevel7 = 0,
            reformLevel8 = 0, reformLevel9 = 0, reformLevel10 = 0, counterStage = 0}
  end)
  return {matchStatus = own.step, myStatus = own.role, remaingTime = secondsToMidnight(),
          timeStatus = own.step == ARRANGING and 2 or 1, timeDesc = thisWeek(), recommendDataDesc = thisWeek(1, 4),
          recruitDateDes = thisWeek(5, 7), playerReformAdd = {}, playerList = players}
end)

each(1906, 2037, function(asked, club, own)
  if own.step ~= RECOMMENDING then refuse("现在不能推荐球员") end
  own.candidates = list(own.candidates, function(candidate)
    return (candidate.card.uid ~= club.uid or candidate.type ~= asked.type) and candidate or nil
  end)
  if asked.playerId ~= 0 then
    recommend(own, asked.type, merge(copy(ownCard(asked.playerId)), {uid = club.uid, position = 0}), club)
  end
  local data = {}
  login.clanLease(data, club)
  return data
end)

each(1907, 2044, function(asked, _, own)
  if own.role ~= MANAGER then refuse("只有主教练可以征召球员") end
  if own.step ~= SELECTING then refuse("现在不能征召球员") end
  local wanted = {}
  for _, indexId in ipairs(numbers(asked.indexId)) do wanted[indexId] = true end
  for _, candidate in ipairs(own.candidates) do
    if candidate.type == asked.type and not wanted[candidate.indexId] then candidate.position = 0 end
  end
  for _, candidate in ipairs(own.candidates) do
    if wanted[candidate.indexId] and candidate.position == 0 then enter(own, candidate) end
  end
end)

each(1912, 2042, function(_, club, own)
  for _, candidate in ipairs(own.candidates) do
    local card = candidate.card.uid == club.uid and club.cards[candidate.card.id]
    if card then candidate.card = merge(copy(card), {uid = club.uid, number = candidate.position}) end
  end
end)

return recruit
