/*
 * Declares a tabbed screen that holds the offers, price and vouchers for its two pages. Requests
 * start from entering or from the pages' callbacks, and the answers go through one Pending object
 * back to the pages.
 */
#pragma once
#include "Model/Staff/Coach/CoachRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/TabHost.h"

class CoachOfferPage;
class Pop;
class SeniorCoachPage;
class TipItem;

// The recruitment of coaches: the offers of the day, and senior coaches for vouchers. This screen sends the requests of
// both pages.
class StadiumCoachRecruitLayer : public TabHost {
 public:
  enum { kOrdinary = 1, kSenior = 2 };
  explicit StadiumCoachRecruitLayer(int firstTab = kOrdinary);
  ~StadiumCoachRecruitLayer() override;
  bool init() override;
  void onEnter() override;
  void onExit() override;

 protected:
  bool mayLeave(int toTag) override;
  void entered(int tag) override;
  void madeButtons() override;

 private:
  void requestEnter();
  void enterCb(CoachRecruitModel& model);
  void showOffers();
  void takePaidOffers(const CoachRecruitModel& model);
  void refresh();
  void refreshCb(CoachRecruitModel& model);
  void sign(const CoachRecruitVo& offer);
  void signCb(CoachRecruitModel& model);
  void askFeatured();
  void bqZhizunCb(CoachRecruitModel& model);
  void askSeniorCount(int coachId);
  void seniorSign(int count);
  void seniorSignCb(CoachRecruitModel& model);
  void gainSenior(int count);

  int firstTab_;
  Dictionary<CoachRecruitVo> offers_;
  int seniroCost_ = 0, userTicket_ = 0;
  // Purchase in progress: written when it is started and read by its callback.
  int signedCoachId_ = 0, signedCount_ = 0;
  Ref<CoachOfferPage> ordinary_;
  Ref<SeniorCoachPage> senior_;
  // Mark on the senior tab's button, created in madeButtons().
  TipItem* seniorTip_ = nullptr;
  // Weak, since the pop can close before this layer does.
  Weak<Pop> quantity_;
  Pending<CoachRecruitModel> request_;
};
