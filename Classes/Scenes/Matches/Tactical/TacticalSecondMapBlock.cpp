/*
 * Draws a block of the second map from its current data, and skips drawing for blocks out of
 * sight. updateBlockView() removes the old nodes and builds the tile again; for an event that may
 * be seen it goes on to showEvent(), which picks the picture and adds a team icon, a title or a
 * value. Drawing also writes back: the value worked out for an opponent or holder is stored in the
 * block as its robot value. TacticalBlockField compares the places of its children with the
 * visible part of the scroll view.
 */
#include "Scenes/Matches/Tactical/TacticalSecondMapBlock.h"

#include "Scenes/Matches/Tactical/TacticalMap.h"
#include "Scenes/Matches/Tactical/TacticalRoads.h"
#include "Scenes/Matches/Tactical/TacticalValue.h"
#include "Util/Power/TacticalBuffs.h"
#include "Util/Team/HonourUserData.h"
#include "engine/draw/sprite.h"

TacticalSecondMapBlock::TacticalSecondMapBlock(const Ref<TacticalMapBlockVo>& block)
    : ImageView("tactical_box.png"), block_(block) {
  setName(formatted("block %d", block->getId()));
  setTag(block->getId());
  // Until the first updateBlockView() a block looks like open road without an event.
  addNode(make<Sprite>("tactical_gezi04.png"));
  tile_ = addNode(make<Sprite>("tactical_gezi02.png"));
}

TacticalSecondMapBlock::View TacticalSecondMapBlock::viewOf(const TacticalMapBlockVo& block) {
  // Walkable wins over fog. Otherwise bit 2 decides: a value of 3 shows the event through the fog,
  // a value of 1 hides it.
  return block.getIsWalk() ? kOpen : block.getEventVisible() & 2 ? kFogged : kHidden;
}

void TacticalSecondMapBlock::updateBlockView(const TacticalStrongholdVo* holder) {
  // Loops over a copy, because remove() changes the list of children.
  for (const Ref<Node>& child : std::vector(children())) child->remove();
  event_ = nullptr;
  const View view = viewOf(*block_);
  if (view == kOpen) addNode(make<Sprite>("tactical_gezi04.png"));
  tile_ = addNode(make<Sprite>(view == kOpen ? "tactical_gezi02.png" : "tactical_gezi03.png"));
  // event_ stays null for these blocks, so the methods that add to it must not be called for them.
  if (view == kHidden || TacticalRoads::isRoad(*block_)) return;
  event_ = addNode(make<Sprite>(), 0, 0, 10);
  event_->setPassesOpacity(true);
  showEvent(holder);
  constexpr int kFog = 51;
  if (view == kFogged) event_->setOpacity(kFog);
}

void TacticalSecondMapBlock::showHight(bool onPath) {
  // Switching off loads the picture of an open tile, not the fogged one, so this suits open blocks
  // only.
  if (tile_) tile_->load(onPath ? "tactical_gezi01.png" : "tactical_gezi02.png");
}

void TacticalSecondMapBlock::showEvent(const TacticalStrongholdVo* holder) {
  using Map = TacticalMap;
  const int type = block_->getBlockType();
  const bool fights = type == Map::kOpponent || type == Map::kBoss,
             held = type == Map::kFortress || type == Map::kStronghold;
  const auto picture = [&](int of) {
    event_->setPictureAndSize(Ref(Sprite(formatted("tactical_eventType%d.png", of)).picture()));
  };
  // An opponent without morale is beaten: the block shows a buff instead, and no value is worked
  // out.
  if (fights && block_->getRobotMorale() == 0) {
    event_->setPictureAndSize(Ref(Sprite("tactical_eventBuff2.png").picture()));
    return showTitle("event_title2.png");
  }
  // A fortress has no picture of its own here and borrows that of the boss.
  picture(type == Map::kFortress ? int(Map::kBoss) : type);
  if (fights) {
    const int team = HonourUserData::getInstance()->getTeamValue();
    if (type == Map::kBoss) {
      TacticalRobotVo robot;
      TactialAdvanceData::getInstance()->getRobotInfoById(block_->getRobotId(), robot);
      showTeam(robot.getTeamIcon());
    }
    const long long value =
        tactical::getRobotValue(block_->getRobotId(), block_->getRobotParam(), team, block_->robotPlayers);
    showValue(value, type == Map::kBoss ? -50 : -30);
  } else if (type == Map::kFortress) {
    if (!holder) return showTitle("tactical_eventTitle.png");
    showTeam(holder->getTeamIcon());
    showValue(holder->getWorth(), -50);
  } else {
    showTitle(type == Map::kPrize ? "tactical_eventTitle.png" : formatted("event_title%d.png", type));
  }
  if (!held || !holder) return;
  // showValue() has done this for a fortress already. A stronghold shows no number, but its block
  // still needs the worth.
  block_->setRobotValue(holder->getWorth());
  if (holder->getChallengeStatus() == 1)
    event_->add(make<Sprite>("ta_boss_end.png"), event_->size().middle() + Vec{30, 30});
}

void TacticalSecondMapBlock::showTeam(int icon) {
  event_->add(make<Sprite>(formatted("%d.png", icon)), event_->size().middle() + Vec{0, 12})->setScale(0.5f);
}

void TacticalSecondMapBlock::showTitle(const std::string& picture, float y) {
  event_->add(make<Sprite>(picture), event_->size().middle() + Vec{0, y});
}

void TacticalSecondMapBlock::showValue(long long value, float y) {
  block_->setRobotValue(value);
  showTitle("tactical_eventTitle.png", y);
  event_->add(make<TacticalValue>(value), event_->size().middle() + Vec{0, y})->setPassesOpacity(true);
}

// ---- the field

Rect TacticalBlockField::seen() const {
  // Both corners go through world coordinates, so scrolling and the scale of the map are taken
  // into account.
  const Vec low = toOwn(view_.toWorld(Vec{})), high = toOwn(view_.toWorld(Vec{view_.width(), view_.height()}));
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

bool TacticalBlockField::reaches(const Node& child) const {
  constexpr float kAround = 80;  // covers a block with its title and value
  const Vec place = child.position();
  return seen().intersects({place.x - kAround, place.y - kAround, 2 * kAround, 2 * kAround});
}

void TacticalBlockField::visit(Canvas& canvas) {
  constexpr float kAround = 80;
  // Taken once for all children, while reaches() works it out anew at each call. The margin is the
  // same in both.
  const Rect view = seen();
  for (const Ref<Node>& block : children()) {
    const Vec place = block->position();
    if (view.intersects({place.x - kAround, place.y - kAround, 2 * kAround, 2 * kAround})) block->visit(canvas);
  }
}
