/*
 * Turns a club's progress into a complete coach: the table's data for the id are loaded first,
 * then the progress is set over them.
 */
#include "Model/Readers/CoachReader.h"

#include "Util/Power/CoachUtil.h"

void CoachListVo::applyTo(CoachInstanceVo& coach) const {
  coach.setStar(mStar);
  coach.setLevel(mLevel);
  coach.setCoachPos(mPosition);
  coach.setNum(mNum);
  coach.setStatus(1);
  coach.setFormatId1(mFormatId1);
  coach.setFormatId2(mFormatId2);
  coach.setFormatLevel1(mFormatLevel1);
  coach.setFormatLevel2(mFormatLevel2);
  coach.setAwakeLevel(mAwakeLevel);
  // Stays last, so that the values are computed from the progress set above.
  CoachUtil::getInstance()->calcCoachDataItem(coach);
}

Ref<CoachInstanceVo> CoachListVo::makeCoach() const {
  auto coach = make<CoachInstanceVo>();
  CoachData::getInstance()->getCoachInfoById(mCoachId, *coach);
  applyTo(*coach);
  return coach;
}
