/*
 * Shows the board and the tray of owned souvenirs and lets the player drag one onto the other.
 * Each time the screen is entered it asks for the main info, and the reply refills the shared
 * user().souvenirDic from which board, tray and popup are drawn. A drag runs through pickUp(),
 * carry() and drop(); a drop on a cell and the popup's button both end in requestLineUp(). Its
 * reply changes the local souvenir and redraws, without loading the collection again.
 */
#include "Scenes/Collections/Souvenir/SouvenirLayer.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Collections/Souvenir/SouvenirDevelopLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirInfoPop.h"
#include "Scenes/Collections/Souvenir/SouvenirShopLayer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kDrawDotBit = 0x40;  // for a red dot in the dressing room
constexpr int kLargestSize = 4;
constexpr float kTitleHeight = 68, kTrayDepth = 240, kSizeTabsDepth = 50;

const Door souvenirDoor{"SouvenirLayer", [](int) { return make<SouvenirLayer>(); }};

}  // namespace

bool SouvenirLayer::init() {
  setUp("s_bg.jpg", "jnpscj");
  add(make<Sprite>("title_bg_1.png"), Vec{320, LayoutHelp::getInstance()->getMidLayoutTop() + 51}, -1);
  // The board is made before the sheet because its depth is part of the sheet's height.
  const auto board = make<SouvenirBoard>(Call<int>(this, &SouvenirLayer::showInfo));
  sheet_ = addSheet(*this, kTitleHeight + board->depth() + kTrayDepth + kSizeTabsDepth);
  board_ = sheet_->add(board, width() / 2, top());
  addTray(top() - board_->depth() - kTrayDepth);
  addBarButtons();
  observe(kLevelChanged, &SouvenirLayer::updateZhanLi);
  return true;
}

// Needs sheet_ to exist. The size tabs sit 25 below y, in the strip that kSizeTabsDepth reserves.
void SouvenirLayer::addTray(float y) {
  tray_ = sheet_->add(make<SouvenirTray>(SouvenirTray::Hand{{this, &SouvenirLayer::showInfo},
                                                            {this, &SouvenirLayer::pickUp},
                                                            {this, &SouvenirLayer::carry},
                                                            {this, &SouvenirLayer::drop}}),
                      10, y);
  empty_ = sheet_->add(make<Sprite>("emptylist.png"), 320, y + 120);
  empty_->setName("empty");
  empty_->setScale(0.5f);
  empty_->setVisible(false);
  for (int cells = SouvenirTray::kAllSizes; cells <= kLargestSize; ++cells) {
    const std::string chosen = formatted("s_btn_%d_2.png", cells);
    // The number of cells serves as the tab's tag, which itemCallback() hands to showSize(). It
    // also sets the place: the tab for 4 cells is at x 220 + 50 * 4 = 420.
    const auto tab = GmControl::createButton(formatted("s_btn_%d_1.png", cells), chosen, chosen,
                                             {this, &SouvenirLayer::itemCallback});
    tab->setName(formatted("size %d", cells));
    // The tab of the current size is disabled, so it shows its chosen picture and cannot be tapped
    // again.
    tab->setEnabled(cells != size_);
    tabs_.push_back(sheet_->add(tab, Vec{220 + 50 * static_cast<float>(cells), y - 25}, 0, cells));
  }
}

void SouvenirLayer::addBarButtons() {
  const float y = barButtonY();
  Control* draw =
      add(GmControl::createImageButton("btn_text_jnpd.png", {this, &SouvenirLayer::btnJnpdCallback}), 560, y);
  draw->setName("draw");
  drawDot_ = draw->add(make<TipItem>(1), Vec{100, 80}, 2);
  add(GmControl::createTextButton("jnps", {this, &SouvenirLayer::btnJnpsCallback}), 320, y);
}

void SouvenirLayer::onEnter() {
  SubLayer::onEnter();
  // Asking on every entry picks up what the shop or the development screen changed while it lay
  // above this one.
  request_.ask(this, &SouvenirLayer::onMainInfoCb, &SouvenirModle::getMainInfo);
}

void SouvenirLayer::btnJnpdCallback() {
  LayerController::getInstance()->pushSubLayer(make<SouvenirShopLayer>(propNum_, freeStatus_));
}

void SouvenirLayer::btnJnpsCallback() { LayerController::getInstance()->pushSubLayer(make<SouvenirDevelopLayer>()); }

// Looks the souvenir up at the moment of the tap; an id that the club no longer has opens nothing.
void SouvenirLayer::showInfo(int id) {
  if (const SouvenirVo* owned = user().souvenirDic.at(id))
    SouvenirInfoPop::show(*owned, {this, &SouvenirLayer::requestUnLoad}, this);
}

// ---- what the club owns

void SouvenirLayer::onMainInfoCb(SouvenirModle& model) {
  propNum_ = model.getPropNum();
  freeStatus_ = model.getfreeStatus();
  showDrawDot();
  // The reply replaces the whole collection, so souvenirs that are gone disappear. Those for which
  // complete() returns false are left out.
  user().souvenirDic.clear();
  for (auto [id, owned] : model.souvenirDic)
    if (souvenir::complete(owned)) user().souvenirDic.set(id, Ref(&owned));
  showBoard();
  showTray();
  // A level change only sets the flag. Acting on it here, after the refill, means that
  // clubChanged() runs with the new collection, and the exchange makes it run once per notice.
  if (std::exchange(needUpdateZhanli_, false)) clubChanged();
}

// The dot appears for a free draw or when there are enough tickets for ten draws.
void SouvenirLayer::showDrawDot() {
  const bool invites = freeStatus_ == 1 || propNum_ >= souvenir::kTenDraws;
  drawDot_->setShown(invites);
  TipUtil& tips = *TipUtil::getInstance();
  // Other bits of the status belong to other dots and must survive. From 0x41 the mask leaves
  // 0x01, and an invitation turns that into 0x41 again.
  tips.setNewDebrisStatus((tips.getNewDebrisStatus() & ~kDrawDotBit) | (invites ? kDrawDotBit : 0));
}

void SouvenirLayer::showSize(int cells) {
  size_ = cells;
  for (ControlButton* tab : tabs_) tab->setEnabled(tab->tag() != cells);
  showTray();
  // The new selection may be shorter or quite different, so the list starts again at its first
  // entry.
  tray_->scrollToIndex(0);
}

// The "empty" picture depends on what the tray holds after filtering by size_, so show() has to
// come first.
void SouvenirLayer::showTray() {
  tray_->show(user().souvenirDic, size_);
  empty_->setVisible(tray_->isEmpty());
}

void SouvenirLayer::showBoard() {
  user().caleSouvenirAddZhanli();
  board_->show(user().souvenirDic);
  board_->showAddition(user().getSouvenirAdd());
}

// ---- placing and taking off

void SouvenirLayer::pickUp(const SouvenirVo& picked) { carried_ = sheet_->add(make<SouvenirPiece>(picked), Vec{}, 10); }

void SouvenirLayer::carry(Vec window) {
  // The picture is clamped to the screen, but hover() gets the unclamped point. With the finger at
  // x -20 the piece stays at 0, while the board still judges the real position.
  const Vec held{std::clamp(window.x, 0.0f, width()),
                 std::clamp(window.y, 0.0f, LayoutHelp::getInstance()->getMidLayoutTop())};
  carried_->setPosition(sheet_->toOwn(held));
  cellBelow_ = board_->hover(carried_->shown(), window);
}

// The id is read before the piece is removed, since it belongs to the piece. carried_ is cleared
// in the same step so that no pointer to the removed node remains.
void SouvenirLayer::drop(bool lifted) {
  const int id = carried_->shown().getId();
  std::exchange(carried_, nullptr)->remove();
  board_->clearMarks();
  // Without a lift, or with no cell below, the drag ends here and the collection stays unchanged.
  if (lifted && cellBelow_ != 0) requestLineUp(id, cellBelow_);
}

void SouvenirLayer::requestLineUp(int id, int cell) {
  // sent_ is written only if ask() accepts the request. A refused one must not overwrite the id
  // and cell that the pending reply will use.
  if (request_.ask(this, &SouvenirLayer::onLineUpCb, &SouvenirModle::getLineUp, id, cell, cell > 0)) sent_ = {id, cell};
}

// The reply is applied from sent_. For cell 0 both positions become 0, which takes the souvenir
// off the board; otherwise lastCell() derives the second position from the first.
void SouvenirLayer::onLineUpCb() {
  if (SouvenirVo* moved = user().souvenirDic.at(sent_.id)) {
    moved->setPosition1(sent_.cell);
    moved->setPosition2(sent_.cell > 0 ? souvenir::lastCell(*moved, sent_.cell) : 0);
  }
  showBoard();
  showTray();
  clubChanged();
}
