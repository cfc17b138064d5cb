/*
 * Runs the main page of the team league, which is either a registration page with the groups or a
 * page with the matches of one day. An answer to requestInfo replaces the season, the groups and
 * the matches, while an answer for a day changes just the matches and the day's own values. Both
 * end in pageLogic, which picks the page by the season's status, builds it if needed and fills it.
 * The widget pointers of a page may be used only while that page exists, and are set again when it
 * is rebuilt. From here the player goes on to the awards, the ranking, the group stage and the
 * knock-out.
 */
#include "Scenes/Countries/TeamMatch/TeamMatchLayer.h"

#include <algorithm>
#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Countries/TeamMatch/TeamAwardLayer.h"
#include "Scenes/Countries/TeamMatch/TeamFixtures.h"
#include "Scenes/Countries/TeamMatch/TeamJuesai.h"
#include "Scenes/Countries/TeamMatch/TeamSortLayer.h"
#include "Scenes/Countries/TeamMatch/TeamXiaozuHome.h"

namespace {

constexpr int kTeamMatchRule = 46, kTeamGroups = 4, kTeamsInGroup = 4;
constexpr Color kSeasonColor{255, 127, 0};

// Lets the page be opened by its name; the number that comes with the call is not used.
const Door teamMatchDoor{"TeamMatchLayer", [](int) { return make<TeamMatchLayer>(); }};

}  // namespace

// Builds just the frame that both pages share. Neither page exists until an answer has reached
// pageLogic, so other methods have to check the page pointers first.
bool TeamMatchLayer::init() {
  add(make<Sprite>("t_bg8.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  add(make<ImageView>("t_bg1.png"), 320, height() - 127);
  award_ = add(GmControl::createImageButton("btn_text_jl.png", {this, &TeamMatchLayer::jiangliBtnCallback}),
               Vec{560, barButtonY()}, 101);
  award_->setVisible(false);
  add(make<NewsClock>(Call<>(this, &TeamMatchLayer::askForNews), kTeamMatchNews));
  return true;
}

void TeamMatchLayer::onEnter() {
  SubLayer::onEnter();
  // Coming back from the awards does not load again unless the data is old. The exchange clears
  // the mark on each entry, so it holds for one return only.
  if (!std::exchange(toAward_, false) || loadedState_.isOld()) requestInfo();
}

// Loads new results. Only today's matches can have some.
void TeamMatchLayer::askForNews() {
  // While another day is shown, or before the match page exists, nothing is requested.
  if (matchPage_ && season_.getMatchDay() == today_) requestInfo();
}

void TeamMatchLayer::infoCb(TeamMatchModel& model) {
  // The shown day has to be read before season_ is overwritten. If today is 5 and the player looks
  // at day 3, the answer is shown first and day 3 is then requested again. If he looks at day 5
  // and the answer makes today 6, he moves on to day 6, because 5 is compared with the old today_.
  // On the first load today_ is not above 0, so no day is restored.
  const int day = season_.getMatchDay();
  const bool isAnother = today_ > 0 && day != today_;
  loadedState_.note();
  season_ = model.season;
  today_ = season_.getMatchDay();
  groupDic_ = model.groupDic;
  matchDic_ = model.matchDic;
  pageLogic();
  if (isAnother && matchPage_) requestMatchDay(day);
}

void TeamMatchLayer::matchDayCb(TeamMatchModel& model) {
  // Takes over only what belongs to the day. The rest of season_, such as the level, the award
  // status and the stage groups, stays as infoCb left it, and so does today_.
  season_.setTopStatus(model.season.getTopStatus());
  season_.setLastStatus(model.season.getLastStatus());
  season_.setMatchDate(model.season.getMatchDate());
  season_.setMatchDay(model.season.getMatchDay());
  matchDic_ = model.matchDic;
  pageLogic();
}

// Before the registration the current page stays.
void TeamMatchLayer::pageLogic() {
  constexpr int kAwardsWait = 2;
  const int phase = season_.getMatchStatus();
  // Set before the early return below, so the award button is right in each phase.
  award_->setVisible(season_.getAwardStatus() == kAwardsWait);
  if (phase < TeamSeasonVo::Registration) return;
  const bool plays = phase > TeamSeasonVo::Registration;
  // A reference to the member pointer, so that the exchange below clears the member itself. The
  // next change of phase then sees that this page is gone and builds it again.
  Widget*& other = plays ? preparePage_ : matchPage_;
  if (other) std::exchange(other, nullptr)->remove();
  if (plays) {
    if (!matchPage_) createMatchPage();
    return updateMatchPage();
  }
  if (!preparePage_) createPreparePage();
  updatePreparePage();
}

Widget* TeamMatchLayer::addPage(const char* title) {
  auto* page = add(make<Widget>());
  page->add(make<ImageView>(title), 320, height() - 79);
  auto* rules =
      page->add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_1t.png"), width() / 2 + 259, height() - 79);
  rules->setName("rules");
  rules->onTap(this, &TeamMatchLayer::gzBtnCallback);
  return page;
}

void TeamMatchLayer::gzBtnCallback() { CommonRulePop::show(kTeamMatchRule); }

void TeamMatchLayer::jiangliBtnCallback() {
  // Has to be set before the player can return, as onEnter reads it then.
  toAward_ = true;
  LayerController::getInstance()->pushSubLayer(make<TeamAwardLayer>());
}

// ---- registration

void TeamMatchLayer::createPreparePage() {
  preparePage_ = addPage("t_title6.png");
  preparePage_->add(make<ImageView>("t_font1.png"), 320, height() - 160);
  countdown_ = preparePage_->addNode(make<CommonTimer>(), 320, height() - 116);
  countdown_->setColor(kSeasonColor);
  // When the time is up the page asks for the season again, and the answer may then replace this
  // page by the matches.
  countdown_->thenAsk({this, &TeamMatchLayer::requestInfo});
  join_ = preparePage_->add(make<Button>("t_btn10_1t.png", "t_btn10_2t.png", "t_btn10_1t.png"), 320, barButtonY());
  join_->setName("register");
  join_->onTap(this, &TeamMatchLayer::joinBtnCallback);
  for (int group = 1; group <= kTeamGroups; ++group) {
    // Odd groups go to the left column, and groups 1 and 2 to the upper row. Group 3 thus stands
    // at x 163, 682 below the top.
    auto* box =
        preparePage_->add(make<ImageView>("t_bg10.png"), group % 2 ? 163 : 477, height() - (group <= 2 ? 366 : 682));
    box->setName(formatted("group %d", group));
    box->add(make<ImageView>(formatted("t_group%d.png", group)), 0, 104);
    // Ranks are 42 apart, from y 60 for rank 1 down to -66 for rank 4. Slots count from 1 and the
    // array from 0, hence the subtraction.
    for (int rank = 1; rank <= kTeamsInGroup; ++rank)
      slots_[TeamMatchModel::slotOf(group, rank) - 1] = box->add(
          make<TextView>(formatted("%d. ", rank) + texts::team("wait")), 0, 60 - 42 * static_cast<float>(rank - 1));
  }
}

void TeamMatchLayer::updatePreparePage() {
  constexpr int kNamed = 2;
  // Without remaining time the countdown is left as it is and not started with zero.
  if (season_.getRemainTime() > 0) {
    countdown_->setCustomFormat(texts::team("preparetimer"), CommonTimer::HoursMinutesSeconds);
    countdown_->setLeftTime(season_.getRemainTime());
  }
  for (auto [slot, team] : groupDic_) {
    const int rank = team.getRank(), group = team.getGroup();
    // Entries whose group or rank is outside 1 to 4 have no label on the page and are passed over.
    if (group < 1 || group > kTeamGroups || rank < 1 || rank > kTeamsInGroup) continue;
    TextView& label = *slots_[slot - 1];
    // A place has one of three looks: white with the waiting text if the team's id is below 1,
    // yellow with the name at status 2, and green with a general text for other teams that have
    // joined.
    const bool free = team.getCorpsId() < 1, named = team.getCorpsStatus() == kNamed;
    putName(label, formatted("%d. ", rank) + (free    ? texts::team("wait")
                                              : named ? team.getCorpsName()
                                                      : texts::team("joined")));
    label.setColor(free ? colors::white : named ? Color{255, 255, 0} : colors::green);
  }
  updateJoinButton();
}

void TeamMatchLayer::updateJoinButton() {
  enum JoinStatus { Possible = 1, Registered = 2 };
  // The button takes taps only if joining is possible and the club's own status is 1. If joining
  // is possible but that status differs, it stays visible with another picture; after registration
  // it shows a third one. With any other join status it is hidden.
  const int status = season_.getJoinStatus();
  const bool may = status == Possible && season_.getCorpsStatus() == 1;
  join_->setVisible(status == Possible || status == Registered);
  join_->setTouchable(may);
  if (may)
    join_->load("t_btn10_1t.png", "t_btn10_2t.png");
  else if (status == Registered)
    join_->load("t_btn10_4t.png", "t_btn10_4t.png");
  else if (status == Possible)
    join_->load("t_btn10_3t.png", "t_btn10_3t.png");
}

// ---- the matches

void TeamMatchLayer::createMatchPage() {
  constexpr float kDayDepth = 156, kListFoot = 480;
  constexpr int kOverList = 2;
  matchPage_ = addPage("t_title7.png");
  auto* order = matchPage_->add(make<Button>("t_btn11_1t.png", "t_btn11_2t.png", "t_btn11_1t.png"), 320, barButtonY());
  order->setName("order");
  order->onTap(this, &TeamMatchLayer::sortBtnCallback);
  date_ = matchPage_->add(make<TextView>("", 22.0f, kSeasonColor), 320, height() - 117);
  date_->setName("match day");
  todayLabel_ = matchPage_->add(make<TextView>(texts::team("today"), 22.0f, kSeasonColor), 320, height() - kDayDepth);
  todayLabel_->setName("today");
  // Both day buttons get a higher layer than the list, given by kOverList.
  const auto addDayButton = [&](const char* name, int picture, float x, const Tap& tap) {
    auto* button = matchPage_->addNode(GmControl::createButton(formatted("cseu_final_btn%d_1t.png", picture),
                                                               formatted("cseu_final_btn%d_2t.png", picture),
                                                               formatted("cseu_final_btn%d_3t.png", picture), tap),
                                       x, height() - kDayDepth, kOverList);
    button->setName(name);
    return button;
  };
  top_ = addDayButton("day before", 1, 140, {this, &TeamMatchLayer::topBtnCallback});
  last_ = addDayButton("day after", 2, 500, {this, &TeamMatchLayer::lastBtnCallback});

  // A copy, so that the row distance can be changed here without touching the look shared through
  // kTeamFixtures.
  FixtureKind rows = kTeamFixtures;
  rows.step = 120;
  // The foot at 480 and the height of the page less 670 put the list's top 190 below the page's
  // top, which is 34 under the line of the day buttons.
  list_ = matchPage_->add(make<FixtureList>(Size{640, height() - 670}, rows), 0, kListFoot);
  list_->setBounces(true);
  list_->onRow = {this, &TeamMatchLayer::showRow};
  list_->onOpen = {this, &TeamMatchLayer::viewMatchBtnCallback};
  groups_ = addStage("groups", "t_bg11.png", "t_title9.png", 160);
  knockOut_ = addStage("knock-out", "t_bg12.png", "t_title10.png", 480);
  groups_.panel->onTap(this, &TeamMatchLayer::xiaozuImgCallback);
  knockOut_.panel->onTap(this, &TeamMatchLayer::taotaiImgCallback);
}

TeamMatchLayer::Stage TeamMatchLayer::addStage(const char* name, const char* picture, const char* title, float x) {
  // The positions of the title, the status and the level are relative to this panel. The status
  // starts with a picture that updateMatchPage replaces.
  auto* panel = matchPage_->add(make<ImageView>(picture), x, 311);
  panel->setName(name);
  return {panel, panel->add(make<ImageView>(title), 0, 88), panel->add(make<ImageView>("t_title10.png"), 0, 15),
          panel->add(make<TextView>(), 0, -47)};
}

void TeamMatchLayer::updateMatchPage() {
  constexpr int kThereIs = 2, kLastRound = 6, kLastKnockOut = 8;
  const int level = season_.getMatchLevel();
  // Stage 3 gives the same picture in both panels and stage 4 the one passed by the caller; other
  // values fall back to t_status0.png.
  const auto status = [](int stage, const char* fourth) {
    return stage == 3 ? "t_status2.png" : stage == 4 ? fourth : "t_status0.png";
  };
  date_->setText(season_.getMatchDate());
  todayLabel_->setVisible(season_.getMatchDay() == today_);
  groups_.status->load(status(season_.getGroupStatus(), "t_status1.png"));
  // Levels 1 to 6 are rounds of the groups. Level 4 shows the group text followed by the text for
  // round 4, level 0 shows matchlevel6, and level 7 or more shows matchlevel7.
  groups_.level->setText(level < 1             ? texts::team("matchlevel6")
                         : level <= kLastRound ? texts::team("matchlevel0") + texts::team("matchlun", level)
                                               : texts::team("matchlevel7"));
  knockOut_.status->load(status(season_.getElStatus(), "t_status3.png"));
  // Up to level 6 the knock-out shows matchlevel6, at 7 and 8 matchlevel1, and from 9 on
  // matchlevel3. The title below changes at the same border between 8 and 9.
  knockOut_.level->setText(texts::team(level <= kLastRound      ? "matchlevel6"
                                       : level <= kLastKnockOut ? "matchlevel1"
                                                                : "matchlevel3"));
  knockOut_.title->load(level <= kLastKnockOut ? "t_title10.png" : "t_title11.png");
  // A day button works only if the season's status for that direction is 2, so the player cannot
  // turn past the days that the answer allows.
  top_->setEnabled(season_.getTopStatus() == kThereIs);
  last_->setEnabled(season_.getLastStatus() == kThereIs);
  // The matches and the day have to belong together, which holds because both answers set them
  // before pageLogic runs.
  list_->show(fixturesOf(matchDic_, season_.getMatchDay()));
}

void TeamMatchLayer::turnTo(int day) {
  request_.drop();  // the request for new results, for which the player does not wait
  requestMatchDay(day);
}

void TeamMatchLayer::showRow(Widget& row, const Fixture& fixture) { dressTeamRow(row, fixture); }
void TeamMatchLayer::viewMatchBtnCallback(const Fixture& fixture) { openTeamMatch(fixture.matchId); }
void TeamMatchLayer::sortBtnCallback() { LayerController::getInstance()->pushSubLayer(make<TeamSortLayer>()); }

void TeamMatchLayer::xiaozuImgCallback() {
  // A group of 0 is raised to 1, so the page opens with the first group.
  LayerController::getInstance()->pushSubLayer(
      make<TeamXiaozuHome>(season_.getMatchLevel(), std::max(season_.getMatchGroup(), 1)));
}

void TeamMatchLayer::taotaiImgCallback() {
  // The half comes first here and the level second, the other way round than for the group stage.
  // Both are plain integers, so a swap would still compile.
  LayerController::getInstance()->pushSubLayer(
      make<TeamJuesai>(std::max(season_.getElGroup(), 1), season_.getMatchLevel()));
}
