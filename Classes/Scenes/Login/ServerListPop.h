/*
 * A popup that is also the data source of its own two tables: the TableSource overrides serve
 * both, and the table passed in decides which list is meant. The tables show servers_ and clubs_
 * by index, so a change to either list needs a reload of its table before cells are asked for
 * again.
 */
#pragma once
#include "Data/ServerListVo.h"
#include "Model/UpdateModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pop.h"
#include "engine/ui/table.h"

// The game servers to choose from, and those on which the user has a club. The choice is posted as "serverselect" with
// the server's number.
class ServerListPop : public Pop, public TableSource {
 public:
  static ServerListPop* show() { return Pop::show<ServerListPop>(); }
  ServerListPop();
  ~ServerListPop() override;
  bool init() override;
  void onEnter() override;

  int numberOfCellsInTableView(TableView* table) override;
  Size cellSizeForTable(TableView* table) override;
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override;
  void tableCellTouched(TableView* table, TableCell* cell) override;

 private:
  ControlButton* addTab(const char* normal, const char* chosen, const char* title, float x, Tap tap);
  TableView* addTable();
  void historyPanel() { showTab(true); }
  void allPanel() { showTab(false); }
  void showTab(bool history);
  void infoCb(UpdateModel& model);
  static void fillClub(TableCell& cell, const UserServerInfoVo& club);
  static void fillServer(TableCell& cell, const ServerListVo& server);

  // Both lists hold counted references, so their entries outlive changes to the dictionaries they
  // were taken from.
  std::vector<Ref<ServerListVo>> servers_;
  std::vector<Ref<UserServerInfoVo>> clubs_;
  TableView *history_ = nullptr, *all_ = nullptr;
  ControlButton *historyTab_ = nullptr, *allTab_ = nullptr;
  Sprite* nothing_ = nullptr;
  // Carries the club request from onEnter() to infoCb().
  Pending<UpdateModel> request_;
};
