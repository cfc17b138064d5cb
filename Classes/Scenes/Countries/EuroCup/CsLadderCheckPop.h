#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Warns before a match about tired or injured players. "ok" opens the lineup, "cancel" starts the match.
class CsLadderCheckPop : public Pop {
 public:
  static CsLadderCheckPop* show(const std::string& text, bool tired, const PopCallback& goOn);
  bool init() override { return setUp({}); }
  bool backKey() override { return close(), true; }  // closes the pop without a match

 private:
  void okBtnCallback();
  void cancelBtnCallback();
  PopCallback goOn_;
};
