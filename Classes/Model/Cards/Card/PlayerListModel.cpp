#include "Model/Cards/Card/PlayerListModel.h"

#include "Model/Readers/AcademyReader.h"
#include "Model/Readers/HonourReader.h"
#include "Model/Readers/OwnedCards.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

constexpr FieldOf<PlayerInstanceVo> kCondition[] = {{"status", &PlayerInstanceVo::mZhuangTai},
                                                    FIELDS(PlayerInstanceVo, Wound, Day),
                                                    {"power", &PlayerInstanceVo::mTili},
                                                    FIELDS(PlayerInstanceVo, InjuryTime)};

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
  if (!hasList(data, "list")) return void(fail());  // no club is without players
  if (const Json::Value& reforms = member(data, "playerReformAdd"); reforms.isArray())
    readReforms(reforms, user().playerReformAddDic);
  readAcademy(list(data, "academyBaseData"));
  readUsersHonourPlayers(data, HonourSource::Squad);
  readOwnedCards(data["list"], ownedCardForm(), playerListDic);
  Dictionary<Box<std::string>> clubNames;  // by player id
  for (auto [id, card] : playerListDic) {
    const int playerId = card.getPlayerId();
    if (!clubNames.has(playerId)) clubNames.set(playerId, make<Box<std::string>>(clubNameOf(playerId)));
    card.setClubName(clubNames.at(playerId)->value);
    user().calcPlayerZhanli(card, card.getPosition() > 0);
  }
  readSupervisors(list(data, "supervisorList"));
}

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

void PlayerListModel::onGetPlayerZhuangtaiCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "list"))
    if (PlayerInstanceVo* player = user().playerDic.at(number(entry, "id"))) read(*player, entry, kCondition);

  const int retired = user().getTeensTuiYiNum();
  readAcademy(list(data, "academyBaseData"));
  if (user().getTeensTuiYiNum() > retired)
    user().setPlayerSyncFlag(1);
  else
    refreshYouthCards();
}

void PlayerListModel::onGetNewWoundListCb(const Json::Value& data) {
  constexpr FieldOf<PlayerInstanceVo> kInjury[] = {FIELDS(PlayerInstanceVo, Wound, Day, CardType, CardNum, InjuryTime),
                                                   {"power", &PlayerInstanceVo::mTili}};
  for (const Json::Value& entry : list(data, "list"))
    if (PlayerInstanceVo* player = user().playerDic.at(number(entry, "pid"))) read(*player, entry, kInjury);
}
