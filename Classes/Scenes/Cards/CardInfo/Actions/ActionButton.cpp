/*
 * Draws one training button according to its offer.
 */
#include "Scenes/Cards/CardInfo/Actions/ActionButton.h"

ActionButton::ActionButton(const std::string& stem) : max_(add(make<ImageView>("newcard_info_max.png"), -67, 27)) {
  loadStem(stem);
  max_->setName("max");
  max_->setAnchor(0, 0);
  max_->setVisible(false);
}

void ActionButton::show(cardTraining::Offer offer) {
  using enum cardTraining::Offer;
  setVisible(offer != Hidden);
  // Max shows the mark but takes no taps, while MaxOpen shows it and still does.
  setEnabled(offer == Open || offer == MaxOpen);
  max_->setVisible(offer == Max || offer == MaxOpen);
}
