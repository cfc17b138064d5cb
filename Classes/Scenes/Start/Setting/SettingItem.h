#pragma once
#include "engine/ui/widgets.h"

class CommonTimer;
class GmSwitchButton;

// A row of the settings: a caption, and to its right a value, a switch or a button. The row's name is the key of its
// caption.
class SettingItem : public Panel {
 public:
  enum Kind { Plain, Switch, Choice };
  static constexpr float kHeight = 71;

  SettingItem(Kind kind, const char* key);
  void setAction(const Call<SettingItem*>& action);  // an empty call: taps do nothing
  void updateRightText(const std::string& text, Color color = colors::white);
  void updateSwitchBtn(bool on);
  bool isOn() const;
  void countDownRealName(long long until);

 private:
  void tapped() { action_(this); }
  void realNameTimeIsUp(CommonTimer* timer);

  Widget *board_, *button_ = nullptr;
  TextView* right_;
  GmSwitchButton* switch_ = nullptr;
  Call<SettingItem*> action_;
};
