#pragma once
#include <vector>

#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"

class EquipRelationPanel;
class FightSpiriteEquipLittle;
class ListView;

// The page of a player's card that shows what he wears: six slots, and below them his equipment relations and the
// bonuses of identification and fight spirits. Equipment can only be changed on the derived WearPage.
//   addPage(make<EquipPage>(*this, EquipPage::Kind{.store = &nationGear, .spirits = false}));
class EquipPage : public CardPage {
 public:
  struct Kind {
    GearStore (*store)() = &clubGear;
    int dataType = 0;
    bool identification = true, spirits = true;
    bool largestBonuses = false;  // shows a remoulded piece with its two largest bonuses instead of its own two
  };

  // If the player's relations have not been built yet, they are built here, by the rules of the club's players.
  EquipPage(CardScreen& screen, const Kind& kind) : CardPage(screen), kind_(kind) {}
  bool init() override;
  void refresh() override;  // redraws the slots, and the bonuses that depend on them
  void showRelations() override;

 protected:
  enum class SlotMark { Spare, Lock, None };  // "Spare": marks empty slots for which there is an unused piece
  bool isOpen() const { return screen().cardPosition() > 0 && screen().card().equipSelectEnable; }
  virtual SlotMark slotMark() const { return isOpen() ? SlotMark::Spare : SlotMark::Lock; }
  virtual long long wearerOf(const EquipmentInstanceVo& piece) const { return piece.*kind_.store().rule.wearer; }
  long long cardId() const { return screen().cardId(); }
  SlotBoard& board() const { return *board_; }

  // ---- the lesson in which a player gets his first equipment
  static constexpr int kGuideSlot = 2;
  enum LessonTap { kTapsSlot = 704, kTapsBack = 707 };  // taps in that lesson, posted as "cardinfo"
  void guideToSlot();                                   // scrolls to this page and points at the slot
  void guideBack(Vec button);

 private:
  void addRelations(ListView& list);
  void addSpirits(ListView& list);
  void lightRelations();
  void showIdentification();
  void showSpirits();

  Kind kind_;
  SlotBoard* board_ = nullptr;
  std::vector<EquipRelationPanel*> relations_;
  ImageView* identification_ = nullptr;
  FightSpiriteEquipLittle* strip_ = nullptr;
  TextView* suits_ = nullptr;
};
