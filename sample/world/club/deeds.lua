-- What a club has done this week, for all that counts it: the tasks of the day, the activities' missions.

-- What the others have done on their first day, before the player comes. They have been here on another day of the week, too,
-- and have recharged and spent something.
local FIRST_DAY = {career = 5, ranking = 3, equipment = 3, trial = 2}
function start.deedsToday() return merge({login = 1}, by{newcomer = {}, manager = FIRST_DAY}) end
function start.deeds()
  local before = {login = 2, [TILI] = 60, [COIN] = 386000}
  return by{newcomer = {login = 1}, manager = merge({paid = 1060, [DIAMOND] = 1260}, before, FIRST_DAY),
            veteran = merge({paid = 7200, [DIAMOND] = 12600}, before, FIRST_DAY)}
end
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
-- "equipment", "purchase", "anchorGift" or "puzzle" by its times, "login" by the days, "paid" by its diamonds, or an item by
-- the number that was spent.
function did(deed, times)
  for _, deeds in ipairs{theClub().deeds, theClub().deedsToday} do deeds[deed] = (deeds[deed] or 0) + times end
  for _, act in ipairs(brings[deed] or {}) do act(times, theClub()) end
end

function timesDone(deed) return theClub().deeds[deed] or 0 end
function timesDoneToday(deed) return theClub().deedsToday[deed] or 0 end
