/*
 * Shows an item with the number owned and lets the player raise the number picked by holding it.
 * setData sets the limits, each step of the hold runs calcNumAndExp, and pick keeps the picture in
 * line with picked_. If a hold ends with the number unchanged, stuck_ is called.
 */
#include "Scenes/Staff/TeensTraining/TeensPropItem.h"

#include <algorithm>

#include "Control/HoldRepeat.h"
#include "Scenes/Common/Labels/Fit.h"
#include "engine/base/text.h"

TeensPropItem::TeensPropItem(int propId, int unit, const Call<TeensPropItem*>& stuck)
    : ImageView("propertybkg000.png"), propId_(propId), unit_(unit), stuck_(stuck) {}

bool TeensPropItem::init() {
  auto* icon = add(make<ImageView>("equipbkg000.png"));
  // Measured before load() puts another picture in, so the plate's place follows from the
  // background's size.
  const Vec corner = icon->size().middle() - Vec{2, 2};
  icon->load(formatted("%d.png", propId_));
  icon->setName("icon");
  veil_ = icon->add(make<ImageView>("propmask.png"));
  plate_ = icon->add(make<ImageView>("num_mask.png"));
  plate_->setPosition(corner - plate_->size().middle());
  count_ = plate_->add(make<TextView>("", 22.0f, Color{255, 170, 0}), plate_->width() / 2 - 5, 0);
  count_->setAnchor(1, 0.5f);
  digits_ = icon->add(make<PictureTextView>("", "num003.png", 35.0f, 62.0f, '0'));
  digits_->setName("picked");
  digits_->setScale(0.6f);

  HoldRepeat* hold = HoldRepeat::on(*icon, {.interval = 0, .cancelSteps = true});
  hold->began = {this, &TeensPropItem::began};
  hold->step = {this, &TeensPropItem::calcNumAndExp};
  hold->held = {this, &TeensPropItem::onLongClick};
  hold->ended = {this, &TeensPropItem::ended};
  return true;
}

void TeensPropItem::setData(int owned, int room, int picked) {
  owned_ = owned;
  room_ = room;
  plate_->setVisible(owned > 0);
  count_->setText(formatted("x%d", owned));
  keepOnPlate(*count_, *plate_);
  pick(std::min(picked, mostOfUse()));
}

void TeensPropItem::pick(int count) {
  picked_ = count;
  veil_->setVisible(count > 1);
  digits_->setText(count > 1 ? std::to_string(count) : "");
}

void TeensPropItem::calcNumAndExp() {
  if (picked_ < owned_ && gain() < room_) pick(picked_ + 1);
}

// Rounds up, so the last item may exceed the room: with a room of 100 and a unit of 30, 99 / 30 +
// 1 = 4 items are of use, and with a room of 90 exactly 3. If one of the numbers isn't positive,
// the result is 1.
int TeensPropItem::mostOfUse() const {
  return owned_ > 0 && room_ > 0 && unit_ > 0 ? std::min(owned_, (room_ - 1) / unit_ + 1) : 1;
}

void TeensPropItem::ended() {
  if (picked_ == before_) stuck_(this);
}
