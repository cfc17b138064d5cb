// Handlers of the responses that bring numbers and goods. Those for responses with cards are in TrainedCards.cpp.
#include "Model/Cards/Reinforce/ReinforceModel.h"

#include "Data/Items/FetterGiftData.h"
#include "Data/Items/Property.h"
#include "Data/Names/Items.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/ItemCounts.h"
#include "Model/Readers/Lists.h"
#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"

// ---- training

void ReinforceModel::onDevelopPlayer(const Json::Value& data) {
  static constexpr FieldOf<DevelopVo> kChange[] = {FIELDS(DevelopVo, Type, AttType, Num)};
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  mProp = integer(data, "propNum");
  // Attributes that are not in this response must not remain from the training before.
  developDic.clear();
  readList(developDic, member(data, "attList"), kChange, &DevelopVo::mAttType);
}

void ReinforceModel::onSuperDevelopPlayerCb(const Json::Value& data) {
  mPropNum1 = integer(data, "propOne");
  mPropNum2 = integer(data, "propTwo");
  // The two item counts above are kept even if the level is missing and the request fails.
  if (member(data, "level").isNull()) return void(fail());
  mLevelUp = integer(data, "level");
  mPromoteZhanli = integer(data, "zhanli");
}

// Items, grade and chances are stored before the check, so they are up to date even if the
// response lacks the player or the grade and fail() is called.
void ReinforceModel::onPlayerPromote(const Json::Value& data) {
  mProp = integer(data, "propNum");
  mGradation = integer(data, "gradation");
  onPromoteProb(data);
  if (!member(data, "player").isObject() || member(data, "gradation").isNull()) return void(fail());
  mPromoteZhanli = integer(data["player"], "zhanli");
}

// Also serves onPlayerPromote, whose response has the same two fields.
void ReinforceModel::onPromoteProb(const Json::Value& data) {
  mProbNum = integer(data, "prob");
  mAddProb = integer(data, "addProb");
}

void ReinforceModel::onSkillBreakCb(const Json::Value& data) {
  // Stands before the check, so the coins are stored even from a response without a skill level.
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  if (member(data, "skillBreach").isNull()) return void(fail());
  mSkillBreakLevel = integer(data, "skillBreach");
  mSkillPropNum1 = integer(data, "prop1");
  mSkillPropNum2 = integer(data, "prop2");
}

void ReinforceModel::onAwakePlayerCb(const Json::Value& data) {
  const IntDictionary counts = readItemCounts(list(data, "propList"));
  mQianli = integer(data, "qianli");
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  if (const auto* gems = counts.at(item::kGem)) user().teamInfo.setGem(gems->value);
  // Read back from team state, not from the response: if the list has no gems, this is the balance
  // known before.
  mPropNum1 = user().teamInfo.getGem();
  mPropNum2 = numberIn(counts.at(item::kAwakening));
}

void ReinforceModel::onDecomposePlayer(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  // Without a total in the response, the gems in team state are used, so the number shown does not
  // drop to 0.
  mProp = totalIn(data, "prop").value_or(user().teamInfo.getGem());
  mGradePropNum = integer(data, "gradeProp");
}

// ---- remould

void ReinforceModel::onRemouldPlayerCb(const Json::Value& data) {
  mPropNum1 = integer(data, "propNum1");
  mPropNum2 = integer(data, "propNum2");
  // A response without this list leaves the owned skins as they are.
  if (const Json::Value& skins = member(data, "playerSkinList"); skins.isArray())
    readSkins(skins, user().playerSkinDic);
}

bool ReinforceModel::seniorRemouldPlayer(const std::string& playerId, int position, int reformValue, int reformValue2,
                                         Call<> done) {
  constexpr int kMainPositions = 6;
  Parameters parameters{{"playerId", playerId}, {"position", position}};
  // Only positions above 6 send the reform values: position 6 sends two parameters, position 7
  // sends four.
  if (position > kMainPositions) {
    parameters.set({"reformValue", reformValue});
    parameters.set({"reformValue2", reformValue2});
  }
  return post(2099, parameters, &ReinforceModel::onSeniorRemouldPlayerCb, done);
}

void ReinforceModel::onSeniorRemouldPlayerCb(const Json::Value& data) {
  static constexpr FieldOf<GoodsExVo> kItem[] = {{"propertyId", &GoodsExVo::mGoodsId}, {"num", &GoodsExVo::mGoodsNum}};
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  awardDic.clear();
  readList(awardDic, member(data, "propList"), kItem);
}

void ReinforceModel::onNewRemouldPlayerCb(const Json::Value& data) {
  // Checked first, so a response without the list changes neither the coins nor the skins.
  if (!hasList(data, "playerReformAdd")) return void(fail());
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  mPropNum1 = integer(data, "propNum");
  readReforms(list(data, "playerReformAdd"), playerReformAddDic);
  auto skin = make<PlayerSkinDataVo>();
  read(*skin, member(data, "skin"), kPlayerSkinData);
  // A response without a skin leaves the id 0, and such a record must not enter team state.
  if (skin->getSkinId() > 0) user().playerSkinDic.set(skin->getSkinId(), skin);
}

// ---- gifts

void ReinforceModel::onFetterGiftInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PlayerFetterGiftVo> kGift[] = {FIELDS(PlayerFetterGiftVo, PropId),
                                                          {"num", &PlayerFetterGiftVo::mUseNum}};
  // Entries are keyed by item, so those of gifts no longer listed would survive without this.
  fetterGiftDic.clear();
  readList(fetterGiftDic, member(data, "giftList"), kGift, &PlayerFetterGiftVo::mPropId);
}

// The part that a single gift and the giving of several at once have in common. It resets
// fetterGivingGift, so whatever else belongs there has to be written after this call.
void ReinforceModel::readBond(const Json::Value& data) {
  static constexpr FieldOf<PlayerFetterGivingGiftVo> kBond[] = {
      FIELDS(PlayerFetterGivingGiftVo, AwardStatus, Exp, Level)};
  static constexpr FieldOf<PlayerFetterTalkVo> kTalk[] = {
      FIELDS(PlayerFetterTalkVo, ManagerTalkId, ManagerTalk, PlayerTalkId, PlayerTalk)};
  // Clears the former gift's talk and goods, which the fields read below might not overwrite.
  fetterGivingGift = {};
  read(fetterGivingGift, data, kBond);
  // The talk is optional. Its entry 0 is created only if there is one, so an empty talkDic means
  // that nothing was said.
  if (const Json::Value& talk = member(data, "talk"); talk.isObject())
    read(fetterGivingGift.talkDic.need(0), talk, kTalk);
  fetterGivingGift.setZhanli(integer(member(data, "player"), "zhanli"));
}

void ReinforceModel::onFetterPlayerCb(const Json::Value& data) {
  // Has to come first, because its reset would wipe the counts and goods written below.
  readBond(data);
  fetterGivingGift.setPropTodayNum(integer(data, "propTodayNum"));
  fetterGivingGift.setPropNum(integer(data, "remainPropNum"));
  parseCommonAward(member(data, "propList"), fetterGivingGift.propDic);
}

// The counts for each item go into fetterGiftDic, which readBond does not reset. Here mUseNum is
// filled from "propTodayNum", while onFetterGiftInfoCb fills it from "num".
void ReinforceModel::onOneKeyFetterCb(const Json::Value& data) {
  static constexpr FieldOf<PlayerFetterGiftVo> kGift[] = {FIELDS(PlayerFetterGiftVo, PropId),
                                                          {"propTodayNum", &PlayerFetterGiftVo::mUseNum},
                                                          {"remainNum", &PlayerFetterGiftVo::mPropNum}};
  fetterGiftDic.clear();
  readList(fetterGiftDic, member(data, "remainPropList"), kGift, &PlayerFetterGiftVo::mPropId);
  readBond(data);
}

// ---- honour players

void ReinforceModel::onHorPlayerUpgradeCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Coin, Diamond)});
  parseCommonAward(member(data, "propList"), awardDic);
}

void ReinforceModel::onHorPlayerRisingStarCb(const Json::Value& data) {
  onHorPlayerUpgradeCb(data);
  parseCommonAward(member(data, "returnProp"), returnPropDic);
}

void ReinforceModel::onHorPlayerAdvancedCb(const Json::Value& data) {
  // Without a grade in the response, the player would lose all his grades.
  if (member(data, "gradation").isNull()) return void(fail());
  // Follows the check, so that a response without a grade leaves balances and goods unchanged.
  onHorPlayerUpgradeCb(data);
  mAddProb = integer(data, "addProb");
  mGradation = integer(data, "gradation");
}

void ReinforceModel::onGetHorAdvancedInfoCb(const Json::Value& data) {
  static constexpr FieldOf<PropertyVo> kItem[] = {{"id", &PropertyVo::mPropId}, {"num", &PropertyVo::mPropNum}};
  // This response calls the value "prob", that of an advance calls it "addProb". Both end in
  // mAddProb, so the later response wins.
  mAddProb = integer(data, "prob");
  readList(advanceItemDic, member(data, "propList"), kItem, &PropertyVo::mPropId);
}
