#pragma once
#include "Scenes/Common/BottomPanel.h"

class ListView;

// Base of the screens that open over a main tab: a background, a title, the back bar, and widgets that take touches.
// The back bar closes the screen.
//   bool ClothBagLayer::init() { setUp("cloth_bg.jpg", "qyg"); ... }
class SubLayer : public WidgetLayer, public BottomPanelDelegate {
 public:
  void leftItemCb(Object*) override;

 protected:
  void setUp(std::string_view background, std::string_view titleKey);
  // A layout export with its anchor at the place.
  Widget* addLayout(std::string_view file, Vec place, Vec anchor = {0.5f, 0.5f});
  // Between title and back bar.
  ListView* addList();
  float top() const;     // of the area for content
  float bottom() const;  // above the back bar
};
