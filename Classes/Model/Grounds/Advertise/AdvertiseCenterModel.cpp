/*
 * Unpacks the answers about the club's fans, the brands on offer and the deals. Handlers for lists
 * and deals store the fan total and build their records with readBrand, which joins the part
 * common to all brands with the fields of one kind of deal; nested lists are attached afterwards.
 * Signing, paying, negotiating and claiming pass through onEvent for the text that the page shows.
 * None of these actions changes the stored deal records, so fresh values need another request for
 * the deal.
 */
#include "Model/Grounds/Advertise/AdvertiseCenterModel.h"

#include "Model/Readers/Balances.h"

namespace {

// Returns the first of the listed goods; the pages show no others.
Ref<GoodsExVo> firstOf(const Json::Value& awards) {
  Dictionary<GoodsExVo> goods;
  BaseModel::parseCommonAward(awards, goods);
  // Callers depend on an empty list giving null here, since null is how AdBrandVo marks a brand
  // without goods.
  return Ref<GoodsExVo>(goods.at(0));
}

// R has to derive from AdBrandVo, because the first table writes that base and the award is stored
// in it. Each call makes a new record.
template <class R>
Ref<R> readBrand(const Json::Value& from, Fields<R> fields) {
  static constexpr FieldOf<AdBrandVo> kLook[] = {{"nameIcon", &AdBrandVo::mName},
                                                 FIELDS(AdBrandVo, Star, Icon, EndTime)};
  const auto brand = make<R>();
  read(*brand, from, kLook);
  read(*brand, from, fields);
  brand->award = firstOf(list(from, "propList"));
  return brand;
}

constexpr FieldOf<AdFensiVo> kFanEvent[] = {FIELDS(AdFensiVo, Type, Desc)};

}  // namespace

void AdvertiseCenterModel::onGetAdCenterInfoCb(const Json::Value& data) {
  // The two award flags cross over: the key "awardStatus" belongs to AwardAddStatus, while
  // AwardStatus comes from "advetiseAwardStatus". Keep both as explicit pairs, with the key's
  // spelling as it is.
  static constexpr FieldOf<Self> kCentre[] = {FIELDS(Self, Level, Size, Target, SignCount, SignStatus, AwardTip),
                                              {"gainFans", &Self::mSpeed},
                                              {"advetiseAwardStatus", &Self::mAwardStatus},
                                              {"awardStatus", &Self::mAwardAddStatus}};
  read(*this, data, kCentre);
  setFensi(number(data, "fansNum"));
  // With 1200 fans now and 1000 at the last count this gives 200; with 900 now it gives -100. A
  // total of 0 gives 0 instead of a loss of the whole former count.
  setAdd(getFensi() ? getFensi() - number(data, "lastFansNum") : 0);
  storeBalances(data, {FIELDS(TeamInfoVo, Coin)});
  readList(fensiDic, list(data, "fansEvent"), kFanEvent);
  parseCommonAward(list(data, "awardList"), awardDic);
}

void AdvertiseCenterModel::onAdListCb(const Json::Value& data) {
  static constexpr FieldOf<AdBusinessInfoVo> kCounts[] = {FIELDS(
      AdBusinessInfoVo, BrandFreeCount, OpponentFreeCount, BrandDiamond, OpponentDiamond, AwardCount, MaxAwardCount)};
  static constexpr FieldOf<AdDetailVo> kDetail[] = {
      FIELDS(AdDetailVo, Id, Type, Status, AwardStatus, GainFans, AdStatus, Uid, TeamName, Desc, ProtectStatus)};
  setFensi(number(data, "fansNum"));
  read(businessInfo, data, kCounts);
  for (const Json::Value& entry : list(data, "brandList")) {
    const auto brand = readBrand<AdDetailVo>(entry, kDetail);
    businessInfo.brandDic.set(brand->getId(), brand);
  }
}

void AdvertiseCenterModel::onPPYXInfoCb(const Json::Value& data) {
  static constexpr FieldOf<AdPPXYVo> kDeal[] = {
      FIELDS(AdPPXYVo, BrandId, GainStatus, PassTime, MatchStatus, AtkName, DefDesc, GainFans, Status, Uid, TeamName),
      FIELDS(AdPPXYVo, Cost, NatureAdd, ProtectStatus, ProtectDiamond, ProtectNum, ProtectCurMaxNum, ProtectMaxNum),
      {"currGainFans", &AdPPXYVo::mCurrentGainFans}};
  setFensi(number(data, "fansNum"));
  // The record is replaced, not updated, and this must come before the fan events are read, as
  // ppyxInfo is null until the first answer.
  ppyxInfo = readBrand<AdPPXYVo>(data, kDeal);
  readList(ppyxInfo->fanEventDic, list(data, "fanEvent"), kFanEvent);
}

void AdvertiseCenterModel::onLQZZInfoCb(const Json::Value& data) {
  static constexpr FieldOf<AdLQZZVo> kDeal[] = {
      FIELDS(AdLQZZVo, Rank, MatchCount, Schedule, SignStatus, SponorSchedule), {"totalCount", &AdLQZZVo::mTotleCount}};
  static constexpr FieldOf<AdRankVo> kRank[] = {FIELDS(AdRankVo, Rank, Club, TeamName, Uid, Schedule)};
  setFensi(number(data, "fansNum"));
  lqzzInfo = readBrand<AdLQZZVo>(data, kDeal);
  readList(lqzzInfo->rankDic, list(data, "rankList"), kRank);
}

void AdvertiseCenterModel::onGYXMInfoCb(const Json::Value& data) {
  using Project = AdPublicWelfareVo;
  // The key "fansAdd" occurs on two levels: the project's own value goes to FensiAdd, each
  // partner's to FansAdd.
  static constexpr FieldOf<Project> kProject[] = {FIELDS(Project, BrandId, FullStatus, MaxCount, Count),
                                                  {"signStatus", &Project::mStatus},
                                                  {"signSchedule", &Project::mPrecent},
                                                  {"fansAdd", &Project::mFensiAdd}};
  static constexpr FieldOf<AdPartnerVo> kPartner[] = {FIELDS(AdPartnerVo, Club, TeamName, Uid, FansAdd)};
  setFensi(number(data, "fansNum"));
  welfareInfo = readBrand<Project>(data, kProject);
  readList(welfareInfo->partnerDic, list(data, "partnerList"), kPartner);
}

void AdvertiseCenterModel::onMyBusinessInfoCb(const Json::Value& data) {
  using Deal = AdMyBusinessVo;
  static constexpr FieldOf<Deal> kDeal[] = {
      FIELDS(Deal, BrandId, Position, Type, PassTime, CurrGainFans, SignSchedule, FansAdd, MatchCount, TotalCount),
      FIELDS(Deal, Rank, SignStatus, NatureAdd, ProtectStatus)};
  setFensi(number(data, "fansNum"));
  // These are the model's own copies. onAdListCb puts the same two keys into businessInfo, where
  // maySign compares them, so each pair is only as recent as its own request.
  setAwardCount(integer(data, "awardCount"));
  setMaxAwardCount(integer(data, "maxAwardCount"));
  for (const Json::Value& entry : list(data, "myBrandList")) {
    const auto deal = readBrand<Deal>(entry, kDeal);
    // An entry carries two lists of goods: readBrand has taken "propList" as the award, and this
    // one is what the end of the deal brings.
    deal->settlement = firstOf(list(entry, "settlementProceeds"));
    myBusinessDic.set(myBusinessDic.count(), deal);
  }
}

void AdvertiseCenterModel::onEvent(const Json::Value& data) {
  static constexpr FieldOf<Self> kEvent[] = {FIELDS(Self, EventStatus, EventDesc)};
  read(*this, data, kEvent);
}

// A search for other brands also ends here, but no brands are read; the new offers have to be
// fetched with getAdList.
void AdvertiseCenterModel::onPaid(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  onEvent(data);
}

void AdvertiseCenterModel::onTanPan(const Json::Value& data) {
  // Sets the model's own SponorSchedule; the field of that name in lqzzInfo stays as onLQZZInfoCb
  // read it.
  setSponorSchedule(integer(data, "sponorSchedule"));
  onEvent(data);
}

void AdvertiseCenterModel::onAwards(const Json::Value& data) {
  onEvent(data);
  // Claims and settlements name their goods "propList", the centre's answer "awardList"; both end
  // up in awardDic.
  parseCommonAward(list(data, "propList"), awardDic);
}
