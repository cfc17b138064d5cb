-- The news about the club. Most of it is about the buildings, and appears only if the club has an office.
local HEAD = {id = 1001, icon = 1, desc = "<row>【头条】%s的球迷彻夜高唱队歌</row>"}
local NEWS = {
  {id = 1002, icon = 2, desc = "<row>%s的新看台正式启用，首场比赛座无虚席</row>"},
  {id = 1003, icon = 3, desc = "<row>青训学院传来喜讯：两名小将升入%s一线队</row>"},
  {id = 1004, icon = 5, desc = "<row>%s的新赛季球衣开售，球迷商店门前排起长队</row>"},
  {id = 1005, icon = 6, desc = "<row>队医带来好消息：%s的伤员即将复出</row>"},
  {id = 1006, icon = 8, desc = "<row>%s荣誉室举办开放日，功勋球员到场</row>"},
  {id = 7, icon = 4, always = true, desc = "<row>转会窗口即将关闭，%s仍在寻找中锋</row>"},
}
local LIKES = 3

function start.news() return {liked = {}, likesLeft = LIKES} end
daily.news = {likesLeft = LIKES}

local function likes(club, id) return id * 389 % 900 + 60 + flag(club.news.liked[id]) end

local function news(_, club)
  local function form(one)
    return {id = one.id, icon = one.icon, desc = one.desc:format((club.teamName:gsub("[<>&]", ""))),
            likeCount = likes(club, one.id), likeStatus = flag(club.news.liked[one.id])}
  end
  return {headStatus = flag(not club.news.read), headNew = form(HEAD), newList = list(NEWS, function(one)
    return (one.always or club.grounds.office > 0) and form(one)
  end)}
end

answer[1367] = news

answer[1368] = function(asked, club)
  club.news.read = true
  return merge(news(asked, club), {likeCount = club.news.likesLeft})
end

answer[1369] = function(asked, club)
  if club.news.liked[asked.id] or club.news.likesLeft < 1 then refuse("不能再点赞了") end
  club.news.liked[asked.id], club.news.likesLeft = true, club.news.likesLeft - 1
  return {id = asked.id, likeCount = likes(club, asked.id), remainCount = club.news.likesLeft, propList = gain{[COIN] = 2000}}
end
