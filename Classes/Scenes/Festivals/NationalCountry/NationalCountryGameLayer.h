#pragma once
#include <vector>

#include "Model/Festivals/NationalCountry/NationalCountryModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Clock/SchedulerUtil.h"

// A target worth 40, 50 or 60 points. When it is hit, it turns over and disappears.
class NationalCountryScoreItem : public Widget {
 public:
  explicit NationalCountryScoreItem(int points);
  bool init() override;
  int points() const { return points_; }
  void reset();  // turns the target face up again
  void turnToBack();
  Call<> onHit;

 private:
  void toBackCb();
  void toHitCb();

  int points_;
  bool isFaceUp_ = true;
  ImageView *back_ = nullptr, *front_ = nullptr;
};

// Shots at twelve targets for the supported country. A swinging arrow chooses the column, and the power chooses the
// row.
class NationalCountryGameLayer : public SubLayer {
 public:
  NationalCountryGameLayer(int activityId, const Ref<NatianalCountryMainInfoRespVo>& info)
      : activityId_(activityId), info_(info) {}
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;
  static int rowOf(float power);  // 0 is the lowest row

 private:
  void addTargets();
  Vec targetPlace(size_t index) const;
  void takeCount(NationalCountryModel& model);
  void enterStartState();
  void enterAngleState();
  void enterPowerState();
  void showShootAnimation();
  void strike();
  void swing();
  void movePower(float seconds);
  void showAction(const char* button);  // shows only the button that can be tapped now
  void onShootAnimationFinished();
  void onScoreCb();

  int activityId_;
  Ref<NatianalCountryMainInfoRespVo> info_;
  Widget* layout_ = nullptr;
  std::vector<NationalCountryScoreItem*> targets_;  // by index
  NationalCountryScoreItem* target_ = nullptr;
  int column_ = 0;
  float power_ = 0;
  bool isFlying_ = false;
  long long day_ = serverDay();  // day of the last known FreeCount
  Pending<NationalCountryModel> model_;
};
