#pragma once
#include "Model/Staff/Teens/TeensRecords.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"

// A youth player's card, only to look at.
class TeensCardInfoLayer : public CardScreen {
 public:
  enum Extent { CardOnly, WithEquipment, WithSkins };  // each has all of the one before
  TeensCardInfoLayer(const TeensPlayerVo& youth, Extent extent);

 private:
  void addPages() override;
  static void skinBtnEvent(CardScreen& screen);

  const Extent extent_;
  const std::string ownedSkins_;
};
