/*
 * Switches the information page between its description and the row of buttons. addSwitch() must
 * run before showButtons() or a tap, since describe() uses both buttons it creates.
 */
#include "Scenes/Cards/CardInfo/Actions/SwitchedActions.h"

#include "Control/GmControl.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"

void SwitchedActions::addSwitch() {
  jianjieBtn_ = screen_.addScreenButton(GmControl::createUIButton("jianjie"), CardScreen::kMiddleButton);
  peiyangBtn_ = screen_.addScreenButton(GmControl::createUIButton("peiyang"), CardScreen::kMiddleButton);
  for (Button* button : {jianjieBtn_, peiyangBtn_}) button->onTap(this, &SwitchedActions::switchTapped);
}

void SwitchedActions::describe(bool describes) {
  page_.showActions(!describes);
  // One of the two buttons is visible at a time, the one that leads to the other view.
  jianjieBtn_->setVisible(!describes);
  peiyangBtn_->setVisible(describes);
}

void SwitchedActions::switchTapped(Widget* button) {
  // The content is switched first, and then the page is scrolled to it.
  describe(button == jianjieBtn_);
  screen_.scrollTo(page_);
  page_.scrollToActions();
}
