/*
 * Holds the position to fill, fixed at construction, together with the clubs of the current tab.
 */
#pragma once
#include "Model/Matches/Fierce/FierceModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class MixedRowList;

// Lists the clubs that the user can invite to a free position.
class FierceAddPlayerLayer : public SubLayer {
 public:
  explicit FierceAddPlayerLayer(int position) : position_(position) {}
  bool init() override;
  void onEnter() override;

 private:
  void panelCallback(Control* tab);
  void onFriendListCb(FierceModel& model);
  void showFriend(Node& row, size_t index);
  void inviteBtnCb(Control* button);
  void onInviteFriendCb();

  int position_;
  Dictionary<FierceFriendVo> friends_;
  ControlButton* tabs_[2]{};
  MixedRowList* list_ = nullptr;
  Node* empty_ = nullptr;
  // Two separate requests, so that the drop() on a change of tab discards a list request but not
  // an invitation.
  Pending<FierceModel> model_, invitation_;
};
