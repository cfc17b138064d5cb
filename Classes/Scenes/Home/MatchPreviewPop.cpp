/*
 * Shows two teams side by side before a match: icons, names, formations, a comparison of three
 * strengths and the players on a small pitch. The static show creates the pop, stores its two
 * kinds, fills it and puts it over the given parent or the running stage. setConfigData spreads
 * the data over the widgets of the layout, using compare for the strengths and placeTeam for the
 * pitch. Both teams share one table of places, which is mirrored for the visitors.
 */
#include "Scenes/Home/MatchPreviewPop.h"

#include "Base/StringHelp.h"
#include "Data/MatchShowRecords.h"
#include "Scenes/Home/MatchStage.h"
#include "Util/AuditUtil.h"

namespace {

// The ten outfield players of each formation on the home half; (0, 0) is the middle of the pitch.
constexpr int kPlayers = 10, kFormations = 12;
// Formation n is in row n - 1. A row lists the players line by line from the back, and each line
// by falling y; the first row has lines of 3, 2, 3 and 2. Each x is negative, which is what lets
// placeTeam mirror a team by changing the sign.
constexpr Vec kPlaces[kFormations][kPlayers] = {
    {{-153, 70},
     {-153, 0},
     {-153, -70},
     {-115, 35},
     {-115, -35},
     {-70, 70},
     {-70, 0},
     {-70, -70},
     {-25, 30},
     {-25, -30}},
    {{-140, 70}, {-140, 0}, {-140, -70}, {-75, 90}, {-95, 35}, {-95, -35}, {-75, -90}, {-30, 55}, {-18, 0}, {-30, -55}},
    {{-130, 100},
     {-140, 35},
     {-140, -35},
     {-130, -100},
     {-75, 55},
     {-90, 0},
     {-75, -55},
     {-30, 55},
     {-18, 0},
     {-30, -55}},
    {{-130, 100},
     {-140, 35},
     {-140, -35},
     {-130, -100},
     {-96, 0},
     {-56, 0},
     {-28, 100},
     {-18, 35},
     {-18, -35},
     {-28, -100}},
    {{-150, 60},
     {-150, 0},
     {-150, -60},
     {-80, 85},
     {-105, 30},
     {-105, -30},
     {-80, -85},
     {-55, 30},
     {-55, -30},
     {-18, 0}},
    {{-140, 90},
     {-150, 35},
     {-150, -35},
     {-140, -90},
     {-90, 55},
     {-105, 0},
     {-90, -55},
     {-55, 30},
     {-55, -30},
     {-18, 0}},
    {{-140, 90},
     {-150, 35},
     {-150, -35},
     {-140, -90},
     {-85, 55},
     {-105, 0},
     {-85, -55},
     {-65, 0},
     {-20, 30},
     {-20, -30}},
    {{-140, 90},
     {-150, 35},
     {-150, -35},
     {-140, -90},
     {-75, 90},
     {-85, 35},
     {-85, -35},
     {-75, -90},
     {-20, 30},
     {-20, -30}},
    {{-140, 90},
     {-150, 30},
     {-150, -30},
     {-140, -90},
     {-100, 35},
     {-100, -35},
     {-70, 70},
     {-60, 0},
     {-70, -70},
     {-18, 0}},
    {{-135, 90}, {-150, 45}, {-150, 0}, {-150, -45}, {-135, -90}, {-85, 50}, {-100, 0}, {-85, -50}, {-55, 0}, {-18, 0}},
    {{-135, 90},
     {-150, 45},
     {-150, 0},
     {-150, -45},
     {-135, -90},
     {-70, 65},
     {-80, 20},
     {-80, -20},
     {-70, -65},
     {-28, 0}},
    {{-135, 90},
     {-150, 45},
     {-150, 0},
     {-150, -45},
     {-135, -90},
     {-95, 35},
     {-95, -35},
     {-65, 0},
     {-25, 30},
     {-25, -30}}};

constexpr Color kWeaker{107, 122, 158};

// Moves the ten widgets tagged from firstTag on. A side of 1 keeps the home half and -1 mirrors x
// alone, so (-153, 70) becomes (153, 70) for the visitors.
void placeTeam(Widget& pitch, int formation, int firstTag, float side) {
  for (int i = 0; i < kPlayers; ++i) {
    Widget* player = pitch.get(firstTag + i);
    // An unknown formation, such as 0 or 13, hides the whole team. The next line depends on this,
    // as only a visible player may index the table.
    player->setVisible(formation >= 1 && formation <= kFormations);
    if (player->isVisible()) player->setPosition(kPlaces[formation - 1][i].x * side, kPlaces[formation - 1][i].y);
  }
}

void compare(Widget& line, int home, int visiting) {
  const int sum = home + visiting;
  // The home team's share, cut to a whole percent: 2 against 1 gives 66. When both are 0 the bar
  // is at 0 and nothing is divided by zero.
  line.get<LoadingBar>("pro")->setPercent(
      static_cast<float>(sum > 0 ? static_cast<int>(static_cast<float>(home) / static_cast<float>(sum) * 100) : 0));
  const auto show = [&](const char* name, int own, int other) {
    auto* number = line.get<TextView>(name);
    number->setText(own);
    // Each number is coloured against the other: the higher one red, the lower one kWeaker, and
    // both white when they are equal.
    number->setColor(own > other ? colors::red : own < other ? kWeaker : colors::white);
  };
  show("num1", home, visiting);
  show("num2", visiting, home);
}

}  // namespace

// Returns null when the pop can't be made. Without a parent it goes over the running stage.
MatchPreviewPop* MatchPreviewPop::show(const MatchPreViewVo& preview, const MatchInfoVo& match, int type, int popType,
                                       Node* parent) {
  const auto pop = make<MatchPreviewPop>();
  if (!pop) return nullptr;
  pop->setType(type);
  pop->setPopType(popType);
  // The type and the pop type must be set by now: setConfigData reads the pop type, and showStage
  // the type.
  pop->setConfigData(preview, match);
  return parent ? over(parent, pop, 1000) : over(stage::running(), pop);
}

bool MatchPreviewPop::init() {
  if (!setUp({.board = "", .priority = -130})) return false;
  panel_ = addLayout("matchPreviewPanel.json");
  auto* close = panel_->get<Button>("btn");
  close->load("close01_1t.png", "close01_1t.png", "close01_1t.png");
  close->onTap(static_cast<Pop*>(this), &Pop::close);
  return true;
}

// Needs the layout that init has loaded into panel_.
void MatchPreviewPop::setConfigData(const MatchPreViewVo& preview, const MatchInfoVo& match) {
  // Pop type 2 does without the title picture and the match name, so showStage isn't run for it
  // either.
  const bool titled = getPopType() != 2;
  panel_->get("title")->setVisible(titled);
  panel_->get("matchName")->setVisible(titled);
  if (titled) showStage(preview, match);
  // The number is the ending of the widget names: 1 fills icon1, name1 and form1 for the home
  // team, 2 the same for the visitors.
  const auto side = [&](int number, int club, const std::string& name, int formation) {
    panel_->get<ImageView>(format("icon%d", number))
        ->load(AuditUtil::getInstance()->getClubIcon(club, "icondefault.png"));
    panel_->get<TextView>(format("name%d", number))->setText(name);
    panel_->get<TextView>(format("form%d", number))->setText(StringHelp::get("main.xml", format("form_%d", formation)));
  };
  side(1, match.getHomeIcon(), match.getHomeName(), preview.getHomeFormatId());
  side(2, match.getVisitingIcon(), match.getVisitingName(), preview.getVisitingFormatId());
  compare(*panel_->get("fw"), preview.getHomeFw(), preview.getVisitingFw());
  compare(*panel_->get("mf"), preview.getHomeMf(), preview.getVisitingMf());
  compare(*panel_->get("df"), preview.getHomeDf(), preview.getVisitingDf());
  Widget& pitch = *panel_->get("qc");
  placeTeam(pitch, preview.getHomeFormatId(), 1, 1);
  // The home team has tags 1 to 10 and the visitors 11 to 20, so the ranges must not overlap if
  // the number of players changes.
  placeTeam(pitch, preview.getVisitingFormatId(), 11, -1);
}

void MatchPreviewPop::showStage(const MatchPreViewVo& preview, const MatchInfoVo& match) {
  using matchStage::For;
  panel_->get<ImageView>("title")->load(format("match_title_%d.png", match.getMatchType()));
  // The name begins with the season, followed by the text for the kind of preview; type 0 picks
  // Preview and any other type CompetitionPreview.
  std::string name =
      matchStage::season(match) + matchStage::text(match, getType() == 0 ? For::Preview : For::CompetitionPreview);
  if (preview.getTopMatchStatus() == 1)
    name += format("(%d:%d)", preview.getTopHomeScore(), preview.getTopVisitingScore());
  panel_->get<TextView>("matchName")->setText(name);
}
