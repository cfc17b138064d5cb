/*
 * Both classes mark a page by swapping pictures: the old dot gets the normal one back, then the
 * new dot gets the chosen one. CommonTabItem finds its dots in the layout by the tags 0 to 7,
 * while PageCountView creates its own.
 */
#include "Scenes/Common/Pages/PageDots.h"

#include "engine/ui/layout.h"

bool CommonTabItem::init() {
  root_ = add(loadLayout("tabItem.json"));
  setSize(root_->size());
  root_->setAnchor(0.5f, 0.5f);
  return true;
}

void CommonTabItem::refreshTab(int count, int selected) {
  constexpr int kDots = 8;
  if (count > kDots) return;
  // Dots move only when the count changes, so a new distance has no effect until then. Three dots
  // at distance 20 stand at x = 300, 320 and 340.
  for (int i = 0; count != shown_ && i < kDots; ++i) {
    auto* dot = as<ImageView>(root_->widgetByTag(i));
    if (!dot) continue;
    dot->setVisible(i < count);
    dot->setPosition(static_cast<float>((2 * i + 1 - count) * distance_ / 2 + 320), 15);
  }
  shown_ = count;
  if (chosen_) chosen_->load(normalPicture_);
  chosen_ = as<ImageView>(root_->widgetByTag(selected));
  if (chosen_) chosen_->load(chosenPicture_);
}

void CommonTabItem::setTabTexture(const std::string& normal, const std::string& chosen) {
  normalPicture_ = normal;
  chosenPicture_ = chosen;
  for (int i = 0; i < 8; ++i)
    if (auto* dot = as<ImageView>(root_->widgetByTag(i))) dot->load(normal);
}

PageCountView::PageCountView(const std::string& normal, const std::string& selected, int count, float spacing)
    : normal_(normal), selected_(selected) {
  Size dot;
  for (int i = 0; i < count; ++i) {
    dots_.push_back(add(make<Sprite>(normal)));
    dot = dots_.back()->size();
    dots_.back()->setPosition(static_cast<float>(i) * (spacing + dot.width) + dot.width / 2, 0);
  }
  if (count > 0) setSize(static_cast<float>(count) * (dot.width + spacing) - spacing, dot.height);
  setPageIndex(0);
}

void PageCountView::setPageIndex(int page) {
  // page_ starts at -1, so the constructor's call marks dot 0; without dots it returns here.
  if (page == page_ || page < 0 || page >= getPageCount()) return;
  if (page_ >= 0) dots_[page_]->load(normal_);
  dots_[page]->load(selected_);
  page_ = page;
}
