#pragma once
#include <vector>

#include "Net/BaseModel.h"

// The words that a club has. The screens that show and trade them share one list.
struct WordList : Object {
  static constexpr int kAnyWord = 1501;  // stands for whichever the player likes, and is never traded
  std::vector<Ref<GoodsExVo>> words;
  std::vector<Ref<GoodsExVo>> tradable() const;  // of which the club has any
  int countOf(int id) const;
  void change(int id, int count);  // one that the club did not have yet is added
};

struct AsianCupBusMissionVo : BaseObject {
  FIELD(std::string, Desc)
  FIELD(int, CurNum)  // of MaxNum
  FIELD(int, MaxNum)
  FIELD(int, MissionId)
  FIELD(int, Status)  // 0: it can be acted on
  FIELD(int, Type)
  FIELD(int, RemainNum)  // how often its goods can still be had
  Dictionary<GoodsExVo> propDic;
};

// A word that another club offers for one of the player's.
struct AsianCupBusExchangeVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, PublishUid)
  FIELD(int, Icon)
  FIELD(std::string, TeamName)
  FIELD(int, DebrisId)        // what he gets
  FIELD(int, FriendDebrisId)  // what he gives
  FIELD(int, AddTime)
};

// An offer of the player's own.
struct AsianCupBusRecycleVo : BaseObject {
  static constexpr int kTaken = 1;
  FIELD(int, ChangeId)
  FIELD(int, GetPropId)
  FIELD(int, GivePropId)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)  // who has taken it
  FIELD(int, Icon)
  FIELD(int, ChangeStatus)
  bool isTaken() const { return getChangeStatus() == kTaken; }
};

// The state of an activity that collects words.
struct WordInfoVo : BaseObject {
  FIELD(int, Diamond)
  FIELD(int, CountDown)
  FIELD(std::string, StartTime)  // to be shown as they are
  FIELD(std::string, EndTime)
  FIELD(int, SingleDiamond)  // the price of one drawn word, and of ten
  FIELD(int, TenDiamond)
  FIELD(int, FreeStatus)   // 1: the next one is free
  FIELD(int, AwardStatus)  // 1: an award waits
  std::vector<Ref<GoodsExVo>> wordList;
  std::vector<Ref<AsianCupBusMissionVo>> missionList;
};

// The commands in which two activities have the same requests.
struct WordCommands {
  int enter, offers, take, ownOffers, publish, takeBack;
  const char* progress;  // a mission's member
};
inline constexpr WordCommands kSloganCommands{2047, 2048, 2052, 2051, 2053, 2054, "num"},
    kBusCommands{1985, 1986, 1987, 1988, 1989, 1990, "getNum"};

// Words are won, handed in for goods, and traded with other clubs.
class WordMarketModel : public BaseModel {
 public:
  FIELD(int, RemainNum)  // offers that may still be made, or how often the award can still be had
  Ref<WordInfoVo> info;  // none: the answer does not tell it
  Dictionary<GoodsExVo> propList;
  std::vector<Ref<AsianCupBusExchangeVo>> changeList;
  std::vector<Ref<AsianCupBusRecycleVo>> publishList;

  bool enter(const WordCommands& commands, int activityId, Call<> done);
  bool exchangeInfo(const WordCommands& commands, int activityId, Call<> done);
  bool exchange(const WordCommands& commands, int activityId, int changeId, Call<> done);
  bool recycleInfo(const WordCommands& commands, int activityId, Call<> done);
  bool publishExchange(const WordCommands& commands, int activityId, int wanted, int given, Call<> done);
  bool recycleExchange(const WordCommands& commands, int activityId, int changeId, int changeStatus, Call<> done);

  // ---- the slogan: a mission's award, so many times or for words ("1502-3#1504-1"), and one word or ten drawn
  bool award(int activityId, int missionId, int times, Call<> done);
  bool award2(int activityId, int missionId, const std::string& words, Call<> done);
  bool getCard(int activityId, int type, Call<> done);

  // ---- the bus: a mission's award, and all of one word for goods
  bool award(int activityId, int missionId, Call<> done);
  bool exchangeWorld(int activityId, int wordId, int missionId, Call<> done);

 private:
  void onEnterCb(const Json::Value& data) { readInfo(data); }
  void onAwardCb(const Json::Value& data);
  void onGetCardCb(const Json::Value& data) { parseCommonAward(list(data, "propList"), propList); }
  void onExchangeInfoCb(const Json::Value& data);
  void onRecycleInfoCb(const Json::Value& data);
  void readInfo(const Json::Value& data);

  const char* progress_ = kSloganCommands.progress;
};
