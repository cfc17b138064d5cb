/*
 * Pages through the society's clubs, with a search by name. Paging and resetting go through
 * request(), which notes the query in requestedQuery_; viewCb makes it shown_ once the answer is
 * good. Paging counts from shown_, so after a failure the list and the page number still belong
 * together.
 */
#include "Scenes/Clans/Society/SocietyMemberView.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"

bool SocietyMemberView::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float searchY = layout.getMidLayoutTop() - 117, low = layout.getMidLayoutBottom();
  addMembers(low + 58, layout.getMidLayoutSize().height - 228);
  empty_ = add(make<Sprite>("friend_list_empty.png"), 320, layout.getMidCenterPoint().y);
  empty_->setName("nobody");
  empty_->setVisible(false);

  add(make<Sprite>("friend_editbox.png"), 239, searchY);
  search_ = add(make<EditBox>(Size{410, 40}, "tc_4.png"), 239, searchY);
  search_->setName("search");
  search_->setFont(16, colors::black);
  search_->setPlaceholder(texts::friends("placeHolder"), 16, {166, 166, 166});
  addButton("friend_find", 498, searchY, &SocietyMemberView::onFind);
  addButton("so_member_reset", 587, searchY, &SocietyMemberView::onReset);
  addButton("so_member_up", 90, low + 29, &SocietyMemberView::onPageUp);
  // Shares its handler with the search button, so both do the same.
  addButton("so_member_home", 320, low + 29, &SocietyMemberView::onFind);
  addButton("so_member_down", 550, low + 29, &SocietyMemberView::onPageDown);
  return true;
}

void SocietyMemberView::addButton(const std::string& picture, float x, float y, void (SocietyMemberView::*tap)()) {
  add(GmControl::createButton(picture + "_1t.png", picture + "_2t.png", {this, tap}), x, y)->setName(picture);
}

void SocietyMemberView::finishRow(Widget& row, const SocietyMemberVo& member, int index) {
  row.get<TextView>("contribution")->setText(texts::society("membertext", member.getCon()));
  // The player's own club gets no button for a friend request.
  if (!isOwn(member)) addRowButton(row, "so_addf", 48, index)->onTap(this, &SocietyMemberView::shenqingCallback);
}

void SocietyMemberView::request(Query query) {
  // Noted only if the request was taken; otherwise viewCb would credit an earlier request's answer
  // to a query that was never sent.
  if (model_.send(this, &SocietyMemberView::viewCb, &SocietyMemberModel::view, query.name, query.page))
    requestedQuery_ = std::move(query);
}

void SocietyMemberView::viewCb(SocietyMemberModel& model) {
  if (!CommonTip::showFailure(model)) {
    pages_ = model.getZPage();
    showMembers(model);
    // The exchange returns the query shown before. If it equals the new one, the same page was
    // loaded again and the list keeps its position.
    if (std::exchange(shown_, requestedQuery_) != requestedQuery_) scrollToTop();
  }
  // Runs after a failure too: if the first load fails, members_ is still empty and the picture
  // appears.
  empty_->setVisible(members_.empty());
}

void SocietyMemberView::onReset() {
  // Checked before the field is cleared, so the typed name isn't lost while an answer is still
  // due.
  if (model_.waiting()) return;
  search_->setText("");
  request({});
}

void SocietyMemberView::onPageUp() {
  if (shown_.page <= 1) return void(CommonTip::show(texts::society("pageuptip")));
  turnPage(-1);
}

void SocietyMemberView::onPageDown() {
  // The page count comes from the last good answer; on page 3 of 3 the tip appears and nothing is
  // sent.
  if (shown_.page >= pages_) return void(CommonTip::show(texts::society("pageudowntip")));
  turnPage(1);
}

// If the player has typed another name, its first page is shown.
void SocietyMemberView::turnPage(int by) {
  // With "ab" shown at page 3 and still in the field, a step of 1 asks for page 4; with "abc"
  // typed it asks for page 1.
  request({search_->text(), search_->text() == shown_.name ? shown_.page + by : 1});
}

void SocietyMemberView::shenqingCallback(Widget* button) {
  // The member is null if the tag no longer fits the list, and the tap is then ignored.
  if (const auto member = memberOf(*button))
    friend_.ask(this, &SocietyMemberView::onFriendApplyCb, &FriendModel::getFriendApply, member->getUid());
}

void SocietyMemberView::onFriendApplyCb() { CommonTip::show(texts::friends("sendok")); }
