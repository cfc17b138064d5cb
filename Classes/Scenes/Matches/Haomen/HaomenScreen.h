#pragma once
#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/ServerStamp.h"

// What the elite-club screens have in common: the foot with its buttons, and the ways out.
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
  // True when the request failed. If the day has ended on the server, a pop says so and closes the screen.
  bool showFailure(const BaseModel& model);
  void leave() { leftItemCb(nullptr); }
  // For a page that shows how far the day is, on entering: once that is old, the page that fits now takes its place.
  void followDay();

 private:
  void openStore();
  void openRecord();
  void dayCb(MatchesNewHaomenModel& model);

  ServerStamp told_ = ServerStamp::now();
  Pending<MatchesNewHaomenModel> renewal_;
};
