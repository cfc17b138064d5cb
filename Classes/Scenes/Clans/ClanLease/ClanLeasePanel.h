#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// The players that the clan's members offer, page by page, and the three places for borrowed players.
class ClanLeasePanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestRentInList(int page);
  void onRentInListCb(ClanModel& model);
  void updateRentView();
  void updateRentInView();
  void updateBtnState(int pages);
  void previousPage() { requestRentInList(page_ - 1); }
  void nextPage() { requestRentInList(page_ + 1); }

  void playerTouchEvent();
  void takeIn(int indexId);
  void backBtnEvent(Widget* button);
  void onRentInCb();

  struct Slot {
    Widget* widget;
    Node* head;  // parent of the borrowed player's head
  };
  std::vector<Slot> slots_;
  Dictionary<ClanRentPlayerVo> offers_, borrowed_;
  int page_ = 1, requestedPage_ = 1;
  Widget *ground_ = nullptr, *pager_ = nullptr;
  Pending<ClanModel> request_;
};
