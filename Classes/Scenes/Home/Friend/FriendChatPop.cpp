/*
 * Composes a message with two fields that work as one: a visible text area and a hidden edit box
 * that owns the keyboard. A tap on the area is passed to the box, and what is typed there is
 * copied back to the area. The text counts for sending only once the keyboard has closed. The
 * callback of the send request closes the pop.
 */
#include "Scenes/Home/Friend/FriendChatPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pops/CommonTip.h"

bool FriendChatPop::init() {
  setUp({.board = "fc_bkg1.png"});
  const Vec middle = board()->size().middle();
  auto* name =
      board()->add(make<Label>(oneLine(friendName_, 20, 440), 20.0f, clubNameColor(friendUid_)), middle + Vec{0, 138});
  name->setAnchor(0.5f, 0.5f);
  addInput();
  addButton("fc_send_000_1t.png", "fc_send_000_2t.png", middle.x, middle.y - 128,
            {this, &FriendChatPop::sendBtnCallback})
      ->setName("send message");
  addButton("friend_chat_close.png", "friend_chat_close.png", middle.x + 260, middle.y + 138, {this, &Pop::close})
      ->setName("close");
  return true;
}

void FriendChatPop::addInput() {
  const Vec middle = size().middle();
  WidgetLayer* widgets = addWidgets(*this);
  inputField_ = widgets->add(make<TextArea>(Size{550, 186}, texts::friends("sendMsgTip2"), 24.0f), middle + Vec{5, 11});
  inputField_->setName("message area");
  inputField_->setColor(colors::black);
  inputField_->onTap(this, &FriendChatPop::openKeyboard);
  editBox_ = add(make<EditBox>(Size{560, 4}, "showmask.png"), middle + Vec{0, 11});
  editBox_->setDelegate(this);
  editBox_->setVisible(false);
}

// The only place that sets inputText_, so text still being typed is neither sent nor counted by
// isUnfinished().
void FriendChatPop::editBoxReturned(EditBox* box) {
  inputText_ = box->text();
  inputField_->showTyped(inputText_);
}

void FriendChatPop::sendBtnCallback() {
  // Without a uid there is nobody to send to, and the tap does nothing.
  if (friendUid_.empty()) return;
  if (inputText_.empty()) return void(CommonTip::show(texts::friends("sendMsgTip1")));
  send_.ask(this, &FriendChatPop::onSendMsgCb, &FriendModel::sendFriendMessage, friendUid_, inputText_);
}

void FriendChatPop::onSendMsgCb() {
  CommonTip::show(texts::friends("sendok"));
  close();
}
