// The hero's actions on the second map: events, matches, and walking to them.
#include "Base/Texts.h"
#include "Control/GmProgressHUD.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Matches/Tactical/TacticalBuyMoralePop.h"
#include "Scenes/Matches/Tactical/TacticalSecondMapBlock.h"
#include "Scenes/Matches/Tactical/TacticalSecondMatchLayer.h"
#include "engine/ui/widgets.h"

namespace {

constexpr size_t kLongWay = 6;
constexpr int kWaitingSign = 100;

void sayCampaign(const char* key) { CommonTip::show(texts::tacticalAdvance(key)); }

}  // namespace

void TacticalSecondMatchLayer::blockCallback(Widget* box) { touched(*as<TacticalSecondMapBlock>(box)); }

// Entry for touches, and also for heroStopMoveCallback() when the hero has stopped before his
// target. All checks run again then, since moves or morale may have run out.
void TacticalSecondMatchLayer::touched(TacticalSecondMapBlock& box) {
  if (!knows_) return requestMap();
  TacticalMapBlockVo& block = box.block();
  if (block.getId() == heroBlock_) return;
  // Road can be walked without moves left; accepted() does not take over new counters for it
  // either.
  if (info_->getMoveNum() == 0 && !TacticalRoads::isRoad(block))
    return void(
        CsCommonPop::show("", texts::tacticalAdvance("gou_move"), {this, &TacticalSecondMatchLayer::buyMoveNum}));
  if (info_->getCurMorale() <= 0 && info_->getAutoAdd() == 0)
    return void(TacticalBuyMoralePop::show({this, &TacticalSecondMatchLayer::buyMorale}));
  // The returns above leave the old target in place. From here on the touched block is the target,
  // even if it is still hidden.
  target_ = block.getId();
  switch (box.view()) {
    case TacticalSecondMapBlock::kHidden:
      return sayCampaign("unlocked_map");
    case TacticalSecondMapBlock::kFogged:
      if (block.getBlockType() == kPrize) return previewPrize(target_);
      return showEvent(block, {.far = true, .afar = true});
    case TacticalSecondMapBlock::kOpen:
      return open(block);
  }
}

void TacticalSecondMatchLayer::open(TacticalMapBlockVo& block) {
  const bool near = roads_->isNear(target_, heroBlock_);
  // A target beside the hero needs no search, and findWay() would return an empty way for an event
  // there.
  path_ = near ? std::vector{target_} : roads_->findWay(heroBlock_, target_);
  const int type = block.getBlockType();
  if (type == kState && near) return confirmState(block);
  // A distant state or prize is not shown first: the hero walks up to it, and it comes up again
  // when he stops. A prize beside him is acted on at once, as the path is then the prize itself.
  if (TacticalRoads::isRoad(block) || type == kState || type == kPrize) return walkToRoad();
  showEvent(block, {.can = !path_.empty(), .far = !near});
}

void TacticalSecondMatchLayer::walkToRoad() {
  if (path_.empty()) return sayCampaign("findWayFail");
  choose(0);
}

// Acts on the last block of the path: the target itself, or the road before it.
void TacticalSecondMatchLayer::choose(int option) {
  // With the hero on 50 and a boss on 53, the path is {51, 52}. Its last block is road, so only
  // the walk is requested. When he stops on 52, the event opens again with the path {53}, and now
  // the match starts.
  TacticalMapBlockVo* block = path_.empty() ? nullptr : blocks_.at(path_.back());
  if (!block) return;
  const int type = block->getBlockType();
  // A beaten opponent has no morale left; its block is sent as an ordinary event, not as a match.
  const bool fights = (type == kOpponent || type == kBoss) && block->getRobotMorale() != 0;
  if (type == kTactics) info_->setLastOrderId(option);
  if (fights || type == kFortress || type == kStronghold) return startMatch(block->getId());
  const bool road = TacticalRoads::isRoad(*block);
  // Only a walk that was really sent raises the cover; otherwise no response would come to take it
  // away.
  if (sendEvent(*block, option, road) && road) awaitWalk(true);
}

// Blocks touches until the response has come. A tactic is chosen on a screen of its own; the user can be back on the
// map before the response.
void TacticalSecondMatchLayer::awaitWalk(bool waits) {
  awaitsWalk_ = waits;
  waits ? cover_->show() : cover_->hide();
  // The old sign and timer go first, so a repeated call, as from onEnter(), does not leave two of
  // them.
  removeByTag(kWaitingSign);
  unschedule(&TacticalSecondMatchLayer::showWaiting);
  if (waits) scheduleOnce(&TacticalSecondMatchLayer::showWaiting, 1);
}

// Shown only if the response is late, since the sign would flash at each step otherwise.
void TacticalSecondMatchLayer::showWaiting() { add(make<GmProgressHUD>("Loading"), Vec{}, kWaitingSign, kWaitingSign); }

void TacticalSecondMatchLayer::accepted(TacticalMapBlockVo& block, const TacticalMatchInfoVo& now) {
  static constexpr FieldOf<TacticalMatchInfoVo> kNow[] = {FIELDS(TacticalMatchInfoVo, CurMorale, MaxMorale, MoveNum)};
  awaitWalk(false);
  if (!TacticalRoads::isRoad(block)) copy(*info_, now, kNow);
  showMoves();
}

void TacticalSecondMatchLayer::refused() {
  awaitWalk(false);
  // With the target back on the hero's own block, no event is left to open.
  target_ = heroBlock_;
}

// ---- matches

void TacticalSecondMatchLayer::played(TacticalMapBlockVo& block, const TacticalResult& result) {
  info_->setMoveNum(result.curMove);
  if (block.getBlockType() == kFortress || block.getBlockType() == kStronghold) info_->setChallengePoint(block.getId());
  // Comes before the checks below, which read the new morale and holder, and before the block is
  // drawn again.
  takeHolder(result, block);
  TacticalStrongholdVo* holder = strongholds_.at(block.getId());
  // A stronghold without morale is finished: the block gets its end sign, and initChallengeTag()
  // hides the mark.
  if (holder && block.getBlockType() == kStronghold && block.getRobotMorale() <= 0) holder->setChallengeStatus(1);
  target_ = block.getId();
  // The path is the block itself, so a walk from here takes the hero onto it.
  path_ = {target_};
  updateBlockView(target_);
  initChallengeTag();
  showMoves();
}

void TacticalSecondMatchLayer::takeHolder(const TacticalResult& result, TacticalMapBlockVo& block) {
  // Without a valid point id the result carries no stronghold, and the known holder and morale
  // stay.
  if (result.stronghold->getPointId() <= 0) return;
  block.setRobotMorale(result.stronghold->getMorale());
  strongholds_.set(result.stronghold->getPointId(), result.stronghold);
}

// Another club may have taken the stronghold in the meantime.
void TacticalSecondMatchLayer::notPlayed(TacticalMapBlockVo& block, const TacticalPveModel& model) {
  if (model.getCode() == TacticalPveModel::kOtherHolder && model.tacticalResult) {
    takeHolder(*model.tacticalResult, block);
    updateBlockView(block.getId());
  }
  target_ = heroBlock_;
}

// ---- purchases

void TacticalSecondMatchLayer::bought() {
  TacticalMap::bought();
  showMoves();
}

void TacticalSecondMatchLayer::buyMoveNum() {
  // Nothing is left to buy, so the user gets a tip and no request is sent.
  if (info_->getBuyMoveNum() <= 0) return sayCampaign("move_numTip");
  request_.ask(this, &TacticalSecondMatchLayer::onBuyMoveNumCb, &TacticalAdvanceModle::buyMoveNum);
}

void TacticalSecondMatchLayer::onBuyMoveNumCb(TacticalAdvanceModle& model) {
  static constexpr FieldOf<TacticalMatchInfoVo> kBought[] = {FIELDS(TacticalMatchInfoVo, BuyMoveNum, MoveNum)};
  // Takes over just the two counters that the purchase changes; the rest of the state stays.
  copy(*info_, *model.matchInfoVo, kBought);
  showMoves();
}

// ---- the walk

void TacticalSecondMatchLayer::walk() {
  if (path_.empty()) return sayCampaign("findWayFail");
  reveal();
  // Stays up for the whole walk, until heroStopMoveCallback() hides it. onEnter() relies on this
  // to recognise a walk.
  cover_->show();
  // Marks only road; an event at the end of the path keeps its normal tile.
  for (const int id : path_)
    if (const TacticalMapBlockVo& block = *blocks_.at(id); TacticalRoads::isRoad(block)) boxes_.at(id)->showHight(true);
  // A long way is shown at a smaller scale, which heroStopMoveCallback() sets back to 0.7.
  if (path_.size() >= kLongWay) {
    scaleMap(0.5f);
    scrollToHero();
  }
  nextStep();
}

void TacticalSecondMatchLayer::reveal() {
  // The exchange sets the flag and returns its old value, so the pictures are loaded on the first
  // walk only.
  if (std::exchange(revealed_, true)) return;
  const std::pair<const char*, const char*> grounds[] = {{"bg3", "tactical_bgShowLeft1.jpg"},
                                                         {"bg4", "tactical_bgShowLeft2.jpg"},
                                                         {"bg1", "tactical_bgShowRight1.jpg"},
                                                         {"bg2", "tactical_bgShowRight2.jpg"}};
  for (const auto& [name, picture] : grounds) layer().get<ImageView>(name)->load(picture);
  root_->get("openLight")->setVisible(true);
}

void TacticalSecondMatchLayer::nextStep() {
  // Needs a path that is not empty. heroBlock_ changes at the start of the step, so during the run
  // it names the block ahead.
  heroBlock_ = path_.front();
  path_.erase(path_.begin());
  runHero(TacticalRoads::placeOf(*blocks_.at(heroBlock_)), {this, &TacticalSecondMatchLayer::heroMoveEndBack});
}

void TacticalSecondMatchLayer::heroMoveEndBack() {
  boxes_.at(heroBlock_)->showHight(false);
  if (!path_.empty()) {
    scrollToHero(0.5f);
    return nextStep();
  }
  stopHero();
  scheduleOnce(&TacticalSecondMatchLayer::heroStopMoveCallback, 0.2f);
}

// The hero sees further from here. If he came to reach an event beside this block, that event opens now.
void TacticalSecondMatchLayer::heroStopMoveCallback() {
  cover_->hide();
  TacticalMapBlockVo& here = *blocks_.at(heroBlock_);
  // On the target itself the event is over, and its block turns into open road. If he stopped
  // before the target, that block keeps its type.
  if (heroBlock_ == target_) {
    here.setBlockType(TacticalRoads::kRoad);
    here.setIsWalk(true);
    updateBlockView(heroBlock_);
  }
  // Opens the same two steps that seenFrom() gives after a reload. Blocks that are already open
  // are skipped and not drawn again.
  for (const int id : roads_->within(heroBlock_, 2)) {
    TacticalMapBlockVo* block = blocks_.at(id);
    if (!block || block->getIsWalk()) continue;
    block->setIsWalk(true);
    updateBlockView(id);
  }
  scaleMap(0.7f);
  scrollToHero();
  // Has to follow the loop above: the target may have been under fog until now, and touched()
  // should find it open.
  if (heroBlock_ != target_ && boxes_.has(target_)) touched(*boxes_.at(target_));
}
