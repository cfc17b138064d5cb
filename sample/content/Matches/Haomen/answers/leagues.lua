-- The older form of the matches against elite clubs; day.lua has the present one. The club beats the teams of one
-- league, and can then win the player who is shown there.
local PRICE = 20

function start.haomenLeague() return {id = 1, stars = {}} end

local function featured(league) return rival(league).playerId end
local function stages(own) return rows("common_rich_family_pve", {league_id = own.id}) end

local function progress(own)
  local states, won = {}, 0
  for n, stage in ipairs(stages(own)) do
    local stars = own.stars[stage.id] or 0
    won = won + flag(stars > 0)
    states[n] = {matchId = stage.id, star = stars, matchStatus = flag(stars == 0), diamond = stars > 0 and PRICE or 0}
  end
  return {pveMatchList = won > 0 and states or {states[1]}, playerProp = math.floor(100 * won / #states)}
end

answer[1095] = function(_, club)
  return merge(progress(club.haomenLeague), {
    leagueMatchStatus = 0, newLeagueId = club.haomenLeague.id,
    leagueMatchList = list(range(1, 6), function(id) return {leagueId = id, playerId = featured(id)} end),
  })
end

answer[1098] = function(asked, club)
  if not row("common_rich_family_pve", {league_id = asked.leagueId}) then refuse("没有这个联赛") end
  club.haomenLeague.id = asked.leagueId
  return progress(club.haomenLeague)
end

answer[1096] = function(asked, club)
  local own, stage = club.haomenLeague, row("common_rich_family_pve", {id = asked.matchId}) or refuse("没有这场比赛")
  if own.stars[stage.id] then spend{[DIAMOND] = PRICE} end
  local played = match(eleven(club), computerEleven(stage.id))
  if played.matchLog.atkScore > played.matchLog.defScore then own.stars[stage.id] = played.matchLog.star end
  local coin, experience = matchPay(3000), matchPay(120)
  gain{[COIN] = coin}
  gainExperience(experience)
  return merge(merge(played, progress(own)), {
    newDiamond = club.diamond, coin = coin, experience = experience, bossStatus = 0,
    teaminfo = {tili = club.tili, coin = tostring(club.coin), experience = tostring(club.experience), level = club.level},
  })
end

answer[1097] = function(_, club)
  local own = club.haomenLeague
  addCard(featured(own.id))
  own.stars = {}
  return {playerList = list(range(0, 3), function(n) return {playerId = featured(own.id + n), status = flag(n == 0)} end)}
end
