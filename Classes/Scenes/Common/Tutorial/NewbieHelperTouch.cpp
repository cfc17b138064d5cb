/*
 * Runs a drag lesson above a LineupView: the overlay takes the touches and passes them on to the
 * view, while a looping hand shows the way from the bench to the target place. The view's helper
 * mode is switched on before the overlay exists and switched off in leave(), so the two must stay
 * paired. The view reports through touchEndCb, which closes the overlay and asks for the next step
 * of the lesson.
 */
#include "Scenes/Common/Tutorial/NewbieHelperTouch.h"

#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kFirstOnBench = 12;

bool canDrag(const LineupView& view, int toPosition) {
  const CardSmallItem *from = view.cardAt(kFirstOnBench), *to = view.cardAt(toPosition);
  return from && from->isVisible() && to && to->isVisible();
}

}  // namespace

void NewbieHelperTouch::show(int toPosition, LineupView* view) {
  view->setNewHelper(true, toPosition);
  if (!canDrag(*view, toPosition)) {
    // No overlay exists yet that could call leave(), so the helper mode is taken back here.
    view->setNewHelper(false, 0);
    return NewbieHelper::getInstance()->endCurHelpStep();
  }
  put(make<NewbieHelperTouch>(NewbieHelper::middleOf(*view->cardAt(kFirstOnBench)),
                              NewbieHelper::middleOf(*view->cardAt(toPosition)), toPosition, view));
}

NewbieHelperTouch::NewbieHelperTouch(Vec from, Vec to, int toPosition, LineupView* view)
    : GuideOverlay(0), from_(from), to_(to), toPosition_(toPosition), view_(view) {
  hand_ = add(make<Sprite>("clickdown.png"), from.x, from.y);
  hand_->setName("drag");
  // One round takes about 3.5 seconds; the hand is hidden while it jumps back, so that only the
  // forward drag is seen.
  hand_->run(act::forEver(act::sequence(
      {act::moveTo(1.5f, to), act::delay(1), act::hide(), act::moveTo(0.01f, from), act::show(), act::delay(1)})));
  view_->onHelper({}, {this, &NewbieHelperTouch::touchEndCb});
}

bool NewbieHelperTouch::touchBegan(const Touch& touch) {
  if (view_) view_->touchBegan(touch);
  return true;
}
void NewbieHelperTouch::touchMoved(const Touch& touch) {
  if (view_) view_->touchMoved(touch);
}
void NewbieHelperTouch::touchEnded(const Touch& touch) {
  if (!view_) return;
  if (!canDrag(*view_, toPosition_)) return leave();  // a response has changed the lineup meanwhile
  view_->touchEnded(touch);
}
void NewbieHelperTouch::touchCancelled(const Touch& touch) {
  if (view_) view_->touchCancelled(touch);
}

void NewbieHelperTouch::leave() {
  view_->setNewHelper(false, 0);
  view_->onHelper({}, {});
  // The touch handlers and touchEndCb test this pointer, so a late call after leaving does
  // nothing.
  view_ = nullptr;
  remove();
}

void NewbieHelperTouch::touchEndCb() {
  if (!view_) return;
  leave();
  NewbieHelper::getInstance()->checkHelpStep(lesson::kLineup, 3,
                                             {572, LayoutHelp::getInstance()->getOffsetBottom() + 40});
}
