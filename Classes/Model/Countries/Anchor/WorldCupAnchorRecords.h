#pragma once
#include "Data/Records/GoodsExVo.h"

struct WorldCupAnchorInfoVo : BaseObject {
  FIELD(int, AnchorId)
  FIELD(int, Level)        // level of the anchor's pictures
  FIELD(bool, LockStatus)  // whether all anchors are shown with the same picture
};

// A line of the chat.
struct WorldCupAnchorChatInfoVo : BaseObject {
  static constexpr int kOwn = 1;  // a value of Type: the player's own line

  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
};

struct WorldCupAnchorRankVo : BaseObject {
  FIELD(int, AnchorId)
  FIELD(int, ChannelId)
  FIELD(int, Sid)
  FIELD(int, Rank)
  FIELD(std::string, Uid)  // "": nobody has this rank
  FIELD(int, TeamIcon)
  FIELD(std::string, TeamName)
  FIELD(int, Score)
  Dictionary<GoodsExVo> propDic;
};

// The club that has supported an anchor most, when the event is over.
struct WorldCupAnchorSettleInfoVo : BaseObject {
  FIELD(int, AnchorId)
  FIELD(int, Sid)
  FIELD(int, ChannelId)
  FIELD(std::string, TeamName)
};

struct WorldCupAnchorGiftInfoVo : BaseObject {
  FIELD(int, GiftId)
  FIELD(int, PropId)   // the item that stands for the gift
  FIELD(int, Price)    // in diamonds; below 1: the gift comes from the club's own items
  FIELD(int, GiftNum)  // number of these items that the club has
};
