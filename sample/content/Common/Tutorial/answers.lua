-- The tutorial's steps as the server keeps them.
local tutorial = {}

local STEP_FIRST, STEP_LINED_UP, STEP_LAST = 3, 6, 14
local STEP_AFTER = {lineup = {[STEP_FIRST] = STEP_LINED_UP},
                    match = {[STEP_LINED_UP] = 9, [10] = 13}, training = {[9] = 10}}

-- "what" is "lineup", "match" or "training".
function tutorial.done(club, what) club.step = STEP_AFTER[what][club.step] or club.step end

-- Until the first lineup is saved, the tutorial starts again at each login, with its free draw and its first lineup.
-- Drawn players stay in the club.
function tutorial.beginAgain(club)
  if club.account ~= "newcomer" or club.step ~= STEP_FIRST then return end
  local first = start.cards()
  for id, card in pairs(club.cards) do card.position = first[id] and first[id].position or 0 end
  club.recruit.isFirst, club.recruit.freeAt = true, {}
end

answer[1292] = function(_, club) club.step = STEP_LAST end

return tutorial
