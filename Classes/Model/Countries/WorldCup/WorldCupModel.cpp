/*
 * Stores the responses for the season's main page, the levels of the cup, the shop and the tasks.
 * State is shared between requests: the main page fills worldCupMainVo and a claimed level updates
 * it, while the shop's list and a purchase both set Score. The other fields keep what the last
 * response with them has brought.
 */
#include "Model/Countries/WorldCup/WorldCupModel.h"

#include "Util/Clock/SchedulerUtil.h"

void WorldCupModel::onGetMainInfoCb(const Json::Value& data) {
  using M = WorldCupModel;
  // The pairs at the end are for keys that differ from the field's name, such as
  // "jigsawOpenStatus" for WorldPuzzleOpenStatus.
  static constexpr FieldOf<M> kHub[] = {
      FIELDS(M, WorldClassicOpenStatus, WorldClassicCorridorStatus, WorldAnchorStatus, WorldAnchorOpenStatus,
             WorldWayAloneOpenStatus, WorldWayAlone, TourOpenStatus, MatchUrl),
      {"eggsOpenStatus", &M::mWorldGoldenEggOpenStatus},
      {"jigsawOpenStatus", &M::mWorldPuzzleOpenStatus},
      {"matchStatus", &M::mTopMatchStatus},
      {"britishOpenStatus", &M::mTopMatchOpenStatus}};
  static constexpr FieldOf<WorldCupMainVo> kCup[] = {
      FIELDS(WorldCupMainVo, StartTime, TrophyLevel, LastLevel, LastProp, PropNum, AwardStatus, TaskAward)};
  // Both tables read the same object: the entrances' states go to the model, the cup's values to
  // worldCupMainVo.
  read(*this, data, kHub);
  read(worldCupMainVo, data, kCup);
}

void WorldCupModel::onPhaseAwardListCb(const Json::Value& data) {
  // The four PropType fields aren't read from the response; they keep the values given in their
  // declarations.
  static constexpr FieldOf<WorldCupPhaseVo> kPhase[] = {FIELDS(WorldCupPhaseVo, Id, Name, PropId1, PropNum1, UserNum1,
                                                               PropId2, PropNum2, UserNum2, PropId3, PropNum3, UserNum3,
                                                               PropId4, PropNum4, AwardStatus)};
  readList(phaseDic, member(data, "awardList"), kPhase, &WorldCupPhaseVo::mId);
}

void WorldCupModel::onLignquPhaseAwardCb(const Json::Value& data) {
  worldCupMainVo.setTrophyLevel(integer(data, "level"));
}

void WorldCupModel::onGetLPZListCb(const Json::Value& data) {
  static constexpr FieldOf<WorldCupGiftVo> kGift[] = {FIELDS(WorldCupGiftVo, MallId, BuyPlayerId, AdvancedPlayerId,
                                                             PropId1, PropNum1, PropId2, PropNum2, MaxBuyCount,
                                                             BuyCount, AdvancedStatus, UserNum1, UserNum2)};
  static constexpr FieldOf<WorldCupModel> kShop[] = {FIELDS(WorldCupModel, Score, MallStatus)};
  read(*this, data, kShop);
  // Turns a duration into a point in time: with a serverTime of 1000 and a "remainTime" of 60 it
  // stores 1060. The value therefore doesn't have to be counted down.
  setRemainTime(SchedulerUtil::getInstance()->serverTime + integer(data, "remainTime"));
  readList(giftDic, member(data, "mallList"), kGift);
  for (auto [place, gift] : giftDic) gift.setIdx(static_cast<int>(place));
}

void WorldCupModel::onGoumaiLPZAwardCb(const Json::Value& data) {
  static constexpr FieldOf<WorldCupModel> kBought[] = {{"id", &WorldCupModel::mAdvancedPlayerId},
                                                       FIELDS(WorldCupModel, Score)};
  read(*this, data, kBought);
}

void WorldCupModel::onGetTaskListCb(const Json::Value& data) {
  static constexpr FieldOf<WorldCupTaskVo> kTask[] = {
      FIELDS(WorldCupTaskVo, Id, Type, Name, NeedNum, TaskCoun, AwardStatus)};
  // Here "awardList" holds tasks, and the goods of each are in its "propList". In the answer to
  // lingquTaskAward the same key holds the goods themselves.
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto task = make<WorldCupTaskVo>();
    read(*task, entry, kTask);
    parseCommonAward(member(entry, "propList"), task->propDic);
    taskDic.set(task->getId(), task);
  }
}

void WorldCupModel::onLingquTaskAwardCb(const Json::Value& data) {
  parseCommonAward(member(data, "awardList"), awardDic);
}
