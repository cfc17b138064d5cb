-- The fuzion. The club's room advances with time, but a stage with a match of the club waits until the match has been
-- watched. club.fuzion has "house", the club's room or 0, "step", the room's present step, and "since", when that step
-- began.
local play = require "Competition/play"
local server = require("Nation/cup").server
local mails = require "Email"

local VITALITY, FREE, PLACES, CHAMPION_POINTS, RESTS = 10, 9, 8, 30, 1800
local TOP, CLOSED, FILLING, PLAYING = 4, 0, 1, 2  -- a kind of room, and stages of rooms
local ROOM_IS_OVER, FIRST_HOUSE, ASKED_WHILE_OTHERS_PLAY, BADGE = 8341, 501, 2, 310001
local WORTHS = {1, 2, 3, 3}  -- factor for the prizes, by the kind of room
-- Each room has its kind and side, its currency and price.
local ROOMS = {{1, 0, COIN, 5000}, {1, 1, COIN, 5000}, {2, 0, DIAMOND, 10}, {2, 1, DIAMOND, 10}, {TOP, 0, 760, 0}}
-- {houseType, matchGroupStatus, seconds}: first the room fills. Then there are three stages, each with a step before,
-- during and after its matches.
local STEPS = {{1, 0, 16}, {1, 1, 8}, {2, 0, 12}, {2, 1, 10}, {2, 2, 6}, {3, 0, 12}, {3, 1, 10}, {3, 2, 6}, {4, 0, 12}, {4, 1, 10},
               {4, 2, 16}}

function start.fuzion()
  return {house = 0, step = 1, since = 0, watched = 0, asked = 0, free = FREE, ready = 0, points = by{newcomer = 0, manager = 30, veteran = 240},
          inspired = {}}
end

-- Returns the stage of a room in which the club isn't. Left rooms always wait for clubs. Right rooms play in every second
-- ten minutes. The top room opens on Sunday evening.
local function stageOf(room)
  if room[1] == TOP then return weekday() == 7 and hasStruck("20:00") and FILLING or CLOSED end
  return room[2] == 1 and math.floor(now() / 600) % 2 == 0 and PLAYING or FILLING
end

local function sidesOf(house)
  local first = 8 * (house - FIRST_HOUSE) + 1
  local sides = range(first, first + PLACES - 1)
  if theClub().fuzion.house == house then sides[4] = play.OWN end
  return sides
end

-- Returns the seconds left of the present step, or nil if the room is over. The other matches of a stage continue when
-- the player returns from his own.
local function advance(own)
  local waits = false
  if STEPS[own.step][2] == 1 and STEPS[own.step][1] > 1 then
    waits = own.watched < STEPS[own.step][1] or own.asked < ASKED_WHILE_OTHERS_PLAY
    if own.watched == STEPS[own.step][1] then own.asked = own.asked + 1 end
  end
  if now() - own.since >= STEPS[own.step][3] and not waits then own.step, own.since = own.step + 1, now() end
  if STEPS[own.step] then return math.max(0, STEPS[own.step][3] - (now() - own.since)) end
  own.house, own.ready = 0, now() + RESTS
end

local function entrant(side)
  local team, channel, sid = play.team(side), server(side)
  return {sid = sid, channel = channel, teamName = team.teamName, icon = 30004 + side % 20, uid = team.uid}
end

local STAGE = 30  -- seconds, from one stage to the next

-- Returns both halves and the final after a number of stages. Also returns the club's match in the running stage.
local function bracket(house, played, inspired)
  local sides, pairs_ = sidesOf(house), {}
  local ties = play.bracket(sides, played, {favourite = play.OWN, more = function(home, away)
    pairs_[#pairs_ + 1] = {home or -1, away or -1}
    return {}
  end})
  local ownMatch = 0
  local function form(place)
    local tie, stage = ties["matchvo" .. place], place <= 4 and 1 or place <= 6 and 2 or 3
    local begins = now() + STAGE * (stage - played - 1)
    local match = {time = date(begins, "%H:%M"), timeWeek = clock(begins).wday, matchId = tie.matchId, matchDate = date(begins, "%m-%d"), cheerStatus = 0,
                   homeCheerValue = "0", visitingCheerValue = "0", europeGroup = place, europeLevel = stage}
    for index, prefix in ipairs{"home", "visiting"} do
      local side = pairs_[place][index]
      local known = side >= 0 and entrant(side) or {sid = 0, channel = 0, teamName = "", icon = 0, uid = "0"}
      match[prefix .. "Name"], match[prefix .. "Score"], match[prefix .. "Uid"] = known.teamName, tie[prefix .. "Score"], known.uid
      match[prefix .. "Sid"], match[prefix .. "Channel"], match[prefix .. "Icon"] = known.sid, known.channel, known.icon
      match[prefix .. "InspireCount"] = side == play.OWN and inspired or side >= 0 and side % 3 or 0
      if side == play.OWN and stage == played + 1 then
        ownMatch = play.match(pairs_[place][1], pairs_[place][2], stage, true, true, play.OWN).matchId
      end
    end
    return match
  end
  return {matchvo1 = form(1), matchvo2 = form(2), matchvo3 = form(5)}, {matchvo1 = form(3), matchvo2 = form(4), matchvo3 = form(6)},
         form(7), ownMatch
end

answer[1493] = function(_, club)
  local own = club.fuzion
  local left = own.house > 0 and advance(own)
  return {remainTime = math.max(0, own.ready - now()), huoli = VITALITY, status = flag(own.house > 0) + 1, startTime = "全天开放",
          houseId = own.house, houseType = own.house > 0 and STEPS[own.step][1] or 0, date = date(now(), "%m-%d"), time = "12:00",
          awardStatus = 1, diamond = 8, bigMatchHouseRespVos = list(ROOMS, function(room, place)
            local inside = own.house == FIRST_HOUSE + place - 1
            local status = inside and (STEPS[own.step][1] == 1 and 1 or STEPS[own.step][1] == 4 and 4 or 2) or stageOf(room)
            return {houseId = FIRST_HOUSE + place - 1, type = room[1], status = status, remainTime = left or 0, userStatus = flag(inside),
                    propId = room[3], propNum = room[4], propType = 3, right = room[2], count = math.min(PLACES - 1, 3 + place), openTime = "周日 20:00"}
          end)}
end

answer[1426] = function(asked, club)
  local own, room = club.fuzion, ROOMS[asked.houseId - FIRST_HOUSE + 1] or refuse("没有这个房间")
  if own.house > 0 then refuse("你已经报名了其他房间") end
  if stageOf(room) == CLOSED then refuse("房间尚未开放") end
  if own.ready > now() then refuse("还不能报名") end
  if club.tili < VITALITY then refuse("体力不足") end
  if room[4] > 0 then spend{[room[3]] = room[4]} end
  spend{[TILI] = VITALITY}
  merge(own, {house = asked.houseId, step = 1, since = now(), watched = 0, asked = 0, free = FREE, inspired = {}})
  return {remainTime = STEPS[1][3], propId = room[3], propNum = ({[COIN] = club.coin, [DIAMOND] = club.diamond, [760] = club.euroScore})[room[3]],
          tili = club.tili}
end

answer[1429] = function(_, club)
  local own = club.fuzion
  spend{[DIAMOND] = 8 * math.ceil(math.max(0, own.ready - now()) / 600)}
  own.ready = 0
  return {diamond = club.diamond}
end

-- A room in which the club doesn't play always waits for its semi-finals.
answer[1494] = function(asked, club)
  local own, left = club.fuzion, 30
  local inside = own.house == asked.houseId
  if inside then left = advance(own) end
  if not left then refuse("房间的比赛已经结束", ROOM_IS_OVER) end
  local step = inside and STEPS[own.step] or STEPS[6]
  local houseType, status = step[1], step[2]
  local played = houseType == 1 and 0 or houseType - 2 + flag(status == 2)
  local upper, lower, last, match = bracket(asked.houseId, played, #own.inspired)
  local sides = sidesOf(asked.houseId)
  local arrived = own.step > 1 and PLACES or math.min(PLACES, 4 + math.floor((now() - own.since) / 3))
  if status ~= 1 or houseType == 1 or own.watched >= houseType then match = 0 end
  return {matchType = 1, matchGroup = math.max(0, houseType - 1), nextMatchGroup = ({1, 1, 4, 7})[houseType], houseType = houseType,
          remainTime = left, inspireCount = own.free, inspireDiamond = 0, isHouse = flag(inside), matchGroupStatus = status,
          matchId = inside and match or 0, startTime = "房间满员后开赛", waitList = list(range(1, inside and arrived or PLACES), function(place)
            return entrant(sides[place])
          end), matchvoOne = upper, matchvoTwo = lower, finalMatch = last, nameList = list(own.inspired, function() return entrant(play.OWN) end)}
end

answer[1432] = function(asked, club)
  local house = ask(1494, asked)
  return {houseType = house.houseType, matchId = house.matchId, remainTime = house.remainTime, matchGroup = house.matchGroup}
end

local BANDS = {{1, 1}, {2, 2}, {3, 4}, {5, 8}, {9, 16}, {17, 32}, {33, 64}}

local function awards(worth)
  return list(BANDS, function(band, place)
    local share = worth * (#BANDS + 1 - place)
    return {topRank = band[1], lastRank = band[2], propList = goods{{id = DIAMOND, num = share}, {id = COIN, num = 1000 * share},
            {id = 717, num = share}, {id = BADGE, num = share}}}
  end)
end

mails.prize(1427, "融合赛")

-- Notes that the club has watched its match of this stage.
extend(1410, function(_, _, club)
  local own = club.fuzion
  if own.house == 0 or STEPS[own.step][2] ~= 1 or STEPS[own.step][1] == 1 or own.watched >= STEPS[own.step][1] then return end
  own.watched, own.asked = STEPS[own.step][1], 0
  if own.watched < 4 then return end
  own.points = own.points + CHAMPION_POINTS
  mails.send(club, 1427, awards(WORTHS[ROOMS[own.house - FIRST_HOUSE + 1][1]])[1].propList)
end)

-- Inspiring never costs anything, since the club wins all its matches. So the last free time is never used up.
answer[1431] = function(_, club)
  local own = club.fuzion
  own.free = math.max(1, own.free - 1)
  own.inspired[#own.inspired + 1] = 1
  return {diamond = club.diamond, count = own.free}
end

-- ---- ranks and awards

answer[1430] = function(_, club)
  local channel, sid = server(play.OWN)
  local rows = list(range(1, 30), function(n)
    local team = rival(n)
    return {sid = team.sid, channel = team.channel, uid = team.uid, teamName = team.teamName, score = 630 - 20 * n}
  end)
  local own = {sid = sid, channel = channel, uid = club.uid, teamName = club.teamName, score = club.fuzion.points, rank = 0}
  if own.score > 30 then rows[#rows] = own end
  table.sort(rows, function(a, b) return a.score > b.score end)
  for rank, row in ipairs(rows) do row.rank = rank end
  return {myRank = copy(own), rankList = rows}
end

answer[1427] = function()
  local all = list(WORTHS, awards)
  return {meleeAwardList = all[1], fightAwardList = all[2], beyondAwardList = all[3], topAwardList = all[4]}
end
