#pragma once
#include "Model/Grounds/Advertise/AdvertiseRecords.h"
#include "Net/BaseModel.h"

// Requests for the advertising centre: the club's fans, the brands on offer, and the deals with their sponsors.
class AdvertiseCenterModel : public BaseModel {
  using Self = AdvertiseCenterModel;

 public:
  enum Code { kNotInTime = 4245, kChanged = 4247, kGone = 4250, kVipNeeded = 9585 };

  FIELD(long long, Fensi)  // the club's fans; nearly every response updates them

  // ---- the centre
  FIELD(int, Level)
  FIELD(std::string, Size)
  FIELD(long long, Add)  // fans won since the last count; below 0: lost
  FIELD(int, Speed)
  FIELD(int, Target)
  FIELD(int, AwardStatus)  // above 0: the building has a red dot
  FIELD(int, SignCount)
  FIELD(int, SignStatus)
  FIELD(int, AwardTip)        // 1: brand marketing has an award, 2: league sponsorship, 3: both
  FIELD(int, AwardAddStatus)  // 1: the club receives the goods of awardDic
  Dictionary<AdFensiVo> fensiDic;
  Dictionary<GoodsExVo> awardDic;  // also set by a claim or a settlement
  bool getAdCenterInfo(int type, Call<> done) { return post(1791, {{"type", type}}, &Self::onGetAdCenterInfoCb, done); }

  // ---- the brands on offer for one kind of deal
  AdBusinessInfoVo businessInfo;
  bool getAdList(int type, bool showLoading, Call<> done) {
    return post(1792, {{"type", type}}, &Self::onAdListCb, done, showLoading ? Loading : Quiet);
  }
  bool getSearchBusinsee(int type, int operation, const std::string& awardType, Call<> done) {
    return post(1798, {{"type", type}, {"operation", operation}, {"awardType", awardType}}, &Self::onPaid, done);
  }

  // ---- a deal
  Ref<AdPPXYVo> ppyxInfo;
  Ref<AdLQZZVo> lqzzInfo;
  Ref<AdPublicWelfareVo> welfareInfo;
  bool getPPYXInfo(int brandId, Call<> done) { return post(1807, {{"brandId", brandId}}, &Self::onPPYXInfoCb, done); }
  bool getLQZZInfo(int brandId, Call<> done) { return post(1810, {{"brandId", brandId}}, &Self::onLQZZInfoCb, done); }
  bool getGYXMInfo(int brandId, Call<> done) {
    return post(1809, {{"brandId", brandId}}, &Self::onGYXMInfoCb, done, Asking);
  }

  // Signing, paying, negotiating and claiming may raise an event, whose text the page shows.
  FIELD(int, EventStatus)  // 1: EventDesc has a text
  FIELD(std::string, EventDesc)
  FIELD(int, SponorSchedule)
  bool getQianyue(int brandId, Call<> done) { return post(1808, {{"brandId", brandId}}, &Self::onEvent, done); }
  bool getTouru(int brandId, Call<> done) { return post(1800, {{"brandId", brandId}}, &Self::onPaid, done); }
  bool getProtect(int brandId, Call<> done) { return post(2046, {{"brandId", brandId}}, &Self::onPaid, done); }
  bool getTanPan(int brandId, int discount, Call<> done) {
    return post(1801, {{"brandId", brandId}, {"discount", discount}}, &Self::onTanPan, done);
  }
  bool getFangqi(int brandId, Call<> done) { return post(1802, {{"brandId", brandId}}, done); }
  bool getTiaozhan(int brandId, Call<> done) { return post(1804, {{"brandId", brandId}}, done); }
  bool getChakan(int brandId, Call<> done) { return post(1805, {{"brandId", brandId}}, done); }
  bool getLingqu(int brandId, Call<> done) { return post(1805, {{"brandId", brandId}}, &Self::onAwards, done); }
  bool getJieSuan(int brandId, Call<> done) { return post(2064, {{"brandId", brandId}}, &Self::onAwards, done); }

  // ---- the club's own deals
  FIELD(int, AwardCount)  // number of deals that the club has signed
  FIELD(int, MaxAwardCount)
  Dictionary<AdMyBusinessVo> myBusinessDic;  // by index
  bool getMyBusinessInfo(Call<> done) { return post(1803, &Self::onMyBusinessInfoCb, done, Asking); }

 private:
  void onGetAdCenterInfoCb(const Json::Value& data);
  void onAdListCb(const Json::Value& data);
  void onPPYXInfoCb(const Json::Value& data);
  void onLQZZInfoCb(const Json::Value& data);
  void onGYXMInfoCb(const Json::Value& data);
  void onMyBusinessInfoCb(const Json::Value& data);
  void onEvent(const Json::Value& data);
  void onPaid(const Json::Value& data);
  void onTanPan(const Json::Value& data);
  void onAwards(const Json::Value& data);
};
