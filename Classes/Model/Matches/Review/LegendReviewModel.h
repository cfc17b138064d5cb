#pragma once
#include <vector>

#include "Data/Names/Codes.h"
#include "Net/BaseModel.h"

struct LRBadgeVo : BaseObject {
  FIELD(int, Id)  // id in the table of badges
  FIELD(int, Type)
  FIELD(int, Status)   // 1: shown in grey
  FIELD(int, IsFirst)  // 1: new, so it shines once when it is shown
};

// The start screen's data. Names with "Pri" belong to the primary run, those with "Sen" to the senior one.
struct LegendReviewVo : BaseObject {
  FIELD(int, Remaining)  // in seconds
  FIELD(std::string, Desc)
  FIELD(int, AwardAdd)   // in percent
  FIELD(int, PriCouNum)  // price of an entry, in tickets
  FIELD(int, PriDiaNum)  // price of an entry without tickets, in diamonds
  FIELD(int, PriContin)  // 1: the run has begun and can be continued
  FIELD(int, SenCouNum)
  FIELD(int, SenDiaNum)
  FIELD(int, SenContin)
  FIELD(int, FightNum)   // entries left
  FIELD(int, CouponNum)  // tickets that the club has
  FIELD(int, Znb)        // stars coins that the club has
  Dictionary<LRBadgeVo> badgeList;
};

struct LRNodeVo : BaseObject {
  enum Status { Closed, Open, Passed };
  static constexpr int kStars = 3;
  FIELD(int, Id)  // id in the table of nodes
  FIELD(std::string, Name)
  FIELD(int, StarNum)
  FIELD(int, UserStar)  // stars earned here
  FIELD(int, StartStatus)
};

struct LRSectionVo : BaseObject {
  FIELD(int, UserIn)    // number of the run's present node, from 1
  FIELD(int, StarNum)   // stars that can be spent on buffs
  FIELD(int, CleanNum)  // sweep tickets that the club has
  FIELD(int, CanClean)  // 1: the run can be swept
  Dictionary<LRNodeVo> barrierList;
};

struct LRSectionDetailVo : BaseObject {
  FIELD(int, UserIn)
  FIELD(int, StarNum)
  FIELD(int, Diamond)
  FIELD(int, Sweep)
  std::vector<int> additionList;  // in percent
  std::vector<int> driveList;     // ids of the buffs on offer
};

// The requests of the legend review. All lists are indexed from 0.
class LegendReviewModel : public BaseModel {
 public:
  bool mainInfo(Call<> done) { return post(1536, &LegendReviewModel::onMainInfoCb, done); }
  // Enters a run, or continues it.
  bool sectionInfo(int isSenior, Call<> done) {
    return post(1537, {{"isSenior", isSenior}}, &LegendReviewModel::onSectionInfoCb, done);
  }
  bool sectionDetail(Call<> done) { return post(1538, &LegendReviewModel::onSectionDetailCb, done, Asking); }

  // Returns whether the run has left this node. To be called after sectionDetail(); also true if that request was
  // refused.
  bool hasRunMovedOnFrom(int node) const {
    return getCode() == code::kSuccess ? sectionDetailVo->getUserIn() != node : isRefused();
  }

  Ref<LegendReviewVo> mainInfoVo;
  Ref<LRSectionVo> sectionVo;
  Ref<LRSectionDetailVo> sectionDetailVo;

 private:
  void onMainInfoCb(const Json::Value& data);
  void onSectionInfoCb(const Json::Value& data);
  void onSectionDetailCb(const Json::Value& data);
};
