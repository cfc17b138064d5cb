/*
 * Loads the owned cards, the honour players and the conditions. The two full lists are first
 * collected in the model, and replace those of the team state when the matching take function is
 * called. Conditions are instead written straight into the team's cards, but only where a snapshot
 * from the time of the request shows that the card has not changed since.
 */
#include "Model/Cards/Card/PlayerListModel.h"

#include "Model/Readers/AcademyReader.h"
#include "Model/Readers/HonourReader.h"
#include "Model/Readers/OwnedCards.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

constexpr FieldOf<PlayerInstanceVo> kCondition[] = {{"status", &PlayerInstanceVo::mZhuangTai},
                                                    FIELDS(PlayerInstanceVo, Wound, Day),
                                                    {"power", &PlayerInstanceVo::mTili},
                                                    FIELDS(PlayerInstanceVo, InjuryTime)};

// Rebuilds the cards whose academy id still belongs to a youth player, since new academy data can
// change them. The rebuild comes before calcPlayerZhanli, which has to work with the new values.
void refreshYouthCards() {
  IntDictionary inAcademy;  // player ids, by academy id
  for (auto [playerId, youth] : user().teensPlayerDic)
    inAcademy.set(youth.getId(), make<Box<int>>(youth.getPlayerId()));
  for (auto [id, card] : user().playerDic) {
    if (card.getAcademyId() <= 0 || !inAcademy.has(card.getAcademyId())) continue;
    rebuildCard(card);
    user().calcPlayerZhanli(card, true);
    user().setPlayerBattleSyncFlag(1);
  }
}

}  // namespace

void PlayerListModel::onGetPlayerListCb(const Json::Value& data) {
  if (!hasList(data, "list")) return void(fail());  // every club has players
  if (const Json::Value& reforms = member(data, "playerReformAdd"); reforms.isArray())
    readReforms(reforms, user().playerReformAddDic);
  readAcademy(list(data, "academyBaseData"));
  readUsersHonourPlayers(data, HonourSource::Squad);
  readOwnedCards(data["list"], ownedCardForm(), playerListDic);
  // Several cards can be of the same player, so each name is looked up once: three cards of player
  // 7 need one call of clubNameOf.
  Dictionary<Box<std::string>> clubNames;  // by player id
  for (auto [id, card] : playerListDic) {
    const int playerId = card.getPlayerId();
    if (!clubNames.has(playerId)) clubNames.set(playerId, make<Box<std::string>>(clubNameOf(playerId)));
    card.setClubName(clubNames.at(playerId)->value);
    user().calcPlayerZhanli(card, card.getPosition() > 0);
  }
  readSupervisors(list(data, "supervisorList"));
}

// Call this only after a successful response, as Fresh does. After a failed one the model's list
// may be empty, and would replace the whole squad.
void PlayerListModel::takePlayers() const {
  user().playerDic = playerListDic;
  user().setPlayerSyncFlag(0);
  user().setPlayerBattleSyncFlag(1);  // the lineup still holds the old records
}

void PlayerListModel::onGetHonourPlayerListCb(const Json::Value& data) {
  readHonourPlayers(list(data, "honorPlayerList"), HonourSource::OwnList, honourDataListDic, honourPlayerListDic);
}

void PlayerListModel::takeHonourPlayers() const {
  user().honourRecordDic = honourDataListDic;
  user().honourCardDic = honourPlayerListDic;
  user().setHpSyncFlag(0);
}

// Has to cover each member that kCondition and kInjury write. If one were left out, a change to it
// since the request would go unnoticed and be overwritten.
PlayerListModel::Condition PlayerListModel::conditionOf(const PlayerInstanceVo& card) {
  return {card.getZhuangTai(), card.getWound(), card.getDay(), card.getTili(), card.getInjuryTime()};
}

// Entries of cards that have left the team remain, but takeCondition looks for the card itself
// first.
void PlayerListModel::noteConditions() {
  for (auto [id, card] : user().playerDic) conditionsAtRequest_[id] = conditionOf(card);
}

// Keeps the condition of a player who was cured or has rested since the request was sent, because the response may be
// older than that. Also keeps all conditions while an order is open, whose own response may change them.
void PlayerListModel::takeCondition(long long id, const Json::Value& entry, Fields<PlayerInstanceVo> fields) {
  PlayerInstanceVo* card = user().playerDic.at(id);
  if (!card) return;
  const auto before = conditionsAtRequest_.find(id);
  // If a card had a power of 40 at the request and has rested to 60 since, a response with 40 is
  // not taken: the snapshot differs, 60 stays, and the conditions are loaded again. A card that
  // joined after the request has no snapshot and is treated the same way.
  if (HttpManager::getInstance()->openOrders() == 0 && before != conditionsAtRequest_.end() &&
      before->second == conditionOf(*card))
    read(*card, entry, fields);
  else
    PlayerUtil::getInstance()->setSyncZhuangtaiFlag(1);  // loads the conditions again within a minute
}

bool PlayerListModel::getPlayerZhuangtai(Call<> done) {
  // Comes before the request is sent, so that any later change on the device differs from the
  // snapshot.
  noteConditions();
  return post(1152, &PlayerListModel::onGetPlayerZhuangtaiCb, done, Quiet);
}

bool PlayerListModel::getNewWoundList(Call<> done) {
  noteConditions();
  return post(1216, &PlayerListModel::onGetNewWoundListCb, done, Quiet);
}

void PlayerListModel::onGetPlayerZhuangtaiCb(const Json::Value& data) {
  // Reset before the loop, because takeCondition sets the flag again for a card it passes over.
  // Done afterwards, this would cancel that reload.
  PlayerUtil::getInstance()->setSyncZhuangtaiFlag(0);
  for (const Json::Value& entry : list(data, "list")) takeCondition(number(entry, "id"), entry, kCondition);

  // Remembered because readAcademy can raise the number. If it goes from 2 to 3, the whole squad
  // is marked as outdated; if it stays at 2, updating the youth cards is enough.
  const int retired = user().getTeensTuiYiNum();
  readAcademy(list(data, "academyBaseData"));
  if (user().getTeensTuiYiNum() > retired)
    user().setPlayerSyncFlag(1);
  else
    refreshYouthCards();
}

void PlayerListModel::onGetNewWoundListCb(const Json::Value& data) {
  constexpr FieldOf<PlayerInstanceVo> kBookings[] = {FIELDS(PlayerInstanceVo, CardType, CardNum)},
                                      kInjury[] = {FIELDS(PlayerInstanceVo, Wound, Day, InjuryTime),
                                                   {"power", &PlayerInstanceVo::mTili}};
  for (const Json::Value& entry : list(data, "list")) {
    const long long id = number(entry, "pid");
    // CardType and CardNum are not part of the snapshot, so they are taken even if takeCondition
    // then rejects the injury.
    if (PlayerInstanceVo* card = user().playerDic.at(id)) read(*card, entry, kBookings);
    takeCondition(id, entry, kInjury);
  }
}
