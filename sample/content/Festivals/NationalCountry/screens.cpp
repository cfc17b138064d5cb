/*
 * Names the national country pages and popups as screens. The choice, awards and game are given a
 * reply made up by support, so they have countries, scores and prizes to draw. The main page opens
 * in its hub under two accounts, and the shop by door name.
 */
#include "Control/Hubs.h"
#include "Scenes/Festivals/NationalCountry/NationalCountryAwardPop.h"
#include "Scenes/Festivals/NationalCountry/NationalCountryChoosePop.h"
#include "Scenes/Festivals/NationalCountry/NationalCountryGameLayer.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

constexpr int kSupportId = 590213, kShop = 26;

Ref<NatianalCountryMainInfoRespVo> support() {
  const auto info = make<NatianalCountryMainInfoRespVo>();
  info->setWeek(2);
  info->setCountDown(2600000);
  info->userInfo.setCountryId(2);
  // A score of 340 lies between the third points goal, 300, and the fourth, 400, so the list shows
  // both reached and unreached goals.
  info->userInfo.setScore(340);
  info->userInfo.setScoreAward("1");
  info->userInfo.setRankAward(NatianalCountryUserRespVo::Ready);
  info->awardInfo.setMaxFreeCount(5);
  constexpr int kItems[] = {714, 701};
  for (int i = 1; i <= 5; ++i) {
    const auto award = make<NatianalCountryAwardListRespVo>();
    award->setId(i);
    award->setNeedNum(i);
    award->setCountryId(i + 1);
    for (int kind = 0; kind < 2; ++kind) award->propList.set(kind, sampleItem(kItems[kind], 50));
    info->awardInfo.rankAwardList.push_back(award);
    // The points award is a copy made once the prizes are in, so it carries them along. The goal
    // is then changed on the copy, leaving 1 to 5 in the rank list and 100 to 500 here.
    const auto points = make<NatianalCountryAwardListRespVo>(*award);
    points->setNeedNum(100 * i);
    info->awardInfo.scoreAwardList.push_back(points);
  }
  for (int id = 1; id <= 13; ++id) {
    ActivityNatianalCountryVo& country = info->awardInfo.countryList.need(id);
    country.setCountryId(id);
    // The fifth power spreads the scores widely, from 98 for country 1 to 36386714 for country 13,
    // which still fits a 32-bit int.
    country.setScore(98 * id * id * id * id * id);
  }
  return info;
}

const Screen supportScreens[] = {
    {"nation country shop", +[] { return makeScreen("NationCountryStoreLayer", kShop); }},
    {"national country", +[] { return makeInHub("NationalCountryLayer"); }},
    {"national country, none chosen", +[] { return makeInHub("NationalCountryLayer"); }, sample::Account::Manager},
    {"national country choice", +[] { return make<NationalCountryChoosePop>(Call<int>(), support()); }},
    {"national country awards", +[] { return make<NationalCountryAwardPop>(support(), kSupportId); }},
    {"national country game", +[] { return make<NationalCountryGameLayer>(kSupportId, support()); }}};

}  // namespace
