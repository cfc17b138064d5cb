/*
 * Sends requests over a real connection to a sample server and checks that each one ends with
 * exactly one result, whatever the server does. Responses reach the screen only when the main
 * thread runs its waiting work, so BagScreen::wait() has to keep doing that while time passes. The
 * tests also follow the doubtful flag of the user data, which tells whether the server may have
 * carried out a request whose result is unknown. The last test loads a very large club through the
 * game's own screens and models.
 */
#include <gtest/gtest.h>

#include <chrono>
#include <thread>

#include "Base/ConfigInfo.h"
#include "Base/Keys.h"
#include "Base/UiHooks.h"
#include "Model/Cards/Card/PlayerListModel.h"
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Net/Pending.h"
#include "Util/Team/UserData.h"
#include "engine/base/mainthread.h"
#include "engine/scene/taps.h"
#include "sample/server/server.h"
#include "tests/driver/game_test.h"

namespace {

struct BagModel : BaseModel {
  bool open(const std::string& name, Call<> done) { return post(1037, {{"name", name}}, &BagModel::openCb, done); }
  int coin = 0;
  void openCb(const Json::Value& data) { coin = integer(data, "coin"); }
};

struct BagScreen : Object {
  Pending<BagModel> bag;
  std::vector<int> codes;
  int coin = 0;
  void open() {
    // Marks the request as caused by a tap for as long as this object exists, so it must be
    // declared before the request is sent.
    const taps::CausedByTap tap(true);
    bag.send(this, &BagScreen::onBag, &BagModel::open, "衬衫 \"1\"");
  }
  void onBag(BagModel& model) {
    codes.push_back(model.getCode());
    coin = model.coin;
  }
  // Takes the total number of answers since the screen was made, not the number still to come. It
  // gives up after ten seconds, and it also returns false if there are more answers than expected.
  bool wait(size_t answers) {
    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(10);
    while (codes.size() < answers && std::chrono::steady_clock::now() < end) {
      runWaitingOnMain();
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }
    return codes.size() == answers;
  }
};

TEST(RequestRoad, ARequestEndsWithAResultWhateverHappensOnTheServer) {
  // The server is given the same signing keys that the client uses for its requests.
  sample::Server server({.world = TestNet::world(), .signingKeys = keys().signing});
  server.answer("1037", parseJson(R"({"code":200,"data":{"coin":"70"}})"));
  ConfigInfo::getInstance()->saveLatestServerInfo(1, "一区", server.address() + "game/");
  const UiHooks kept = uiHooks;
  // Goes up when the loading sign is shown and down when it is hidden, so it must be back at 0
  // after each request. It is static because the hook's lambda captures nothing.
  static int loading = 0;
  uiHooks.loading = [](bool shown, const std::string&) { loading += shown ? 1 : -1; };

  BagScreen screen;
  screen.open();
  EXPECT_EQ(loading, 1);
  ASSERT_TRUE(screen.wait(1));
  EXPECT_EQ(screen.coin, 70);
  ASSERT_EQ(server.requests("1037").size(), 1u);
  EXPECT_EQ(server.requests("1037")[0].fault, "");
  EXPECT_EQ(server.requests("1037")[0].data["name"].asString(), "衬衫 \"1\"");

  using Trouble = sample::Server::Trouble;
  // The first three troubles strike after the request has reached the server, so the client cannot
  // know whether it was carried out: the code is 0 and the data becomes doubtful. The last round
  // shows that a normal answer sets no doubt.
  for (const Trouble trouble : {Trouble::Lost, Trouble::Error, Trouble::CutOff, Trouble::None}) {
    const size_t requestsBefore = server.requests().size();
    server.trouble("1037", trouble);
    user().setDoubtful(false);
    screen.open();
    ASSERT_TRUE(screen.wait(screen.codes.size() + 1));
    EXPECT_EQ(user().getDoubtful(), trouble != Trouble::None) << "the server may have carried out the request";
    EXPECT_EQ(screen.codes.back(), trouble == Trouble::None ? 200 : 0);
    EXPECT_EQ(server.requests().size(), requestsBefore + 1) << "a request that may cost money is sent only once";
    EXPECT_EQ(loading, 0);
  }
  server.trouble("1037", Trouble::Hang);
  const size_t requestsAtFirst = server.requests().size();
  screen.open();
  // Waits up to 5000 times 2 ms, ten seconds, until the server has the request. Without this,
  // drop() could come before the request had arrived.
  for (int i = 0; i < 5000 && server.requests().size() == requestsAtFirst; ++i)
    std::this_thread::sleep_for(std::chrono::milliseconds(2));
  screen.bag.drop();  // the screen closes
  EXPECT_EQ(loading, 0);
  server.release();
  screen.open();
  // One answer at first, four from the loop and this one make 6. The dropped request adds none,
  // even after the server releases it.
  EXPECT_TRUE(screen.wait(6));
  uiHooks = kept;
}

TEST(RequestRoad, ARequestThatNeverReachedTheServerLeavesTheClubsDataValid) {
  ConfigInfo::getInstance()->saveLatestServerInfo(1, "一区", "http://127.0.0.1:1/game/");
  user().setDoubtful(false);
  BagScreen screen;
  screen.open();
  ASSERT_TRUE(screen.wait(1));
  EXPECT_EQ(screen.codes.back(), 0);
  // No connection was made, so the server cannot have acted on the request. That is the difference
  // from the troubles above, which have the same code 0.
  EXPECT_FALSE(user().getDoubtful());
}

// Has one Pending for each list, as a single one takes only one request at a time and both lists
// are asked for together.
struct Lists : Object {
  Pending<PlayerListModel> cards_;
  Pending<EquipmentModel> pieces_;
  int cards = 0, pieces = 0;
  void ask() {
    cards_.ask(this, &Lists::onCards, &PlayerListModel::getPlayerList);
    pieces_.ask(this, &Lists::onPieces, &EquipmentModel::getEquipmentList);
  }
  void onCards(PlayerListModel& model) { cards = model.playerListDic.count(); }
  void onPieces(EquipmentModel& model) { pieces = model.equipmentDic.count(); }
};

// This club has more than twice as many cards and pieces of equipment as the greatest collector.
TEST_F(GameTest, AVeryLargeClubCanLogInAndLoadItsLists) {
  constexpr int kCards = 3000, kPieces = 5000;
  // The script sets 34 fields on each card and 5 on each piece of equipment, which makes 3000 * 34
  // + 5000 * 5 = 127,000 values. Any limit on the size of a response has to leave room for this.
  playAs(Account::Veteran, formatted(R"(
      for i = 1, %d do
        addCard(10030101, {level = 49, star = 5, gradation = 7, tq = 140, ts = 8, tc = 7, tg = 7, tj = 8, tqd = 7, td = 7,
                           skillBreach = 5, tp = 12, tv = 10, riseAtk = 5, riseDef = 5, riseGk = 5, attack = 8, defend = 8,
                           gatekeeper = 8, lock = 1, wound = 0, day = 0, bind = 1, counterStage = 2, reformLevel = 1,
                           reformCount = 2, reformLevel7 = 1, reformLevel8 = 1, reformLevel9 = 1, reformLevel10 = 1,
                           skinId = 0, outStatus = 0, skinAttr = 0, reformSenior = 0})
      end
      for i = 1, %d do addEquipment(3115, {level = 50, authType = 3, authCount = 10, authValue = 120, lock = 1}) end)",
                                     kCards, kPieces));
  // 2 << 20 is 2,097,152, so the login response alone is longer than two million characters.
  EXPECT_GT(compactJson(onServer("ask(1001, {})")).size(), 2u << 20);
  EXPECT_GT(user().playerDic.count(), kCards);
  EXPECT_GT(user().equipmentDic.count(), kPieces);
  const auto lists = make<Lists>();
  lists->ask();
  step();
  // A failed request would leave the count at 0, because ask() calls the handlers only after a
  // success.
  EXPECT_EQ(lists->cards, user().playerDic.count());
  EXPECT_EQ(lists->pieces, user().equipmentDic.count());
}

}  // namespace
