/*
 * Shows the club's lineup and, if the club is in a team, a second tab with the order of the team.
 * init() adds the tabs before it jumps to the lineup, so that jumpByTag() can light them. Pages
 * are created when first chosen and kept for later.
 */
#include "Scenes/Countries/Stars/StarsLineupLayer.h"

#include "Control/Doors.h"
#include "Scenes/Countries/Stars/StarsSortLayer.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

SquadViewKind starsLineup(bool titled) {
  // Works on a copy, so the changes below do not reach other users of kCupLineup.
  SquadViewKind kind = kCupLineup;
  kind.framed = false;
  kind.titled = titled;
  kind.kitsDepth = 140;
  kind.plate = {.picture = "cp_club.png", .fontSize = 16, .label = Vec{55.5f, 26.5f}};
  return kind;
}

// The number decides about the team tab; StarsLayer passes whether the club's team status is Open.
const Door starsLineupDoor{"StarsLineupLayer", [](int withTeam) { return make<StarsLineupLayer>(withTeam != 0); }};

}  // namespace

StarsLineupPage::StarsLineupPage(bool titled)
    : CupLineupView(&StarsLineupModel::lineupManage, &StarsLineupModel::lineupSync, starsLineup(titled)) {}

bool StarsLineupLayer::init() {
  add(make<Sprite>("rl_bkg.jpg"), size().middle(), -2);
  addBackBar(*this);
  if (withTeam_) {
    addTab(Lineup, "st_btn4", 160);
    addTab(Team, "cseu_pre_btn16", 480);
  }
  jumpByTag(Lineup);
  return true;
}

void StarsLineupLayer::addTab(Tab tab, const char* pictures, float x) {
  constexpr int kOverPage = 1;  // z above the pitch, which reaches the tabs in a low window
  auto* button = add(GmControl::createButton(formatted("%s_1t.png", pictures), formatted("%s_2t.png", pictures),
                                             {this, &StarsLineupLayer::panelCallback}),
                     Vec{}, kOverPage, tab);
  button->setPosition(x, LayoutHelp::getInstance()->getMidLayoutTop() - button->height() / 2);
  button->setName(tab == Lineup ? "lineup" : "team");
  tabs_[tab - 1] = button;
}

void StarsLineupLayer::jumpByTag(int tag) {
  // Ignores a tap on the current tab and any tag without a page. Without a team, the lineup is the
  // only valid one.
  if (tag == current_ || tag < Lineup || tag > (withTeam_ ? Team : Lineup)) return;
  // The page leaves the screen, but pages_ still holds a reference, so it can be added again as it
  // was.
  if (current_) pages_[current_ - 1]->remove();
  for (ControlButton* tab : tabs_) {
    // Without a team no tabs were added, and the entries are null.
    if (!tab) continue;
    tab->setEnabled(tab->tag() != tag);
    tab->setHighlighted(tab->tag() == tag);
  }
  current_ = tag;
  Ref<Layer>& page = pages_[tag - 1];
  // The lineup gets its own title only when there are no tabs above it.
  if (!page) page = tag == Lineup ? Ref<Layer>(make<StarsLineupPage>(!withTeam_)) : Ref<Layer>(make<StarsSortLayer>());
  add(page);
}
