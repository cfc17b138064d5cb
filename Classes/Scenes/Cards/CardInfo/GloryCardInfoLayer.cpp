/*
 * Builds a card screen with a single InfoPage, whose look depends on the parent given to the
 * constructor. The same value picks the bars, and in the campaign it also lets the constructor
 * move the player to his slot and rate him.
 */
#include "Scenes/Cards/CardInfo/GloryCardInfoLayer.h"

#include "Control/Doors.h"
#include "Data/Competitions/TactialAdvanceData.h"
#include "Scenes/Cards/CardInfo/CardValues.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"
#include "Util/Team/HonourUserData.h"

namespace {

// Fetches the table at each call, and gives an empty name for a type that isn't in it.
std::string campaignTypeOf(const PlayerInstanceVo& player) {
  Dictionary<PlayerGrowTypeVo> types;
  TactialAdvanceData::getInstance()->getAllHonourPlayerGrowType(types);
  const PlayerGrowTypeVo* type = types.at(player.getHonourPlayerType());
  return type ? type->getName() : "";
}

constexpr InfoLook kGloryInClub{.honourBlock = true, .skins = false, .skillBreak = false, .bindMark = false};
constexpr InfoLook kGloryInCampaign{.honourBlock = true,
                                    .skins = false,
                                    .skillBreak = false,
                                    .bindMark = false,
                                    .status = {.inMatches = true, .clubCards = false},
                                    .skillOf = [](const PlayerInstanceVo& player) { return player.getHonourSkill(); },
                                    .typeOf = campaignTypeOf};

const Door gloryCardDoor{"GloryCardInfoLayer",
                         [](const ConfigCardItem& card) { return make<GloryCardInfoLayer>(card); }};

}  // namespace

GloryCardInfoLayer::GloryCardInfoLayer(const ConfigCardItem& card, Parent parent)
    : CardScreen({.firstBars = parent == Parent::Campaign ? cardValues::bareBars : cardValues::gloryBars}, card),
      parent_(parent) {
  // Works on the screen's card, as the parameter is const. With position 3 and slot 7 the player
  // gets position 7 and is then rated; slot 0 or 3 leaves him as he came. The position must be set
  // first, so that rate() gets the new one.
  PlayerInstanceVo& player = this->card().playerVo;
  const int slot = this->card().slotPosition;
  if (parent != Parent::Campaign || slot == 0 || slot == player.getPosition()) return;
  player.setPosition(slot);
  HonourUserData::getInstance()->rate(player);
}

void GloryCardInfoLayer::addPages() {
  addPage(make<InfoPage>(*this, parent_ == Parent::Campaign ? kGloryInCampaign : kGloryInClub));
}
