#include <gtest/gtest.h>

#include <chrono>
#include <thread>

#include "Base/ConfigInfo.h"
#include "Base/Keys.h"
#include "Base/Ui.h"
#include "Net/Pending.h"
#include "engine/base/mainthread.h"
#include "sample/server/server.h"
#include "tests/driver/net.h"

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
  void open() { bag.send(this, &BagScreen::onBag, &BagModel::open, "衬衫 \"1\""); }
  void onBag(BagModel& model) {
    codes.push_back(model.getCode());
    coin = model.coin;
  }
  bool wait(size_t answers) {
    const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(10);
    while (codes.size() < answers && std::chrono::steady_clock::now() < end) {
      runWaitingOnMain();
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
    }
    return codes.size() == answers;
  }
};

TEST(RequestRoad, LeadsToTheServerAndBackWhateverHappensThere) {
  sample::Server server({.world = TestNet::world(), .signingKeys = keys().signing});
  server.answer("1037", parseJson(R"({"code":200,"data":{"coin":"70"}})"));
  ConfigInfo::getInstance()->saveLatestServerInfo(1, "一区", server.address() + "game/");
  const Ui kept = ui;
  static int loading = 0;
  ui.loading = [](bool shown, const std::string&) { loading += shown ? 1 : -1; };

  BagScreen screen;
  screen.open();
  EXPECT_EQ(loading, 1);
  ASSERT_TRUE(screen.wait(1));
  EXPECT_EQ(screen.coin, 70);
  ASSERT_EQ(server.requests("1037").size(), 1u);
  EXPECT_EQ(server.requests("1037")[0].fault, "");
  EXPECT_EQ(server.requests("1037")[0].data["name"].asString(), "衬衫 \"1\"");

  using Trouble = sample::Server::Trouble;
  for (const Trouble trouble : {Trouble::Error, Trouble::CutOff, Trouble::None}) {
    server.trouble("1037", trouble);
    screen.open();
    ASSERT_TRUE(screen.wait(screen.codes.size() + 1));
    EXPECT_EQ(screen.codes.back(), trouble == Trouble::None ? 200 : 0);
    EXPECT_EQ(loading, 0);
  }
  server.trouble("1037", Trouble::Hang);
  const size_t asked = server.requests().size();
  screen.open();
  for (int i = 0; i < 5000 && server.requests().size() == asked; ++i)
    std::this_thread::sleep_for(std::chrono::milliseconds(2));
  screen.bag.drop();  // the screen closes
  EXPECT_EQ(loading, 0);
  server.release();
  screen.open();
  EXPECT_TRUE(screen.wait(5));
  ui = kept;
}

}  // namespace
