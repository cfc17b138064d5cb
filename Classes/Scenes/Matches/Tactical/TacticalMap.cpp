/*
 * Runs the shared part of a campaign map, while virtual methods leave the rest to the derived
 * maps. showEvent() opens the pop or screen that fits a block, and the user's answer arrives in
 * choose(). sendEvent() sends an option to the server, and onHandled() gives the response to
 * accepted() before it goes on. Screens that cover the map are bridged by return_: it is set
 * beforehand, and onEnter() uses it to walk or to show what a match brought.
 */
#include "Scenes/Matches/Tactical/TacticalMap.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/ItemPopNode.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Matches/Tactical/TacticalAdjustStatusLayer.h"
#include "Scenes/Matches/Tactical/TacticalMatchPop.h"
#include "Scenes/Matches/Tactical/TacticalPveMatch.h"
#include "Scenes/Matches/Tactical/TacticalRentPop.h"
#include "Scenes/Matches/Tactical/TacticalStatisticsPop.h"
#include "Scenes/Matches/Tactical/TacticalSurePop.h"
#include "Scenes/Squads/TacticalLineup/TacticalLineupLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "engine/draw/armature.h"
#include "engine/ui/scroll.h"

namespace {

constexpr Vec kStand{0, 18};  // offset of the hero from the middle of his block
constexpr int kHeroZ = 10;
constexpr float kHeroScale = 0.8f;
const CountdownLine kTimeLine{.format = {texts::activity, "commontime"}, .middle = 0, .gap = 0};

}  // namespace

void TacticalMap::setUpMap(const Look& look) {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  add(make<Sprite>("tactical_bg.jpg"), size().middle(), -1);
  addButtons(look.rule);
  root_ = addLayout(look.layout, {width() / 2, layout.getMidLayoutTop()}, {0.5f, 1});
  scroll_ = root_->get<ScrollView>("ScrollView");
  layer_ = scroll_->get("layer");
  scroll_->setInnerSize(layer_->size());
  fillWindow();

  timer_ = root_->get("timeBg")->addNode(make<CommonTimer>(), 8, -15);
  timer_->setColor({255, 198, 0});
  timer_->setLabAnchorPoint({0, 0.5f});
  timer_->setTimeFontSize(14);
  root_->get("storeBtn")->onTap(this, &TacticalMap::openStore);
  root_->get("openLight")->setVisible(false);
  cover_ = add(make<TouchCover>());

  TactialAdvanceData& tables = *TactialAdvanceData::getInstance();
  tables.getAllBlockByMapId(blocks_, look.map);
  tables.getAllEventData(events_);
}

void TacticalMap::addButtons(int rule) {
  BottomPanel* bar = add(BottomPanel::createWithType(this), Vec{}, -1);
  bar->setPosition(width() / 2, LayoutHelp::getInstance()->getOffsetBottom() + 40);
  add(CommonRulePop::button(rule), Vec{560, barButtonY()}, 2);
  add(GmControl::createTextButton("zrgl", {this, &TacticalMap::openLineup}), Vec{320, barButtonY()}, 2);
}

// Makes the map reach down to the back bar, in windows of any height.
void TacticalMap::fillWindow() {
  // The top edge is worked out before the view is moved, so that it stays in place. A view at y
  // 100 with height 500 has its top at 600; if low is 40, the new height is 560.
  const float low = root_->toOwn({0, bottom()}).y, high = scroll_->position().y + scroll_->height();
  scroll_->setY(low);
  scroll_->setSize(scroll_->width(), high - low);
}

void TacticalMap::openLineup() { LayerController::getInstance()->pushSubLayer(make<TacticalLineupLayer>()); }
void TacticalMap::openStore() { openScreen("TacticalStoreLayer"); }

void TacticalMap::onEnter() {
  SubLayer::onEnter();
  // Cleared as it is read, so the follow-up runs once and a later return from another screen does
  // not repeat it.
  const Return next = std::exchange(return_, kNothing);
  if (next == kWalk) walk();
  if (next != kAfterMatch) return;
  if (injured_.empty() && booked_.empty()) return chooseReward();
  TacticalStatisticsPop::show(injured_, booked_, {this, &TacticalMap::chooseReward});
}

// ---- the hero

void TacticalMap::showHero(const char* name, Vec place) {
  const std::string file = formatted("footBallTrials/%s.ExportJson", name);
  Armature::removeFile(file);
  Armature::addFile(file);
  // Standing and running are separate figures, so the node is replaced, and the morale bar goes
  // with the old one.
  if (hero_) hero_->remove();
  hero_ = layer_->addNode(make<Armature>(name), place.x, place.y, kHeroZ);
  hero_->setName("hero");
  hero_->setScale(kHeroScale);
  hero_->play("Animation1", 1);
}

void TacticalMap::putHero(Vec block) {
  // Has to equal kBar in showMorale(), which finds the bar by this tag.
  constexpr int kBar = 20;
  // Makes the next runHero() change to the running figure again.
  runs_ = false;
  showHero("wolfball01", block + kStand);
  const Vec place{5, -hero_->height() / 2 - 10};
  hero_->add(make<Sprite>("ta_xuetiaoBg.png"), place);
  hero_->add(make<ProgressBar>(make<Sprite>("ta_xuetiao.png")), place, 0, kBar)->setAnchor(0.5f, 0.5f);
  showMorale();
}

// putHero() adds kStand, so it is taken off first; otherwise the hero would move up by 18 at each
// stop.
void TacticalMap::stopHero() { putHero(hero_->position() - kStand); }

void TacticalMap::runHero(Vec block, const Call<Node*>& then) {
  const Vec from = hero_->position();
  // Only the first step of a run changes the figure; further steps keep it, so its animation does
  // not restart at each block.
  if (!std::exchange(runs_, true)) showHero("wolfball02", from);
  // A negative x scale mirrors the hero when he goes left. kStand has no x part, so the block can
  // be compared with his position directly.
  hero_->setScale(block.x < from.x ? -kHeroScale : kHeroScale, kHeroScale);
  hero_->run(act::sequence({act::moveTo(0.5f, block + kStand), act::call(then)}));
}

void TacticalMap::showMorale() {
  constexpr int kBar = 20, kText = 1;
  auto* bar = hero_ ? hero_->child<ProgressBar>(kBar) : nullptr;
  // Only putHero() adds a bar. A running hero has none, and the next putHero() shows the morale
  // reached by then.
  if (!bar) return;
  const int most = info_->getMaxMorale();
  // 65 of 200 gives 32.5 percent; a maximum of 0 gives an empty bar instead of a division by zero.
  bar->setPercent(most > 0 ? static_cast<float>(info_->getCurMorale()) / static_cast<float>(most) * 100 : 0);
  bar->removeByTag(kText);
  auto* text = bar->add(make<Label>(Util::shortNumber(info_->getCurMorale()), 14.0f), bar->size().middle(), 0, kText);
  text->setAnchor(0.5f, 0.5f);
  text->setName("morale");
}

// ---- the time

void TacticalMap::startTime() {
  // Kept as an end time on the server's clock, so updateTime() can work out the rest afresh at any
  // moment. Call this when info_ has just arrived, because its countdown is taken to begin now.
  deadline_ = serverNow() + info_->getCountDown();
  updateTime();
}

void TacticalMap::updateTime() {
  auto* caption = root_->get("timeBg")->get<TextView>("timeLeft");
  // An empty caption leaves the present text in place.
  if (const std::string text = timeCaption(); !text.empty()) caption->setText(text);
  showCountdown(*caption, *timer_, std::max(0LL, deadline_ - serverNow()), kTimeLine);
}

// ---- events

void TacticalMap::showEvent(TacticalMapBlockVo& block, const Reach& reach) {
  const int type = block.getBlockType();
  // choose() gets only an option, so the block it belongs to is remembered here.
  eventBlock_ = Ref(&block);
  const PopCallback yes{this, &TacticalMap::choose, 0};
  const auto match = [&](int kind) {
    TacticalMatchPop* pop = Pop::overScreen(
        this,
        make<TacticalMatchPop>(Ref(&block), strongholds_, TacticalMatchPop::Kind(kind), reach.can, reach.far, yes));
    if (pop) pop->onChallenge({this, &TacticalMap::startMatch});
  };
  // kPlain, kState and kPrize have no case and open nothing here.
  switch (type) {
    case kOpponent:
    case kBoss:
      // An opponent whose morale is 0 is beaten, so the states to choose from replace the match.
      // Seen from afar, he gets the match pop whatever his morale.
      if (block.getRobotMorale() != 0 || reach.afar)
        match(TacticalMatchPop::kOpponent);
      else
        showStates(block, TacticalAdjustStatusLayer::kChoice, reach);
      break;
    case kTactics:
      showStates(block, TacticalAdjustStatusLayer::kTactics, reach);
      break;
    case kRent:
      Pop::overScreen(this, make<TacticalRentPop>(Call<int>(this, &TacticalMap::choose), block.getOptItem(),
                                                  block.getRentParam(), reach.can, reach.far));
      break;
    case kCheerleaders:
    case kInfirmary:
    case kAppeal:
      // The three types are 6, 7 and 8, so the pop gets 0, 1 or 2. They must stay consecutive in
      // Event.
      TacticalSurePop::show(type - kCheerleaders, reach.can, reach.far, yes);
      break;
    case kFortress:
      match(TacticalMatchPop::kFortress);
      break;
    case kStronghold:
      match(TacticalMatchPop::kStronghold);
      break;
    case kObstacle:
      if (!reach.afar) TacticalSurePop::show(TacticalSurePop::kObstacle, reach.can, reach.far, yes);
      break;
    case kRest:
      // The recovery comes from the event table, or is 0 if the table has no entry for a rest.
      TacticalSurePop::show(TacticalSurePop::kRest, reach.can, reach.far, yes,
                            events_.has(kRest) ? events_.at(kRest)->getRecovery() : 0);
      break;
  }
}

void TacticalMap::showStates(const TacticalMapBlockVo& block, int kind, const Reach& reach) {
  // Only tactics pass the last choice on. For kChoice it stays 0, which marks the first state.
  const auto states = make<TacticalAdjustStatusLayer>(TacticalAdjustStatusLayer::Offer{
      .buffs = block.getOptItem(),
      .kind = TacticalAdjustStatusLayer::Kind(kind),
      .last = kind == TacticalAdjustStatusLayer::kTactics ? info_->getLastOrderId() : 0,
      .can = reach.can,
      .far = reach.far,
      .chosen = {this, &TacticalMap::choose}});
  LayerController::getInstance()->pushSubLayer(states);
}

void TacticalMap::confirmState(TacticalMapBlockVo& block) {
  eventBlock_ = Ref(&block);
  // The item string is read as a single id here, not as a list, and is bound as the option for
  // choose().
  CsCommonPop::show(texts::tacticalAdvance("event_title5"), texts::tacticalAdvance("zhuangtai_tip2"),
                    {this, &TacticalMap::choose, toInt(block.getOptItem())});
}

void TacticalMap::previewPrize(int block) {
  request_.ask(this, &TacticalMap::onPreview, &TacticalAdvanceModle::viewEvent, block);
}

void TacticalMap::onPreview(TacticalAdvanceModle& model) {
  ItemPopNode::show(texts::activity("prizeContent"), model.awardDic, this);
}

bool TacticalMap::sendEvent(TacticalMapBlockVo& block, int option, bool quiet) {
  // If the request is not sent, sent_ keeps its block, so an answer still to come is matched with
  // the right one.
  if (!request_.send(this, &TacticalMap::onHandled, &TacticalAdvanceModle::handleEvent, block.getId(), option, !quiet))
    return false;
  sent_ = Ref(&block);
  return true;
}

void TacticalMap::onHandled(TacticalAdvanceModle& model) {
  if (CommonTip::showFailure(model)) return refused();
  // Held locally because accepted() or walk() may send the next event, which replaces sent_.
  const Ref<TacticalMapBlockVo> block = sent_;
  accepted(*block, *model.matchInfoVo);
  switch (block->getBlockType()) {
    case kState:
      // Set before the screen opens: the hero walks on when the user closes it and onEnter() runs.
      return_ = kWalk;
      showStates(*block, TacticalAdjustStatusLayer::kShown, {});
      break;
    case kPrize:
      gainAndShow(model.awardDic, {this, &TacticalMap::walk});
      break;
    // For these two, accepted() has to do all that follows; the hero is not moved from here.
    case kFortress:
    case kStronghold:
      break;
    default:
      walk();
  }
}

// ---- matches

void TacticalMap::startMatch(int block) {
  const Ref<TacticalMapBlockVo> record(blocks_.at(block));
  // A block without an entry in strongholds_ is played with an empty uid.
  const TacticalStrongholdVo* held = strongholds_.at(block);
  if (record && startTacticalPveMatch(this, block, 0, held ? held->getUid() : "", {this, &TacticalMap::onMatch}))
    attacked_ = record;
}

// Called before the match is played. The state is updated now; the user sees the other results when he returns to the
// map.
void TacticalMap::onMatch(TacticalPveModel& model) {
  const Ref<TacticalMapBlockVo> block = attacked_;
  // Leaves return_ unset, so no statistics or reward follow a match that was not played.
  if (model.getCode() != code::kSuccess || !model.tacticalResult) return notPlayed(*block, model);
  const TacticalResult& result = *model.tacticalResult;
  // Kept until onEnter() shows them after the match.
  injured_ = result.injured;
  booked_ = result.cards;
  info_->setCurMorale(result.curMorale);
  block->setRobotMorale(result.robotMorale);
  block->robotPlayers = result.robots;
  return_ = kAfterMatch;
  // By now info_ and the block hold the new morale, so the derived map can decide from them.
  played(*block, result);
  showMorale();
}

void TacticalMap::chooseReward() {
  // onMatch() has stored the opponent's remaining morale; above 0 he still stands, and there is no
  // reward yet.
  if (!attacked_ || attacked_->getRobotMorale() > 0) return;
  if (attacked_->getBlockType() != kOpponent && attacked_->getBlockType() != kBoss) return;
  // The user may have looked at another block before, but the coming choice belongs to the
  // attacked one.
  eventBlock_ = attacked_;
  showStates(*attacked_, TacticalAdjustStatusLayer::kChoice, {.can = true});
}

// ---- purchases

void TacticalMap::buyMorale(int autoAdd) {
  request_.ask(this, &TacticalMap::onBuyMoraleCb, &TacticalAdvanceModle::buyMorale, autoAdd);
}

void TacticalMap::onBuyMoraleCb(TacticalAdvanceModle& model) {
  // Only these four fields are taken over, so the rest of info_ keeps its values whatever the
  // response holds.
  static constexpr FieldOf<TacticalMatchInfoVo> kBought[] = {
      FIELDS(TacticalMatchInfoVo, CurMorale, BuyNum, MoveNum, AutoAdd)};
  copy(*info_, *model.matchInfoVo, kBought);
  bought();
}
