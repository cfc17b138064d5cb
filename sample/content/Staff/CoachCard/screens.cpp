// A coach's card, and the screens that it opens.
#include "Scenes/Staff/CoachCard/CoachAwakeLayer.h"
#include "Scenes/Staff/CoachCard/CoachCardInfoLayer.h"
#include "Scenes/Staff/CoachCard/CoachEntranceLayer.h"
#include "Scenes/Staff/CoachCard/CoachEvolveLayer.h"
#include "Scenes/Staff/CoachCard/CoachNewTransferLayer.h"
#include "Scenes/Staff/CoachCard/CoachSelectPop.h"
#include "Scenes/Staff/CoachCard/CoachStudyLayer.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// The transfer preview needs both coaches; the other screens use the head coach at most.
constexpr int kHeadCoach = 20000002, kBeginner = 20000028;

// Owned goes to the layer twice, so both of its switches agree: true for the user's own card,
// false for one only to look at.
template <bool Owned>
Ref<CoachCardInfoLayer> coachCard() {
  return make<CoachCardInfoLayer>(*coachItemOf(user().coachDic.need(kHeadCoach)), Owned, Owned);
}

Ref<CoachAwakeLayer> awakening() {
  // A reference, not a copy: the top star stays on the user's coach, and screens built later find
  // it there.
  CoachInstanceVo& coach = user().coachDic.need(kHeadCoach);
  coach.setStar(kCoachTopStar);
  // The layer gets just the id, so the coach in the user data has to be complete before it is
  // made.
  CoachUtil::getInstance()->calcCoachDataItem(coach);
  return make<CoachAwakeLayer>(kHeadCoach);
}

Ref<CoachNewTransferShowPop> transferPreview() {
  using namespace coachTransfer;
  // Level and mastery are joined as bit flags in one argument, and the pop-up gets the outcome
  // already worked out.
  return make<CoachNewTransferShowPop>(
      outcomeOf(kLevel | kMastery, user().coachDic.need(kHeadCoach), user().coachDic.need(kBeginner), 60));
}

const Screen coachCardScreens[] = {
    {"coach card", &coachCard<true>},
    {"coach card to look at", &coachCard<false>},
    {"coach advance", +[] { return make<CoachEvolveLayer>(kHeadCoach); }},
    {"coach awakening", &awakening},
    {"coach study", +[] { return make<CoachStudyLayer>(kHeadCoach); }},
    {"coach study of nobody", +[] { return make<CoachStudyLayer>(); }},
    {"coach formations", +[] { return make<CoachSelectPop>(Call<int>(), 8, 3); }},
    {"coach transfer", +[] { return make<CoachEntranceLayer>(kHeadCoach); }},
    {"coach transfer preview", &transferPreview},
    {"coach reset", +[] { return make<CoachEntranceLayer>(kHeadCoach, CoachEntranceLayer::kReset); }}};

}  // namespace
