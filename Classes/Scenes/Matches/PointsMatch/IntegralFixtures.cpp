/*
 * Fills the rows of a fixture list and opens what belongs to a tapped match: the replay if it has
 * been played, otherwise a preview. Both depend on the status in the match, which markPlayed()
 * derives from the match time, so it should run before the rows are filled. The preview has to be
 * requested first, and IntegralViewer remembers the match until the response arrives.
 */
#include "Scenes/Matches/PointsMatch/IntegralFixtures.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Clock/Moments.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

std::string integralHome(const IntegralSaiChenVo& match) {
  return Util::getStrBySid(match.getHomeTeamName(), match.getHomeTeamChannel(), match.getHomeTeamSid());
}
std::string integralVisitors(const IntegralSaiChenVo& match) {
  return Util::getStrBySid(match.getVisitingTeamName(), match.getVisitingTeamChannel(), match.getVisitingTeamSid());
}

// Judges the score from the user's side. A 2 - 1 is green for the user as host and red as visitor.
// A draw has a lead of 0 and is red for both, and matches of others are white.
Color scoreColor(const IntegralSaiChenVo& match) {
  const std::string own = user().getUid();
  const int lead = match.getHomeTeamScore() - match.getVisitingTeamScore();
  if (own == match.getHomeTeamUid()) return lead > 0 ? colors::green : colors::red;
  if (own == match.getVisitingTeamUid()) return lead < 0 ? colors::green : colors::red;
  return colors::white;
}

}  // namespace

// Updates the matches in place and tells whether at least one status changed, so that the caller
// can limit redrawing to that case.
bool markPlayed(const Dictionary<IntegralSaiChenVo>& matches) {
  bool changed = false;
  for (auto [place, match] : matches) {
    const int played = Util::checkTimeStatus(match.getMatchTimeStr());
    // Compares before the next line overwrites the old status. The loop goes on after a change,
    // because the remaining matches need their status as well.
    changed |= played != match.getMatchStatus();
    match.setMatchStatus(played);
  }
  return changed;
}

void showIntegralFixture(Widget& row, const IntegralSaiChenVo& match, float nameSize) {
  const std::string own = user().getUid();
  const bool mine = own == match.getHomeTeamUid() || own == match.getVisitingTeamUid();
  row.get<ImageView>("ground")->load(mine ? "integral_myItem.png" : "integral_otherItem.png");
  const auto showClub = [&](const char* icon, int club, const char* label, const std::string& name) {
    auto* crest = row.get<ImageView>(icon);
    crest->load(AuditUtil::getInstance()->getClubIcon(club));
    // Brings crests of different sizes to a width of 52: one that is 104 wide is scaled by 0.5. A
    // width of 0 is skipped, as it can't be divided by.
    if (crest->width() > 0) crest->setScale(52 / crest->width());
    auto* text = row.get<TextView>(label);
    text->setFontSize(nameSize);
    putName(*text, name);
  };
  showClub("homeIcon", match.getHomeTeamClub(), "homeName", integralHome(match));
  showClub("visitIcon", match.getVisitingTeamClub(), "visitName", integralVisitors(match));
  auto* score = row.get<TextView>("score");
  const bool played = match.getMatchStatus() != 0;
  // Before the match the same label shows its time instead of a score.
  score->setText(played ? formatted("%d - %d", match.getHomeTeamScore(), match.getVisitingTeamScore())
                        : match.getMatchTime());
  // White is set explicitly, so that a row filled again doesn't keep the green or red of an
  // earlier match.
  score->setColor(played ? scoreColor(match) : colors::white);
}

IntegralMatchPreviewPop* IntegralMatchPreviewPop::show(const MatchPreViewVo& preview, const IntegralSaiChenVo& match) {
  const auto pop = make<IntegralMatchPreviewPop>();
  if (pop) pop->setConfigData(preview, match);
  return over(stage::running(), pop);
}

void IntegralMatchPreviewPop::setConfigData(const MatchPreViewVo& preview, const IntegralSaiChenVo& match) {
  panel().get<ImageView>("title")->load("integral_yulanTitle.png");
  panel().get<TextView>("matchName")->setText(texts::integralMatch("title_juesai", match.getMatchRound()));
  // showSides() takes the clubs as a MatchInfoVo, so the icons and names are carried over from the
  // fixture. The names get the same form as in the list.
  MatchInfoVo clubs;
  clubs.setHomeIcon(match.getHomeTeamClub());
  clubs.setHomeName(integralHome(match));
  clubs.setVisitingIcon(match.getVisitingTeamClub());
  clubs.setVisitingName(integralVisitors(match));
  showSides(preview, clubs, {.formationTexts = texts::integralMatch, .hidesUnknownFormation = false});
}

void IntegralViewer::open(Node* screen, const IntegralSaiChenVo& match, const Replayed& replayed) {
  if (match.getMatchStatus() >= 1)
    startClanPvpMatch(screen, match.getMatchLog(), replayed);
  else if (model_.ask(this, &IntegralViewer::onGetMatchYulanCb, &IntegralMatchModel::getMatchYuLan, match.getMatchId()))
    requestedMatch_ = match;
}

void IntegralViewer::onGetMatchYulanCb(IntegralMatchModel& model) {
  IntegralMatchPreviewPop::show(model.preview, requestedMatch_);
}
