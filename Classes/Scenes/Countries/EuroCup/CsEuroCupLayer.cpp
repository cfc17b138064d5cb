/*
 * Runs the main page of the euro cup. The constructor and destructor switch the cup's flag in
 * ConfigInfo, and each entry requests the state of the cup. The response is stored here and in
 * EuroCupData, then sets times, pictures and touchability before the buttons move in. Taps are
 * told apart by the button's tag, and the open methods test the same stored states again, so that
 * a dim button can answer with a tip instead of a screen.
 */
#include "Scenes/Countries/EuroCup/CsEuroCupLayer.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/EuroCup/CsLadderLayer.h"
#include "Scenes/Countries/EuroCup/CseuRankLayer.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Team/EuroCupData.h"
#include "engine/scene/actions.h"

namespace {

// Values of a phase's status, then the states of the cup.
constexpr int kWaiting = 1, kOpen = 2;
// Values of matchStatus_. The ladder's button relies on their being consecutive, as it tests the
// range from LadderOpen to BetweenPhases.
enum Cup { LadderOpen = 1, TeamsOpen = 2, LadderOver = 3, BetweenPhases = 4 };

constexpr Color kTimeColor{255, 127, 0};

// "place" is relative to the middle of the window. The button moves in from "from", counted in widths and heights of
// the window.
struct Phase {
  const char *name, *normal, *pressed;
  Vec place, from;
  Vec mask{}, time{};  // for phases that show their time
};
// Indexed by Entry, so rows must stay in the order of that enum. A "from" of {1, 0} starts the
// button one window width to the right of its place. Ladder and preparation share a place, because
// only one of them is visible at a time.
constexpr Phase kPhasesShown[] = {
    {"finals", "cseu_main_final_2t.png", "cseu_main_final_2t.png", {0, 22}, {}, {-134, -119}, {-129, -119}},
    {"ladder", "cseu_main_ladder_2t.png", "cseu_main_ladder_2t.png", {60, 224}, {1, 0}, {-193, -33}, {-188, -33}},
    {"preparation",
     "cseu_main_training_2t.png",
     "cseu_main_training_2t.png",
     {60, 224},
     {1, 0},
     {-193, -33},
     {-188, -33}},
    {"history", "cseu_main_history_1t.png", "cseu_main_history_2t.png", {-201, 81}, {0, 1}},
    {"cheering", "cseu_main_cheer_2t.png", "cseu_main_cheer_2t.png", {-60, -180}, {-1, 0}, {-192, -34}, {-187, -34}},
    {"store", "cseu_main_gift_1t.png", "cseu_main_gift_2t.png", {-131, -281}, {-1, 0}},
    {"race table", "cseu_main_raceTable_1t.png", "cseu_main_raceTable_2t.png", {131, -281}, {1, 0}},
    {"championship", "cseu_main_championship_1t.png", "cseu_main_championship_2t.png", {201, -36}, {0, -1}}};

// Uses one picture for both states, so the button looks the same while pressed.
void look(Button& button, const char* picture) { button.load(picture, picture); }

void tell(const char* key) { CommonTip::show(texts::cseurocup(key)); }

const Door euroCupDoor{"CsEuroCupLayer", [](int) { return make<CsEuroCupLayer>(); }};

}  // namespace

CsEuroCupLayer::CsEuroCupLayer() { ConfigInfo::getInstance()->setEuroCup(true); }

CsEuroCupLayer::~CsEuroCupLayer() {
  // Ends the cup's music, which onEnter started.
  AudioMrg::getInstance()->playBGM();
  ConfigInfo::getInstance()->setEuroCup(false);
}

bool CsEuroCupLayer::init() {
  add(make<Sprite>("cseu_bkg1.jpg"), size().middle(), -2);
  addBackBar(*this);
  createMainPanel();
  return true;
}

void CsEuroCupLayer::createMainPanel() {
  const Vec middle = size().middle();
  add(make<ImageView>("cseu_main_title1.png"), middle + Vec{0, 385});
  add(make<ImageView>("cseu_main_title2.png"), middle + Vec{0, 310});
  // Store and fixtures are added last, since they have to be above the tall championship.
  for (const Entry entry : {Finals, Ladder, Preparation, History, Cheering, Championship, Store, RaceTable}) {
    // The order of adding differs from the order of Entry, so both the table and buttons_ are
    // indexed by entry and not by a running count.
    const Phase& phase = kPhasesShown[entry];
    auto* button = buttons_[entry] = add(make<Button>(phase.normal, phase.pressed),
                                         middle + phase.place + Vec{phase.from.x * width(), phase.from.y * height()});
    button->setName(phase.name);
    button->setTag(entry);
    button->onTap(this, &CsEuroCupLayer::mainBtTouchCallback);
    // Only phases with a mask get a time here. History, store and race table have none, and
    // showTime must not be called for them.
    if (phase.mask.x != 0) {
      addFromLeft(*button, make<ImageView>("cseu_main_mask.png"), phase.mask);
      addFromLeft(*button, make<TextView>("", 18.0f, kTimeColor), phase.time)->setName("time");
    }
  }
  // The finals do not move in: they wait hidden at their place and grow from a hundredth of their
  // size in playAnima.
  buttons_[Finals]->setVisible(false);
  buttons_[Finals]->setScale(0.01f);
  // The championship has no mask but does show a time, so its label is added by hand. It needs the
  // name "time", by which showTime finds it.
  auto* time = addFromLeft(*buttons_[Championship], make<TextView>("", 18.0f, kTimeColor), {-47, -161});
  time->setArea({88, 0});
  time->setAlign(Align::Center);
  time->setName("time");

  auto* lineup = add(GmControl::createUIButton("zrgl"), 320, barButtonY());
  auto* scorers = add(GmControl::createImageUIButton("btn_text_jxb.png"), 560, barButtonY());
  // These two tags lie beyond the entries of buttons_, so the buttons stay out of the array and of
  // the animation, yet share the tap callback.
  lineup->setTag(Lineup);
  scorers->setTag(BootRank);
  scorers->setName("scorers");
  for (Button* button : {lineup, scorers}) button->onTap(this, &CsEuroCupLayer::mainBtTouchCallback);
}

void CsEuroCupLayer::onEnter() {
  SubLayer::onEnter();
  // Asked on each entry, so states that changed in the meantime are picked up.
  requestInfo();
  AudioMrg::getInstance()->playMusic("euro0.mp3");
}

void CsEuroCupLayer::infoCb(CseuMainModel& model) {
  EuroCupData& cup = *EuroCupData::getInstance();
  cup.setLadderStatus(ladderStatus_ = model.getLadderStatus());
  // EuroCupData gets the status as received; updateMainPanel may afterwards set the layer's own
  // copy to TeamsOpen.
  cup.setMatchStatus(matchStatus_ = model.getMatchStatus());
  cup.setLadderTeamStatus(ladderTeamStatus_ = model.getLadderTeamStatus());
  cup.setCheerStatus(cheerStatus_ = model.getCheerStatus());
  cup.setFinalStatus(finalStatus_ = model.getFinalStatus());
  showTime(Ladder, model.getLadderTime());
  showTime(Finals, model.getFinalMatchTime());
  showTime(Preparation, model.getPlayerMatchTime());
  showTime(Cheering, model.getCheerTime());
  showTime(Championship, model.getBigMatchTime());
  // Needs the states stored above, so it comes after them.
  updateMainPanel();
  playAnima();
}

void CsEuroCupLayer::showTime(Entry entry, const std::string& time) {
  buttons_[entry]->get<TextView>("time")->setText(time);
}

void CsEuroCupLayer::updateMainPanel() {
  const bool cheers = cheerStatus_ == kOpen || matchStatus_ == TeamsOpen;
  look(*buttons_[Cheering], cheers ? "cseu_main_cheer_1t.png" : "cseu_main_cheer_2t.png");
  // Open finals imply that the teams' phase is open. This has to come before the tests below and
  // also holds for later taps, which read the same member.
  if (finalStatus_ == kOpen) matchStatus_ = TeamsOpen;
  look(*buttons_[Finals], matchStatus_ == TeamsOpen ? "cseu_main_final_1t.png" : "cseu_main_final_2t.png");

  Button &ladder = *buttons_[Ladder], &preparation = *buttons_[Preparation];
  const bool prepares = matchStatus_ == TeamsOpen, known = ladderStatus_ == kWaiting || ladderStatus_ == kOpen;
  ladder.setVisible(!prepares);
  // Stays touchable while dim, so that openLadder can explain why the ladder is closed.
  ladder.setTouchable(matchStatus_ >= LadderOpen && matchStatus_ <= BetweenPhases && !prepares);
  preparation.setVisible(prepares);
  preparation.setTouchable(prepares);
  // With an unknown ladder status the picture stays as it was between phases and in the teams'
  // phase. Between phases, ladder status 2 gives the bright picture and 1 the dim one.
  if (known || (matchStatus_ != BetweenPhases && !prepares)) {
    const bool bright = matchStatus_ == LadderOpen || (matchStatus_ == BetweenPhases && ladderStatus_ == kOpen);
    look(ladder, bright ? "cseu_main_ladder_1t.png" : "cseu_main_ladder_2t.png");
  }
  // Bright only if the teams' phase and the ladder status are both open; an unknown ladder status
  // in the teams' phase changes nothing.
  if (known || !prepares)
    look(preparation, prepares && ladderStatus_ == kOpen ? "cseu_main_training_1t.png" : "cseu_main_training_2t.png");
}

// Runs after every response to the info request. The targets are absolute, so buttons already in
// place stay there.
void CsEuroCupLayer::playAnima() {
  constexpr float kGrows = 0.2f, kMoves = 0.4f;
  buttons_[Finals]->setVisible(true);
  buttons_[Finals]->run(act::scaleTo(kGrows, 1));
  // Starts at Ladder because the finals, entry 0, have just been scaled instead. The bound leaves
  // out Lineup and BootRank, which have no place in the table.
  for (int entry = Ladder; entry < kPhases; ++entry)
    buttons_[entry]->run(act::moveTo(kMoves, size().middle() + kPhasesShown[entry].place));
}

// ---- screens behind the buttons

void CsEuroCupLayer::mainBtTouchCallback(Widget* button) {
  // Every button that uses this callback must carry an Entry as its tag; another tag does nothing.
  switch (button->tag()) {
    case Finals:
      return openFinals();
    case Ladder:
      return openLadder();
    case Preparation:
      return openPreparation();
    case History:
      return void(openScreen("CsHistoryLayer"));
    case Cheering:
      return openCheering();
    case Store:
      return void(openScreen("CsStoreLayer"));
    case RaceTable:
      return void(request_.ask(this, &CsEuroCupLayer::raceLinkCb, &CseuMainModel::getRaceLink));
    case Championship:
      return void(openScreen("CsFuzionMainLayer"));
    case Lineup:
      return void(openScreen("CseuLineupLayer"));
    case BootRank:
      return LayerController::getInstance()->pushSubLayer(make<CseuRankLayer>());
  }
}

void CsEuroCupLayer::openFinals() {
  // Either status is enough to enter; otherwise a tip is shown.
  if (finalStatus_ == kOpen || matchStatus_ == TeamsOpen)
    openScreen("CsFinalLayer");
  else
    tell("maintip1");
}

void CsEuroCupLayer::openLadder() {
  // The same condition as for the bright picture in updateMainPanel; change both together.
  const bool open = matchStatus_ == LadderOpen || (matchStatus_ == BetweenPhases && ladderStatus_ == kOpen);
  if (open)
    LayerController::getInstance()->pushSubLayer(make<CsLadderLayer>());
  else if (matchStatus_ == LadderOver)
    tell("maintip6");
  else if (matchStatus_ == BetweenPhases && ladderStatus_ == kWaiting)
    tell("maintip7");
  else if (matchStatus_ != BetweenPhases && matchStatus_ != TeamsOpen)
    tell("maintip2");
}

void CsEuroCupLayer::openPreparation() {
  if (matchStatus_ != TeamsOpen) return tell("maintip3");
  if (ladderStatus_ == kWaiting) return tell("maintip4");
  const bool inTeam = ladderTeamStatus_ == kOpen, beforeFinals = finalStatus_ == kWaiting;
  // The number combines two facts: 1 is added if the player is in a team, 2 if the finals are no
  // longer waiting. Team status 2 with final status 1 gives 1; with final status 2 it gives 3.
  openScreen("CsPrepareLayer", inTeam ? (beforeFinals ? 1 : 3) : beforeFinals ? 0 : 2);
}

void CsEuroCupLayer::openCheering() {
  if (cheerStatus_ == kOpen || matchStatus_ == TeamsOpen)
    openScreen("CsCheerMainLayer");
  else
    tell("maintip5");
}

void CsEuroCupLayer::raceLinkCb(CseuMainModel& model) {
  // An empty link opens nothing and shows no message.
  if (!model.getRaceLink().empty()) Util::showWebWithBroser(model.getRaceLink());
}
