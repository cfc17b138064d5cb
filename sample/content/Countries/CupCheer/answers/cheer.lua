-- The cheering for the countries of a cup. club.cheer.euro and club.cheer.stars have the match day of the calendar's
-- first day, the country chosen on each date, the levels of each country, and today's number of whoops.
local finals = require "CupFinals/finals"
local play = require "Competition/play"
local server = require("Nation/cup").server
local mails = require "Email"

local COUNTRIES = {10, 4, 6, 7, 5, 8, 9, 11, 12, 16}
local TIMES = {"18:00", "20:00", "22:00"}
local MOST_WHOOPS, MOST_LEVELS, CLUBS = 5, 5, 8

-- Returns the date under which the country chosen on a past day is stored.
local function key(daysAgo) return date(now() - (daysAgo or 0) * DAY, "%y%m%d") end

local function startOf(day) return {day = day, chosen = {}, levels = by{newcomer = {}, manager = {}, veteran = {["4"] = 2}}, whoops = 0} end

function start.cheer() return {euro = startOf(11), stars = startOf(3)} end
function daily.cheer(club) club.cheer.euro.whoops, club.cheer.stars.whoops = 0, 0 end

local function country(id) return row("common_player_country", {id = id}) end

-- Returns the pairings of a day. The second country of the last pairing is known from the evening before.
local function pairings(day, today, first)
  return list(TIMES, function(time, type)
    local function pick(place) return COUNTRIES[(2 * type + place + 3 * (day - first)) % #COUNTRIES + 1] end
    return {type = type, time = time, pick(-2), (day <= today or type < #TIMES) and pick(-1) or nil}
  end)
end

local function levelOf(own, id) return own.levels[tostring(id)] or 0 end

local function counted(id, chosen) return id and 3000 + 791 * id % 4000 + flag(chosen == id) or 0 end

local function valueOf(own, id, chosen)
  return 10 * counted(id, chosen) + (chosen == id and 500 * levelOf(own, id) + 100 * own.whoops or 0)
end

-- Adds the requests of one cup. "last" is its last match day. "commands" has the numbers of the requests, by name.
return function(name, last, commands)
  local function own() return theClub().cheer[name] end
  local function today() return (select(2, season{rounds = last, season = 1, round = own().day, time = TIMES[#TIMES]})) end
  local function chosenOn(day) return own().chosen[key(today() - day)] end

  -- Returns 1 while a country can be chosen, 2 before the matches, 3 and 4 during them, 5 after them.
  local function phaseOf(day)
    if day ~= today() then return day < today() and 5 or 0 end
    for place = #TIMES, 1, -1 do
      if hasStruck(TIMES[place]) then return 2 + place end
    end
    return chosenOn(day) and 2 or 1
  end
  local function remaining(phase)  -- seconds to the first of TIMES
    return (phase == 1 or phase == 2) and (secondsToMidnight() - 6 * HOUR) % DAY or 0
  end
  local function pairsOf(day) return pairings(day, today(), own().day) end
  local function pairing(asked, day) return pairsOf(day)[asked.type] or refuse("没有这场比赛") end

  local function page(day)
    if day < 1 or day > last then refuse("没有这个比赛日") end
    local phase, chosen = phaseOf(day), chosenOn(day)
    return {isMatchTeam = 0, topStatus = flag(day > 1), lastStatus = flag(day < last), matchDay = day, cheerResp = {
      remainTime = remaining(phase), status = phase, countryId = chosen or 0,
      list = list(pairsOf(day), function(pair)
        local form = {type = pair.type, matchTime = pair.time}
        for place = 1, 2 do
          local id = pair[place]
          merge(form, {["countryId" .. place] = id or 0, ["countryName" .. place] = id and country(id).country_name or "",
                       ["icon" .. place] = id and country(id).icon or 0,
                       ["cheerLevel" .. place] = id and 3 + levelOf(own(), id) or 0,
                       ["count" .. place] = counted(id, chosen)})
        end
        return form
      end)}}
  end

  answer[commands.info] = function() return page(today()) end
  answer[commands.day] = function(asked) return page(asked.matchDay) end

  answer[commands.choose] = function(asked)
    if chosenOn(asked.matchDay) then refuse("今天已经选择过了") end
    if phaseOf(asked.matchDay) ~= 1 then refuse("现在不能选择助威的国家") end
    local pair = pairing(asked, asked.matchDay)
    if asked.countryId ~= pair[1] and asked.countryId ~= pair[2] then refuse("这个国家不在比赛中") end
    own().chosen[key()] = asked.countryId
    return object()
  end

  -- A match between clubs in the form of this cup.
  local function match(form, home, away)
    local result = {time = "20:00", timeWeek = 3, matchDate = date(now(), "%m-%d"), homeUid = form.homeUid,
                    homeName = form.homeName, homeScore = form.homeScore, visitingUid = form.visitingUid,
                    visitingName = form.visitingName, visitingScore = form.visitingScore, matchId = form.matchId}
    for prefix, side in pairs{home = home or -1, visiting = away or -1} do
      local channel, sid = 0, 0
      if side >= 0 then channel, sid = server(side) end
      merge(result, {[prefix .. "Channel"] = channel, [prefix .. "Sid"] = sid, [prefix .. "CountryIcon"] = form[prefix .. "Icon"]})
    end
    return result
  end

  local function bracket(phase)
    local sides = {}
    local ties = play.bracket(range(1, CLUBS), phase == 4 and 1 or phase == 5 and 3 or 0, {more = function(home, away)
      sides[#sides + 1] = {home, away}
      return {}
    end})
    return list(range(1, CLUBS), function(place) return match(ties["matchvo" .. place], unpack(sides[place], 1, 2)) end)
  end

  answer[commands.match] = function(asked)
    local day = asked.matchDay
    local pair, phase, mine = pairing(asked, day), phaseOf(day), chosenOn(day)
    local plays = mine and (mine == pair[1] or mine == pair[2])
    local form = {isMatchTeam = 0, matchTeamName = "", status = phase, remainTime = remaining(phase),
                  countryName = plays and country(mine).country_name or "", nowCheerLevel = plays and levelOf(own(), mine) or 0,
                  nowAddValue = plays and 500 * levelOf(own(), mine) or 0, shoutCount = own().whoops,
                  addValue = 100 * own().whoops, shoutNeedDiamond = 20 * (own().whoops + 1), maxShoutLevel = MOST_WHOOPS,
                  mineMatch = list(range(1, 4), function(place)
                    local home, away = 10 + place, 20 + place
                    return match(play.match(home, away, 1, phase > 2, true), home, away)
                  end), eightMatch = object()}
    for place, one in ipairs(bracket(phase)) do form.eightMatch["matchvo" .. place] = one end
    for place = 1, 2 do
      local id = pair[place]
      merge(form, {["countryName" .. place] = id and country(id).country_name or "待定",
                   ["count" .. place] = counted(id, mine), ["cheerLevel" .. place] = id and 3 + levelOf(own(), id) or 0,
                   ["cheerValue" .. place] = id and valueOf(own(), id, mine) or 0})
    end
    return form
  end

  answer[commands.whoop] = function(_, club)
    if own().whoops >= MOST_WHOOPS then refuse("呐喊次数已经用完") end
    spend{[DIAMOND] = 20 * (own().whoops + 1)}
    own().whoops = own().whoops + 1
    return {shoutCount = own().whoops, addValue = 100 * own().whoops, nextDiamond = 20 * (own().whoops + 1), diamond = club.diamond}
  end

  answer[commands.levels] = function(asked)
    local pair = pairing(asked, today())
    return {isMatchTeam = 0, matchTeamCountryId = 0, list = list({pair[1], pair[2]}, function(id)
      local level = levelOf(own(), id)
      return {countryId = id, countryName = country(id).country_name, level = level, list = list(range(0, MOST_LEVELS), function(n)
        return {level = n, param1 = 500 * n, param2 = 4 * n, needDiamond = 100 * n,
                status = n == level and 1 or n == level + 1 and 2 or n > level and 3 or 0}
      end)}
    end)}
  end

  answer[commands.buy] = function(asked, club)
    local level = levelOf(own(), asked.countryId) + 1
    if level > MOST_LEVELS then refuse("已经是最高等级") end
    spend{[DIAMOND] = 100 * level}
    own().levels[tostring(asked.countryId)] = level
    return {diamond = club.diamond}
  end

  answer[commands.awards] = function() return finals.awards{{1, 1}, {2, 2}, {3, 4}, {5, 8}} end

  -- The next day's mail has the prize for the chosen country. The later in the cup, the better that country's rank.
  mails.season(commands.awards, "助威", 0, function() return daysSince("2026-01-01") end, function(_, day)
    local ago = daysSince("2026-01-01") - day
    local id = own().chosen[key(ago)]
    local left = (last - today() + ago) % last  -- number of match days left
    return id and list(mails.won(ask(commands.awards).awardList, math.min(8, 2 ^ (left + 1))), function(one)
      return merge(one, {num = math.floor(one.num * (100 + 4 * levelOf(own(), id)) / 100)})
    end)
  end)
end
