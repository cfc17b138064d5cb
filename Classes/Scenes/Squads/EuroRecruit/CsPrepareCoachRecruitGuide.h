#pragma once
#include "Model/Squads/EuroRecruit/CseuRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Catalogue/Catalogue.h"

// A catalogue of all good footballers, where the head coach chooses those that his team looks for. Footballers chosen
// before are grey.
class CsPrepareCoachRecruitGuide : public Catalogue {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onGetRecruitList(CseuRecruitModel& model);
  bool passes(const GuideFilter& filter, const Item& item) const override;
  void open(const Item& item) override;
  void requestAddRecruitEvent(int playerId);
  void onAddRecruitEvent();

  GuideFilterPlayer filter_;
  std::vector<Item> players_;
  int pendingId_ = 0;
  Pending<CseuRecruitModel> request_;
};
