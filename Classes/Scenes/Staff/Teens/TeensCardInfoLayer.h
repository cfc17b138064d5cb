#pragma once
#include "Model/Staff/Teens/TeensRecords.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"

// Shows a youth player's card. Nothing can be changed on it.
class TeensCardInfoLayer : public CardScreen {
 public:
  enum Extent { CardOnly, WithEquipment, WithSkins };  // each includes the one before
  TeensCardInfoLayer(const TeensPlayerVo& youth, Extent extent);

 private:
  void addPages() override;
  static void skinBtnEvent(CardScreen& screen);

  const Extent extent_;
  const std::string ownedSkins_;
};
