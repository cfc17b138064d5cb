#pragma once
#include "Scenes/Clans/Clan/ClanScreen.h"

class MixedRowList;
class Ticker;

// Members ask the clan for fragments of players, and give fragments to others who have asked. The server checks all
// limits.
class ClanDebrisExchangeLayer : public ClanScreen {
 public:
  bool init() override;

 private:
  void requestEnter() override;
  void enterCb(ClanModel& model);
  void showState(const ClanModel& model);
  void fillRow(Node& cell, size_t index);
  void fillLogLine(Widget& line, size_t index);
  void giveBtnCallback(Control* button);
  void giveDebrisCb(ClanModel& model);
  void fqjhCallback();

  Ref<ClanDebriseInfoVo> state_;  // null until it is loaded
  Widget* panel_ = nullptr;
  Ticker* log_ = nullptr;
  MixedRowList* rows_ = nullptr;
};
