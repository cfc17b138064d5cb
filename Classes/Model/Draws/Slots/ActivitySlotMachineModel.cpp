/*
 * Reads the replies of the slot machine, two of them through tables that pair reply keys with
 * fields. The club's fruit points come as "propNum" in all three replies and land in the same
 * FruitNum, so the last reply to arrive decides it. A spin also updates the total of all clubs,
 * the three symbols and the diamond balance, but not the club's rank, which comes with the info
 * reply.
 */
#include "Model/Draws/Slots/ActivitySlotMachineModel.h"

#include "Model/Readers/Balances.h"

namespace {

using Slots = ActivitySlotMachineModel;

constexpr FieldOf<Slots> kSlotInfo[] = {FIELDS(Slots, ActivityStatus, RemainingTime, FirstName, FirstUid, TeamRank),
                                        {"sumFruit", &Slots::mSumFruitNum},
                                        {"propNum", &Slots::mFruitNum}};
constexpr FieldOf<Slots> kSlotBet[] = {{"one", &Slots::mRewardOne},        {"two", &Slots::mRewardTwo},
                                       {"three", &Slots::mRewardThree},    {"propNum", &Slots::mFruitNum},
                                       {"sumFruit", &Slots::mSumFruitNum}, FIELDS(Slots, AddPropNum)};

}  // namespace

void ActivitySlotMachineModel::onGetSlotMachineInfoCb(const Json::Value& data) {
  read(*this, data, kSlotInfo);
  parseCommonAward(list(data, "firstAwardList"), firstAwardDic);
}

void ActivitySlotMachineModel::onGetSlotMachineBetCb(const Json::Value& data) {
  read(*this, data, kSlotBet);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void ActivitySlotMachineModel::onGetSlotMachineRankCb(const Json::Value& data) {
  setFruitNum(integer(data, "propNum"));
  readDrawRanks(list(data, "rankList"), rankDic);
}
