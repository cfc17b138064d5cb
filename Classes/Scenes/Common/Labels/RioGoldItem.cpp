/*
 * Shows an icon with a count, both inside a container, so that a pulse scales them together and
 * leaves the icon's own scale alone. setNum() and addNum() go through show(), which remembers the
 * count for the next comparison or addition.
 */
#include "Scenes/Common/Labels/RioGoldItem.h"

#include "engine/base/text.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

RioGoldItem::RioGoldItem(const std::string& icon, float fontSize, float iconWidth) {
  container_ = add(make<Widget>());
  icon_ = container_->add(make<ImageView>(icon));
  // A picture without width would cause a division by zero. A picture 60 wide with an iconWidth of
  // 30 gets the scale 0.5, and the label then starts at 20.
  if (iconWidth >= 1 && icon_->width() > 0) icon_->setScale(iconWidth / icon_->width());
  label_ = container_->add(make<TextView>("x0", fontSize), icon_->width() * icon_->scaleX() / 2 + 5, 0);
  label_->setAnchor(0, 0.5f);
}

float RioGoldItem::itemWidth() const { return icon_->width() * icon_->scaleX() + label_->width() + 10; }

void RioGoldItem::setNum(int count, bool animate) {
  const bool changes = shownCount_ != 0 && count != shownCount_;
  show(count);
  if (animate && changes) pulse();
}

void RioGoldItem::addNum(int delta, bool animate) {
  show(shownCount_ + delta);
  if (animate) pulse();
}

// Leaves shownCount_ as it is, so a later addNum() still counts from the last single number.
void RioGoldItem::setNum2(int have, int all) { label_->setText(formatted(" %d/%d", have, all)); }

void RioGoldItem::show(int count) {
  shownCount_ = count;
  label_->setText(formatted("x%d", count));
}

void RioGoldItem::pulse() {
  pendingCount_ = shownCount_;
  container_->run(
      act::sequence({act::scaleTo(0.2f, 1.2f), act::call(this, &RioGoldItem::updateNum), act::scaleTo(0.2f, 1)}));
}

void RioGoldItem::playAnim(int count, Vec source, Vec target) {
  Scene* scene = stage::running();
  for (int i = 0; scene && i < count; ++i) {
    // Centres the row on the source: three icons stand at -40, 0 and 40 from it.
    auto* icon = scene->add(make<ImageView>(icon_->pictureName()),
                            source.x + static_cast<float>(40 * i - 20 * (count - 1)), source.y);
    icon->setScale(0);
    // Each icon starts 0.1 seconds after the one before it, and removes itself from the scene
    // after its flight.
    icon->run(act::sequence({act::delay(0.1f * static_cast<float>(i + 1)), act::easeInOut(act::scaleTo(0.1f, 2), 3),
                             act::delay(0.5f), act::together({act::moveTo(0.2f, target), act::scaleTo(0.2f, 0.5f)}),
                             act::removeSelf()}));
  }
}
