/*
 * Runs a map on which the hero climbs from row to row by taking events. The server's answer is
 * merged into blocks_, whose records the boxes share, and the boxes and arrows are then redrawn
 * relative to stand_. A tap leads to a pop, a match or a sent event, depending on the view of the
 * box and the type of its block. accepted() moves stand_ to the taken block, and walk() then
 * starts a timed chain that ends in updateAllBlock(). The cover is up during that chain, which
 * also keeps onEnter() from loading the map again.
 */
#include "Scenes/Matches/Tactical/TacticalMatchLayer.h"

#include <algorithm>
#include <set>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Matches/Tactical/TacticalMapBlock.h"
#include "Util/Team/HonourUserData.h"
#include "engine/scene/actions.h"
#include "engine/ui/scroll.h"

namespace {

constexpr float kLowest = 283, kRow = 120, kHighest = 2323;

const Door firstMap{"TacticalMatchLayer", [](int) { return make<TacticalMatchLayer>(); }};

}  // namespace

// The map has rows of one, two or three blocks, centred.
Vec TacticalMatchLayer::placeOf(const TacticalMapBlockVo& block) {
  // Row 1 has one block, rows 2 to 16 have two or three in turn, and rows 17 and 18 have one,
  // which makes 40. Block 4 is seat 0 of row 3, so x is (0 - 3 + 1) * 68 = -136 and y is 283 + 2 *
  // 120 = 523. Numbers above 40 fall through to the top.
  constexpr int kRows = 18, kLastWide = 16;
  constexpr float kHalf = 68;
  int first = 1;
  for (int row = 1; row <= kRows; ++row) {
    const int size = row == 1 || row > kLastWide ? 1 : row % 2 ? 3 : 2, seat = block.getBlockNo() - first;
    if (seat < size)
      return {static_cast<float>(2 * seat - size + 1) * kHalf, kLowest + kRow * static_cast<float>(row - 1)};
    first += size;
  }
  return {0, kHighest};
}

bool TacticalMatchLayer::init() {
  setUpMap({.layout = "TacticalMap.json", .map = 1, .rule = 133});
  addBlocks();
  for (ImageView*& arrow : arrows_) {
    arrow = layer().add(make<ImageView>("tactical_arrow.png"), Vec{}, 10);
    arrow->setAnchor(0.5f, 0);
    arrow->setVisible(false);
  }
  // A starting place at the bottom, until the loaded route tells where the hero stands.
  putHero({0, kLowest});
  return true;
}

void TacticalMatchLayer::addBlocks() {
  for (auto [id, block] : blocks_) {
    auto* box = layer().add(make<TacticalMapBlock>(Ref(&block)), placeOf(block), 0);
    box->onTap(this, &TacticalMatchLayer::blockCallback);
    boxes_.set(id, Ref(box));
  }
}

void TacticalMatchLayer::onEnter() {
  TacticalMap::onEnter();
  if (stand_) {
    scrollToHero();
    updateTime();
  }
  const bool walks = cover_->isUp();  // a redraw would keep the hero from arriving
  if (loadedState_.isOld() && !walks)
    request_.ask(this, &TacticalMatchLayer::onGetMainInfoCb, &TacticalAdvanceModle::getMatchInfo);
}

void TacticalMatchLayer::onGetMainInfoCb(TacticalAdvanceModle& model) {
  loadedState_.note();
  *info_ = *model.matchInfoVo;
  // Must come before showBlocks(), because the boxes compute the opponents' values from the team's
  // value.
  HonourUserData::getInstance()->setTeamValue(info_->getInitVal());
  takeBlocks(model);
  showMorale();
  startTime();
  if (!stand_) return;
  putHero(placeOf(*stand_));
  showBlocks();
  // Comes after showBlocks(), since the arrows are placed by the views computed there.
  showArrows();
  scrollToHero();
}

// Merges the loaded state into the map's own records, field by field, so that fields outside the
// list, such as the layer, keep their values.
void TacticalMatchLayer::takeBlocks(const TacticalAdvanceModle& model) {
  static constexpr FieldOf<TacticalMapBlockVo> kLoadedFields[] = {
      FIELDS(TacticalMapBlockVo, BlockType, BuffNum, OptItem, RobotId, RobotMorale, SelectBuff)};
  std::set<int> walked;
  for (const std::string& part : splitText(info_->getRoute(), "#")) {
    walked.insert(toInt(part));
    // The last known block of the route wins: after "1#3#6" the hero stands on block 6.
    if (TacticalMapBlockVo* block = blocks_.at(toInt(part))) stand_ = Ref(block);
  }
  for (auto [id, loaded] : model.pointDic) {
    TacticalMapBlockVo* block = blocks_.at(id);
    if (!block) continue;
    copy(*block, loaded, kLoadedFields);
    // The type decides which event applies, so this must follow the copy.
    if (const TacticalEventVo* event = events_.at(block->getBlockType())) block->setEventVisible(event->getVisible());
    block->setIsWalk(walked.contains(static_cast<int>(id)));
    const bool fights = block->getBlockType() == kOpponent || block->getBlockType() == kBoss;
    // A block that still has its fighting type but no morale left is beaten with its reward not
    // yet taken. One such block is enough, and the flag stays set until accepted() clears it.
    rewardWaits_ = rewardWaits_ || (fights && block->getRobotMorale() < 1);
  }
  for (auto [id, players] : model.pointRobotDic)
    if (TacticalMapBlockVo* block = blocks_.at(id)) block->robotPlayers = players;
}

// ---- what is shown

void TacticalMatchLayer::showBlocks() {
  for (auto [id, box] : boxes_) box.updateBlockView(*stand_);
}

// Shows arrows above the events that the hero can take next.
void TacticalMatchLayer::showArrows() {
  size_t shown = 0;
  for (ImageView* arrow : arrows_) arrow->setVisible(false);
  for (auto [id, box] : boxes_) {
    if (box.view() != TacticalMapBlock::kReachable || shown == std::size(arrows_)) continue;
    ImageView& arrow = *arrows_[shown++];
    // A hidden arrow still runs its old loop, and a second one on top would add to its movement.
    // The three moves add up to zero, so the arrow stays above its block.
    arrow.stopActions();
    arrow.setPosition(box.position() + Vec{0, 15});
    arrow.setVisible(true);
    arrow.run(act::forEver(
        act::sequence({act::moveBy(0.2f, {0, 10}), act::moveBy(0.4f, {0, -20}), act::moveBy(0.2f, {0, 10})})));
  }
}

void TacticalMatchLayer::scrollToHero() {
  // The scroll runs from the top: the highest row gives 0, the lowest 100, and row 10 at y 1363
  // gives (2323 - 1363) / 2040 * 100, about 47.
  scroll().scrollTo((kHighest - placeOf(*stand_).y) / (kHighest - kLowest) * 100);
}

std::vector<TacticalMapBlock*> TacticalMatchLayer::sameRow(const TacticalMapBlockVo& block) const {
  std::vector<TacticalMapBlock*> row;
  for (auto [id, box] : boxes_)
    if (box.block().getBlockLayer() == block.getBlockLayer() && id != block.getId()) row.push_back(&box);
  return row;
}

// Changes the records only; the boxes keep their old look until showBlocks() runs.
void TacticalMatchLayer::clearRow(const TacticalMapBlockVo& block) {
  for (const TacticalMapBlock* beside : sameRow(block)) beside->block().setBlockType(kPlain);
}

// ---- touches

void TacticalMatchLayer::blockCallback(Widget* box) {
  const auto* touched = as<TacticalMapBlock>(box);
  TacticalMapBlockVo& block = touched->block();
  const int type = block.getBlockType();
  if (touched->view() == TacticalMapBlock::kReachable) {
    if (info_->getCurMorale() == 0)
      return void(CsCommonPop::show("", texts::tacticalAdvance("gou_shiqi", info_->getBuyNum()),
                                    {this, &TacticalMatchLayer::restoreMorale}));
    if (type == kState) return confirmState(block);
    if (type == kPrize) return void(sendEvent(block, 0));
    showEvent(block, {.can = true});
  } else if (touched->view() == TacticalMapBlock::kShown) {
    // While a reward waits, events further on can't be opened, but the reachable block that holds
    // it still can.
    if (rewardWaits_) return void(CommonTip::show(texts::tacticalAdvance("get_buffTip")));
    if (type == kPrize) return previewPrize(block.getId());
    showEvent(block, {.afar = true});
  }
}

void TacticalMatchLayer::choose(int option) {
  if (!eventBlock_) return;
  TacticalMapBlockVo& block = *eventBlock_;
  const int type = block.getBlockType();
  if (type == kTactics) info_->setLastOrderId(option);
  // A beaten opponent has no morale left, so choosing him again sends the event instead of
  // starting another match.
  if ((type == kOpponent || type == kBoss) && block.getRobotMorale() != 0)
    startMatch(block.getId());
  else
    sendEvent(block, option);
}

// The type is still that of the event here; updateAllBlock() makes the block plain after the walk.
// Setting stand_ gives walk() its destination.
void TacticalMatchLayer::accepted(TacticalMapBlockVo& block, const TacticalMatchInfoVo& now) {
  static constexpr FieldOf<TacticalMatchInfoVo> kNow[] = {FIELDS(TacticalMatchInfoVo, CurMorale, MaxMorale)};
  copy(*info_, now, kNow);
  if (block.getBlockType() == kOpponent || block.getBlockType() == kBoss) rewardWaits_ = false;
  stand_ = Ref(&block);
}

// Playing an opponent already costs the hero the other events in that row, even without a win.
// stand_ stays, so the opponent remains reachable for another match or for his reward.
void TacticalMatchLayer::played(TacticalMapBlockVo& block, const TacticalResult&) {
  if (block.getRobotMorale() < 1) rewardWaits_ = true;
  clearRow(block);
  showBlocks();
  showArrows();
}

void TacticalMatchLayer::restoreMorale() {
  if (info_->getBuyNum() < 1)
    CommonTip::show(texts::tacticalAdvance("gou_numTip"));
  else
    buyMorale(0);
}

// ---- the walk

void TacticalMatchLayer::walk() {
  // The new background and the light are switched on by the first walk only.
  if (!std::exchange(moved_, true)) {
    if (auto* ground = as<ImageView>(&layer())) ground->load("tactical_map02.jpg");
    root_->get("openLight")->setVisible(true);
  }
  // stand_ is already the destination, so these are the blocks beside the one he walks to.
  filling_ = sameRow(*stand_);
  for (TacticalMapBlock* beside : filling_) beside->hideIcon();
  for (ImageView* arrow : arrows_) arrow->setVisible(false);
  cover_->show();
  runHero(placeOf(*stand_), {this, &TacticalMatchLayer::heroMoveEndBack});
}

void TacticalMatchLayer::heroMoveEndBack() {
  stopHero();
  schedule(&TacticalMatchLayer::blockHideAni, 0.2f);
}

// Fills the blocks one after the other, then waits until the last one is filled.
void TacticalMatchLayer::blockHideAni() {
  if (!filling_.empty()) {
    filling_.front()->playShowAni();
    filling_.erase(filling_.begin());
    return;
  }
  unschedule(&TacticalMatchLayer::blockHideAni);
  scheduleOnce(&TacticalMatchLayer::updateAllBlock, 0.6f);
}

void TacticalMatchLayer::updateAllBlock() {
  // Both settings are needed: viewOf() looks at the walked flag of plain blocks only. The cover
  // goes last, when the new views are in place.
  stand_->setBlockType(kPlain);
  stand_->setIsWalk(true);
  clearRow(*stand_);
  showBlocks();
  showArrows();
  scrollToHero();
  cover_->hide();
}
