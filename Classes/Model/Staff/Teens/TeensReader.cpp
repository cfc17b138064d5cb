/*
 * Builds a youth player from one JSON entry. The form selects a row of kReadings, which tells what
 * to read into the record, what to reset on the player's card and how to calculate his power. The
 * card comes from readAcademyPlayer(), which is not told the form, so the corrections follow it
 * and the power is calculated last, on the corrected card.
 */
#include "Model/Staff/Teens/TeensReader.h"

#include "Model/Readers/AcademyReader.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

using Youth = TeensPlayerVo;

constexpr FieldOf<Youth> kState{"sign", &Youth::mIsChoose}, kAptitude{"quality", &Youth::mPlayerQuality},
    kFollowed{"focus", &Youth::mIsFocus}, kSkins{"skinStr", &Youth::mSkinAttr},
    kDescription{"templateDesc", &Youth::mTemplateName};
constexpr FieldOf<Youth> kOfHome[] = {kState,
                                      kFollowed,
                                      kSkins,
                                      kDescription,
                                      FIELDS(Youth, AssessmentTemp),
                                      {"reassessmentTemp", &Youth::mResetAssTemp}};
constexpr FieldOf<Youth> kOfTrial[] = {kState, kAptitude, kDescription};
constexpr FieldOf<Youth> kOfSquad[] = {
    kState, kAptitude,    kFollowed,
    kSkins, kDescription, FIELDS(Youth, Age, Contract, SupervisorId, AssessmentId, TotalTrainVal)};
// Leaves out the aptitude, because in a report "quality" is the quality of the card and is read
// separately.
constexpr FieldOf<Youth> kOfReport[] = {kDescription, FIELDS(Youth, AssessmentTemp)};
constexpr FieldOf<TeensCareerVo> kCareerLine[] = {FIELDS(TeensCareerVo, Id, Season),
                                                  {"text", &TeensCareerVo::mCareerDec}};

// This list and the next two name the card's fields that readTeensPlayer() sets back to their
// defaults.
constexpr FieldOf<PlayerInstanceVo> kNotOnTrial[] = {
    FIELDS(PlayerInstanceVo, PlayerId, BattleId, ClubAdd, CommentBase, Sign)};
constexpr FieldOf<PlayerInstanceVo> kNotInSquad[] = {FIELDS(PlayerInstanceVo, ClubAdd, CommentBase, Sign)};
constexpr FieldOf<PlayerInstanceVo> kNotInReport[] = {FIELDS(PlayerInstanceVo, PlayerId, BattleId, CommentBase, Sign)};

struct Reading {
  enum Power { None, WithFavour, WithoutFavour };
  Fields<Youth> record;
  Fields<PlayerInstanceVo> notOnCard;
  Power power = None;
};
// One entry for each TeensForm, in its order.
constexpr Reading kReadings[] = {{kOfHome, {}},
                                 {kOfTrial, kNotOnTrial, Reading::WithFavour},
                                 {kOfSquad, kNotInSquad, Reading::WithoutFavour},
                                 {kOfSquad, kNotInSquad, Reading::WithFavour},
                                 {kOfReport, kNotInReport}};

void complete(PlayerInstanceVo& card, Reading::Power power) {
  // Ends here for the Home and Report forms, whose rows name no power.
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

  // card refers into the new record, so the later steps change youth itself. The copy takes its
  // values from an empty card, but only for the fields in notOnCard.
  PlayerInstanceVo& card = youth->playerInstance = *readAcademyPlayer(entry);
  ::copy(card, PlayerInstanceVo{}, reading.notOnCard);
  card.setAcademyId(card.getId());
  // The relations go before complete() runs, so a trial player's power is calculated without them.
  if (form == TeensForm::Trial) card.relationDic.clear();
  if (form == TeensForm::Report) card.setQuality(integer(entry, "quality"));
  complete(card, reading.power);
  return youth;
}
