/*
 * Sets up the common board of the wardrobe pops from one layout and lets a derived pop switch on
 * the buttons it wants. setUpBoard() has to run before offer(), because it loads the layout in
 * which the buttons are looked up.
 */
#pragma once
#include <initializer_list>

#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/scroll.h"

// Base of WardrobePop and WardrobeSurePop. Both show a title, a list, and some of the layout's five buttons.
class WardrobeBoardPop : public Pop {
 protected:
  void setUpBoard(const char* title, bool closesOutside) {
    setUp({.board = "", .closesOutside = closesOutside});
    root_ = addLayout("WardrobePop.json");
    root_->get<ImageView>("bg")->load("awaed_pop1.png");
    root_->get<ImageView>("title")->load("awaed_popTitle.png");
    root_->get<ImageView>("content")->load("awaed_pop2.png");
    root_->get<ImageView>("titleSp")->load(title);
    list_ = root_->get<ListView>("ListView");
    for (const char* name : {"yingyonBtn", "bianjiBtn", "deleteBtn", "sureBtn", "cancelBtn"})
      root_->get(name)->setVisible(false);
  }

  // U and T are deduced separately, so a handler inherited from a base class can be passed too.
  template <class U, class T>
  Button* offer(const char* name, U* to, void (T::*tap)()) {
    auto* button = root_->get<Button>(name);
    button->setVisible(true);
    button->onTap(to, tap);
    return button;
  }

  Widget* root_ = nullptr;
  ListView* list_ = nullptr;
};
