/*
 * Fades the rank of the last season in and out, then fades in the current one and leaves the
 * screen. Both seasons use the same four parts, refilled by showRank(). The status moves from
 * LastSeason to NewSeason to Ended, driven either by timers or by taps on a covering panel.
 */
#include "Scenes/Leagues/Qualifying/QualifyingAniLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Leagues/Qualifying/QualifyingLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

bool QualifyingAniLayer::init() {
  const Vec middle{width() / 2, LayoutHelp::getInstance()->getMidLayoutSize().height / 2};
  add(make<Sprite>("q_big_bg1.jpg"), size().middle(), -1);
  root_ = addLayout("QualifyAniLayer.json", middle);
  Widget& dan = *root_->get("dan");
  badge_ = dan.addNode(make<Sprite>(), 320, 312);
  plate_ = dan.addNode(make<Sprite>(), 320, 123);
  star_ = dan.addNode(make<Sprite>("q_star2.png"), 302, 172);
  star_->setScale(0.5f);
  count_ = dan.add(make<TextView>("", 20.0f), 340, 169);

  auto* cover = add(make<Panel>(640.0f, 2000.0f), middle);
  cover->setAnchor(0.5f, 0.5f);
  cover->setName("skip");
  cover->onTap(this, &QualifyingAniLayer::touchLayer);
  showLastSeasonAni();
  return true;
}

void QualifyingAniLayer::showRank(const QualifyingInfoVo& rank) {
  root_->get("title1")->setVisible(status_ == LastSeason);
  root_->get("title2")->setVisible(status_ != LastSeason);
  badge_->setPictureAndSize(pictures::load(qualifying::badgePicture(rank)));
  plate_->setPictureAndSize(pictures::load(qualifying::platePicture(rank)));
  star_->setVisible(qualifying::isTop(rank));
  count_->setVisible(qualifying::isTop(rank));
  count_->setText(qualifying::starCount(rank));
  for (Node* part : parts()) {
    // A tap may come in the middle of a fade; without this, the old actions would go on with the
    // new pictures.
    part->stopActions();
    part->setOpacity(0);
  }
}

void QualifyingAniLayer::showLastSeasonAni() {
  Widget& title = *root_->get("title1");
  auto* season = title.get<PictureTextView>("lab2");
  season->setText(last_.getSeason());
  qualifying::centre(320, *title.get("lab1"), *season, *title.get("lab3"), 0);
  showRank(last_);
  plate_->setPart({0.5f, 0.5f, qualifying::isTop(last_) ? 80.0f : 132.0f, 40});
  for (Node* part : parts()) part->run(act::sequence({act::fadeIn(1), act::delay(1), act::fadeOut(1)}));
  // The delay equals the length of the fades above: 1 + 1 + 1 seconds.
  scheduleOnce(&QualifyingAniLayer::showCurSeasonAni, 3);
}

void QualifyingAniLayer::showCurSeasonAni() {
  status_ = NewSeason;
  showRank(current_);
  if (qualifying::isTop(current_)) plate_->setPart({0.5f, 0.5f, 84, 40});
  for (Node* part : parts()) part->run(act::fadeIn(1));
  scheduleOnce(&QualifyingAniLayer::endAni, 2);
}

void QualifyingAniLayer::touchLayer() {
  // Drops the pending timer first, or it would call the next step a second time after the tap has
  // done so.
  unscheduleAll();
  if (status_ == LastSeason)
    showCurSeasonAni();
  else if (status_ == NewSeason)
    endAni();
}

void QualifyingAniLayer::endAni() {
  // From here on, further taps have no effect.
  status_ = Ended;
  // Above the home screen it is enough to close; otherwise a new home screen takes this one's
  // place and loads its own state.
  if (way_ == OverHub)
    LayerController::getInstance()->popSubLayer();
  else
    LayerController::getInstance()->replaceSubLayer(make<QualifyingLayer>());
}
