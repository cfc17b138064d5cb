/*
 * Copies four values of a team member into a friend record, builds the squad view from that record
 * and places two tactics icons on it. The load step asks the model for the lineup under the
 * member's uid, and the answer fills the pitch and changes the icons. The icons are made in init,
 * so an answer can only be shown after init has succeeded.
 */
#include "Scenes/Countries/Team/TeamMemberLineupLayer.h"

#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pitch/LineupView.h"

namespace {

constexpr SquadViewKind kMemberLineup{.ratings = SquadViewKind::Ratings::Board,
                                      .coach = SquadViewKind::Coach::Saved,
                                      .savesPresent = false,
                                      .plate = {.fontSize = 16}};

}  // namespace

TeamMemberLineupLayer::TeamMemberLineupLayer(const TeamMemberVo& member) : ClubSquadView(kMemberLineup) {
  member_.setUid(member.getUid());
  member_.setIcon(member.getTeamIcon());
  member_.setLevel(member.getLevel());
  member_.setTeamName(member.getTeamName());
}

bool TeamMemberLineupLayer::init() {
  if (!ClubSquadView::init()) return false;
  setParam(ConfigFriendData(member_));
  // In a low window the bench covers a part of the pitch, so the icons move up together with the ratings.
  const float y = pitch().position().y + std::max(70.0f, pitch().benchTop() + 92);
  const auto addTactics = [&](int tactics, float x) {
    auto* icon = add(make<Sprite>(formatted("tactics_icon_%d.png", tactics)), x, y);
    scaleToWidth(*icon, 48);
    return icon;
  };
  // Tactics 1 and 8 are just the first pictures; onLineViewCb loads those of the tactics in the
  // answer.
  attack_ = addTactics(1, 40);
  defence_ = addTactics(8, 96);
  return true;
}

void TeamMemberLineupLayer::load() {
  request_.ask(this, &TeamMemberLineupLayer::onLineViewCb, &TeamModel::memberLineupView, member_.getUid());
}

// The lineup's club is set to the member's icon before it is shown. Where no picture exists for a
// tactics number, the name comes back empty and the icon keeps its present picture.
void TeamMemberLineupLayer::onLineViewCb(TeamModel& model) {
  ShownLineup lineup = model.shown(SavedLineupModel::Kit::Plain);
  lineup.club = member_.getIcon();
  show(lineup);
  for (const auto& [icon, tactics] :
       {std::pair(attack_, model.getAtkTactics()), std::pair(defence_, model.getDefTactics())})
    if (const std::string picture = GmControl::getImageNameOrDefault(formatted("tactics_icon_%d.png", tactics), "");
        !picture.empty())
      icon->load(picture);
}
