#pragma once
#include "Net/BaseModel.h"

struct EquipRemouldVo;
struct EquipmentInstanceVo;
struct PlayerInstanceVo;

// All requests about equipment. Only the list and the transfer write pieces into the team state; after the others the
// caller does so. A screen that only needs current equipment uses a FreshEquipment.
class EquipmentModel : public BaseModel {
 public:
  static constexpr int kSource = 1, kTarget = 2;

  FIELD(int, Level)      // level of the piece after a level-up
  FIELD(long long, Pid)  // id of the wearer, or 0; Zhanli is his power
  FIELD(int, Zhanli)
  FIELD(int, Prop)      // item::kEvolveStone held after an evolution
  FIELD(int, PropNum1)  // item::kEvolveStone and item::kTupo held after a breakthrough or a decomposition
  FIELD(int, PropNum2)
  FIELD(int, RollbackPropNum)
  FIELD(int, RemouldType)

  Dictionary<EquipmentInstanceVo> equipmentDic;  // by id of the piece
  // By lineup position. Has only id, position and power, after a change of equipment or of a soul.
  Dictionary<PlayerInstanceVo> playerDic;
  Dictionary<EquipRemouldVo> remouldDic;                      // by slot
  IntDictionary propDic;                                      // by item id: amount left after a transfer or a remould
  Dictionary<Dictionary<EquipRemouldVo>> transferRemouldDic;  // by kSource or kTarget, then by slot
  Dictionary<GoodsExVo> awardDic;                             // returned by a transfer

  // Writes soul links and remould slots directly into the team state.
  bool getEquipmentList(Call<> done) { return post(1030, &EquipmentModel::onGetEquipmentListCb, done); }
  // Called after getEquipmentList() has succeeded. Copies the loaded list into the team state, which is then up to
  // date.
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
  // "equipIds" is "1-2-3".
  bool decomposeEquip(const std::string& equipIds, Call<> done) {
    return post(1174, {{"equipId", equipIds}}, &EquipmentModel::readMaterials, done);
  }
  // Replaces the records of both pieces in the team state.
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

  // Reports that the lesson about equipment has been seen. There is no callback.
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
