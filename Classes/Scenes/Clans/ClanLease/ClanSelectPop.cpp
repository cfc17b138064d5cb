/*
 * Lies over the offers of ClanLeasePanel and lets the user tap one of them. The popup draws no
 * offers itself: it leaves a clear hole over the grid and puts empty cells at the same
 * offerPlace() positions.
 */
#include "Scenes/Clans/ClanLease/ClanSelectPop.h"

#include "Scenes/Clans/ClanLease/LeasedCard.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/text.h"
#include "engine/ui/layout.h"

ClanSelectPop::ClanSelectPop(Call<int> chosen, const Dictionary<ClanRentPlayerVo>& offers) : chosen_(chosen) {
  setUp({.board = "", .closesAnywhere = true});
  // The hole must lie over the grid below. With a layout top of 900, it reaches from 259 to 773.
  const float holeTop = LayoutHelp::getInstance()->getMidLayoutTop() - 127;
  dimAround({29, holeTop - 514, 583, 514});
  Widget* root = addWidgets(*this)->add(loadLayout("ClanSelectPop.json"), width() / 2, holeTop + 56);
  root->setAnchor(0.5f, 1);
  add(make<Sprite>("clan_selset_title.png"), width() / 2, holeTop + 48)->setAnchor(0.5f, 1);

  for (auto [index, offer] : offers) {
    // Rented offers get no cell, so they can't be chosen; the others keep their places.
    if (index >= kOffersOnPage || isRented(offer)) continue;
    auto* cell = root->get("page")->add(make<Panel>(kOfferCell.width, kOfferCell.height), offerPlace(index));
    cell->setAnchor(0.5f, 0.5f);
    cell->setName(formatted("offer %d", static_cast<int>(index) + 1));
    cell->setTag(offer.getIndexId());
    cell->onTap(this, &ClanSelectPop::playerTouchEvent);
  }
}

void ClanSelectPop::dimAround(const Rect& hole) {
  setOpacity(0);
  const float right = hole.x + hole.width, top = hole.y + hole.height;
  // The side strips are just as high as the hole, because overlapping half-transparent strips
  // would look darker.
  for (const Rect& part : {Rect{0, 0, width(), hole.y}, Rect{0, top, width(), height() - top},
                           Rect{0, hole.y, hole.x, hole.height}, Rect{right, hole.y, width() - right, hole.height}})
    add(make<Panel>(part.width, part.height), part.x, part.y)->setBackground(Color{0, 0, 0, 180});
}

void ClanSelectPop::playerTouchEvent(Widget* cell) {
  chosen_(cell->tag());
  close();
}
