#pragma once
#include "Model/Squads/EuroSquad/CseuPrepareModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/CardInfo/EquipPage.h"

// The equipment that a player of the country's squad wears in the euro cup. The head coach hands out pieces of his own
// club; lent players keep theirs.
class EuroWearPage : public EquipPage {
 public:
  explicit EuroWearPage(CardScreen& screen);
  bool init() override;
  void onEnter() override;
  void refresh() override;  // loads the squad first if its equipment is outdated

 private:
  SlotMark slotMark() const override;
  bool isLent() const { return screen().card().playerVo.getRecruit() == 1; }
  void fill() { EquipPage::refresh(); }
  void onLesson(int tap);
  void showEquipInfo(int category);
  void replaceEquip(long long equipId);
  void onReplaceEquip();

  long long chosen_ = 0;  // the piece that is to be worn
  bool intoEmptySlot_ = false;
  Pending<CseuPrepareModel> lineup_, wear_;
};
