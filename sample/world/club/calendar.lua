-- Things that depend on the calendar, such as rounds, seasons, events and weekends. They work on any day on which the
-- game is played.

local CHINA = 8 * HOUR
local FIRST_DAY = 20516  -- 4 March 2026; the starting numbers of seasons refer to this day

local function dayNumber() return math.floor((now() + CHINA) / DAY) end

-- Returns 1 for Monday to 7 for Sunday.
function weekday() return (dayNumber() + 3) % 7 + 1 end
function weekendTimes() return weekday() > 5 and 2 or 1 end  -- factor for rewards that are doubled at weekends

-- "before" has the form of today().
function daysSince(before)
  local function noon(text)
    local year, month, day = unpack(numbers(text))
    return os.time{year = year, month = month, day = day, hour = 12}
  end
  return math.floor((noon(today()) - noon(before)) / DAY + 0.5)
end

-- Returns whether this weekday was among the last "days" days, today included. So players who come later still get what
-- it has brought.
function hasCome(day, days) return (weekday() - day) % 7 < days end

function secondsToMidnight() return DAY - (now() + CHINA) % DAY end

-- Returns the time to the end of an event that ends with this weekday and begins again the next morning.
function secondsLeft(lastWeekday) return (lastWeekday - weekday()) % 7 * DAY + secondsToMidnight() end

-- Returns the date after this number of days: "3月2日", or "03-02" with the form "%m-%d".
function dayAhead(days, form)
  local day = date(now() + days * DAY, form or "%m月%d日")
  return form and day or (day:gsub("0(%d[月日])", "%1"))
end

-- Returns the dates of this week, "3月2日-3月8日", or those from one weekday to another.
function thisWeek(first, last) return dayAhead((first or 1) - weekday()) .. "-" .. dayAhead((last or 7) - weekday()) end

-- Returns the dates of this month, "3月1日-3月31日", and the seconds until it ends.
function thisMonth()
  local today = clock().day
  local next = clock(now() + (32 - today) * DAY)  -- a day in the next month
  local left = 32 - today - next.day
  return dayAhead(1 - today) .. "-" .. dayAhead(left), left * DAY + secondsToMidnight()
end

-- Returns the number of a season that lasts a week. "first" is its number on 4 March 2026.
function weeklySeason(first) return first + math.floor((dayNumber() + 3) / 7) - math.floor((FIRST_DAY + 3) / 7) end

-- Returns the number of a season that lasts a month. "first" is its number in March 2026.
function monthlySeason(first)
  local today = clock()
  return first + 12 * (today.year - 2026) + today.month - 3
end

-- Returns the seconds to a time such as "20:30" today; negative if it is over.
function secondsTo(time)
  local hour, minute = unpack(numbers(time))
  return hour * HOUR + minute * 60 - DAY + secondsToMidnight()
end

-- Returns whether the time has come. Two seconds early count, too, since requests that are sent at that time may arrive
-- early.
function hasStruck(time) return secondsTo(time) <= 2 end

-- For seasons with a round each day. how: {rounds, season, round, time}; season and round are those of 4 March 2026,
-- and the round is played at "time". Returns today's season and round, and the number of rounds that were played.
function season(how)
  local day = dayNumber() - FIRST_DAY + how.round - 1
  local round = day % how.rounds + 1
  return how.season + math.floor(day / how.rounds), round, round - flag(not hasStruck(how.time))
end
