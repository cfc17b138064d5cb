#pragma once
#include <array>

#include "Net/BaseModel.h"

// What the assistant can attend; also the bits of the sets in HelpDelUserVo.
enum DelegatedActivity { kDelegatedGames = 1, kDelegatedQA = 2, kDelegatedClass = 4 };
inline constexpr std::array kDelegatedActivities{kDelegatedGames, kDelegatedQA, kDelegatedClass};
inline constexpr int kAutomaticDays = 7;

// The bit of a football activity's week award.
constexpr int weekAwardOf(DelegatedActivity activity) { return activity * 4; }

// How a job of the delegation or of a clerk stands.
struct ClerkJobVo : BaseObject {
  enum Sweep { kUnused = 0, kIdle = 1, kRunning = 2 };
  FIELD(int, CardNum)      // assistant cards that the club has
  FIELD(int, AwardStatus)  // 1: waits
  FIELD(int, SweepStatus)
  FIELD(int, SweepTime)  // seconds left

  bool awardWaits() const { return mAwardStatus == 1; }
  bool runs() const { return mSweepStatus == kRunning; }
  bool rests() const { return mSweepStatus == kUnused || mSweepStatus == kIdle; }
};

struct HelpDelegateVo : BaseObject {
  FIELD(int, TodayStatus)  // 1: done
  FIELD(int, OpenStatus)
  FIELD(int, Day)  // automatic days left
  FIELD(int, WeekAward)
  FIELD(int, AwardStatus)
  FIELD(std::string, Manager)  // of the games: two clerks, "12-34"
  FIELD(int, Diamond)
  FIELD(int, AutoDiamond)
  FIELD(int, MaxDay)

  Dictionary<GoodsExVo> costPropDic;  // under 1
};

struct HelpDelMainVo : ClerkJobVo {
  FIELD(int, CostDiamond)  // of one run

  HelpDelegateVo gamesVo, footballQAVo, footballClassVo;
  Dictionary<Dictionary<GoodsExVo>> awardDic;  // 1 to 3, in the order of kDelegatedActivities; none is empty

  const HelpDelegateVo& stateOf(DelegatedActivity activity) const {
    return activity == kDelegatedGames ? gamesVo : activity == kDelegatedQA ? footballQAVo : footballClassVo;
  }
};

// The player's choices.
struct HelpDelUserVo : BaseObject {
  FIELD(int, UseSelectOpenType)  // the activities that go on for a week
  FIELD(int, Type)               // those of the next run
  FIELD(int, WeekAward)
  FIELD(std::string, Manager)
  FIELD(int, ClerkId1)  // the games need both
  FIELD(int, ClerkId2)

  bool hasClerks() const { return mClerkId1 > 0 && mClerkId2 > 0; }
  int autoDaysOf(DelegatedActivity activity) const { return mUseSelectOpenType & activity ? kAutomaticDays : 0; }
};

// The assistant attends the daily activities.
class DelegationModel : public BaseModel {
 public:
  bool getDelInfo(Call<> done) { return post(2132, &DelegationModel::parseDelMainInfo, done, Asking); }
  // These two switch the daily repetition of a service.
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

  static constexpr int kTask = 2135;  // also starts the advertising clerk

  HelpDelMainVo delMainInfo;
  HelpDelUserVo delUserInfo;      // empty when the server remembers no choices
  Dictionary<GoodsExVo> propDic;  // what was claimed

 private:
  static Parameters parametersOf(const HelpDelUserVo& order);
  void parseDelMainInfo(const Json::Value& info);
  void parseChoices(const Json::Value& choices);
  void onGetLingquDelAwardCb(const Json::Value& data);
};
