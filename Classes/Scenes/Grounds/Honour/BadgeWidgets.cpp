/*
 * Builds one slot from a plus with a number and a board with a badge, and setData switches between
 * the two pairs. A new slot starts empty.
 */
#include "Scenes/Grounds/Honour/BadgeWidgets.h"

bool BadgeHonourItem::init() {
  plus_ = add(make<ImageView>("ho_add.png"));
  plus_->setName("free place");
  board_ = add(make<ImageView>("ho_empty.png"));
  badge_ = add(make<ImageView>("ho_badge1.png"));
  badge_->setScale(0.8f);
  number_ = add(make<TextView>("", 18.0f, colors::yellow), 35, -35);
  clearData();
  return true;
}

void BadgeHonourItem::setData(const BadgeVo* badge) {
  // The number is visible only while the slot is empty.
  for (Widget* part : std::initializer_list<Widget*>{plus_, number_}) part->setVisible(!badge);
  for (Widget* part : {board_, badge_}) part->setVisible(badge != nullptr);
  if (badge) badge_->load(formatted("ho_badge%d.png", badge->getId()));
}
