#pragma once
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

// Selects who plays for a formation: up to five members, in the order in which they are ticked.
class ClanSelectBatterLayer : public ClanPage {
 public:
  ClanSelectBatterLayer(int formation, const Dictionary<ClanMatchOrderVo>& members, AutoUpCondition autoUp);
  bool init() override;

 private:
  const ClanMatchOrderVo& club(size_t index) const { return *members_.at(static_cast<long long>(index)); }
  void fillRow(Widget& row, size_t index);
  void iconBtCallback(size_t index);
  void selectBtCallback(Widget* tick);
  void confirmBtCallback();
  void selectBatterDicCb();
  void autoUpBtnCallback();
  void autoUpConditionCb(AutoUpCondition wanted);
  void autoUpCb();

  const int formation_;
  const Dictionary<ClanMatchOrderVo> members_;
  std::vector<std::string> chosen_;  // uids
  AutoUpCondition autoUp_, sentAutoUp_;
  RowList* rows_ = nullptr;
  Pending<ClanCompetitionModel> request_;
};
