/*
 * Checks what the props of request 2151 do to a squad: one test uses two of them in the Lua
 * preparation and reads the outcome from the user data, the other taps them in the training popup.
 */
#include <algorithm>

#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Squads/Lineup/TrainPop.h"
#include "Util/Clock/Moments.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, ARecoveryCardLastsAWeekAndRestoresStaminaEachDay) {
  // Both props are used before stamina is lowered to 50, so the 100 expected for positions 1 to 11
  // has to come from the change of day, not from the use itself.
  playAs(Account::Manager, R"(
    ask(2151, {propId = 1123})
    ask(2151, {propId = 1120, playerId = find(club.cards, {position = 11}).id})
    for _, card in pairs(club.cards) do card.stamina, card.form = 50, 5 end
    club.day = "2026-03-03")");
  EXPECT_EQ(Util::getDayCount(user().getTeamTiliCardTime()), 7);
  EXPECT_EQ(user().playerStatusCardDic.count(), 1);
  for (auto [id, card] : user().playerDic) {
    const int position = card.getPosition();
    EXPECT_EQ(card.getTili(), position >= 1 && position <= 11 ? 100 : 50) << position;
    EXPECT_EQ(card.getZhuangTai(), position == 11 ? 1 : 5) << position;
  }
}

TEST_F(GameTest, StaminaCardsCanBeUsedUntilNoneIsLeft) {
  net().answer("1186", R"({"code":200,"data":{"list":[{"id":1121,"num":1},{"id":742,"num":9}]}})");
  TrainPop::show(2, show(make<Layer>()), {});
  step(0.5f);
  const auto use = [this](int item) {
    const auto buttons = find("use");
    const auto button = std::ranges::find(buttons, item, &Node::tag);
    ASSERT_NE(button, buttons.end());
    tap(*button);
    step(0.5f);
  };
  use(1121);
  EXPECT_EQ(net().last("2151")["propId"].asString(), "1121");
  // The list holds one piece of 1121. Its button is still found after that piece is gone, but the
  // second tap must not send another request.
  use(1121);
  EXPECT_EQ(net().count("2151"), 1);
}

}  // namespace
