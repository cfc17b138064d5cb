#pragma once
#include <array>

#include "Model/Equipment/Package/PropertyModel.h"
#include "Model/Staff/Coach/CoachUpgreadeModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Staff/Coach/CoachFacts.h"

class CoachActions;
class CoachBigItem;
class PowerProgressBar;

// All about a coach: card, attributes, tactic, and his description or the buttons that develop him.
class CoachCardInfoLayer : public SubLayer {
 public:
  // "confirm" adds a button that closes the card and posts "coachselectbattle".
  CoachCardInfoLayer(const ConfigCoachItem& item, bool confirm, bool develop);
  bool init() override;
  void onEnter() override;

 private:
  float addBoard();  // returns the y of its lower edge, like the next function
  float addTactic(float y);
  Sprite* addHeading(Node& to, const char* picture, float top);
  void addDescription(float y);
  void addTraining(float y);
  void showCoach();
  void showTraining(bool training);
  void updateData();
  void onTransferred(Object* ids);
  void onSources();
  void onToggle() { showTraining(description_->isVisible()); }
  void okBtnCallback();
  void onProNumCb(PropertyModel& model);
  void requestState();
  void onStateCallback(CoachUpgreadeModel& model);

  const Ref<ConfigCoachItem> item_;
  const bool confirm_, develop_;
  CoachBigItem* card_ = nullptr;
  std::array<PowerProgressBar*, std::size(kCoachAttributes)> bars_{};
  Label *star_ = nullptr, *tactic_ = nullptr;
  Node *description_ = nullptr, *training_ = nullptr;
  CoachActions* actions_ = nullptr;
  ControlButton *toDescription_ = nullptr, *toTraining_ = nullptr;
  Pending<PropertyModel> count_;
  Pending<CoachUpgreadeModel> slots_;
};
