#pragma once
#include "Control/GmControl.h"
#include "Model/Staff/Teens/TeensModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

// Base of the academy's screens: a layout with its own title and the club's coach, above the back bar.
class TeensPage : public SubLayer {
 protected:
  void setUp(std::string_view background, std::string_view layout);
  ControlButton* addAction(std::string_view key, const Tap& tap);  // in the middle of the back bar
  void addRules(int rule);
  Widget* swelling(Widget* entry);  // lets the entry grow while it is touched

  static void open(const Ref<Layer>& screen);
  // Opens a screen from which the player usually comes back without changes on the server. Then isStale() is false.
  void lookAside(const Ref<Layer>& screen);
  // Returns whether the data has to be loaded again. For onEnter().
  bool isStale() { return std::exchange(lookedAside_, {}).isOld(); }

  Widget* root_ = nullptr;
  Pending<TeensModel> request_;

 private:
  void swell(Widget* entry, TouchEvent event);
  ServerStamp lookedAside_;
};
