/*
 * Runs the old glory road as one screen that swaps between a main panel, where a road is chosen,
 * and a game panel, where it is played. The server's info response fills roads_ and decides which
 * panel is shown. A step forward sets nextNodeId_, arrive plays a short delay under a touch cover,
 * and then the match starts. Its result is kept in ending_ until resume either announces the end
 * of the run or asks for fresh info. Most methods work on road(), the entry of roads_ that type_
 * selects.
 */
#include "Scenes/Matches/Glory/GloryLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Glory/GloryLooks.h"
#include "Scenes/Matches/Glory/GloryMatch.h"
#include "Scenes/Matches/Glory/GloryPops.h"
#include "Scenes/Matches/Show/NewMatchSaodangResultScene.h"
#include "engine/scene/actions.h"

namespace {

const Door oldGloryDoor{"GloryLayer", [](int) { return make<GloryLayer>(); }};

constexpr int kRunNotStarted = 0, kRunUnderWay = 1;

}  // namespace

bool GloryLayer::init() {
  add(make<Sprite>("glr_bkg1.jpg"), Vec{width() / 2, height()}, -1)->setAnchor(0.5f, 1);
  addBackBar(*this);
  cover_ = add(make<TouchCover>());
  return true;
}

void GloryLayer::onEnter() {
  SubLayer::onEnter();
  observe("GloryLayerRoadChoose", &GloryLayer::arrive);
  observe("GloryLayerSaodang", &GloryLayer::resume);
  resume();
}

void GloryLayer::onExit() {
  // Cancels an arrival that is still waiting, so that its match does not start after the screen
  // has left.
  stopActions();
  SubLayer::onExit();
}

void GloryLayer::resume() {
  // With an ending pending, the info request waits: it is handed to the pop in showEnding as a
  // callback.
  if (ending_ == Ending::None) return requestInfo();
  scheduleOnce(&GloryLayer::showEnding, 0);  // in the next frame, when the scene is on stage and can show a pop
}

void GloryLayer::showEnding() {
  road().setStatus(nextNodeId_, GloryNodeVo::Passed);
  if (game_) {
    game_->showNodes();
    game_->showLines();
  }
  // Clearing ending_ here lets the next resume ask for info instead of announcing the same end
  // again.
  const bool finished = std::exchange(ending_, Ending::None) == Ending::Finished;
  Pop::show<GloryEndPop>(finished, this, Call<>{this, &GloryLayer::requestInfo});
}

void GloryLayer::requestInfo() { request_.ask(this, &GloryLayer::onInfoCb, &GloryModel::gloryInfo); }

void GloryLayer::onInfoCb(GloryModel& model) {
  cost_ = model.getHuoli();
  dramaId_ = std::max(model.getDramaId(), 1);
  startTime_ = model.getStartTime();
  endTime_ = model.getEndTime();
  // The position in roads_ is also the type under which the server's dictionary holds the road.
  for (int type = 0; GloryRoad & one : roads_) {
    one = GloryRoad(type, Ref<GloryInfoVo>(model.gloryInfoDic.at(type)));
    ++type;
  }

  // No panel exists before the first response. Afterwards one of the two does, and a refresh keeps
  // the type chosen on this screen.
  const bool isFirst = !main_ && !game_;
  // road() indexes roads_ without a check, so the server's type is forced into the valid range.
  if (isFirst) type_ = std::clamp(model.getGloryType(), 0, GloryRoad::kCount - 1);
  // Showing the main panel sets wasSelected_, so this default applies until then. On the first
  // response an open long road wins over the server's type. If the screen began with a run and
  // that run is over, the choice falls back to road 0.
  if (!wasSelected_ && model.getGloryStatus() == kRunNotStarted) {
    const GloryInfoVo* longRoad = roads_[1].info();
    if (!isFirst)
      type_ = 0;
    else if (longRoad && longRoad->isOpen())
      type_ = 1;
  }

  if (const int passed = road().lastPassed()) curStartNodeId_ = passed;
  // A node that is already current still has its match to come. needMatch_ makes showGamePanel
  // start the arrival once the panel exists.
  if (const int chosen = road().firstCurrent(); chosen && !needMatch_) {
    needMatch_ = true;
    nextNodeId_ = chosen;
  }
  initNodeStatus();
  if (model.getGloryStatus() == kRunNotStarted) showMainPanel();
  if (model.getGloryStatus() == kRunUnderWay) showGamePanel();
}

void GloryLayer::initNodeStatus() {
  // Zero means there is no stand, and nextNodeId_ keeps its value.
  if (const int stand = road().takeStand()) nextNodeId_ = stand;
}

// ---- before a run

void GloryLayer::showMainPanel() {
  // The pointer is cleared as the panel is removed, because the null checks on game_ and main_
  // tell which panel is up.
  if (game_) std::exchange(game_, nullptr)->remove();
  if (!main_) {
    main_ = add(make<GloryMainPanel>(dramaId_), size().middle());
    main_->onRoad = {this, &GloryLayer::selectRoad};
    main_->onClaim = {this, &GloryLayer::requestLingqu};
    main_->onStart = {this, &GloryLayer::requestStart};
  }
  main_->showPeriod(startTime_, endTime_);
  // Also fills a panel that was kept from before with the new data. main_ must be set by now,
  // since selectRoad uses it unchecked.
  selectRoad(type_);
}

void GloryLayer::selectRoad(int type) {
  type_ = type;
  wasSelected_ = true;
  main_->showRoad(type, road().info());
  initNodeStatus();
}

void GloryLayer::requestStart() { request_.ask(this, &GloryLayer::onStartCb, &GloryModel::gloryStart, type_); }

void GloryLayer::onStartCb() { showGamePanel(); }

void GloryLayer::requestLingqu(int awardType) {
  request_.ask(this, &GloryLayer::lingquCb, &GloryModel::gloryLingqu, type_, awardType);
}

void GloryLayer::lingquCb(GloryModel& model) {
  gainGoods(model.lingquDic);
  CommonTip::show(texts::match("gloryaward3"));
  // Fetches the state again, so that the panel shows the reward's new status.
  requestInfo();
}

// ---- during a run

void GloryLayer::showGamePanel() {
  if (main_) std::exchange(main_, nullptr)->remove();
  if (!game_) {
    game_ = add(make<GloryGamePanel>(road(), cost_), size().middle());
    game_->onNode = {this, &GloryLayer::gloryNodeItemTouch};
    game_->onGiveUp = {this, &GloryLayer::askToGiveUp};
  }
  game_->showNodes();
  game_->showLines();
  game_->setOutFrom(curStartNodeId_);
  // The flag is cleared as it is read, so a later refresh of the panel does not start the arrival
  // a second time.
  if (std::exchange(needMatch_, false)) arrive();
}

void GloryLayer::gloryNodeItemTouch(int id) {
  const GloryNodeVo* node = road().node(id);
  if (!node) return;
  // A tap on the current node offers the next step, and the start node has just a tip. Details of
  // other nodes come from the server.
  if (node->getNodeStatus() == GloryNodeVo::Current)
    Pop::show<GloryGoForwardPop>(cost_, node->getLeftId(), node->getRightId(),
                                 PopCallback(this, &GloryLayer::requestGoForward));
  else if (node->getNodeType() == GloryNodeVo::Start)
    CommonTip::show(texts::match("gloryNodeInfo5"));
  else
    request_.ask(this, &GloryLayer::nodeInfoCb, &GloryModel::getNodeInfo, id, type_);
}

void GloryLayer::nodeInfoCb(GloryModel& model) {
  Pop::show<GloryNodeInfoPop>(GloryNodeInfoPop::Info{model.getNodeTitle(), model.getNodeInProbability(),
                                                     model.getNodeCondition(), model.nodeAwardDic});
}

void GloryLayer::requestGoForward() { request_.send(this, &GloryLayer::goForwardCb, &GloryModel::gloryForward, type_); }

void GloryLayer::goForwardCb(GloryModel& model) {
  constexpr int kWaysWorthShowing = 3;
  // Checked before the general failure, so that a lack of stamina gets its own pop.
  if (model.getCode() == code::kNoStamina) return void(OutOfResPop::show(model));
  if (CommonTip::showFailure(model)) return;
  // The exchange yields the node being left while the new one is stored. The old node must turn
  // Passed and the new one Current before showNodes draws them.
  const int left = std::exchange(nextNodeId_, model.getNextNodeId());
  road().setStatus(left, GloryNodeVo::Passed);
  road().setStatus(nextNodeId_, GloryNodeVo::Current);
  if (game_) game_->showNodes();
  // With three or more ways the pop comes first, and arrive follows on the event
  // GloryLayerRoadChoose. With two, the arrival starts at once.
  if (model.roadDic.count() >= kWaysWorthShowing)
    Pop::show<GloryRoadPop>(model.roadDic);
  else
    arrive();
}

void GloryLayer::arrive() {
  // A raised cover means that an arrival is already running, and a second one would start the
  // match twice.
  if (!road().node(nextNodeId_) || !isOnStage() || cover_->isUp()) return;
  road().setStatus(nextNodeId_, GloryNodeVo::Current);
  cover_->show();
  // The node is shown and described after one second, and the match starts after two.
  run(act::sequence({act::delay(1), act::call(this, &GloryLayer::showArrival), act::delay(1),
                     act::call(this, &GloryLayer::playArrival)}));
}

void GloryLayer::showArrival() {
  if (!game_) return;
  game_->showNode(nextNodeId_);
  game_->describe(nextNodeId_);
}

// A node that has all its stars is not played again.
void GloryLayer::playArrival() {
  constexpr int kAllStars = 3;
  // The cover has to go before the star check, because a node with all stars starts no match and
  // would leave the screen blocked.
  cover_->hide();
  if (const GloryNodeVo* node = road().node(nextNodeId_); node && node->getStar() != kAllStars)
    startGloryRoadMatch(this, type_, {this, &GloryLayer::tiaozhanCb});
}

GloryLayer::Ending GloryLayer::endingAfter(const GloryPveModel& match) {
  const GloryNodeVo* node = road().node(nextNodeId_);
  if (!node) return Ending::None;
  // A draw has a lead of 0 and so ends the run just like a defeat. This is tested first, so a lost
  // match on the last node counts as NotWon.
  if (match.lead() <= 0) return Ending::NotWon;
  const bool isLast = node->getNodeType() == GloryNodeVo::BranchEnd || node->getNodeType() == GloryNodeVo::Final;
  return isLast ? Ending::Finished : Ending::None;
}

void GloryLayer::tiaozhanCb(GloryPveModel& match) {
  // Only stored here; resume picks it up and shows it.
  ending_ = endingAfter(match);
  if (game_) game_->showLines();
}

// The end of the long road is only announced after a match, not after a sweep.
void GloryLayer::saodangCb(GloryPveModel& match) {
  ending_ = endingAfter(match);
  // Without an ending, the next resume goes straight to requestInfo, and no pop appears.
  if (type_ == 1 && ending_ == Ending::Finished) ending_ = Ending::None;
  add(make<NewMatchSaodangResultScene>(Ref<MatchModel>(&match), gloryKind(MatchKind::InTheMiddle)), Vec{}, 10);
  if (game_) game_->showLines();
}

void GloryLayer::askToGiveUp() {
  CsCommonPop::show({}, texts::match("gloryfangqi"), {this, &GloryLayer::requestFangqi});
}

void GloryLayer::requestFangqi() { request_.ask(this, &GloryLayer::fangqiCb, &GloryModel::gloryFangqi, type_); }

// The fresh status decides what follows: if no run is under way, showMainPanel replaces the game
// panel.
void GloryLayer::fangqiCb() { requestInfo(); }
