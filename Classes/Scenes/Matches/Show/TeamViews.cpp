/*
 * Builds the pictures of a team for the match screens: the club's crest, the eleven on a pitch,
 * and a board above that pitch with name and crest. The board is added to the pitch view, so it
 * moves and goes away with it.
 */
#include "Scenes/Matches/Show/TeamViews.h"

#include <algorithm>

#include "Control/GmControl.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Matches/Show/ShownTeams.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/draw/label.h"

Ref<Sprite> crestOf(const ShownTeam& side, bool home, float width) {
  // Without an icon number the name stays empty and the side's default crest is chosen.
  const std::string icon = side.icon ? AuditUtil::getInstance()->getClubIcon(side.icon) : "";
  auto crest = make<Sprite>(GmControl::getImageNameOrDefault(icon, home ? "matchicon001.png" : "matchicon002.png"));
  scaleToWidth(*crest, width);
  return crest;
}

Ref<LineupView> pitchOf(const ShownTeam& side) {
  auto view = make<LineupView>();
  view->showPitchOnly();
  view->setDataWithArrayAndFormationId(side.players, side.formation);
  for (const Ref<Node>& child : view->children())
    if (auto* card = as<CardSmallItem>(child.get()))
      card->add(make<Sprite>("namepanel.png"), Vec{card->width() / 2, -16}, -1);
  return view;
}

void addNameBoard(LineupView& pitch, const ShownTeam& side, bool home) {
  auto* board = pitch.add(make<Sprite>(home ? "namebkg003.png" : "namebkg004.png"), 320, pitch.height() + 70);
  const Vec middle = board->size().middle();
  auto* name = board->add(make<Label>(side.name, 40.0f), middle.x, middle.y);
  name->setAnchor(0.5f, 0.5f);
  constexpr float kWidest = 270;  // a longer name would push the crest out of the window
  shrinkToWidth(*name, kWidest);
  // The crest moves out with the name: 200 wide puts it 200 from the middle, and from 270 on it
  // stays at 235. Home has it on the left, away on the right.
  const float beside = std::min(name->width(), kWidest) / 2 + 100;
  board->add(crestOf(side, home, 160), middle.x + (home ? -beside : beside), middle.y);
}
