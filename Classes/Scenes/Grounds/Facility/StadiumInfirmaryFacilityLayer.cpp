/*
 * Fits the shared facility list to the infirmary: the constructor supplies its pictures, goods and
 * red dot, and one request object serves both the list and the orders. The base class handles the
 * responses and calls takeList() for a loaded list.
 */
#include "Scenes/Grounds/Facility/StadiumInfirmaryFacilityLayer.h"

#include "Data/Names/Currency.h"
#include "Data/Names/Items.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

StadiumInfirmaryFacilityLayer::StadiumInfirmaryFacilityLayer()
    : FacilityLayer(
          {.background = "infirmary_bkg1.jpg",
           .title = "ylss",
           .goodsName = "facilitytext1",
           .counted = {{item::kMedicine, Currency::Medicine}, {item::kSeniorMedicine, Currency::SeniorMedicine}},
           .event = "roomtime%d",
           .setDot = [](int ready) { TipUtil::getInstance()->setInfyCardTip(ready); }}) {}

void StadiumInfirmaryFacilityLayer::requestList() {
  request_.send(this, &StadiumInfirmaryFacilityLayer::listCb, &InfirmaryFacilityModel::getList);
}

bool StadiumInfirmaryFacilityLayer::operate(FacilityModel::Operation operation, int id) {
  return request_.send(this, &StadiumInfirmaryFacilityLayer::operateCb, &InfirmaryFacilityModel::facilityOperate,
                       operation, id);
}

void StadiumInfirmaryFacilityLayer::takeList(const Dictionary<InfimaryPkgVo>& facilities) {
  // Each started day costs 30 diamonds, so a run with 25 hours left costs 60.
  constexpr FacilityItem::Rate kByTheDay{.diamonds = 30, .seconds = 24 * 3600};
  TipUtil& tips = *TipUtil::getInstance();
  const int level = user().teamInfo.getInfirmaryLevel();  // 0 until the grounds or a player's card have loaded it
  // Clears the old countdowns before the loop sets new ones with watch().
  tips.removeAllRoom();
  for (auto [id, facility] : facilities) {
    addItem(facility, kByTheDay);
    // A facility above the infirmary's level stays in the list but gets neither countdown nor dot.
    // At level 0 the level is not known yet, so none is passed over.
    if (level > 0 && facility.getOpenLevel() > level) continue;
    if (facility.getFacStatus() == InfimaryPkgVo::kProducing) watch(facility);
    if (facility.getFacStatus() == InfimaryPkgVo::kReady) tips.setInfyCardTip(1);
  }
}
