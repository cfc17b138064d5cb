-- The update service and the account server. Every login leads to the same player.
local native, clubs = require "native", require "club/clubs"

local UID = 100234
local SERVERS = {"星河", "赤岭", "云顶", "港湾", "雷鸣", "银杉", "北岸", "玄岩", "绿洲", "风车", "曙光", "远山", "晨雾", "碧潮"}
local BUSY, NEW, STATES = 1, 2, {"火爆", "新服"}  -- the login screen knows only these states

local function version(package)
  return {version = native.read(native.world .. "/serve/" .. package .. "/android/version")}
end

answer.getResourceVer = function() return version("kq/db") end
answer.getEngineVer = function() return version("app/kq/lua") end

answer.getServerList = function()
  local data = {serverList = list(SERVERS, function(name, number)
    local flag = number == clubs.RECOMMENDED and NEW or BUSY
    return {serverNo = number, name = name, desc = STATES[flag], url = ("%ss%d/"):format(address(), number), flag = flag}
  end)}
  for _, service in ipairs{"account", "static", "cos", "dc", "pay"} do
    data[service .. "Url"] = address() .. service .. "/"
  end
  return data
end

answer.getUserCharList = function()
  return bare(list(SERVERS, function(_, number)
    local club = clubs.on(number)
    return club and club.step > 2 and
           {channel = 4, level = club.level, serverNo = number, teamName = club.teamName, uid = UID, vipLevel = club.vip}
  end))
end

local function session(more) return merge({uid = UID, token = "sample-session"}, more) end

for _, name in ipairs{"baiduGetUserInfo", "mzGetUserInfo", "oppoGetSsoid", "qqGetUserInfo", "tongbuGetUserInfo",
                      "vivoGetUserInfoKQ3", "xiaomiGetSession", "hwGetUserInfo"} do
  answer[name] = session{logout = 0}
end
answer.login = session{status = 0, logout = 0}
answer.register = session{status = 0}
answer.kqqqGetUserInfo = session{accountId = "uc-" .. UID, logout = 0}
answer.HWHMSGetAccTokenLoginLCS = session{accStatus = 1, bindingStatus = 0, logout = 0}
answer.qihooGetUserInfo = session{qihooUserId = "3600", name = "星河球迷", nick = "星河球迷", area = "", avatar = "", logout = 0}
answer.getHWAccInfoToken = session{accStatus = 1, bindingStatus = 0}

for _, name in ipairs{"getHWAccInfoBinding", "guestBind", "hwGetAccessToken", "HWgetAccessInfoIsAuth"} do
  answer[name] = {}
end

-- A player can withdraw the request to delete his account.
local ASKS_FOR_DELETION = 1

answer.accountLogout = function(asked, club) club.toBeDeleted = asked.type == ASKS_FOR_DELETION or nil end
answer.ucGetUserInfo = function(_, club) return session{accountId = "uc-" .. UID, logout = flag(club.toBeDeleted)} end
