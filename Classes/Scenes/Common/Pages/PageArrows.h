#pragma once
#include "Control/GmControl.h"
#include "Scenes/Common/Pages/PageTarget.h"

// Two arrows that turn pages. Each is visible while there is a page on its side.
class PageArrows : public Node {
 public:
  PageArrows(PageView& pages, Vec left, Vec right)
      : pages_(pages),
        left_(addArrow("page back", left, "ad_arrow1.png", "ad_arrow2.png")),
        right_(addArrow("page on", right, "ad_arrow1.png", "ad_arrow2.png")) {
    left_->setScale(-1, 1);
    refresh();
  }
  PageArrows(PageView& pages, Vec left, const char* toLeft, Vec right, const char* toRight)  // uses these pictures
      : pages_(pages),
        left_(addArrow("page back", left, toLeft, toLeft)),
        right_(addArrow("page on", right, toRight, toRight)) {
    refresh();
  }
  void refresh() {  // call when the pages have changed or turned
    left_->setVisible(pages_.current() > 0);
    right_->setVisible(pages_.current() < pages_.count() - 1);
  }

 private:
  ControlButton* addArrow(const char* name, Vec place, const char* picture, const char* pressed) {
    auto* arrow = add(GmControl::createButton(picture, pressed, {this, &PageArrows::turn}), place);
    arrow->setName(name);
    return arrow;
  }
  void turn(Control* arrow) { heading_.turn(pages_, arrow == right_ ? 1 : -1); }

  PageView& pages_;
  ControlButton *left_, *right_;
  PageTarget heading_;
};
