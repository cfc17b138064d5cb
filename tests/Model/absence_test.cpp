// Successful responses that are empty, or lack a needed member.
#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Model/Home/Email/EmailModel.h"
#include "Model/Readers/Balances.h"
#include "tests/Model/model_test.h"

namespace {

using AbsentMembers = ModelTest;

TEST_F(AbsentMembers, NullIsAnEmptyListForNoticesButAnErrorForStadiums) {
  using Contention = SocietyStadiumModel;
  struct {
    const char* data;
    // The codes expected from the four requests that need a list: 200 for success, 0 for a
    // response that is refused.
    int notices, stadiums, positions, ranks;
  } cases[] = {{"null", 0, 0, 0, 0},
               {"{}", 0, 0, 0, 0},
               {R"({"list":0,"filedList":0,"positionList":0,"rankList":0})", 0, 0, 0, 0},
               {R"({"list":null,"filedList":null,"positionList":null,"rankList":null})", 200, 0, 0, 0},
               {R"({"list":[],"filedList":[],"positionList":[],"rankList":[]})", 200, 200, 200, 200}};
  for (const auto& c : cases) {
    SCOPED_TRACE(c.data);
    // All the commands get the same data, so each row compares how the requests judge one and the
    // same response. A member that belongs to another request does no harm.
    for (const int command : {1037, 1653, 1656, 1661, 1663}) answerWith(command, c.data);
    EXPECT_EQ(ask(&EmailModel::getSystemAfficheList)->getCode(), c.notices);
    EXPECT_EQ(ask(&Contention::getStadiumsInfo, false)->getCode(), c.stadiums);
    EXPECT_EQ(ask(&Contention::getStadiumDefendInfo, 1, false)->getCode(), c.positions);
    EXPECT_EQ(ask(&Contention::getContentionRank)->getCode(), c.ranks);
    // An attack needs none of these members. Even {} is enough for it, and only a response that is
    // null as a whole fails.
    EXPECT_EQ(ask(&Contention::attack)->getCode(), std::string_view(c.data) == "null" ? 0 : 200);
  }
}

TEST_F(AbsentMembers, ABalanceThatIsMissingInTheResponseStaysUnchanged) {
  TeamInfoVo& team = user().teamInfo;
  // Each of these has to count as "no balance sent": no object, no member, null, or an empty
  // string. In the last one "diamond" is not the name that is looked up, since the list below
  // binds the diamonds to "userDiamond".
  for (const char* data : {"null", "[]", "{}", R"({"coin":null,"userDiamond":""})", R"({"diamond":1})"}) {
    // Both balances are set again in each round, so that a value overwritten by one response
    // cannot affect the check of the next.
    team.setCoin(70);
    team.setDiamond(7);
    storeBalances(parseJson(data), {{"userDiamond", &TeamInfoVo::mDiamond}, FIELDS(TeamInfoVo, Coin)});
    EXPECT_EQ(team.getCoin(), 70) << data;
    EXPECT_EQ(team.getDiamond(), 7) << data;
  }
  // A 0 that was really sent is a balance and has to be stored, unlike the missing ones above. The
  // coins, sent as a string, need more than 32 bits.
  storeBalances(parseJson(R"({"coin":"5000000000","userDiamond":0})"),
                {{"userDiamond", &TeamInfoVo::mDiamond}, FIELDS(TeamInfoVo, Coin)});
  EXPECT_EQ(team.getCoin(), 5000000000);
  EXPECT_EQ(team.getDiamond(), 0);
}

TEST_F(AbsentMembers, ABalanceThatIsMissingInTheResponseIsLoggedOnce) {
  // Among the balances only the coins are left out, so the log must name "coin" and must not
  // complain about "diamond".
  answerWith(1037, R"({"list":[],"tili":9,"jingli":9,"diamond":9})");
  const std::string missing = R"(command 1037: the response has no "coin")";
  ask(&EmailModel::getSystemAfficheList);
  EXPECT_TRUE(logged(missing));
  EXPECT_FALSE(logged(R"(no "diamond")"));
  // This empties the log only. The second request gets the same answer and stays silent, so what
  // was reported has to be remembered beyond a single request.
  forget();
  ask(&EmailModel::getSystemAfficheList);
  EXPECT_FALSE(logged(missing));
}

}  // namespace
