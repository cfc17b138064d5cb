/*
 * Draws badges in two forms, as a place that is free or filled and as a row in a list. Both create
 * all their parts once in init and later just switch visibility and pictures in setData, so init
 * must have run before any data is set.
 */
#include "Scenes/Common/BadgeWidgets.h"

#include "Base/StringHelp.h"

bool BadgeHonourItem::init() {
  plus_ = add(make<ImageView>("ho_add.png"));
  board_ = add(make<ImageView>("ho_empty.png"));
  badge_ = add(make<ImageView>("ho_badge1.png"));
  badge_->setScale(0.8f);
  number_ = add(make<TextView>("", 18.0f, colors::yellow), 35, -35);
  // Comes last because it touches all the parts made above; the place starts out free.
  clearData();
  return true;
}

void BadgeHonourItem::setData(const BadgeVo* badge) {
  // Plus and number show exactly when board and badge don't.
  for (Widget* part : std::initializer_list<Widget*>{plus_, number_}) part->setVisible(!badge);
  for (Widget* part : {board_, badge_}) part->setVisible(badge != nullptr);
  if (badge) badge_->load(format("ho_badge%d.png", badge->getId()));
}

bool BadgeHonourCell::init() {
  add(make<ImageView>("panel007.png"), 320, 61);
  add(make<ImageView>("equipbkg000.png"), 75, 61);
  badge_ = add(make<ImageView>(), 75, 61);
  badge_->setScale(0.9f);
  name_ = add(make<TextView>("", 22.0f), 140, 88);
  about_ = add(make<TextView>("", 20.0f), 140, 43);
  about_->setArea({320, 60});
  about_->setAlign(Align::Left, VAlign::Center);
  for (TextView* text : {name_, about_}) text->setAnchor(0, 0.5f);
  place_ = add(make<ImageView>(), 495, 61);
  check_ = add(make<ImageView>("checkbox_1t.png"), 580, 61);
  check_->setName("check");
  check_->onTap(this, &BadgeHonourCell::checkBoxEvent);
  // Shares its position with the check box; setData shows one of the two, depending on whether the
  // badge is owned.
  missing_ = add(make<TextView>(StringHelp::get("friend.xml", "noget"), 20.0f, Color{166, 166, 166}), 580, 61);
  return true;
}

void BadgeHonourCell::setData(const BadgeListlVo& badge) {
  const bool owned = badge.getNum() > 0;
  id_ = badge.getId();
  // A badge with a count of 0 is never shown as selected, even if its data says so.
  selected_ = owned && badge.getSelected();
  badge_->load(format("ho_badge%d.png", id_));
  badge_->setGrey(!owned);
  name_->setText(badge.getName());
  about_->setText(badge.getDesc());
  place_->setVisible(badge.getPosition() > 0);
  // The picture's name is built from the place, so it is loaded only for places above 0: place 2
  // loads ho_pos2.png.
  if (badge.getPosition() > 0) place_->load(format("ho_pos%d.png", badge.getPosition()));
  check_->setVisible(owned);
  check_->setTouchable(owned);
  // The box follows the data alone. A tap just reports the cell, and the tick changes when the
  // owner calls setData again.
  check_->load(selected_ ? "checkbox_2t.png" : "checkbox_1t.png");
  missing_->setVisible(!owned);
}
