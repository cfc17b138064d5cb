#pragma once
#include "Data/Records/ServerListVo.h"
#include "Model/Start/Update/UpdateModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// The game servers to choose from, and those on which the user has a club. The choice is posted as "serverselect" with
// the server's number.
class ServerListPop : public Pop {
 public:
  static ServerListPop* show() { return Pop::show<ServerListPop>(); }
  bool init() override;
  void onEnter() override;

 private:
  ControlButton* addTab(const char* normal, const char* chosen, const char* title, float x, Tap tap);
  RowList* addRows(const char* layout, const RowList::Fill& fill);
  void historyPanel() { showTab(true); }
  void allPanel() { showTab(false); }
  void showTab(bool history);
  void infoCb(UpdateModel& model);
  void showClub(Widget& row, size_t index);
  void showServer(Widget& row, size_t index);
  void chooseClub(size_t index);
  void chooseServer(size_t index) { choose(*servers_[index]); }
  void choose(const ServerListVo& server);

  std::vector<Ref<ServerListVo>> servers_;
  std::vector<Ref<UserServerInfoVo>> clubs_;
  RowList *history_ = nullptr, *all_ = nullptr;
  ControlButton *historyTab_ = nullptr, *allTab_ = nullptr;
  Sprite* nothing_ = nullptr;
  Pending<UpdateModel> request_;
};
