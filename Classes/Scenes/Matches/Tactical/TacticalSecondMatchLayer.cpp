/*
 * Sets up the second map, loads it and shows its state. The boxes are added row by row in
 * loadMapByTime(), while the state comes from the server in onGetMainInfoCb(); neither waits for
 * the other. loaded_ and knows_ tell which is there, and the one that finishes last calls
 * updateMap(), which draws the boxes and places the hero. heroBlock_, target_ and path_ are shared
 * with the code for the walk.
 */
#include "Scenes/Matches/Tactical/TacticalSecondMatchLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Matches/Tactical/TacticalSecondMapBlock.h"
#include "Util/Team/HonourUserData.h"
#include "engine/ui/scroll.h"

namespace {

// Block ids run from 41 to 41 + 255 = 296.
constexpr int kFirstBlock = 41, kBlocks = 256, kAcross = 16;
constexpr char kAtlas[] = "tactical-atlas.plist";

const Door secondMap{"TacticalSecondMatchLayer", [](int) { return make<TacticalSecondMatchLayer>(); }};

}  // namespace

bool TacticalSecondMatchLayer::init() {
  setUpMap({.layout = "TacticalMap2.json", .map = 2, .rule = 135});
  scroll().setDirection(ScrollView::Direction::Both);
  scaleMap(0.7f);
  // TacticalRoads reads the adjacency lists in its constructor, so blocks_ has to be filled by
  // now.
  roads_.emplace(blocks_);
  field_ = layer().add(make<TacticalBlockField>(scroll()), Vec{}, 5);
  mark_ = layer().add(make<ImageView>("ta_boss_start.png"), Vec{}, 1000);
  mark_->setVisible(false);
  putHero({420, 300});
  return true;
}

void TacticalSecondMatchLayer::onEnter() {
  pictures::addSheet(kAtlas);
  const bool played = comesFromMatch();  // the reward has to be chosen first, and loading the map would remove it
  TacticalMap::onEnter();
  // A response can still be pending when the user comes back from another screen. This puts the
  // cover and the timer of the sign in place again.
  if (awaitsWalk_) awaitWalk(true);
  observe("updateBlockView", &TacticalSecondMatchLayer::updateBlockView);
  // With all blocks loaded, the cover is up during a walk or while a response is pending. Either
  // one puts off the new request.
  const bool walks = loaded_ >= kBlocks && cover_->isUp();  // a redraw would keep the hero from arriving
  if (loaded_ < kBlocks) {
    cover_->show();
    schedule(&TacticalSecondMatchLayer::loadMapByTime);
  }
  if (knows_) {
    updateTime();
    scroll().scrollTo(getPosOffset(target_), 0);
  }
  if (loadedState_.isOld() && !walks && !played) requestMap();
}

void TacticalSecondMatchLayer::requestMap() {
  request_.ask(this, &TacticalSecondMatchLayer::onGetMainInfoCb, &TacticalAdvanceModle::getSecondMatchInfo);
}

void TacticalSecondMatchLayer::onExit() {
  pictures::removeSheet(kAtlas);
  TacticalMap::onExit();
}

void TacticalSecondMatchLayer::leftItemCb(Object*) {
  loadedState_.doubt();
  // Without knows_, the next entry does not scroll to the old target, and a touch asks for the map
  // instead of acting on old state.
  knows_ = false;
  LayerController::getInstance()->jumpToMainLayerByTag(tab::kMatches);
}

// ---- loading

// Adds a row of blocks each frame, from the lowest up, and scrolls along with them.
void TacticalSecondMatchLayer::loadMapByTime() {
  constexpr float kLast = kAcross - 1;
  // Vertical scrolling counts from the top, rows from the bottom: row 0 gives 100, row 15 gives 0.
  scroll().scrollTo(Vec{50, (kLast - static_cast<float>(loaded_ / kAcross)) / kLast * 100}, 0);
  for (const int end = loaded_ + kAcross; loaded_ < end; ++loaded_) {
    TacticalMapBlockVo* block = blocks_.at(loaded_ + kFirstBlock);
    // loaded_ also counts ids without a block, so it still reaches kBlocks and the loading ends.
    if (!block) continue;
    auto* box = field_->add(make<TacticalSecondMapBlock>(Ref(block)), TacticalRoads::placeOf(*block));
    box->onTap(this, &TacticalSecondMatchLayer::blockCallback);
    boxes_.set(block->getId(), Ref(box));
  }
  if (loaded_ < kBlocks) return;
  unschedule(&TacticalSecondMatchLayer::loadMapByTime);
  cover_->hide();
  if (knows_) updateMap();
}

void TacticalSecondMatchLayer::onGetMainInfoCb(TacticalAdvanceModle& model) {
  loadedState_.note();
  *info_ = *model.matchInfoVo;
  // Set before anything is drawn, since the values of opponents are worked out from the team
  // value.
  HonourUserData::getInstance()->setTeamValue(info_->getInitVal());
  strongholds_ = model.bossDic;
  // Reads the open route from info_, so info_ has to be copied first.
  takeBlocks(model);
  target_ = heroBlock_ = info_->getCurPointId();
  path_.clear();
  knows_ = true;
  showMoves();
  startTime();
  if (loaded_ >= kBlocks) updateMap();
}

void TacticalSecondMatchLayer::takeBlocks(const TacticalAdvanceModle& model) {
  static constexpr FieldOf<TacticalMapBlockVo> kLoadedFields[] = {
      FIELDS(TacticalMapBlockVo, BlockType, BuffNum, OptItem, RobotId, RobotMorale, SelectBuff)};
  const std::set<int> seen = roads_->seenFrom(info_->getOpenRoute());
  for (auto [id, block] : blocks_) {
    // Blocks that the response does not list become road. The visibility is looked up only after
    // the copy, because it depends on the final type.
    block.setBlockType(TacticalRoads::kRoad);
    if (const TacticalMapBlockVo* loaded = model.pointDic.at(id)) copy(block, *loaded, kLoadedFields);
    if (const TacticalEventVo* event = events_.at(block.getBlockType())) block.setEventVisible(event->getVisible());
    block.setIsWalk(seen.contains(static_cast<int>(id)));
  }
  for (auto [id, players] : model.pointRobotDic)
    if (TacticalMapBlockVo* block = blocks_.at(id)) block->robotPlayers = players;
}

void TacticalSecondMatchLayer::updateMap() {
  for (auto [id, box] : boxes_) updateBlock(box);
  if (const TacticalMapBlockVo* block = blocks_.at(heroBlock_)) putHero(TacticalRoads::placeOf(*block));
  initChallengeTag();
  scrollToHero();
}

std::string TacticalSecondMatchLayer::timeCaption() const {
  return texts::tacticalAdvance(info_->getShowStatus() == 1 ? "time_str4" : "time_str3");
}

// ---- what is shown

void TacticalSecondMatchLayer::scaleMap(float scale) {
  layer().setScale(scale);
  // The scroll area is scaled with the layer, so that its ends still match the edges of the map.
  scroll().setInnerSize({layer().width() * scale, layer().height() * scale});
}

Vec TacticalSecondMatchLayer::getPosOffset(int id) const {
  const TacticalMapBlockVo* block = blocks_.at(id);
  if (!block) return {};
  // Percentages for the scroll view. Number 18 is in column 1 and row 1: x = 1 / 15 * 100, about
  // 6.7, and y = 14 / 15 * 100, about 93.3.
  const int place = block->getBlockNo() - 1;
  constexpr float kLast = kAcross - 1;
  return {static_cast<float>(place % kAcross) / kLast * 100,
          (kLast - static_cast<float>(place / kAcross)) / kLast * 100};
}

void TacticalSecondMatchLayer::scrollToHero(float seconds) { scroll().scrollTo(getPosOffset(heroBlock_), seconds); }

void TacticalSecondMatchLayer::initChallengeTag() {
  const TacticalMapBlockVo* block = blocks_.at(info_->getChallengePoint());
  const TacticalStrongholdVo* holder = strongholds_.at(info_->getChallengePoint());
  // An unknown holder counts as still being fought; status 1 hides the mark.
  mark_->setVisible(block && (!holder || holder->getChallengeStatus() != 1));
  if (block) mark_->setPosition(TacticalRoads::placeOf(*block) + Vec{30, 30});
}

void TacticalSecondMatchLayer::showMoves() {
  root_->get<TextView>("moveNumLa")->setText(texts::tacticalAdvance("moveNumLa", info_->getMoveNum()));
}

void TacticalSecondMatchLayer::updateBlock(TacticalSecondMapBlock& box) {
  box.updateBlockView(strongholds_.at(box.block().getId()));
}

void TacticalSecondMatchLayer::updateBlockView(int block) {
  if (TacticalSecondMapBlock* box = boxes_.at(block)) updateBlock(*box);
}
