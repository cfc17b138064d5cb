/*
 * Works out which red dots are lit, by combining saved marks with feature switches, the team's
 * level and flags set elsewhere. Marks are kept per account: those of the day through dayMark, the
 * longer-lived ones through settings. The getters only read. A value written through store, or a
 * status passed to look, ends in dotsChanged, which gathers changes into one "tips" notification
 * on the main thread.
 */
#include "Util/Tips/TipUtil.h"

#include "Base/ConfigInfo.h"
#include "Data/Names/Features.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/DayMark.h"
#include "engine/base/mainthread.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

namespace {

int level() { return user().teamInfo.getLevel(); }

// The format must hold exactly two %d, server first and account second: server 3 and account 42
// turn "QualifyingTip-%d-%d" into "QualifyingTip-3-42". The key is built on each call, so it
// follows a change of account.
std::string accountKey(const char* format_) {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  return formatted(format_, config.getLatestServerId(), config.getUid());
}

void store(const std::string& key, int value) {
  settings::setInt(key, value);
  settings::flush();
  dotsChanged();
}

// Names of the marks that do not end with the day. Their value is 1 until the player has looked.
constexpr const char *kStadiumCheer = "StadiumCheerStatus-%d-%d", *kSeniorCoach = "SenoriCoachStatus-%d-%d",
                     *kSuperDevelop = "SuperDevelopTip-%d-%d", *kQualifying = "QualifyingTip-%d-%d",
                     *kFitnessCenter = "FitnessCenterTip-%d-%d", *kCulturalTourism = "CulturalTourismTip-%d-%d",
                     *kCheerleaders = "CheerleadersTip-%d-%d", *kCrossServerFall = "CrossServerCurrentFall-%d-%d";
constexpr const char* kGrowthFund = "JijingAwardStatus-%d-%d";
constexpr const char *kContentionCount = "SocietyStadiumTipCount", *kContentionStatus = "SocietyStadiumStatus";

// Only 0 is written to the settings. Any other status lasts no longer than the field in which the
// caller keeps it, if there is one, and here just makes the screens look again.
void look(const char* mark, int status) {
  if (status == 0) store(accountKey(mark), 0);
  dotsChanged();
}
// The default of 1 lights the dot for an account that has no saved value yet.
int unseen(const char* mark) { return settings::getInt(accountKey(mark), 1); }

}  // namespace

void dotsChanged() {
  // True from the first change until the task starts, so further changes in between add no second
  // notification.
  static bool isNoted = false;
  if (std::exchange(isNoted, true)) return;
  runOnMain([] {
    // Cleared before posting: an observer that changes a dot while handling "tips" then gets a new
    // notification instead of being swallowed by the flag.
    isNoted = false;
    notifications::post("tips");
  });
}

TipUtil* TipUtil::getInstance() { return single<TipUtil>(); }

// The name is appended after formatting, so it is never read as part of the format.
void TipUtil::saveStatus(const std::string& name, int flag) { dayMark::set(accountKey("tip-%d-%d-") + name, flag); }
// Inverted on purpose: a mark that is set means the player has looked, and so no dot.
bool TipUtil::getStatus(const std::string& name) const { return !dayMark::isSet(accountKey("tip-%d-%d-") + name); }

// The count is reduced to 0 or 1, so 3 is kept as 1. Zero or less also sets the day's mark.
void TipUtil::setSaishiCount(int count) {
  saishiCount_ = count > 0;
  if (count <= 0) saveStatus("Saishi", 1);
  dotsChanged();
}

// Needs level 20 and the open home screen, then adds up to three dots. With the home and tour
// marks unset, the tour open and the egg closed, the result is 1 + 1 + 0 = 2.
int TipUtil::getWorldCupHomeCount() const {
  if (level() <= 19 || getWorldHomeOpenStatus() != 1) return 0;
  return getStatus("worldCupHomeCount") + (getWorldCupTourOpenStatus() == 1 && getWorldCupTourTip()) +
         (getWorldCupEggOpenStatus() == 1 && getWorldGoldenEggTip());
}
void TipUtil::setWorldCupHomeCount(int count) {
  if (count <= 0) saveStatus("worldCupHomeCount", 1);
}
void TipUtil::setWorldCupAnchoTip(int tip) {
  if (tip > 0) saveStatus("worldCupAnchoTip", 1);
}
int TipUtil::getNationTip() const {
  return isOpen(Feature::Nation) && getNationOpenStatus() == 1 && getStatus("nationTip");
}
int TipUtil::getPeakTip() const { return isOpen(Feature::Peak) && getStatus("PeakTip"); }
int TipUtil::getPeakBuyTip() const { return isOpen(Feature::Peak) && getStatus("peakBuyTip"); }
int TipUtil::getPeakBallTip() const { return getPeakTeamId() > 0 && isOpen(Feature::Peak) && getStatus("peakBallTip"); }
int TipUtil::getGloryTip() const { return isOpen(Feature::GloryRoad) && getStatus("gloryTip"); }
int TipUtil::getGreenTrainTip() const { return isOpen(Feature::GreenTrain) && getStatus("GreenTrainTip"); }
int TipUtil::getChampionTip() const { return isOpen(Feature::Champion) && getStatus("championTip"); }
int TipUtil::getBwcTip() const { return isOpen(Feature::BestWorldCup) && getStatus("bwcTip"); }
int TipUtil::getFensiHelpTip() const { return isOpen(Feature::Assistant) && getStatus("fensiHelpTip"); }

// A positive status from this session wins over both the feature switch and the saved mark. After
// a 0 the field no longer counts and the saved 0 keeps the dot off.
int TipUtil::getStadiumCheerStatus() const {
  if (stadiumCheerStatus_ > 0) return stadiumCheerStatus_;
  return isOpen(Feature::StadiumCheer) ? unseen(kStadiumCheer) : 0;
}
// The assignment inside the argument updates the field before look announces the change, so
// observers read the new status.
void TipUtil::setStadiumCheerStatus(int status) { look(kStadiumCheer, stadiumCheerStatus_ = status); }

int TipUtil::getSenoriCoachStatus() const {
  if (senoriCoachStatus_ > 0) return senoriCoachStatus_;
  // Either condition is enough: level 40 with VIP 10 qualifies.
  return level() >= 100 || user().teamInfo.getVip() >= 10 ? unseen(kSeniorCoach) : 0;
}
void TipUtil::setSenoriCoachStatus(int status) { look(kSeniorCoach, senoriCoachStatus_ = status); }

int TipUtil::getSuperDevelopTip() const {
  if (superDevelopTip_ > 0) return superDevelopTip_;
  return isOpen(Feature::SuperDevelop) ? unseen(kSuperDevelop) : 0;
}
void TipUtil::setSuperDevelopTip(int status) { look(kSuperDevelop, superDevelopTip_ = status); }

int TipUtil::getQualifyingTip() const {
  // Checked before the status in memory, so even a positive one stays hidden here.
  if (isUnderReview() || AuditUtil::getInstance()->getResFlag() == 0) return 0;
  if (qualifyingTip_ > 0) return qualifyingTip_;
  return isOpen(Feature::Qualifying) ? unseen(kQualifying) : 0;
}
void TipUtil::setQualifyingTip(int status) { look(kQualifying, qualifyingTip_ = status); }

void TipUtil::setFitnessCenterTip(int status) { look(kFitnessCenter, status); }
int TipUtil::getCulturalTourismTip() const {
  return !isUnderReview() && isOpen(Feature::CulturalTourism) ? unseen(kCulturalTourism) : 0;
}
void TipUtil::setCulturalTourismTip(int status) { look(kCulturalTourism, status); }
int TipUtil::getCheerleadersTip() const {
  const bool open = !isUnderReview() && user().getCheerleading() == 1 && isOpen(Feature::Cheerleaders) &&
                    isOpen(Feature::StadiumCheer);  // its screen leads to the cheerleaders
  return open ? unseen(kCheerleaders) : 0;
}
void TipUtil::setCheerleadersTip(int status) { look(kCheerleaders, status); }

int TipUtil::getJijingAwardStatus() const { return settings::getInt(accountKey(kGrowthFund)); }
void TipUtil::setJijingAwardStatus(int count) { store(accountKey(kGrowthFund), count); }

void TipUtil::setCrossServerCurFallToFile(int season) { store(accountKey(kCrossServerFall), season); }
int TipUtil::getCrossServerCurFallFromFile() const { return settings::getInt(accountKey(kCrossServerFall)); }
void TipUtil::setStadiumContentionCount(int count) { store(kContentionCount, count); }
int TipUtil::getStadiumContentionCount() const { return settings::getInt(kContentionCount); }
void TipUtil::setStadiumContentionStatus(int day) { store(kContentionStatus, day); }
int TipUtil::getStadiumContentionStatus() const { return settings::getInt(kContentionStatus); }

// A closed feature adds nothing, even if its saved count is above 0: with Contention closed, a
// count of 3 is left out of the sum.
bool TipUtil::getSocietyTip() const {
  if (!isOpen(Feature::Society)) return false;
  int tips = getClubTrainingStatus() + getSocietyMaintenance() + getSocietyGuildBattle();
  if (isOpen(Feature::LegendStory)) tips += getLegendPastStatus();
  if (isOpen(Feature::Contention)) tips += getStadiumContentionCount();
  return tips > 0;
}
