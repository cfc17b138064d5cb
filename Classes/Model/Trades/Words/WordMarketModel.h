#pragma once
#include <vector>

#include "Net/BaseModel.h"

// The words that a club has. The screens that show and trade them share one list.
struct WordList : Object {
  static constexpr int kAnyWord = 1501;  // id of a word that can replace any other word, and can't be traded
  std::vector<Ref<GoodsExVo>> words;
  std::vector<Ref<GoodsExVo>> tradable() const;  // words that the club has and can trade
  int countOf(int id) const;
  void change(int id, int count);  // adds a word to the list if the club did not have it yet
};

struct AsianCupBusMissionVo : BaseObject {
  FIELD(std::string, Desc)
  FIELD(int, CurNum)  // progress towards MaxNum
  FIELD(int, MaxNum)
  FIELD(int, MissionId)
  FIELD(int, Status)  // 0: the player can complete or exchange something here
  FIELD(int, Type)
  FIELD(int, RemainNum)  // how often the mission's goods can still be had
  Dictionary<GoodsExVo> propDic;
};

// Another club's offer of a word for one of the player's words.
struct AsianCupBusExchangeVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, PublishUid)
  FIELD(int, Icon)
  FIELD(std::string, TeamName)
  FIELD(int, DebrisId)        // word that the player gets
  FIELD(int, FriendDebrisId)  // word that the player gives
  FIELD(int, AddTime)
};

// One of the player's own offers.
struct AsianCupBusRecycleVo : BaseObject {
  static constexpr int kTaken = 1;
  FIELD(int, ChangeId)
  FIELD(int, GetPropId)
  FIELD(int, GivePropId)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)  // club that has taken the offer
  FIELD(int, Icon)
  FIELD(int, ChangeStatus)
  bool isTaken() const { return getChangeStatus() == kTaken; }
};

// The state of an activity that collects words.
struct WordInfoVo : BaseObject {
  FIELD(int, Diamond)
  FIELD(int, CountDown)
  FIELD(std::string, StartTime)  // start and end are shown unchanged
  FIELD(std::string, EndTime)
  FIELD(int, SingleDiamond)  // price of one drawn word; TenDiamond: of ten
  FIELD(int, TenDiamond)
  FIELD(int, FreeStatus)   // 1: the next drawn word is free
  FIELD(int, AwardStatus)  // 1: an award can be claimed
  std::vector<Ref<GoodsExVo>> wordList;
  std::vector<Ref<AsianCupBusMissionVo>> missionList;
};

// The numbers of the commands that two activities have in common.
struct WordCommands {
  int enter, offers, take, ownOffers, publish, takeBack;
  const char* progress;  // name of a mission's member that holds its progress
};
inline constexpr WordCommands kSloganCommands{2047, 2048, 2052, 2051, 2053, 2054, "num"},
    kBusCommands{1985, 1986, 1987, 1988, 1989, 1990, "getNum"};

// Requests for activities in which words are won, handed in for goods, and traded with other clubs.
class WordMarketModel : public BaseModel {
 public:
  FIELD(int, RemainNum)  // number of offers that can still be made; after a claim: how often the award can still be had
  Ref<WordInfoVo> info;  // null if the response has no state
  Dictionary<GoodsExVo> propList;
  std::vector<Ref<AsianCupBusExchangeVo>> changeList;
  std::vector<Ref<AsianCupBusRecycleVo>> publishList;

  bool enter(const WordCommands& commands, int activityId, Call<> done);
  bool exchangeInfo(const WordCommands& commands, int activityId, Call<> done);
  bool exchange(const WordCommands& commands, int activityId, int changeId, Call<> done);
  bool recycleInfo(const WordCommands& commands, int activityId, Call<> done);
  bool publishExchange(const WordCommands& commands, int activityId, int wanted, int given, Call<> done);
  bool recycleExchange(const WordCommands& commands, int activityId, int changeId, int changeStatus, Call<> done);

  // ---- only for the slogan: claims a mission's award several times, or for words ("1502-3#1504-1"); draws one word or
  // ten
  bool award(int activityId, int missionId, int times, Call<> done);
  bool award2(int activityId, int missionId, const std::string& words, Call<> done);
  bool getCard(int activityId, int type, Call<> done);

  // ---- only for the bus: claims a mission's award; exchanges all copies of a word for goods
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
