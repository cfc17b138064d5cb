#pragma once
#include "Control/GmControl.h"
#include "engine/ui/scroll.h"

// The arrows at both sides of pages. Each shows while there is a page on its side.
class PageArrows : public Node {
 public:
  PageArrows(PageView& pages, Vec left, Vec right)
      : pages_(pages), left_(addArrow("page back", left)), right_(addArrow("page on", right)) {
    left_->setScale(-1, 1);
    refresh();
  }
  void refresh() {  // when the pages have changed or turned
    left_->setVisible(pages_.current() > 0);
    right_->setVisible(pages_.current() < pages_.count() - 1);
  }

 private:
  ControlButton* addArrow(const char* name, Vec place) {
    auto* arrow =
        add(GmControl::createButton("ad_arrow1.png", "ad_arrow2.png", "", {this, &PageArrows::turn}, -10), place);
    arrow->setName(name);
    return arrow;
  }
  void turn(Control* arrow) { pages_.scrollToPage(pages_.current() + (arrow == right_ ? 1 : -1)); }

  PageView& pages_;
  ControlButton *left_, *right_;
};
