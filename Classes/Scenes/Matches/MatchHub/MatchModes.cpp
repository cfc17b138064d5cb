/*
 * Works out from the match status, the team level and the review flag how a competition's button
 * looks and whether it has a red dot. lookOf() first lets accessOf() decide whether the button is
 * shown and open, then adds the busy cover and the time text. Where several competitions share one
 * position, roadMode() and monthlyMode() pick the one that has it, and isShown() hides the others.
 * hasNews() stands apart from this and also reads the tips in TipUtil. No state is kept here, so
 * callers have to ask again after each change of the status.
 */
#include "Scenes/Matches/MatchHub/MatchModes.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Util/Tips/TipUtil.h"

namespace matchModes {
namespace {

// Hidden also means not open, so a check of open alone is enough to keep a jump from entering a
// competition without a visible button.
const Look kHidden{.shown = false, .open = false};
const Look kBelowLevel{.open = false, .sign = Look::Level};
const Look kNotOpen{.open = false, .sign = Look::NotOpen};

std::string roundText(const std::string& from, const std::string& to) {
  return texts::worldrank("benlun") + from + texts::worldrank("to") + to;
}

// The level becomes part of the text's key, for example "summit_prizeTitle3" for level 3, so
// timeOf() calls this only for levels above 0.
std::string summitText(const MatchCoverVo& status) {
  return texts::match(formatted("summit_prizeTitle%d", status.getSummitLevel())) +
         texts::match("leaguefall", status.getSummitSeason()) + texts::match("lun", status.getSummitRound());
}

std::string qualifyingText(const MatchCoverVo& status) {
  // A negative rest counts as 0, otherwise the divisions below would give negative days, hours and
  // minutes.
  const int left = std::max(status.getQTime(), 0);
  // Splits the seconds into days, hours and minutes and drops the rest: 93784 gives 1 day, 2 hours
  // and 3 minutes, and 4 seconds are lost.
  return texts::match("q_season_time", status.getQSeason(), left / 86400, left % 86400 / 3600, left % 3600 / 60);
}

// Returns the competition that has the button position shared by glory road and green training. monthlyMode() does so
// for the monthly competitions.
std::optional<Mode> roadMode(const Situation& now) {
  if (now.review) return {};
  // Tested before glory road, because both conditions can hold at once and the position has room
  // for one button.
  if (now.status.getGreenTrainStatus() == 1) return GreenTrain;
  if (now.status.getGloryRoad() == 0) return GloryRoad;
  return {};
}

// The order of the tests is the priority: with a running ladder and a nation status of 2, the
// ladder gets the position. The last test also accepts 0, so a status full of zeros gives
// Integral. A negative integral status leaves the position empty if nothing above applies.
std::optional<Mode> monthlyMode(const MatchCoverVo& status) {
  if (status.getLadderStatus() == 1) return Ladder;
  if (status.getNationStatus() >= 1) return Nation;
  if (status.getChampionStatus() >= 1) return Champion;
  if (status.getBwcStatus() >= 1) return BestWorldCup;
  if (status.getIntegralStatus() >= 0) return Integral;
  return {};
}

// The shared positions need a loaded status. Before that its zeros would already select GloryRoad
// and Integral, and these buttons could be replaced a moment later.
bool isShown(Mode mode, const Situation& now) {
  switch (mode) {
    case GloryRoad:
    case GreenTrain:
      return now.isLoaded && roadMode(now) == mode;
    case Ladder:
    case Nation:
    case Champion:
    case BestWorldCup:
    case Integral:
      return now.isLoaded && monthlyMode(now.status) == mode;
    case FightSpirit:
      return !now.review;
    default:
      return true;
  }
}

// Only closes a button that accessOf() has found visible and high enough in level. An unloaded
// status has a season of 0, so Summit stays closed until the response is there, while Tactical,
// with stage 0, doesn't.
bool isSuspended(Mode mode, const Situation& now) {
  switch (mode) {
    case EuroCup:
    case Peak:
    case CrossServer:
      return now.review;
    case Tactical:
      return now.status.getTacticalMatchStage() == -1;
    case Summit:
      return now.status.getSummitSeason() < 1;
    default:
      return false;
  }
}

// Being busy doesn't close the button. A tap on Legend, for example, still reaches
// MatchesLayer::enter(), which answers with a message.
bool isBusy(Mode mode, const MatchCoverVo& status) {
  return (mode == Haomen && status.getCoachRich() == 1) || (mode == Legend && status.getCoachTower() == 1) ||
         (mode == EuroCup && status.getCoachEurope() == 1) || (mode == Peak && status.getCoachPeak() == 1);
}

// No value hides the strip on the button. An empty string would still show it, just without text.
std::optional<std::string> timeOf(Mode mode, const MatchCoverVo& status) {
  using Time = std::optional<std::string>;
  switch (mode) {
    case WorldRank:
      return roundText(status.getWorldRankStartTime(), status.getWorldRankEndTime());
    case Business:
      return roundText(status.getBussinessStartTime(), status.getBussinessEndTime());
    case Peak:
      return status.getPeakCount() == 2 ? texts::match("smack_double1") : Time();
    case Tactical:
      return status.getGreenGrassOpen() >= 0 ? status.getTacticalMatchTime() : Time();
    case GreenTrain:
      return status.getGreenTrainTime();
    case Ladder:
      return status.getLadderRemainingTime();
    case Nation:
      return status.getNationTime();
    case Champion:
      return status.getChampionTime();
    case BestWorldCup:
      return status.getBwcTime();
    case Summit:
      return status.getSummitLevel() > 0 ? summitText(status) : Time();
    case Qualifying:
      return status.getQStatus() == 1 ? qualifyingText(status) : Time();
    default:
      return {};
  }
}

// The first rule that applies decides the sign, so the order matters: a team below the level sees
// the level it needs, even if the competition is also suspended.
Look accessOf(const Entry& entry, const Situation& now) {
  if (!isShown(entry.mode, now)) return kHidden;
  // Comes before the level check: a first day of 1 shows the sign for tomorrow whatever the team's
  // level is, and other values except 0 show the level sign.
  if (const int firstDay = now.status.getOpenSeverFirstDay(); entry.mode == Peak && firstDay != 0)
    return {.open = false, .sign = firstDay == 1 ? Look::Tomorrow : Look::Level};
  if (now.level < entry.level) return kBelowLevel;
  return isSuspended(entry.mode, now) ? kNotOpen : Look{};
}

}  // namespace

// The result points into the constant table, so it stays valid and can be kept, as jumpToTag()
// does.
const Entry* entryOf(int tag) {
  const Entry* found = std::ranges::find(kEntries, tag, &Entry::mode);
  return found == std::end(kEntries) ? nullptr : found;
}

Look lookOf(const Entry& entry, const Situation& now) {
  Look look = accessOf(entry, now);
  look.busy = isBusy(entry.mode, now.status);
  // The season's end is also shown to users who can't play yet.
  if (now.isLoaded && (look.open || entry.mode == Qualifying)) look.time = timeOf(entry.mode, now.status);
  return look;
}

// Competitions that come and go are also checked for running: a green training award gives no dot
// while getGreenTrainStatus() isn't 1. Modes without a case, such as Ladder, have no dot.
bool hasNews(Mode mode, const MatchCoverVo& status) {
  const TipUtil& tips = *TipUtil::getInstance();
  switch (mode) {
    case Haomen:
      return status.getRichStatus() >= 1;
    case Legend:
      return status.getTowerStatus() >= 1;
    case EuroCup:
      return status.getCupStatus() >= 1;
    case GloryRoad:
      return status.getGloryRoad() == 0 && (status.getStoryStatus() >= 1 || tips.getGloryTip() >= 1);
    case GreenTrain:
      return status.getGreenTrainStatus() == 1 && (status.getGreenTrainAward() != 0 || tips.getGreenTrainTip() >= 1);
    case Business:
      return tips.getBusinessStatus() >= 1;
    case Tactical:
      return status.getTacticalMatchAwardStatus() >= 1;
    case CrossServer:
      return tips.getCrossServerStatus() != 0;
    case Nation:
      return tips.getNationTip() >= 1;
    case Peak:
      return status.getPeakSweepStauts() == 0 && tips.getPeakTip() >= 1;
    case Champion:
      return status.getChampionStatus() == 1 && (status.getChampionAward() >= 1 || tips.getChampionTip() >= 1);
    case BestWorldCup:
      return status.getBwcStatus() == 1 && (status.getBwcAward() >= 1 || tips.getBwcTip() >= 1);
    case Summit:
      return status.getSummitStatus() == 1 && status.getSummitSeason() >= 1 && status.getSummitWeekDay() != 0 &&
             tips.getSummitTip() >= 1;
    case FightSpirit:
      return status.getLfsStatus() >= 1;
    case Qualifying:
      return tips.getQualifyingTip() >= 1;
    default:
      return false;
  }
}

}  // namespace matchModes
