/*
 * Shows the anchors as room-sized pages with dots below, and a cord that the player pulls to
 * switch. updateData brings the anchors in, makes the pages the first time and refreshes the
 * pictures; a turn by the player goes out through onSwitch with the anchor's id. The places in the
 * dictionary double as page numbers. page_ is shared by pageViewEvent and showAnchor, and
 * comparing it with the page view's current page tells a turn by the player from a jump by code.
 */
#include "Scenes/Countries/Anchor/WorldCupAnchorPanel.h"

#include <algorithm>

#include "Scenes/Common/Pages/PageDots.h"
#include "engine/scene/actions.h"

namespace {

constexpr Size kRoom{640, 1280};
constexpr const char* kNoAnchor = "wc_anchor_girl_default.jpg";

}  // namespace

// ---- an anchor

WorldCupAnchorItem::WorldCupAnchorItem()
    : picture_(add(make<ImageView>(kNoAnchor), kRoom.middle())),
      pose_(add(make<ImageView>(kNoAnchor), kRoom.middle(), 1)) {
  setSize(kRoom);
  setTouchable(true);
  pose_->setVisible(false);
  picture_->setName("anchor");
}

// Stopping the actions means that animActionCb2 does not run, so its work is done here. If
// animating_ stayed true, switchTexture would return early from then on.
void WorldCupAnchorItem::onExit() {
  pose_->stopActions();
  pose_->setVisible(false);
  animating_ = false;
  Panel::onExit();
}

std::string WorldCupAnchorItem::picture(int pose) const {
  // Anchor 3 at level 2 in pose 1 gives "wc_anchor_girl3_2_1.jpg".
  return formatted("wc_anchor_girl%d_%d_%d.jpg", anchorId_, level_, pose);
}

void WorldCupAnchorItem::updateAnchorItem(const WorldCupAnchorInfoVo& anchor) {
  anchorId_ = anchor.getAnchorId();
  level_ = anchor.getLevel();
  lockStatus_ = anchor.getLockStatus();
  picture_->load(lockStatus_ ? kNoAnchor : picture(1));
}

// Fades a pose in over the usual picture, holds it and fades it out, 0.5 + 2 + 0.5 = 3 seconds in
// all. Locked anchors have just the default picture, and a call during the animation does not
// restart it.
void WorldCupAnchorItem::switchTexture(int pose) {
  if (lockStatus_ || pose == 1) return;
  switchType_ = pose;
  if (animating_) return;
  // animating_ is set by the sequence's first step, so an earlier sequence may be waiting while
  // the flag is still false. Stopping it keeps two from running on one picture.
  pose_->stopActions();
  pose_->setVisible(false);
  pose_->run(act::sequence({act::call(this, &WorldCupAnchorItem::animActionCb1), act::fadeIn(0.5f), act::delay(2),
                            act::fadeOut(0.5f), act::call(this, &WorldCupAnchorItem::animActionCb2)}));
}

void WorldCupAnchorItem::animActionCb1() {
  animating_ = true;
  pose_->load(picture(switchType_));
  // Opacity must be 0 before the pose becomes visible, or it would flash up before the fade-in.
  pose_->setOpacity(0);
  pose_->setVisible(true);
}

void WorldCupAnchorItem::animActionCb2() {
  animating_ = false;
  pose_->setVisible(false);
}

// ---- the pages

WorldCupAnchorPanel::WorldCupAnchorPanel() : pages_(add(make<PageView>())) {
  setSize(kRoom);
  setName("anchors");
  pages_->setName("pages");
  pages_->setSize(kRoom);
  pages_->onTurn(this, &WorldCupAnchorPanel::pageViewEvent);
}

void WorldCupAnchorPanel::updateData(const Dictionary<WorldCupAnchorInfoVo>& anchors) {
  // An empty answer leaves the earlier anchors and their pages as they are.
  if (anchors.empty()) return;
  anchors_ = anchors;
  if (!dots_) createAnchorPanel();
  for (auto [place, anchor] : anchors_)
    if (auto* shown = item(static_cast<int>(place))) shown->updateAnchorItem(anchor);
}

void WorldCupAnchorPanel::createAnchorPanel() {
  for (int i = 0; i < anchors_.count(); ++i) pages_->addPage(make<WorldCupAnchorItem>());
  const auto dots = make<PageCountView>("tab_dot_d.png", "tab_dot_h.png", anchors_.count(), 20.0f);
  // Centres the dots in the 640 wide room: dots 100 wide start at 320 - 50 = 270.
  dots_ = addNode(dots, 320 - dots->width() / 2, 20);
  dots_->setPageIndex(0);
}

void WorldCupAnchorPanel::pageViewEvent() {
  const int page = pages_->current();
  if (!dots_ || page == page_) return;
  page_ = page;
  dots_->setPageIndex(page);
  if (const WorldCupAnchorInfoVo* anchor = anchors_.at(page)) onSwitch(anchor->getAnchorId());
}

void WorldCupAnchorPanel::showAnchor(int anchorId) {
  for (auto [place, anchor] : anchors_) {
    if (anchor.getAnchorId() != anchorId || place == page_) continue;
    // Set before the jump, so that pageViewEvent finds the page unchanged and does not report it
    // as the player's turn.
    page_ = static_cast<int>(place);
    dots_->setPageIndex(page_);
    return pages_->jumpToPage(page_);
  }
}

void WorldCupAnchorPanel::switchAnchorType(int pose) {
  if (auto* shown = item(page_)) shown->switchTexture(pose);
}

// ---- the cord

WorldCupAnchorSwitchItem::WorldCupAnchorSwitchItem()
    : normal_(addNode(make<Sprite>("wc_anchor_switch_1t.png"), 0, 0, -1)),
      pressed_(addNode(make<Sprite>("wc_anchor_switch_2t.png"), 0, 0, -2)) {
  setSize(normal_->size());
  setTouchable(true);
  look(false);
}

void WorldCupAnchorSwitchItem::onExit() {
  // The cord may be left halfway through a pull or its way back; this hangs it at rest for the
  // next time.
  for (Sprite* cord : {normal_, pressed_}) {
    cord->stopActions();
    cord->setY(0);
  }
  PointWidget::onExit();
}

void WorldCupAnchorSwitchItem::look(bool pressed) {
  // A cord that is not bright shows neither sprite, so it disappears instead of turning grey.
  normal_->setVisible(isBright() && !pressed);
  pressed_->setVisible(isBright() && pressed);
}

void WorldCupAnchorSwitchItem::setBright(bool bright) {
  PointWidget::setBright(bright);
  look(false);
}

void WorldCupAnchorSwitchItem::pressed(const Touch& touch) {
  PointWidget::pressed(touch);
  startY_ = toOwn(touch.now).y;
}

void WorldCupAnchorSwitchItem::dragged(const Touch& touch) {
  constexpr float kLength = 80;
  PointWidget::dragged(touch);
  look(true);
  // The cord moves down whichever way the finger goes, and stops at 80: a drag of 30 gives -30,
  // one of 200 gives -80.
  for (Sprite* cord : {normal_, pressed_}) cord->setY(-std::min(std::abs(toOwn(touch.now).y - startY_), kLength));
}

void WorldCupAnchorSwitchItem::released(const Touch& touch, bool inside) {
  constexpr float kPull = 60;
  PointWidget::released(touch, inside);
  spring();
  // "inside" is ignored because a long pull may well end outside the cord.
  if (std::abs(toOwn(touch.now).y - startY_) >= kPull) onSwitch();
}

void WorldCupAnchorSwitchItem::cancelledTouch(const Touch& touch) {
  PointWidget::cancelledTouch(touch);
  spring();
}

void WorldCupAnchorSwitchItem::spring() {
  normal_->run(act::moveTo(0.1f, {}));
  pressed_->setY(0);
}
