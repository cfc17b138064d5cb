#pragma once
#include "Net/BaseModel.h"

struct EquipRemouldVo;
struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// All that is done to equipment. Only the list and the transfer write team state; the rest is the caller's business.
// A screen that only needs the equipment up to date holds a FreshEquipment.
class EquipmentModel : public BaseModel {
 public:
  static constexpr int kSource = 1, kTarget = 2;

  FIELD(int, Level)      // the piece's, afterwards
  FIELD(long long, Pid)  // the wearer, 0 for none, and his power
  FIELD(int, Zhanli)
  FIELD(int, Prop)      // item::kEvolveStone held after an evolution
  FIELD(int, PropNum1)  // item::kEvolveStone and item::kTupo held after a breakthrough or a decomposition
  FIELD(int, PropNum2)
  FIELD(int, RollbackPropNum)
  FIELD(int, RemouldType)

  Dictionary<EquipmentInstanceVo> equipmentDic;  // instance id
  Dictionary<PlayerInstanceVo> playerDic;  // lineup position: only id, position and power, after wearing or a new soul
  Dictionary<EquipRemouldVo> remouldDic;   // slot
  IntDictionary propDic;                   // item: held after a transfer or a remould
  Dictionary<Dictionary<EquipRemouldVo>> transferRemouldDic;  // kSource or kTarget, then slot
  Dictionary<GoodsExVo> awardDic;                             // what a transfer gives back

  // The soul links and the remould slots go straight into team state.
  bool getEquipmentList(Call<> done) { return post(1030, &EquipmentModel::onGetEquipmentListCb, done); }
  // After its success: the list takes the place of the one in team state, which is then up to date.
  void takeEquipment() const;

  // ---- wearing; "bwc": in the squad of the best world cup
  bool replaceEquipWithPositionAndId(long long playerId, long long eqId, Call<> done) {
    return post(1005, {{"playerId", playerId}, {"eqId", eqId}}, &EquipmentModel::onReplaceEquipmentCb, done);
  }
  bool replaceBwcEquipWithPositionAndId(long long playerId, long long eqId, Call<> done) {
    return post(2085, {{"playerId", playerId}, {"eqId", eqId}}, done);
  }
  bool equipUnload(long long eqId, Call<> done) { return post(1624, {{"eqId", eqId}}, done); }
  bool bwcEquipUnload(long long eqId, Call<> done) { return post(2086, {{"eqId", eqId}}, done); }
  // "repeadEquipId" becomes the soul in slot "space" of "equipId".
  bool equipEquipAddSoul(long long equipId, long long repeadEquipId, long long playerId, int space, bool bwc,
                         Call<> done) {
    return post(bwc ? 2275 : 2273,
                {{"equipId", equipId}, {"repeadEquipId", repeadEquipId}, {"playerId", playerId}, {"space", space}},
                &EquipmentModel::readPlayers, done);
  }
  bool equipUnloadSoul(long long equipId, bool bwc, Call<> done) {
    return post(bwc ? 2276 : 2274, {{"equipId", equipId}}, done);
  }

  // ---- growth
  bool equipmentLevelup(int levels, long long eqId, Call<> done) {
    return post(1009, {{"level", levels}, {"eqId", eqId}}, &EquipmentModel::onEquipmentLevelupCb, done);
  }
  bool equipmentEvolve(long long eqId, Call<> done) {
    return post(1149, {{"eqId", eqId}}, &EquipmentModel::onEquipmentEvolveCb, done);
  }
  bool equipTupo(long long eqId, Call<> done) {
    return post(2156, {{"eqId", eqId}}, &EquipmentModel::readMaterials, done);
  }
  // "equipIds": "1-2-3".
  bool decomposeEquip(const std::string& equipIds, Call<> done) {
    return post(1174, {{"equipId", equipIds}}, &EquipmentModel::readMaterials, done);
  }
  // Both pieces get new records in team state.
  bool equipTransfer(long long sourceId, long long targetId, int optionNum, Call<> done) {
    return post(2160, {{"sourceId", sourceId}, {"targetId", targetId}, {"optionNum", optionNum}},
                &EquipmentModel::onEquipTransferCb, done);
  }

  // ---- remould
  bool equipRemould(long long eqId, int type, const std::string& lockType, Call<> done) {
    return post(2103, {{"eqId", eqId}, {"type", type}, {"lockType", lockType}}, &EquipmentModel::onEquipRemouldCb,
                done);
  }
  bool equipReouldItem(long long eqId, Call<> done) {
    return post(2104, {{"eqId", eqId}}, &EquipmentModel::onEquipRemouldItemCb, done);
  }
  bool equipRemouldLock(long long eqId, int type, int lockStatus, Call<> done) {
    return post(1347, {{"eqId", eqId}, {"type", type}, {"lockStatus", lockStatus}}, done);
  }
  bool equipRollback(long long eqId, Call<> done) {
    return post(1348, {{"eqId", eqId}}, &EquipmentModel::onEquipRollbackCb, done);
  }

  // The lesson on equipment has been seen; nobody waits for the answer.
  bool updateGuideStatus() { return report(1651); }

 private:
  void onGetEquipmentListCb(const Json::Value& data);
  void onReplaceEquipmentCb(const Json::Value& data);
  void onEquipmentLevelupCb(const Json::Value& data);
  void onEquipmentEvolveCb(const Json::Value& data);
  void onEquipTransferCb(const Json::Value& data);
  void onEquipRemouldCb(const Json::Value& data);
  void onEquipRemouldItemCb(const Json::Value& data) { mRemouldType = integer(data, "type"); }
  void onEquipRollbackCb(const Json::Value& data);
  void readPlayers(const Json::Value& data);
  void readMaterials(const Json::Value& data);
  void readWearer(const Json::Value& player);
  void parseEquipTransferData(const Json::Value& piece, const Json::Value& slots, int side);
};
