/*
 * Reads the replies to requests about equipment, for the larger part into members that the caller
 * then applies. The list reply puts the pieces into equipmentDic, from which takeEquipment()
 * copies them, but souls and remoulds go straight into the team state. A transfer replaces the
 * records of both pieces there. Replies that bring coins store the balance at once, and handlers
 * that need a list or a level call fail() and return when it is missing.
 */
#include "Model/Equipment/Equip/EquipmentModel.h"

#include "Data/Names/Items.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/EquipmentReader.h"
#include "Model/Readers/ItemCounts.h"
#include "Model/Readers/Lists.h"
#include "Util/Team/UserData.h"

void EquipmentModel::onGetEquipmentListCb(const Json::Value& data) {
  if (!hasList(data, "eqList")) return void(fail());
  readEquipment(data["eqList"], equipmentDic, user().equipSoulDic);
  readEquipRemoulds(list(data, "equipReformAtt"), user().equipRemouldDic);
}

void EquipmentModel::takeEquipment() const {
  user().equipmentDic = equipmentDic;
  user().setEquiptSyncFlag(0);
}

void EquipmentModel::onReplaceEquipmentCb(const Json::Value& data) {
  if (!hasList(data, "playerList")) return void(fail());
  readPlayers(data);
}

void EquipmentModel::readPlayers(const Json::Value& data) {
  static constexpr FieldOf<PlayerInstanceVo> kPlayer[] = {FIELDS(PlayerInstanceVo, Id, Position),
                                                          {"zhanli", &PlayerInstanceVo::mZhanLi}};
  readList(playerDic, member(data, "playerList"), kPlayer, &PlayerInstanceVo::mPosition);
}

void EquipmentModel::readWearer(const Json::Value& player) {
  mPid = number(player, "id");
  mZhanli = integer(player, "zhanli");
}

void EquipmentModel::onEquipmentLevelupCb(const Json::Value& data) {
  // If nobody wears the piece, "player" is empty, and may be a list.
  const Json::Value& player = member(data, "player");
  // An object is the wearer, and a list means that nobody wears the piece, so only a reply with
  // neither fails. Without a wearer, readWearer() leaves Pid at 0.
  if (!player.isObject() && !hasList(data, "player")) return void(fail());
  mLevel = integer(data, "level");
  // Checked before the coins are stored, so that a failed level-up leaves the balance alone.
  if (mLevel < 1) return void(fail());
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  readWearer(player);
}

void EquipmentModel::onEquipmentEvolveCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  mProp = numberIn(readItemCounts(list(data, "propList")).at(item::kEvolveStone));
  readWearer(member(data, "player"));
}

void EquipmentModel::readMaterials(const Json::Value& data) {
  const IntDictionary counts = readItemCounts(list(data, "propList"));
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  mPropNum1 = numberIn(counts.at(item::kEvolveStone));
  mPropNum2 = numberIn(counts.at(item::kTupo));
}

void EquipmentModel::onEquipTransferCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  propDic = readItemCounts(list(data, "propList"));
  parseCommonAward(member(data, "retrunList"), awardDic);
  // Cleared because a side that comes without a list of slots is not written below, and would
  // otherwise still show the slots of the last transfer.
  transferRemouldDic.clear();
  parseEquipTransferData(member(data, "sourceEquipment"), member(data, "sourceReform"), kSource);
  parseEquipTransferData(member(data, "targetEquipment"), member(data, "targetReform"), kTarget);
}

void EquipmentModel::parseEquipTransferData(const Json::Value& piece, const Json::Value& slots, int side) {
  static constexpr FieldOf<EquipmentInstanceVo> kRecruit[] = {{"isRecruit", &EquipmentInstanceVo::mRecruit}};
  static constexpr FieldOf<EquipmentInstanceVo> kSoul[] = {
      FIELDS(EquipmentInstanceVo, SoulPayerId, SoulEquipId, SoulPosition)};
  if (piece.isObject()) {
    // With equipment id 0 nothing is taken over for this side, neither the piece nor its slots.
    if (integer(piece, "equipmentId") == 0) return;
    Dictionary<EquipmentInstanceVo>& owned = user().equipmentDic;
    const Ref<EquipmentInstanceVo> now = readPiece(piece, kRecruit);
    // The new record replaces the old one in the next step, so the soul links must be carried over
    // first. A piece that was not in the team state has none to carry.
    if (const EquipmentInstanceVo* before = owned.at(now->getId())) copy(*now, *before, kSoul);
    owned.set(now->getId(), now);
  }
  if (slots.isArray()) readList(transferRemouldDic.need(side), slots, kEquipRemould, &EquipRemouldVo::mType);
}

void EquipmentModel::onEquipRemouldCb(const Json::Value& data) {
  if (!hasList(data, "attList")) return void(fail());
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  // The entries of this reply give the item id as "propertyId".
  propDic = readItemCounts(list(data, "propList"), "propertyId");
  readList(remouldDic, member(data, "attList"), kEquipRemould, &EquipRemouldVo::mType);
}

void EquipmentModel::onEquipRollbackCb(const Json::Value& data) {
  mRollbackPropNum = integer(data, "propNum");
  // Stored before the list is checked, so the coins and the material count are kept even if the
  // reply then fails; onEquipRemouldCb() checks its list first.
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  if (!hasList(data, "attList")) return void(fail());
  readList(remouldDic, data["attList"], kEquipRemould, &EquipRemouldVo::mType);
}
