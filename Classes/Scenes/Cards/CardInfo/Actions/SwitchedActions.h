#pragma once
#include "engine/ui/widgets.h"

class CardScreen;
class InfoPage;

// A row of buttons that replaces the description on the information page. Buttons in the bottom row switch between the
// two.
class SwitchedActions : public Widget {
 public:
  SwitchedActions(CardScreen& screen, InfoPage& page) : screen_(screen), page_(page) {}
  void showButtons() { describe(false); }

 protected:
  void addSwitch();

  CardScreen& screen_;

 private:
  void describe(bool describes);
  void switchTapped(Widget* button);

  InfoPage& page_;
  Button *jianjieBtn_ = nullptr, *peiyangBtn_ = nullptr;
};
