-- The seasons of the league and the cups: the winners of past seasons, and how far the club came. Functions of require
-- "Competition/seasons":
--   seasons.runs("faCup", 10, present)       10 rounds; present() returns the season, its round today and the rounds played
--   seasons.progress("faCup")                the season's number, and the part of it that was played, up to 1
--   seasons.ended("faCup", 13, side, {place = 1, win = 10})   records the winner, and the club's results if it took part
--   seasons.winners("faCup")                 rows for the history, the latest season first
--   seasons.titles(team), seasons.own(club, 13)
--   seasons.hasTreble(club)                  whether the club has won all three competitions in one season
local play = require "Competition/play"
local seasons, running = {}, {}

local KNOWN, PLAYED, WEEKS = 12, 7, 14
local TITLES = {"superLeague", "gradeALeague", "gradeBLeague", "gradeCLeague"}  -- by the league's level
local FIRST, POINTS = {league = 1, faCup = 2, chamCup = 3}, {faCup = 30, chamCup = 39}

function seasons.runs(competition, rounds, present) running[competition] = {rounds = rounds, present = present} end

function seasons.progress(competition)
  local number, _, played = running[competition].present()
  return number, math.min(1, played / running[competition].rounds)
end

-- By competition and season: {side, score, own}. A developed club has played in the last seven seasons, each time
-- better.
function start.seasons()
  local all = {league = {}, faCup = {}, chamCup = {}}
  for ago = 1, by{newcomer = 0, manager = PLAYED} do
    local n, champion = PLAYED + 1 - ago, ago == 1 and play.OWN or nil
    local function add(competition, own) all[competition][seasons.progress(competition) - ago] = {side = champion, own = merge(own, {place = ago})} end
    add("faCup", {win = 11 - ago})
    if n % 2 == 1 then add("chamCup", {win = 14 - ago, draw = flag(ago > 1), fail = flag(ago > 1)}) end
    champion = nil  -- the club is not in the highest league
    add("league", {level = n > 4 and 2 or 3, win = 5 + n, draw = n % 3, fail = WEEKS - 5 - n - n % 3, goals = 8 + n, assists = 3 + math.floor(n / 2)})
  end
  return all
end

function seasons.ended(competition, season, side, own, score)
  theClub().seasons[competition][season] = {side = side, own = own, score = score}
end

local function winner(competition, season)
  local known = theClub().seasons[competition][season] or {}
  return known.side or FIRST[competition] + season * 5 % KNOWN, known.score or POINTS[competition] or 30 + season * 7 % 9
end

function seasons.winners(competition)
  local present = seasons.progress(competition)
  return list(range(1, KNOWN), function(ago)
    local side, score = winner(competition, present - ago)
    local team, _, server = play.team(side), play.server(side)
    return {fall = present - ago, teamName = team.teamName, clubName = team.teamName, clubIcon = team.icon, score = score, serverId = server}
  end)
end

function seasons.own(club, season)
  local own = {}
  for competition, all in pairs(club.seasons) do own[competition] = (all[season] or {}).own end
  return own
end

function seasons.hasTreble(club)
  for season in pairs(club.seasons.league) do
    local first = list(seasons.own(club, season), function(own) return own.place == 1 end)
    if #first == 3 then return true end
  end
  return false
end

-- For rivals, the history has only the titles of the great competitions.
function seasons.titles(team)
  local won = {chamCup = 0, faCup = 0, uefaCup = 0, kuafuCount = require("CrossServer/season").championships(team), superLeague = 0,
               gradeALeague = 0, gradeBLeague = 0, gradeCLeague = 0}
  if not team.account then
    merge(won, {gradeALeague = 4, gradeBLeague = 2, gradeCLeague = 1})
    for competition in pairs(FIRST) do
      local title = competition == "league" and "superLeague" or competition
      for _, row in ipairs(seasons.winners(competition)) do won[title] = won[title] + flag(row.teamName == team.teamName) end
    end
    return won
  end
  for competition, all in pairs(team.seasons) do
    for _, season in pairs(all) do
      local own = season.own or {}
      local title = competition == "league" and TITLES[own.level] or competition
      if own.place == 1 and won[title] then won[title] = won[title] + 1 end
    end
  end
  return won
end

return seasons
