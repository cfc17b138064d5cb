-- The player career: its chapters, and their matches and sweeps.
local NORMAL, ELITE = 1, 2
local ALL_STARS, CHAPTER_DIAMONDS, RESET_PRICE = 24, 50, 20
local WINS = {"2:1", "3:2"}
local DROPS = {{id = 706, num = 3}, {id = 701, num = 1}}
local CARDS = {
  {type = 1, playerId = 10030203, star = 5, level = 1}, {type = 2, playerId = 10030207, star = 5, level = 1},
  {type = 2, playerId = 10030302, star = 5, level = 1}, {type = 2, playerId = 10030304, star = 5, level = 1},
}

local function matches(club, chapter, type)
  return rows("common_player_pve_match", {club = club.club, category_id = chapter, type = type})
end

function start.career(club)
  local career = {stars = {}, played = {}, taken = {{}, {}}}
  if club.account == "newcomer" then return career end
  for chapter = 501, 506 do
    for n, one in ipairs(matches(club, chapter, NORMAL)) do
      local stars = chapter < 506 and 3 or ({3, 3, 2})[n]
      career.stars[one.match_id], career.played[one.match_id] = stars, stars and n % 3
    end
    for n, one in ipairs(matches(club, chapter, ELITE)) do
      career.stars[one.match_id] = n <= 2 * (505 - chapter) and 3 or nil
    end
    career.taken[NORMAL][chapter] = chapter < 505 or nil
  end
  return career
end

-- The results of a chapter's matches, and the sum of their stars.
local function results(club, chapter, type)
  local sum = 0
  return list(matches(club, chapter, type), function(one)
    local star = club.career.stars[one.match_id] or 0
    sum = sum + star
    return {matchId = one.match_id, star = star, count = club.career.played[one.match_id] or 0, resetCount = 0,
            totalResetCount = 3}
  end), sum
end

local function awardStatus(club, chapter, type, stars)
  return club.career.taken[type][chapter] and 2 or flag(stars >= ALL_STARS)
end

local function chapterState(club, chapter)
  local normal, star = results(club, chapter, NORMAL)
  local elite, eliteStar = results(club, chapter, ELITE)
  local isDone = #normal > 0 and normal[#normal].star > 0
  return {awardStatus = awardStatus(club, chapter, NORMAL, star),
          eliteAwardStatus = awardStatus(club, chapter, ELITE, eliteStar),
          eliteOpenStatus = 0, eliteStatus = flag(isDone), nextEliteStatus = 0, star = star, needStar = ALL_STARS,
          eliteStar = eliteStar, matchList = normal, eliteMatchList = isDone and elite or {}}
end

answer[1071] = function(_, club)
  local chapters = {}
  for _, known in ipairs(sql("select distinct category_id id from common_player_pve_match order by 1")) do
    local state = chapterState(club, known.id)
    chapters[#chapters + 1] = {id = known.id, star = state.star, needStar = ALL_STARS, eliteStar = state.eliteStar,
                               eliteStatus = state.eliteStatus, diamondCount = flag(state.star >= ALL_STARS)}
    if state.eliteStatus == 0 then break end
  end
  return {categoryId = chapters[#chapters].id, categoryList = chapters}
end

answer[1072] = function(asked, club) return chapterState(club, asked.categoryId) end

answer[1074] = function(asked, club)
  spend{[DIAMOND] = RESET_PRICE}
  club.career.played[asked.matchId] = nil
  return {diamond = club.diamond}
end

answer[1076] = function(asked, club)
  club.career.taken[asked.type][asked.categoryId] = true
  gain{[DIAMOND] = CHAPTER_DIAMONDS}
  return {diamond = club.diamond}
end

local function matchOf(asked, club)
  return row("common_player_pve_match", {club = club.club, match_id = asked.matchId}) or refuse("没有这场比赛")
end

-- What playing so many times costs and brings. A newcomer rises by a level with each match.
local function play(club, known, times)
  local above = by{newcomer = row("common_user_level", {level = club.level + 1})}
  local experience = above and tonumber(above.experience_str) - club.experience or 420 * times
  local coin = by{newcomer = 2000, manager = 8600} * times
  spend{[TILI] = known.match_tili * times}
  gain{[COIN] = coin}
  gainExperience(experience)
  club.career.played[known.match_id] = (club.career.played[known.match_id] or 0) + times
  return experience, coin,
         {tili = club.tili, coin = tostring(club.coin), experience = tostring(club.experience), level = club.level}
end

local function loot() return drops(gain(by{newcomer = DROPS[2], manager = DROPS})) end

local function playOnce(club, known)
  local experience, coin, team = play(club, known, 1)
  local cards = by{newcomer = {}, manager = CARDS}
  if cards[1] then addCard(cards[1].playerId) end
  return {teaminfo = team, experience = experience, coin = coin, bossStatus = 0, activityNum = 0, dropOutList = loot(),
          cardList = cards}
end

answer[1073] = function(asked, club)
  local known = matchOf(asked, club)
  local data = match(eleven(club), computerEleven(known.match_player), by{newcomer = WINS[(club.level - 1) % #WINS + 1]})
  club.career.stars[known.match_id] = math.max(club.career.stars[known.match_id] or 0, data.matchLog.star)
  require("Tutorial").done(club, "match")
  return merge(data, playOnce(club, known), {scoutMallStatus = 0})
end

answer[1075] = function(asked, club) return merge(playOnce(club, matchOf(asked, club)), {atkScore = 3, defScore = 1}) end

answer[1683] = function(asked, club)
  local experience, coin, team = play(club, matchOf(asked, club), asked.count)
  return merge(team, {matchCount = asked.count, addCoin = coin, addExperience = experience, activityNum = 0,
                      scoutMallStatus = 0,
                      awardList = list(range(1, asked.count), function() return {dropOutList = loot()} end)})
end
