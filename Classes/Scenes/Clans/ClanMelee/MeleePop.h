#pragma once
#include "Scenes/Common/Pops/Pop.h"

// Base of the pops over the melee's map: a layout with a cross that closes it.
class MeleePop : public Pop {
 protected:
  explicit MeleePop(std::string_view layout) {
    setUp({.board = ""});
    root_ = addLayout(layout);
    auto* cross = root_->get<Button>("btn_close");
    cross->load("fl_close_btn_1t.png", "fl_close_btn_2t.png");
    cross->onTap(this, &Pop::close);
  }
  Widget& root() const { return *root_; }

 private:
  Widget* root_;
};
