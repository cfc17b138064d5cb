#include "Scenes/Start/Account/UserProtoItem.h"

#include "Scenes/Start/Account/NewUserProtoPop.h"
#include "engine/base/settings.h"

bool UserProtoItem::init() {
  const auto root = loadLayout("protoItem.json");
  setSize(root->size());
  root->setAnchor(0.5f, 0.5f);
  box_ = root->get<CheckBox>("box");
  auto* and_ = root->get<ImageView>("zi1");
  auto* agreement = root->get<ImageView>("zi2");

  // The row is centred by the width of one picture with both titles. Then each title gets a picture of its own, so that
  // each can be tapped.
  agreement->load("user_proto_zi4.png");
  float x = root->width() / 2 - (box_->width() + and_->width() + agreement->width()) / 2 - 50;
  agreement->load("user_proto_zi5.png");
  const auto place = [&x, y = box_->position().y](Widget& widget, float gap) {
    widget.setAnchor(0, 0.5f);
    widget.setPosition(x, y);
    x += widget.width() + gap;
  };
  place(*box_, 4);
  place(*and_, 2);
  place(*agreement, 2);
  place(*root->add(make<ImageView>("user_proto_zi6.png")), 2);
  auto* privacy = root->add(make<ImageView>("user_proto_zi7.png"));
  place(*privacy, 0);
  for (Widget* link : {static_cast<Widget*>(agreement), static_cast<Widget*>(privacy)})
    link->onTap(this, &UserProtoItem::viewProtoEvent);

  setSelectStatus(settings::getInt("AgreeProto") == 1);
  box_->onChange(this, &UserProtoItem::checkBoxEvent);
  add(root);
  return true;
}

void UserProtoItem::onEnter() {
  WidgetLayer::onEnter();
  observe("NewOnAgreePro", &UserProtoItem::onAgreeProCb);
}

// Ticks the box when the player has agreed in the pop that shows the text.
void UserProtoItem::onAgreeProCb(Object* agreed) {
  const auto* answer = as<Box<bool>>(agreed);
  if (!answer || !answer->value) return;
  setSelectStatus(true);
  checkBoxEvent();
}

void UserProtoItem::setSelectStatus(bool agrees) {
  isAgree_ = agrees;
  box_->setSelected(agrees);
}

void UserProtoItem::checkBoxEvent() {
  isAgree_ = box_->isSelected();
  settings::setInt("AgreeProto", isAgree_);
  settings::flush();
}

void UserProtoItem::viewProtoEvent() { NewUserProtoPop::show(); }
