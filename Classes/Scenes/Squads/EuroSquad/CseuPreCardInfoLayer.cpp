#include "Scenes/Squads/EuroSquad/CseuPreCardInfoLayer.h"

#include "Scenes/Cards/CardInfo/EquipPage.h"
#include "Scenes/Cards/CardInfo/StatusRow.h"
#include "Scenes/Squads/EuroSquad/EuroCardValues.h"
#include "Scenes/Squads/EuroSquad/EuroInfoPage.h"
#include "Util/Team/EuroCupData.h"

namespace {

constexpr CardMode kLentCard{.squad = []() -> Squad& { return *EuroCupData::getInstance(); },
                             .firstBars = euroCard::lentFirstBars,
                             .bars = euroCard::lentBars,
                             .rating = euroCard::lentRating,
                             .formation = [] { return EuroCupData::getInstance()->formation(); },
                             .ground = ""};

struct ShownOutfit : Object {
  Ref<LentOutfit> worn = make<LentOutfit>();
  Dictionary<PlayerInstanceVo> players;
  Dictionary<FightSpiritVo> spirits;
};

// On this page the slots are not locked for a player without a position in the lineup.
class LentEquipPage : public EquipPage {
 public:
  explicit LentEquipPage(CardScreen& screen)
      : EquipPage(screen, {.store = &lentGear, .identification = false, .spirits = false, .largestBonuses = true}) {}

 private:
  SlotMark slotMark() const override { return screen().card().equipSelectEnable ? SlotMark::Spare : SlotMark::Lock; }
};

// The server sends only the number of days.
std::string daysUntilHealed(const PlayerInstanceVo& player) {
  constexpr long long kDay = 24 * 3600;
  return player.getDay() > 0 ? healingTime(player.getDay() * kDay) : "";
}

}  // namespace

GearStore lentGear() {
  ShownOutfit& shown = *single<ShownOutfit>();
  LentOutfit& worn = *shown.worn;
  return {shown.players,    worn.pieces, worn.remoulds, worn.souls, shown.spirits, [](PlayerInstanceVo&) {},
          LentOutfit::kRule};
}

CseuPreCardInfoLayer::CseuPreCardInfoLayer(const ConfigCardItem& card, const Ref<LentOutfit>& outfit)
    : CardScreen(kLentCard, card) {
  single<ShownOutfit>()->worn = outfit;
}

// Ids are unique only within a club, so the squad may have another footballer under this card's id.
PlayerInstanceVo* CseuPreCardInfoLayer::livePlayer() const {
  PlayerInstanceVo* inSquad = player();
  return inSquad && inSquad->getPlayerId() == card().playerVo.getPlayerId() ? inSquad : nullptr;
}

void CseuPreCardInfoLayer::addPages() {
  addPage(make<LentEquipPage>(*this));
  addPage(make<EuroInfoPage>(*this, &daysUntilHealed));
}
