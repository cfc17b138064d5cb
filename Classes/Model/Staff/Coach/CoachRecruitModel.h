#pragma once
#include <optional>
#include <vector>

#include "Net/BaseModel.h"

// A coach on offer.
struct CoachRecruitVo : BaseObject {
  static constexpr int kNew = 1, kForDiamonds = 1, kOpen = 0, kSigned = 1;
  FIELD(int, RecruitId)
  FIELD(int, CoachId)
  FIELD(int, CoachStatus)  // kNew: the club does not own the coach
  FIELD(int, CoachStar)
  FIELD(int, CoachNum)
  FIELD(int, NeedStarNum)  // cards needed for the coach's next star
  FIELD(int, BuyType)      // kForDiamonds, or 2 for coins
  FIELD(int, Price)
  FIELD(int, RecruitStatus)
};

// Requests for signing coaches.
class CoachRecruitModel : public BaseModel {
 public:
  FIELD(int, SeniroCost)  // vouchers for one senior coach
  FIELD(int, UserTicket)
  std::optional<int> ticketsLeft;         // after a senior coach was signed
  Dictionary<CoachRecruitVo> recruitDic;  // by recruit id
  std::vector<int> zhizunArray;           // the featured coaches

  bool enter(Call<> done) { return post(1205, &CoachRecruitModel::onEnterCb, done, Asking); }
  bool refresh(Call<> done) { return post(1206, &CoachRecruitModel::readOffers, done); }
  bool sign(int recruitId, Call<> done) {
    return post(1207, {{"recruitId", recruitId}}, &CoachRecruitModel::onSignCb, done);
  }
  bool benqiZhizun(Call<> done) { return post(1245, &CoachRecruitModel::onBqZhizunCb, done, Asking); }
  bool seniorSign(int coachId, int count, Call<> done) {
    return post(2260, {{"coachId", coachId}, {"count", count}}, &CoachRecruitModel::onSeniorSignCb, done);
  }

 private:
  void readOffers(const Json::Value& data);
  void onEnterCb(const Json::Value& data);
  void onSignCb(const Json::Value& data);
  void onBqZhizunCb(const Json::Value& data);
  void onSeniorSignCb(const Json::Value& data);
};
