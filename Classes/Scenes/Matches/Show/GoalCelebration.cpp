/*
 * Shows a goal as three nodes that slide in from the sides and then remove themselves: a card of
 * the scorer, a word picture and a ball with particles. A local helper adds each of them, mirrors
 * its path for the away side and runs the same timed sequence, so all three leave the screen
 * together and the caller has nothing to clean up.
 */
#include "Scenes/Matches/Show/GoalCelebration.h"

#include "Scenes/Common/Cards/CardItem.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kFly = 0.5f;

Ref<CardItem> cardOf(const PlayerInstanceVo& scorer, int icon) {
  auto item = make<ConfigCardItem>();
  item->playerVo = scorer;
  // Only the card's own copy of the scorer gets another club. Icons 1 to 12 go through AuditUtil,
  // others are used as they are.
  if (PlayerUtil::getIsVipPlayer(scorer.getPlayerId(), scorer.getBindPlayer()))
    item->playerVo.setClub(icon >= 1 && icon <= 12 ? AuditUtil::getClubIconId(icon) : icon);
  auto card = make<CardItem>();
  card->setConfigData(item);
  card->updateZonghe(scorer.getCommentBase());
  card->setAnchor(0.5f, 0.5f);
  card->setScale(0.8f);
  return card;
}

}  // namespace

void celebrateGoal(Node& screen, const PlayerInstanceVo& scorer, bool home, int icon) {
  const float width = screen.width(), middle = screen.height() / 2;
  // Positions are meant for the home side; for the other side they are mirrored.
  const auto fly = [&](const Ref<Node>& node, Vec from, Vec to) {
    // On a screen 640 wide, the card's target 124 becomes 516 and its start -150 becomes 790,
    // beyond the right edge.
    const auto sided = [&](Vec place) { return home ? place : Vec{width - place.x, place.y}; };
    Node* flying = screen.add(node, sided(from), 4);
    // 0.5 s of flight and 2 - 0.5 = 1.5 s of rest add up to kCelebration, which must therefore not
    // be shorter than kFly.
    flying->run(act::sequence(
        {act::exponentialOut(act::moveTo(kFly, sided(to))), act::delay(kCelebration - kFly), act::removeSelf()}));
    return flying;
  };
  fly(cardOf(scorer, icon), {-150, middle + 59}, {124, middle + 59})->setRotation(home ? -15 : 15);
  fly(make<Sprite>(home ? "goal.png" : "goalflip.png"), {width + 510, middle}, {385, middle});
  Node* ball = fly(make<Sprite>("qiu.png"), {width + 25, middle - 35}, {189, middle - 35});
  ball->add(make<Particles>("fire2.plist"), ball->size().middle(), -1);
}
