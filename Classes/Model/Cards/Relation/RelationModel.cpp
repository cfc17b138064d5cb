/*
 * Takes over the responses to the requests about relations. Combining fills the new group, a wash
 * delivers changes of two bonuses, and saving it delivers the player's membership. Diamonds and
 * coins of the club go straight into team state where a handler stores them, while names and
 * memberships stay in the model for the caller.
 */
#include "Model/Cards/Relation/RelationModel.h"

#include "Model/Cards/Relation/RelationReader.h"
#include "Model/Readers/Balances.h"

void RelationModel::onCombineCb(const Json::Value& data) {
  static constexpr FieldOf<RelationModel> kFields[] = {
      FIELDS(RelationModel, Name, PropNum1, PropNum2, PropNum3, RelationStatus)};
  read(*this, data, kFields);
  relationDic.clear();
  for (const Json::Value& entry : list(data, "playerList")) {
    const auto membership = readMembership(entry);
    relationDic.set(membership->getPlayerId(), membership);
  }
}

void RelationModel::onWashCb(const Json::Value& data) {
  static constexpr FieldOf<RelationModel> kFields[] = {
      FIELDS(RelationModel, PropNum, AddType1, AddValue1, AddType2, AddValue2)};
  // Checked before anything is stored, so a failed wash leaves the balance and the values of the
  // last wash alone.
  if (member(data, "addType1").isNull()) return void(fail());
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  read(*this, data, kFields);
}

void RelationModel::onWashSaveCb(const Json::Value& data) {
  relationVo = readMembership(data);
  // A membership without a valid player and relation counts as a failure, although relationVo is
  // already set by then.
  if (relationVo->getPlayerId() <= 0 || relationVo->getRelationId() <= 0) fail();
}

void RelationModel::onModifyNameCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  // modifyName() has already set the requested name. It stays unless the response contains another
  // one.
  if (const std::string name = text(data, "name"); !name.empty()) setName(name);
}

void RelationModel::onRecombineCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
