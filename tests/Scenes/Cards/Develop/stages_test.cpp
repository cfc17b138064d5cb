/*
 * Plays the awakening, the skill breakthrough and the stage breakthrough of a card, and checks
 * what each costs, changes and sends. Tests that go through the screens set up the club with Lua
 * code, open the screen through the lineup or directly, press its button, and then compare the
 * card, the texts and the number of requests. The last ones call the functions of the breakthrough
 * preview directly, on cards of the logged-in user. Where a test ends in a new login, the values
 * that the client worked out must match what the server has kept.
 */
#include "Base/Texts.h"
#include "Data/Players/SkillData.h"
#include "Model/Cards/Develop/BreachPreview.h"
#include "Scenes/Cards/Decompose/DecomposeLayer.h"
#include "Scenes/Cards/Develop/AwakenLayer.h"
#include "Scenes/Cards/Develop/BreachLayer.h"
#include "Scenes/Cards/Develop/BreachView.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/ClanUserData.h"
#include "tests/Scenes/Cards/Develop/training_walk.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"
#include "tests/driver/holdings.h"

namespace {

class Stages : public SquadTest<TrainingWalk> {
 protected:
  // Opens the training behind this button of the striker's card, starting from the lineup.
  void openFor(const char* way, const std::string& prepare) {
    // The striker takes position 10 and the card that stood there is moved out, so that
    // openCard(10) opens the striker. The caller's code comes last and can therefore override any
    // of this.
    playWithStriker(Account::Veteran,
                    "club.bag = {}; card.position = 10; club.cards[9000000010].position = 0; " + prepare);
    showHome();
    press("lineup001");
    openCard(10);
    // The button may lie outside the visible part of the card. The limit of ten drags ends the
    // loop if the button never becomes tappable.
    for (int drags = 0; drags < 10 && !canTap(way); ++drags) dragAt({320, 300}, {0, 200}), step(0.5f);
    press(way);
  }
};

// Materials and coins are exactly enough, as the cases further down show by failing with one less.
// That is why the coins end at 0. With no further awakening to pay for, the material label then
// reads 0 held of 0 needed.
TEST_F(Stages, AwakeningGivesTheEighthStar) {
  openFor("awaken",
          "card.level = 70; card.counterStage = 3; club.bag[701] = 256; club.bag[1095] = 60; club.coin = 1280000");
  EXPECT_TRUE(has("before"));
  EXPECT_EQ(text("lab1"), "256/256");
  const int shooting = card().getSheMen();
  press("jx");
  step(2);
  EXPECT_EQ(card().getStar(), 8);
  EXPECT_EQ(card().getQianli(), 204);
  EXPECT_GT(card().getSheMen(), shooting);
  EXPECT_EQ(text("coins"), "0");
  EXPECT_EQ(text("lab2"), "0/0");
  EXPECT_TRUE(has("after"));
  EXPECT_EQ(posted("updatePlayer"), 1);
  // A second press must only show the message. The count of requests stays at the one from the
  // first press.
  press("jx");
  EXPECT_TRUE(says("awake_tip2"));
  EXPECT_EQ(net().count("2065"), 1);
  press("back");
  EXPECT_TRUE(has("skillBreak"));
  EXPECT_FALSE(has("awaken")) << "the player's card has the new level";
  expectSameAfterNewLogin(*this);
}

TEST_F(Stages, MaterialsWonElsewhereCountOnTheReturnToTheAwakening) {
  openFor("awaken", "card.level = 70; gain{[701] = 250, [1095] = 60}");
  // This changes the server alone, so the client still counts 250. Leaving the screen and
  // returning has to load the counts again: 250 + 6 = 256.
  onServer("gain{[701] = 6}");
  press("bigCard");
  press("back");
  EXPECT_EQ(text("lab1"), "256/256");
}

TEST_F(Stages, NobodyAwakensBelowHisTopLevel) {
  playWithStriker(Account::Manager, "card.level = 69");
  open(make<AwakenLayer>(kStriker));
  press("jx");
  EXPECT_TRUE(says("awake_tip2"));
  EXPECT_EQ(net().count("2065"), 0);
}

TEST_F(Stages, AStageWithoutItsMaterialsShowsWhatIsMissingAndSendsNothing) {
  // Each row falls short by as little as possible, for example 59 of 60 pieces, 1279999 of 1280000
  // coins or 9 of 10 pieces. The rows that lack coins hold all the materials, so that nothing else
  // can be what stops them.
  const struct {
    const char *way, *button, *command, *club, *toast;  // toast: null if coins are offered instead
  } cases[] = {
      {"awaken", "jx", "2065", "card.level = 70; club.bag[701] = 256; club.bag[1095] = 59", "awake_tip1"},
      {"awaken", "jx", "2065", "card.level = 70; gain{[701] = 256, [1095] = 60}; club.coin = 1279999", nullptr},
      {"skillBreak", "tupo", "1755", "club.bag[1015] = 16; club.bag[1016] = 6", "no_enought_prop_break"},
      {"skillBreak", "tupo", "1755", "gain{[1015] = 16, [1016] = 7}; club.coin = 139999", nullptr},
      {"breach", "tupo", "2161", "card.level = 70; club.bag[1128] = 9", "no_enought_prop_break"}};
  for (const auto& c : cases) {
    SCOPED_TRACE(c.club);
    openFor(c.way, c.club);
    press(c.button);
    EXPECT_TRUE(c.toast ? says(c.toast) : has("cancel"));
    EXPECT_EQ(net().count(c.command), 0);
  }
}

TEST_F(Stages, ASkillCanBeBrokenThroughUpToLevel40) {
  // Level 39 is the last one that can still be raised. The step costs 82 pieces and 800000 coins,
  // which leaves 90 - 82 = 8 pieces and 5 coins.
  openFor("skillBreak", "card.skillBreach = 39; club.bag[1015] = 90; club.bag[1016] = 40; club.coin = 800005");
  // The assignment puts a copy of the card into the clan's dictionary and yields a reference to
  // that entry, so the later check sees whether the breakthrough updated the copy too.
  PlayerInstanceVo& inClan = ClanUserData::getInstance()->playerDic.need(kStriker) = card();
  EXPECT_EQ(text("cost 1015"), "90/82");
  EXPECT_EQ(text("price"), "800000");
  // Each level is worth 3%: 39 * 3 = 117 now and 40 * 3 = 120 after the step. The label alternates
  // between the two, hence the wait.
  EXPECT_TRUE(shows("+117%"));
  step(2);
  EXPECT_TRUE(shows("+120%")) << "the next level in turn";
  press("tupo");
  step(2);
  EXPECT_EQ(card().getSkillBreakLv(), 40);
  EXPECT_EQ(inClan.getSkillBreakLv(), 40) << "the card in the clan's squad has the new level";
  EXPECT_EQ(text("cost 1015"), "8/0");
  EXPECT_EQ(text("coins"), "5");
  EXPECT_EQ(text("price"), "0");
  EXPECT_FALSE(canTap("tupo"));
  press("bigCard");
  // Confirms the list with nothing ticked.
  pick({});
  EXPECT_FALSE(has("skillDescription")) << "no player is chosen";
  EXPECT_TRUE(has("choose"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Stages, ALegendBreaksThroughStageByStage) {
  openFor("breach",
          "card.level = 70; club.bag[1128] = 30; club.bag[1129] = 20; club.bag[1130] = 20; club.bag[1131] = 5");
  EXPECT_TRUE(says("qwcq", "title.xml"));
  EXPECT_EQ(text("cost 1128"), "30/10");
  EXPECT_FALSE(has("material1"));
  EXPECT_NE(text("change1").find("+15%"), std::string::npos) << "a single change is shown in the middle";
  press("get");
  EXPECT_TRUE(as<DecomposeLayer>(top()));
  press("back");
  // A refused request must leave the card at stage 0. The trouble is then lifted, and the same
  // button has to work for all four stages.
  net().trouble("2161", TestNet::Trouble::Refused);
  press("tupo");
  EXPECT_EQ(card().getBreachLevel(), 0);
  net().trouble("2161", TestNet::Trouble::None);
  for (int stage = 1; stage <= 4; ++stage) {
    press("tupo");
    step(2);
    EXPECT_EQ(card().getBreachLevel(), stage);
  }
  EXPECT_EQ(card().getGrowType(), 12);
  // The last stage took all five pieces. Unlike the skill breakthrough, this screen goes on
  // showing the price of the final stage instead of 0.
  EXPECT_EQ(text("cost 1131"), "0/5");
  EXPECT_EQ(text("change2"), texts::reinforce("breach_addEquipValue1", 18));
  EXPECT_FALSE(has("arrow"));
  EXPECT_FALSE(canTap("tupo"));
  playAs(Account::Veteran);
  EXPECT_EQ(card().getGrowType(), 12) << "the last stage keeps the growth type of the third";
}

TEST_F(Stages, ABreakthroughBringsTheRatingThatItPromises) {
  playWithStriker(Account::Veteran,
                  "card.position = 10; club.cards[9000000010].position = 0; card.level = 70; club.bag[1128] = 30");
  // Fills relationDic, which the loop below goes through. For each relation of type 2 the striker
  // is then given the equipment that belongs to it, so that those relations count in the rating.
  PlayerUtil::getInstance()->getPlayerRelation(card().getPlayerId(), card());
  for (auto [id, relation] : card().relationDic) {
    if (relation.getType() != 2) continue;
    EquipmentInstanceVo& worn = user().equipmentDic.need(id);
    worn.setPid(kStriker);
    worn.setRelationId(relation.getRelation1Id());
  }
  open(make<BreachLayer>(kStriker));
  const int before = card().getZonghe();
  // The promise has to be read before the press, because the view moves on to the next stage
  // afterwards.
  const std::string promised = node<Widget>("rating")->get<TextView>("after")->text();
  press("tupo");
  EXPECT_EQ(std::to_string(card().getZonghe()), promised);
  EXPECT_GT(card().getZonghe(), before);
}

TEST_F(Stages, TheBreakthroughPreviewListsTheAttributesOfTheSkillsGroup) {
  // The skill's own attribute comes first, followed by the others of its group: 5 to 7, 8 to 10,
  // or 14 and 15. A skill outside these groups must give an empty list.
  const std::map<int, std::vector<int>> kindsBySkill = {{5, {5, 6, 7}},  {6, {6, 5, 7}},  {7, {7, 5, 6}},
                                                        {8, {8, 9, 10}}, {9, {9, 8, 10}}, {10, {10, 8, 9}},
                                                        {14, {14, 15}},  {15, {15, 14}}};
  std::set<int> seen;
  for (auto [id, player] : user().playerDic) {
    SkillVo skill;
    SkillData::getInstance()->getSkillDataById(player.getSkillId1(), skill);
    std::vector<int> kinds;
    for (const breach::Attribute& row : breach::attributes(player, player)) kinds.push_back(row.kind);
    const auto expected = kindsBySkill.find(skill.getFetterAtt());
    EXPECT_EQ(kinds, expected == kindsBySkill.end() ? std::vector<int>{} : expected->second);
    seen.insert(skill.getFetterAtt());
  }
  // Keeps the loop from passing on too little: the user's players must cover at least three
  // different attributes.
  EXPECT_GE(seen.size(), 3u);
  for (const auto& [type, value] : {std::pair(3, 0), {4, 70}, {8, 82}, {12, 96}, {13, 0}})
    EXPECT_EQ(breach::growValue(type), value);
}

TEST_F(Stages, ABreakthroughListsTheRelationBonusBeforeTheNewPosition) {
  PlayerUtil::getInstance()->getPlayerRelation(card().getPlayerId(), card());
  PlayerInstanceVo after = card();
  // Works on a copy, so the user's card stays the "before" side. The text names position 4 first
  // and the 80% second, yet the list has to show them the other way round.
  breach::applyStage("8-4#7-80", after);
  const auto changes = breach::changes(card(), after);
  ASSERT_EQ(changes.size(), 2u);
  EXPECT_TRUE(changes[0].after.starts_with("装备缘二") && changes[0].after.ends_with("+80%")) << changes[0].after;
  EXPECT_EQ(changes[1].after, GmControl::getPositionString(4));
}

}  // namespace
