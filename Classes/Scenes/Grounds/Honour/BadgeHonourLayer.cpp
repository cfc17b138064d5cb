/*
 * Lets the player pick badges for the numbered places of the honour hall. The response lays the
 * player's own badges over the full list and sorts the rows; taps on the check boxes then change
 * only the local badges. The confirm button sends the whole choice at once, and after the response
 * the layer reports to its caller and closes. Both rows_ and chosen_ point into badges_, so the
 * three must be refilled together.
 */
#include "Scenes/Grounds/Honour/BadgeHonourLayer.h"

#include <algorithm>

#include "Control/LayerController.h"
#include "Util/Helpers/Util.h"

namespace {

constexpr int kChosenBadges = 4;

}  // namespace

bool BadgeHonourLayer::init() {
  setUp("bkg010.jpg", "ghhz", {.strip = true});
  list_ = addRows("badgeRow.json", {this, &BadgeHonourLayer::showRow});
  list_->onButton("check", this, &BadgeHonourLayer::checkboxCallback);
  add(GmControl::createTextButton("queding", {this, &BadgeHonourLayer::exchangeBtnCallback}), width() / 2,
      bottom() - 48);
  return true;
}

void BadgeHonourLayer::onEnter() {
  SubLayer::onEnter();
  requestInfo();
}

void BadgeHonourLayer::requestInfo() { request_.ask(this, &BadgeHonourLayer::infoCb, &HonourModel::badgeInfo); }

int BadgeHonourLayer::calcScore(int position, int id, int count) {
  // Place 1 gives 980000000 and place 4 gives 950000000, so lower places come first. A badge with
  // id 5, owned three times, at place 1 scores 980000000 + 30000 + 995 = 980030995. The id only
  // decides between equal counts, the smaller one first. Counts must stay below 1000, or they
  // would outweigh a place.
  return count * 10000 + (position > 0 ? 99 - position : position) * 10000000 + (id != 0 ? 1000 - id : 0);
}

void BadgeHonourLayer::infoCb(HonourModel& model) {
  badges_.clear();
  rows_.clear();
  chosen_.clear();
  BadgeInfo::getInstance()->getAllBadges(badges_);
  for (auto [id, badge] : badges_) {
    if (const BadgeListlVo* own = model.badgeDic.at(id)) {
      badge.setUid(own->getUid());
      badge.setNum(own->getNum());
      badge.setPosition(own->getPosition());
      badge.setSelected(own->getPosition() > 0);
    }
    badge.setSortScore(calcScore(badge.getPosition(), badge.getId(), badge.getNum()));
  }
  // A second loop, since the insertion compares scores that must all be final.
  for (auto [id, badge] : badges_)
    Util::insertSorted(rows_, &badge,
                       [](const auto* a, const auto* b) { return a->getSortScore() > b->getSortScore(); });
  // Copied from the sorted rows, so the choice starts in the order of the places.
  std::copy_if(rows_.begin(), rows_.end(), std::back_inserter(chosen_),
               [](const auto* badge) { return badge->getSelected() && badge->getPosition() <= kChosenBadges; });
  list_->setCount(rows_.size());
}

void BadgeHonourLayer::showRow(Widget& row, size_t index) {
  const BadgeListlVo& badge = *rows_[index];
  const bool owned = badge.getNum() > 0, placed = badge.getPosition() > 0;
  auto* picture = row.get<ImageView>("picture");
  picture->load(formatted("ho_badge%d.png", badge.getId()));
  picture->setGrey(!owned);
  row.get<TextView>("name")->setText(badge.getName());
  row.get<TextView>("about")->setText(badge.getDesc());
  row.get("place")->setVisible(placed);
  if (placed) row.get<ImageView>("place")->load(formatted("ho_pos%d.png", badge.getPosition()));
  auto* check = row.get<ImageView>("check");
  check->setTag(badge.getId());
  check->setVisible(owned);
  check->load(badge.getSelected() ? "checkbox_2t.png" : "checkbox_1t.png");
  row.get("missing")->setVisible(!owned);
}

// Finds the lowest place that no badge holds: with 1 and 3 taken it returns 2.
int BadgeHonourLayer::freePlace() const {
  for (int place = 1; place <= kChosenBadges; ++place) {
    bool isFree = true;
    for (auto [id, badge] : badges_) isFree &= badge.getPosition() != place;
    if (isFree) return place;
  }
  return 0;
}

void BadgeHonourLayer::checkboxCallback(size_t index) {
  BadgeListlVo& badge = *rows_[index];
  const int place = badge.getSelected() ? 0 : freePlace();
  // With all places taken, a tap on another badge does nothing until one is given up.
  if (!badge.getSelected() && place == 0) return;
  badge.setPosition(place);
  badge.setSelected(place > 0);
  std::erase(chosen_, &badge);
  if (place > 0) chosen_.push_back(&badge);
  // The rows are redrawn but not sorted again, so the tapped badge stays where it is.
  list_->refresh();
}

void BadgeHonourLayer::exchangeBtnCallback() {
  if (badges_.empty()) return requestInfo();  // without the badges' positions the request would clear them all
  std::string places;
  // Badge 7 at place 1 and badge 3 at place 2 become "7-1|3-2"; an empty choice is sent as "0-0".
  for (const BadgeListlVo* badge : chosen_)
    places += (places.empty() ? "" : "|") + formatted("%d-%d", badge->getId(), badge->getPosition());
  request_.ask(this, &BadgeHonourLayer::exchangeCb, &HonourModel::badgeExchange, places.empty() ? "0-0" : places);
}

void BadgeHonourLayer::exchangeCb() {
  // The caller is told before the layer leaves the stack.
  done_();
  LayerController::getInstance()->popSubLayer();
}
