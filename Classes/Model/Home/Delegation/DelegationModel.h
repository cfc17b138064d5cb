#pragma once
#include <array>

#include "Net/BaseModel.h"

// The activities that the assistant can attend. The values are also the bits of the sets in HelpDelUserVo.
enum DelegatedActivity { kDelegatedGames = 1, kDelegatedQA = 2, kDelegatedClass = 4 };
inline constexpr std::array kDelegatedActivities{kDelegatedGames, kDelegatedQA, kDelegatedClass};
inline constexpr int kAutomaticDays = 7;

// Returns the bit for the weekly award of a football activity.
constexpr int weekAwardOf(DelegatedActivity activity) { return activity * 4; }

// The state of a job that the delegation or a clerk does.
struct ClerkJobVo : BaseObject {
  enum Sweep { kUnused = 0, kIdle = 1, kRunning = 2 };
  FIELD(int, CardNum)      // number of assistant cards that the club has
  FIELD(int, AwardStatus)  // 1: an award can be claimed
  FIELD(int, SweepStatus)
  FIELD(int, SweepTime)  // seconds left

  bool awardWaits() const { return mAwardStatus == 1; }
  bool runs() const { return mSweepStatus == kRunning; }
  bool rests() const { return mSweepStatus == kUnused || mSweepStatus == kIdle; }
};

struct HelpDelegateVo : BaseObject {
  FIELD(int, TodayStatus)  // 1: done today
  FIELD(int, OpenStatus)
  FIELD(int, Day)  // number of automatic days left
  FIELD(int, WeekAward)
  FIELD(int, AwardStatus)
  FIELD(std::string, Manager)  // for the games: ids of the two clerks, "12-34"
  FIELD(int, Diamond)
  FIELD(int, AutoDiamond)
  FIELD(int, MaxDay)

  Dictionary<GoodsExVo> costPropDic;  // price, with key 1
};

struct HelpDelMainVo : ClerkJobVo {
  FIELD(int, CostDiamond)  // price of one run

  HelpDelegateVo gamesVo, footballQAVo, footballClassVo;
  // The awards by number, 1 to 3 in the order of kDelegatedActivities. Activities without awards are missing.
  Dictionary<Dictionary<GoodsExVo>> awardDic;

  const HelpDelegateVo& stateOf(DelegatedActivity activity) const {
    return activity == kDelegatedGames ? gamesVo : activity == kDelegatedQA ? footballQAVo : footballClassVo;
  }
};

// The player's choices.
struct HelpDelUserVo : BaseObject {
  FIELD(int, UseSelectOpenType)  // set of activities that are attended for a week
  FIELD(int, Type)               // set of activities in the next run
  FIELD(int, WeekAward)
  FIELD(std::string, Manager)
  FIELD(int, ClerkId1)  // the games need both clerks
  FIELD(int, ClerkId2)

  bool hasClerks() const { return mClerkId1 > 0 && mClerkId2 > 0; }
  int autoDaysOf(DelegatedActivity activity) const { return mUseSelectOpenType & activity ? kAutomaticDays : 0; }
};

// Requests for the daily activities that the assistant attends.
class DelegationModel : public BaseModel {
 public:
  bool getDelInfo(Call<> done) { return post(2132, &DelegationModel::parseDelMainInfo, done, Asking); }
  // These two switch the daily repetition of a service on and off.
  bool getOpenDel(int type, int weekAward, int autoDay, const std::string& manager, Call<> done) {
    return post(2133, {{"type", type}, {"weekAward", weekAward}, {"autoDay", autoDay}, {"manager", manager}},
                &DelegationModel::parseDelMainInfo, done);
  }
  bool getCloseDel(int type, int weekAward, Call<> done) {
    return post(2134, {{"type", type}, {"weekAward", weekAward}}, &DelegationModel::parseDelMainInfo, done);
  }
  bool getDelTask(const HelpDelUserVo& order, Call<> done) {
    return post(kTask, parametersOf(order), &DelegationModel::parseDelMainInfo, done);
  }
  bool getLingquDelAward(Call<> done) { return post(2136, &DelegationModel::onGetLingquDelAwardCb, done); }

  static constexpr int kTask = 2135;  // the command also starts the advertising clerk

  HelpDelMainVo delMainInfo;
  HelpDelUserVo delUserInfo;      // empty if the server remembers no choices
  Dictionary<GoodsExVo> propDic;  // claimed goods

 private:
  static Parameters parametersOf(const HelpDelUserVo& order);
  void parseDelMainInfo(const Json::Value& info);
  void parseChoices(const Json::Value& choices);
  void onGetLingquDelAwardCb(const Json::Value& data);
};
