function start.infirmary() return {level = by{newcomer = 0, manager = 3, veteran = 5}} end

-- The packs that wait to be collected from the grounds.
function start.readyPacks() return {num = by{newcomer = 0, manager = 0, veteran = 3}} end

answer[1236] = function(_, club)
  local num = club.readyPacks.num
  club.readyPacks.num = 0
  gain{[735] = num}
  return {addNum = num}
end
