#pragma once
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/ServerStamp.h"

// Base of the elite-club screens, with the buttons at the bottom and the ways to other screens.
class HaomenScreen : public SubLayer {
 protected:
  static constexpr int kRules = 15;
  static constexpr Vec kLeftAnchor{0, 0.5f};
  static const LayoutHelp& area() { return *LayoutHelp::getInstance(); }
  static float footY() { return barButtonY(); }

  Sprite* addGround(std::string_view picture);
  void addStoreButton();
  ControlButton* addRecordButton(std::string_view disabled = "");

  virtual void push(const Ref<Layer>& screen);
  void replaceWith(const Ref<Layer>& screen);
  // Returns true if the request has failed. If the day has ended on the server, a pop says so and closes the screen.
  bool showFailure(const BaseModel& model);
  void leave() { leftItemCb(nullptr); }
  // To be called in onEnter() by pages that show the state of the day. If that state is outdated, it is loaded, and the
  // page that fits replaces this one.
  void followDay();

 private:
  void openStore();
  void openRecord();
  void dayCb(MatchesNewHaomenModel& model);

  ServerStamp loadedState_ = ServerStamp::now();
  Pending<MatchesNewHaomenModel> renewal_;
};
