/*
 * Loads coach cards from common_coach_info into CoachInstanceVo records. One method fills a record
 * that the caller already has; the other two create a record for each row read and file it under
 * its coach id. The record also carries the state of an owned coach, such as level, star and
 * copies held, which the table does not supply. The list methods therefore set starting values
 * themselves.
 */
#include "Data/Coaches/CoachData.h"

#include "Data/Unknown.h"

namespace {

// Columns whose names do not follow the member's name are paired by hand: tactics_id fills
// TacticalId and atk_star_grow fills AttackGrow. A new member of the record is loaded only if it
// is listed here too. Level, Star, AwakeLevel and the Cur values are left out because they
// describe an owned coach, not the card.
constexpr FieldOf<CoachInstanceVo> kCoach[] = {FIELDS(CoachInstanceVo, CoachId, Name, Quality, CoachType),
                                               {"tactics_id", &CoachInstanceVo::mTacticalId},
                                               FIELDS(CoachInstanceVo, Desc, Image),
                                               {"atk_star_grow", &CoachInstanceVo::mAttackGrow},
                                               {"def_star_grow", &CoachInstanceVo::mDefendGrow},
                                               {"gk_star_grow", &CoachInstanceVo::mGkGrow},
                                               {"shemen", &CoachInstanceVo::mSheMen},
                                               {"shemen_grow", &CoachInstanceVo::mShemenGrow},
                                               {"daiqiu", &CoachInstanceVo::mDaiQiu},
                                               {"daiqiu_grow", &CoachInstanceVo::mDaiQiuGrow},
                                               {"chuanqiu", &CoachInstanceVo::mChuanQiu},
                                               {"chuanqiu_grow", &CoachInstanceVo::mChuanqiuGrow},
                                               {"jiewei", &CoachInstanceVo::mJieWei},
                                               {"jiewei_grow", &CoachInstanceVo::mJieweiGrow},
                                               {"dingren", &CoachInstanceVo::mDingRen},
                                               {"dingren_grow", &CoachInstanceVo::mDingrenGrow},
                                               {"qiangduan", &CoachInstanceVo::mQiangDuan},
                                               {"qiangduan_grow", &CoachInstanceVo::mQiangduanGrow},
                                               {"pujiu", &CoachInstanceVo::mPuJiu},
                                               {"pujiu_grow", &CoachInstanceVo::mPujiuGrow},
                                               {"vs", &CoachInstanceVo::mVS},
                                               {"vs_grow", &CoachInstanceVo::mVSGrow},
                                               FIELDS(CoachInstanceVo, Road),
                                               {"lua_tactics_id", &CoachInstanceVo::mLuaTacticalId},
                                               {"atk_awaken_grow", &CoachInstanceVo::mAtkAwakeGrow},
                                               {"def_awaken_grow", &CoachInstanceVo::mDefAwakeGrow},
                                               {"gk_awaken_grow", &CoachInstanceVo::mGkAwakeGrow}};
const Table<CoachInstanceVo> coachDataTable{Db::Player, "common_coach_info", kCoach};

}  // namespace

void CoachData::getCoachInfoById(int coachId, CoachInstanceVo& coach) {
  // An id without a row is reported rather than treated as fatal, so the caller continues with a
  // record that was not filled from the table.
  if (!coachDataTable.one(coach, "where coach_id = ?", coachId)) warnUnknown("coach", coachId);
}

void CoachData::getAllCoachIds(Dictionary<CoachInstanceVo>& coaches) {
  // Only the level is set here; unlike getCoachesWithType, this leaves the star alone. The key is
  // the coach id of the card, not the Id of an owned coach.
  coachDataTable.each(
      [&](const Ref<CoachInstanceVo>& coach) { coach->setLevel(1), coaches.set(coach->getCoachId(), coach); }, "");
}

// The filter is the quality, whatever the method's name suggests, and cards whose atlas_open is
// not 1 are left out.
void CoachData::getCoachesWithType(int quality, Dictionary<CoachInstanceVo>& coaches) {
  coachDataTable.each(
      [&](const Ref<CoachInstanceVo>& coach) {
        // The table has no level or star for a card, so each one is shown as a new coach with both
        // at 1.
        coach->setLevel(1);
        coach->setStar(1);
        coaches.set(coach->getCoachId(), coach);
      },
      "where atlas_open = 1 and quality = ?", quality);
}
