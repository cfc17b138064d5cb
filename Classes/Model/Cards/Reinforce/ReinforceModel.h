#pragma once
#include <vector>

#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Cards/Reinforce/ReinforceRecords.h"
#include "Model/Readers/Lists.h"
#include "Net/BaseModel.h"

struct PlayerFetterGiftVo;
struct PropertyVo;

// Requests that train a player. The caller has to update items and owned cards in team state, unless an operation says
// otherwise. The response has only a part of a card's data; takeSource() and takeTarget() keep the rest of the owned
// card.
//   void onLevelUp(ReinforceModel& model) {
//     if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
//     if (PlayerInstanceVo* player = model.takeSource()) playerChanged(*player);
//   }
class ReinforceModel : public BaseModel {
 public:
  // Types of newTransferPlayer(). A check gets the same response as a preview, but it counts as an order, since a
  // transfer follows it.
  static constexpr int kPreview = 1, kTransfer = 2, kCheck = 3;

  // The values after the action.
  FIELD(int, Exp)
  FIELD(int, LevelUp)  // level-up: 1 for a new level; super training: the level of the chosen kind
  // What the club has left: gems after a decomposition, otherwise the items for promotion or for special training.
  FIELD(int, Prop)
  FIELD(int, Qianli)
  FIELD(int, Gradation)
  FIELD(int, PromoteZhanli)
  FIELD(int, GradePropNum)  // promotion items gained by a decomposition
  FIELD(int, ProbNum)       // chance of the next promotion; AddProb is added to it
  FIELD(int, AddProb)
  FIELD(int, SkillBreakLevel)
  FIELD(int, SkillPropNum1)
  FIELD(int, SkillPropNum2)
  FIELD(int, SkinId)
  FIELD(int, PropNum1)  // the club's counts of the two items of awakening, remould or super training
  FIELD(int, PropNum2)
  FIELD(int, TransferType)

  Ref<PlayerInstanceVo> sourcePlayer, targetPlayer;  // null: not in the response
  PlayerFetterItemVo sourceFetter, targetFetter;
  PlayerFetterGivingGiftVo fetterGivingGift;
  Dictionary<DevelopVo> developDic;                         // by attType
  Dictionary<PlayerFetterGiftVo> fetterGiftDic;             // by item id
  Dictionary<Dictionary<ReformUserVo>> playerReformAddDic;  // by instance id, then by type and first value
  Dictionary<GoodsExVo> remainListDic, propListDic;         // results of newTransferPlayer()
  // The lists "propList" and "returnProp" in responses about the senior remould and honour players.
  Dictionary<GoodsExVo> awardDic, returnPropDic;
  Dictionary<PropertyVo> advanceItemDic;  // by item id: counts of the items in getHorAdvancedInfo()

  // Update the owned card in place with the response's data. Return null if the response has no card, or if it is not
  // owned.
  PlayerInstanceVo* takeSource() const;
  PlayerInstanceVo* takeTarget() const;

  // ---- training
  // "materials": ids of the players that are used up, "1,2,3"; "items": experience books with their counts,
  // "981-1|982-0".
  bool reinforcePlayer(long long playerId, const std::string& materials, const std::string& items, Call<> done) {
    return post(1008, {{"playerId", playerId}, {"playerStuffId", materials}, {"propStuffId", items}},
                &ReinforceModel::onReinforcePlayer, done);
  }
  // Requests a trial; developSave() keeps the result of the last one.
  bool developPlayer(long long id, int type, int num, Call<> done) {
    return post(1146, {{"id", id}, {"type", type}, {"num", num}}, &ReinforceModel::onDevelopPlayer, done);
  }
  bool developSave(long long id, Call<> done) { return post(1147, {{"id", id}}, &ReinforceModel::onDevelopSave, done); }
  // "type": 1 attack, 2 defence, 3 goalkeeping.
  bool superDevelopPlayer(long long playerId, int type, Call<> done) {
    return post(2272, {{"playerId", playerId}, {"type", type}}, &ReinforceModel::onSuperDevelopPlayerCb, done);
  }
  bool promotePlayer(long long playerId, int addCount, Call<> done) {
    return post(1225, {{"playerId", playerId}, {"addCount", addCount}}, &ReinforceModel::onPlayerPromote, done);
  }
  bool getPromoteProbNum(long long playerId, Call<> done) {
    return post(1343, {{"playerId", playerId}}, &ReinforceModel::onPromoteProb, done, Asking);
  }
  bool skillBreak(long long playerId, Call<> done) {
    return post(1755, {{"playerId", playerId}}, &ReinforceModel::onSkillBreakCb, done);
  }
  bool awakePlayer(long long playerId, Call<> done) {
    return post(2065, {{"playerId1", playerId}}, &ReinforceModel::onAwakePlayerCb, done);
  }
  bool breachPlayer(long long playerId, Call<> done) { return post(2161, {{"playerId1", playerId}}, done); }
  // "playerIds": "1-2-3".
  bool decomposePlayer(const std::string& playerIds, Call<> done) {
    return post(1136, {{"playerId", playerIds}}, &ReinforceModel::onDecomposePlayer, done);
  }

  // ---- transfer of training
  // The older transfer. The card "playerId" is returned as sourcePlayer; the owned card "stuffId" is updated before the
  // callback.
  bool transferPlayer(long long playerId, long long stuffId, int propId, Call<> done) {
    return post(1187, {{"playerId", playerId}, {"stuffId", stuffId}, {"propId", propId}},
                &ReinforceModel::onPlayerTransfer, done);
  }
  // With the type kTransfer, the remould choices of both cards are written into team state.
  bool newTransferPlayer(long long sourceId, long long targetId, int percentType, int optionNum, int type, Call<> done);

  // ---- remould; skins that the server grants are written into team state
  bool remouldPlayer(const std::string& playerId, int position, Call<> done) {
    return post(1816, {{"playerId", playerId}, {"position", position}}, &ReinforceModel::onRemouldPlayerCb, done);
  }
  // The values are only used for positions outside the six main stages.
  bool seniorRemouldPlayer(const std::string& playerId, int position, int reformValue, int reformValue2, Call<> done);
  bool newRemouldPlayer(long long playerId, int reformId, int reformValue, int reformValue2, Call<> done) {
    return post(
        2066,
        {{"playerId", playerId}, {"reformId", reformId}, {"reformValue", reformValue}, {"reformValue2", reformValue2}},
        &ReinforceModel::onNewRemouldPlayerCb, done);
  }

  // ---- gifts for the bond
  bool fetterGiftInfo(const std::string& playerId, Call<> done) {
    return post(1968, {{"playerId", playerId}}, &ReinforceModel::onFetterGiftInfoCb, done);
  }
  bool fetterPlayer(const std::string& playerId, int propId, int propNum, int lastPlayerTalkId, Call<> done) {
    return post(
        1967,
        {{"playerId", playerId}, {"propId", propId}, {"propNum", propNum}, {"lastPlayerTalkId", lastPlayerTalkId}},
        &ReinforceModel::onFetterPlayerCb, done);
  }
  // "gifts": "item-count#item-count".
  bool oneKeyfetterPlayer(const std::string& playerId, const std::string& gifts, int lastPlayerTalkId, Call<> done) {
    return post(1999, {{"playerId", playerId}, {"propStr", gifts}, {"lastPlayerTalkId", lastPlayerTalkId}},
                &ReinforceModel::onOneKeyFetterCb, done);
  }

  // ---- honour players
  bool horPlayerUpgrade(long long honorId, Call<> done) {
    return post(2218, {{"honorId", honorId}}, &ReinforceModel::onHorPlayerUpgradeCb, done);
  }
  // "condition": ids of the materials in groups, "1-2#3".
  bool horPlayerRisingStar(long long honorId, const std::string& condition, Call<> done) {
    return post(2219, {{"honorId", honorId}, {"condition", condition}}, &ReinforceModel::onHorPlayerRisingStarCb, done);
  }
  // "honorIds" and "condition": ids of the players to raise and of the materials, "1-2-3".
  bool horBatchStarUp(const std::string& honorIds, int star, const std::string& condition, Call<> done) {
    return post(2238, {{"honorId", honorIds}, {"star", star}, {"condition", condition}},
                &ReinforceModel::onHorPlayerRisingStarCb, done);
  }
  // "items": ids of the items whose counts are requested, "734-1146".
  bool getHorAdvancedInfo(long long honorId, const std::string& items, Call<> done) {
    return post(2232, {{"honorId", honorId}, {"propId", items}}, &ReinforceModel::onGetHorAdvancedInfoCb, done);
  }
  bool horPlayerAdvanced(long long honorId, Call<> done) {
    return post(2233, {{"honorId", honorId}}, &ReinforceModel::onHorPlayerAdvancedCb, done);
  }

 private:
  void onReinforcePlayer(const Json::Value& data);
  void onDevelopPlayer(const Json::Value& data);
  void onDevelopSave(const Json::Value& data);
  void onSuperDevelopPlayerCb(const Json::Value& data);
  void onPlayerPromote(const Json::Value& data);
  void onPromoteProb(const Json::Value& data);
  void onSkillBreakCb(const Json::Value& data);
  void onAwakePlayerCb(const Json::Value& data);
  void onDecomposePlayer(const Json::Value& data);
  void onPlayerTransfer(const Json::Value& data);
  void onNewTransferPlayerCb(const Json::Value& data);
  void onRemouldPlayerCb(const Json::Value& data);
  void onSeniorRemouldPlayerCb(const Json::Value& data);
  void onNewRemouldPlayerCb(const Json::Value& data);
  void onFetterGiftInfoCb(const Json::Value& data);
  void onFetterPlayerCb(const Json::Value& data);
  void onOneKeyFetterCb(const Json::Value& data);
  void onHorPlayerUpgradeCb(const Json::Value& data);
  void onHorPlayerRisingStarCb(const Json::Value& data);
  void onGetHorAdvancedInfoCb(const Json::Value& data);
  void onHorPlayerAdvancedCb(const Json::Value& data);
  void readBond(const Json::Value& data);

  const ReformsByOwner* choices() const { return mTransferType == kTransfer ? &reforms_ : nullptr; }

  std::vector<Field> sourceFields_, targetFields_;  // members of the two cards that the response has set
  ReformsByOwner reforms_;                          // remould choices of both cards after a new transfer
};
