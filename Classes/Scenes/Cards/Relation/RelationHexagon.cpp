/*
 * Draws six places round a board and switches each between an empty look and a seated player with
 * bonus lines. The constructor builds the nodes of each place from the corner table, and seating
 * and clearing reuse them. seat fills the head, showBonus writes the lines and fits the plate
 * under them, and clear undoes both. Whether a place is taken is read from its head, while the
 * light and the flash in the middle are controlled separately.
 */
#include "Scenes/Cards/Relation/RelationHexagon.h"

#include <algorithm>

#include "engine/base/text.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kNearLine = 55, kFarLine = 75;  // distances of the bonus lines from the middle of the head

// The order is clockwise from the top, because the constructor turns arrow i by 60 degrees times
// i: place 2 gets 120. The side puts the bonus lines on the outer side of the head.
constexpr struct {
  Vec head, arrow;
  float side;  // of the bonus lines: 1 above the head, -1 below it
} kCorners[] = {{{151.5f, 293}, {151.5f, 217}, 1}, {{301.5f, 228}, {231.5f, 200}, 1}, {{301.5f, 75}, {231.5f, 103}, -1},
                {{151.5f, 10}, {151.5f, 86}, -1},  {{1.5f, 75}, {71.5f, 103}, -1},    {{1.5f, 228}, {71.5f, 200}, 1}};

}  // namespace

RelationHexagon::RelationHexagon(std::string_view board) : Sprite(board) {
  constexpr int kOverBoard = 1;
  flash_ = add(make<Sprite>("rl_panel0.png"), size().middle(), kOverBoard);
  flash_->setOpacity(0);
  light_ = add(make<Sprite>("rl_combbtn_light.png"), size().middle(), kOverBoard);
  light_->setVisible(false);
  for (size_t i = 0; i < kPlaces; ++i) {
    const auto& corner = kCorners[i];
    const int number = static_cast<int>(i);
    Place& place = places_[i];
    // The plate is centred between the two lines, (55 + 75) / 2 = 65 above or below the head.
    place.plate = add(make<NineSlice>("rl_name_bg.png"), corner.head + Vec{0, (kNearLine + kFarLine) / 2 * corner.side},
                      kOverBoard);
    // The tag is the index of the place, which tap handlers read back from the head.
    place.head = add(make<CardSmallItem>(), corner.head, kOverBoard, number);
    place.head->setScale(0.84f);
    place.head->setName(formatted("place %d", number + 1));
    place.vacancy = add(make<Sprite>("re_head.png"), corner.head, kOverBoard);
    place.arrow = add(make<Sprite>("rl_up.png"), corner.arrow, kOverBoard);
    place.arrow->setRotation(60.0f * static_cast<float>(i));
    // One level above the plate, so that the plate doesn't cover the text.
    place.bonus = {add(RelationBonus::makeLine(18), corner.head + Vec{0, kNearLine * corner.side}, kOverBoard + 1),
                   add(RelationBonus::makeLine(18), corner.head + Vec{0, kFarLine * corner.side}, kOverBoard + 1)};
    place.bonus.first->setName(formatted("bonus %d", number + 1));
    place.plate->setVisible(false);
    showTaken(i, false);
  }
}

void RelationHexagon::invite(size_t place, std::string_view sign, const TapItem::Handler& tap) {
  Node* vacancy = places_[place].vacancy;
  // As a child of the vacancy picture, the sign disappears with it when a player is seated. The
  // tap belongs to the head, so it also works on a taken place.
  vacancy->add(make<Sprite>(sign), vacancy->size().middle());
  head(place).setSelectorWithTarget(tap);
}

ControlButton* RelationHexagon::addButton(const Ref<ControlButton>& button, const char* name) {
  button->setName(name);
  return add(button, size().middle(), light_->z());
}

const PlayerInstanceVo* RelationHexagon::playerAt(size_t place) const {
  return head(place).getEmpty() ? nullptr : &head(place).item()->playerVo;
}

void RelationHexagon::seat(size_t place, const PlayerInstanceVo& player) {
  head(place).setConfigData(make<ConfigCardItem>(player));
  showTaken(place, true);
}

void RelationHexagon::showBonus(size_t place, const SelfPlayerRelationVo& bonus, bool honourPlayer, bool animate) {
  const RelationBonus& lines = places_[place].bonus;
  lines.show(bonus, honourPlayer, animate);
  for (Node* line : {lines.first, lines.second}) line->setX(kCorners[place].head.x - line->width() / 2);
  constexpr float kRim = 8, kPlateHeight = 46;
  const float longest = std::max(lines.first->width(), lines.second->width());
  // The plate leaves a rim of 8 on both sides, so a longest line of 60 gives a width of 76. If
  // both lines are empty, it is hidden.
  places_[place].plate->setSize(longest + 2 * kRim, kPlateHeight);
  places_[place].plate->setVisible(longest > 0);
}

void RelationHexagon::clear(size_t place) {
  head(place).clearData();
  places_[place].bonus.clear();
  places_[place].plate->setVisible(false);
  showTaken(place, false);
}

void RelationHexagon::clear() {
  for (size_t place = 0; place < kPlaces; ++place) clear(place);
}

void RelationHexagon::showTaken(size_t place, bool taken) {
  places_[place].vacancy->setVisible(!taken);
  places_[place].arrow->setVisible(taken);
}

void RelationHexagon::setLit(bool lit) {
  // Callers may light it again while it is lit; without the stop a second endless pulse would be
  // added.
  light_->stopActions();
  light_->setVisible(lit);
  if (lit) light_->run(act::forEver(act::sequence({act::scaleTo(0.2f, 1.1f), act::scaleTo(0.3f, 1)})));
}

void RelationHexagon::flash() {
  flash_->stopActions();
  // Starts from invisible even if the last flash was cut short; the whole flash takes 1.2 seconds.
  flash_->setOpacity(0);
  flash_->run(act::sequence({act::fadeIn(0.5f), act::delay(0.2f), act::fadeOut(0.5f)}));
}
