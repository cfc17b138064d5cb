#pragma once
#include "engine/ui/widgets.h"

class CardScreen;
class InfoPage;

// A row of buttons that shares its place on the information page with the description; the bottom row switches.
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
