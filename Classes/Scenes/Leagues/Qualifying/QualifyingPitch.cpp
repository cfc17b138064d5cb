/*
 * Extends the common lineup view with ratings, bonus badges, relations and a clock. init() must
 * run first, because it loads the two panels that the other methods fill. showSquad() lets the
 * base class place the cards, then decorates them and lists the relations. The relations and the
 * formations take turns in the display, while the clock is updated separately.
 */
#include "Scenes/Leagues/Qualifying/QualifyingPitch.h"

#include <algorithm>

#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "engine/ui/layout.h"
#include "engine/ui/scroll.h"

bool QualifyingPitch::init() {
  LineupView::init();
  setTibuStatus(false);
  timeBar_ = add(loadLayout("qualifyTimeBar.json"), 0, benchTop());
  for (Widget* label : timeBar_->widgets()) label->setY(timeBar_->height() / 2);
  relations_ = add(make<WidgetLayer>())->add(loadLayout("QualifyRelationPanel.json"), 320, benchTop());
  // The panel hangs by the middle of its upper edge, so it extends downwards from the top of the
  // bench.
  relations_->setAnchor(0.5f, 1);
  return true;
}

void QualifyingPitch::showSquad(const QualifyingSquad& squad, int formationId) {
  constexpr int kWithoutBookings = 2;
  setDataWithArrayAndFormationId(squad.players, formationId, kWithoutBookings);
  // The cards are fetched after the base class has received the players; positions count from 1.
  for (int position = 1; position <= squad.players.count(); ++position) addBadges(*cardAt(position), squad);
  updateRelation(squad);
}

void QualifyingPitch::addBadges(CardSmallItem& card, const QualifyingSquad& squad) {
  constexpr int kNameTag = 1;
  const PlayerInstanceVo& player = card.item()->playerVo;
  card.setZhuangTaiEnabled(false);
  card.setGradationEnabled(false);
  // The background is added before the digits at the same place, so that the digits lie on top.
  card.add(make<Sprite>("q_bg20.png"), 10, 10);
  card.add(qualifying::ratingDigits(player), 10, 10);
  const Ref<Widget> badge = squad.bonusBadge(player.getPlayerId());
  // A player without a bonus has no badge, and his name stays where it is.
  if (!badge) return;
  Node& name = *card.child(kNameTag);
  const float offset = name.width() / 2 * card.scaleX() + 2;
  // The name of a right winger is moved, so that his badge stays in the window.
  const float edge = (width() - card.position().x) / card.scaleX() + card.width() / 2;
  // The edge is the window's right border in the card's own coordinates. With a window of 640 and
  // a card at 580, scaled by 0.5 and 120 wide, it is 60 / 0.5 + 60 = 180. A badge of 40 and an
  // offset of 22 then limit the name to 116, so the badge spans 138 to 178.
  name.setX(std::min(name.position().x, edge - badge->width() - offset - 2));
  card.add(badge, name.position() + Vec{offset, 0});
}

void QualifyingPitch::updateRelation(const QualifyingSquad& squad) {
  constexpr size_t kInRow = 3;
  auto* list = relations_->get<ListView>("listView");
  // Each pass fills one row: seven relations give three rows, the last with one visible cell.
  for (size_t first = 0; first < squad.relations.size(); first += kInRow) {
    Widget* row = list->append(loadLayout("QualifyRelationItem.json"));
    for (size_t i = 0; i < kInRow; ++i) {
      Widget* cell = row->get(formatted("item%d", i + 1));
      cell->setVisible(first + i < squad.relations.size());
      // This must precede the accesses below, since a hidden cell has no relation at its index.
      if (!cell->isVisible()) continue;
      cell->get<TextView>("name")->setText(squad.relations[first + i]->getName());
      cell->setUserObject(squad.relations[first + i]);
      cell->onTap(this, &QualifyingPitch::relationTipCallback);
    }
  }
}

void QualifyingPitch::relationTipCallback(Widget* cell) {
  CommonTip::show(as<QualifyingeRelationVo>(cell->userObject())->getTips());
}

void QualifyingPitch::showFormations(bool shown) {
  setTibuHide(!shown);
  relations_->setVisible(!shown);
}

void QualifyingPitch::showTime(int seconds) {
  auto* number = timeBar_->get<PictureTextView>("seconds");
  // The number is set before centring, because its width changes with its digits.
  number->setText(seconds);
  const float middle = benchTop() > 0 ? 140 : 320;  // in a low window the goalkeeper overlaps the bar
  qualifying::centre(middle, *timeBar_->get("before"), *number, *timeBar_->get("after"), 2);
}
