-- The clan: joining and leaving it, its home and its members. The veteran leads a clan; the other accounts have none.
-- Functions for the clan's other files, from require "Clan":
--   clans.own(club)      the clan's state: {id, name, icon, level, myRank, members = {{n, rank, score}} ...}; refuses if
--                        the club has no clan
--   clans.members(club)  all members in the form of the member list, the player included
--   clans.corps(club)    the member "corps" of responses that show the clan's header
--   clans.ratings(team)  ratings of the front, middle and back line of the club or a rival
--   clans.grow(clan, 50) adds experience, which raises the clan's level
--   clans.other(n)       the n-th other clan, in the form of the search's results
--   clans.opponent(club, n)   the same for competitions, but never the club's own clan
--   clans.join(club, clans.other(n))   makes the club a member of another clan
local LEADER, DEPUTY, MEMBER = 1, 2, 3
local PROMOTE, DEMOTE, QUIT, EXPEL = 1, 2, 3, 4
local ACCEPT, REFUSE_ALL = 1, 3
local BY_LEVEL, BY_VIP = 1, 2
local PRICE, TOP_LEVEL, FIRST_ID = 500, 5, 250000
-- The last clan can't be joined. In competitions it replaces the player's own one.
local NAMES = {"北境狼群", "蓝色风暴", "不败之师", "黄金一代", "绿茵兄弟会", "雷霆军团", "南看台", "午夜球场", "红色闪电", "老男孩",
               "海港雄心"}
local clans = {}

local function places(level) return 10 + 5 * level end

local function newClan(members)
  return merge({notice = "", message = "", joinType = 0, joinLevel = 0, level = 1, exp = 0, myRank = LEADER, members = {},
                applicants = {}}, members)
end

local function companions(first, last, leading)
  return list(range(first, last), function(n)
    return {n = n, rank = leading[n - first + 1] or MEMBER, score = 5200 - 310 * (n - first)}
  end)
end

function start.clan(club)
  if club.account ~= "veteran" then return {} end
  return newClan{id = FIRST_ID, name = "星辰联盟", icon = 3, level = 3, exp = 1860, joinType = BY_LEVEL, joinLevel = 65,
                 notice = "每天记得签到，20人宝箱等着大家！\n锦标赛平日晚上八点开赛，请提前排好阵容。", message = "活跃战队，每日签到，欢迎加入！",
                 members = companions(1, 13, {DEPUTY}), applicants = range(19, 30)}
end

function start.clanPoints() return by{newcomer = 0, manager = 0, veteran = 6400} end  -- the player's contribution

function clans.grow(clan, experience)
  clan.exp = clan.exp + experience
  while clan.level < TOP_LEVEL and clan.exp >= 1000 * clan.level do
    clan.exp, clan.level = clan.exp - 1000 * clan.level, clan.level + 1
  end
end

function clans.own(club) return club.clan.id and club.clan or refuse("你还没有加入战队") end

local function managed(club)
  local clan = clans.own(club)
  return clan.myRank ~= MEMBER and clan or refuse("只有队长和副队长可以操作")
end

function clans.ratings(team)
  local lines = ratings(team)
  return lines.front, lines.mid, lines.back
end

local function clubForm(team)
  local front, middle, back = clans.ratings(team)
  return {uid = team.uid, teamName = team.teamName, level = team.level, icon = team.icon, channel = team.channel,
          sid = team.sid, fw = front, mf = middle, df = back}
end

function clans.members(club)
  local clan = clans.own(club)
  local all = {merge(clubForm(club), {corpsType = clan.myRank, score = club.clanPoints})}
  for _, member in ipairs(clan.members) do
    all[#all + 1] = merge(clubForm(rival(member.n)), {corpsType = member.rank, score = member.score})
  end
  table.sort(all, function(a, b)
    if a.corpsType ~= b.corpsType then return a.corpsType < b.corpsType end
    return a.score > b.score
  end)
  return all
end

local function header(club)
  local clan, leader = clans.own(club), clans.members(club)[1]
  local manages = clan.myRank ~= MEMBER
  return {name = clan.name, corpsIcon = clan.icon, corpsUid = leader.uid, corpsName = leader.teamName,
          coprsChannel = leader.channel, corpsSid = leader.sid, count = #clan.members + 1, maxCount = places(clan.level),
          noticeStatus = flag(manages), level = clan.level, maxLevel = TOP_LEVEL, exp = clan.exp, maxExp = 1000 * clan.level,
          emailNewStatus = flag(manages), emailNewCount = manages and #clan.applicants or 0}
end

function clans.corps(club) return merge(header(club), {corpsId = club.clan.id}) end

function clans.other(n)
  local leader, level, joinType = rival(30 + n), TOP_LEVEL - math.floor((n - 1) / 3) % TOP_LEVEL, (n - 1) % 3
  return {id = FIRST_ID + n, corpsName = NAMES[(n - 1) % #NAMES + 1], icon = (n + 3) % 16 + 1, uid = leader.uid,
          channel = leader.channel, sid = leader.sid, teamName = leader.teamName, level = level, maxCount = places(level),
          count = places(level) - 3 - n % 7, joinType = joinType, joinLevel = ({0, 58 + n, n / 3})[joinType + 1],
          corpsMessage = n % 4 > 0 and "我们每天签到，每周参赛。只要你热爱足球，这里就有你的位置！" or ""}
end

function clans.opponent(club, n) return clans.other(FIRST_ID + n == club.clan.id and #NAMES or n) end

local function others(form) return list(range(1, #NAMES - 1), function(n) return form(clans.other(n), n) end) end

answer[1708] = function(_, club)
  if not club.clan.id then
    return {corpsStatus = 1, diamond = PRICE,
            corpsList = others(function(clan, n) return merge(clan, {rank = n, rankDesc = "第" .. n .. "名"}) end)}
  end
  return merge(header(club), {corpsStatus = 2, id = club.clan.id, corpsNotice = club.clan.notice, rank = 3,
                              rankDesc = "黄金", joinStatus = 0})
end

answer[1716] = function(asked)
  local name = tostring(asked.corpsName or "")
  return {corpsList = others(function(clan) return clan.corpsName:find(name, 1, true) and clan or nil end)}
end

answer[1709] = function(asked, club)
  if club.clan.id then refuse("你已经有战队了") end
  local name = tostring(asked.corpsName)
  if find(others(copy), {corpsName = name}) then refuse("这个名称已被使用") end
  spend{[DIAMOND] = PRICE}
  club.clan = newClan{id = FIRST_ID + 100, name = name, icon = asked.icon, joinType = asked.joinType,
                      joinLevel = asked.joinLevel, applicants = range(21, 23)}
  return {diamond = club.diamond}
end

function clans.join(club, clan)
  club.clan = newClan{id = clan.id, name = clan.corpsName, icon = clan.icon, level = clan.level, exp = 420, myRank = MEMBER,
                      notice = "欢迎新队友！", message = clan.corpsMessage,
                      members = companions(1, clan.count - 1, {DEPUTY})}
  for _, member in ipairs(club.clan.members) do member.score = math.max(member.score, 100) end
  table.insert(club.clan.members, 1, {n = 30 + clan.id - FIRST_ID, rank = LEADER, score = 5510})
end

-- A clan without a condition accepts everybody at once. The others accept the club the next morning.
answer[1710] = function(asked, club)
  if club.clan.id then refuse("你已经有战队了") end
  local clan = find(others(copy), {id = asked.corpsId}) or refuse("没有这支战队")
  if ({[BY_LEVEL] = club.level, [BY_VIP] = club.vip})[clan.joinType] then
    if (clan.joinType == BY_LEVEL and club.level or club.vip) < clan.joinLevel then refuse("不满足加入条件") end
    club.clan.applied = clan
    return {joinStatus = 1}
  end
  clans.join(club, clan)
  return {joinStatus = 2}
end

answer[1711] = function(asked, club) managed(club).notice = tostring(asked.corpsNotice or "") end

answer[1743] = function(_, club)
  managed(club)
  return {iconList = list(rows("common_corps_two_create_icon", {type = 2}), function(emblem)
    return {iconId = emblem.id, icon = emblem.icon}
  end)}
end

answer[1744] = function(asked, club)
  managed(club).icon = (row("common_corps_two_create_icon", {id = asked.icon}) or refuse("没有这个队徽")).icon
end

answer[1713] = function(_, club)
  local clan = managed(club)
  return {corpsMessage = clan.message, joinType = clan.joinType, joinLevel = clan.joinLevel}
end

answer[1714] = function(asked, club)
  merge(managed(club), {message = tostring(asked.corpsMessage or ""), joinType = asked.joinType, joinLevel = asked.joinLevel})
end

answer[1712] = function(_, club) return {myCorpsType = clans.own(club).myRank, teamList = clans.members(club)} end

answer[1745] = function(_, club)
  clans.own(club)
  club.clan = {}
end

answer[1715] = function(asked, club)
  local clan = managed(club)
  local deputy = find(clan.members, {rank = DEPUTY})
  if asked.type == QUIT then
    club.clan = {}
  elseif tostring(asked.corpsUid) == tostring(club.uid) then
    if clan.myRank == LEADER then (deputy or refuse("请先任命一名副队长")).rank = LEADER end
    clan.myRank = MEMBER
  else
    local uids = list(clan.members, function(member) return {uid = rival(member.n).uid} end)
    local _, place = find(uids, {uid = asked.corpsUid})
    local member = clan.members[place] or refuse("没有这名成员")
    if asked.type == EXPEL then
      table.remove(clan.members, place)
    elseif asked.type == DEMOTE then
      member.rank = MEMBER
    elseif asked.type == PROMOTE and member == deputy then
      member.rank, clan.myRank = LEADER, DEPUTY
    else
      member.rank = (deputy or clan.myRank == DEPUTY) and refuse("战队已经有副队长了") or DEPUTY
    end
  end
end

answer[1782] = function(_, club)
  return {list = list(managed(club).applicants, function(n) return merge(clubForm(rival(n)), {newId = n}) end)}
end

-- Accepts or refuses the application of rival "n". Returns false if he hasn't applied.
function clans.decide(club, n, accepted)
  local clan = club.clan
  local waiting = list(clan.applicants or {}, function(other) return other ~= n and other or nil end)
  if #waiting == #(clan.applicants or {}) then return false end
  clan.applicants = waiting
  if accepted and #clan.members + 1 >= places(clan.level) then refuse("战队的名额已满") end
  if accepted then table.insert(clan.members, {n = n, rank = MEMBER, score = 0}) end
  return true
end

answer[1783] = function(asked, club)
  local clan = managed(club)
  if asked.type == REFUSE_ALL then
    clan.applicants = {}
  elseif not clans.decide(club, asked.newId, asked.type == ACCEPT) then
    refuse("这个申请已经处理过了")
  end
end

require("Store/shops").open(20, {purse = "clanPoints", isOpen = function(club) return club.clan.id end, goods = {
  {717, num = 10, price = 120, buyCount = 5, hotStatus = 1}, {742, num = 2, price = 200, buyCount = 3},
  {706, price = 150, buyCount = 1}, {981, num = 5, price = 80}, {982, num = 2, price = 160, buyCount = 10},
  {754, name = "战队补给包", price = 600, buyCount = 2, packageList = {[717] = 10, [742] = 5}},
  {COIN, num = 50000, price = 100, buyCount = 5}, {TILI, num = 30, price = 90, buyCount = 2},
  {10030210, type = CARD, name = row("common_player_data", {player_id = 10030210}).name, price = 5000, buyCount = 1},
}})

return clans
