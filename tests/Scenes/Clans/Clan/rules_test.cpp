/*
 * Checks the rules of the clan without walking through its screens. The first group calls pure
 * functions with tables of cases, or asks the scripted server directly through onServer, moving
 * the clock where a rule depends on the day. The second group puts a JSON response in place with
 * answerWith, carries out one ClanModel call and reads back the model it returns. Some of those
 * calls also write to the shared ClanUserData, so these tests seed the store first and then check
 * what was replaced or kept.
 */
#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanHeader.h"
#include "Scenes/Clans/ClanDaily/SignAwards.h"
#include "Scenes/Clans/ClanMembers/MemberRules.h"
#include "Util/Team/ClanUserData.h"
#include "tests/Model/model_test.h"

namespace {

using ClanRules = GameTest;
using ClanResponses = ModelTest;

TEST_F(ClanRules, TheExperienceBarShowsTheProgressWithinTheLevel) {
  const struct {
    // The percentage is cut, not rounded: 3 of 7 is 42.86 and shows 42. Values outside the range
    // end at 0 or 100, and a maximum of 0 gives 0 instead of a division by zero. At the highest
    // level, 5 here, the bar is full whatever the experience. The last case fails if exp * 100 is
    // computed in 32 bits.
    int level, exp, maxExp, percent;
  } cases[] = {{3, 3, 7, 42}, {3, 9, 7, 100}, {3, -1, 7, 0},
               {3, 5, 0, 0},  {5, 0, 0, 100}, {3, 1'000'000'000, 2'000'000'000, 50}};
  for (const auto& one : cases) {
    ClanMainVo clan;
    clan.setExpLevel(one.level), clan.setExpMaxLevel(5), clan.setExp(one.exp), clan.setMaxExp(one.maxExp);
    EXPECT_EQ(clanExpPercent(clan), one.percent) << one.exp << "/" << one.maxExp;
  }
}

TEST_F(ClanRules, ANewMemberFindsAPlaceInAFormationAndHisClanNeverMeetsItself) {
  onServer("club.level = 80");
  onServer("ask(1710, {corpsId = 250001})");
  const Json::Value entered = onServer("ask(2006, {formation = 1})");
  EXPECT_EQ(entered["myFormation"], 1);
  EXPECT_EQ(entered["teamList"].size(), 5u);
  // The filter keeps the entries with the id of the joined clan, so a length of 1 means that it is
  // listed exactly once; a clan added a second time for its new member would give 2.
  EXPECT_EQ(onServer("#list(ask(2029).corpsList, function(one) return one.corpsId == 250001 and one or nil end)"), 1);
  EXPECT_EQ(onServer("#list(ask(1726, {type = 1, formation = 1}).rankList, "
                     "function(one) return one.id == 250001 and one or nil end)"),
            1);
}

TEST_F(ClanRules, OtherClubsApplyEachMorning) {
  playAs(Account::Veteran);
  onServer("ask(1783, {type = 3})");  // refuses all
  // The list has to be empty first, or the three applications of the next morning could be left
  // over from the day before.
  EXPECT_EQ(onServer("#ask(1782).list"), 0);
  setTime("2026-03-05 09:00:00");
  EXPECT_EQ(onServer("#ask(1782).list"), 3);
}

TEST_F(ClanRules, AClanNeverHasTwoMatchesOnOneEvening) {
  playAs(Account::Veteran);
  setTime("2026-03-08 21:00:00");
  // Gathers the matches of the four levels and the seven numbered ones of 1955, then marks each
  // date on which the own clan plays. A date marked twice is returned and appears in the failure.
  // If the clan has no match, next(dates) is nil and so is the result, which keeps an empty
  // schedule from passing. A match listed by two requests would count as two.
  EXPECT_EQ(onServer(R"((function()
    local dates, matches, own = {}, {}, ask(1708).id
    for level = 1, 4 do
      for _, match in ipairs(ask(1717, {type = level}).matchList) do table.insert(matches, match) end
    end
    for number = 1, 7 do table.insert(matches, ask(1955)["matchvo" .. number]) end
    for _, match in ipairs(matches) do
      if match.homeId == own or match.visitingId == own then
        if dates[match.matchDate] then return match.matchDate end
        dates[match.matchDate] = true
      end
    end
    return next(dates) and "none"
  end)())"),
            "none");
}

TEST_F(ClanRules, TheMemberMenuDependsOnTheRanksOfThePlayerAndTheMember) {
  // A 0 stands for no menu, because value_or turns a missing kind into the zero value. For
  // example, own rank 2 facing rank 1 reads kinds[1][0] = 0, while rank 1 facing rank 2 reads
  // kinds[0][1] = 1.
  const int kinds[3][3] = {{2, 1, 3}, {0, 2, 3}, {0, 0, 0}};  // by own rank and the target's
  for (int own = 1; own <= 3; ++own)
    for (int target = 1; target <= 3; ++target)
      EXPECT_EQ(memberPopKind(own, target).value_or(ClanMemberPop::Kind{}), kinds[own - 1][target - 1])
          << own << target;
}

TEST_F(ClanRules, TheConfirmationOfAMemberActionDependsOnTheActionAndTheRanks) {
  const struct {
    // The ranks describe the whole clan, because the question depends on who else is in it: rank 1
    // who quits alone gets another text than one with members left. Stepping down needs a member
    // of rank 2, who is named in the question; with {1, 3} there is none and the question is
    // empty.
    std::vector<int> ranks;
    size_t target;
    int action;
    std::string question;
  } cases[] = {{{1}, 0, kQuitClan, texts::clanNew("mamage_tip")},
               {{1, 3}, 0, kQuitClan, texts::clanNew("leave_tip")},
               {{1, 2}, 1, kQuitClan, texts::clanNew("leave_tip")},
               {{1, 3}, 0, kDemoteMember, ""},
               {{1, 2}, 0, kDemoteMember, texts::clanNew("manage_tip1", "club 1")},
               {{1, 2}, 1, kPromoteMember, texts::clanNew("manage_tip1", "club 1")},
               {{1, 2}, 1, kDemoteMember, ""},
               {{1, 3}, 1, kPromoteMember, ""},
               {{1, 2, 3}, 2, kExpelMember, texts::clanNew("manage_tip2", "club 2")}};
  for (const auto& one : cases) {
    ClanMembers all;
    for (const int rank : one.ranks) {
      all.push_back(make<ClanMemberVo>());
      all.back()->setCorpsType(rank);
      // The name is built after push_back, so the first member is "club 0" and the names match the
      // indices in the cases.
      all.back()->setTeamName(formatted("club %d", all.size() - 1));
    }
    // The pointer difference prints the index of the failing case.
    EXPECT_EQ(memberQuestion(*all[one.target], one.action, all), one.question) << &one - cases;
  }
}

TEST_F(ClanRules, TheSignInShowsAClaimableAwardBeforeTheNextOneThatIsOutOfReach) {
  // Each digit is the status of one award: 1 can be claimed, 2 is claimed, 0 is out of reach. In
  // "02010" the 1 at index 3 goes before the 0 at index 0; in "22000" there is no 1, so the first
  // 0 is taken. When all are claimed the last one is returned, but an unknown status in its place
  // gives none.
  const std::pair<std::string, int> cases[] = {{"00000", 0}, {"22100", 2}, {"02010", 3},
                                               {"22000", 2}, {"22222", 4}, {"22229", -1}};
  for (const auto& [statuses, expected] : cases) {
    SignAwards::Awards awards;
    for (const char status : statuses) awards.emplace_back(make<ClanSignAwardVo>())->setSignStatus(status - '0');
    // A negative expectation is tested before the cast, so -1 is not used as an index.
    EXPECT_EQ(SignAwards::next(awards), expected < 0 ? nullptr : awards[static_cast<size_t>(expected)].get())
        << statuses;
  }
}

TEST_F(ClanRules, ARequestForFragmentsTakesGiftsOnlyFromOthersAndWhileItIsOpen) {
  // Five fragments are needed. The number given matters with status 1, where 4 leaves room and 5
  // does not; status 2 is closed even with none given, and status 0 takes gifts even at 5.
  const struct {
    int own, status, given;
    bool takes;
  } cases[] = {{1, 1, 0, false}, {0, 1, 4, true}, {0, 1, 5, false}, {0, 2, 0, false}, {0, 0, 5, true}};
  for (const auto& one : cases) {
    ClanDebrisVo request;
    request.setMyStatus(one.own), request.setGiveStatus(one.status), request.setGiveNum(one.given),
        request.setNeedNum(5);
    EXPECT_EQ(request.takesGifts(), one.takes) << &one - cases;
  }
}

TEST_F(ClanResponses, TheClansMainResponseFillsModelAndStore) {
  ClanUserData& store = *ClanUserData::getInstance();
  // This old entry has to disappear: the ids in the response replace the stored ones and are not
  // added to them.
  store.corpsTypeDic.set("1", make<Box<int>>(1));
  // The response holds the awkward inputs: a clan without a rank, which reads as 0, two matches of
  // the same type, of which the later one stays, and an id too large for 32 bits. The stage is
  // filed under its lastScore, 100.
  answerWith(1708, R"({"joinStatus":1,"level":3,"corpsList":[{"id":4},{"rank":7}],
      "matchList":[{"type":2,"id":1},{"type":2,"id":9}],"rankList":[{"topScore":1,"lastScore":100}],
      "idList":[{"id":9000000001,"type":4}],"jinBiaoSaiIdList":[{"id":"1025","formation":2}]})");
  const auto model = carryOut(&ClanModel::clanMain);
  EXPECT_EQ(model->getMyJoinStatus(), 1);
  EXPECT_EQ(model->clanMainVo->getExpLevel(), 3);
  EXPECT_EQ(model->corpsListDic.at(0)->getRank(), 0);
  EXPECT_EQ(model->corpsListDic.at(1)->getRank(), 7);
  EXPECT_EQ(model->matchInfoDic.at(2)->getId(), 9);
  EXPECT_TRUE(model->stageDic.has(100));
  EXPECT_EQ(store.corpsTypeDic.keys(), std::vector<std::string>{"9000000001"});
  // Clan 1025 is listed with formation 2, so the colour differs for that formation and not for
  // formation 1 of the same clan.
  EXPECT_EQ(store.getClanNameColor(1025, 2).g, 0);
  EXPECT_EQ(store.getClanNameColor(1025, 1).g, 255);
}

TEST_F(ClanResponses, AClaimedSignInAwardChangesOnlyTheBalancesInItsResponse) {
  answerWith(1978,
             R"({"diamond":3,"corps":{"corpsId":8,"maxCount":20},"signList":[{"signStatus":2},{"signStatus":1}]})");
  // This is a copy, so the comparisons below are made with the state before the response. Coins
  // and stamina are absent from the response and must stay as they were instead of becoming 0.
  const TeamInfoVo before = user().teamInfo;
  const auto model = carryOut(&ClanModel::clanSignLingQuAward, 1);
  EXPECT_EQ(user().teamInfo.getDiamond(), 3);
  EXPECT_EQ(user().teamInfo.getCoin(), before.getCoin());
  EXPECT_EQ(user().teamInfo.getTili(), before.getTili());
  EXPECT_EQ(model->clanMainVo->getId(), 8);
  EXPECT_EQ(model->getTotleNum(), 20);
  EXPECT_EQ(model->getSignStatus(), 1);
}

TEST_F(ClanResponses, ALentPlayerTakesOverTheRemouldValuesOfHisOwner) {
  auto& committed = ClanUserData::getInstance()->corpsTypeDic;
  committed.set("1", make<Box<int>>(1));
  // Both footballers have the id 5001 and differ in their uid, so the values have to be matched by
  // both. The owner's values reach the entry of u7, while u8 keeps a player type of 0.
  answerWith(1720, R"({"rentOutList":[{"id":"5001","uid":"u7"},{"id":"5001","uid":"u8"}],"playerReformAdd":[
      {"playerId":"5001","uid":"u7","type":1,"addValue2":4},{"playerId":"5001","uid":"u7","type":2,"addValue2":33},
      {"playerId":"5001","uid":"u7","type":5,"addValue1":1,"addValue2":8},{"playerId":"5001","uid":"u7","type":6,"addValue2":2}]})");
  const auto model = carryOut(&ClanModel::clanRentOutList);
  const ClanRentPlayerVo& lent = *model->rentListDic.at(0);
  EXPECT_EQ((std::vector{lent.getPlayerType(), lent.getSkillId1(), lent.getSelfPosition(), lent.getGrowType()}),
            (std::vector{4, 33, 0, 2}));
  EXPECT_EQ(model->rentListDic.at(1)->getPlayerType(), 0);
  // The first response has no idList and leaves the stored ids alone; the second has an empty one,
  // which clears them. Absent and empty must not be treated alike.
  EXPECT_TRUE(committed.has("1"));
  answerWith(1720, R"({"idList":[]})");
  carryOut(&ClanModel::clanRentOutList);
  EXPECT_TRUE(committed.empty());
}

TEST_F(ClanResponses, TheResponsesForRecordAndHonoursAreReadWithTheirOddSpellings) {
  answerWith(1725,
             R"({"coprsName":"clan","teamName":"club","coprsIcon":4,"rankList":[{"topScore":1,"lastScore":100}]})");
  const auto record = carryOut(&ClanModel::clanRecordInfo);
  EXPECT_EQ(record->clanMainVo->getName() + " " + record->clanMainVo->getCorpsName(), "clan club");
  EXPECT_EQ(record->clanMainVo->getCorpsIcon(), 4);
  // Here the stage is filed under its topScore, 1, whereas the main response files the same pair
  // under 100.
  EXPECT_TRUE(record->stageDic.has(1));

  // The first clan has no member list and must give an empty one. In the second, "rank" is read as
  // the type and "memberType" as the rank within the clan.
  answerWith(2162, R"({"rankList":[{"corpsId":1},{"memeber":[{"rank":2,"memberType":3,"defender":70}]}]})");
  const auto honours = carryOut(&ClanModel::clanHonourRankInfo, 5);
  EXPECT_TRUE(honours->honourRankDic.at(0)->memberDic.empty());
  const ClanMatchOrderVo& club = *honours->honourRankDic.at(1)->memberDic.at(0);
  EXPECT_EQ((std::vector{club.getType(), club.getCorpsType(), club.getDf()}), (std::vector{2, 3, 70}));
}

}  // namespace
