-- Counts what a club has done today and this week, for daily tasks and the missions of activities.

-- What the manager and the veteran have done on their first day before the player comes. They have also logged in on
-- another day of the week, and have bought and spent something.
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

-- Adds an effect to a deed, wherever it is done: after("paid", function(diamonds, club) gain{[717] = diamonds} end)
function after(deed, act)
  brings[deed] = brings[deed] or {}
  table.insert(brings[deed], act)
end

-- Counts a deed. For "career", "threeStars", "ranking", "peak", "cheer", "recruit", "training", "trial", "preTrain",
-- "shooting", "equipment", "purchase", "anchorGift" and "puzzle", "times" is how often it was done; for "login" the
-- number of days; for "paid" the number of diamonds. A deed can also be an item, with the number that was spent.
function did(deed, times)
  for _, deeds in ipairs{theClub().deeds, theClub().deedsToday} do deeds[deed] = (deeds[deed] or 0) + times end
  for _, act in ipairs(brings[deed] or {}) do act(times, theClub()) end
end

function timesDone(deed) return theClub().deeds[deed] or 0 end
function timesDoneToday(deed) return theClub().deedsToday[deed] or 0 end
