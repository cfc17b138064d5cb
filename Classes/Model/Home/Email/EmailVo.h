#pragma once
#include "Data/Record.h"

struct EmailVo : BaseObject {
  enum Tab { kSystem = 1, kMine, kFriends, kEvents };
  enum Annex { kLetter = 1, kGoods, kReport, kFriendRequest, kFriendMessage, kWelcome, kClanRequest };

  FIELD(std::string, Id)
  FIELD(int, Type)  // a value of Tab
  FIELD(int, MinType)
  FIELD(std::string, FromId)
  FIELD(std::string, ToId)
  FIELD(std::string, FromName)  // in a clan's request: three ratings, joined by "-"
  FIELD(std::string, ToName)
  FIELD(std::string, Title)
  FIELD(int, Annex)
  FIELD(std::string, AddTime)
  FIELD(std::string, Desc)
  FIELD(int, Special)              // in a report: id of its match; below 1: none
  FIELD(int, Ignore, 1)            // 0: the mail is deleted when the whole tab is ignored
  FIELD(long long, RemainingTime)  // server time at which the mail expires; 0: never

  bool hasGoods() const { return mAnnex == kGoods; }
  bool isIgnorable() const { return mIgnore == 0; }
  bool isFromPerson() const { return mAnnex == kFriendRequest || mAnnex == kFriendMessage || mAnnex == kClanRequest; }
};
