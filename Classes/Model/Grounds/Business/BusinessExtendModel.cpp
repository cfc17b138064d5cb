/*
 * Reads the answers about a map, its cells, the club that holds a cell, and the adventures.
 * Handlers that spend or win store the new balances first and then keep the goods or amounts for
 * the screen. All goods except those of the map's award boxes go to the one propDic, so it belongs
 * to the latest such answer and should be used before the next request.
 */
#include "Model/Grounds/Business/BusinessExtendModel.h"

#include "Model/Readers/Balances.h"

void BusinessExtendModel::onInfoCb(const Json::Value& data) {
  static constexpr FieldOf<BusinessInfoVo> kCell[] = {
      FIELDS(BusinessInfoVo, GridId, GridType, GridStatus, BossStatus, ClickStatus),
      {"gridAdventureType", &BusinessInfoVo::mAdvType}};
  static constexpr FieldOf<BusinessAwardVo> kBox[] = {FIELDS(BusinessAwardVo, Id, GridNum, AwardStatus)};
  setRemainTime(integer(data, "remainTime"));
  // An answer without the key counts as 1, so the guide is shown only when a 0 is sent.
  setGuideStatus(member(data, "guideStatus").isNull() ? 1 : integer(data, "guideStatus"));
  setStatus(integer(data, "status"));
  // Cells are keyed by their own id, the number that click and the other cell requests send back,
  // not by their place in the list.
  readList(gridDic, list(data, "list"), kCell, &BusinessInfoVo::mGridId);
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto box = make<BusinessAwardVo>();
    read(*box, entry, kBox);
    parseCommonAward(list(entry, "propList"), box->propDic);
    awardDic.set(box->getId(), box);
  }
}

void BusinessExtendModel::onClickCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin, Jingli)});
  // This is the amount found by one click; the balance stored above already is the new total, so
  // it must not be added again.
  setGainOuyuan(integer(data, "addCoin"));
}

void BusinessExtendModel::onQiyuResolveCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Jingli)});
  setAddJingli(integer(data, "addJingli"));
}

void BusinessExtendModel::onEventAwardCb(const Json::Value& data) {
  setWinDesc(text(data, "winDesc"));
  parseCommonAward(list(data, "awardList"), propDic);
}

void BusinessExtendModel::onRenxingResolveCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Jingli)});
  parseCommonAward(list(data, "awardList"), propDic);
}

void BusinessExtendModel::onShangyeLingquCb(const Json::Value& data) {
  setStatus(integer(data, "status"));
  onGoodsCb(data);
}

void BusinessExtendModel::onGoodsCb(const Json::Value& data) { parseCommonAward(list(data, "propList"), propDic); }
// Differs from onGoodsCb only in the key under which the goods arrive.
void BusinessExtendModel::onGetAwardCb(const Json::Value& data) { parseCommonAward(list(data, "awardList"), propDic); }

void BusinessExtendModel::viewLineupCb(const Json::Value& data) {
  static constexpr FieldOf<FriendVo> kClub[] = {
      FIELDS(FriendVo, Icon, Vip, Privilege), {"userLevel", &FriendVo::mLevel}, {"nickName", &FriendVo::mTeamName}};
  // Has to come first, because the opponent's icon also serves as the club of the lineup and of
  // its players.
  read(opponent, data, kClub);
  lineup.club = opponent.getIcon();
  lineup.kit = integer(data, "jerseysId");
  lineup.coachId = integer(data, "coachId");
  lineup.formationId = integer(data, "formatId");
  if (!readShownPlayers(data, lineup.players, {.specialClub = opponent.getIcon()})) fail(kListError);
}

void BusinessExtendModel::onQiyuListCb(const Json::Value& data) {
  static constexpr FieldOf<AdventureVo> kAdventure[] = {
      FIELDS(AdventureVo, AdventureId, AdventureType, AdventureDesc, PropType, PropId, PropNum, Diamond)};
  readList(qiyuDic, list(data, "list"), kAdventure);
}

// Choices 1 and 2, taking and doubling, are answered here; 3 goes straight to onGoodsCb.
void BusinessExtendModel::onQiyuLingquCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  onGoodsCb(data);
}
