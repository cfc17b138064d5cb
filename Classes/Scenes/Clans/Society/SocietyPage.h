#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

inline constexpr float kSocietyEntryDelay = 0.1f;  // seconds from a screen's entry until it sends its first request

// The frame of the society's screens: a background aligned with the top of the window, and the back bar.
class SocietyPage : public SubLayer {
 public:
  static constexpr const char* kBackground = "so_bkg2.jpg";
  static void addBackground(Node& screen, std::string_view picture = kBackground);
  static void addTabStrip(Node& screen);  // behind the tabs of a screen that has some

  void onEnter() override;

 protected:
  void addFrame(std::string_view background = kBackground);
  // Adds a layout whose positions count from the middle of the window.
  Widget* addCentred(std::string_view layout) { return addLayout(layout, size().middle()); }
  float barLine() const;          // height of the buttons on the back bar
  virtual void onEnterLogic() {}  // called shortly after each entry
};
