/*
 * Shows the four slots of the stands with the flat and percentage bonus of each, and a pop that
 * lists the same totals. init() builds the nodes once, while onEnter() writes the numbers, so they
 * are read anew from the user's data at each entry. The page and the pop both get their figures
 * through CheerTotals, which keeps them alike. A tap on a slot opens the page for raising it, with
 * the slot's number carried as the item's tag.
 */
#include "Scenes/Squads/Lineup/StadiumCheer.h"

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Squads/Lineup/SquadEditor.h"
#include "Scenes/Squads/Lineup/StadiumCheerInfoLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

struct CheerTotals {
  // Slots count from 1, but getStadiumCheerAllAdd() counts from 0. It fills both numbers, which
  // start at 0.
  explicit CheerTotals(int slot) {
    user().getStadiumCheerAllAdd(slot - 1, flat, percent);
    // The percentage comes in hundredths of a percent. The whole division cuts the rest off: 250
    // is shown as 2.
    percent /= 100;
  }
  int flat = 0, percent = 0;
};

// Receives the tap on the totals button. addOpener() is static and has no pop yet, so this node is
// the target; it is also the button's parent.
struct CheerTotalsOpener : Node {
  void open() { Pop::show<StadiumCheerAddPop>(); }
};

}  // namespace

bool StadiumCheer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  add(make<Sprite>("zw_circle.png"), size().middle());
  root_ = addLayout("StadiumCheerLayer.json", {width() / 2, layout.getMidLayoutTop() - 65}, {0.5f, 1});
  for (int slot = 1; slot <= kSlots; ++slot) {
    Widget* item = root_->get(formatted("item%d", slot));
    item->setTag(slot);
    item->onTap(this, &StadiumCheer::openSlot);
    item->setTouchable(raises_);
  }
  StadiumCheerAddPop::addOpener(*this);
  cheerleaders_ = add(GmControl::createTextButton("lld", {this, &StadiumCheer::openCheerleaders}),
                      Vec{width() / 2, layout.getOffsetBottom() + 32}, 2);
  tip_ = cheerleaders_->add(make<TipItem>(), cheerleaders_->width() - 20, cheerleaders_->height() - 20);
  return true;
}

void StadiumCheer::onEnter() {
  ScreenPage::onEnter();
  const UserData& club = user();
  // While the feature is closed the loop ends before its first slot, and the texts of the layout
  // stay as they are.
  for (int slot = 1; slot <= kSlots && isOpen(Feature::StadiumCheer); ++slot) {
    const CheerTotals totals(slot);
    root_->get(formatted("item%d", slot))
        ->get<TextView>("add")
        ->setText(formatted("+%d +%d%%", totals.flat, totals.percent));
  }
  cheerleaders_->setVisible(club.getCheerleading() == 1 && isOpen(Feature::Cheerleaders));
  tip_->setShown(TipUtil::getInstance()->getCheerleadersTip() == 1);
}

void StadiumCheer::openSlot(Widget* item) {
  LayerController::getInstance()->pushSubLayer(make<StadiumCheerInfoLayer>(item->tag()));
}

void StadiumCheer::openCheerleaders() {
  openScreen("CheerleadersLayer");
  TipUtil::getInstance()->setCheerleadersTip(0);
}

void StadiumCheerAddPop::addOpener(Node& screen) {
  auto* opener = screen.add(make<CheerTotalsOpener>(), 560, barButtonY());
  opener->add(GmControl::createImageButton("btn_text_jc.png", {opener, &CheerTotalsOpener::open}))->setName("totals");
}

bool StadiumCheerAddPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* board = addLayout("StadiumCheerAddPop.json")->get("bg");
  board->get("btn")->onTap(this, &Pop::close);
  for (int slot = 1; slot <= StadiumCheer::kSlots; ++slot) {
    const CheerTotals totals(slot);
    board->get<TextView>(formatted("add%d_1", slot))->setText(formatted("+%d", totals.flat));
    board->get<TextView>(formatted("add%d_2", slot))->setText(formatted("+%d%%", totals.percent));
  }
  return true;
}
