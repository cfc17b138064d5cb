/*
 * Declares two pops that are shown first and filled later, when the request held in model_ is
 * answered. The vote pop copies the phase and the price out of the forecast at construction, so
 * later changes to that object don't reach it, and it reports the choice through a callback.
 */
#pragma once
#include "Model/Festivals/AsianCup/AsianCupForecastModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The player chooses a country for a forecast. The owner of the pop closes it after the choice.
class AsianCupVotePop : public Pop {
 public:
  using Chosen = Call<const ForecastCountryInfoVo&>;
  AsianCupVotePop(int activityId, const AsianCupForecastVo& info, int countryId, const Chosen& chosen)
      : activityId_(activityId),
        phase_(info.getActivityStatus()),
        price_(info.getDiamond()),
        countryId_(countryId),
        chosen_(chosen) {}
  bool init() override;
  void onEnter() override;
  // Takes effect at the next tap on a country. The grid isn't rebuilt, and price_ stays as it was
  // at construction.
  void setActivityStatus(int phase) { phase_ = phase; }

 private:
  void onCountries(AsianCupForecastModel& model);
  void addSection(int section, const std::vector<Ref<ForecastCountryInfoVo>>& countries);
  void choose(Widget* icon);
  void vote(const Ref<ForecastCountryInfoVo>& country);

  int activityId_, phase_, price_, countryId_;
  Chosen chosen_;
  ListView* list_ = nullptr;
  Pending<AsianCupForecastModel> model_;
};

// The players with the best forecasts in a group.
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
