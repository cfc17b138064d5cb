-- What repeats itself by the calendar, whatever day the game is played on: rounds, seasons, events, weekends.

local CHINA = 8 * HOUR
local FIRST_DAY = 20516  -- 4 March 2026, by whose state the seasons are told

local function dayNumber() return math.floor((now() + CHINA) / DAY) end

-- 1: Monday ... 7: Sunday
function weekday() return (dayNumber() + 3) % 7 + 1 end
function weekendTimes() return weekday() > 5 and 2 or 1 end  -- what is doubled on Saturdays and Sundays

-- From a day as today() gives it.
function daysSince(before)
  local function noon(text)
    local year, month, day = unpack(numbers(text))
    return os.time{year = year, month = month, day = day, hour = 12}
  end
  return math.floor((noon(today()) - noon(before)) / DAY + 0.5)
end

-- Whether one of the last so many days was that weekday: what a weekday brings, it brings to who comes later, too.
function hasCome(day, days) return (weekday() - day) % 7 < days end

function secondsToMidnight() return DAY - (now() + CHINA) % DAY end

-- To the end of an event that ends with that weekday, and begins anew the next morning.
function secondsLeft(lastWeekday) return (lastWeekday - weekday()) % 7 * DAY + secondsToMidnight() end

-- "3月2日" is so many days ahead, "03-02" with the form "%m-%d".
function dayAhead(days, form)
  local day = date(now() + days * DAY, form or "%m月%d日")
  return form and day or (day:gsub("0(%d[月日])", "%1"))
end

-- "3月2日-3月8日", or from one weekday to another.
function thisWeek(first, last) return dayAhead((first or 1) - weekday()) .. "-" .. dayAhead((last or 7) - weekday()) end

-- "3月1日-3月31日", and the seconds to its end.
function thisMonth()
  local today = clock().day
  local next = clock(now() + (32 - today) * DAY)  -- some day of the next month
  local left = 32 - today - next.day
  return dayAhead(1 - today) .. "-" .. dayAhead(left), left * DAY + secondsToMidnight()
end

-- The number of a season that lasts a week, from that of the first day's.
function weeklySeason(first) return first + math.floor((dayNumber() + 3) / 7) - math.floor((FIRST_DAY + 3) / 7) end

-- The number of a season that lasts a month, from that of March 2026.
function monthlySeason(first)
  local today = clock()
  return first + 12 * (today.year - 2026) + today.month - 3
end

-- To "20:30" today; below 0 once it is over.
function secondsTo(time)
  local hour, minute = unpack(numbers(time))
  return hour * HOUR + minute * 60 - DAY + secondsToMidnight()
end

-- Who asks at the very second may be a moment early.
function hasStruck(time) return secondsTo(time) <= 2 end

-- A season has a round each day, and the next one follows. how: {rounds, season, round, time}, season and round as they
-- were on the first day, and the time at which a round is played. Gives season and round of today, and the rounds played.
function season(how)
  local day = dayNumber() - FIRST_DAY + how.round - 1
  local round = day % how.rounds + 1
  return how.season + math.floor(day / how.rounds), round, round - flag(not hasStruck(how.time))
end
