#include "Model/HonourPlayer/HonourPlayerModel.h"

#include "Model/Readers/HonourReader.h"
#include "Model/Readers/Lists.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

void takeSynchronised(PlayerInstanceVo& card, const HonourPlayerVo& honour, const Json::Value& data) {
  takeHonourLevels(card, honour);
  takeHonourAttributes(card, honour);
  card.setPlayerType(honour.getPlayerType());
  card.setRAtkLevel(integer(data, "riseAtk"));
  card.setRDefLevel(integer(data, "riseDef"));
  card.setRGkLevel(integer(data, "riseGk"));
}

// An honour player has the favour of the player whom he is bound to.
void inheritFavour(const PlayerInstanceVo& card) {
  const PlayerFetterItemVo* favour = user().playerFetterDic.at(card.getBindPlayer());
  if (!favour) return;
  const auto his = make<PlayerFetterItemVo>(*favour);
  his->setPlayerId(card.getPlayerId());
  user().playerFetterDic.set(card.getPlayerId(), his);
}

void renewRelationsAndPower(PlayerInstanceVo& card) {
  card.relationDic.clear();
  PlayerUtil::getInstance()->getPlayerRelation(card.getPlayerId(), card);
  user().calcPlayerZhanli(card, true);
}

}  // namespace

void HonourPlayerModel::onGetTongBuDataCb(const Json::Value& data) {
  UserData& club = user();
  if (hasList(data, "userSkinReformList")) readSkinChoices(list(data, "userSkinReformList"), club.seniorRemouldDic);
  const Ref<HonourPlayerVo> honour = readHonourRecord(member(data, "playerInfo"));
  const long long id = honour->getId();
  if (id <= 0) return;
  setHonorId(id);
  if (const HonourPlayerVo* known = club.honourRecordDic.at(id)) honour->setHallStatus(known->getHallStatus());
  club.honourRecordDic.set(id, honour);

  if (PlayerInstanceVo* card = club.honourCardDic.at(id)) {
    takeSynchronised(*card, *honour, data);
    card->setUid(honour->getUid());
    card->setBindPlayer(honour->getOldPlayerId());
    if (PlayerUtil::getIsVipPlayer(card->getPlayerId(), card->getBindPlayer())) {
      card->setClub(club.teamInfo.getIcon());
      card->setClubAdd(club.teamInfo.getIcon());
    }
    renewRelationsAndPower(*card);
  }
  for (auto [key, bound] : club.playerDic) {
    if (bound.getHonorId() != id) continue;
    takeSynchronised(bound, *honour, data);
    inheritFavour(bound);
    renewRelationsAndPower(bound);
    break;
  }
}
