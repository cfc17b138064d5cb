/*
 * Builds the stage buttons of a country's map, with their three stars. The base class places the
 * button and the stars and keeps the star number and the status; the club and boss classes choose
 * pictures and places, then set the stars and lock the stage. A club also shows its sign and name
 * while it is the current stage.
 */
#include "Scenes/Matches/Career/CareerStageItems.h"

#include "engine/base/text.h"

CareerStageItem::CareerStageItem(const Ref<ControlButton>& button, int buttonZ, const std::array<Vec, kAllStars>& stars,
                                 float starScale)
    : button_(add(button, Vec{}, buttonZ)) {
  for (size_t i = 0; i < stars.size(); ++i) stars_[i] = add(makeStar(starScale), stars[i], 1);
}

Ref<ControlButton> CareerStageItem::makeStar(float scale) {
  auto star = GmControl::createButton("star001_2t.png", "star001_1t.png");
  star->setEnabled(false);
  star->setScale(scale);
  return star;
}

void CareerStageItem::setStarNum(int stars) {
  // A negative number, such as kKeepStars, keeps the old number and lights nothing, since the loop
  // does not run.
  if (stars >= 0) starNum_ = stars;
  for (int i = 0; i < std::min(stars, kAllStars); ++i) stars_[static_cast<size_t>(i)]->setHighlighted(true);
}

void CareerStageItem::setStatus(Status status) {
  status_ = status;
  button_->setEnabled(status == Playable);
  if (status != Locked) button_->setHighlighted(status == Current);
}

CareerClubItem::CareerClubItem(int imageId, int stars, const std::string& name)
    : CareerStageItem(GmControl::createButton(formatted("%d_1t.png", imageId), formatted("%d_2t.png", imageId),
                                              formatted("%d_3t.png", imageId)),
                      3, {{{-25, 35}, {0, 48}, {25, 35}}}, 0.7f),
      sign_(add(make<Sprite>("mapSign.png"), Vec{40, 0}, 1)),
      name_(add(make<Label>(name, 16.0f), Vec{75, 25}, 3)) {
  name_->setAnchor(0.5f, 0.5f);
  setStarNum(stars);
  // Hides the sign and the name too, which the base constructor could not do before they existed.
  CareerClubItem::setStatus(Locked);
}

void CareerClubItem::setStatus(Status status) {
  CareerStageItem::setStatus(status);
  sign_->setVisible(status == Current);
  name_->setVisible(status == Current);
}

CareerBossItem::CareerBossItem(int imageId, int stars)
    : CareerStageItem(
          GmControl::createButton(formatted("%d_boss_1t.png", imageId), formatted("%d_boss_1t.png", imageId),
                                  formatted("%d_boss_2t.png", imageId)),
          0, {{{-40, 70}, {0, 88}, {40, 70}}}, 1) {
  setStarNum(stars);
  CareerStageItem::setStatus(Locked);
}
