/*
 * Draws one moment of a match at a time under picture_: an action with two heads and a moving
 * ball, the announcement of an attack, or the final result. Each of the three public calls empties
 * picture_ before it builds, so nothing is left over from the moment before. Players and names are
 * read from the two sides, which are held by reference and have to outlive this node.
 */
#include "Scenes/Show/MatchTVShow.h"

#include <cmath>

#include "Base/StringHelp.h"
#include "Data/MatchLogInfo.h"
#include "Scenes/Common/CardSmallItem.h"
#include "Util/UserData.h"
#include "engine/scene/actions.h"

namespace {

constexpr Color kHome{90, 245, 222}, kAway{255, 138, 120}, kGoal{255, 208, 97};
constexpr float kSide = 200;  // of a head from the middle

}  // namespace

MatchTVShow::MatchTVShow(const MatchSide& home, const MatchSide& away)
    : home_(home), away_(away), picture_(add(make<Node>())) {}

const PlayerInstanceVo* MatchTVShow::playerOf(int playerId, bool home) const {
  for (auto [position, player] : (home ? home_ : away_).players)
    if (player.getPlayerId() == playerId) return &player;
  return nullptr;
}

// A null player leaves that side empty. Otherwise the card starts 200 outside its resting place
// and slides in, on the left from -400 to -200, while the name stands there from the start.
void MatchTVShow::addHead(const PlayerInstanceVo* player, bool left, bool home) {
  if (!player) return;
  auto item = make<ConfigCardItem>();
  item->playerVo = *player;
  auto card = make<CardSmallItem>();
  card->setConfigData(item);
  card->setPositionEnabled(true);
  card->setAnchor(0.5f, 0.5f);
  Node* head = picture_->add(card, left ? -kSide - 200 : kSide + 200, 14);
  head->run(act::exponentialOut(act::moveTo(0.35f, {left ? -kSide : kSide, 14})));
  auto* name = picture_->add(make<Label>(player->getName(), 20.0f, home ? kHome : kAway), left ? -kSide : kSide, -58);
  name->setAnchor(0.5f, 0.5f);
}

void MatchTVShow::say(const std::string& text, Color color, float size) {
  auto* word = picture_->add(make<Label>(text, size, color), 0, -44);
  word->setAnchor(0.5f, 0.5f);
  word->setBold(true);
  word->setOutline({58, 26, 6}, 3);
  word->setScale(0.2f);
  word->run(act::backOut(act::scaleTo(0.3f, 1)));
}

void MatchTVShow::show(const ActionVo& action, bool goal) {
  picture_->removeAll();
  const MatchLogVo* entry = UserData::getInstance()->matchLogDic.at(action.getActId());
  // The log entry holds places in the action's arguments, not player ids. A place outside the list
  // reads as 0: with two arguments, place 1 gives the second and place 2 gives 0.
  const auto argument = [&](int place) {
    return place >= 0 && place < static_cast<int>(action.args.size()) ? action.args[static_cast<size_t>(place)] : 0;
  };
  const bool home = action.getHome();
  const PlayerInstanceVo* attacker = playerOf(entry ? argument(entry->getAtkhead1()) : 0, home);
  const PlayerInstanceVo* defender = playerOf(entry ? argument(entry->getDefhead1()) : 0, !home);
  // Only the attacker has this second source, the action's own player. A defender who isn't found
  // leaves a gap.
  if (!attacker) attacker = playerOf(action.getActPlayerId(), home);
  // The home side is always on the left.
  addHead(home ? attacker : defender, true, true);
  addHead(home ? defender : attacker, false, false);

  auto* ball = picture_->add(make<Sprite>("qiu.png"), home ? -110 : 110, 20);
  if (ball->width() > 0) ball->setScale(44 / ball->width());
  // The ball starts on the attacker's side and crosses the middle: for the home side from -110 to
  // 60, or to 110 on a goal.
  const float way = goal ? 110.0f : 60.0f;
  ball->run(act::together({act::exponentialOut(act::moveTo(0.5f, {home ? way : -way, 34})), act::rotateBy(0.5f, 360)}));
  if (goal)
    say(StringHelp::get("match.xml", "tv_goal"), kGoal, 46);
  else if (entry && entry->getType() > 0)
    say(StringHelp::get("match.xml", format("tv_action%d", entry->getType())), colors::white, 30);
}

void MatchTVShow::showAttack(bool home) {
  picture_->removeAll();
  say(format(StringHelp::get("match.xml", "tv_attack"), (home ? home_ : away_).name), home ? kHome : kAway, 32);
}

void MatchTVShow::showResult(int home, int away) {
  picture_->removeAll();
  say(home == away ? StringHelp::get("match.xml", "tv_draw")
                   : format(StringHelp::get("match.xml", "tv_winner"), (home > away ? home_ : away_).name),
      kGoal, 34);
}
