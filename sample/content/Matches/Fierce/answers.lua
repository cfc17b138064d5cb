-- The fierce challenge. A level has three matches of a team of three. The invited friends stay until the level is over.
local shown = require "Lineup/shown"

local LEVELS, MATCHES, ATTEMPTS, SWEEP, STAR, MOST_INVITATIONS, STAR_UID = 5, 3, 3, 30, 100, 3, "star"
local SCORES = {"2:1", "3:2", "2:1"}

function start.fierce()
  return {open = by{newcomer = 1, manager = 2, veteran = 4}, won = by{newcomer = 0, manager = 1, veteran = 3}, left = ATTEMPTS,
          wins = by{newcomer = 0, manager = 3, veteran = 9}, claimed = {}, invited = {}}
end
daily.fierce = {left = ATTEMPTS, invited = {}}

local function hasWon(club, level) return level <= club.fierce.won end

local function awards(club)
  return list({3, 6, 9}, function(need, type)
    local state = club.fierce.claimed[tostring(type)] and 2 or flag(club.fierce.wins >= need)
    return {type = type, awardStatus = state, propList = goods{{id = DIAMOND, num = 20 * type}, {id = 717, num = 5 * type}, {id = 706, num = type}}}
  end)
end

local function awardStatus(club) return flag(find(awards(club), {awardStatus = 1}) ~= nil) end

local function linesOf(team)
  if team.account then
    local lineup = shown.saved(team)
    return {fw = lineup.front, mf = lineup.mid, df = lineup.back}
  end
  return (select(2, shown.foreign(team)))
end

local function side(prefix, team)
  local lines = linesOf(team)
  return {[prefix .. "Uid"] = team.uid, [prefix .. "Name"] = team.teamName, [prefix .. "Icon"] = team.icon, [prefix .. "Fw"] = lines.fw,
          [prefix .. "Mf"] = lines.mf, [prefix .. "Df"] = lines.df}
end

local function free() return {homeUid = "", homeName = "", homeIcon = 0, homeFw = 0, homeMf = 0, homeDf = 0} end

local function member(club, uid)
  if not uid then return free() end
  if uid ~= STAR_UID then return side("home", rival(uid)) end
  return merge(side("home", rival(30)), {homeUid = STAR_UID, homeName = "超级球星"})
end

local function pairings(club, run)
  return list(range(1, 3), function(position)
    local uid = run.team[tostring(position)]
    local home = position == 1 and side("home", club) or member(club, uid)
    return merge(home, side("visiting", rival(10 * run.level + 3 * run.played + position)),
                 {type = position, matchStatus = flag(run.played == MATCHES), homeScore = 2, visitingScore = 1,
                  homeStatus = flag(uid == STAR_UID)})
  end)
end

answer[1762] = function(_, club)
  local state = club.fierce
  if state.run and state.run.told then state.run = nil end
  local run = state.run
  local data = {matchStatus = flag(run), activityTime = (thisMonth()), maxCount = ATTEMPTS, count = state.left, costDiamond = SWEEP,
                awardStatus = awardStatus(club), helpDiamond = STAR, maxInspireCount = MATCHES, maxMatchCount = MATCHES, win = 0, fail = 0,
                matchCount = 0, inspireCount = 0, matchingTime = 0, matchTime = 0, inspireStatus = 0, lastMatchStatus = 0, helpStatus = 0}
  data.matchList = list(range(1, LEVELS), function(level)
    return {id = level, plotId = level, name = "第" .. level .. "级", desc = "这一级别的对手配合默契，攻守兼备。和两位好友一起，拿下全部三场比赛。",
            preDesc = level == 1 and "无" or "通过上一级别", openStatus = hasWon(club, level) and 2 or flag(level <= state.open),
            allWinStatus = flag(hasWon(club, level))}
  end)
  if run then
    run.told = run.played == MATCHES
    merge(data, {win = run.played, matchCount = run.played, inspireCount = run.inspired, inspireStatus = flag(run.isInspired),
                 helpStatus = flag(run.helped), lastMatchStatus = run.told and 2 or 1, matchingTime = math.max(0, run.matchingUntil - now()),
                 userMatchList = pairings(club, run)})
  end
  return data
end

answer[1768] = function(asked, club)
  local state = club.fierce
  if state.left < 1 then refuse("今天的挑战次数已用完") end
  if asked.matchId > state.open then refuse("这个级别还没有开启") end
  state.left = state.left - 1
  state.run = {level = asked.matchId, played = 0, team = {}, inspired = 0, isInspired = false, helped = false, matchingUntil = 0}
  return object()
end

local function under(club) return club.fierce.run or refuse("没有正在进行的挑战") end

-- ---- the team

local function candidates(club, type) return list(range(1, 12), function(n) return rival(type == 1 and n or 20 + n) end) end

answer[1765] = function(asked, club)
  return {friendList = list(candidates(club, asked.type), function(other)
    local lines, count = linesOf(other), club.fierce.invited[other.uid] or 0
    local team = club.fierce.run and club.fierce.run.team or {}
    return {uid = other.uid, teamName = other.teamName, icon = other.icon, level = other.level, fw = lines.fw, mf = lines.mf, df = lines.df,
            count = count, maxCount = MOST_INVITATIONS, matchStatus = flag(team["2"] == other.uid or team["3"] == other.uid),
            honorList = other.vip % 3 == 0 and {} or {{id = 1, type = other.vip % 3, minType = other.vip % 3, status = 1, desc = "赛季荣誉"}}}
  end)}
end

answer[1766] = function(asked, club)
  local uid, invited = tostring(asked.friendsUid), club.fierce.invited
  if (invited[uid] or 0) >= MOST_INVITATIONS then refuse("这位好友今天不能再参赛了") end
  invited[uid] = (invited[uid] or 0) + 1
  under(club).team[tostring(asked.type)] = uid
  return object()
end

answer[1767] = function(asked, club)
  under(club).team[tostring(asked.type)] = nil
  return object()
end

answer[1769] = function(_, club)
  local run = under(club)
  run.team, run.matchingUntil = {["2"] = rival(5).uid, ["3"] = rival(6).uid}, now() + 60
  return object()
end

answer[1770] = function(_, club)
  local run = under(club)
  run.inspired, run.isInspired = run.inspired + 1, true
  return object()
end

answer[1771] = function(_, club)
  local run = under(club)
  if run.helped then refuse("已经聘请过球星") end
  spend{[DIAMOND] = STAR}
  run.helped, run.team[run.team["2"] and "3" or "2"] = true, STAR_UID
  return object()
end

-- ---- matches and awards

answer[1773] = function(_, club)
  local run, state = under(club), club.fierce
  if not run.team["2"] or not run.team["3"] then refuse("请先邀请两位好友") end
  run.played, state.wins, run.isInspired = run.played + 1, state.wins + 1, false
  if run.played == MATCHES then
    state.won = math.max(state.won, run.level)
    state.open = math.min(LEVELS, math.max(state.open, run.level + 1))
  end
  return scriptedMatch(eleven(club), eleven(rival(10 * run.level + run.played)), SCORES[run.played])
end

answer[2166] = function(asked, club)
  local state = club.fierce
  if state.left < 1 then refuse("今天的挑战次数已用完") end
  if not hasWon(club, asked.matchId) then refuse("全胜通关的级别可以扫荡") end
  spend{[DIAMOND] = SWEEP}
  state.left, state.wins = state.left - 1, state.wins + MATCHES
  return {count = state.left, costDiamond = SWEEP, diamond = club.diamond, awardStatus = awardStatus(club),
          awardList = gain{[717] = 3 * asked.matchId, [706] = asked.matchId}}
end

answer[1763] = function(_, club) return {awardList = awards(club)} end

answer[1764] = function(asked, club)
  local award = awards(club)[asked.type] or refuse("没有这个奖励")
  if award.awardStatus ~= 1 then refuse("现在不能领取") end
  club.fierce.claimed[tostring(asked.type)] = true
  return {awardList = gain(award.propList)}
end
