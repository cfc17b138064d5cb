#include "Scenes/Common/Tutorial/NewbieHelperTouch.h"

#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kFirstOnBench = 12;

}  // namespace

void NewbieHelperTouch::show(int toPosition, LineupView* view) {
  const CardSmallItem *from = view->cardAt(kFirstOnBench), *to = view->cardAt(toPosition);
  if (from && to)
    put(make<NewbieHelperTouch>(NewbieHelper::middleOf(*from), NewbieHelper::middleOf(*to), toPosition, view));
}

NewbieHelperTouch::NewbieHelperTouch(Vec from, Vec to, int toPosition, LineupView* view)
    : GuideOverlay(0, -140), from_(from), to_(to), view_(view) {
  hand_ = add(make<Sprite>("clickdown.png"), from.x, from.y);
  hand_->setName("drag");
  hand_->run(act::forEver(act::sequence(
      {act::moveTo(1.5f, to), act::delay(1), act::hide(), act::moveTo(0.01f, from), act::show(), act::delay(1)})));
  view_->setNewHelper(true, toPosition);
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
  if (view_) view_->touchEnded(touch);
}
void NewbieHelperTouch::touchCancelled(const Touch& touch) {
  if (view_) view_->touchCancelled(touch);
}

void NewbieHelperTouch::touchEndCb() {
  if (!view_) return;
  view_->setNewHelper(false, 0);
  view_->onHelper({}, {});
  view_ = nullptr;
  remove();
  NewbieHelper::getInstance()->checkHelpStep(5, 3, {572, LayoutHelp::getInstance()->getOffsetBottom() + 40});
}
