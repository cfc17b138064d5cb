#pragma once
#include <algorithm>

#include "Control/GmControl.h"
#include "engine/ui/scroll.h"

// The arrows at both sides of pages. Each shows while there is a page on its side.
class PageArrows : public Node {
 public:
  PageArrows(PageView& pages, Vec left, Vec right)
      : pages_(pages),
        left_(addArrow("page back", left, "ad_arrow1.png", "ad_arrow2.png")),
        right_(addArrow("page on", right, "ad_arrow1.png", "ad_arrow2.png")) {
    left_->setScale(-1, 1);
    refresh();
  }
  PageArrows(PageView& pages, Vec left, const char* toLeft, Vec right, const char* toRight)  // with these pictures
      : pages_(pages),
        left_(addArrow("page back", left, toLeft, toLeft)),
        right_(addArrow("page on", right, toRight, toRight)) {
    refresh();
  }
  void refresh() {  // when the pages have changed or turned
    heading_ = pages_.current();
    left_->setVisible(heading_ > 0);
    right_->setVisible(heading_ < pages_.count() - 1);
  }

 private:
  ControlButton* addArrow(const char* name, Vec place, const char* picture, const char* pressed) {
    auto* arrow = add(GmControl::createButton(picture, pressed, {this, &PageArrows::turn}), place);
    arrow->setName(name);
    return arrow;
  }
  void turn(Control* arrow) {
    heading_ = std::clamp(heading_ + (arrow == right_ ? 1 : -1), 0, std::max(0, pages_.count() - 1));
    pages_.scrollToPage(heading_);
  }

  PageView& pages_;
  ControlButton *left_, *right_;
  int heading_ = 0;  // ahead of the pages while they move
};
