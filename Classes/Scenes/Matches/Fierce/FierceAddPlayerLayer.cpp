/*
 * Fills a page with two tabs from which the user invites a club to one position. Entering the page
 * selects the first tab, the tab's tag goes out with the request, and the response replaces
 * friends_, from which showFriend() builds each row. An invite button carries its row's index as
 * its tag, so the rows and friends_ must stay in step. The response to an invitation closes the
 * page.
 */
#include "Scenes/Matches/Fierce/FierceAddPlayerLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Labels/ClubLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/taps.h"

bool FierceAddPlayerLayer::init() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float top = area.getMidLayoutTop(), foot = area.getMidLayoutBottom();
  add(make<ImageView>("title_bg_1.png"), 320, top + 51);
  for (const int number : {1, 2}) {
    const Ref<ControlButton> tab =
        GmControl::createTitleButton(number == 1 ? "hyyq" : "ghyq", 2, {this, &FierceAddPlayerLayer::panelCallback});
    // The centres are at 160 and 480, the middles of the two halves of a 640 wide page. The tag, 1
    // or 2, is what panelCallback() sends.
    tabs_[number - 1] = add(tab, Vec{static_cast<float>(320 * number - 160), top - tab->height() / 2}, 0, number);
  }
  list_ =
      add(make<MixedRowList>(Size{640, top - foot - 65}, MixedRowList::Fill(this, &FierceAddPlayerLayer::showFriend)),
          6, foot);
  empty_ = add(make<ImageView>("friend_list_empty.png"), 320, area.getMidCenterPoint().y);
  empty_->setName("nobody");
  empty_->setVisible(false);
  addBackBar(*this, 0);
  return true;
}

void FierceAddPlayerLayer::onEnter() {
  SubLayer::onEnter();
  // A list that is already loaded is kept on a later entry. After an empty response the first tab
  // is requested again.
  if (friends_.empty()) panelCallback(tabs_[0]);
}

void FierceAddPlayerLayer::panelCallback(Control* tab) {
  for (ControlButton* one : tabs_) {
    // The selected tab is disabled, so a second tap can't repeat its request.
    one->setEnabled(one != tab);
    one->setHighlighted(one == tab);
  }
  model_.drop();                            // its response would be for the other tab
  const taps::CausedByTap byItself(false);  // the request counts as a question of the page, not as an order of the tap
  model_.ask(this, &FierceAddPlayerLayer::onFriendListCb, &FierceModel::inviteFriedList, tab->tag());
}

void FierceAddPlayerLayer::onFriendListCb(FierceModel& model) {
  // showFriend() reads friends_, so the new list must be in place before the rows are set.
  friends_ = model.friendDic;
  empty_->setVisible(friends_.empty());
  list_->setRows(static_cast<size_t>(friends_.count()), 121);
}

void FierceAddPlayerLayer::showFriend(Node& row, size_t index) {
  const FierceFriendVo& other = *friends_.at(static_cast<int>(index));
  Widget& cell = *row.add(loadLayout("FierceAddPlayerCell.json"));
  cell.get<ImageView>("bg")->load("panel007.png");
  cell.get<ImageView>("icon")->load(formatted("%d.png", other.getIcon()));
  auto* name = cell.get<TextView>("name");
  constexpr float kNameRoom = 180;  // the rest of the line, up to the button, is for the level and two titles
  putName(*name, other.getTeamName(), kNameRoom);
  // Each item is placed by the one before it: name, level picture, level number, titles. The text
  // of each must be set before the next is placed.
  putBehind(*cell.get("img_lv"), *name, 10);
  auto* level = cell.get<PictureTextView>("img_num");
  level->setText(other.getLevel());
  putBehind(*level, *cell.get("img_lv"), 2);
  for (const auto& [widget, rating] :
       {std::pair("fw_num", other.getFw()), {"mf_num", other.getMf()}, {"df_num", other.getDf()}})
    cell.get<TextView>(widget)->setText(rating);
  // Shows what is left: with a maximum of 5 and a count of 2 the text is "3/5".
  cell.get<TextView>("left_count")
      ->setText(formatted("%d/%d", other.getMaxCount() - other.getCount(), other.getMaxCount()));
  const auto titles = make<NewPrivilegeLabel>("", 20.0f);
  titles->setHonourInfo(other.honourDic);
  addFromLeft(cell, titles, behind(*level, 2));
  auto* invite =
      cell.add(GmControl::createButton("fierce_inviteBtn_1t.png", "fierce_inviteBtn_2t.png", "fierce_inviteBtn_3t.png",
                                       {this, &FierceAddPlayerLayer::inviteBtnCb}),
               Vec{538, 61}, 0, static_cast<int>(index));
  invite->setName("invite");
  invite->setEnabled(other.isFree());
}

void FierceAddPlayerLayer::inviteBtnCb(Control* button) {
  const FierceFriendVo* other = friends_.at(button->tag());
  // A tag without an entry in friends_ sends nothing.
  if (!other) return;
  invitation_.ask(this, &FierceAddPlayerLayer::onInviteFriendCb, &FierceModel::inviteFried, position_, other->getUid());
}

void FierceAddPlayerLayer::onInviteFriendCb() { LayerController::getInstance()->popSubLayer(); }
