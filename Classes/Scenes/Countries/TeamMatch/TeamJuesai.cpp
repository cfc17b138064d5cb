/*
 * Builds the pages for the late stages of a team competition: a four-to-one bracket, and a final
 * with two sides, a score and a champion. The main page puts the bracket and a picker for the half
 * under one tab and the final under another. A request for a half brings the matches of both tabs,
 * and its answer is handed on to the bracket and the final. The separate semi-final page has no
 * request of its own and is filled from outside.
 */
#include "Scenes/Countries/TeamMatch/TeamJuesai.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/FinalClub.h"
#include "Scenes/Common/Competition/GroupPicker.h"
#include "Scenes/Common/Competition/StageTabs.h"
#include "Scenes/Common/Effects/ChampionLight.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Countries/CupFinals/CsFourToOneView.h"
#include "Scenes/Countries/TeamMatch/TeamFixtures.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// Sets the position of a bracket, which is the same for each stage.
void placeBracket(CsFourToOneView& bracket) {
  // Half of the bracket's height is added to the depth, so a bracket 400 high gets a y that is 396
  // below the top of the layout.
  constexpr float kBracketDepth = 196;
  bracket.setPosition(287, LayoutHelp::getInstance()->getMidLayoutTop() - kBracketDepth - bracket.height() / 2);
}

}  // namespace

TeamJuesaiBanjuesai::TeamJuesaiBanjuesai() : bracket_(add(make<CsFourToOneView>(fourToOne::kEuroSemiFinal))) {
  placeBracket(*bracket_);
}

void TeamJuesaiBanjuesai::setParam(const Dictionary<CseuMatchVo>& matches) { bracket_->updateData(matches); }

TeamJuesaiFinJuesai::TeamJuesaiFinJuesai() {
  const Vec middle = LayoutHelp::getInstance()->getMidLayoutSize().middle();
  const auto at = [middle](float x, float y) { return middle + Vec{x, y}; };
  // Only the height is taken from the middle; the date starts at x 14 and, with its anchor on the
  // left, grows to the right.
  date_ = add(make<TextView>("", 18.0f, Color{254, 140, 5}), 14, at(0, 250).y);
  date_->setAnchor(0, 0.5f);
  light_ = add(make<ChampionLight>(), at(0, 109));
  add(make<ImageView>("t_icon.png"), at(0, 109));
  champion_ = add(make<TextView>("", 20.0f, colors::black), at(0, 8));
  champion_->setName("champion");
  view_ = add(make<Button>(), at(0, -285));
  view_->setName("view");
  view_->onTap(this, &TeamJuesaiFinJuesai::viewMatchBtnCallback);
  score_ = add(make<PictureTextView>("", "ls_main_score.png", 65, 95, '0'), at(0, -193));
  score_->setName("score");
  score_->setScale(0.5f);
  home_ = addSide("home", 176);
  visiting_ = addSide("visiting", 464);
  // Has to come last, since updateMatchData writes to the widgets made above. It puts the page
  // into the state of a match without data until an answer arrives.
  updateMatchData(TeamMatchVo());
}

TeamJuesaiFinJuesai::Side TeamJuesaiFinJuesai::addSide(const char* name, float x) {
  // The two sides stand at x 176 and 464, each 144 away from 320. The name and the picture for a
  // missing name share one place, and showSide decides whether that picture is seen.
  const float y = LayoutHelp::getInstance()->getMidLayoutSize().middle().y;
  const Side side{add(make<ImageView>(), x, y - 193), add(make<ImageView>("zx_kong.png"), x, y - 267),
                  add(make<TextView>("", 18.0f), x, y - 267)};
  side.name->setName(name);
  return side;
}

void TeamJuesaiFinJuesai::showSide(const Side& side, int icon, const std::string& name, const std::string& uid) {
  side.icon->load(AuditUtil::getInstance()->getTeamImage(icon, "zx_un.png"));
  scaleToWidth(*side.icon, 120);
  putName(*side.name, name);
  side.name->setColor(clubNameColor(uid));
  side.empty->setVisible(name.empty());
}

// Can be called again at any time with a newer match, as it sets both sides, the score, the button
// and the champion afresh. Goals of 2 and 1 in a match with id 5 give "2:1"; with id 0 the score
// is kNoScore, whatever the goals are.
void TeamJuesaiFinJuesai::updateMatchData(const TeamMatchVo& match) {
  constexpr int kOver = 2;
  const Fixture fixture = fixtureOf(match);
  matchId_ = match.getMatchId();
  date_->setText(match.getMatchDate() + " " + match.getTime());
  showSide(home_, match.getHomeIcon(), match.getHomeName(), match.getHomeUid());
  showSide(visiting_, match.getVisitingIcon(), match.getVisitingName(), match.getVisitingUid());
  score_->setText(matchId_ >= 1 && hasGoal(fixture) ? formatted("%d:%d", match.getHomeScore(), match.getVisitingScore())
                                                    : kNoScore);
  showViewButton(*view_, match);
  // A winner is looked for only when the match is over. Until then, or if none is found, the light
  // is off and the standard text takes the place of the name. The pointer is used only inside this
  // call, while the local fixture still exists.
  const Fixture::Side* champion = match.getMatchEndStatus() == kOver ? winnerOfFinal(fixture) : nullptr;
  light_->shine(champion != nullptr);
  champion_->setText(champion ? champion->name : texts::cseurocup("finaltext1"));
}

void TeamJuesaiFinJuesai::viewMatchBtnCallback() { openTeamMatch(matchId_); }

bool TeamJuesai::init() {
  constexpr float kClockDepth = 140;
  constexpr int kLastKnockOut = 8;
  setUp();
  auto* tabs =
      add(make<StageTabs>(StageTabs::Kind{.tabs = {{"matchlevel1", 169}, {"matchlevel3", 471}}, .texts = texts::team}));
  // The bracket and the picker are both added to the knock-out tab.
  bracket_ = tabs->addPage(KnockOut, make<CsFourToOneView>(fourToOne::kTeamKnockOut));
  placeBracket(*bracket_);
  picker_ = tabs->addPage(KnockOut, make<GroupPicker>());
  picker_->onChoose = {this, &CompetitionHome::groupChangeCb};
  final_ = tabs->addPage(Final, make<TeamJuesaiFinJuesai>());
  // Level 8 still opens the knock-out, and level 9 is the first that opens the final.
  tabs->select(matchLevel_ > kLastKnockOut ? Final : KnockOut);
  addClock(kTeamMatchNews, kClockDepth);
  // Needs picker_, so it has to follow the creation of the pages.
  feed();
  return true;
}

// Loads the data on each entry, since a match may have been played meanwhile.
void TeamJuesai::onEnter() {
  // Read before the base class enters, which may change the state. On the first entry it is false,
  // so no refresh is added here to what the base class does.
  const bool wasLoaded = isLoaded();
  CompetitionHome::onEnter();
  if (wasLoaded) refresh();
}

// An answer that the base class does not accept changes nothing. The final is looked up under key
// 1; if it is missing, the final's page keeps what it showed before.
void TeamJuesai::onJuesaiInfoCb(TeamMatchModel& model) {
  if (!accepts(model)) return;
  bracket_->updateData(model.semiDic);
  if (const TeamMatchVo* match = model.finalDic.at(1)) final_->updateMatchData(*match);
  feed();
}

void TeamJuesai::feed() { picker_->setEntries({texts::team("matchgroup1"), texts::team("matchgroup2")}, group()); }
