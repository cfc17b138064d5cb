/*
 * Fills the general card screen with the data of a youth player. The constructor passes
 * youthBars() on for the bars and keeps the extent and the owned skins, which addPages() and
 * skinBtnEvent() use later. The helper functions serve as callbacks without an object, so they
 * work from their arguments and from user().
 */
#include "Scenes/Staff/Teens/TeensCardInfoLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Growth/PlayerGrowType.h"
#include "Scenes/Cards/CardInfo/EquipPage.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"
#include "Scenes/Staff/Teens/TeensPlayerSkinLayer.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Util/Power/PlayerPower.h"
#include "Util/Team/UserData.h"
#include "engine/base/whole.h"

namespace {

CardBars youthBars(const PlayerInstanceVo& player, const CardPlace&) {
  const power::Kinds<int> base = power::attributesOf(player), added = power::additionsOf(player);
  const power::Sublimation rise = power::sublimationOf(player);
  const power::Kinds<double> relations = user().relationPercents(player.getId());
  const power::Kinds<int> skin = user().skinPercents(player);
  CardBars bars;
  for (size_t i = 0; i < bars.size(); ++i) {
    const int kind = power::kShownKinds[i];
    // The rate counts tenths of a percent, the other two whole percents. With relations 4, skin 2
    // and rate 15 the sum is 7.5, so 100 base, 20 added and 5 points give 125 * 1.075 = 134.375
    // before toWhole().
    const double percent = relations.of(kind) + skin.of(kind) + rise.rate.of(kind) / 10.0;
    bars[i].value = toWhole((base.of(kind) + added.of(kind) + rise.points.of(kind)) * (1 + percent / 100));
  }
  return bars;
}

std::string youthTypeOf(const PlayerInstanceVo& player) {
  std::string name;
  PlayerGrowType::getInstance()->getNameByType(player.getPlayerType(), name);
  // The name stays empty when the lookup writes nothing into it; a general text then takes its
  // place.
  return name.empty() ? texts::cardinfo("pf_otheraddition0") : name;
}

}  // namespace

TeensCardInfoLayer::TeensCardInfoLayer(const TeensPlayerVo& youth, Extent extent)
    : CardScreen({.firstBars = youthBars}, ConfigCardItem(youth.playerInstance)),
      extent_(extent),
      ownedSkins_(youth.getSkinAttr()) {
  constexpr int kLeastAptitudeForSkins = 5;
  card().playerVo.setRoad(texts::teens("road"));
  // Both conditions must hold: a player of quality 4 shows no skins even with WithSkins.
  card().showSkinEnable = extent == WithSkins && youth.getPlayerQuality() >= kLeastAptitudeForSkins;
  standFor(0, 0);  // the first team has no player with his id
}

void TeensCardInfoLayer::addPages() {
  // The equipment page goes in before the information page, so the order of the pages depends on
  // the order of these calls.
  if (extent_ != CardOnly) addPage(make<EquipPage>(*this, EquipPage::Kind{}));
  addPage(make<InfoPage>(*this, InfoLook{.status = {.clubCards = false},
                                         .favourLevel = [](const ShownCard&) { return 0; },
                                         .typeOf = youthTypeOf,
                                         .openSkins = skinBtnEvent}));
}

void TeensCardInfoLayer::skinBtnEvent(CardScreen& screen) {
  // The cast holds because addPages() of this class is what hands this function out, so the screen
  // is a TeensCardInfoLayer.
  const std::string& owned = static_cast<TeensCardInfoLayer&>(screen).ownedSkins_;
  LayerController::getInstance()->pushSubLayer(make<TeensPlayerSkinLayer>(screen.card().playerVo, owned));
}
