/*
 * Shows the squad as pages of heads and keeps track of the chosen one. setSquad() builds a button
 * for each player; squad_ and heads_ run in parallel, and index_ points into both. Taps, swipes
 * and arrows all end in choose(), which stores the index and calls the owner's callback. It does
 * not repaint: the shading of the heads and the arrows follow when redraw() runs.
 */
#include "Scenes/Staff/Teens/TeensHeads.h"

#include <algorithm>
#include <cmath>

#include "Control/GmControl.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

namespace {

constexpr size_t kHeadsOnPage = 3;

void drawHead(Button& frame, const TeensPlayerVo& youth, bool chosen) {
  const PlayerInstanceVo& card = youth.playerInstance;
  frame.removeAll();
  // A star value of 0 or less gets the picture of one star.
  frame.load(formatted("headlight%d.png", std::max(1, card.getStar())));
  const Vec half = frame.size().middle();
  auto* picture = frame.add(make<ImageView>(AuditUtil::getInstance()->getSmallCard(card.getImage())));
  scaleToWidth(*picture, frame.width() - 8);
  for (Node* part : {static_cast<Node*>(&frame), static_cast<Node*>(picture)})
    part->setColor(chosen ? colors::white : Color{110, 110, 110});

  if (const int position = card.getSelfPosition(); position > 0) {
    const std::string mark =
        GmControl::getImageNameOrDefault(formatted("headposition_%d.png", position), "headposition_0.png");
    frame.add(make<ImageView>(mark), -half.x - 4, half.y + 3)->setAnchor(0, 1);
  }
  frame.add(make<ImageView>("t_cardType1.png"), 0, 5 - half.y);
  frame.add(make<TextView>(card.getName(), 20.0f, Color{74, 54, 38}), 0, -half.y - 10)->setAnchor(0.5f, 1);
  if (youth.getIsFocus() == 1) frame.add(make<ImageView>("t_guanzhu.png"), 25, -35)->setName("followed");
}

}  // namespace

TeensHeads::TeensHeads(Button& previous, Button& next, const Call<>& chosen)
    : previous_(previous), next_(next), chosen_(chosen) {
  setName("heads");
  setSize(460, 115);
  onTurn(this, &TeensHeads::pageViewEvent);
  for (Button* arrow : {&previous, &next}) {
    arrow->load("abus_arrow1.png", "abus_arrow2.png", "abus_arrow1.png");
    arrow->onTap(this, &TeensHeads::arrowBtnCallback);
  }
}

void TeensHeads::setSquad(const Dictionary<TeensPlayerVo>& players, long long chosen) {
  // Both lists are emptied together with the pages, since heads_ holds plain pointers to buttons
  // on them.
  squad_.clear();
  heads_.clear();
  index_ = 0;
  removeAll();
  for (auto [key, youth] : players) {
    const size_t index = squad_.size(), column = index % kHeadsOnPage;
    if (column == 0) addPage(make<Panel>(460.0f, 105.0f));
    const Vec place{80 + 150 * static_cast<float>(column), 75};
    // The index travels as the button's tag, from which chooseCallback() reads it. Player index 4
    // lands on page 1 in column 1, at x = 80 + 150 = 230.
    Button* head = page(count() - 1)->add(make<Button>(), place, 0, static_cast<int>(index));
    head->setName(formatted("youth %d", index + 1));
    head->setScale(0.8f);
    head->setZooms(false);
    head->onTap(this, &TeensHeads::chooseCallback);
    heads_.push_back(head);
    squad_.emplace_back(&youth);
    if (youth.id() == chosen) index_ = index;
  }
  // The jump comes before choose(), so that the owner's callback finds the right page. An empty
  // squad also gets here with index 0, and chosen() then returns null.
  jumpToPage(static_cast<int>(index_ / kHeadsOnPage));
  choose(index_);
}

void TeensHeads::redraw() {
  for (size_t i = 0; i < squad_.size(); ++i) drawHead(*heads_[i], *squad_[i], i == index_);
  previous_.setVisible(current() > 0);
  next_.setVisible(current() < count() - 1);
}

void TeensHeads::choose(size_t index) {
  index_ = index;
  chosen_();
}

void TeensHeads::pageViewEvent() {
  choosePage(current());
  redraw();
}

// Chooses the first player of a page as soon as the page begins to turn.
void TeensHeads::choosePage(int page) {
  const auto first = static_cast<size_t>(page) * kHeadsOnPage;
  // A choice within the page is kept. With index 4 the current page starts at 3, so page 1 changes
  // nothing, while page 2 chooses player 6.
  if (first != index_ - index_ % kHeadsOnPage) choose(first);
}

Vec TeensHeads::restingPlace(Vec place, Vec speed) {
  const Vec rest = PageView::restingPlace(place, speed);
  // The content moves left by one width per page, so a resting x of -920 at width 460 means page
  // 2. When the turn is reported later, pageViewEvent() finds this page already chosen.
  choosePage(static_cast<int>(std::lround(-rest.x / width())));
  return rest;
}
