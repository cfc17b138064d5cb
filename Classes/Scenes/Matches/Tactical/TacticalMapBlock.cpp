/*
 * Draws one block of the map as a ground picture and, where an event is visible, an icon on top.
 * viewOf() decides the look from two records, the block's own and that of the block where the hero
 * stands. updateBlockView() keeps the result in view_ and rebuilds all children from it, so a
 * change to the shared record shows at the next call. hideIcon() and playShowAni() animate the
 * children that exist between two such redraws.
 */
#include "Scenes/Matches/Tactical/TacticalMapBlock.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Matches/Tactical/TacticalMap.h"
#include "Scenes/Matches/Tactical/TacticalValue.h"
#include "Util/Power/TacticalBuffs.h"
#include "Util/Team/HonourUserData.h"
#include "engine/scene/actions.h"

namespace {

constexpr char kFull[] = "tactical_gezi02.png";

}  // namespace

TacticalMapBlock::TacticalMapBlock(const Ref<TacticalMapBlockVo>& block)
    : ImageView("tactical_box.png"), block_(block) {
  setName(formatted("block %d", block->getId()));
  setTag(block->getId());
  // view_ still has its initial kAhead here, so the block has a ground before the hero's place is
  // known.
  showGround();
}

// Compares whole parts of the "#" list: with "12#13", id 12 is found but id 1 is not, which a
// plain text search would get wrong.
bool TacticalMapBlock::leadsTo(const TacticalMapBlockVo& from, int id) {
  return std::ranges::count(splitText(from.getRearPoint(), "#"), std::to_string(id)) > 0;
}

// Plain blocks are judged by the walk, the others by their distance. With the hero in layer 3, an
// event in layer 4 is kReachable if his block leads to it and kShown if not; layer 5 is kShown,
// and layer 6 is kAhead unless the lowest bit of its visibility is set.
TacticalMapBlock::View TacticalMapBlock::viewOf(const TacticalMapBlockVo& block, const TacticalMapBlockVo& hero) {
  const int ahead = block.getBlockLayer() - hero.getBlockLayer(), type = block.getBlockType();
  const bool next = leadsTo(hero, block.getId());
  if (type == TacticalMap::kPlain) {
    if (block.getIsWalk()) return kWalked;
    return ahead <= 0 ? kPassed : next ? kNext : kAhead;
  }
  if (type < TacticalMap::kOpponent) return kWalked;
  if (ahead == 1 && next) return kReachable;
  return ahead == 1 || ahead == 2 || (block.getEventVisible() & 1) ? kShown : kAhead;
}

void TacticalMapBlock::updateBlockView(const TacticalMapBlockVo& hero) {
  constexpr int kMostEvents = TacticalMap::kPrize;
  if (block_->getBlockType() > kMostEvents) return;  // such blocks only exist on the second map
  removeAll();
  // removeAll() has dropped the children, and playShowAni() and hideIcon() take null to mean that
  // there is nothing to animate.
  ground_ = icon_ = nullptr;
  view_ = viewOf(*block_, hero);
  const bool goal = block_->getBlockType() == TacticalMap::kPlain && block_->getId() == kGoal;
  if (!goal && block_->getBlockType() != TacticalMap::kPrize) showGround();
  if (view_ == kReachable || view_ == kShown) showEvent(block_->getBlockLayer() - hero.getBlockLayer());
}

void TacticalMapBlock::showGround() {
  // Indexed by view_ - 1, so the order must follow the View enum: kPassed, which is 2, takes
  // kFull.
  const char* const grounds[] = {"tactical_gezi01.png", kFull,
                                 "tactical_gezi04.png", "tactical_gezi03.png",
                                 "tactical_gezi03.png", "tactical_gezi04.png"};
  if (view_ == kWalked || view_ == kPassed) add(make<ImageView>("tactical_gezi04.png"), Vec{}, -1);
  ground_ = add(make<ImageView>(grounds[view_ - 1]));
}

void TacticalMapBlock::showEvent(int rowsAhead) {
  constexpr int kDim = 51;
  const int type = block_->getBlockType();
  const bool fights = type == TacticalMap::kOpponent || type == TacticalMap::kBoss;
  const bool beaten = fights && block_->getRobotMorale() == 0;
  icon_ =
      add(make<ImageView>(beaten ? "tactical_eventBuff2.png" : formatted("tactical_eventType%d.png", type)), Vec{}, 10);
  icon_->setPassesOpacity(true);
  icon_->setOpacity(view_ == kReachable ? 255 : kDim);
  if (type == TacticalMap::kPrize && rowsAhead == 1) {
    // The four turns add up to zero, so the endless loop does not drift.
    const auto turn = [](float degrees) { return act::rotateBy(0.2f, degrees); };
    icon_->run(act::forEver(act::sequence({turn(10), turn(-10), turn(-10), turn(10)})));
  }
  // A beaten opponent or a prize has the icon alone, without a value or title.
  if (beaten || type == TacticalMap::kPrize) return;
  if (type == TacticalMap::kBoss) {
    TacticalRobotVo team;
    TactialAdvanceData::getInstance()->getRobotInfoById(block_->getRobotId(), team);
    icon_->add(make<ImageView>(formatted("%d.png", team.getTeamIcon())), 0, 12)->setScale(0.5f);
    return showValue(-50);
  }
  if (type == TacticalMap::kOpponent && rowsAhead <= 2) return showValue(-30);
  icon_->add(make<ImageView>("tactical_eventTitle.png"), 0, -30);
  if (type == TacticalMap::kOpponent) return;  // the opponent's value is only shown from nearby
  const std::string title = texts::tacticalAdvance(formatted("event_title%d", type));
  // The black copy lies one unit lower and is added first, so it acts as the shadow of the
  // coloured title.
  icon_->add(make<TextView>(title, 18.0f, colors::black), 0, -31);
  icon_->add(make<TextView>(title, 18.0f, Color{255, 198, 0}), 0, -30);
}

// Also stores the value in the block's record, where the opponent's pop looks before computing it
// itself. It needs icon_, so showEvent() creates that first.
void TacticalMapBlock::showValue(float y) {
  const int team = HonourUserData::getInstance()->getTeamValue();
  block_->setRobotValue(
      tactical::getRobotValue(block_->getRobotId(), block_->getRobotParam(), team, block_->robotPlayers));
  icon_->add(make<ImageView>("tactical_eventTitle.png"), 0, y);
  auto* value = icon_->addNode(make<TacticalValue>(block_->getRobotValue()), 0, y);
  value->setPassesOpacity(true);
}

void TacticalMapBlock::hideIcon() {
  if (icon_) icon_->run(act::scaleBy(0.2f, 0));
}

// Fills the ground within half a second. The ground gets the full picture before the bar removes
// itself, so there is no gap between them. A redraw during that time would remove both.
void TacticalMapBlock::playShowAni() {
  if (!ground_) return;
  ground_->load("tactical_gezi04.png");
  auto* filling = addNode(make<ProgressBar>(make<Sprite>(kFull)));
  filling->setAnchor(0.5f, 0.5f);
  filling->setGrowth({0.5f, 1}, {0, 1});
  filling->run(
      act::sequence({act::progressTo(0.5f, 100), act::call(this, &TacticalMapBlock::filled), act::removeSelf()}));
}

void TacticalMapBlock::filled() { ground_->load(kFull); }
