#pragma once
#include <vector>

#include "Model/Equipment/Gear/GearStore.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"

class EquipRelationPanel;
class FightSpiriteEquipLittle;
class ListView;

// The page of a player's card that shows what he wears: six slots, and below them his equipment relations and the
// bonuses of identification and fight spirits. It only shows; WearPage also changes.
//   addPage(make<EquipPage>(*this, EquipPage::Kind{.store = &nationGear, .spirits = false}));
class EquipPage : public CardPage {
 public:
  struct Kind {
    GearStore (*store)() = &clubGear;
    int dataType = 0;
    bool identification = true, spirits = true;
    bool largestBonuses = false;  // a remoulded piece is known by the largest two, not by its own
  };

  // A player whose relations are not known yet gets those that the club would give him.
  EquipPage(CardScreen& screen, const Kind& kind) : CardPage(screen), kind_(kind) {}
  bool init() override;
  void refresh() override;  // the slots, and all that follows from them
  void showRelations() override;

 protected:
  enum class SlotMark { Spare, Lock, None };  // "Spare": there is a piece that would fit an empty slot
  bool isOpen() const { return screen().cardPosition() > 0 && screen().card().equipSelectEnable; }
  virtual SlotMark slotMark() const { return isOpen() ? SlotMark::Spare : SlotMark::Lock; }
  virtual long long wearerOf(const EquipmentInstanceVo& piece) const { return piece.*kind_.store().rule.wearer; }
  long long cardId() const { return screen().cardId(); }
  SlotBoard& board() const { return *board_; }

  // ---- the lesson in which a player gets his first equipment
  static constexpr int kGuideSlot = 2;
  enum LessonTap { kTapsSlot = 704, kTapsBack = 707 };  // told as "cardinfo"
  void guideToSlot();                                   // turns to this page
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
