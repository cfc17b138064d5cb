#pragma once
#include "Data/Records/GoodsExVo.h"

// The change that a trial of special training proposes for one attribute.
struct DevelopVo : BaseObject {
  static constexpr int kRises = 1, kFalls = 2;
  FIELD(int, Type)     // kRises or kFalls; other values: no change
  FIELD(int, AttType)  // 1 to 8; a numbering of its own, different from the attribute kinds
  FIELD(int, Num)
};

// What the manager and a player say about a gift.
struct PlayerFetterTalkVo : BaseObject {
  FIELD(int, ManagerTalkId)
  FIELD(std::string, ManagerTalk)
  FIELD(int, PlayerTalkId)  // has to be sent with the next gift
  FIELD(std::string, PlayerTalk)
};

// A player's bond after gifts.
struct PlayerFetterGivingGiftVo : BaseObject {
  FIELD(int, AwardStatus)
  FIELD(int, Level)
  FIELD(int, Exp)
  // Only set after gifts of one kind: how many of them the player has got today, and how many the club has left. After
  // gifts of several kinds, these numbers are in ReinforceModel::fetterGiftDic.
  FIELD(int, PropTodayNum)
  FIELD(int, PropNum)
  FIELD(int, Zhanli)
  Dictionary<GoodsExVo> propDic;           // goods that the player gives in return
  Dictionary<PlayerFetterTalkVo> talkDic;  // at most one entry, with the key 0
};
