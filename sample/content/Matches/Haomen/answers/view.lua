-- The screen that shows another club.
local shown, day = require "Lineup/shown", require "Haomen/day"

local function own(club)
  local saved = shown.saved(club)
  return {icon = club.icon, coachId = shown.headCoach(club), formatId = saved.formatId, jerseysId = saved.jerseysId,
          playerList = saved.playerList},
         {fw = saved.front, mf = saved.mid, df = saved.back}
end

local function view(other)
  local lineup, ratings = (other.account and own or shown.foreign)(other)
  return merge(merge(lineup, ratings), {
    name = other.teamName, vip = other.vip, level = other.level, privilege = 0,
    honorList = {{id = 1, type = 1, minType = 1, status = 1, desc = "联赛冠军"}},
  })
end

-- Rankings and lists of members also have a row with the player's own club.
local function clubOf(uid, club) return tostring(uid) == tostring(club.uid) and club or rival(tostring(uid)) end

answer[1160] = function(_, club) return view(day.opponent(club.haomen)) end
answer[1175] = function(asked, club) return view(clubOf(asked.friendUid, club)) end
answer[1699] = function(asked) return view(rival(asked.positionId % 12 + 1)) end
answer[1734] = function(asked, club) return view(clubOf(asked.corpsUid, club)) end
answer[2028] = function(asked) return view(rival(asked.businessId % 12 + 1)) end
