#pragma once
#include <vector>

#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

class ClanNameBox;

// For a player without a clan: lists clans that he can join, finds clans by name, and lets him found his own.
class ClanCreateLayer : public ClanPage {
 public:
  // "answer": the response to ClanModel::clanMain(), if it was loaded before. Then the first entry sends no request.
  explicit ClanCreateLayer(ClanModel* answer = nullptr) : firstAnswer_(answer) {}
  bool init() override;
  void onEnter() override;

 private:
  Widget* addPanel();
  void requestHome();
  void takeHome(const ClanModel& model);
  void onClanMainCb(ClanModel& model);
  void refreshView(const Dictionary<ClanListVo>& clans);
  void fillRow(Widget& row, size_t index);
  void updateSearchButton();
  void requestClanSearch();
  void refreshBtnCallback();
  void onClanSearchCb(ClanModel& model);
  void openClan(size_t index);
  void createBtnCallback();

  Ref<ClanModel> firstAnswer_;
  std::vector<Ref<ClanListVo>> clans_;
  static constexpr int kUnknown = -1;
  int price_ = kUnknown;  // price of founding a clan, in diamonds
  ClanNameBox* name_ = nullptr;
  Widget* search_ = nullptr;
  RowList* rows_ = nullptr;
  Pending<ClanModel> request_;
};
