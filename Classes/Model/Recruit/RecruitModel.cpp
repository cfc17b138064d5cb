/*
 * Handles the answers about drawing players: one fills the kinds of draw by id, the other turns
 * the drawn cards into players. Both answers need a "list" and are dropped without it. The
 * diamonds and "rp" land in the same fields whichever answer brings them.
 */
#include "Model/Recruit/RecruitModel.h"

#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

// The callers go on only if this returns true, so the result of fail() decides for them when the
// list is missing.
bool RecruitModel::hasList(const Json::Value& data) { return (data.isObject() && data.isMember("list")) || fail(); }

void RecruitModel::onGetUserRecruitStatusCb(const Json::Value& data) {
  static constexpr Field kStatus[] = {FIELDS(RecruitModel, MaxRp, UserRp, UserDiamond, CountStatus, RemainingTime)};
  static constexpr Field kKind[] = {FIELDS(RecruitVo, Id, Type, Title, Desc, Diamond, Count, RemainingTime, CdTime,
                                           OneStatus, PropType, PropId, PropDesc, DayCount)};
  if (!hasList(data)) return;
  read(*this, data, kStatus);
  readList(recruitDic, data["list"], kKind, &RecruitVo::mId);
}

void RecruitModel::onRecruitCb(const Json::Value& data) {
  static constexpr Field kDraw[] = {FIELDS(RecruitModel, DayCount, CdTime, Count, PropId, PropType, PropNum),
                                    {"diamond", &RecruitModel::mUserDiamond},
                                    {"rp", &RecruitModel::mUserRp}};
  static constexpr Field kCard[] = {FIELDS(PlayerInstanceVo, Id, PlayerId, Position)};
  if (!hasList(data)) return;
  read(*this, data, kDraw);
  for (const Json::Value& entry : list(data, "list")) {
    auto player = make<PlayerInstanceVo>();
    read(*player, entry, kCard);
    player->setZhuangTai(1);
    PlayerUtil::getInstance()->getPlayerInitData(*player, false);
    // The count serves as the next key: the first player gets 0, the second 1. Nothing is cleared
    // here, so players already in the dictionary push the keys up.
    drawn.set(drawn.count(), player);
  }
  UserData::getInstance()->setPlayerBattleSyncFlag(1);
}
