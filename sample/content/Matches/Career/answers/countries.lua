-- The club career: the countries of the world map and their stages.
local DROP = {id = 701, num = 1}

function start.countries(club)
  if club.account == "newcomer" then return {furthest = 899, stars = {}} end
  return {furthest = 904, stars = {[90401] = 3, [90402] = 2}}
end

answer[1048] = function(_, club) return {categoryId = club.countries.furthest} end

answer[1013] = function(asked, club)
  local results = {}
  for _, stage in ipairs(rows("common_pve_match", {category_id = asked.category})) do
    local stars = club.countries.stars[stage.id] or asked.category < club.countries.furthest and 3
    if stars then
      results[#results + 1] = {matchCategory = asked.category, matchId = stage.id, matchStar = stars, matchCount = 0}
    end
  end
  return {mark = 0, teamPveMatchList = results}
end

local function play(asked, club)
  local stage = row("common_pve_match", {id = asked.matchId}) or refuse("没有这场比赛")
  spend{[TILI] = stage.match_tili}
  local coin, experience = matchPay(3000), matchPay(120)
  gain{[COIN] = coin, [DROP.id] = DROP.num}
  gainExperience(experience)
  return stage, {teaminfo = {tili = club.tili, coin = club.coin, experience = club.experience, level = club.level},
                 coin = coin, experience = experience, bossStatus = 0, cardList = {},
                 dropOutList = {{id = DROP.id, num = DROP.num, type = 3, level = 0}}}
end

answer[1014] = function(asked, club)
  local stage, pay = play(asked, club)
  local data, own = match(eleven(club), computerEleven(stage.id)), club.countries
  own.stars[stage.id] = math.max(own.stars[stage.id] or 0, data.matchLog.star)
  if stage.boss_status == 1 and row("common_pve_category", {id = stage.category_id + 1}) then
    own.furthest = math.max(own.furthest, stage.category_id + 1)
  end
  return merge(data, pay)
end

answer[1049] = function(asked, club) return merge(select(2, play(asked, club)), {atkScore = 3, defScore = 0}) end
