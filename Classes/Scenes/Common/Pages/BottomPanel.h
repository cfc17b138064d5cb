#pragma once
#include "Control/GmControl.h"

// What screens with a back bar answer. Only the left item exists in most of them.
class BottomPanelDelegate {
 public:
  virtual ~BottomPanelDelegate() = default;
  virtual void leftItemCb(Object* sender) = 0;
  virtual void centerItemCb(Object*) {}
  virtual void rightItemCb(Object*) {}
};

// The back bar at the foot of a screen. The screen is its delegate, and places it:
//   add(BottomPanel::createWithType(this), 320, LayoutHelp::getInstance()->getOffsetBottom() + 40);
class BottomPanel : public Node {
 public:
  static Ref<BottomPanel> createWithType(BottomPanelDelegate* delegate) { return make<BottomPanel>(delegate); }
  explicit BottomPanel(BottomPanelDelegate* delegate) : delegate_(delegate) {}
  bool init() override;
  bool backKey() override;
  void setLeftItem(std::string_view normal, std::string_view pressed, std::string_view disabled = "");

 private:
  void leftItemClickCb(Control* sender);
  BottomPanelDelegate* delegate_;
  ControlButton* left_ = nullptr;
};
