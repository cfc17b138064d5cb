/*
 * Plays one clip at a time on a small screen and tells the owner when it is over. The play()
 * overloads fill the bones, then start() hides the idle picture and notes the clip number, by
 * which onMovement() decides what follows. A shot leads through playGoal() to the goal clip and
 * goal_, and the other clips lead to end_. stop() ends the show and draws the outcome from the
 * scores.
 */
#include "Scenes/Matches/Show/MatchTVShow.h"

#include <algorithm>

#include "Data/Competitions/MatchLogInfo.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Matches/Show/TeamViews.h"
#include "Util/Team/UserData.h"
#include "engine/draw/label.h"

namespace {

constexpr const char* kFile = "tvshow/tvshow.ExportJson";
// These numbers share clip_ with the animation numbers of the log and the Marker values 102 to
// 104, so they must stay distinct. 0 is kept for "nothing is playing".
constexpr int kGoal = 101, kShots[] = {8, 9, 11, 12, 13};  // numbers of the clips that end with a goal
constexpr Color kHome{90, 245, 222}, kAway{252, 72, 71};

Ref<Armature> freshClips() {
  Armature::removeFile(kFile);  // a newer version may have been downloaded
  Armature::addFile(kFile);
  return make<Armature>("tvshow");
}

}  // namespace

MatchTVShow::MatchTVShow(const ShownTeam& home, const ShownTeam& away)
    : home_(home), away_(away), clips_(add(freshClips())), idle_(add(make<Sprite>("tv_bg.png"))) {
  clips_->onMovement({this, &MatchTVShow::onMovement});
}

MatchTVShow::~MatchTVShow() { Armature::removeFile(kFile); }

const PlayerInstanceVo* MatchTVShow::playerOf(int playerId, bool home) const {
  for (auto [position, player] : (home ? home_ : away_).players)
    if (player.getPlayerId() == playerId) return &player;
  return nullptr;
}

void MatchTVShow::setHead(const char* name, const PlayerInstanceVo* player, bool large, bool attacks, bool home) {
  Bone* bone = clips_->bone(name);
  if (!bone) return;
  if (!player) return bone->setDisplay(make<Sprite>("tv_mask_head.png"));
  auto item = make<ConfigCardItem>();
  item->playerVo = *player;
  auto card = make<CardSmallItem>();
  card->setConfigData(item);
  card->setPositionEnabled(true);
  card->setAnchor(0.5f, 0.5f);
  auto head = make<Node>();
  head->setPassesOpacity(true);
  head->add(card);
  if (large) {
    head->add(make<Sprite>(attacks ? "tv_mask_atk.png" : "tv_mask_def.png"), 0, 70);
    head->add(make<Label>(player->getName(), 22.0f, home ? kHome : kAway), 0, -70)->setAnchor(0.5f, 0.5f);
  } else {
    card->setScale(1.3f);
  }
  bone->setDisplay(head);
}

// The test comes before any change, so a missing movement leaves the idle picture and clip_ as
// they were.
bool MatchTVShow::start(int clip, const std::string& movement) {
  if (!clips_->hasMovement(movement)) return false;
  clip_ = clip;
  idle_->setVisible(false);
  clips_->play(movement);
  return true;
}

bool MatchTVShow::play(const ActionVo& action) {
  const MatchLogVo* entry = user().matchLogDic.at(action.getActId());
  if (!entry || entry->getType() <= 0 || entry->getAnim() <= 0) return false;
  const bool home = action.getHome();
  // The log entry holds places in action.args, and the args there are player ids. A place of -1 or
  // past the end gives no player, and setHead() then shows the mask picture.
  const auto player = [&](int place, bool ofHome) {
    const bool named = place >= 0 && place < static_cast<int>(action.args.size());
    return named ? playerOf(action.args[static_cast<size_t>(place)], ofHome) : nullptr;
  };
  setHead("head1", player(entry->getAtkhead1(), home), true, true, home);
  setHead("head2", player(entry->getAtkhead2(), home), false, true, home);
  setHead("head3", player(entry->getDefhead1(), !home), true, false, !home);
  setHead("head4", player(entry->getDefhead2(), !home), false, false, !home);
  // The side that acts supplies the attackers and the other side the defenders. Animation 5 plays
  // "atkanim5" for the home team and "defanim5" for the away team.
  return start(entry->getAnim(), formatted(home ? "atkanim%d" : "defanim%d", entry->getAnim()));
}

bool MatchTVShow::play(Marker marker) {
  if (marker == Penalties) return start(marker, "point");
  const bool home = marker == HomeAttack;
  if (Bone* bone = clips_->bone("icon")) bone->setDisplay(crestOf(home ? home_ : away_, home, 100));
  return start(marker, home ? "atkstart" : "defstart");
}

void MatchTVShow::onMovement(const MovementEvent& event) {
  if (event.kind != MovementEvent::Complete || !clip_) return;
  // clip_ keeps the number of the shot until playGoal() replaces it, and end_ is not called for a
  // shot.
  if (std::ranges::find(kShots, clip_) != std::end(kShots)) return scheduleOnce(&MatchTVShow::playGoal, 0.1f);
  const bool isGoal = clip_ == kGoal;
  // The state is reset before end_, because the owner may start the next clip from that call, and
  // a later reset would wipe it out.
  clip_ = 0;
  idle_->setVisible(true);
  if (!isGoal) end_();
}

void MatchTVShow::playGoal() {
  start(kGoal, "goal");
  goal_();
}

void MatchTVShow::stop() {
  // Drops a goal clip that is still waiting for its 0.1 seconds. With clip_ at 0, a late Complete
  // event is ignored too.
  unscheduleAll();
  clip_ = 0;
  clips_->stop();
  clips_->setVisible(false);
  idle_->setVisible(true);
  const bool home = home_.score > away_.score, draw = home_.score == away_.score;
  const ShownTeam& winner = home ? home_ : away_;
  // After a win the two words stand further apart, at 56 and -50, to leave the middle free for the
  // winner's name.
  add(make<Sprite>("tv_word1.png"), 0, draw ? 36.0f : 56.0f);
  add(make<Sprite>(draw ? "tv_word3.png" : "tv_word2.png"), 0, draw ? -36.0f : -50.0f);
  if (draw) return;
  auto* name = add(make<Label>(winner.subName.empty() ? winner.name : winner.subName, 28.0f, home ? kHome : kAway));
  name->setAnchor(0.5f, 0.5f);
}
