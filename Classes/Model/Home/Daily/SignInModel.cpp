/*
 * Reads the month's sign-in state and the goods from signing today, signing a missed day or
 * claiming a reward for a number of days. Handlers report a missing list through fail() and stop,
 * so what they stored before that check stays in the model.
 */
#include "Model/Home/Daily/SignInModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Gained.h"

namespace {

constexpr FieldOf<SignInVo> kMonth[] = {
    FIELDS(SignInVo, Type, Day, Month, AddCount, AddSumCount, NewDay, ReduDiamond, MaxSumCount)};
constexpr FieldOf<SignIngData> kDay[] = {
    FIELDS(SignIngData, Id, Day, Status, PropType, PropId, PropNum, Icon1, Icon2, Icon3, VipLevel)};
constexpr FieldOf<CountAwardVo> kAward[] = {FIELDS(CountAwardVo, Id, Count), {"awardStatus", &CountAwardVo::mStatus}};
constexpr FieldOf<GoodsExVo> kProp[] = {FIELDS(GoodsExVo, Icon1, Icon2, Icon3),
                                        {"id", &GoodsExVo::mGoodsId},
                                        {"num", &GoodsExVo::mGoodsNum},
                                        {"ps", &GoodsExVo::mPrice},
                                        {"type", &GoodsExVo::mGoodsType}};

}  // namespace

void SignInModel::onGetSignInDataCb(const Json::Value& data) {
  // A new record starts with an empty dayList, so the days appended below are those of this
  // response alone.
  signInVo = make<SignInVo>();
  read(*signInVo, data, kMonth);
  if (member(data, "siginList").isNull()) return void(fail("eee"));
  for (const Json::Value& entry : list(data, "siginList")) {
    auto day = make<SignIngData>();
    read(*day, entry, kDay);
    signInVo->dayList.push_back(day);
  }
  // A failure here comes after the days were read: signInVo is complete, but countAwardDic is
  // untouched.
  if (member(data, "awardList").isNull()) return void(fail("eee"));
  const Json::Value& awards = list(data, "awardList");
  readList(countAwardDic, awards, kAward);
  // The goods are nested in the awards, so they need a second pass. The key of an award is used as
  // the index of its JSON entry, which ties this loop to the way readList() numbers its entries.
  for (auto [place, award] : countAwardDic)
    readList(award.goodsDic, list(awards[static_cast<int>(place)], "propList"), kProp);
}

void SignInModel::onGetSignInActionCb(const Json::Value& data) {
  if (member(data, "list").isNull()) return void(fail("list error"));
  readGained(list(data, "list"), signInGoodsDic);
}

void SignInModel::onGetSignInAddActionCb(const Json::Value& data) {
  constexpr FieldOf<SignInAddVo> kCost[] = {FIELDS(SignInAddVo, Diamond, ReduDiamond)};
  signInAddVo = make<SignInAddVo>();
  read(*signInAddVo, data, kCost);
  // Without the list, signInAddVo already has the new prices but no goods, and the team's diamonds
  // are not updated.
  if (member(data, "list").isNull()) return void(fail("list error"));
  readGained(list(data, "list"), signInAddVo->goodsDic);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}

void SignInModel::onGetSignInAwardActionCb(const Json::Value& data) {
  if (member(data, "awardList").isNull()) return void(fail("list error"));
  readList(awardGoodsDic, list(data, "awardList"), kProp);
}
