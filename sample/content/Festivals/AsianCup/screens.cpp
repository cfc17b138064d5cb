/*
 * Names the forecast page and its popups as screens. The page appears twice, under the default
 * account and under Manager, while the popups are built with the activity number.
 */
#include "Control/Hubs.h"
#include "Scenes/Festivals/AsianCup/AsianCupAwardPop.h"
#include "Scenes/Festivals/AsianCup/AsianCupVotePop.h"
#include "sample/world/screen.h"

namespace {

constexpr int kForecastId = 5292;

// The forecast is put in the Changes status with a diamond figure of 100, and nothing is chosen
// yet.
Ref<AsianCupVotePop> choice() {
  AsianCupForecastVo info;
  info.setActivityStatus(AsianCupForecastVo::Changes);
  info.setDiamond(100);
  return make<AsianCupVotePop>(kForecastId, info, 2, AsianCupVotePop::Chosen{});
}

const Screen forecastScreens[] = {
    {"asian cup results", +[] { return makeInHub("AsianCupForecastLayer"); }},
    {"asian cup forecast", +[] { return makeInHub("AsianCupForecastLayer"); }, sample::Account::Manager},
    {"asian cup choice", &choice},
    {"asian cup ranking", +[] { return make<AsianCupGodForecastPop>(kForecastId, 1); }},
    {"asian cup awards", +[] { return make<AsianCupAwardPop>(kForecastId); }}};

}  // namespace
