// The response to the game login, whole and damaged.
#include <functional>

#include "Data/Coaches/CoachData.h"
#include "Data/Grounds/StadiumCheerData.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Model/Start/Login/LoginModel.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/EquipCollection.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "host/desktop/places.h"
#include "tests/driver/game_test.h"

namespace {

// Keeps one undamaged response in whole_ and feeds variants of it to a new LoginModel. The team
// data behind user() is shared and outlives each read(), so a second read in the same test shows
// what a login clears and what it keeps.
class LoginResponse : public GameTest {
 protected:
  // Asked before a test replaces the answer to 1001, so whole_ holds the response as the sample
  // gives it.
  LoginResponse() { whole_ = net().answers().ask("1001"); }

  // Returns the model's code for this response.
  int read(const Json::Value& answer) {
    // The answer stays in place until the next set(), so it has to be set before loginGame() sends
    // the request. step() then lets the response arrive before the code is read.
    TestNet::answers().set("1001", answer);
    model_ = make<LoginModel>();
    model_->loginGame({});
    step();
    return model_->getCode();
  }
  // Works on a copy of whole_, so the changes of one call never reach the next. The callback gets
  // the "data" member, not the envelope around it.
  int readWith(const std::function<void(Json::Value&)>& change) {
    Json::Value answer = whole_;
    change(answer["data"]);
    return read(answer);
  }

  Json::Value whole_;
  Ref<LoginModel> model_;
};

TEST_F(LoginResponse, TheLoginFillsTheStateOfTheTeam) {
  ASSERT_EQ(read(whole_), 200);
  const Json::Value& data = whole_["data"];
  EXPECT_EQ(user().teamInfo.getCoin(), toLong(data["teamInfo"]["newCoin"].asString()));
  EXPECT_EQ(user().teamInfo.getStadiumLevel(), 8);
  EXPECT_EQ(user().teamInfo.getCoachHallLevel(), 9);
  // The response counts in milliseconds and the game in seconds, and the model sets its clock one
  // minute back: 1700000000000 becomes 1700000000 and then 1699999940.
  EXPECT_EQ(user().getServerTime(), number(data, "serverTime") / 1000 - 60);
  EXPECT_EQ(SchedulerUtil::getInstance()->serverTime, user().getServerTime());
  EXPECT_EQ(user().playerDic.count(), static_cast<int>(data["player"]["playerBattleInstance"].size()));
  EXPECT_EQ(user().equipmentDic.count(), static_cast<int>(data["eqList"].size()));
  EXPECT_EQ(user().coachDic.count(), 8);
  EXPECT_EQ(user().coachInfo.tactics[5], 150);
  EXPECT_EQ(user().badgeAddDic.at(4)->at(8)->value, 18);
  EXPECT_EQ(TipUtil::getInstance()->getDazhuanpanNum(), 2);
  // This id needs 64 bits. Cut to 32 bits it would become 510065409, and the lookup would miss the
  // entry.
  const HonourPlayerVo* honour = user().honourRecordDic.at(9100000001);
  ASSERT_TRUE(honour);
  EXPECT_EQ(honour->getAdvanced(), 1);
  EXPECT_GT(user().honourCardDic.at(9100000001)->getZhanLi(), 0);
}

TEST_F(LoginResponse, AReloadOfTheClubKeepsTheClockAndDataOfSinglePages) {
  ASSERT_EQ(read(whole_), 200);
  const long long before = SchedulerUtil::getInstance()->serverTime;
  user().teamInfo.setQianliProp(7);
  // The response now claims a time one day later. If the reload took it over, the clock would jump
  // by about 86340 seconds, far past the 60 that the check below leaves for the steps.
  whole_["data"]["serverTime"] = std::to_string((before + 86400) * 1000);
  // The first round reloads with complete data and gets 200. Its last line removes "noticeList",
  // so the second round gets 0. Neither a successful nor a failed reload may touch the clock or
  // the number set above.
  for (const int code : {200, 0}) {
    TestNet::answers().set("1001", whole_);
    model_->reloadClub({});
    step();
    EXPECT_EQ(model_->getCode(), code);
    EXPECT_LT(SchedulerUtil::getInstance()->serverTime, before + 60) << "the clock would skip midnight";
    EXPECT_EQ(user().teamInfo.getQianliProp(), 7) << "only its own page loads this number";
    whole_["data"].removeMember("noticeList");
  }
}

TEST_F(LoginResponse, ACardCombinesItsTemplateWithTheUsersTraining) {
  ASSERT_EQ(readWith([](Json::Value& data) {
              Json::Value& card = data["player"]["playerBattleInstance"][0];
              // The entry is tied to the card by the card's own id, and its addValue2 has to come
              // out as the first skill of that card.
              data["playerReformAdd"][0] = parseJson(formatted(
                  R"({"playerId": "%s", "type": 2, "addValue1": 0, "addValue2": 777})", card["i"].asString()));
              card["s"] = 8;
              card["z"] = 4321;
              // Neither of the two appended cards may reach playerDic: the first has no "i", and
              // the second has an id but names an academy entry that the response does not match.
              data["player"]["playerBattleInstance"].append(parseJson(R"({"p": 10030110, "t": 12})"));
              data["player"]["playerBattleInstance"].append(
                  parseJson(R"({"i": "77", "academyId": "5", "p": 10030110, "t": 0})"));
            }),
            200);
  // Taken from whole_, which readWith() left unchanged, so the size does not include the two
  // appended cards, while the id of the first card is the same in both.
  const Json::Value& sent = whole_["data"]["player"]["playerBattleInstance"];
  EXPECT_EQ(user().playerDic.count(), static_cast<int>(sent.size())) << "without an id, or unknown to the academy";
  const PlayerInstanceVo* card = user().playerDic.at(toLong(sent[0]["i"].asString()));
  ASSERT_TRUE(card);
  EXPECT_EQ(card->getSkillId1(), 777);
  EXPECT_EQ(card->getJuexingStatus(), 1);
  EXPECT_EQ(card->getZhanLi(), 4321);
  EXPECT_NE(card->getName(), "");
  EXPECT_FALSE(card->relationDic.empty());
}

TEST_F(LoginResponse, MissingListsClearSomeOfTheOldDataAndKeepTheRest) {
  ASSERT_EQ(readWith([](Json::Value& data) {
              data["activityList"] =
                  parseJson(R"([{"id": 1, "type": 7}, {"id": 2, "type": 7}, {"id": 3, "type": 16}])");
              data["supervisorList"] = parseJson(R"(["a", "", "b"])");
              data["teamList"] = parseJson(R"([{"teamUid": "1-100234"}])");
              data["corpsList"] = parseJson(R"([{"id": "9", "type": 4}])");
              data["courtBoost"] = parseJson(R"([{"boostSplace": 4, "pos": 2, "level": 3}])");
            }),
            200);
  // Activities are kept by type, so of the two with type 7 the later one, id 2, remains. The empty
  // entry among the three supervisors is skipped, which leaves two.
  EXPECT_EQ(ActivityUtil::getInstance()->activityDic.at(7)->getId(), 2);
  EXPECT_TRUE(TipUtil::getInstance()->getJijingOpenStatus());
  EXPECT_EQ(user().supervisorDic.count(), 2);
  EXPECT_TRUE(user().getCrossServerChampion());
  EXPECT_EQ(user().stadiumCheerDic.at(pairKey(3, 2))->getGrowthGrade(), 3);
  EXPECT_EQ(ClanUserData::getInstance()->corpsTypeDic.at("9")->value, 4);

  // Counted before the second login, because that login writes to the same user data.
  const int skills = user().clubSkillAddDic.count(), players = user().playerDic.count();
  ASSERT_EQ(
      readWith([](Json::Value& data) {
        for (const char* name : {"player", "clubSkillAdd", "posterInfoList", "teamList", "corpsList", "privilege"})
          data.removeMember(name);
      }),
      200);
  // Players and club skills survive a response without their lists, while the posters and the
  // types of the corps are emptied. A change from one behaviour to the other shows up here.
  EXPECT_EQ(user().playerDic.count(), players);
  EXPECT_EQ(user().clubSkillAddDic.count(), skills);
  EXPECT_TRUE(user().posterDic.empty());
  EXPECT_TRUE(user().getCrossServerChampion());
  EXPECT_TRUE(ClanUserData::getInstance()->corpsTypeDic.empty());
  EXPECT_EQ(user().teamInfo.getPrivilege(), 1);
}

TEST_F(LoginResponse, TheShowroomHasARedDotForEachKindThatTheEquipmentCompletes) {
  ASSERT_EQ(readWith([](Json::Value& data) {
              data["collectPositionList"] = parseJson(R"([{"type": 1, "minType": 1, "position": 1, "status": 1}])");
            }),
            200);
  // The tip is a bit mask with one bit for each kind, and a kind's bit has to be set exactly when
  // canActivate() agrees. The comparison with 0 is needed because a masked value such as 4 would
  // not equal true.
  for (int kind = 1; kind <= equipCollection::kKinds; ++kind)
    EXPECT_EQ((TipUtil::getInstance()->getEquipAchieveiTip() & equipCollection::bitOf(kind)) != 0,
              equipCollection::canActivate(user().equipCollectDic, kind))
        << kind;
}

TEST_F(LoginResponse, TheLoginEndsEarlyAtTutorialStepsAndFailsWithoutNeededData) {
  // At this step the login succeeds before it needs "teamInfo". The mail count of 0, although the
  // response says 9, shows that the rest of the data was not read.
  EXPECT_EQ(readWith([](Json::Value& data) {
              data["step"] = 2;
              data["newCount"] = 9;
              data.removeMember("teamInfo");
            }),
            200);
  EXPECT_NE(model_->getTeamName(), "");
  EXPECT_EQ(model_->getMailCount(), 0);
  EXPECT_EQ(readWith([](Json::Value& data) {
              data["legendStep"] = 4;
              data.removeMember("eqList");
            }),
            200);
  EXPECT_EQ(model_->getLegendStep(), 4);
  // Without a tutorial step each of these members is needed. Every round starts from a whole copy,
  // so exactly one is absent, and the log has to name that one.
  for (const char* needed : {"teamInfo", "eqList", "noticeList"}) {
    EXPECT_EQ(readWith([&](Json::Value& data) { data.removeMember(needed); }), 0);
    EXPECT_EQ(model_->getMsg(), "data error");
    EXPECT_TRUE(logged(formatted("the response to the login has no \"%s\"", needed)));
  }
}

// Each member of the response, however deep, is left out, set to null, and replaced by other types. Nothing may break.
TEST_F(LoginResponse, TheLoginSurvivesAnyDamageToItsResponse) {
  // One value for each way in which a reader can go wrong: no value, a negative index, a large
  // factor, text full of separators, a number that fits no integer type, and lists and objects
  // where something else is expected.
  const Json::Value others[] = {Json::Value(),
                                Json::Value(-1),
                                Json::Value(100000),  // the powers are sums of products, which have to fit
                                Json::Value("100000-100000#x|-"),
                                Json::Value(1e300),
                                Json::Value(Json::arrayValue),
                                parseJson(R"([null, 1, "x", [], {"a": 1}])"),
                                parseJson(R"({"a": {"a": 1}})")};
  // Damaged values that the reading lets through may do harm only when the powers are calculated
  // from them, so each accepted response is rated as well.
  const auto rate = [] {  // as after a successful login
    user().updatePlayersZhanli();
    user().calcAllPlayerZhanli();
  };
  int tried = 0;
  // Here part is a reference into all, so a change to it is sent with the whole response. Entries
  // of lists are only entered, not replaced themselves, and the recursion ends at plain values.
  const std::function<void(Json::Value&, Json::Value&)> damage = [&](Json::Value& all, Json::Value& part) {
    if (part.isArray())
      for (Json::Value& one : part) damage(all, one);
    if (!part.isObject()) return;
    for (const std::string& name : part.getMemberNames()) {
      const Json::Value before = part[name];
      part.removeMember(name);
      read(all);
      for (const Json::Value& other : others) {
        part[name] = other;
        if (read(all) == 200) rate();
        ++tried;
      }
      // Restored before going deeper, so that there is only one damage at a time and a failure
      // points to a single member.
      part[name] = before;
      damage(all, part[name]);
    }
  };
  // Shorter lists with the same members, and members that the sample's response lacks.
  Json::Value small = whole_;
  // Keeps the first entry of each list. Each member costs nine reads, one without it and eight
  // with other values, and every further entry would repeat them for the same members.
  const std::function<void(Json::Value&)> shorten = [&](Json::Value& part) {
    if (part.isArray() && part.size() > 1) part.resize(1);
    if (part.isArray() || part.isObject())
      for (Json::Value& inner : part) shorten(inner);
  };
  Json::Value& data = small["data"];
  shorten(data);
  const Json::Value more = parseJson(*files::readPath(places::sources() + "/tests/Scenes/Start/Login/members.json"));
  const auto merge = [](Json::Value& into, const Json::Value& added) {
    for (const std::string& name : added.getMemberNames()) into[name] = added[name];
  };
  merge(data, more["data"]);
  merge(data["honorPlayerList"][0], more["honour"]);
  merge(data["eqList"][0], more["piece"]);
  Json::Value& cards = data["player"]["playerBattleInstance"];
  // Each added card starts as a copy of the first and overrides some members. The ids have to
  // differ, or playerDic would hold fewer than the three cards expected below.
  for (const Json::Value& added : more["cards"]) {
    cards.append(cards[0]);
    merge(cards[cards.size() - 1], added);
  }
  // The starting point has to be accepted, or the damaged versions would fail early for the same
  // reason and test little.
  ASSERT_EQ(read(small), 200);
  EXPECT_EQ(user().playerDic.count(), 3);
  damage(small, data);
  // Comes last, since it overwrites the object that data refers to.
  for (const Json::Value& other : others) {
    small["data"] = other;
    read(small);
  }
  takeWarnings();  // about unknown players and equipment
  // Eight values are tried for each member, so this asks for at least 376 members and notices if
  // the sample shrinks or the recursion stops early.
  EXPECT_GT(tried, 3000);
  // The undamaged response still has to work on top of whatever the damaged ones left in the
  // shared data.
  EXPECT_EQ(read(whole_), 200);
}

}  // namespace
