#pragma once
#include "Model/Equipment/Package/PropertyModel.h"
#include "Scenes/Staff/CoachCard/CoachStepLayer.h"

// The screen on which a coach of the best quality with all stars gains a level of awakening.
class CoachAwakeLayer : public CoachStepLayer {
 public:
  explicit CoachAwakeLayer(int coachId) : firstId_(coachId) {}
  bool init() override;
  void onEnter() override;

 private:
  void showCost(const CoachInstanceVo& coach, const CoachInstanceVo* next) override;
  bool mayStep(const CoachInstanceVo& coach) override;
  void takeAnswer(const CoachModel& model) override;
  void onProNumCb(PropertyModel& model);
  void updatePro();

  const int firstId_;
  int level_ = 0;  // awakening of the coach that was shown last
  Label *cards_ = nullptr, *items_ = nullptr;
  Pending<PropertyModel> count_;
};
