/*
 * Builds the packages from the info response, each with its discounts and goods. A purchase only
 * renews the diamonds, so counts and prices in pkgDic stay as they were until the info is read
 * again.
 */
#include "Model/Offers/Funds/ActivityWorthyPurchaseModel.h"

#include "Model/Readers/Balances.h"

void ActivityWorthyPurchaseModel::onGetInfoCb(const Json::Value& data) {
  using Model = ActivityWorthyPurchaseModel;
  static constexpr FieldOf<Model> kHead[] = {{"status", &Model::mActivityStatus},
                                             FIELDS(Model, CountDown, RemissionDiamond)};
  // The text is the key to look for in the response, so a corrected spelling would leave PackageId
  // unread.
  static constexpr FieldOf<WorPurPkgInfo> kPackage[] = {{"pakcageId", &WorPurPkgInfo::mPackageId},
                                                        FIELDS(WorPurPkgInfo, PackageName, Discount, Status, BuyStatus,
                                                               BuyCount, Price, NowPrice, BuyPrice, RemainBuyCount)};
  static constexpr FieldOf<DisCountInfo> kDiscount[] = {{"desDisCount", &DisCountInfo::mDesDiscount},
                                                        FIELDS(DisCountInfo, NeedCount, LimitCount)};
  read(*this, data, kHead);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  for (const Json::Value& entry : list(data, "packageList")) {
    const auto package = make<WorPurPkgInfo>();
    read(*package, entry, kPackage);
    package->setId(pkgDic.count());
    readList(package->discountDic, member(entry, "discountList"), kDiscount);
    // The table for discounts reads no id, so each takes its key in discountDic.
    for (auto [place, discount] : package->discountDic) discount.setId(static_cast<int>(place));
    parseCommonAward(member(entry, "propList"), package->propDic);
    // The id was the count before this insertion, so the third package of a new model gets 2.
    pkgDic.set(package->getId(), package);
  }
}

void ActivityWorthyPurchaseModel::onGoumaiCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}
