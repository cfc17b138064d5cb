-- What a club has done this week, for all that counts it: the tasks of the day, the activities' missions.

-- The others have been here before, and have recharged and spent something.
function start.deeds()
  return by{newcomer = {login = 1}, manager = {login = 2, paid = 1060, [DIAMOND] = 1260}, veteran = {login = 2, paid = 7200, [DIAMOND] = 12600}}
end
function start.deedsToday() return {isFirst = true} end
function daily.deedsToday(club)
  club.deedsToday = {}
  did("login", 1)
end

function weekly.deeds(club) club.deeds = {} end

local brings = {}

-- What a deed brings besides, wherever it is done: after("paid", function(diamonds, club) gain{[717] = diamonds} end)
function after(deed, act)
  brings[deed] = brings[deed] or {}
  table.insert(brings[deed], act)
end

-- A deed is "career", "threeStars", "ranking", "peak", "cheer", "recruit", "training", "trial", "preTrain", "shooting",
-- "equipment" or "purchase" by its times, "login" by the days, "paid" by its diamonds, or an item by the number that was spent.
function did(deed, times)
  for _, deeds in ipairs{theClub().deeds, theClub().deedsToday} do deeds[deed] = (deeds[deed] or 0) + times end
  for _, act in ipairs(brings[deed] or {}) do act(times, theClub()) end
end

-- A newcomer begins at nothing; the others have done it so many times "before".
function timesDone(deed, before)
  return by{newcomer = 0, manager = before or 0} + (deed and theClub().deeds[deed] or 0)
end

-- On their first day the others have done it so many times "before".
function timesDoneToday(deed, before)
  local today = theClub().deedsToday
  return (today[deed] or 0) + (today.isFirst and by{newcomer = 0, manager = before} or 0)
end
