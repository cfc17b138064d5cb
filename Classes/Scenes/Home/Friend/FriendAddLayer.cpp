/*
 * Lists players to whom friend requests can be sent, either suggested ones or those found by name.
 * Both lists are asked for through ask() and arrive in onFriendListCb(). Requests go to one player
 * from his row, or to all suitable ones at once, after which a new list is loaded.
 */
#include "Scenes/Home/Friend/FriendAddLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"

bool FriendAddLayer::init() {
  empty_ = add(make<Sprite>("friend_list_empty.png"), LayoutHelp::getInstance()->getMidCenterPoint());
  empty_->setVisible(false);
  addSearch();
  addTable("found list", 0, 170);
  addBarButton(*this, GmControl::createImageButton("btn_text_yjsq.png", {this, &FriendAddLayer::oneKeyApplyCallback}),
               "apply all", 560);
  return true;
}

void FriendAddLayer::addSearch() {
  const float y = LayoutHelp::getInstance()->getMidLayoutTop() - 117;
  add(make<Sprite>("friend_editbox.png"), 239, y);
  name_ = add(GmControl::createEditBox({410, 40}, "tc_4.png", ""), 239, y);
  name_->setName("name box");
  name_->setFont(16, colors::black);
  name_->setPlaceholder(texts::friends("placeHolder"), 16, {166, 166, 166});
  name_->setMaxLength(0);
  const Tap find{this, &FriendAddLayer::onFind}, refresh{this, &FriendAddLayer::onRefresh};
  add(GmControl::createButton("friend_find_1t.png", "friend_find_2t.png", find), 498, y)->setName("find");
  add(GmControl::createButton("friend_refresh_1t.png", "friend_refresh_2t.png", refresh), 587, y)->setName("refresh");
}

void FriendAddLayer::onEnter() {
  FriendPage::onEnter();
  // Without rows, suggestions are loaded. An old list is asked for again in the way it came, by
  // the same name or as suggestions.
  if (rows().empty())
    onRefresh();
  else if (loadedState_.isOld())
    ask(sought_);
}

Ref<FriendCell> FriendAddLayer::makeRow() {
  const auto row = make<FriendCell>();
  row->addButton("apply", "shenqing001", 561)->onTap(this, &FriendAddLayer::shenqingCallback);
  return row;
}

void FriendAddLayer::fillRow(FriendCell& row, const ConfigFriendData& record) {
  row.setClub(record.friendVo);
  // Rows are filled anew for other players, so the button is set both ways, not just hidden.
  row.find("apply")->setVisible(record.friendVo.getStatus() != 1);
}

void FriendAddLayer::onFind() {
  if (name_->text().empty()) return void(CommonTip::show(texts::friends("inputname")));
  ask(name_->text());
}

// An empty name asks for suggestions. The name is noted only if the request has gone out, so that
// it belongs to the response that comes.
void FriendAddLayer::ask(const std::string& name) {
  if (name.empty() ? request_.send(this, &FriendAddLayer::onFriendListCb, &FriendModel::getRefreshList)
                   : request_.send(this, &FriendAddLayer::onFriendListCb, &FriendModel::getFriendFind, name))
    requestedName_ = name;
}

void FriendAddLayer::onFriendListCb(FriendModel& model) {
  if (!takeList(model)) return;
  loadedState_.note();
  // Set only once the list has been taken; after a failure sought_ still fits the rows on the
  // screen.
  sought_ = requestedName_;
  showFirst();
}

void FriendAddLayer::shenqingCallback(Control* button) {
  askAbout(button, &FriendAddLayer::onFriendApplyCb, &FriendModel::getFriendApply);
}

void FriendAddLayer::onFriendApplyCb(FriendModel& model) {
  if (CommonTip::showFailure(model)) return;
  CommonTip::show(texts::friends("sendok"));
  removeAsked();
}

void FriendAddLayer::oneKeyApplyCallback() {
  if (request_.waiting() || rows().empty()) return;
  std::string uids;
  // Only players with status 0 are asked: uids 7, 8 and 9 with the statuses 0, 1 and 0 give "7#9".
  for (const Ref<ConfigFriendData>& row : rows())
    if (row->friendVo.getStatus() == 0) uids += (uids.empty() ? "" : "#") + row->friendVo.getUid();
  if (uids.empty()) return void(CommonTip::show(texts::friends("already_friend")));
  request_.ask(this, &FriendAddLayer::onOneKeyApplyCb, &FriendModel::getOneKeyFriendApply, uids);
}

void FriendAddLayer::onOneKeyApplyCb() {
  CommonTip::show(texts::friends("sendok"));
  onRefresh();
}
