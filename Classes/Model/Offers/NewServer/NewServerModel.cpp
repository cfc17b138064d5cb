/*
 * Turns the responses for the new server's panels into dictionaries. Gifts are grouped by day,
 * ranks and recharging share a reader, and a purchase is read like a claim once the diamonds are
 * stored. Each info reader also renews the time left.
 */
#include "Model/Offers/NewServer/NewServerModel.h"

#include "Model/Readers/Balances.h"

void NewServerModel::giftInfoCb(const Json::Value& data) {
  static constexpr FieldOf<NewServerDayVo> kGift[] = {
      FIELDS(NewServerDayVo, Id, Price, Desc, DiscountPrice, VipLevel, BuyStatus)};
  setTime(integer(data, "time"));
  setNewDay(integer(data, "newDay"));
  for (const Json::Value& entry : list(data, "list")) {
    const auto day = make<NewServerDay>();
    for (const Json::Value& offer : list(entry, "awardList")) {
      const auto gift = make<NewServerDayVo>();
      read(*gift, offer, kGift);
      parseCommonAward(member(offer, "propList"), gift->propDic);
      day->gifts.set(gift->getId(), gift);
    }
    // Gifts are found in two steps: gift 7 of day 3 is under 3 here, then under 7 in that day's
    // gifts.
    dayDic.set(integer(entry, "day"), day);
  }
}

// Serves both rankInfo and rechargeInfo, so whether Rank is a rank or an amount depends on the
// request.
void NewServerModel::rewardsCb(const Json::Value& data) {
  static constexpr FieldOf<NewServerRankVo> kReward[] = {FIELDS(NewServerRankVo, Id, Desc, Rank, AwardStatus)};
  setTime(integer(data, "time"));
  setNewRank(integer(data, "newRank"));
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto reward = make<NewServerRankVo>();
    read(*reward, entry, kReward);
    parseCommonAward(member(entry, "propList"), reward->propDic);
    rankDic.set(reward->getId(), reward);
  }
}

void NewServerModel::starInfoCb(const Json::Value& data) {
  static constexpr FieldOf<NewServerStarVo> kStar[] = {FIELDS(NewServerStarVo, Club, PlayerId)};
  setTime(integer(data, "time"));
  setPropNum(integer(data, "propNum"));
  // The last argument makes the club the key instead of the place in the list.
  readList(starDic, member(data, "list"), kStar, &NewServerStarVo::mClub);
}

// The new balance does not include the goods yet: the screen adds them, diamonds too (ActivityPanel::gain).
void NewServerModel::boughtCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  takenCb(data);
}

void NewServerModel::takenCb(const Json::Value& data) { parseCommonAward(member(data, "awardList"), awardDic); }
