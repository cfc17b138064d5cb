#pragma once
#include <optional>

#include "Scenes/Common/Pages/BottomPanel.h"
#include "Scenes/Common/Pages/ScreenPage.h"

struct PageFrame {
  enum Ground { InWindow, UnderUpperEdge, InMiddleArea };  // where the background hangs
  bool strip = false;                                      // behind the words of the title
  Ground ground = InWindow;
  std::optional<int> z{};  // of title and back bar, where they lie above the content
};

// Base of the screens that open over a main tab: a background, a title, the back bar, and between them its content. The
// back bar closes the screen.
//   bool ClothBagLayer::init() { setUp("cloth_bg.jpg", "qyg"); ... }
class SubLayer : public ScreenPage, public BottomPanelDelegate {
 public:
  void leftItemCb(Object*) override;

 protected:
  // Without a background of its own, that of the scene shows.
  void setUp(std::string_view background, std::string_view titleKey, const PageFrame& frame = {});
  ImageView* addTitleStrip(std::string_view titleKey);  // as the frame's title; for a second one at its place
};
