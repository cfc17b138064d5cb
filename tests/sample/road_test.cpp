// The sample world contains all that the game requests between its start and a match.
#include <gtest/gtest.h>

#include "engine/base/files.h"
#include "engine/base/propertylist.h"
#include "engine/base/text.h"
#include "host/desktop/places.h"
#include "sample/maker/maker.h"
#include "sample/server/server.h"
#include "tests/sample/client.h"

namespace {

// The members depend on their order: the server needs the finished world and the keys, and the
// client needs the port that the server got.
class SampleRoad : public testing::Test {
 protected:
  // Static because it runs while server_ is being initialised. makeWorld returns a list of texts
  // that must be empty; the expectation prints them otherwise.
  static std::string world() {
    EXPECT_EQ(sample::makeWorld(places::sources() + "/sample", places::build() + "/world"), std::vector<std::string>{});
    return places::build() + "/world";
  }
  // Turns a full address into a path for the client. The server's address ends with a slash, and
  // the "- 1" keeps that slash as the start of the path.
  std::string path(const std::string& address) const { return address.substr(server_.address().size() - 1); }

  const std::array<std::string, 5> keys_{"0", "1", "2", "3", "4"};
  sample::Server server_{{.world = world(), .signingKeys = keys_}};
  SampleClient client_{server_.port(), keys_};
};

TEST_F(SampleRoad, PackagesAreAtTheAddressesThatTheServerGives) {
  const Json::Value servers = client_.ask("/update/getServerList")["data"];
  EXPECT_EQ(text(servers["serverList"][0], "url"), server_.address() + "s1/");
  // Follows the chain of answers: the server list gives the base address, and the resource version
  // names the folder below it.
  const std::string data = path(text(servers, "cosUrl")) + "kq/db/android/" +
                           text(client_.ask("/update/getResourceVer")["data"], "version") + "/";
  const std::string version = client_.get(data + "version");
  const std::string package = client_.get(data + "1.zip");
  ASSERT_GT(version.size(), 6u);
  // From its seventh character on, the version text holds the package's size in units of 1024
  // bytes, rounded up: 2049 bytes give (2049 + 1023) / 1024 = 3.
  EXPECT_EQ(toInt(version.substr(6)), static_cast<int>(package.size() + 1023) / 1024);
  // A zip file stores the names of its entries uncompressed, so they can be found in the raw bytes
  // without unpacking.
  for (const char* name : {"cache.db", "player.db", "equip.db"})
    EXPECT_NE(package.find(name), std::string::npos) << name;

  const std::string scripts = text(client_.ask("/update/getEngineVer")["data"], "version");
  EXPECT_EQ(client_.get(path(text(servers, "staticUrl")) + "app/kq/lua/android/" + scripts + "/version"), scripts);
  EXPECT_EQ(scripts.size(), 5u);
  const Json::Value story = parsePropertyList(client_.get(path(text(servers, "cosUrl")) + "kq/story/filelist.xml"));
  EXPECT_TRUE(story["story"].isArray());
}

TEST_F(SampleRoad, ANewPlayerCanChooseAClubAndPlayAMatch) {
  const Json::Value account = client_.ask("/account/ucGetUserInfo", "\"sid\":\"x\",")["data"];
  EXPECT_GT(number(account, "uid"), 0);
  EXPECT_NE(text(account, "token"), "");

  client_.uid = "14-100234";
  // The step tells how far the new player has come: 0 at first, 2 once command 1003 has chosen a
  // club, and 3 once command 1002 has named the team. The commands must keep this order.
  EXPECT_EQ(client_.command(1001)["step"], 0);
  client_.command(1003, "\"clubId\":\"3\",");
  EXPECT_EQ(client_.command(1001)["step"], 2);
  client_.command(1002, "\"channel\":\"4\",\"teamName\":\"云顶新军\",");

  const Json::Value login = client_.command(1001);
  EXPECT_EQ(login["step"], 3) << "the tutorial begins";
  EXPECT_EQ(login["teamInfo"]["teamName"], "云顶新军");
  EXPECT_EQ(login["teamInfo"]["icon"], 20402);
  EXPECT_TRUE(login["noticeList"].isArray() && login["eqList"].isArray());
  std::set<int> places;
  // A set drops repeated places, and further values do no harm; what matters is that each of the
  // places 1 to 11 is filled.
  for (const Json::Value& player : login["player"]["playerBattleInstance"]) places.insert(player["t"].asInt());
  for (int place = 1; place <= 11; ++place) EXPECT_TRUE(places.contains(place)) << place;

  // Read before the match, so that the last line can demand that the purse grew by exactly the
  // coins which the match reported.
  const long long coin = toLong(text(login["teamInfo"], "newCoin"));
  const Json::Value match = client_.command(1073, "\"matchId\":\"10100\",");
  int home = 0, away = 0;
  // Goals of type 1 count for the home side and the others for the away side. Both sums must equal
  // the score in the match log.
  for (const Json::Value& goal : match["statistics"]["goalList"]) ++(goal["type"] == 1 ? home : away);
  EXPECT_EQ(home, match["matchLog"]["atkScore"].asInt());
  EXPECT_EQ(away, match["matchLog"]["defScore"].asInt());
  EXPECT_EQ(toLong(text(client_.command(1037), "coin")), coin + match["coin"].asInt());
}

}  // namespace
