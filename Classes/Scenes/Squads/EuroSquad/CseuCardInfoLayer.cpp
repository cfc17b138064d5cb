/*
 * Opens the card of a player in the euro cup squad and fills it with an equipment page and an
 * information page. For the head coach, addPages() then adds either a button that sends a lent
 * player back or three training buttons. trainingOf() picks the training that fits the player's
 * stars, level and gradation, showTraining() stores it in offered_ and shows the matching button,
 * and train() passes it on as the tab to open. refresh() repeats the choice from the squad's
 * player.
 */
#include "Scenes/Squads/EuroSquad/CseuCardInfoLayer.h"

#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/CardInfo/StatusRow.h"
#include "Scenes/Squads/EuroSquad/EuroCardValues.h"
#include "Scenes/Squads/EuroSquad/EuroInfoPage.h"
#include "Scenes/Squads/EuroSquad/EuroWearPage.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/EuroCupData.h"

namespace {

const Door euroCardDoor{"CseuCardInfoLayer", [](const ConfigCardItem& card) { return make<CseuCardInfoLayer>(card); }};

constexpr CardMode kEuroCard{.squad = []() -> Squad& { return *EuroCupData::getInstance(); },
                             .firstBars = euroCard::firstBars,
                             .bars = euroCard::bars,
                             .rating = euroCard::rating,
                             .formation = [] { return EuroCupData::getInstance()->formation(); },
                             .ground = ""};

// The injury time is a moment on the server's clock, so the rest is a difference: 5000 against a
// clock of 4400 leaves 600. Zero or less gives "", which the information page takes as healed.
std::string timeUntilHealed(const PlayerInstanceVo& player) {
  const long long left = player.getInjuryTime() - SchedulerUtil::getInstance()->serverTime;
  return left > 0 ? healingTime(left) : "";
}

}  // namespace

CseuCardInfoLayer::CseuCardInfoLayer(const ConfigCardItem& card, const Call<long long>& release)
    : CardScreen(kEuroCard, card), release_(release) {
  standFor(card.playerVo.getId(), card.playerVo.getPosition2());
}

// The level limit is ten per star. With 5 stars, level 49 gives LevelUp and level 50 gives Evolve;
// with 3 stars, level 30 gives None. With 7 stars and level 70, gradation 19 gives Promote and 20
// gives None.
CseuCardInfoLayer::Training CseuCardInfoLayer::trainingOf(const PlayerInstanceVo& player) {
  constexpr int kFirstEvolving = 4, kMostStars = 7, kMostPromotions = 20;
  const int star = player.getStar(), most = 10 * star;
  if (player.getLevel() < most) return Training::LevelUp;
  if (player.getLevel() > most || star < kFirstEvolving || star > kMostStars) return Training::None;
  if (star < kMostStars) return Training::Evolve;
  return player.getGradation() < kMostPromotions ? Training::Promote : Training::None;
}

void CseuCardInfoLayer::addPages() {
  addPage(make<EuroWearPage>(*this));
  addPage(make<EuroInfoPage>(*this, &timeUntilHealed));
  if (!EuroCupData::getInstance()->isLed()) return;
  const PlayerInstanceVo& player = card().playerVo;
  if (player.getRecruit() == 1) {
    Button* release = addScreenButton(
        make<Button>("cseu_pre_btn18_1t.png", "cseu_pre_btn18_2t.png", "cseu_pre_btn18_3t.png"), kMiddleButton);
    release->setName("release");
    release->onTap(this, &CseuCardInfoLayer::jiechu);
    release->setVisible(true);
    release->setEnabled(cardPosition() == 0);
    // Leaving here keeps training_ empty for a lent player, so a later showTraining() has no
    // button to show.
    return;
  }
  for (const auto& [way, name] :
       {std::pair{Training::LevelUp, "qianghua"}, {Training::Evolve, "jinhua"}, {Training::Promote, "jinjie"}}) {
    Button* button = addScreenButton(GmControl::createUIButton(name), kMiddleButton);
    button->onTap(this, &CseuCardInfoLayer::train);
    training_.emplace_back(way, button);
  }
  showTraining(player);
}

void CseuCardInfoLayer::refresh() {
  CardScreen::refresh();
  if (const PlayerInstanceVo* own = player()) showTraining(*own);
}

void CseuCardInfoLayer::showTraining(const PlayerInstanceVo& player) {
  offered_ = trainingOf(player);
  for (const auto& [way, button] : training_) button->setVisible(way == offered_);
}

void CseuCardInfoLayer::train() {
  // The values of Training double as tab numbers, so changing them would open another tab.
  openScreen("NewReinforceLayer", PlayerWish{.id = cardId(), .tab = static_cast<int>(offered_)});
}
