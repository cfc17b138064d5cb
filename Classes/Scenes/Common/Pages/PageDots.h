#pragma once
#include "engine/ui/widgets.h"

// Dots below pages: one of them marks the page that is shown.

// Up to eight dots, centred in the window. Their number can change.
//   dots_ = add(make<CommonTabItem>(), Vec{0, y});
//   dots_->refreshTab(pages_->count(), pages_->current());
class CommonTabItem : public WidgetLayer {
 public:
  bool init() override;
  void refreshTab(int count, int selected);
  void setTabDistance(int distance) { distance_ = distance; }
  void setTabTexture(const std::string& normal, const std::string& chosen);

 private:
  Widget* root_ = nullptr;
  int shown_ = 0, distance_ = 20;
  Weak<ImageView> chosen_;
  std::string normalPicture_ = "tab_dot_d.png", chosenPicture_ = "tab_dot_h.png";
};

// A fixed number of dots with any pictures. The first dot begins at the node's position.
class PageCountView : public Node {
 public:
  PageCountView(const std::string& normal, const std::string& selected, int count, float spacing);
  void setPageIndex(int page);
  int getPageCount() const { return static_cast<int>(dots_.size()); }

 private:
  std::string normal_, selected_;
  std::vector<Sprite*> dots_;
  int page_ = -1;
};
