#pragma once
#include "Data/Record.h"

struct EmailVo : BaseObject {
  enum Tab { kSystem = 1, kMine, kFriends, kEvents };
  enum Annex { kLetter = 1, kGoods, kReport, kFriendRequest, kFriendMessage, kWelcome, kClanRequest };

  FIELD(std::string, Id)
  FIELD(int, Type)  // a Tab
  FIELD(int, MinType)
  FIELD(std::string, FromId)
  FIELD(std::string, ToId)
  FIELD(std::string, FromName)  // of a clan's request: three ratings, joined by "-"
  FIELD(std::string, ToName)
  FIELD(std::string, Title)
  FIELD(int, Annex)
  FIELD(std::string, AddTime)
  FIELD(std::string, Desc)
  FIELD(int, Special)              // of a report: its match; below 1 none
  FIELD(int, Ignore, 1)            // 0: it goes when the whole tab is ignored
  FIELD(long long, RemainingTime)  // when it expires, on the server's clock; 0: never

  bool hasGoods() const { return mAnnex == kGoods; }
  bool isIgnorable() const { return mIgnore == 0; }
};
