/*
 * Writes one player's bonus record into two text lines and empties them again; whoever holds the
 * struct makes both lines with makeLine and sets the pointers before calling show or clear.
 */
#pragma once
#include "Data/Records/TeamRecords.h"
#include "Scenes/Common/Cards/RelationWidgets.h"

// The two lines with a player's bonuses in a relation group.
struct RelationBonus {
  static Ref<SelfRelationValue> makeLine(float fontSize) {
    return make<SelfRelationValue>(fontSize, SelfRelationValue::Colors{colors::white, colors::white, colors::yellow,
                                                                       colors::yellow, colors::yellow});
  }

  void show(const SelfPlayerRelationVo& bonus, bool honourPlayer, bool animate = false) const {
    constexpr int kHonourPart = 100;
    // An honour player's first line gets 100 in place of his own add1. The second line has no such
    // case, passes 0 for the fetter part and isn't told to animate.
    first->updateValue(bonus.getAddType1(), bonus.getAddValue1(), honourPlayer ? kHonourPart : bonus.getAdd1(),
                       bonus.getClubAdd1(), bonus.getFetterAdd(), animate);
    second->updateValue(bonus.getAddType2(), bonus.getAddValue2(), bonus.getAdd2(), bonus.getClubAdd2(), 0);
  }
  void clear() const {
    first->clearText();
    second->clearText();
  }

  SelfRelationValue *first = nullptr, *second = nullptr;
};
