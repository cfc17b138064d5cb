#pragma once
#include <vector>

#include "Data/Names/Codes.h"
#include "Net/BaseModel.h"

struct LRBadgeVo : BaseObject {
  FIELD(int, Id)  // in the table of badges
  FIELD(int, Type)
  FIELD(int, Status)   // 1: grey
  FIELD(int, IsFirst)  // 1: it shines once
};

// "Pri" is the primary run, "Sen" the senior one.
struct LegendReviewVo : BaseObject {
  FIELD(int, Remaining)  // seconds
  FIELD(std::string, Desc)
  FIELD(int, AwardAdd)   // percent
  FIELD(int, PriCouNum)  // tickets for an entry
  FIELD(int, PriDiaNum)  // diamonds in their place
  FIELD(int, PriContin)  // 1: under way
  FIELD(int, SenCouNum)
  FIELD(int, SenDiaNum)
  FIELD(int, SenContin)
  FIELD(int, FightNum)   // entries left
  FIELD(int, CouponNum)  // tickets owned
  FIELD(int, Znb)        // stars coins owned
  Dictionary<LRBadgeVo> badgeList;
};

struct LRNodeVo : BaseObject {
  enum Status { Closed, Open, Passed };
  static constexpr int kStars = 3;
  FIELD(int, Id)  // in the table of nodes
  FIELD(std::string, Name)
  FIELD(int, StarNum)
  FIELD(int, UserStar)  // earned
  FIELD(int, StartStatus)
};

struct LRSectionVo : BaseObject {
  FIELD(int, UserIn)    // the node that the run stands at, from 1
  FIELD(int, StarNum)   // to spend on buffs
  FIELD(int, CleanNum)  // sweep tickets owned
  FIELD(int, CanClean)  // 1: it may be swept
  Dictionary<LRNodeVo> barrierList;
};

struct LRSectionDetailVo : BaseObject {
  FIELD(int, UserIn)
  FIELD(int, StarNum)
  FIELD(int, Diamond)
  FIELD(int, Sweep)
  std::vector<int> additionList;  // percent
  std::vector<int> driveList;     // the buffs on offer, by their id in the table
};

// What the screens of the legend review show. All lists are by place, from 0.
class LegendReviewModel : public BaseModel {
 public:
  bool mainInfo(Call<> done) { return post(1536, &LegendReviewModel::onMainInfoCb, done); }
  // Enters a run, or goes on with it.
  bool sectionInfo(int isSenior, Call<> done) {
    return post(1537, {{"isSenior", isSenior}}, &LegendReviewModel::onSectionInfoCb, done);
  }
  bool sectionDetail(Call<> done) { return post(1538, &LegendReviewModel::onSectionDetailCb, done, Asking); }

  // After sectionDetail().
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
