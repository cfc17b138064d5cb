-- What a club has done, for all that counts it: the tasks of the day, the activities' missions.

function start.deeds() return {} end

-- A deed is "career", "recruit", "training", "equipment" or "purchase" by its times, "paid" by its diamonds, or an item
-- by the number that was spent.
function did(deed, times)
  local deeds = theClub().deeds
  deeds[deed] = (deeds[deed] or 0) + times
end

-- A newcomer begins at nothing; the others have done it so many times "before".
function timesDone(deed, before)
  return by{newcomer = 0, manager = before or 0} + (deed and theClub().deeds[deed] or 0)
end
