#pragma once
#include <array>

#include "Model/Staff/Coach/CoachModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SubLayer.h"

// A coach's two formations: choosing them, studying them level by level, and exchanging one for diamonds.
class CoachStudyLayer : public SubLayer {
 public:
  explicit CoachStudyLayer(int coachId = 0) : coachId_(coachId) {}  // 0: the player has to choose a coach first
  bool init() override;
  void onEnter() override;

 private:
  CoachInstanceVo* coach() const;
  int formationOf(size_t slot) const;
  void show();
  void showCoach(const CoachInstanceVo& coach);
  void showPage(size_t slot);
  void showStudy(Widget& panel, size_t slot, const CoachInstanceVo& coach);
  void chooseCoach();
  void exchangeCallback(int coachId) { coachId_ = coachId; }
  bool workOn(Widget* button);  // selects the slot of a tapped button; returns false while a request is open

  void onSelect(Widget* button);
  void selectCallback(int formation);
  void selectCb();
  void onStudy(Widget* button);
  void studyCb(CoachModel& model);
  void onReset(Widget* button);
  void resetCallback();
  void requestReset(int formation);
  void resetCb();

  int coachId_;
  size_t slot_ = 0;    // 0 mastery, 1 adept
  int formation_ = 0;  // the formation of the last request
  Widget* head_ = nullptr;
  std::array<Widget*, 2> pages_{};
  HeldItems held_;
  Pending<CoachModel> request_;
};
