/*
 * Shows the team on the pitch, lets the player rearrange it, and loads and saves the lineup. The
 * LineupView holds the arrangement on display, while the squad holds the saved one; LineupChanged
 * says that they differ. A change sets this flag and previews bonus and ratings, and a load ends
 * in updateLineupView(), which decides whether the changes survive. Saving notes ids and formation
 * in sentIds_ and sentFormation_, and onSaved() writes these into the squad. Loading and saving
 * share request_, so a save is ignored while a load is under way.
 */
#include "Scenes/Squads/Lineup/SquadPitch.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Squads/Lineup/LineupClubPop.h"
#include "Scenes/Squads/Lineup/LineupPop.h"
#include "Scenes/Squads/Lineup/SquadEditor.h"
#include "Scenes/Squads/Lineup/TutorQuestion.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr int kFullStamina = 100;

void saySaved() { CommonTip::show(texts::lineup("saveOk2")); }

}  // namespace

bool SquadPitch::init() {
  constexpr float kTabs = 65;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float top = layout.getMidLayoutTop() - kTabs, height = top - layout.getMidLayoutBottom();
  add(make<Sprite>("lineupBG2.jpg"), width() / 2, top - height / 2)->setPart({0, 98, width(), height});

  const LineupLook look{.stamina = true,
                        .wounds = mode_.wounds,
                        .rents = mode_.rents,
                        .byCountry = squad().bonusRule().byCountry,
                        .cardScreen = mode_.cardScreen,
                        .ownCards = mode_.ownCards,
                        .skins = mode_.ownCards || mode_.pitchSkins,
                        .numbers = mode_.numbers};
  view_ = add(make<LineupView>(look), Vec{0, layout.getMidCenterPoint().y - 320}, 2);
  view_->onChange({this, &SquadPitch::positionChangeCallback});
  view_->showZongHeItem(true);
  // Has to follow the creation of view_, because with a plate addButtons() ends in showBonus(),
  // which uses the view.
  addButtons();
  observe("updatePlayer", &SquadPitch::onUpdatePlayer);
  return true;
}

void SquadPitch::addButtons() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const Vec foot{width() / 2, layout.getOffsetBottom() + 32};
  const bool manages = !mode_.manages || mode_.manages();
  // The two groups share one place at the foot of the page, and so do the two buttons of
  // formationGroup_; visibility decides which of them can be tapped.
  formationGroup_ = add(make<Node>());
  toFormations_ =
      formationGroup_->add(GmControl::createTextButton("zhenxing", {this, &SquadPitch::toFormations}), foot);
  toBench_ = formationGroup_->add(GmControl::createTextButton("tibu", {this, &SquadPitch::toBench}), foot);
  toBench_->setVisible(false);
  toFormations_->setVisible(manages);
  kitGroup_ = add(make<Node>());
  kitGroup_->setVisible(false);
  kitChoice_ = kitGroup_->add(GmControl::createTextButton("xzqy", {this, &SquadPitch::chooseKit}), foot);
  kitChoice_->setVisible(*mode_.kitScreen && !isUnderReview());
  auto* save =
      add(GmControl::createImageButton("btn_text_bczr.png", {this, &SquadPitch::requestSaveLineup}), 560, foot.y);
  save->setName("save lineup");
  save->setVisible(manages);

  kitToggle_ = add(GmControl::createButton("zs_cloth_1t.png", "zs_cloth_2t.png", {this, &SquadPitch::switchKits}),
                   Vec{55.5f, layout.getMidLayoutTop() - 120}, 3);
  kitToggle_->setName("kits");
  kitToggle_->setVisible(manages && mode_.kits);
  // Without a plate bonusLabel_ stays null, and showBonus() and bonusPlate() allow for that. The
  // mode's strings are tested by their first character, so they may be empty but not null.
  if (!*mode_.plate.picture) return;
  auto* plate =
      add(GmControl::createButton(mode_.plate.picture, mode_.plate.pressed, {this, &SquadPitch::showBonusPop}),
          Vec{565, layout.getMidLayoutTop() - mode_.plate.depth}, 3);
  plate->setName("set bonus");
  bonusLabel_ = plate->add(make<Label>("", mode_.plate.fontSize), plate->size().middle(), 3);
  bonusLabel_->setAnchor(0.5f, 0.5f);
  showBonus(bonus_);
}

void SquadPitch::onEnter() {
  ScreenPage::onEnter();
  // Shows the squad as it is before loading: the list may have changed it, and loading may fail.
  if (!getLineupChanged() && !squad().lineup().empty() && knowsBench()) showSaved();
  // Sets the kit here as well, since unsaved changes make the line above skip showSaved().
  view_->setClothIcon(squad().kit().club, squad().kit().id);
  load();
}

void SquadPitch::onExit() {
  // The toast usually appears when the saved lineup has been loaded again.
  if (std::exchange(justSaved_, false)) saySaved();
  ScreenPage::onExit();
}

void SquadPitch::load() {
  // Always and OnEntry both load here each time; they differ in onSaved().
  if (mode_.requests.load && (mode_.loads != SquadMode::WhenStale || squad().isStale()))
    request_.send(this, &SquadPitch::onLoaded, &SquadLineupModel::load, mode_.requests);
  else
    updateLineupView();
}

void SquadPitch::onLoaded(SquadLineupModel& model) {
  // Cleared before the failure check, so that a failed load doesn't leave the toast to a later
  // one.
  const bool justSaved = std::exchange(justSaved_, false);
  if (CommonTip::showFailure(model)) return;
  squad().loaded();
  if (!accepts()) return;
  updateLineupView();
  if (justSaved)
    saySaved();
  else if (isOnStage() && model.getLineupStatus() == 1 && mode_.statusTip)
    CommonTip::show(mode_.statusTip.text());
}

// Keeps unsaved changes as long as the saved lineup is the one they began with. Injuries and the open places of the
// bench may have changed.
void SquadPitch::updateLineupView() {
  // If the changes began with player 80 at position 2 and the loaded lineup has 90 there, the
  // changes are dropped and the loaded lineup appears.
  if (!getLineupChanged() || savedIds() != shownIds_) {
    showSaved();
    return showedSaved();
  }
  Squad::Players arranged;
  // Looks up the players anew by id, so that the cards show the squad's present records.
  for (const auto& [position, id] : view_->getPositions()) arranged.set(position, Ref(squad().players().at(id)));
  showTeam(arranged, view_->getFormationId());
  preview();
}

std::map<int, long long> SquadPitch::savedIds() const {
  std::map<int, long long> ids;
  for (auto [position, player] : squad().lineup()) ids[static_cast<int>(position)] = squad().idOf(player);
  return ids;
}

void SquadPitch::showTeam(const Squad::Players& team, int formationId) {
  view_->setDataWithArrayAndFormationId(team, formationId, bookings_);
  view_->setDataTibu(squad().benchPlaces(), team, bookings_);
  view_->setClothIcon(squad().kit().club, squad().kit().id);
}

void SquadPitch::showSaved() {
  Squad& team = squad();
  setLineupChanged(false);
  // From now on unsaved changes are measured against these ids.
  shownIds_ = savedIds();
  showTeam(team.lineup(), team.formation());
  showBonus(team.bonus());
  showRatings(team.ratings());
}

void SquadPitch::discardChanges() {
  if (!getLineupChanged()) return;
  // The flag goes first: load() ends in updateLineupView(), which could keep the changes if it
  // were still set.
  setLineupChanged(false);
  knowsBench() ? showSaved() : load();
}

void SquadPitch::preview() {
  const Arrangement arrangement = view_->arrangement();
  // showBonus() comes first because it stores bonus_, whose value goes into the ratings below.
  showBonus(squad().bonusOf(arrangement));
  showRatings(squad().ratingsOf(arrangement, view_->getFormationId(), bonus_.value));
}

void SquadPitch::showBonus(const SetBonus& bonus) {
  bonus_ = bonus;
  view_->showBonus(bonus);
  if (!bonusLabel_) return;
  bonusLabel_->setText(bonus.text(squad().bonusRule().byCountry));
  shrinkToWidth(*bonusLabel_, bonusLabel_->parent()->width() - 12);
}

void SquadPitch::showRatings(const SquadRatings& ratings) {
  view_->zongHeItem().refreshZongHe(ratings.front, ratings.middle, ratings.back);
  view_->zongHeItem().setWoundState(mode_.wounds && ratings.wound);
}

void SquadPitch::positionChangeCallback() {
  setLineupChanged(true);
  preview();
}

void SquadPitch::onUpdatePlayer(Object* player) {
  const auto* record = as<PlayerInstanceVo>(player);
  if (!record) return;
  // The squad may have its own copy of the player.
  const PlayerInstanceVo* own = squad().players().at(squad().idOf(*record));
  view_->updateItem(own ? *own : *record);
}

void SquadPitch::updateWoundAndPower() {
  for (const auto& [position, id] : view().getPositions())
    if (const PlayerInstanceVo* player = squad().players().at(id)) view().updateItem(*player);
  preview();
}

void SquadPitch::onPlayerId(Object* id) {
  const auto* text = as<Box<std::string>>(id);
  if (const PlayerInstanceVo* player = text ? squad().players().at(toLong(text->value)) : nullptr)
    view().updateItem(*player);
}

bool SquadPitch::asksFirst() const {
  if (getLineupChanged()) LineupPop::show(LineupPop::kSaveQuestion);
  return getLineupChanged();
}

// ---- stamina

int SquadPitch::drinksNeeded() const {
  constexpr int kOfADrink = 5;
  int drinks = 0;
  // Rounds up for each player by himself, as a drink isn't shared: stamina 83 lacks 17 and takes
  // (17 + 4) / 5 = 4 drinks. Stamina below 0 counts as 0, which takes 20.
  for (auto [position, player] : squad().lineup())
    if (isStarter(static_cast<int>(position)) && player.getTili() < kFullStamina)
      drinks += (kFullStamina - std::max(0, player.getTili()) + kOfADrink - 1) / kOfADrink;
  return drinks;
}

bool SquadPitch::takeRefill(const BaseModel& model) {
  constexpr int kTooFewDrinks = 207;
  if (model.getCode() == kTooFewDrinks) {
    offerDrinks();
    return false;
  }
  if (CommonTip::showFailure(model)) return false;
  // Writes the full stamina into the squad's players, so no load is needed to show it. The refill
  // concerns the saved eleven, even if the pitch shows unsaved changes.
  for (auto [position, player] : squad().lineup()) {
    if (!isStarter(static_cast<int>(position))) continue;
    player.setTili(kFullStamina);
    view().updateItem(player);
  }
  return true;
}

// ---- buttons

void SquadPitch::showBonusPop() { LineupClubPop::show(bonus_, squad().bonusRule().byCountry); }

void SquadPitch::showBench(bool bench) {
  toBench_->setVisible(!bench);
  toFormations_->setVisible(bench);
  view_->setTibuStatus(bench);
}

void SquadPitch::switchKits() {
  // Pictures and name of the toggle tell what the next tap brings, not what is shown now.
  const bool kits = view_->getClothStatus() != 1;
  view_->setClothStatus(kits);
  kitGroup_->setVisible(kits);
  formationGroup_->setVisible(!kits);
  kitToggle_->setPicture(kits ? "zs_zx_1t.png" : "zs_cloth_1t.png");
  kitToggle_->setPicture(kits ? "zs_zx_2t.png" : "zs_cloth_2t.png", ControlState::Highlighted);
  kitToggle_->setName(kits ? "heads" : "kits");
  // The red dot is about the kits, so it is hidden while they are shown.
  for (const auto& mark : kitToggle_->children()) mark->setScale(kits ? 0 : 1);
}

void SquadPitch::chooseKit() {
  if (auto* editor = as<SquadEditor>(parent())) editor->chooseKit();
}

// ---- saving

void SquadPitch::requestSaveLineup() {
  // sentIds_ belongs to the open request; a second save would overwrite it before onSaved() has
  // used it.
  if (request_.waiting()) return;
  std::map<int, long long> names;
  sentIds_.clear();
  const auto put = [&](int position, const PlayerInstanceVo& player) {
    // The first player put at a position wins, so the pitch takes precedence over the saved bench.
    // sentIds_ has the ids by which the squad knows its players, names those meant for the server.
    if (sentIds_.try_emplace(position, squad().idOf(player)).second) names[position] = squad().sentIdOf(player);
  };
  for (const Placed& placed : view_->arrangement()) put(placed.position, *placed.player);
  if (sentIds_.empty()) return;
  // Substitutes that this page doesn't show keep their places on the bench.
  for (auto [position, player] : squad().lineup())
    if (!isStarter(static_cast<int>(position))) put(static_cast<int>(position), player);
  sentFormation_ = view_->getFormationId();
  request_.send(this, &SquadPitch::onSaved, &SquadLineupModel::save, mode_.requests, sentFormation_, names);
}

void SquadPitch::onSaved(SquadLineupModel& model) {
  if (tutorQuestion::showFailure(model)) return notifications::post("staylineup");
  // Takes what was sent, not what the pitch shows now.
  squad().arrange(sentIds_, sentFormation_);
  // Has to come before the redraw: if the ids at the positions stayed the same, updateLineupView()
  // would otherwise still treat the lineup as unsaved.
  setLineupChanged(false);
  // With Always and a load request, the page loads again after saving, and the toast waits for
  // onLoaded() or onExit(). Otherwise the toast appears below at once, and load() runs just to
  // learn the open places of the bench.
  justSaved_ = mode_.requests.load != 0 && mode_.loads == SquadMode::Always;
  justSaved_ || !knowsBench() ? load() : updateLineupView();
  saved();
  if (!justSaved_) saySaved();
  notifications::post("jumplineup");
}
