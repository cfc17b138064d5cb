#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Scenes/Cards/Card/FragmentList.h"
#include "Scenes/Clans/Clan/ClanPage.h"

// Lists the player's fragments, so that he can choose one to ask the clan for.
class ClanDebChgListLayer : public ClanPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onDebrisListCb(CardDebrisListModel& model);
  void fillRow(Widget& row, size_t index);
  void onBegDebris(size_t index);
  void requestBegDebris(int debrisId);
  void onBegDebrisCb();

  FragmentList::Items items_;
  StockList* rows_ = nullptr;
  Pending<CardDebrisListModel> list_;
  Pending<ClanModel> publish_;
};
