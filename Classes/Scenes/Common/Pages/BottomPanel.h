#pragma once
#include "Base/Page.h"
#include "Control/GmControl.h"

// Handles the buttons of the back bar. The bar only has the left one, so the other two functions are never called.
class BottomPanelDelegate {
 public:
  virtual ~BottomPanelDelegate() = default;
  virtual void leftItemCb(Object* sender) = 0;
  virtual void centerItemCb(Object*) {}
  virtual void rightItemCb(Object*) {}
};

// The back bar at the foot of a screen, with a button that calls the delegate. Screens use addBackBar().
class BottomPanel : public Node, public WayOut {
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

Vec backBarPlace();

// Adds the back bar to a screen, which is its delegate. By default, the bar is behind the content.
template <class Screen>
BottomPanel* addBackBar(Screen& screen, int z = -1) {
  return screen.add(BottomPanel::createWithType(&screen), backBarPlace(), z);
}
