#pragma once
#include "Base/Page.h"
#include "Control/GmControl.h"

// What screens with a back bar answer. Only the left item exists in most of them.
class BottomPanelDelegate {
 public:
  virtual ~BottomPanelDelegate() = default;
  virtual void leftItemCb(Object* sender) = 0;
  virtual void centerItemCb(Object*) {}
  virtual void rightItemCb(Object*) {}
};

// The back bar. It calls its delegate.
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

// At the foot of a screen, which is its delegate; behind the content, unless told otherwise.
template <class Screen>
BottomPanel* addBackBar(Screen& screen, int z = -1) {
  return screen.add(BottomPanel::createWithType(&screen), backBarPlace(), z);
}
