/*
 * Asks a question and turns the tap on "ok" into a notification or an opened screen. show() stores
 * an object and a tag in the pop; okCb() uses the tag as an index into kAnswers, whose row says
 * what to send and what goes with it. Both answers end by closing the pop.
 */
#include "Scenes/Common/Pops/ConfirmWithButtonPop.h"

#include "Control/Doors.h"
#include "Data/Names/Tabs.h"
#include "engine/base/log.h"

namespace {

struct Answer {
  // A row with a name alone sends its notification without an object.
  const char* name;
  enum { Nothing, UserObject, Number, Screen } with = Nothing;  // Screen: no notification, but this door
  int number = 0;
};
// A tag is a position in this table, counted from 0, so a row inserted or removed in the middle
// shifts the tags of all rows after it. The three equal "PeakLayer" rows hold the tags 25 to 27.
// cancelCb() also relies on positions.
constexpr Answer kAnswers[] = {
    {"transferWithSpillExp"},
    {"evolvewithhighermateriallevel"},
    {"legendkuaisao"},
    {"buychips"},
    {"infirmaryupgrade"},
    {"coachupgradespeed", Answer::UserObject},
    {"bottommenu", Answer::Number, tab::kRecharge},
    {"jijingqianyue"},
    {"BusinessEvent", Answer::UserObject},
    {"coachTransfer"},
    {"SocietyPlayersTrainingLayer"},
    {"StoreGoodsPanel", Answer::Screen},
    {"SocietyTrainingNeedPrivilege"},
    {"RelationReCombinePanel", Answer::Number, 1},
    {"RelationCombinePanel", Answer::Number, 1},
    {"gameLogout"},
    {"StadiumContentionNotFree", Answer::UserObject},
    {"StadiumContentionJiechu", Answer::UserObject},
    {"StadiumContentionRooters", Answer::UserObject},
    {"StadiumQuiceFinish"},
    {"InfirmaryQuiceFinish"},
    {"CoachHallQuiceFinish"},
    {"AdvertiseQuiceFinish"},
    {"BallfanQuiceFinish"},
    {"SettingTipPop", Answer::UserObject},
    {"PeakLayer", Answer::UserObject},
    {"PeakLayer", Answer::UserObject},
    {"PeakLayer", Answer::UserObject},
    {"RecruitTenConfirm"},
    {"GloryLayerFangqi"},
    {"CsLadderLayer", Answer::UserObject},
    {"CsHistoryLayerBuyCount"},
    {"CsCheerMainLayerChooseCountry"},
    {"CsCheerMatchLayerWhoop"},
    {"CsCheerAwardLayerUpgradeLevel"},
    {"ReforceUpgradeHighStar"},
    {"ActivityLingquConfirm"},
    {"AchieveLingquConfirm"},
    {"GotoVipPayConfirm"},
};

}  // namespace

ConfirmWithButtonPop::~ConfirmWithButtonPop() { logInfo("TipWithButtonPop destroy"); }

ConfirmWithButtonPop* ConfirmWithButtonPop::show(const std::string& title, const std::string& text,
                                                 const Ref<Object>& object, int tag, Align align) {
  auto* pop = Pop::show<ConfirmWithButtonPop>();
  if (!pop) return nullptr;
  pop->setUserObject(object);
  pop->setTipTag(tag);
  pop->addQuestion(title, text, align);
  pop->addOkAndCancel({pop, &ConfirmWithButtonPop::okCb}, {pop, &ConfirmWithButtonPop::cancelCb});
  return pop;
}

void ConfirmWithButtonPop::okCb() {
  // A tag outside the table, such as -1 or 39, sends nothing; the pop just closes.
  if (tipTag_ >= 0 && tipTag_ < static_cast<int>(std::size(kAnswers))) {
    const Answer& answer = kAnswers[tipTag_];
    // A number is boxed, because a notification carries an object. Tag 13 posts
    // "RelationReCombinePanel" with 1, while tag 5 passes on the object given to show().
    const Ref<Object> with = answer.with == Answer::Number       ? Ref<Object>(make<Box<int>>(answer.number))
                             : answer.with == Answer::UserObject ? Ref<Object>(userObject())
                                                                 : Ref<Object>();
    // Tag 11 is the row that takes this path: its name goes to openScreen() and no notification is
    // posted.
    if (answer.with == Answer::Screen)
      openScreen(answer.name);
    else
      notifications::post(answer.name, with);
  }
  close();
}

void ConfirmWithButtonPop::cancelCb() {
  // 36 and 37 are the rows "ActivityLingquConfirm" and "AchieveLingquConfirm". They report a
  // refusal too; with other tags, cancelling only closes the pop.
  if (tipTag_ == 36) notifications::post("ActivityLingquCancel");
  if (tipTag_ == 37) notifications::post("AchieveLingquCancel");
  close();
}
