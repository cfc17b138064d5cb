#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Scenes/Cards/CardInfo/EquipPage.h"
#include "Scenes/Equipment/Gear/GearMode.h"
#include "Scenes/Equipment/Wardrobe/WardrobeDesk.h"

// The equipment page on which pieces are put on and exchanged, and sets are saved and applied.
//   addPage(make<WearPage>(*this, kClubGear));
class WearPage : public EquipPage {
 public:
  WearPage(CardScreen& screen, const GearMode& mode);
  bool init() override;
  void onEnter() override;
  void refresh() override;  // first loads the equipment again if it is outdated
  void turned(bool current) override;

 private:
  void fill();
  void onLesson(int tap);
  void showEquipInfo(int category) { openSlot(category, mode_.ownPieces); }
  void openSlot(int category, bool training);
  void replaceEquip(long long equipId);
  void onReplaceEquip(EquipmentModel& model);
  void outfitChanged();
  void keepWardrobe();
  void openWardrobe();

  const GearMode& mode_;
  FreshEquipment fresh_;
  Pending<EquipmentModel> wear_;
  long long replaceEquipId_ = 0;
  bool intoEmptySlot_ = false;
  WardrobeDesk sets_;
  std::vector<Button*> setButtons_;
};
