#pragma once
#include "Data/Records/GoodsExVo.h"

// What a trial of special training does to one attribute.
struct DevelopVo : BaseObject {
  static constexpr int kRises = 1, kFalls = 2;
  FIELD(int, Type)     // any other: no change
  FIELD(int, AttType)  // 1 to 8: not an attribute kind
  FIELD(int, Num)
};

// What the manager and a player say over a gift.
struct PlayerFetterTalkVo : BaseObject {
  FIELD(int, ManagerTalkId)
  FIELD(std::string, ManagerTalk)
  FIELD(int, PlayerTalkId)  // goes back with the next gift
  FIELD(std::string, PlayerTalk)
};

// A player's bond after gifts.
struct PlayerFetterGivingGiftVo : BaseObject {
  FIELD(int, AwardStatus)
  FIELD(int, Level)
  FIELD(int, Exp)
  FIELD(int, PropTodayNum)  // of a single kind of gift: given today, and left
  FIELD(int, PropNum)
  FIELD(int, Zhanli)
  Dictionary<GoodsExVo> propDic;           // what he gives in return
  Dictionary<PlayerFetterTalkVo> talkDic;  // at most one, under 0
};
