/*
 * Copies the state of the club's skills out of three responses. Loading and raising a skill both
 * go through readSkills(), which takes the overall state and the list of skills, and each then
 * adds the values that only its own callback reads. A limit break updates just the item count and
 * the time left.
 */
#include "Model/Grounds/ClubSkill/ClubSkillModel.h"

#include "Model/Readers/Balances.h"

void ClubSkillModel::readSkills(const Json::Value& data) {
  static constexpr FieldOf<ClubSkillModel> kState[] = {
      FIELDS(ClubSkillModel, SkillLevel, PropNum, SkillTime, OpenLevel)};
  static constexpr FieldOf<ClubSkillVo> kSkill[] = {FIELDS(ClubSkillVo, SkillId, Level, OpenStatus, Status)};
  read(*this, data, kState);
  readList(skillDic, member(data, "skillList"), kSkill, &ClubSkillVo::mSkillId);
}

void ClubSkillModel::infoCb(const Json::Value& data) {
  readSkills(data);
  setSkillProp(integer(data, "skillProp"));
  setGuideStatus(integer(data, "guideStatus"));
}

void ClubSkillModel::upgradeCb(const Json::Value& data) {
  readSkills(data);
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
}

void ClubSkillModel::limitBreakCb(const Json::Value& data) {
  setPropNum(integer(data, "propNum"));
  setSkillTime(integer(data, "skillTime"));
}
