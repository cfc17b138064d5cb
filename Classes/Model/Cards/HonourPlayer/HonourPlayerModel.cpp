/*
 * Turns the responses about honour players into changes of team state. takeRecord runs first for a
 * bind, a removal and a synchronisation; the record it stores is the one that the later steps
 * change or copy onto cards. A bind adds a new card to playerDic, while a synchronisation updates
 * the honour card and the squad card in place. On a card, levels, attributes and club are written
 * before the power is calculated, so that the calculation is given the finished values.
 */
#include "Model/Cards/HonourPlayer/HonourPlayerModel.h"

#include "Data/Players/PlayerData.h"
#include "Model/Cards/Relation/RelationReader.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/HonourReader.h"
#include "Model/Readers/Lists.h"
#include "Util/Players/HonourAttributes.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

// Writes the player's record into team state and returns it, or null if the response has none. The hall status is kept,
// since only the login's response has it.
HonourPlayerVo* takeRecord(const Json::Value& data) {
  const Ref<HonourPlayerVo> honour = readHonourRecord(member(data, "playerInfo"));
  if (honour->getId() <= 0) return nullptr;
  // Has to be looked up before set() below puts the new record in its place. A player who was not
  // known yet gets the status 0.
  const HonourPlayerVo* known = user().honourRecordDic.at(honour->getId());
  honour->setHallStatus(known ? known->getHallStatus() : 0);
  user().honourRecordDic.set(honour->getId(), honour);
  // The caller does not own the record. The pointer stays usable because honourRecordDic now holds
  // it.
  return honour.get();
}

// The three levels stand at the top of the response and not in the card's entry, so callers pass
// the whole response.
void takeSublimation(PlayerInstanceVo& card, const Json::Value& data) {
  card.setRAtkLevel(integer(data, "riseAtk"));
  card.setRDefLevel(integer(data, "riseDef"));
  card.setRGkLevel(integer(data, "riseGk"));
}

// Reads the card's bound player, so that must have been set before. The club's own icon replaces
// both club fields; other players keep theirs.
void joinOwnClubIfVip(PlayerInstanceVo& card) {
  if (!PlayerUtil::getIsVipPlayer(card.getPlayerId(), card.getBindPlayer())) return;
  card.setClub(user().teamInfo.getIcon());
  card.setClubAdd(user().teamInfo.getIcon());
}

// The part of a synchronisation that the honour card and the squad card have in common. Callers
// renew relations and power afterwards, since both would otherwise still reflect the old values.
void takeSynchronised(PlayerInstanceVo& card, const HonourPlayerVo& honour, const Json::Value& data) {
  takeHonourLevels(card, honour);
  takeHonourAttributes(card, honour);
  card.setPlayerType(honour.getPlayerType());
  takeSublimation(card, data);
}

// An honour player gets the same favour as the player whom he is bound to.
void inheritFavour(const PlayerInstanceVo& card) {
  // If the bound player has no favour, an entry that the honour player already has is left as it
  // is.
  const PlayerFetterItemVo* favour = user().playerFetterDic.at(card.getBindPlayer());
  if (!favour) return;
  // A copy, because the new player id would otherwise be written into the bound player's own
  // entry.
  const auto his = make<PlayerFetterItemVo>(*favour);
  his->setPlayerId(card.getPlayerId());
  user().playerFetterDic.set(card.getPlayerId(), his);
}

// The old relations are cleared first so that none of them outlives the change, and the power
// comes last.
void renewRelationsAndPower(PlayerInstanceVo& card) {
  card.relationDic.clear();
  PlayerUtil::getInstance()->getPlayerRelation(card.getPlayerId(), card);
  user().calcPlayerZhanli(card, true);
}

// Makes the card with which a newly bound honour player plays in the squad.
Ref<PlayerInstanceVo> makeBoundCard(const Json::Value& data, const HonourPlayerVo* honour) {
  using Card = PlayerInstanceVo;
  constexpr int kUsualCondition = 3, kFullStamina = 100;
  static constexpr FieldOf<Card> kBound[] = {FIELDS(Card, Id, PlayerId, PlayerType, Star, Gradation, Level),
                                             {"skill", &Card::mSkillId1},
                                             {"skillBreach", &Card::mSkillBreakLv},
                                             {"bindPlayerId", &Card::mBindPlayer}};
  const Json::Value& entry = member(data, "honorPlayerInstance");
  PlayerData& players = *PlayerData::getInstance();
  const auto card = make<Card>();
  players.getPlayerInfoById(integer(entry, "playerId"), *card);
  // Keeps the table's values before the response is read over them, because addHonour below needs
  // the card as it was without the bind.
  Card base = *card;
  read(*card, entry, kBound);
  card->setHonourStar(card->getStar());
  card->setZhuangTai(kUsualCondition);
  card->setTili(kFullStamina);
  card->setUid(user().getUid());
  card->setBindStatus(1);
  takeSublimation(*card, data);
  // 0 if the response had no record. A later synchronisation then does not find this card, as it
  // looks for an id above 0.
  card->setHonorId(honour ? honour->getId() : 0);
  if (honour) {
    card->setSkinAttr(honour->getSkinAttr());
    card->setDAtkLevel(honour->getDAtkLevel());
    card->setDDefLevel(honour->getDDefLevel());
    card->setDGkLevel(honour->getDGkLevel());
  }
  PlayerUtil::getInstance()->calcPlayerDataItem(*card);
  // The type is that of the player he is bound to, not the honour player's own.
  addHonour(*card, base, players.getPlayerTypeById(card->getBindPlayer()));
  joinOwnClubIfVip(*card);
  user().calcPlayerZhanli(*card, true);
  return card;
}

// A list that the response lacks leaves its dictionary untouched. If there is a relation list, it
// replaces the former relations as a whole.
void takeRelations(const Json::Value& data) {
  if (hasList(data, "relationList")) {
    user().relationDic.clear();
    readList(user().relationDic, list(data, "relationList"), kSelfRelationList, &SelfRelationListVo::mRelationId);
  }
  if (hasList(data, "playerRelationList")) readMemberships(list(data, "playerRelationList"), user().playerRelationDic);
}

}  // namespace

void HonourPlayerModel::onGetHonourOpneStatusCb(const Json::Value& data) { setOpenStatus(integer(data, "openStatus")); }

// The record and the card are taken independently: a card is made even if there is no record, and
// then carries no honour data.
void HonourPlayerModel::onGetHonourPlayerBindCb(const Json::Value& data) {
  HonourPlayerVo* honour = takeRecord(data);
  if (honour) {
    honour->setOldPlayerId(0);
    setHonorId(honour->getId());
  }
  if (member(data, "honorPlayerInstance").isObject()) {
    // An entry without a valid id yields a card that is dropped, so playerDic gets no card under
    // 0.
    if (const Ref<PlayerInstanceVo> card = makeBoundCard(data, honour); card->getId() > 0) {
      user().playerDic.set(card->getId(), card);
      inheritFavour(*card);
    }
  }
  takeRelations(data);
  parseCommonAward(list(data, "propList"), awardDic);
}

void HonourPlayerModel::onGetRemoveBindCb(const Json::Value& data) {
  // The pointer leads to the record already stored in team state, so these resets take effect
  // there at once, whatever the response said about the former bind.
  if (HonourPlayerVo* honour = takeRecord(data)) {
    honour->setBindPlayer(0);
    honour->setNewHonorId(0);
    honour->setOldPlayerId(0);
    honour->setDAtkLevel(0);
    honour->setDDefLevel(0);
    honour->setDGkLevel(0);
    // Undoes inheritFavour: the favour was only borrowed from the bound player.
    user().playerFetterDic.remove(honour->getPlayerId());
  }
  takeRelations(data);
}

void HonourPlayerModel::onGetTongBuDataCb(const Json::Value& data) {
  UserData& club = user();
  // Stands before the check of the record, so the skin choices are taken even from a response
  // without one.
  if (hasList(data, "userSkinReformList")) readSkinChoices(list(data, "userSkinReformList"), club.seniorRemouldDic);
  const HonourPlayerVo* honour = takeRecord(data);
  if (!honour) return;
  const long long id = honour->getId();
  setHonorId(id);

  if (PlayerInstanceVo* card = club.honourCardDic.at(id)) {
    takeSynchronised(*card, *honour, data);
    card->setUid(honour->getUid());
    // Must precede joinOwnClubIfVip, which judges the card by its bound player.
    card->setBindPlayer(honour->getOldPlayerId());
    joinOwnClubIfVip(*card);
    renewRelationsAndPower(*card);
  }
  // Squad cards are keyed by their own id, so the one for this honour player has to be searched
  // for by his honour id. The search ends at the first match.
  for (auto [key, bound] : club.playerDic) {
    if (bound.getHonorId() != id) continue;
    takeSynchronised(bound, *honour, data);
    inheritFavour(bound);
    renewRelationsAndPower(bound);
    break;
  }
}

// The response's diamonds replace the club's. If it has none, the club's count stays until the next poll.
void HonourPlayerModel::onHonorPlayerSellCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}
