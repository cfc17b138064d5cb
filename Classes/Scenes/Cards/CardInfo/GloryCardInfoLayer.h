#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

// The card of a glory player: one page, from the record alone. The door opens it for the tactical campaign.
class GloryCardInfoLayer : public CardScreen {
 public:
  enum class Parent { Club, Campaign };  // in the club he counts with its bonuses, and has its injuries
  explicit GloryCardInfoLayer(const ConfigCardItem& card, Parent parent = Parent::Campaign);

 private:
  void addPages() override;

  const Parent parent_;
};
