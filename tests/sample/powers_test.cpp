/*
 * Checks that the sample server's Lua code and the game arrive at the same powers and ratings. The
 * helper runs powers() on the server and sets the result against the getters of user(), for the
 * team as a whole and card by card. The last test sends requests to a server of its own from two
 * threads, while the main thread also carries out the work that waits for it.
 */
#include <future>

#include "Base/Keys.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"
#include "engine/base/mainthread.h"
#include "sample/server/server.h"
#include "tests/driver/game_test.h"

namespace {

// An account has to be chosen with playAs first. A card that the server leaves out reads as 0 and
// so fails unless the game's value is 0 too.
void expectPowersAsOnServer(GameTest& game) {
  const Json::Value values = game.onServer("powers()");
  EXPECT_EQ(values["power"].asInt(), user().getTotalZhanli());
  EXPECT_EQ(values["rating"].asInt(), user().getTotalZonghe());
  EXPECT_EQ(values["front"].asInt(), user().getZongheQianchang());
  EXPECT_EQ(values["mid"].asInt(), user().getZongheZhongchang());
  EXPECT_EQ(values["back"].asInt(), user().getZongheHouchang());
  for (auto [id, card] : user().playerDic) {
    const Json::Value& one = values["cards"][std::to_string(id)];
    EXPECT_EQ(one["power"].asInt(), card.getZhanLi()) << id;
    EXPECT_EQ(one["rating"].asInt(), card.getZonghe()) << id;
  }
}

// The server's formulas must not change the game's own team state.
TEST_F(GameTest, TheSampleServerComputesTheSamePowersAsTheGame) {
  for (const Account account : {Account::Veteran, Account::Manager}) {
    playAs(account);
    expectPowersAsOnServer(*this);
  }
  const int before = user().getTotalZhanli();
  // Raises the levels in the server's copy of the club only, so its power must grow while the
  // game's stays at the earlier value.
  onServer("for _, card in pairs(club.cards) do card.level = card.level + 10 end");
  EXPECT_GT(onServer("powers().power").asInt(), before);
  EXPECT_EQ(user().getTotalZhanli(), before);
}

// The server computes powers on the game's thread, which may be sending it a request at the same time.
TEST_F(GameTest, TheSampleServerComputesPowersOnTheGamesThread) {
  sample::Server server({.world = TestNet::world(), .signingKeys = keys().signing, .gameRuns = true});
  const auto ask = [&] { return server.run("powers().power", Account::Manager).asInt(); };
  // The other thread's request may need this thread to compute the powers. Hence the loop below
  // runs waiting work between waits of 1 ms; calling get() at once could block the very thread
  // that has to do that work.
  auto answer = std::async(std::launch::async, ask);
  EXPECT_EQ(ask(), user().getTotalZhanli());
  while (answer.wait_for(std::chrono::milliseconds(1)) != std::future_status::ready) runWaitingOnMain();
  EXPECT_EQ(answer.get(), user().getTotalZhanli());
}

}  // namespace
