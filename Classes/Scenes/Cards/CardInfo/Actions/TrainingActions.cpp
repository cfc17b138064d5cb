/*
 * Builds the training buttons of a club player's card from a table and opens the screen that
 * belongs to the tapped one. The index in the table is also the button's tag and its index in the
 * offers, so all three must keep the same order. update() reads the player, lets the training
 * rules decide what each button shows, and returns to the button row when the player has made
 * progress.
 */
#include "Scenes/Cards/CardInfo/Actions/TrainingActions.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/CardInfo/InfoPage.h"
#include "Scenes/Cards/Develop/AwakenLayer.h"
#include "Util/Players/PlayerUtil.h"

namespace {

// In the order of cardTraining::Way.
struct {
  // Several kinds share an x: four stand at 80 and two at 240. The offers decide which of them is
  // seen.
  const char *name, *stem;
  float x;
  const char* door;
  int tab = 0;
} constexpr kTrainings[] = {{"levelUp", "newcard_info_qianghua", 80, "NewReinforceLayer", 0},
                            {"remould", "newcard_info_gaizao", 80, "PlayerRemouldLayer"},
                            {"newRemould", "newcard_info_gz", 80, "NewRemouldLayer"},
                            {"breach", "newcard_info_breach_", 80, "BreachLayer"},
                            {"evolve", "newcard_info_jinhua", 240, "NewReinforceLayer", 1},
                            {"sublime", "newcard_info_shenghua", 240, "NewReinforceLayer", 5},
                            {"promote", "newcard_info_jinjie", 400, "NewReinforceLayer", 4},
                            {"develop", "newcard_info_texun", 560, "NewDevelopLayer", 0}};
// This catches a missing or extra row, but not two rows in the wrong order.
static_assert(std::size(kTrainings) == cardTraining::kWays);

constexpr int kBreachesToLegend[] = {10008856, 10007938, 10007915};
constexpr int kAwakensAtStar = 7, kAwakensAtLevel = 70;

}  // namespace

bool TrainingActions::init() {
  for (size_t way = 0; way < buttons_.size(); ++way) {
    // The last argument is the tag by which train() finds the row of the table again.
    buttons_[way] = add(make<ActionButton>(kTrainings[way].stem), Vec{kTrainings[way].x, 0}, 0, static_cast<int>(way));
    buttons_[way]->setName(kTrainings[way].name);
    buttons_[way]->onTap(this, &TrainingActions::train);
  }
  const int playerId = screen_.card().playerVo.getPlayerId();
  // The table holds one stem per kind, so players with different pictures get theirs loaded over
  // it.
  if (std::ranges::count(kBreachesToLegend, playerId)) buttons_[cardTraining::Breach]->loadStem("hp_qwcq_");
  if (PlayerUtil::getInstance()->isSeniorReformPlayer(playerId))
    buttons_[cardTraining::Remould]->loadStem("newcard_info_best_gaizao");

  // Needed before the first update(), which may call showButtons() and so use the switch.
  addSwitch();
  juexingBtn_ = screen_.addScreenButton(GmControl::createImageUIButton("btn_text_qyjx.png"), CardScreen::kRightButton);
  juexingBtn_->setName("awaken");
  juexingBtn_->onTap(this, &TrainingActions::juexingEvent);
  return true;
}

void TrainingActions::update() {
  const PlayerInstanceVo* owned = screen_.player();
  const PlayerInstanceVo& player = owned ? *owned : screen_.card().playerVo;
  const cardTraining::Offers offers = cardTraining::offersFor(cardTraining::factsOf(player));
  for (size_t way = 0; way < buttons_.size(); ++way) buttons_[way]->show(offers[way]);
  // Awakening needs an owned player at exactly level 70 and star 7; star 8 hides the button again.
  juexingBtn_->setVisible(owned && player.getLevel() == kAwakensAtLevel && player.getStar() == kAwakensAtStar);

  const std::array progress{player.getLevel(),     player.getStar(),     player.getGradation(),  player.getRAtkLevel(),
                            player.getRDefLevel(), player.getRGkLevel(), player.getBreachLevel()};
  // The new values are stored in the same step as they are compared. Going from level 31 to 32
  // brings the buttons back, while a call without progress keeps the view the user chose. The
  // stored values start at zero, so the first call for a player of level 1 or more shows the
  // buttons.
  if (std::exchange(progress_, progress) != progress) showButtons();
}

void TrainingActions::train(Widget* button) {
  const auto& training = kTrainings[button->tag()];
  PlayerWish wish{.id = screen_.cardId(), .tab = training.tab};
  // The new remould is the one kind that reports back from here, to newGaizaoCallback().
  if (button->tag() == cardTraining::NewRemould) wish.changed = {this, &TrainingActions::newGaizaoCallback};
  openScreen(training.door, wish);
}

void TrainingActions::juexingEvent() {
  LayerController::getInstance()->pushSubLayer(make<AwakenLayer>(screen_.cardId()));
}

void TrainingActions::newGaizaoCallback(Object* id) {
  // The callback carries the id of a player in a box; anything else, or another player's id, is
  // ignored.
  if (const auto* box = as<Box<long long>>(id); box && box->value == screen_.cardId()) screen_.relationsChanged();
}
