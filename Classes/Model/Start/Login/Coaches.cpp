/*
 * Reads the coaching part of the login response. General counters go to CoachUtil, bonuses and
 * tactics to the club's coachInfo, and each owned coach to coachDic under its id.
 */
#include "Model/Readers/CoachReader.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

constexpr FieldOf<CoachInfoVo> kCoachBonus[] = {
    {"shem", &CoachInfoVo::mShemen},   {"chuanq", &CoachInfoVo::mChuanqiu}, {"daiqiu", &CoachInfoVo::mDaiqiu},
    {"jiewei", &CoachInfoVo::mJiewei}, {"dingren", &CoachInfoVo::mDingren}, {"qiangduan", &CoachInfoVo::mQiangduan},
    {"pujiu", &CoachInfoVo::mPujiu},   {"vs", &CoachInfoVo::mVs1}};

}  // namespace

void LoginParser::readCoaches() {
  CoachUtil& coaches = *CoachUtil::getInstance();
  coaches.setCoachBuildStatus(integer(data_, "coachBuildStatus"));
  coaches.setStudyDiamond(integer(data_, "studyDiamond"));
  coaches.setSyncCoachListFlag(1);
  coaches.setHasGetAllCoach(false);
  coaches.setAwakeProNum(integer(data_, "coachAwakenProp"));

  const Json::Value& team = member(data_, "coach");
  // Without this object the counters above are already stored, but coachInfo and the coaches stay
  // as they were.
  if (!team.isObject()) return;
  CoachInfoVo info;
  read(info, team, kCoachBonus);
  // Only ids 1 to 10 are used as an index: id 3 with addValue 5 sets tactics[3] to 5, while 0 or
  // 11 is skipped.
  for (const Json::Value& tactic : list(team, "tactics"))
    if (const int id = integer(tactic, "tacticsId"); id >= 1 && id <= 10)
      info.tactics[id] = integer(tactic, "addValue");
  // The record was built from scratch, so tactics absent from the response don't keep old values.
  user_.coachInfo = info;
  atkTactics_ = integer(team, "atkTactics");
  defTactics_ = integer(team, "defTactics");
  coachLevel_ = integer(team, "coachLevel");
  for (const Json::Value& entry : list(team, "coachList")) readCoach(entry);
}

void LoginParser::readCoach(const Json::Value& entry) {
  CoachListVo owned;
  read(owned, entry, kCoachListEntry);
  const auto coach = owned.makeCoach();
  coach->setCoachId(owned.getCoachId());
  user_.coachDic.set(owned.getCoachId(), coach);
}
