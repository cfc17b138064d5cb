#pragma once
#include "Net/BaseModel.h"

struct ClubSkillVo : BaseObject {
  FIELD(int, SkillId)
  FIELD(int, Level)
  FIELD(int, OpenStatus)  // 1: the skill can be raised
  FIELD(int, Status)      // 1: its icon shines
};

// The club's skills and their limit break.
class ClubSkillModel : public BaseModel {
 public:
  FIELD(int, SkillLevel)  // the club's overall skill level, from the server
  FIELD(int, SkillProp)   // items for one day of limit break; only set by info()
  FIELD(int, PropNum)
  FIELD(int, SkillTime)              // seconds left of the limit break
  FIELD(int, OpenLevel)              // SkillLevel from which a limit break can be bought
  FIELD(int, GuideStatus)            // 0: this is the first visit; only set by info()
  Dictionary<ClubSkillVo> skillDic;  // by skill id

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
