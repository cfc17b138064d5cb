#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Before a match: a question whose two answers are notifications that the caller names; an empty name only closes. The
// screens ask with it after the check of stamina and injuries, where "cancel" still goes on to the match.
//   CsLadderCheckPop::show("", text("ladder21"), "CsLadderLayerLineup", "CsLadderLayerPipei", CsLadderCheckPop::Tired);
class CsLadderCheckPop : public Pop {
 public:
  enum Buttons { OkAndCancel = 0, Tired = 1, Injured = 2 };
  static CsLadderCheckPop* show(const std::string& title, const std::string& text, const std::string& ok,
                                const std::string& cancel, Buttons buttons = OkAndCancel);
  bool init() override { return setUp({}); }

 private:
  void okBtnCallback() { answer(ok_); }
  void cancelBtnCallback() { answer(cancel_); }
  void answer(const std::string& notification);

  std::string ok_, cancel_;
};
