/*
 * Copies the preparation of the team into the shared EuroCupData, so this model keeps none of it.
 */
#include "Model/Countries/EuroCup/CseuPrepareModel.h"

#include "Model/Readers/CoachReader.h"
#include "Util/Team/EuroCupData.h"
#include "engine/base/json.h"

void CseuPrepareModel::onLineupInfoCb(const Json::Value& data) {
  static constexpr Field kCoach[] = {FIELDS(CoachListVo, CoachId, Level, Star, Position, Num)};
  EuroCupData& team = *EuroCupData::getInstance();
  team.setHeadCoach(integer(data, "headCoach"));
  team.setAtkTactics(integer(data, "atkTactics"));
  team.setDefTactics(integer(data, "defTactics"));
  team.setFormationId(integer(data, "formatId"));
  // Coaches that are not in the new answer must disappear, so the old ones go first.
  team.coachDic.clear();
  for (const Json::Value& entry : list(data, "coachList")) {
    CoachListVo listed;
    read(listed, entry, kCoach);
    // The entry is only a carrier for the JSON values; the coach made from it is what gets stored.
    const auto coach = listed.makeCoach();
    team.coachDic.set(coach->getCoachId(), coach);
  }
}
