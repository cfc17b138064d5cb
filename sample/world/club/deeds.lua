-- What a club has done, for all that counts it: the tasks of the day, the activities' missions.

function start.deeds() return {} end
function start.deedsToday() return {isFirst = true} end
function daily.deedsToday(club) club.deedsToday = {} end

-- A deed is "career", "threeStars", "ranking", "peak", "cheer", "recruit", "training", "trial", "equipment" or "purchase"
-- by its times, "paid" by its diamonds, or an item by the number that was spent.
function did(deed, times)
  for _, deeds in ipairs{theClub().deeds, theClub().deedsToday} do deeds[deed] = (deeds[deed] or 0) + times end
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
