-- The daily actions of a clan's member: signing in, requesting fragments, and giving some to others.
local clans = require "Clan"
local FRAGMENT, OUT_OF_DATE, NEED, GIFT_POINTS = 5, 8466, 5, 20
local KINDS = {{propId = TILI, propNum = 10, exp = 10, corpsNum = 50}, {propId = COIN, propNum = 20000, exp = 20, corpsNum = 100},
               {propId = DIAMOND, propNum = 50, exp = 50, corpsNum = 300}}
local CHESTS = {{[COIN] = 20000, [717] = 2}, {[TILI] = 20, [717] = 5}, {[COIN] = 50000, [742] = 1}, {[DIAMOND] = 20, [742] = 2},
                {[DIAMOND] = 50, [706] = 1}}
local SIGNS_A_CHEST = 4
local CANDIDATES, APPLICATIONS = 30, 3
local WANTED = {10030203, 10030704, 10030209, 10030306, 10030901, 10031207}

local function named(team, members)
  return merge({teamName = team.teamName, channel = team.channel, sid = team.sid}, members)
end

local function awardList(given)
  return list(goods(given), function(one)
    local item = row("common_property", {type = one.id}) or {}
    return merge(one, {icon1 = one.id, name = item.name, desc = item.desc})
  end)
end

-- Two of three companions have signed in.
local function companionsSigns(clan)
  return list(clan.members, function(member, place)
    local kind = member.n % #KINDS + 1
    return place % 3 > 0 and named(rival(member.n), {type = kind, score = KINDS[kind].exp}) or nil
  end)
end

-- Each morning new clubs apply, until enough applications wait.
function daily.clan(club, days)
  if club.clan.applied then return clans.join(club, club.clan.applied) end
  if not club.clan.id then return end
  for _, sign in ipairs(companionsSigns(club.clan)) do clans.grow(club.clan, sign.score * days) end
  local applicants, isKnown = club.clan.applicants, {}
  for _, n in ipairs(applicants) do isKnown[n] = true end
  for _, member in ipairs(club.clan.members) do isKnown[member.n] = true end
  for n = 1, CANDIDATES do
    if #applicants < APPLICATIONS and not isKnown[n] then table.insert(applicants, n) end
  end
end

-- What the player has done today also counts in the next clan that he joins. Older clubs had it in their clan's state.
function start.clanDay(club) return club.clan.day or {} end

local function ofToday(club)
  local clan, day = clans.own(club), club.clanDay
  if day.date ~= today() then
    club.clanDay = {date = today(), taken = {}, given = {}, received = day.asked or day.received}
  end
  return club.clanDay, clan
end

-- ---- signing in

local function signLog(club)
  local day, clan = ofToday(club)
  local log = companionsSigns(clan)
  if day.kind then table.insert(log, 1, named(club, {type = day.kind, score = KINDS[day.kind].exp})) end
  return log
end

local function signPage(_, club)
  local day, log = ofToday(club), signLog(club)
  return {
    coin = tostring(club.coin), tili = club.tili, diamond = club.diamond, corps = clans.corps(club), signCount = #log,
    emailStatus = day.called and 2 or 1, signLogList = log,
    signList = list(KINDS, function(kind, type) return merge({type = type, addNum = 0, signStatus = day.kind and 2 or 1}, kind) end),
    signCountList = list(CHESTS, function(content, id)
      local need = SIGNS_A_CHEST * id
      return {id = id, needCount = need, count = #log, signStatus = day.taken[id] and 2 or flag(#log >= need),
              awardList = awardList(content)}
    end),
  }
end

answer[1977] = signPage

answer[1978] = function(asked, club)
  local day, clan = ofToday(club)
  local kind = not day.kind and KINDS[asked.type] or refuse("今天已经签到过了")
  spend{[kind.propId] = kind.propNum}
  clans.grow(clan, kind.exp)
  day.kind, club.clanPoints = asked.type, club.clanPoints + kind.corpsNum
  return signPage(asked, club)
end

answer[1979] = function(asked, club)
  if not find(signPage(asked, club).signCountList, {id = asked.awardId, signStatus = 1}) then refuse("还不能领取") end
  ofToday(club).taken[asked.awardId] = true
  gain(CHESTS[asked.awardId])
  return signPage(asked, club)
end

answer[2063] = function(_, club) ofToday(club).called = true end

-- ---- the exchange of fragments; the first companions have requested some, and helped one another

local function fragmentName(id) return row("common_debris_info", {id = id}).name end

local function line(actor, id, receiver)
  return merge(receiver and named(receiver, {}) or {}, {
    giveTeamName = actor.teamName, giveChannel = actor.channel, giveSid = actor.sid, debrisId = id,
    debrisName = fragmentName(id), corpsNum = receiver and GIFT_POINTS or 0, type = receiver and 2 or 1})
end

local function exchange(_, club)
  local day, clan = ofToday(club)
  local requests, log = {}, {}
  local function add(team, id, members)
    requests[#requests + 1] = named(team, merge({uid = team.uid, debrisId = id, needNum = NEED, num = count(id, FRAGMENT)}, members))
    log[#log + 1] = line(team, id)
  end
  if day.asked then add(club, day.asked, {giveNum = 0, giveStatus = 2, myStatus = 1}) end
  for place = 1, math.min(#WANTED, #clan.members) do
    local team, id = rival(clan.members[place].n), WANTED[place]
    local gave = day.given[team.uid]
    add(team, id, {giveNum = place * 2 % (NEED + 1) + flag(gave), giveStatus = gave and 2 or 1, myStatus = 0})
    local giver = gave and club or clan.members[place + 1] and rival(clan.members[place + 1].n)
    if giver then log[#log + 1] = line(giver, id, team) end
  end
  return {corps = clans.corps(club), exchangeStatus = flag(not day.asked), awardStatus = 0, awardList = {}, teamList = log,
          debrisList = requests}
end

-- The player receives the fragments that he has requested on the next day.
answer[1980] = function(asked, club)
  local day = ofToday(club)
  local awards = day.received and gain{type = FRAGMENT, id = day.received, num = NEED}
  day.received = nil
  return merge(exchange(asked, club), {awardStatus = flag(awards), awardList = awards or {}})
end

answer[1981] = function(asked, club)
  local day = ofToday(club)
  if day.asked then refuse("今天已经发起过交换了") end
  day.asked = (row("common_debris_info", {id = asked.debrisId}) or refuse("没有这种碎片")).id
end

answer[1982] = function(asked, club)
  local request = find(exchange(asked, club).debrisList, {uid = asked.debrisUid, debrisId = asked.debrisId, giveStatus = 1})
  if not request or request.giveNum >= NEED then refuse("请求已经结束", OUT_OF_DATE) end
  spend{type = FRAGMENT, id = request.debrisId, num = 1}
  ofToday(club).given[request.uid] = true
  club.clanPoints = club.clanPoints + GIFT_POINTS
  return exchange(asked, club)
end
