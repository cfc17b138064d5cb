-- The player career: its chapters, and their matches and sweeps.
local NORMAL, ELITE, FIRST_CHAPTER = 1, 2, 501
local ALL_STARS = 24
local WINS, CLEAR_WIN = {"2:1", "3:1", "3:2", "3:1"}, "3:1"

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

function start.careerResets() return {} end
function daily.career(club) club.careerResets, club.career.played = {}, {} end

-- Returns how often a match can be reset each day: once for each VIP level.
local function resets(club) return club.vip end

-- Returns the results of a chapter's matches, up to the match after the last win, and the sum of their stars.
local function results(club, chapter, type)
  local all, reached, sum = matches(club, chapter, type), 1, 0
  for n, one in ipairs(all) do
    if (club.career.stars[one.match_id] or 0) > 0 then reached = n + 1 end
  end
  return list(range(1, math.min(reached, #all)), function(n)
    local id = all[n].match_id
    sum = sum + (club.career.stars[id] or 0)
    return {matchId = id, star = club.career.stars[id] or 0, count = club.career.played[id] or 0,
            resetCount = club.careerResets[id] or 0, totalResetCount = resets(club)}
  end), sum
end

local function isWon(list) return #list > 0 and list[#list].star > 0 end

local function awardStatus(club, chapter, type, stars)
  return club.career.taken[type][chapter] and 2 or flag(stars >= ALL_STARS)
end

local function chapterState(club, chapter)
  local normal, star = results(club, chapter, NORMAL)
  local elite, eliteStar = results(club, chapter, ELITE)
  local _, nextStar = results(club, chapter + 1, NORMAL)
  return {awardStatus = awardStatus(club, chapter, NORMAL, star),
          eliteAwardStatus = awardStatus(club, chapter, ELITE, eliteStar),
          eliteOpenStatus = flag(club.career.justOpened == chapter), eliteStatus = flag(star >= ALL_STARS),
          nextEliteStatus = flag(isWon(elite) and nextStar >= ALL_STARS), star = star, needStar = ALL_STARS,
          eliteStar = eliteStar, matchList = normal, eliteMatchList = star >= ALL_STARS and elite or {}}
end

answer[1071] = function(_, club)
  local chapters = {}
  for _, known in ipairs(sql("select distinct category_id id from common_player_pve_match order by 1")) do
    local state = chapterState(club, known.id)
    chapters[#chapters + 1] = {id = known.id, star = state.star, needStar = ALL_STARS, eliteStar = state.eliteStar,
                               eliteStatus = state.eliteStatus,
                               diamondCount = flag(state.awardStatus == 1) + flag(state.eliteAwardStatus == 1)}
    if not isWon(state.matchList) then break end
  end
  return {categoryId = chapters[#chapters].id, categoryList = chapters}
end

-- The home screen shows the last normal and the last elite match that were reached.
extend(1627, function(data, _, club)
  data.pveMatchEliteId = 0
  local eliteGoesOn = true
  for _, known in ipairs(sql("select distinct category_id id from common_player_pve_match order by 1")) do
    local state = chapterState(club, known.id)
    local normal, elite = state.matchList, state.eliteMatchList
    if #normal > 0 then data.pveMatchPlainId = normal[#normal].matchId end
    if eliteGoesOn and #elite > 0 then data.pveMatchEliteId, eliteGoesOn = elite[#elite].matchId, isWon(elite) end
    if not isWon(normal) then break end
  end
end)

answer[1072] = function(asked, club)
  local state = chapterState(club, asked.categoryId)
  club.career.justOpened = nil
  return state
end

answer[1074] = function(asked, club)
  local count = (club.careerResets[asked.matchId] or 0) + 1
  if count > resets(club) then refuse("今日重置次数已用完") end
  spend{[DIAMOND] = row("common_player_pve_match_reset_count", {count = count}).diamond}
  club.careerResets[asked.matchId], club.career.played[asked.matchId] = count, nil
  return {diamond = club.diamond}
end

answer[1076] = function(asked, club)
  local _, stars = results(club, asked.categoryId, asked.type)
  if awardStatus(club, asked.categoryId, asked.type, stars) ~= 1 then refuse("没有可领取的奖励") end
  club.career.taken[asked.type][asked.categoryId] = true
  gain{[DIAMOND] = row("common_player_pve_category", {category_id = asked.categoryId}).diamond}
  return {diamond = club.diamond}
end

local function matchOf(asked, club)
  return row("common_player_pve_match", {club = club.club, match_id = asked.matchId}) or refuse("没有这场比赛")
end

-- Plays a match a number of times: takes the stamina, and gives coins and experience. A newcomer rises by a level with
-- each match, up to the highest level.
local function play(club, known, times)
  local above = by{newcomer = sql(("select * from common_user_level where level between %d and %d order by level desc")
    :format(club.level + 1, club.level + times))[1]}
  local experience = above and tonumber(above.experience_str) - club.experience or matchPay(420) * times * (club.packages.expCardsEnd > now() and 2 or 1)
  local coin = matchPay(by{newcomer = 2000 + 150 * club.level, manager = 8600}) * times * weekendTimes()
  spend{[TILI] = known.match_tili * times}
  gain{[COIN] = coin}
  gainExperience(experience)
  did("career", times)
  club.career.played[known.match_id] = (club.career.played[known.match_id] or 0) + times
  return experience, coin,
         {tili = club.tili, coin = tostring(club.coin), experience = tostring(club.experience), level = club.level}
end

-- Gives the goods that are named in the match's row.
local function loot(known)
  local found = drops(gain{[known.prop_id1] = 3})
  if known.prop_type2 == EQUIPMENT then
    local piece = addEquipment(known.prop_id2)
    table.insert(found, {i = tostring(piece.id), p = piece.equipmentId, n = 1, t = EQUIPMENT, l = piece.level})
  else
    table.insert(found, drops(gain{[known.prop_id2] = 1})[1])
  end
  return found
end

-- Returns four cards to draw from. Whichever one the player turns over, he wins the first.
local function bossCards()
  local players = sql("select player_id, star from common_player_data where star between 3 and 5 and honor_status = 0")
  return list(range(1, 4), function(place)
    local player = players[math.random(#players)]
    return {type = math.min(place, 2), playerId = player.player_id, star = player.star, level = 1}
  end)
end

-- A lost match costs no attempt and brings no goods; a beaten boss leaves a card to draw.
local function playOnce(club, known, won)
  local experience, coin, team = play(club, known, 1)
  local boss = won and known.boss_status > 0
  if not won then club.career.played[known.match_id] = club.career.played[known.match_id] - 1 end
  local cards = boss and bossCards() or {}
  if boss then addCard(cards[1].playerId) end
  return {teaminfo = team, experience = experience, coin = coin, bossStatus = flag(boss), activityNum = 0,
          dropOutList = won and loot(known) or {}, cardList = cards}
end

-- An opponent who was beaten before is beaten clearly. A newcomer wins the whole first chapter; later, strength decides.
answer[1073] = function(asked, club)
  local known = matchOf(asked, club)
  local isKnown = (club.career.stars[known.match_id] or 0) > 0
  local isFirst = known.category_id == FIRST_CHAPTER and known.type == NORMAL
  local score = isKnown and CLEAR_WIN or isFirst and by{newcomer = WINS[(club.level - 1) % #WINS + 1]}
  local data = match(eleven(club), computerEleven(known.match_player), score)
  club.career.stars[known.match_id] = math.max(club.career.stars[known.match_id] or 0, data.matchLog.star)
  if known.type == NORMAL and select(2, results(club, known.category_id, NORMAL)) >= ALL_STARS then
    club.career.justOpened = known.category_id
  end
  if data.matchLog.star == 3 then did("threeStars", 1) end
  require("Tutorial").done(club, "match")
  local won = data.matchLog.atkScore >= data.matchLog.defScore
  return merge(data, playOnce(club, known, won), {scoutMallStatus = 0})
end

answer[1075] = function(asked, club) return merge(playOnce(club, matchOf(asked, club), true), {atkScore = 3, defScore = 1}) end

answer[1683] = function(asked, club)
  local known = matchOf(asked, club)
  local experience, coin, team = play(club, known, asked.count)
  return merge(team, {matchCount = asked.count, addCoin = coin, addExperience = experience, activityNum = 0,
                      scoutMallStatus = 0,
                      awardList = list(range(1, asked.count), function() return {dropOutList = loot(known)} end)})
end

-- Returns the last chapter in which the club has a match with three stars, which can therefore be swept. Without such a
-- match this is the first chapter for normal matches, and 0 for elite ones, which aren't open yet.
local function lastChapter(club, type)
  local last = type == NORMAL and 501 or 0
  for _, known in ipairs(rows("common_player_pve_match", {club = club.club, type = type})) do
    if club.career.stars[known.match_id] == 3 then last = math.max(last, known.category_id) end
  end
  return last
end

return {resets = resets, lastChapter = lastChapter}
