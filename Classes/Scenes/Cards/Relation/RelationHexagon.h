#pragma once
#include "Control/GmControl.h"
#include "Scenes/Cards/Relation/RelationBonus.h"
#include "Scenes/Common/Cards/CardSmallItem.h"

// Six positions round a button, clockwise from the top, each for a player's head and his bonuses. The heads have the
// names
// "place 1", "place 2" and so on.
class RelationHexagon : public Sprite {
 public:
  static constexpr size_t kPlaces = 6;
  explicit RelationHexagon(std::string_view board);

  // Makes a position tappable. It shows the picture "sign" while it is empty. The handler gets the head, whose tag is
  // the position's index.
  void invite(size_t place, std::string_view sign, const TapItem::Handler& tap);
  ControlButton* addButton(const Ref<ControlButton>& button, const char* name);

  CardSmallItem& head(size_t place) const { return *places_[place].head; }
  const PlayerInstanceVo* playerAt(size_t place) const;
  void seat(size_t place, const PlayerInstanceVo& player);
  void showBonus(size_t place, const SelfPlayerRelationVo& bonus, bool honourPlayer, bool animate = false);
  void clear(size_t place);
  void clear();

  void setLit(bool lit);  // a pulsing light behind the button
  void flash();

 private:
  struct Place {
    CardSmallItem* head;
    Node *vacancy, *arrow;
    RelationBonus bonus;
    NineSlice* plate;  // under the bonus
  };
  void showTaken(size_t place, bool taken);

  std::array<Place, kPlaces> places_;
  Sprite *flash_, *light_;
};
