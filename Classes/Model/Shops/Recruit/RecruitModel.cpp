/*
 * Handles the answers about drawing players: the kinds of draw are filed by id, and the drawn
 * cards become players. The model keeps the state of the draws, while the diamonds go straight to
 * the team's balances. Both handlers fail the request before they store anything if "list" is
 * missing.
 */
#include "Model/Shops/Recruit/RecruitModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

void RecruitModel::onGetUserRecruitStatusCb(const Json::Value& data) {
  static constexpr FieldOf<RecruitModel> kStatus[] = {FIELDS(RecruitModel, MaxRp, UserRp, CountStatus, RemainingTime)};
  static constexpr FieldOf<RecruitVo> kKind[] = {FIELDS(RecruitVo, Id, Type, Title, Desc, Diamond, Count, RemainingTime,
                                                        CdTime, OneStatus, PropType, PropId, PropDesc, DayCount)};
  if (!hasList(data, "list")) return void(fail());
  read(*this, data, kStatus);
  // This answer calls the diamonds "userDiamond", the one to a draw "diamond". Both end up in the
  // same balance.
  storeBalances(data, {{"userDiamond", &TeamInfoVo::mDiamond}});
  readList(recruitDic, data["list"], kKind, &RecruitVo::mId);
}

void RecruitModel::onRecruitCb(const Json::Value& data) {
  static constexpr FieldOf<RecruitModel> kDraw[] = {
      FIELDS(RecruitModel, DayCount, CdTime, Count, PropId, PropType, PropNum), {"rp", &RecruitModel::mUserRp}};
  static constexpr FieldOf<PlayerInstanceVo> kCard[] = {FIELDS(PlayerInstanceVo, Id, PlayerId, Position)};
  if (!hasList(data, "list")) return void(fail());
  read(*this, data, kDraw);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  for (const Json::Value& entry : list(data, "list")) {
    auto player = make<PlayerInstanceVo>();
    read(*player, entry, kCard);
    player->setZhuangTai(1);
    // The entry brings only three members, so they are read before the card is handed on to be
    // filled.
    PlayerUtil::getInstance()->getPlayerInitData(*player, false);
    // The count is the next free key, so the players keep the order of the response, from 0 in an
    // empty dictionary.
    drawn.set(drawn.count(), player);
  }
  user().setPlayerBattleSyncFlag(1);
}
