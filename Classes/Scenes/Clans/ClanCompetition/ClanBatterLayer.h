#pragma once
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

// The batting order of one of the clan's six formations. Members sign up here; those who may arrange the formation
// promote, swap and select members.
class ClanBatterLayer : public ClanPage {
 public:
  explicit ClanBatterLayer(int formation = 0) : formation_(formation) {}  // 0: the server chooses
  bool init() override;
  void onEnter() override;

 private:
  void addStrip();
  int neighbour(int direction) const;
  void showPrevious() { choose(neighbour(-1)); }
  void showNext() { choose(neighbour(1)); }
  void choose(int formation);
  void requestMemberList(int formation);
  void onFormationCb(ClanCompetitionModel& model);
  const ClanMatchOrderVo* batter(size_t index) const { return info_->teamDic.at(static_cast<long long>(index)); }
  void fillRow(Widget& row, size_t index);
  void viewClub(size_t index);

  void signUp();
  void requestBaoming();
  void onBaomingCb(ClanCompetitionModel& model);

  void actOn(size_t index);
  void onMemberManage(int action);
  void setSwapping(bool swapping);
  void onExchangeCb();

  void requestBuZhen();
  void onBuZhenCb(ClanCompetitionModel& model);

  int formation_;
  Ref<ClanFormationInfoVo> info_ = make<ClanFormationInfoVo>();
  std::string chosenUid_;  // uid of the member whose button was tapped first
  size_t chosenRow_ = 0;   // row whose button cancels the swap, whichever formation is shown
  bool swapping_ = false;  // the next tap chooses the member to swap with
  Widget* strip_ = nullptr;
  RowList* rows_ = nullptr;
  ControlButton* arrange_ = nullptr;
  Pending<ClanCompetitionModel> request_;
};
