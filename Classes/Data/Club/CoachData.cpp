/*
 * Reads coaches from the player database, singly by id or as dictionaries by coach id. The table
 * describes a coach without the progress made in the game, so the functions that fill dictionaries
 * set starting values themselves, and they differ in which ones they set.
 */
#include "Data/Club/CoachData.h"

namespace {

using Vo = CoachInstanceVo;
// The eight attributes from shemen to vs each have a base column and a grow column, while attack,
// defence and goalkeeping have growth columns alone, one set for stars and one for awakening.
// Names are paired by hand where the member's spelling does not match the column's.
constexpr Field kCoach[] = {FIELDS(CoachInstanceVo, CoachId, Name, Quality, CoachType),
                            {"tactics_id", &Vo::mTacticalId},
                            FIELDS(CoachInstanceVo, Desc, Image),
                            {"atk_star_grow", &Vo::mAttackGrow},
                            {"def_star_grow", &Vo::mDefendGrow},
                            {"gk_star_grow", &Vo::mGkGrow},
                            {"shemen", &Vo::mSheMen},
                            {"shemen_grow", &Vo::mShemenGrow},
                            {"daiqiu", &Vo::mDaiQiu},
                            {"daiqiu_grow", &Vo::mDaiQiuGrow},
                            {"chuanqiu", &Vo::mChuanQiu},
                            {"chuanqiu_grow", &Vo::mChuanqiuGrow},
                            {"jiewei", &Vo::mJieWei},
                            {"jiewei_grow", &Vo::mJieweiGrow},
                            {"dingren", &Vo::mDingRen},
                            {"dingren_grow", &Vo::mDingrenGrow},
                            {"qiangduan", &Vo::mQiangDuan},
                            {"qiangduan_grow", &Vo::mQiangduanGrow},
                            {"pujiu", &Vo::mPuJiu},
                            {"pujiu_grow", &Vo::mPujiuGrow},
                            {"vs", &Vo::mVS},
                            {"vs_grow", &Vo::mVSGrow},
                            FIELDS(CoachInstanceVo, Road),
                            {"lua_tactics_id", &Vo::mLuaTacticalId},
                            {"atk_awaken_grow", &Vo::mAtkAwakeGrow},
                            {"def_awaken_grow", &Vo::mDefAwakeGrow},
                            {"gk_awaken_grow", &Vo::mGkAwakeGrow}};
const Table<Vo> table{Db::Player, "common_coach_info", kCoach};

}  // namespace

// Sets neither level nor star, so a caller that needs them must set them.
void CoachData::getCoachInfoById(int coachId, Vo& coach) { table.one(coach, "where coach_id = ?", coachId); }

// Sets the level to 1 but leaves the star alone, unlike getCoachesWithType.
void CoachData::getAllCoachIds(Dictionary<Vo>& coaches) {
  table.each([&](const Ref<Vo>& coach) { coach->setLevel(1), coaches.set(coach->getCoachId(), coach); }, "");
}

// Selects by quality, not by CoachType, and takes only coaches whose atlas_open is 1.
void CoachData::getCoachesWithType(int quality, Dictionary<Vo>& coaches) {
  table.each(
      [&](const Ref<Vo>& coach) {
        coach->setLevel(1);
        coach->setStar(1);
        coaches.set(coach->getCoachId(), coach);
      },
      "where atlas_open = 1 and quality = ?", quality);
}
