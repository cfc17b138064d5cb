#pragma once
#include "Model/Festivals/AsianCup/AsianCupForecastModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The countries that a forecast can name. "AsianCupSelectCountry" tells the chosen one, a ForecastCountryInfoVo; who
// asked for it closes the pop.
class AsianCupVotePop : public Pop {
 public:
  static constexpr const char* kChosen = "AsianCupSelectCountry";
  static AsianCupVotePop* show(int activityId, const AsianCupForecastVo& info, int countryId) {
    return Pop::show<AsianCupVotePop>(activityId, info, countryId);
  }
  AsianCupVotePop(int activityId, const AsianCupForecastVo& info, int countryId)
      : activityId_(activityId), phase_(info.getActivityStatus()), price_(info.getDiamond()), countryId_(countryId) {}
  bool init() override;
  void onEnter() override;
  void setActivityStatus(int phase) { phase_ = phase; }

 private:
  void onCountries(AsianCupForecastModel& model);
  void addSection(int section, const std::vector<Ref<ForecastCountryInfoVo>>& countries);
  void choose(Widget* icon);

  int activityId_, phase_, price_, countryId_;
  ListView* list_ = nullptr;
  Pending<AsianCupForecastModel> model_;
};

// Who has forecast best in a group.
class AsianCupGodForecastPop : public Pop {
 public:
  static AsianCupGodForecastPop* show(int activityId, int type) {
    return Pop::show<AsianCupGodForecastPop>(activityId, type);
  }
  AsianCupGodForecastPop(int activityId, int type) : activityId_(activityId), type_(type) {}
  bool init() override;
  void onEnter() override;

 private:
  void onRanks(AsianCupForecastModel& model);

  int activityId_, type_;
  ListView* list_ = nullptr;
  Pending<AsianCupForecastModel> model_;
};
