#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

// The card of a glory player: one page that only uses the record. Its door opens the variant for the tactical campaign.
class GloryCardInfoLayer : public CardScreen {
 public:
  // "Club" shows the player with the club's bonuses and his injuries there. "Campaign" shows him without bonuses, and
  // with his injuries in the campaign.
  enum class Parent { Club, Campaign };
  explicit GloryCardInfoLayer(const ConfigCardItem& card, Parent parent = Parent::Campaign);

 private:
  void addPages() override;

  const Parent parent_;
};
