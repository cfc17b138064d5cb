/*
 * Sends the requests for fight spirits and takes in their answers. A list replaces the spirits in
 * team state, while the answers to wearing, unloading and evolving stay in the model's fields
 * until the caller applies them. Evolving also hands the new coins to storeBalances.
 */
#include "Model/Cards/FightSpirit/FightSpititModel.h"

#include "Data/Items/FightSpiritData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Readers/Balances.h"
#include "Util/Team/UserData.h"

namespace {

constexpr FieldOf<FightSpiritVo> kOwnedSpirit[] = {FIELDS(FightSpiritVo, Id, PlayerId, Uid),
                                                   {"headId", &FightSpiritVo::mPropId},
                                                   {"stars", &FightSpiritVo::mStar},
                                                   {"exper", &FightSpiritVo::mExp}};

}  // namespace

void readSpirits(const Json::Value& entries, Dictionary<FightSpiritVo>& spirits,
                 const Dictionary<PlayerInstanceVo>& players) {
  spirits.clear();
  for (const Json::Value& entry : entries) {
    auto card = make<FightSpiritVo>();
    read(*card, entry, kOwnedSpirit);
    if (const PlayerInstanceVo* wearer = players.at(card->getPlayerId())) card->setWearName(wearer->getName());
    // This has to follow read, because the lookup needs the PropId that the response sends as
    // "headId".
    FightSpiritData::getInstance()->getFightSpiritInfoById(card->getPropId(), *card);
    spirits.set(card->getId(), card);
  }
}

void readClubSpirits(const Json::Value& entries) {
  readSpirits(entries, user().fightSpiritDic, user().playerDic);
  user().setFsSyncFlag(0);
}

bool FightSpititModel::change(int command, long long wearId, long long playerId, int type, int layerType, Call<> done) {
  return post(command, {{"wearId", wearId}, {"playerId", playerId}, {"type", type}, {"layerType", layerType}},
              &FightSpititModel::changeCb, done, Ordered);
}

void FightSpititModel::listCb(const Json::Value& data) {
  // An empty array clears the club's spirits, but an answer that is no array leaves them as they
  // were.
  if (data.isArray()) readClubSpirits(data);
}

void FightSpititModel::changeCb(const Json::Value& data) {
  setZhanli(integer(data, "zhanli"));
  setWearIds(text(data, "wear"));
}

void FightSpititModel::evoluteCb(const Json::Value& data) {
  // An answer without "stars" counts as a failure. Returning before the setters keeps the earlier
  // values.
  if (!data.isObject() || member(data, "stars").isNull()) {
    fail();
    return;
  }
  setZhanli(integer(data, "zhanli"));
  setProNum1(integer(data, "less"));
  setProNum2(integer(data, "high"));
  setExp(integer(data, "exper"));
  setStar(integer(data, "stars"));
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
}

// Writes the same two counts as evoluteCb, so they show whichever answer came last.
void FightSpititModel::evoluteInfoCb(const Json::Value& data) {
  setProNum1(integer(data, "less"));
  setProNum2(integer(data, "high"));
  setCoinPrice(integer(data, "coin"));
}
