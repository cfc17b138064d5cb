local SKINS = {"经典主场", "冬日球场", "庆典之夜"}

function start.setting() return {questions = {}} end

local function skins(club)
  return {newSkinType = club.homeSkin or 1,
          skinList = list(SKINS, function(name, type) return {type = type, skinStatus = 1, name = name} end)}
end

answer[1226] = function(_, club)
  local email = club.setting.email
  return merge(skins(club), {emailStatus = email and 2 or 1, email = email or "", official = 1, awardStatus = flag(email),
                             customerUrl = address() .. "static/service", realNameStatus = 1})
end

answer[1562] = function(asked, club)
  if not SKINS[asked.type] then refuse("没有这款皮肤") end
  club.homeSkin = asked.type
  return skins(club)
end

-- Any six digits are accepted as the code.
answer[1227] = function(asked, club)
  if not tostring(asked.email):match("^.+@.+%..+$") then refuse("邮箱地址不正确") end
  club.setting.unconfirmed = asked.email
  return {status = 1}
end

answer[1228] = function(asked, club)
  if not club.setting.unconfirmed or not tostring(asked.emailCode):match("^%d%d%d%d%d%d$") then refuse("验证码不正确") end
  club.setting.email = club.setting.unconfirmed
  return {email = club.setting.email}
end

answer[1345] = {status = 1}

answer[2193] = function(_, club)
  if club.setting.certifyAward then refuse("奖励已经领取") end
  club.setting.certifyAward = true
  local awards = gain{[DIAMOND] = 100, [701] = 5}
  return {awardList = awards, diamond = club.diamond}
end

answer[1570] = function(asked, club)
  table.insert(club.setting.questions, {type = asked.type, question = tostring(asked.question), updateTime = date(now())})
  table.insert(club.setting.questions, {type = 0, question = "您的问题已经收到，我们会尽快处理。", updateTime = date(now())})
  return {status = 1}
end

answer[1571] = function(_, club) return {list = club.setting.questions} end
