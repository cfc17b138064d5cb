/*
 * Fills the map of a story with the states of its stages. A call to show first selects one of two
 * layouts and then sets the button, title and connectors of each stage that has a node there. The
 * current stage is remembered and lit on the way, and later taps are compared with it. Node names
 * and picture names are built from the ids, so they have to match the layout.
 */
#include "Scenes/Matches/Glory/GloryStageMap.h"

#include "Scenes/Matches/Glory/GloryLooks.h"
#include "engine/draw/armature.h"

namespace {

// Heights of the titles at the bosses, which are larger than the other stages.
constexpr struct {
  int storyId, matchId;
  float cleared, ahead;
} kBossTitles[] = {{1, 10, -60, -58}, {1, 11, -61, -61}, {2, 8, -60, -58}, {2, 9, -85, -82}};

// Looks up the boss by story and match together, as match ids repeat between stories. Story 2,
// match 9 gives -85 when cleared and -82 before; a stage that is not listed gets -22 or -20.
float stageTitleY(int storyId, int matchId, bool cleared) {
  for (const auto& boss : kBossTitles)
    if (boss.storyId == storyId && boss.matchId == matchId) return cleared ? boss.cleared : boss.ahead;
  return cleared ? -22 : -20;
}

// Accepts null, because a stage may lack one of the connectors it is asked for.
void showConnector(const Node* connector, bool cleared) {
  if (auto* picture = connector ? connector->find<ImageView>("bg") : nullptr)
    picture->load(cleared ? "gl_line_2.png" : "gl_line_1.png");
}

}  // namespace

void GloryStageMap::showPart(Widget& part, bool shown) {
  part.setVisible(shown);
  part.setX(shown ? 0 : 700);
}

// An unknown story leaves the earlier map in place. If there was none, map_ is still null and show
// stops.
void GloryStageMap::chooseMap(int storyId) {
  constexpr int kLeague = 1, kEuro = 2;
  if (storyId != kLeague && storyId != kEuro) return;
  Widget *league = root_.get("node_normal"), *euro = root_.get("node_elite");
  showPart(*league, storyId == kLeague);
  showPart(*euro, storyId == kEuro);
  map_ = storyId == kLeague ? league : euro;
}

void GloryStageMap::show(int storyId, const Dictionary<GloryNewMatchVo>& stages) {
  constexpr int kIllustrations = 3;
  chooseMap(storyId);
  if (!map_) return;
  for (auto [matchId, stage] : stages)
    if (auto* node = map_->find<Widget>(formatted("level_%d", stage.getMatchId()))) showStage(*node, stage, storyId);
  for (int i = 1; i <= kIllustrations; ++i)
    if (auto* picture = map_->find<ImageView>(formatted("gl_illustration_%d", i)))
      picture->load(formatted(glory::hasRealArt() ? "gl_illustration%d_%d.png" : "default_gl%d_%d.png", storyId, i));
}

void GloryStageMap::showStage(Widget& node, const GloryNewMatchVo& stage, int storyId) {
  constexpr int kConnectorTags[] = {501, 502};
  // Whether a stage is cleared comes from the whole status, while the current stage is found by
  // the other status below.
  const bool cleared = stage.getWholeStatus() == GloryNewMatchVo::kCleared;
  Widget* button = node.get("btn");
  button->onTap(this, &GloryStageMap::onStage);
  // The tag is the stage's own id, not its match id, because onStage compares it with current_.
  button->setTag(stage.getId());
  // If no stage is current, the id from an earlier call remains.
  if (stage.getStatus() == GloryNewMatchVo::kCurrent) {
    current_ = stage.getId();
    light(*button);
  }
  if (auto* title = node.find<ImageView>("img_title"); title && stage.getType() == GloryNewMatchVo::kTitled) {
    title->load(cleared ? formatted("gl_title%d_%d.png", stage.getStoryId(), stage.getMatchId()) : "gl_icon_4.png");
    title->setY(stageTitleY(storyId, stage.getMatchId(), cleared));
  }
  // The tagged connectors are first set back to the uncleared picture. The lines to the previous
  // stages follow, so that their state wins where both mean the same node.
  for (const int tag : kConnectorTags) showConnector(node.child(tag), false);
  for (const int previous : {stage.getPreviousMatchId1(), stage.getPreviousMatchId2()})
    if (previous > 0) showConnector(node.find(formatted("line%d_%d", stage.getMatchId(), previous)), cleared);
}

// Puts the glow and the beam at the button. Any earlier glow is removed first, so there is one at
// most.
void GloryStageMap::light(const Widget& button) {
  putOutGlow();
  glow_ = map_->addNode(make<Particles>("treasure_eft.plist"), 0, 0, 100);
  const Vec anchor{button.anchor().x * button.width(), button.anchor().y * button.height()};
  // The button may have other parents than the glow, so both points are taken through world
  // coordinates into those of the map. Their difference is how far the glow has to move from its
  // place at (0, 0).
  const Vec place = map_->toOwn(button.toWorld(anchor)) - map_->toOwn(glow_->toWorld({}));
  glow_->setPosition(place.x, place.y - button.height() / 2 + 5);
  auto* beam = map_->get<ImageView>("light");
  beam->load("treasure_light.png");
  beam->setVisible(true);
  beam->setPosition(place.x, place.y + 30);
}

void GloryStageMap::putOutGlow() {
  // The pointer is cleared before the removal, so a second call does nothing.
  if (glow_) std::exchange(glow_, nullptr)->remove();
}

// Taps on stages other than the current one are ignored.
void GloryStageMap::onStage(Widget* button) {
  if (button->tag() == current_) onCurrentTapped();
}
