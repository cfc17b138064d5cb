-- The user's team in the team league. Other clubs join it at once. Functions of require "Team/team":
--   teams.own(club)      the team's state; refuses if the club has no team
--   teams.members(club)  the team's clubs in the form of the lists, the player's first
-- Tests and errands put a club into a team with club.teamLeague.within = true.
local shown = require "Lineup/shown"
local lineups = require "EuroCup/lineup"
local NOT_IN_TEAM, PRICE, MOST, FIRST_ID, LEADERS = 8349, 50, 8, 340000, 20
local NEEDED, OTHERS = 717, {"北境狼群", "蓝色风暴", "不败之师", "黄金一代", "雷霆军团", "午夜球场"}
local teams = {}

function start.teamLeague()
  return {within = false, leads = true, name = "绿茵同盟", icon = 3, notice = "每晚十点比赛，请提前排好出场顺序！", fall = 2,
          members = {4, 7, 12, 15, 19}, order = {0, 4, 12, 15, -1}, orders = {}}
end

function login.teamLeague(data, club) data.corpsStatus = club.teamLeague.within and 2 or 1 end

function teams.own(club) return club.teamLeague.within and club.teamLeague or refuse("你还没有加入球队", NOT_IN_TEAM) end
function teams.server(team) return team.channel or 1, team.sid or tonumber(team.uid:match("^%d+")) or 1 end

local function led(club)
  local team = teams.own(club)
  return team.leads and team or refuse("只有队长可以操作")
end

local function lines(team)
  if not team.account then return select(2, shown.foreign(team)) end
  local lineup = shown.saved(team)
  return {fw = lineup.front, mf = lineup.mid, df = lineup.back}
end

-- Returns the player's club, which has the number 0, and then the clubs in the state's list.
function teams.members(club)
  local own = teams.own(club)
  return list({0, unpack(own.members)}, function(n, place)
    local team = n == 0 and club or rival(n)
    local channel, sid = teams.server(team)
    return merge({number = n, uid = team.uid, teamName = team.teamName, teamIcon = team.icon, level = team.level,
                  corpsType = (place == 1) == own.leads and 1 or 2, channel = channel, sid = sid}, lines(team))
  end)
end

extend(1461, function(data, _, club)
  data.openCorpsStatus, data.corpsMatchStatus = 2, club.teamLeague.within and 2 or 1
end)

local function others()
  return list(OTHERS, function(name, n)
    local leader = rival(LEADERS + n)
    local channel, sid = teams.server(leader)
    return {id = FIRST_ID + n, corpsName = name, icon = 2 * n, uid = leader.uid, channel = channel, sid = sid,
            teamName = leader.teamName, joinPropId = NEEDED, joinPropNum = 10 * n,
            corpsNotice = "欢迎热爱足球的朋友，我们每晚一起比赛。"}
  end)
end

answer[1436] = function(_, club)
  if not club.teamLeague.within then return {corpsStatus = 1, corpsList = others()} end
  local own, season = club.teamLeague, require "TeamMatch/season"
  local leader = own.leads and club or rival(own.members[1])
  local channel, sid = teams.server(leader)
  return {corpsStatus = 2, name = own.name, corpsUid = leader.uid, corpsName = leader.teamName, coprsChannel = channel,
          corpsSid = sid, count = #own.members + 1, maxCount = MOST, corpsIcon = own.icon, fall = own.fall,
          matchLevel = season.level(), matchStatus = season.level() == 0 and 1 or 2, notice = own.notice,
          propStatus = 0, changeDiamond = PRICE, corpsTeamStatus = own.leads and 2 or 1, corpsMatchStatus = 2}
end

answer[1437] = function(asked, club)
  local name = tostring(asked.name or "")
  if club.teamLeague.within then refuse("你已经有球队了") end
  if name == "" then refuse("请输入球队名称") end
  if asked.icon < 1 then refuse("请选择一个队徽") end
  merge(club.teamLeague, {within = true, leads = true, name = name, icon = asked.icon, notice = "", fall = 0})
end

answer[1438] = function(asked, club)
  local team = find(others(), {id = asked.id}) or refuse("没有这支球队")
  if count(team.joinPropId) < team.joinPropNum then refuse("不满足加入条件") end
  local leader = LEADERS + asked.id - FIRST_ID
  merge(club.teamLeague, {within = true, leads = false, name = team.corpsName, icon = team.icon, notice = team.corpsNotice, fall = 1,
                          members = {leader, 7, 12, 15, 19}, order = {0, leader, 12, 15, -1}})
end

answer[1439] = function(asked, club)
  local own = led(club)
  if asked.icon < 1 then refuse("请选择一个队徽") end
  spend{[DIAMOND] = PRICE}
  own.icon = asked.icon
  return {diamond = club.diamond}
end

answer[1440] = function(asked, club) led(club).notice = tostring(asked.notice or "") end

answer[1441] = function(_, club)
  return {teamList = list(teams.members(club), function(member) return merge(member, {number = nil}) end)}
end

lineups.cup(1443, 1444, "team")

answer[1442] = function(asked, club)
  local member = find(teams.members(club), {uid = tostring(asked.friendUid)}) or refuse("没有这名队员")
  if member.number == 0 then return lineups.present(club) end
  local team = rival(member.number)
  local lineup, ratings = shown.foreign(team)
  return {leagueStatus = 0, zhanli = team.power, atkTactics = 2, defTactics = 9, formatId = lineup.formatId,
          front = ratings.fw, mid = ratings.mf, back = ratings.df, coachId = lineup.coachId,
          playerList = list(lineup.playerList, function(player)
            return {playerId = player.playerId, level = player.level, star = player.star, position = player.position,
                    status = player.status, wound = 0, day = 0, gradation = player.gradation, power = 90, ir = 0,
                    number = player.number}
          end)}
end

return teams
