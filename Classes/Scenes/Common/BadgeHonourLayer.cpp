/*
 * Lets the user choose which badges take the four places, and sends the choice to the server.
 * Entering requests the user's badges; the reply is merged into the list of all badges, which is
 * then scored, sorted and shown. Taps on the boxes change only the local copy in badges_. The OK
 * button sends that copy, and success closes the layer.
 */
#include "Scenes/Common/BadgeHonourLayer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/BadgeWidgets.h"
#include "Scenes/Common/CommonTip.h"
#include "Util/LayoutHelp.h"
#include "Util/Util.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kPlaces = 4;
const Door door{"BadgeHonourLayer", [](int) { return Ref<Layer>(make<BadgeHonourLayer>()); }};

}  // namespace

bool BadgeHonourLayer::init() {
  setUp("bkg010.jpg", "ghhz");
  list_ = addList();
  auto ok = GmControl::createTextButton("queding", {this, &BadgeHonourLayer::exchangeBtnCallback});
  ok->setTouchPriority(-5);
  add(ok, 320, LayoutHelp::getInstance()->getOffsetBottom() + 32);
  return true;
}

// Runs on each entry, and the reply rebuilds badges_, so choices that were not sent are lost.
void BadgeHonourLayer::onEnter() {
  SubLayer::onEnter();
  request_.send(this, &BadgeHonourLayer::infoCb, &HonourModel::badgeInfo);
}

// Place 1 adds 980,000,000 and place 2 adds 970,000,000, so placed badges lead in the order of
// their places. Two unplaced badges with id 5 score 20,000 + 995; at equal counts the lower id
// comes first. A count of 1,000 would weigh as much as one place.
int BadgeHonourLayer::calcScore(int position, int id, int count) {
  return count * 10000 + (position > 0 ? 99 - position : position) * 10000000 + (id != 0 ? 1000 - id : 0);
}

void BadgeHonourLayer::infoCb(HonourModel& model) {
  if (CommonTip::showFailure(model)) return;
  badges_.clear();
  BadgeInfo::getInstance()->getAllBadges(badges_);
  for (auto [id, badge] : badges_) {
    // A badge missing from the reply keeps the values from getAllBadges. The score is computed
    // after the merge because it needs the user's count and place.
    if (const BadgeListlVo* own = model.badgeDic.at(id)) {
      badge.setUid(own->getUid());
      badge.setNum(own->getNum());
      badge.setPosition(own->getPosition());
      badge.setSelected(own->getPosition() > 0);
    }
    badge.setSortScore(calcScore(badge.getPosition(), badge.getId(), badge.getNum()));
  }
  updateData();
}

void BadgeHonourLayer::updateData() {
  // Holds pointers into badges_, so that dictionary must not change while the list is built.
  std::vector<BadgeListlVo*> sorted;
  for (auto [id, badge] : badges_)
    Util::insertSorted(sorted, &badge,
                       [](const auto* a, const auto* b) { return a->getSortScore() > b->getSortScore(); });
  list_->removeAll();
  for (const BadgeListlVo* badge : sorted) {
    auto* cell = list_->append(make<BadgeHonourCell>());
    cell->setData(*badge);
    cell->onChoose({this, &BadgeHonourLayer::checkboxCallback});
  }
  list_->scrollToTop();
}

// Returns the lowest unused place: with 1 and 3 taken it is 2.
int BadgeHonourLayer::freePlace() const {
  for (int place = 1; place <= kPlaces; ++place) {
    bool isFree = true;
    for (auto [id, badge] : badges_) isFree &= badge.getPosition() != place;
    if (isFree) return place;
  }
  return 0;
}

// A chosen badge gives up its place, and another takes the lowest free one. If all four are taken,
// the tap does nothing. Scores are not recomputed, so the row stays where it is under the finger.
void BadgeHonourLayer::checkboxCallback(BadgeHonourCell* cell) {
  BadgeListlVo* badge = badges_.at(cell->getId());
  const int place = cell->isSelected() ? 0 : freePlace();
  if (!badge || (!cell->isSelected() && place == 0)) return;
  badge->setPosition(place);
  badge->setSelected(place > 0);
  cell->setData(*badge);
}

void BadgeHonourLayer::exchangeBtnCallback() {
  std::string places;
  // Joins id and place of the chosen badges: badge 3 in place 1 and badge 7 in place 2 give
  // "3-1|7-2". With none chosen, "0-0" is sent instead of an empty text.
  for (auto [id, badge] : badges_)
    if (badge.getSelected())
      places += (places.empty() ? "" : "|") + format("%d-%d", badge.getId(), badge.getPosition());
  request_.send(this, &BadgeHonourLayer::exchangeCb, &HonourModel::badgeExchange, places.empty() ? "0-0" : places);
}

void BadgeHonourLayer::exchangeCb(HonourModel& model) {
  // After a failure the layer stays open with the choice intact.
  if (CommonTip::showFailure(model)) return;
  done_();
  LayerController::getInstance()->popSubLayer();
}
