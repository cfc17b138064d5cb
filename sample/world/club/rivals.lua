-- Other clubs for rankings and matches, and the sides of a match.

local CLUBS = {6, 2, 3, 7, 8, 4, 9, 10, 11, 12, 5, 1}
local MANAGERS = {"老木匠", "红土", "高原鹰", "守塔人", "铁骑长", "老船工", "驼铃", "风车手", "火山", "海风", "矿灯", "启明"}
-- After the first twelve, rivals have the players of those clubs, but other names and crests. The names are short
-- enough for the bracket of a cup.
local TOWNS = {"白桦岭", "青石港", "落霞湾", "金沙洲", "望海角", "枫林渡", "苍狼山", "碧波湖", "长风谷", "铜铃镇",
               "雪松堡", "红帆港", "天门关", "翡翠岛", "飞瀑城", "紫荆园", "磐石城", "流萤谷", "白鹭洲", "烈阳城",
               "蓝鲸湾", "古桥镇", "麦浪原", "北境熊", "南屿联", "东篱镇", "西风烈", "鹿鸣坡", "琥珀城", "珊瑚礁",
               "铁砧堡", "月牙泉", "九曲河", "燕归岭", "松涛联", "丹霞山", "临江城", "猎鹰崖", "梧桐巷", "霜叶城",
               "石狮镇", "芦花荡", "奔牛原", "钟楼联", "银鸥岛", "橡树湾", "灯笼街", "冰川谷"}
local FIRST_UID, FIRST_CREST = 100300, 21100

-- How strong the other teams are, compared with those of the manager's account. The rivals become stronger each Monday
-- (Rank/answers.lua), the computer's teams do not.
local function strength() return by{newcomer = 0.1, manager = 1, veteran = 1.8} end
start.rivalStrength = strength

-- Returns the id of a rival's player. The first club's players are those of the sample's own club. So a rival with that
-- club has one player from each of the others.
local function playerOf(club, position) return 10030000 + (club == 1 and position + 1 or club) * 100 + position end

-- Returns rival number "which", from 1, each weaker than the one before, or the rival with that uid:
-- {uid, teamName, nickName, club, icon, level, vip, power, formatId, playerId (its best player), sid, channel}.
function rival(which)
  local n = type(which) == "string" and (tonumber(which:match("%d+$")) or 0) - FIRST_UID or which
  if not n or n < 1 then refuse("没有这支球队") end
  local place, town = (n - 1) % #CLUBS + 1, (n - 1) % (#CLUBS + #TOWNS) + 1 - #CLUBS
  local team = row("common_team_club", {id = CLUBS[place]})
  local isOwn = team.id == theClub().club  -- the player has chosen this club himself, so the rival gets another name
  return {uid = "1-" .. FIRST_UID + n, teamName = TOWNS[town] or isOwn and "晨星竞技" or team.name,
          icon = (TOWNS[town] or isOwn) and FIRST_CREST + town or team.icon,
          nickName = MANAGERS[place], club = team.id, level = math.max(10, 95 - n), vip = (12 - n) % 13,
          power = math.floor(math.max(3000, 36000 - 430 * n) * theClub().rivalStrength),
          formatId = team.format_id, playerId = playerOf(team.id, 10), sid = n % 3 + 1, channel = n % 3 == 2 and 101 or 1}
end

function rivals(howMany) return list(range(1, howMany), function(n) return rival(n) end) end

-- Returns a ranking, the best first, as a list of {team, score}, and the rank of the player's club, or 0 if it has no
-- score. "scores" are those of the rivals, "own" is the club's. "first" is the number of the best rival, usually 1.
function ranking(scores, own, first)
  local places, place = list(scores, function(score, n) return {team = rival(n + (first or 1) - 1), score = score} end), 1
  if own <= 0 then return places, 0 end
  while scores[place] and scores[place] > own do place = place + 1 end
  table.insert(places, place, {team = theClub(), score = own})
  return places, place
end

local function player(playerId, level, star, position, number)
  return {playerId = playerId, level = level, star = star, position = position, number = number or position}
end

-- Returns a rival's player. A newcomer's rivals have players with one or two stars, who get the rest of their stars as
-- the rivals become stronger. A player's level depends on his stars: up to ten levels for each.
local function regular(team, position)
  local known = row("common_player_data", {player_id = playerOf(team.club, position)})
  local star = math.floor(known.star * math.min(1, theClub().rivalStrength) ^ 0.5 + 0.5)
  local level = star * math.min(10, math.ceil(team.level / 5)) - (team.level + 3 * position) % 4
  return player(known.player_id, math.max(1, level), star, position)
end

-- Returns one side of a match, for the club or a rival: {uid, teamName, nickName, icon, formatId, power, bonus,
-- players}. The players are listed by position as {playerId, level, star, position, number}. In this match, the side is
-- stronger by "bonus" percent. "power" is nil for the club: match() then uses its present power.
function eleven(team, bonus)
  local players = {}
  for position = 1, 11 do
    local card = team.account and find(team.cards, {position = position})
    players[position] = card and player(card.playerId, card.level, card.star, position, card.number) or
                        regular(team, position)
  end
  return {uid = team.uid, teamName = team.teamName, nickName = team.nickName, icon = team.icon, formatId = team.formatId,
          power = team.power, bonus = bonus, players = players}
end

-- Returns the side that a row of common_pve_player describes. It has the name of its keeper's club.
function computerEleven(lineupId)
  local lineup = row("common_pve_player", {id = lineupId}) or error("no lineup " .. lineupId)
  local keeper = row("common_player_data", {player_id = lineup.player1})
  return {uid = "0-2", teamName = keeper.club_name, nickName = keeper.club_name, icon = keeper.club,
          formatId = lineup.format_id, power = 14300 * lineup.player_level1 ^ 0.25 * strength(),
          players = list(range(1, 11), function(n)
            return player(lineup["player" .. n], lineup["player_level" .. n], lineup["player_star" .. n], n)
          end)}
end
