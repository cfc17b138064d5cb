/*
 * Fits the shared facility list to the coach centres. The rows come from the local table of
 * centres, and the server's list only adds the state of those it contains, so a centre without a
 * record is still shown. Locks follow from the player's VIP level and the table.
 */
#include "Scenes/Grounds/Facility/TaFacilityLayer.h"

#include "Control/Doors.h"
#include "Data/Grounds/TaCenterData.h"
#include "Data/Names/Currency.h"
#include "Data/Names/Items.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr FacilityKind::Goods kTrainingCard{.id = item::kTrainingCard, .icon = Currency::TrainingCard};

const Door coachCentresDoor{"TaFacilityLayer", [](int) { return make<TaFacilityLayer>(); }};

// Spreads the price of a whole run over its full hours: 80 diamonds for 8 hours give 10 per
// started hour, and 85 give 10 too, as the division drops the rest. A run shorter than an hour
// gets rate 0, which also avoids dividing by zero.
FacilityItem::Rate hourlyRate(const TaCenterVo& centre) {
  const long long hours = centre.getMakePropTime() / 3600;
  return {.diamonds = hours > 0 ? static_cast<int>(centre.getDiamond() / hours) : 0};
}

}  // namespace

TaFacilityLayer::TaFacilityLayer()
    : FacilityLayer({.background = "ta_bg.jpg",
                     .title = "jxzx",
                     .goodsName = "ta_card_name",
                     .counted = {kTrainingCard},
                     .event = "tacardtime%d",
                     .setDot = [](int ready) { TipUtil::getInstance()->setTaNewCardTip(ready); },
                     .closedIsTinted = true}) {}

void TaFacilityLayer::requestList() { request_.send(this, &TaFacilityLayer::listCb, &TaFacilityModel::getList); }

bool TaFacilityLayer::operate(FacilityModel::Operation operation, int id) {
  return request_.send(this, &TaFacilityLayer::operateCb, &TaFacilityModel::facilityOperate, operation, id);
}

void TaFacilityLayer::takeList(const Dictionary<InfimaryPkgVo>& facilities) {
  TipUtil::getInstance()->removeAllTaCard();
  Dictionary<TaCenterVo> centres;
  TaCenterData::getInstance()->getAllTaCenterData(centres);
  int ready = 0;
  for (auto [id, centre] : centres) {
    InfimaryPkgVo facility;
    // Holds for a centre that the response lacks; a loaded record replaces the whole object, so
    // the id and the run's length are set after it.
    facility.setFacStatus(InfimaryPkgVo::kIdle);
    if (const InfimaryPkgVo* loaded = facilities.at(id)) facility = *loaded;
    facility.setFacId(centre.getId());
    facility.setMakePropTime(centre.getMakePropTime());
    // Overrides the loaded status and must come before addItem(), because a locked item does not
    // count a run.
    if (user().teamInfo.getVip() < centre.getVipLevel()) facility.setFacStatus(InfimaryPkgVo::kLocked);
    addItem(facility, hourlyRate(centre));
    const bool holdsCards = facility.getFacStatus() == InfimaryPkgVo::kReady;
    // A ready centre is watched as well, since its next run may already be counting.
    if (holdsCards || facility.getFacStatus() == InfimaryPkgVo::kProducing) watch(facility);
    ready += holdsCards;
  }
  // The dot gets the total once, after the loop, and also when it is 0.
  TipUtil::getInstance()->setTaNewCardTip(ready);
}
