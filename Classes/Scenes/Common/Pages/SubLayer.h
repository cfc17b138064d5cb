#pragma once
#include <optional>

#include "Scenes/Common/Pages/BottomPanel.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// How SubLayer::setUp() shows the title, the background and the back bar.
struct PageFrame {
  enum Ground { InWindow, UnderUpperEdge, InMiddleArea };  // how the background is placed
  bool strip = false;                                      // puts a strip behind the title
  Ground ground = InWindow;
  std::optional<int> z{};  // of title and back bar, if they are drawn over the content
};

// Base of the screens that open over a main tab. They have a background, a title, a back bar that closes the screen,
// and their content between title and back bar.
//   bool ClothBagLayer::init() { setUp("cloth_bg.jpg", "qyg"); ... }
class SubLayer : public ScreenPage, public BottomPanelDelegate {
 public:
  void leftItemCb(Object*) override;

 protected:
  // If "background" is "", the scene's background stays visible.
  void setUp(std::string_view background, std::string_view titleKey, const PageFrame& frame = {});
  ImageView* addTitleStrip(std::string_view titleKey);  // adds a title on a strip, as PageFrame::strip does
};
