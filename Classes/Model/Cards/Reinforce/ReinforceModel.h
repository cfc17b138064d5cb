#pragma once
#include <vector>

#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Cards/Reinforce/ReinforceRecords.h"
#include "Model/Readers/Lists.h"
#include "Net/BaseModel.h"

struct PlayerFetterGiftVo;
struct PropertyVo;

// All that makes a player grow. Items and the owned cards are the caller's business, unless an operation says
// otherwise. A card that comes back is only partly told: takeSource() and takeTarget() keep the rest of the owned one.
//   void onLevelUp(ReinforceModel& model) {
//     if (OutOfMoneyPop::showFailure(model, 3)) return;
//     if (PlayerInstanceVo* player = model.takeSource()) playerChanged(*player);
//   }
class ReinforceModel : public BaseModel {
 public:
  // Types of the new transfer. The check is a preview, too, but it begins a transfer, and waits as that does.
  static constexpr int kPreview = 1, kTransfer = 2, kCheck = 3;

  // All as they are after the action.
  FIELD(int, Exp)
  FIELD(int, LevelUp)  // level-up: 1 for a new level; super training: the level of the chosen kind
  FIELD(int, Prop)     // held: gems after a decomposition, else the items of promotion or of special training
  FIELD(int, Qianli)
  FIELD(int, Gradation)
  FIELD(int, PromoteZhanli)
  FIELD(int, GradePropNum)  // promotion items out of a decomposition
  FIELD(int, ProbNum)       // the chance of the next promotion, and what is added to it
  FIELD(int, AddProb)
  FIELD(int, SkillBreakLevel)
  FIELD(int, SkillPropNum1)
  FIELD(int, SkillPropNum2)
  FIELD(int, SkinId)
  FIELD(int, PropNum1)  // held of the two items of awakening, remould or super training
  FIELD(int, PropNum2)
  FIELD(int, TransferType)

  Ref<PlayerInstanceVo> sourcePlayer, targetPlayer;  // none: the answer has brought none
  PlayerFetterItemVo sourceFetter, targetFetter;
  PlayerFetterGivingGiftVo fetterGivingGift;
  Dictionary<DevelopVo> developDic;                         // attType
  Dictionary<PlayerFetterGiftVo> fetterGiftDic;             // item
  Dictionary<Dictionary<ReformUserVo>> playerReformAddDic;  // instance id, then (type, first value)
  Dictionary<GoodsExVo> remainListDic, propListDic;         // of a new transfer
  Dictionary<GoodsExVo> awardDic, returnPropDic;  // "propList" and "returnProp": senior remould, honour players
  Dictionary<PropertyVo> advanceItemDic;          // item: held of those that getHorAdvancedInfo asks for

  // The owned card becomes what the answer says of it, in place. None: no such card has come, or is owned.
  PlayerInstanceVo* takeSource() const;
  PlayerInstanceVo* takeTarget() const;

  // ---- training
  // "materials" are players that are used up, "1,2,3"; "items" experience books, "981-1|982-0".
  bool reinforcePlayer(long long playerId, const std::string& materials, const std::string& items, Call<> done) {
    return post(1008, {{"playerId", playerId}, {"playerStuffId", materials}, {"propStuffId", items}},
                &ReinforceModel::onReinforcePlayer, done);
  }
  // A trial; developSave keeps the last one.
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
  // The older form. "playerId" comes back as sourcePlayer; the owned card "stuffId" is changed at once.
  bool transferPlayer(long long playerId, long long stuffId, int propId, Call<> done) {
    return post(1187, {{"playerId", playerId}, {"stuffId", stuffId}, {"propId", propId}},
                &ReinforceModel::onPlayerTransfer, done);
  }
  // With kTransfer the remould choices of both cards go into team state.
  bool newTransferPlayer(long long sourceId, long long targetId, int percentType, int optionNum, int type, Call<> done);

  // ---- remould; skins that it grants go into team state
  bool remouldPlayer(const std::string& playerId, int position, Call<> done) {
    return post(1816, {{"playerId", playerId}, {"position", position}}, &ReinforceModel::onRemouldPlayerCb, done);
  }
  // The values count only for the positions beside the six main ones.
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
  // "condition": groups of materials, "1-2#3".
  bool horPlayerRisingStar(long long honorId, const std::string& condition, Call<> done) {
    return post(2219, {{"honorId", honorId}, {"condition", condition}}, &ReinforceModel::onHorPlayerRisingStarCb, done);
  }
  // "honorIds" and the materials in "condition": "1-2-3".
  bool horBatchStarUp(const std::string& honorIds, int star, const std::string& condition, Call<> done) {
    return post(2238, {{"honorId", honorIds}, {"star", star}, {"condition", condition}},
                &ReinforceModel::onHorPlayerRisingStarCb, done);
  }
  // "items": "734-1146".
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

  std::vector<Field> sourceTold_, targetTold_;  // what the answer has said of the two cards
  ReformsByOwner reforms_;                      // and, after a new transfer, their remould choices
};
