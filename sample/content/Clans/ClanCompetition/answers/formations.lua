-- The clan's formations. At first each has five members; changes are kept in the clan's state.
local clans = require "Clan"
local FORMATIONS, OPEN, BATTERS, MEMBER = 6, 3, 5, 3
local formations = {}

-- Returns {order = uids in batting order, leader, joinType, joinLevel}.
local function formation(club, number)
  local clan = clans.own(club)
  clan.formations = clan.formations or list(range(1, OPEN), function(n)
    local order = list(clans.members(club), function(member, place)
      return math.ceil(place / BATTERS) == n and member.uid or nil
    end)
    return {order = order, leader = order[1], joinType = 1, joinLevel = 70}
  end)
  return clan.formations[number] or refuse("这支队伍还没有开放")
end

local function placeOf(uids, uid)
  for place, listed in ipairs(uids) do
    if listed == tostring(uid) then return place end
  end
end

-- Returns the number of a member's formation and his position in it, or 0 if he is in none.
function formations.of(club, uid)
  for number = 1, OPEN do
    local place = placeOf(formation(club, number).order, uid)
    if place then return number, place end
  end
  return 0
end

local function leave(club, uid)
  local number, place = formations.of(club, uid)
  if place then table.remove(formation(club, number).order, place) end
end

local function batter(member, team)
  return {type = placeOf(team.order, member.uid) or 0, teamIcon = member.icon, level = member.level, teamUid = member.uid,
          teamName = member.teamName, teamSid = member.sid, teamChannel = member.channel, corpsType = member.corpsType,
          score = member.score, seasonScore = math.floor(member.score / 100), fw = member.fw, mf = member.mf, df = member.df, matchStatus = 0, joinStatus = 0,
          formationType = flag(team.leader == member.uid)}
end

function formations.batters(club, number)
  local team, members = formation(club, number), clans.members(club)
  return list(team.order, function(uid)
    local member = find(members, {uid = uid})
    return member and batter(member, team)
  end)
end

local function shown(club, number)
  local rank = clans.own(club).myRank
  return {corpsType = rank, teamStatus = flag(rank ~= MEMBER), battleStatus = 0, formation = number,
          myFormation = (formations.of(club, club.uid)), teamList = formations.batters(club, number),
          formationList = list(range(1, FORMATIONS), function(n) return {formation = n, status = flag(n <= OPEN)} end)}
end

answer[1727] = function(asked, club)
  return shown(club, asked.formation > 0 and asked.formation or math.max(1, (formations.of(club, club.uid))))
end

-- If the player is in no formation yet, he can also enter a full one: its last member leaves.
answer[2006] = function(asked, club)
  local order = formation(club, asked.formation).order
  if #order >= BATTERS and formations.of(club, club.uid) > 0 then refuse("这支队伍已经满员") end
  leave(club, club.uid)
  order[math.min(#order + 1, BATTERS)] = club.uid
  return shown(club, asked.formation)
end

answer[2007] = function(asked, club)
  local number = formations.of(club, asked.oneUid)
  formation(club, number).leader = asked.oneUid
  return shown(club, number)
end

answer[1728] = function(asked, club)
  local number, one = formations.of(club, asked.oneUid)
  local order = formation(club, number).order
  local two = placeOf(order, asked.twoUid) or refuse("只能交换同一支队伍的成员")
  order[one], order[two] = order[two], order[one]
end

answer[1983] = function(asked, club)
  local team = formation(club, asked.formation)
  return {joinType = team.joinType, joinLevel = team.joinLevel,
          teamList = list(clans.members(club), function(member) return batter(member, team) end)}
end

answer[1984] = function(asked, club)
  local team, order = formation(club, asked.formation), {}
  for uid in tostring(asked.lineUpUid or ""):gmatch("[^#]+") do
    leave(club, uid)
    table.insert(order, uid)
  end
  team.order = order
end

answer[2163] = function(asked, club)
  merge(formation(club, asked.formation), {joinType = asked.joinType, joinLevel = asked.joinLevel})
end

answer[1752] = function(_, club) clans.own(club) end

return formations
