#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Asks yes or no. The answer is a notification that its tag picks from a fixed table.
class ConfirmWithButtonPop : public Pop {
 public:
  static ConfirmWithButtonPop* show(const std::string& title, const std::string& text, const Ref<Object>& object,
                                    int tag, Align align = Align::Center);
  static ConfirmWithButtonPop* show(const std::string& title, const std::string& text, int tag,
                                    Align align = Align::Center) {
    return show(title, text, {}, tag, align);
  }
  bool init() override { return setUp({}); }
  ~ConfirmWithButtonPop() override;
  void setTipTag(int tag) { tipTag_ = tag; }

 private:
  void okCb();
  void cancelCb();
  int tipTag_ = 0;
};
