/*
 * Plays the change of a club's rank after a match, then tells the server that the match is over.
 * StarChange compares the two records and names the first step; begin() starts it with the
 * matching star numbers. The steps call their successor directly or hand it to an action callback,
 * and every path ends in endAni(). The same widgets show both ranks, so showRank() refills them
 * while the box is faded out.
 */
#include "Scenes/Leagues/Qualifying/QualifyGetStarLayer.h"

#include <algorithm>

#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

// A win value of 4 counts as two stars. Otherwise the bool of won() becomes the number: one star
// for another win, none for a loss.
int StarChange::starsWon() const {
  constexpr int kDoubleWin = 4;
  return after.getWin() == kDoubleWin ? 2 : won();
}

// At the top grade getDan2() is ignored, so a club that stays there counts as unchanged.
bool StarChange::changesLevel() const {
  return before.getDan1() != after.getDan1() || (!qualifying::isTop(before) && before.getDan2() != after.getDan2());
}

StarChange::Opening StarChange::opening() const {
  if (after.getWin() == 0 && before.getDan1() == 1) return Nothing;  // the lowest grade loses no stars
  if (qualifying::isTop(before)) return changesLevel() ? Grade : Count;
  if (won() && !changesLevel()) return Star;
  // A win with all stars full, or a loss with none left, has no star to animate on the old level,
  // so the new level comes first. With 3 of 5 stars the star moves first, and the grade follows
  // only if the level changes.
  if (won() ? before.getStar() >= before.getMaxStar() : before.getStar() <= 0) return Grade;
  return changesLevel() ? StarThenGrade : Star;
}

bool QualifyGetStarLayer::init() {
  add(make<Sprite>("q_big_bg1.jpg"), size().middle(), -1);
  backBar_ = addBackBar(*this);
  backBar_->setVisible(false);
  Widget* root = addLayout("QualifyGetStarLayer.json",
                           {width() / 2, LayoutHelp::getInstance()->getMidLayoutSize().height / 2 + 50});
  box_ = root->add(loadLayout("qualifyStarBox.json"), Vec{width() / 2, 480}, 10);
  box_->setPassesOpacity(true);
  // Must come before showRank(), which uses loseVeil_ after a loss.
  addHeader(*root);
  showRank(change_.before, change_.before.getStar());
  return true;
}

void QualifyGetStarLayer::onEnter() {
  SubLayer::onEnter();
  // The layer may be entered again, and the animation must not start twice.
  if (!std::exchange(begun_, true)) begin();
}

void QualifyGetStarLayer::addHeader(Widget& root) {
  loseVeil_ = root.addNode(make<Sprite>("q_bg19.png"), width() / 2, 568, 20);
  loseVeil_->setVisible(!change_.won());
  root.get("bg1")->setVisible(change_.won());
  root.get<ImageView>("title")->load(change_.won() ? "q_lab4.png" : "q_lab5.png");
  root.get("tip")->setVisible(change_.starsWon() > 1);
}

void QualifyGetStarLayer::showRank(const QualifyingInfoVo& rank, int filled) {
  constexpr int kPaleGrade = 2;
  const bool top = qualifying::isTop(rank);
  if (change_.after.getWin() == 0) loseVeil_->setOpacity(rank.getDan1() == kPaleGrade ? 127 : 200);
  box_->get<ImageView>("badge")->load(qualifying::badgePicture(rank));
  box_->get<ImageView>("plate")->load(qualifying::platePicture(rank));
  box_->get<TextView>("count")->setText(top ? qualifying::starCount(rank) : "");
  for (int star = 1; star <= qualifying::kMostStars; ++star) {
    Node *empty = box_->get(formatted("empty%d", star)), *full = filledStar(star);
    empty->setVisible(star <= (top ? 1 : rank.getMaxStar()));
    full->setVisible(empty->isVisible() && (top || star <= filled));
    // loseStar() leaves its star transparent; without this it would stay so on the next level.
    full->setOpacity(255);
    // At the top grade just the first pair is visible, beside the count.
    for (Node* one : {empty, full}) one->setX(top ? -30 : qualifying::starOffset(star, rank.getMaxStar()));
  }
}

Node* QualifyGetStarLayer::filledStar(int number) const { return box_->find(formatted("filled%d", number)); }

void QualifyGetStarLayer::begin() {
  const StarChange::Opening opening = change_.opening();
  if (opening == StarChange::Nothing) return endAni();
  if (opening == StarChange::Count) return doLabStarAni();
  if (opening == StarChange::Grade) return doFadeAni();
  const Step next = opening == StarChange::Star ? &QualifyGetStarLayer::endAni : &QualifyGetStarLayer::doFadeAni;
  // Example: 2 of 4 stars and a win of two stars give gainStars(3, 4); 3 of 4 stop at the limit
  // with gainStars(4, 4).
  const int held = change_.before.getStar();
  if (change_.won())
    gainStars(held + 1, std::min(held + change_.starsWon(), change_.before.getMaxStar()), next);
  else
    loseStar(held, next);
}

// Fills the stars one after the other, then calls "next", even if there are no such stars.
void QualifyGetStarLayer::gainStars(int first, int last, Step next) {
  // The first star appears at 0.8 s and lands at 1.0, the second takes 1.2 to 1.4, and "next"
  // follows one second after the last. Without stars, "ends" stays 0 and the wait is one second.
  float begins = 0.8f, ends = 0;
  for (int number = std::max(first, 1); number <= std::min(last, qualifying::kMostStars); ++number) {
    Node* star = filledStar(number);
    star->setVisible(false);
    star->setScale(2);
    star->run(act::sequence({act::delay(begins), act::show(), act::scaleTo(0.2f, 1)}));
    ends = begins + 0.2f;
    begins = ends + 0.2f;
  }
  run(act::sequence({act::delay(ends + 1), act::call(this, next)}));
}

void QualifyGetStarLayer::loseStar(int number, Step next) {
  if (Node* star = filledStar(number)) star->run(act::sequence({act::delay(0.8f), act::fadeOut(1)}));
  // The wait runs on the layer, not on the star, so "next" follows even if there is no such star:
  // 0.8 s delay, 1 s fade, 1 s pause.
  run(act::sequence({act::delay(2.8f), act::call(this, next)}));
}

void QualifyGetStarLayer::doFadeAni() {
  // updateDan() swaps the pictures while the box is invisible. The box is back 0.7 s later, just
  // before the stars begin to move at 0.8 s.
  box_->run(act::sequence({act::delay(0.3f), act::fadeOut(0.5f), act::call(this, &QualifyGetStarLayer::updateDan),
                           act::delay(0.2f), act::fadeIn(0.5f)}));
}

// After a loss, the new level is shown with all its stars, then loses the last one.
void QualifyGetStarLayer::updateDan() {
  const QualifyingInfoVo& rank = change_.after;
  // The stars of the new level without those just won. Example: a double win that ends at 1 star
  // gives -1, so no star is filled at first, and gainStars(0, 1) begins at star 1.
  const int kept = rank.getStar() - change_.starsWon();
  showRank(rank, change_.won() ? kept : rank.getMaxStar());
  if (qualifying::isTop(rank))
    endAni();
  else if (change_.won())
    gainStars(kept + 1, std::min(rank.getStar(), rank.getMaxStar()), &QualifyGetStarLayer::endAni);
  else
    loseStar(rank.getMaxStar(), &QualifyGetStarLayer::endAni);
}

void QualifyGetStarLayer::doLabStarAni() {
  // setLab() changes the text between the two fades, while it can't be seen.
  box_->get("count")->run(
      act::sequence({act::delay(1), act::fadeOut(0.5f), act::call(this, &QualifyGetStarLayer::setLab),
                     act::fadeIn(0.5f), act::call(this, &QualifyGetStarLayer::endAni)}));
}

void QualifyGetStarLayer::setLab() { box_->get<TextView>("count")->setText(qualifying::starCount(change_.after)); }

void QualifyGetStarLayer::endAni() {
  // The bar appears before the response, so a slow or failed request doesn't hold the player here.
  backBar_->setVisible(true);
  end_.send(this, &QualifyGetStarLayer::enterMatchCb, &QualifyingModel::getEndMatch);
}

void QualifyGetStarLayer::enterMatchCb(QualifyingModel& model) { CommonTip::showFailure(model); }
