/*
 * Shows three entries that lead to competitions and keeps their state up to date. init builds the
 * entries from a table and opens them by the player's level alone, so the page is usable before
 * the server answers. Each onEnter then asks for the current state, and onInfo fills in texts,
 * marks and the opening of the team entry. A tap is told apart by the tag of the picture.
 */
#include "Scenes/Countries/Team/GreenShadeLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Countries/Team/TeamLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

// An entry of the page. The positions of its widgets are relative to its middle.
struct GreenShadeEntry {
  const char* name;
  float depth;  // distance from the top of the window
  OpeningLevel level;
  Vec status;
  float anchor;
};
// The order must follow the Tag values, because tag - 1 is the index here. An anchor of 0 makes
// the status text start at its position, and 1 makes it end there. The championship's level 0
// leaves it open to everyone.
constexpr GreenShadeEntry kGreenShadeEntries[] = {{"fuzion", 225, Feature::Fuzion, {-309, 32}, 0},
                                                  {"championship", 470, 0, {306, -98}, 1},
                                                  {"team", 707, 65, {-309, -98}, 0}};

bool hasLevelFor(int tag) { return user().teamInfo.getLevel() >= kGreenShadeEntries[tag - 1].level; }

void showPulsing(Node& mark, bool shown) {
  // Stops a pulse left from an earlier answer, so that repeated answers don't run several at once.
  // The new pulse shrinks to 0.9 and grows back to 1, one second each way.
  mark.stopActions();
  mark.setVisible(shown);
  if (shown) mark.run(act::forEver(act::sequence({act::scaleTo(1, 0.9f), act::scaleTo(1, 1)})));
}

const Door greenShadeDoor{"GreenShadeLayer", [](int) { return make<GreenShadeLayer>(); }};

}  // namespace

bool GreenShadeLayer::init() {
  add(make<Sprite>("t_bg8.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  add(make<Sprite>("gs_title.png"), 320, height() - 70);
  for (const Tag tag : {Fuzion, Championship, Team}) addEntry(tag);
  return true;
}

void GreenShadeLayer::addEntry(Tag tag) {
  const GreenShadeEntry& kind = kGreenShadeEntries[tag - 1];
  Entry& made = entry(tag);
  // The tag is what btnCallback reads later to choose the screen.
  made.picture = add(make<ImageView>(), Vec{320, height() - kind.depth}, 0, tag);
  made.picture->setName(kind.name);
  made.picture->onTap(this, &GreenShadeLayer::btnCallback);
  made.badge = made.picture->add(make<ImageView>(formatted("gs_lvl%d.png", static_cast<int>(tag))));
  made.badge->setVisible(false);
  made.status = addText<TextView>(*made.picture, "", kind.status, {.color = {255, 127, 0}, .anchor = kind.anchor});
  made.mark = made.picture->add(make<ImageView>("gs_tip.png"), -76, -57);
  made.mark->setVisible(false);
  open(tag, hasLevelFor(tag));
}

// The picture and the touch state change together, so a closed entry both looks closed and ignores
// taps. At level 64 the team entry, which needs 65, loads gs_btn3_2t.png.
void GreenShadeLayer::open(Tag tag, bool opens) {
  entry(tag).picture->load(formatted("gs_btn%d_%dt.png", static_cast<int>(tag), opens ? 1 : 2));
  entry(tag).picture->setTouchable(opens);
}

void GreenShadeLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &GreenShadeLayer::onInfo, &PollingModel::greenShade);
}

void GreenShadeLayer::onInfo(PollingModel& model) {
  constexpr int kRuns = 1, kClosed = 1, kWaits = 2;
  entry(Fuzion).status->setText(model.getBigMatchTime());

  const bool runs = model.getKuafuMatchStatus() == kRuns;
  entry(Championship).status->setText(texts::team(runs ? "kufustatus1" : "kufustatus0"));
  // The mark needs both a running match and a pending status in TipUtil.
  showPulsing(*entry(Championship).mark, runs && TipUtil::getInstance()->getCrossServerStatus() > 0);

  const bool closed = model.getOpenCorpsStatus() == kClosed, hasLevel = hasLevelFor(Team);
  const Entry& team = entry(Team);
  // The server can close the team entry whatever the level is, so this replaces the choice init
  // made by level alone.
  open(Team, !closed && hasLevel);
  // Being closed takes precedence over a missing level, both for the badge's picture and for the
  // empty status.
  team.badge->load(closed ? "gs_lvl2.png" : "gs_lvl3.png");
  team.badge->setVisible(closed || !hasLevel);
  team.status->setText(closed ? "" : texts::team("teamtest"));
  showPulsing(*team.mark, !closed && model.getCorpsMatchStatus() == kWaits);
}

void GreenShadeLayer::btnCallback(Widget* picture) {
  if (picture->tag() == Fuzion) openScreen("CsFuzionMainLayer");
  if (picture->tag() == Championship) openScreen("CrossServerLayer");
  if (picture->tag() == Team) LayerController::getInstance()->pushSubLayer(make<TeamLayer>());
}
