/*
 * Names the screens of the stadium contention, most of them layers made with fixed arguments. The
 * command screens need more: CommandedBoard waits for the board to be ready and then drives it as
 * a player would. The defence and attack screens show the same map from a home and a rival ground.
 */
#include "Scenes/Clans/Contention/ContentionRanks.h"
#include "Scenes/Clans/Contention/NewStaBuildingLayer.h"
#include "Scenes/Clans/Contention/NewStaContentionLayer.h"
#include "Scenes/Clans/Contention/SocietyStadiumInfoLayer.h"
#include "Scenes/Clans/Contention/SocietyStadiumLimitPop.h"
#include "Scenes/Clans/Contention/SocietyStadiumRulesPop.h"
#include "Scenes/Clans/Contention/StadiumHolderView.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Defence and attack differ just in the ground number: 1 is the home ground and 4 the rival one,
// both on map 4.
constexpr int kSampleMap = 4, kHomeGround = 1, kRivalGround = 4;

// The board of a stadium. As soon as its data is loaded, it opens the commands, and then gives one of them.
class CommandedBoard : public NewStaBuildingLayer {
 public:
  // The commands may not be shown yet at construction, so command is scheduled and checks again
  // until they are.
  explicit CommandedBoard(int code) : NewStaBuildingLayer(kSampleMap), code_(code) {
    schedule(&CommandedBoard::command);
  }

 private:
  void command() {
    auto* commands = find<Widget>("commands");
    // Returns without unscheduling, so the check is repeated at the next tick. The widget itself
    // must exist from the first tick, as the pointer is used unchecked.
    if (!commands->isShown()) return;
    // Stops the schedule before touching the widget, so the commands are opened once and not again
    // at every tick.
    unschedule(&CommandedBoard::command);
    commands->sendTouch(TouchEvent::Ended);
    // Code 0 leaves the commands open with none given, as in the commands screen. kTarget and
    // kFocus go on to the named command.
    if (code_) SocietyStadiumCommandPop::tell(code_);
  }
  int code_;
};

Ref<Layer> positionLimit() {
  StadiumContentionVo limit;
  limit.setLimitLevel(60);
  limit.setLimitChairman(1);
  return make<SocietyStadiumLimitPop>(limit, SocietyStadiumLimitPop::Edited());
}

void openSocietyStadiumRulesPop() { SocietyStadiumRulesPop::show(); }

// One class covers commands, target and focus, which differ just in the code passed to
// CommandedBoard.
const Screen contentionScreens[] = {
    {"contention", +[] { return make<NewStaContentionLayer>(); }},
    {"contention rules", &over<openSocietyStadiumRulesPop>},
    {"contention society", +[] { return make<NewStaClubInfoPop>(2); }},
    {"contention ranking", +[] { return make<NewStaRankPop>(); }},
    {"contention board", +[] { return make<NewStaBuildingLayer>(kSampleMap); }},
    {"contention commands", +[] { return make<CommandedBoard>(0); }},
    {"contention target", +[] { return make<CommandedBoard>(SocietyStadiumCommandPop::kTarget); }},
    {"contention focus", +[] { return make<CommandedBoard>(SocietyStadiumCommandPop::kFocus); }},
    {"contention scores",
     +[] { return make<SocietyStadiumContentionRank>("", 0, SocietyStadiumContentionRank::kScores); }},
    {"contention news", +[] { return make<SocietyStadiumMessagePop>(); }},
    {"contention revenge", +[] { return make<SocietyStadiumRevengePop>(); }},
    {"contention defence", +[] { return make<SocietyStadiumInfoLayer>(kSampleMap, kHomeGround); }},
    {"contention attack", +[] { return make<SocietyStadiumInfoLayer>(kSampleMap, kRivalGround); }},
    {"contention limit", &positionLimit}};

Ref<StadiumHolderView> stadiumHolder() {
  const auto view = make<StadiumHolderView>("1-100302", 401, 4);
  // The parameters are set after construction and before the view is returned, so it is complete
  // when first shown.
  view->setStaParam(true, 0, 2);
  return view;
}
const Screen holderView{"view of a stadium holder", &stadiumHolder};

}  // namespace
