/*
 * Keeps one separate record of texts and numbers for each store channel, with no shared base
 * beyond BaseObject. The account id has another name from record to record, such as Uid, Ssoid or
 * OpenId, so code written for one channel doesn't fit another.
 */
#pragma once
#include "Data/Record.h"

// Data about the player from the SDKs of the store channels. It is kept only until the game ends.
struct HwLoginVo : BaseObject {
  FIELD(std::string, Username)
  FIELD(std::string, UserId)
  FIELD(std::string, GameAuthSign)
  FIELD(std::string, HwTs)
  FIELD(std::string, UserLevel)
  FIELD(std::string, OpenIdSign)
  FIELD(std::string, OpenId)
  FIELD(int, AccStatus)
  FIELD(int, BindingStatus)
};
struct MiLoginVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, Session)
};
struct BaiduLoginVo : BaseObject {
  FIELD(std::string, Uid)
  FIELD(std::string, Token)
  FIELD(std::string, VerCode)
};
struct KekeLoginVo : BaseObject {
  FIELD(std::string, Token)
  FIELD(std::string, Ssoid)
};
struct VivoLoginVo : BaseObject {
  FIELD(std::string, Name)
  FIELD(std::string, OpenId)
  FIELD(std::string, AuthToken)
};
struct MeizuLoginVo : BaseObject {
  FIELD(std::string, SessionId)
  FIELD(std::string, Uid)
};
// Platform and YsdkEnv are texts here but numbers in TencentInfoVo, so copying them across needs a
// conversion.
struct TencentLoginVo : BaseObject {
  FIELD(std::string, OpenId)
  FIELD(std::string, AccessToken)
  FIELD(std::string, Platform)
  FIELD(std::string, YsdkEnv, "1")
};
// ZoneId and YsdkEnv start at 1, so 1 doesn't show that they were set.
struct TencentInfoVo : BaseObject {
  FIELD(int, PayMoney)
  FIELD(std::string, OrderId)
  FIELD(std::string, OpenId)
  FIELD(std::string, AccessToken)
  FIELD(std::string, PayToken)
  FIELD(std::string, Pf)
  FIELD(std::string, Pfkey)
  FIELD(int, Platform)
  FIELD(int, ZoneId, 1)
  FIELD(int, YsdkEnv, 1)
};
