#pragma once
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Common/Pops/Pop.h"

// Before a match, when players are tired or injured: "ok" leads to the lineup, "cancel" still goes on to the match.
class CsLadderCheckPop : public Pop {
 public:
  static CsLadderCheckPop* show(const std::string& text, bool tired, const Answer& goOn);
  bool init() override { return setUp({}); }
  bool backKey() override { return close(), true; }  // no match

 private:
  void okBtnCallback();
  void cancelBtnCallback();
  Answer goOn_;
};
