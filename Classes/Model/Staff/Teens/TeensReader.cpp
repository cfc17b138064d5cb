#include "Model/Staff/Teens/TeensReader.h"

#include "Model/Readers/AcademyReader.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

using Youth = TeensPlayerVo;

constexpr Field kState{"sign", &Youth::mIsChoose}, kAptitude{"quality", &Youth::mPlayerQuality},
    kFollowed{"focus", &Youth::mIsFocus}, kSkins{"skinStr", &Youth::mSkinAttr},
    kDescription{"templateDesc", &Youth::mTemplateName};
constexpr Field kOfHome[] = {kState,
                             kFollowed,
                             kSkins,
                             kDescription,
                             FIELDS(Youth, AssessmentTemp),
                             {"reassessmentTemp", &Youth::mResetAssTemp}};
constexpr Field kOfTrial[] = {kState, kAptitude, kDescription};
constexpr Field kOfSquad[] = {kState,       kAptitude,
                              kFollowed,    kSkins,
                              kDescription, FIELDS(Youth, Age, Contract, SupervisorId, AssessmentId, TotalTrainVal)};
constexpr Field kOfReport[] = {kDescription, FIELDS(Youth, AssessmentTemp)};
constexpr Field kCareerLine[] = {FIELDS(TeensCareerVo, Id, Season), {"text", &TeensCareerVo::mCareerDec}};

constexpr Field kNotOnTrial[] = {FIELDS(PlayerInstanceVo, PlayerId, BattleId, ClubAdd, CommentBase, Sign)};
constexpr Field kNotInSquad[] = {FIELDS(PlayerInstanceVo, ClubAdd, CommentBase, Sign)};
constexpr Field kNotInReport[] = {FIELDS(PlayerInstanceVo, PlayerId, BattleId, CommentBase, Sign)};

struct Reading {
  enum Power { None, WithFavour, WithoutFavour };
  std::span<const Field> record, notOnCard;
  Power power = None;
};
// In the order of TeensForm.
constexpr Reading kReadings[] = {{kOfHome, {}},
                                 {kOfTrial, kNotOnTrial, Reading::WithFavour},
                                 {kOfSquad, kNotInSquad, Reading::WithoutFavour},
                                 {kOfSquad, kNotInSquad, Reading::WithFavour},
                                 {kOfReport, kNotInReport}};

void complete(PlayerInstanceVo& card, Reading::Power power) {
  if (power == Reading::None) return;
  PlayerUtil::getInstance()->calcPlayerDataItem(card);
  if (power == Reading::WithFavour)
    user().calcPlayerZhanli(card, true);
  else
    user().calcPlayerZhanliNoFetter(card, true);
  PlayerUtil::calcLineRatings(card);
}

}  // namespace

Ref<TeensPlayerVo> readTeensPlayer(const Json::Value& entry, TeensForm form) {
  if (!entry.isObject()) return {};
  const Reading& reading = kReadings[static_cast<size_t>(form)];
  auto youth = make<Youth>();
  read(*youth, entry, reading.record);
  readList(youth->careerDic, list(entry, "report"), kCareerLine);

  PlayerInstanceVo& card = youth->playerInstance = *readAcademyPlayer(entry);
  ::copy(card, PlayerInstanceVo{}, reading.notOnCard);
  card.setAcademyId(card.getId());
  if (form == TeensForm::Trial) card.relationDic.clear();
  if (form == TeensForm::Report) card.setQuality(integer(entry, "quality"));
  complete(card, reading.power);
  return youth;
}
