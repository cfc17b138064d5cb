#pragma once
#include "Data/Records/GoodsExVo.h"

struct WorldCupAnchorInfoVo : BaseObject {
  FIELD(int, AnchorId)
  FIELD(int, Level)        // of her pictures
  FIELD(bool, LockStatus)  // the same picture for all
};

// A line of the chat.
struct WorldCupAnchorChatInfoVo : BaseObject {
  static constexpr int kOwn = 1;  // a Type

  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
};

struct WorldCupAnchorRankVo : BaseObject {
  FIELD(int, AnchorId)
  FIELD(int, ChannelId)
  FIELD(int, Sid)
  FIELD(int, Rank)
  FIELD(std::string, Uid)  // "": nobody has this place
  FIELD(int, TeamIcon)
  FIELD(std::string, TeamName)
  FIELD(int, Score)
  Dictionary<GoodsExVo> propDic;
};

// Who has supported an anchor most, at the end.
struct WorldCupAnchorSettleInfoVo : BaseObject {
  FIELD(int, AnchorId)
  FIELD(int, Sid)
  FIELD(int, ChannelId)
  FIELD(std::string, TeamName)
};

struct WorldCupAnchorGiftInfoVo : BaseObject {
  FIELD(int, GiftId)
  FIELD(int, PropId)   // the item that stands for it
  FIELD(int, Price)    // in diamonds; below 1 it is given from what the club has
  FIELD(int, GiftNum)  // of them
};
