#pragma once
#include "Control/GmControl.h"
#include "Model/Staff/Teens/TeensModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

// Base of the academy's screens: a layout that brings its own title and the club's coach, over the back bar.
class TeensPage : public SubLayer {
 protected:
  void setUp(std::string_view background, std::string_view layout);
  ControlButton* addAction(std::string_view key, const Tap& tap);  // in the middle of the back bar
  void addRules(int rule);
  Widget* swelling(Widget* entry);  // it grows under the finger

  static void open(const Ref<Layer>& screen);
  // Opens a screen that changes nothing on the server behind this one's back: coming back needs no request.
  void lookAside(const Ref<Layer>& screen);
  bool isStale() { return std::exchange(lookedAside_, {}).isOld(); }  // for onEnter

  Widget* root_ = nullptr;
  Pending<TeensModel> request_;

 private:
  void swell(Widget* entry, TouchEvent event);
  ServerStamp lookedAside_;
};
