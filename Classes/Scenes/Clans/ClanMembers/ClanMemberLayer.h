/*
 * Declares the member page. Between the tap on a member and the server's answer, the chosen record
 * and action wait in fields, as the steps in between are separate callbacks.
 */
#pragma once
#include "Scenes/Clans/Clan/ClanScreen.h"
#include "Scenes/Clans/ClanMembers/MemberRules.h"

// The members of the clan. Leader and deputy manage them; the others can leave.
class ClanMemberLayer : public ClanPage {
 public:
  explicit ClanMemberLayer(ClanScreen* opener = nullptr) : opener_(opener) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestMemberList();
  void onMemberListCb(ClanModel& model);
  void fillRow(Widget& row, size_t index);
  void viewClub(size_t index);

  void manageBtnCallback(size_t index);
  void onActionChosen(int action);
  void requestMemberManage();
  void onMemberManageCb(ClanModel& model);
  void leaveEvent();
  void requestMemLeave();
  void onMemLeaveCb(ClanModel& model);
  void manageEvent();
  void ruleBtnCallback();

  // The page doesn't own its opener, so the pointer has to be tested before each use.
  const Weak<ClanScreen> opener_;
  ClanMembers members_;
  // The player's own rank, known from the first member list on.
  int myCorpsType_ = 0;
  // Set when the action pop-up is opened and not cleared afterwards.
  Ref<ClanMemberVo> selected_;
  // A MemberAction number; it also decides how the answer is handled.
  int action_ = 0;
  Node* tip_ = nullptr;
  RowList* rows_ = nullptr;
  ControlButton *manage_ = nullptr, *leave_ = nullptr;
  Pending<ClanModel> request_;
};
