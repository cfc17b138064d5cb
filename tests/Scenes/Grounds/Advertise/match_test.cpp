#include "Scenes/Grounds/Advertise/AdvertiseMatch.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kAdvertising{{.name = "brand challenge",
                             .start = STARTS(startAdPPYXPvpMatch(screen, 12, done)),
                             .command = 1804,
                             .parameters = R"({"brandId":"12"})",
                             .luaTypeName = "advertise",
                             .scripted = R"({"luaMatchStatus":1,$played})"},
                            {.name = "league challenge",
                             .start = STARTS(startAdLQZZPvpMatch(screen, 12, 3, done)),
                             .command = 1811,
                             .parameters = R"({"brandId":"12","matchRank":"3"})",
                             .luaTypeName = "advertise",
                             .scripted = R"({"luaMatchStatus":1,$played})"}};

class AdvertiseMatch : public Launcher {};

TEST_F(AdvertiseMatch, TheEventIsReadFromAnotherMemberIfTheScriptsPlayTheMatch) {
  useScript();
  for (const auto& [status, expected] : {std::pair{0, "plain"}, {1, "scripted"}}) {
    play("brand challenge", formatted(R"({"luaMatchStatus":%d,"eventDes":"plain","eventDesc":"scripted"})", status));
    EXPECT_EQ(model<AdvertisePvpModel>().getEventDes(), expected);
  }
}

}  // namespace
