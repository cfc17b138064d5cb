-- Another club to look at.
local shown = require "Lineup/shown"

local function view(other)
  local lineup, ratings = shown.foreign(other)
  return merge(merge(lineup, ratings), {
    name = other.teamName, vip = other.vip, level = other.level, privilege = 0,
    honorList = {{id = 1, type = 1, minType = 1, status = 1, desc = "联赛冠军"}},
  })
end

answer[1160] = function() return view(rival(3)) end
answer[1175] = function(asked) return view(rival(tostring(asked.friendUid))) end
answer[1699] = function(asked) return view(rival(asked.positionId % 12 + 1)) end
answer[1734] = function(asked) return view(rival(tostring(asked.corpsUid))) end
answer[2028] = function(asked) return view(rival(asked.businessId % 12 + 1)) end
