/*
 * Gives the training screens one way to show a message, find their upper edge, fill a card slot
 * and place a layout.
 */
#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

// What the screens of this folder share.
namespace develop {

constexpr Color kValueColor{255, 156, 0};

using Slot = CardSlot<CardItem>;

inline void toast(const std::string& key) { CommonTip::show(texts::reinforce(key)); }

// Screens place their parts downwards from this height, as in top - 258.
inline float screenTop() { return LayoutHelp::getInstance()->getMidLayoutTop(); }

// A null player empties the slot.
inline void showCard(Slot& slot, const PlayerInstanceVo* player) {
  if (!player) return slot.clear();
  const auto item = make<ConfigCardItem>(*player);
  // Works on the card's own player, since the parameter is const, and comes before show so that
  // the card appears with its rating.
  ensureRating(item->playerVo);
  slot.show(item);
}

inline Widget* addLayoutTo(Widget& sheet, const char* file, Vec place) {
  Widget* root = sheet.add(loadLayout(file), place);
  // With the anchor in the middle, "place" means the centre of the layout.
  root->setAnchor(0.5f, 0.5f);
  return root;
}

}  // namespace develop
