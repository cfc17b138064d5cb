/*
 * Helpers with which the palace's screens fill a row with a card, open a card's details and swap a
 * layout's list for a lazy one.
 */
#include "Scenes/Collections/Palace/PalaceParts.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Labels/Fit.h"

namespace palace {

std::string qualityText(const PlayerInstanceVo& player) {
  // Only an honour card shows its star: one with star 3 gives 3, while an ordinary card with star
  // 3 gives 0.
  return texts::guide("glory_qualityShow", player.getHonourStaus() != 0 ? player.getStar() : 0);
}

CardSmallItem& showHead(Widget& row, const PlayerInstanceVo& player, bool showLevel) {
  CardSmallItem& card = headOf<CardSmallItem>(row);
  card.setConfigData(make<ConfigCardItem>(player), showLevel);
  scaleToWidth(card, row.get("head")->width());
  return card;
}

void openOwnCard(const PlayerInstanceVo& player) {
  const Ref<ShownCard> card = ShownCard::withClubBonus(player);
  card->setSelfPlayer(true);
  openScreen("NewCardInfoLayer", card);
}

RowList* rowsInPlaceOf(Widget& list, std::string_view layout, const RowList::Fill& fill) {
  // The new list takes over the place, depth, anchor and size. The old one is hidden but stays in
  // the layout, so a search for its name still finds the old one; callers must keep the returned
  // pointer.
  RowList* rows = list.parent()->add(make<RowList>(layout, fill), list.position(), list.z());
  rows->setAnchor(list.anchor());
  rows->setSize(list.size());
  list.setVisible(false);
  return rows;
}

}  // namespace palace
