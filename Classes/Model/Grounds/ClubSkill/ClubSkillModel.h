#pragma once
#include "Net/BaseModel.h"

struct ClubSkillVo : BaseObject {
  FIELD(int, SkillId)
  FIELD(int, Level)
  FIELD(int, OpenStatus)  // 1: it can be raised
  FIELD(int, Status)      // 1: its icon shines
};

// The club's skills and their limit break.
class ClubSkillModel : public BaseModel {
 public:
  FIELD(int, SkillLevel)  // of the club, as the server counts it
  FIELD(int, SkillProp)   // the price of a day of limit break; with the state only
  FIELD(int, PropNum)
  FIELD(int, SkillTime)              // seconds left of the limit break
  FIELD(int, OpenLevel)              // from which it can be bought
  FIELD(int, GuideStatus)            // 0: the first visit; with the state only
  Dictionary<ClubSkillVo> skillDic;  // by skill

  bool info(Call<> done) { return post(1582, &ClubSkillModel::infoCb, done); }
  bool upgrade(int skillId, Call<> done) {
    return post(1583, {{"skillId", skillId}}, &ClubSkillModel::upgradeCb, done);
  }
  bool limitBreak(int days, Call<> done) { return post(1584, {{"day", days}}, &ClubSkillModel::limitBreakCb, done); }

 private:
  void readSkills(const Json::Value& data);
  void infoCb(const Json::Value& data);
  void upgradeCb(const Json::Value& data);
  void limitBreakCb(const Json::Value& data);
};
