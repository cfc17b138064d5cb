-- Friends and the black list, as lists of uids. Other files read and change them with this module's functions.
local MOST_FRIENDS, GIFTS_A_DAY, GIFT, CLUBS, RECOMMENDED = 50, 10, 2, 60, 12
local friends = {}

local function uids(first, last) return list(range(first, last), function(n) return rival(n).uid end) end

function start.friends()
  return {list = uids(1, by{newcomer = 0, manager = 6, veteran = 14}), shielded = uids(49, by{newcomer = 0, manager = 50, veteran = 60}),
          cheered = {}, offered = 0}
end
daily.friends = {cheered = {}}

local function place(uidList, uid)
  for i, one in ipairs(uidList) do
    if one == uid then return i end
  end
end

local function remove(uidList, uid) return place(uidList, uid) and table.remove(uidList, place(uidList, uid)) end

function friends.honours(other)
  return other.vip % 3 == 0 and {} or {{id = 1, type = other.vip % 3, minType = other.vip % 3, status = 1, desc = "赛季荣誉"}}
end

local function form(uid, more)
  local other = rival(uid)
  return merge({uid = uid, teamName = other.teamName, icon = other.icon, vip = other.vip, level = other.level, privilege = 1,
                leagueRank = 0, guildStatus = 0, honorList = friends.honours(other)}, more or {})
end

function friends.isShielded(club, uid) return place(club.friends.shielded, uid) ~= nil end

function friends.add(club, uid)
  if #club.friends.list >= MOST_FRIENDS then refuse("好友人数已满") end
  if not place(club.friends.list, uid) then table.insert(club.friends.list, uid) end
end

local function isKnown(club, uid) return place(club.friends.list, uid) or friends.isShielded(club, uid) end

answer[1110] = function(_, club)
  local strangers = list(uids(1, CLUBS), function(uid) return not isKnown(club, uid) and uid or nil end)
  local first = club.friends.offered
  club.friends.offered = first + RECOMMENDED
  return {teamList = list(range(1, math.min(RECOMMENDED, #strangers)), function(n) return form(strangers[(first + n - 1) % #strangers + 1]) end)}
end

answer[1111] = function(asked, club)
  return {teamList = list(rivals(CLUBS), function(other)
    if other.teamName:find(tostring(asked.name), 1, true) then return form(other.uid, {status = flag(isKnown(club, other.uid))}) end
  end)}
end

-- The sample's clubs accept at once.
answer[1112] = function(asked, club)
  local uid = rival(tostring(asked.friendUid)).uid
  if place(club.friends.list, uid) then refuse("你们已经是好友") end
  friends.add(club, uid)
end

answer[1682] = function(asked, club)
  for uid in tostring(asked.friendUid):gmatch("[^#]+") do friends.add(club, rival(uid).uid) end
end

answer[1113] = function(_, club)
  return {inspireCount = #club.friends.cheered, friendCount = #club.friends.list, friendMaxCount = MOST_FRIENDS,
          friendList = list(club.friends.list, function(uid) return form(uid, {inspireStatus = flag(place(club.friends.cheered, uid))}) end)}
end

local function cheer(club, uid)
  if #club.friends.cheered >= GIFTS_A_DAY or place(club.friends.cheered, uid) then return false end
  table.insert(club.friends.cheered, uid)
  did("cheer", 1)
  return gain{[TILI] = GIFT}
end

answer[1114] = function(asked, club)
  return cheer(club, asked.friendUid) and {tili = club.tili} or refuse("今天不能再鼓舞了")
end

answer[1646] = function(_, club)
  local before = club.tili
  for _, uid in ipairs(club.friends.list) do cheer(club, uid) end
  return club.tili > before and {tili = club.tili} or refuse("没有可以鼓舞的好友")
end

answer[1115] = function(asked, club) remove(club.friends.list, asked.friendUid) end
answer[1299] = function(asked) rival(tostring(asked.friendUid)) end

local function chatState() return {propNum = count(1002), worldNewsList = {}, clubNewsList = {}} end

answer[1622] = function(asked, club)
  local uid = rival(tostring(asked.toId)).uid
  remove(club.friends.list, uid)
  if not friends.isShielded(club, uid) then table.insert(club.friends.shielded, uid) end
  return chatState()
end

answer[1623] = chatState

answer[1965] = function(_, club)
  return {shieldFriendList = list(club.friends.shielded, function(uid) return form(uid, {inspireStatus = 0}) end)}
end

answer[1966] = function(asked, club) remove(club.friends.shielded, asked.friendUid) end

return friends
