-- The training cards that wait to be collected from the grounds.
function start.readyCards() return {num = 0} end

answer[2140] = function(_, club)
  local num = club.readyCards.num
  club.readyCards.num = 0
  gain{[1119] = num}
  return {addNum = num}
end
