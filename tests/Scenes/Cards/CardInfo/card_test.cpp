/*
 * Plays through the card screen as a user would: a card is opened from the lineup or from a
 * prepared ShownCard, its buttons are pressed, and texts, requests and the user's data are
 * compared. The screen and the lineup work on the same player data, so a change made on the card
 * must also appear elsewhere. The test server can be altered by script or told to fail, which
 * shows what the client does when its own data is stale or a request is refused. The last tests
 * need no screen and feed single widgets directly.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Players/PlayerData.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/CardInfo/CardValues.h"
#include "Scenes/Cards/CardInfo/GloryCardInfoLayer.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Cards/CardInfo/SkillInfoItem.h"
#include "Scenes/Common/Labels/PowerBar.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Players/PlayerChanges.h"
#include "engine/ui/scroll.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"
#include "tests/driver/holdings.h"

namespace {

// Adds to the lineup fixture the ways to open a card and move within it. Opening and turning end
// with half a second of game time, so that the screen has settled before a test looks at it.
class CardWalk : public LineupWalk {
 protected:
  static constexpr long long kHonourId = 9100000001;
  // Script that binds the honour player to a newly added card. The link goes both ways, honorId on
  // the card and honorInstanceId on the honour player, so the card must be added first for its ID
  // to be known.
  static constexpr const char* kBind = R"(
      local honour = club.honourPlayers[9100000001]
      local card = addCard(honour.playerId, {honorId = honour.id, honorPlayer = 10030203})
      merge(honour, {bind = 1, bindPlayer = 9000000017, bindPlayerId = 10030203, honorInstanceId = card.id}))";

  static Layer* top() { return LayerController::getInstance()->getCurLayer(); }
  // Null when another kind of layer is on top, which the tests use to see whether a card has
  // opened or closed.
  static NewCardInfoLayer* card() { return as<NewCardInfoLayer>(top()); }
  static std::string word(const char* key) { return texts::cardinfo(key); }

  void tapStarter(int position) {
    openLineup();
    tap(pitch().cardAt(position));
    step(0.5f);
  }
  // The home screen is shown only if there is no layer yet, so a test may call this repeatedly or
  // show the home screen itself to change data first.
  void open(const Ref<ConfigCardItem>& shown, const char* door = "NewCardInfoLayer") {
    if (!top()) showHome();
    openScreen(door, shown);
    step(0.5f);
  }
  // The page of origin matters: an unbound honour player's card opens with the default but not
  // with 0. The callback lets a test count how often the card reports a change.
  void openHonour(int fromPage = ShownCard::kFromHonourList) {
    const auto shown = ShownCard::owned(*user().honourCardDic.at(kHonourId));
    shown->fromPage = fromPage;
    shown->ownerCallback = {&owner, &Owner::changed};
    open(shown);
  }
  // Fills the card from the player table instead of the user's own cards, which gives a player the
  // club does not own.
  static Ref<ShownCard> ofTable(int playerId) {
    auto shown = make<ShownCard>();
    PlayerData::getInstance()->getPlayerInfoById(playerId, shown->playerVo);
    return shown;
  }
  // Drags 300 points across the middle: turn(-1) goes from x 470 to 170 and brings the next page,
  // turn(1) goes back.
  void turn(float direction) {
    dragAt({320 - direction * 150, 400}, {direction * 300, 0});
    step(0.5f);
  }
  // Buttons at the lower end of the sheet must be scrolled into view before they can be pressed.
  // Without a sheet this just lets a frame pass.
  void toFoot() {
    if (has("infoSheet")) node<ScrollView>("infoSheet")->scrollToEnd();
    step();
  }

  // Plays the part of the screen that opened the card and counts the reported changes.
  struct Owner : Object {
    void changed() { ++calls; }
    int calls = 0;
  } owner;
};

TEST_F(CardWalk, AStarterShowsHisEightBarsAndGetsHisStaminaBack) {
  tapStarter(9);
  ASSERT_TRUE(card());
  const long long id = card()->cardId();
  // The expected values are computed with the place the card itself uses, because the position and
  // the club enter into them.
  const CardBars bars = cardValues::ownedBars(at(9), card()->place());
  for (size_t i = 0; i < bars.size(); ++i)
    EXPECT_EQ(text(formatted("bar %d", power::kShownKinds[i])), formatted("%d(+%d)", bars[i].value, bars[i].bonus));
  EXPECT_GT(bars[0].value, at(9).getSheMen());
  EXPECT_GT(bars[0].bonus, 0);
  EXPECT_EQ(text("stamina"), "60/100");

  press("refill");
  EXPECT_EQ(net().last("1301")["type"].asString(), "3");
  const int drinks = toInt(text("drinks"));
  // While the response is held back the button is used twice. The second event goes straight to
  // the control, past the touch handling, so the handler itself must ignore it: one request, one
  // drink, 60 to 65 stamina.
  net().hold();
  tap("use");
  node<Control>("use")->send(ControlEvent::TouchUpInside);
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1290"), 1);
  EXPECT_EQ(net().last("1290")["playerId"].asString(), std::to_string(id));
  EXPECT_EQ(text("drinks"), std::to_string(drinks - 1));
  EXPECT_EQ(text("stamina"), "65/100");

  // From 65 to 100 takes 35 / 5 = 7 drinks. With the one used before, that makes 8.
  press("fillUp");
  EXPECT_EQ(net().last("1290")["type"].asString(), "2");
  EXPECT_EQ(text("drinks"), std::to_string(drinks - 8));
  EXPECT_FALSE(canTap("use"));
  press("close");
  EXPECT_FALSE(node<Widget>("refill")->isTouchable());
  back();
  step(0.5f);
  // The lineup below must show the new stamina without being opened again.
  EXPECT_EQ(pitch().cardAt(9)->item()->playerVo.getTili(), 100);
  expectSameAfterNewLogin(*this);
}

TEST_F(CardWalk, ARefusedStaminaRefillChangesNothingAndOneOfAFullPlayerShowsFullStamina) {
  tapStarter(9);
  press("refill");
  // A response without data has to be treated like a refusal: the stamina stays at 60 in both
  // cases.
  for (const auto trouble : {TestNet::Trouble::Refused, TestNet::Trouble::EmptyData}) {
    net().trouble("1290", trouble);
    press("use");
    EXPECT_EQ(at(9).getTili(), 60);
  }
  net().trouble("1290", TestNet::Trouble::None);
  step(1);
  // Changes the server only, so the client still believes in 60. The next refill must bring it to
  // the server's 100, not to 65.
  onServer("club.cards[9000000009].stamina = 100");
  press("refill");
  press("use");
  EXPECT_EQ(at(9).getTili(), 100);
  EXPECT_FALSE(canTap("fillUp"));
}

TEST_F(CardWalk, WithoutStaminaDrinksTheStoreIsOffered) {
  // Item 742 is the drink. With none left, the store is offered in place of the refill panel and
  // no refill request goes out.
  playAs(Account::Manager, "club.bag[742] = 0");
  tapStarter(9);
  press("refill");
  press("use");
  EXPECT_TRUE(shows(word("tiliyinliaobuzu")));
  EXPECT_FALSE(has("drinks"));
  EXPECT_EQ(net().count("1290"), 0);
}

TEST_F(CardWalk, TheRatingEqualsTheLineupsAndFallsInAnUnsuitablePosition) {
  tapStarter(9);
  // A copy, so moving it to position 1 does not affect the open card. The first check makes sure
  // that the rating agrees with the lineup before the position is changed.
  CardPlace place = card()->place();
  EXPECT_EQ(cardValues::rating(at(9), place), at(9).getZonghe());
  place.position = 1;
  EXPECT_LT(cardValues::rating(at(9), place), at(9).getZonghe() * 3 / 4);
  EXPECT_LT(cardValues::ownedBars(at(9), place)[0].value, at(9).getSheMen() / 2);
}

TEST_F(CardWalk, ACardKeepsItsPageAndShowsNewValuesAfterAnotherScreenCloses) {
  tapStarter(9);
  const std::string shooting = text("bar 5");
  toFoot();
  press("jianjie");
  EXPECT_FALSE(has("levelUp"));
  EXPECT_TRUE(shows(at(9).getDesc()));
  turn(-1);

  // An empty layer covers the card while its player changes underneath. Removing it is what makes
  // the card read the data again.
  LayerController::getInstance()->pushSubLayer(make<Layer>());
  at(9).setLevel(60);
  // The level alone does not update the values derived from it.
  recomputeCard(at(9));
  const auto favour = make<PlayerFetterItemVo>();
  favour->setLevel(31);
  user().playerFetterDic.set(at(9).getPlayerId(), favour);
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  // Still the page that turn(-1) had reached: the refresh must not throw the user back to the
  // first one.
  EXPECT_EQ(node<PageView>("cardPages")->current(), 2);

  turn(1);
  EXPECT_NE(text("bar 5"), shooting);
  EXPECT_NE(text("favour").find("Lv31"), std::string::npos);
  // Level 60 is the limit for this player's stars, so level-up gives way to the maximum mark and
  // evolving becomes possible.
  EXPECT_FALSE(node<Widget>("levelUp")->isTouchable());
  EXPECT_TRUE(has("max"));
  EXPECT_TRUE(node<Widget>("evolve")->isTouchable());
}

TEST_F(CardWalk, EachTrainingScreenOpensWithThePlayerOfTheCard) {
  playAs(sample::Account::Veteran);
  tapStarter(9);
  const std::string name = at(9).getName();
  for (const char* way : {"levelUp", "evolve", "promote", "develop", "fetter"}) {
    toFoot();
    press(way);
    step(0.5f);
    // The card must be covered and the player's name visible, which shows that the training screen
    // opened with him already chosen. Going back has to bring the card up again for the next
    // round.
    EXPECT_FALSE(card()) << way;
    EXPECT_TRUE(shows(name)) << way;
    back();
    step(0.5f);
    ASSERT_TRUE(card()) << way;
  }
}

TEST_F(CardWalk, OnlyAPlayerOfSevenStarsAndLevelSeventyAwakens) {
  // The levels on both sides of 70 show that the condition is an exact match and not a minimum.
  for (const int level : {69, 70, 71}) {
    at(10).setLevel(level);
    open(ShownCard::owned(at(10)));
    EXPECT_EQ(has("awaken"), level == 70) << level;
    EXPECT_TRUE(has("skillBreak"));
  }
}

TEST_F(CardWalk, ACardThatTheClubDoesNotOwnOffersNoActions) {
  open(ofTable(10030209));
  for (const char* action : {"levelUp", "jianjie", "refill", "skin", "fetter", "combine"})
    EXPECT_FALSE(has(action)) << action;
  EXPECT_TRUE(shows(word("pf_haveplayer")));
  // Without an owned instance there is nothing to add, so the bar shows the bare table value and a
  // bonus of 0.
  EXPECT_EQ(text("bar 5"), formatted("%d(+0)", card()->card().playerVo.getSheMen()));
  press("origin");
  EXPECT_TRUE(shows("1.限时招募\n2.荣誉商城"));
}

TEST_F(CardWalk, AnInjuryShowsItsRemainingTimeAndOpensTheInfirmaryOnceItIsBuilt) {
  showHome();
  // 3661 seconds are one hour and 61 seconds. The begun minute counts in full, hence 1 and 2 in
  // the text.
  at(4).setInjuryTime(SchedulerUtil::getInstance()->serverTime + 3661);
  open(ShownCard::owned(at(4)));
  EXPECT_TRUE(shows(formatted(word("tian"), 1, 2)));
  // An end time equal to the server's time already counts as recovered.
  at(4).setInjuryTime(SchedulerUtil::getInstance()->serverTime);
  open(ShownCard::owned(at(4)));
  EXPECT_TRUE(shows(word("yihuifu")));

  // The level is changed on the server only. The client learns it from the press, which is why
  // teamInfo holds 9 at the end.
  onServer("club.infirmary.level = 0");
  press("injury");
  EXPECT_TRUE(shows(word("infirm_tip")));
  onServer("club.infirmary.level = 9");
  press("injury");
  EXPECT_EQ(user().teamInfo.getInfirmaryLevel(), 9);
}

TEST_F(CardWalk, TheStatusCardOfTheWholeTeamHidesAPlayersOwn) {
  const auto running = make<Box<std::string>>("2030-01-01 00:00:00");
  // A starter and a substitute both get status and stamina cards of their own. For the team only
  // the status card runs; its stamina card has no end time.
  for (const int position : {9, 12}) {
    user().playerStatusCardDic.set(at(position).getId(), running);
    user().playerTiliCardDic.set(at(position).getId(), running);
  }
  user().setTeamStatusCardTime(running->value);
  user().setTeamTiliCardTime("");
  // Joins the names of the marks found, in the order of the list, so one string tells both which
  // are present and which are not.
  const auto marksAt = [&](int position) {
    open(ShownCard::owned(at(position)));
    std::string marks;
    for (const char* mark : {"1120", "1121", "1122", "1123"})
      if (has(std::string(mark) + ".png")) marks += mark;
    return marks;
  };
  // Mark 1120 is absent for both players although each has his own status card, and 1121 appears
  // for the starter alone.
  EXPECT_EQ(marksAt(9), "11211122");
  EXPECT_EQ(marksAt(12), "1122");
  // In this state no mark is shown, even though the cards are still running.
  at(9).setZhuangTai(6);
  EXPECT_EQ(marksAt(9), "");
}

TEST_F(CardWalk, RelationsShowWhetherTheyAreActiveAndOpenPartnersAndTheRelationScreen) {
  tapStarter(10);
  turn(-1);
  // The reference is used again after a partner's card was opened and closed, so the list must
  // survive underneath.
  ListView& list = *node<ListView>("relations");
  ASSERT_EQ(list.count(), 4);
  const bool active[] = {true, false, true, false};
  for (int i = 0; i < 4; ++i) EXPECT_EQ(list.row(i)->find("active") != nullptr, active[i]) << i;
  EXPECT_TRUE(list.row(2)->find("rl_star.png"));
  EXPECT_FALSE(list.row(3)->find("combine"));  // the team's level is too low

  auto* partner = list.row(1)->find<CardSmallItem>("partner");
  const int playerId = partner->item()->playerVo.getPlayerId();
  tap(partner);
  step(0.5f);
  EXPECT_EQ(card()->card().playerVo.getPlayerId(), playerId);
  // The partner comes from the table, not from the club: he is at level 1 and cannot be managed.
  EXPECT_EQ(card()->card().playerVo.getLevel(), 1);
  EXPECT_FALSE(card()->card().canManage);
  back();
  step(0.5f);

  list.scrollToEnd();
  press("wash");
  EXPECT_FALSE(card());
  EXPECT_TRUE(shows("星河双星"));
}

TEST_F(CardWalk, TheListOfRelationsKeepsItsPositionWhileAPartnersCardIsOpen) {
  tapStarter(10);
  turn(-1);
  ListView& list = *node<ListView>("relations");
  // Makes the list short enough to have something to scroll.
  list.setSize(list.width(), 400);
  list.scrollTo(50);
  step(0.1f);
  const float place = list.innerPosition().y;
  // A scrolled list has a negative inner position. Without this check the comparison at the end
  // would also pass for a list that never left the top.
  EXPECT_LT(place, 0);
  tap("partner");
  step(0.5f);
  back();
  step(0.5f);
  EXPECT_NEAR(list.innerPosition().y, place, 1);
}

TEST_F(CardWalk, RelationStagesOpenWithStarsAndTheTeamsLevel) {
  // Three stars give one stage and no button at any of the levels tried. With four stars there are
  // two stages, and their buttons come with the team's level: none at 1, one at 64, both at 65.
  const struct {
    int star, teamLevel, stages, buttons;
    const char* said;
  } cases[] = {{3, 99, 1, 0, "selfrelation5"},
               {4, 1, 2, 0, "selfrelation4"},
               {4, 64, 2, 1, "selfrelation4"},
               {4, 65, 2, 2, "selfrelation2"}};
  showHome();
  for (const auto& c : cases) {
    at(2).setStar(c.star);
    user().teamInfo.setLevel(c.teamLevel);
    const auto shown = ShownCard::owned(at(2));
    // Turns off opening partners, so the tap below has to leave the same layer on top.
    shown->isClickRelation = false;
    open(shown);
    turn(-1);
    ListView& list = *node<ListView>("relations");
    const Layer* before = top();
    tap(list.row(0)->find("partner"));
    EXPECT_EQ(top(), before);

    int stages = 0, buttons = 0;
    for (int i = 0; i < list.count(); ++i) {
      // Rows without a partner are the stages; the other rows are relations.
      stages += !list.row(i)->find("partner");
      buttons += list.row(i)->find("combine") != nullptr;
    }
    EXPECT_EQ(stages, c.stages) << c.teamLevel;
    EXPECT_EQ(buttons, c.buttons) << c.teamLevel;
    list.scrollToEnd();
    EXPECT_TRUE(shows(word(c.said))) << c.teamLevel;
  }
}

TEST_F(CardWalk, AnHonourPlayerCanBeFollowedAndTakesOverTheTrainingOfHisBoundPlayer) {
  // The training is given to card 9000000017, which the binding names as bindPlayer. The new card
  // starts without it.
  playAs(Account::Manager, std::string(kBind) + " merge(club.cards[9000000017], {skillBreach = 7, riseAtk = 20})");
  openHonour();
  const long long bound = card()->cardId();
  ASSERT_EQ(user().playerDic.at(bound)->getHonorId(), kHonourId);
  // The honour player and his bound card are separate objects with a follow status each. One press
  // has to change both, first on and then off.
  for (const int followed : {1, 0}) {
    press("follow");
    EXPECT_EQ(net().last("2198")["id"].asString(), std::to_string(kHonourId));
    EXPECT_EQ(user().honourCardDic.at(kHonourId)->getFocusStatus(), followed);
    EXPECT_EQ(user().playerDic.at(bound)->getFocusStatus(), followed);
    EXPECT_TRUE(shows(word(followed ? "hp_focus_tip1" : "hp_focus_tip2")));
  }
  EXPECT_EQ(owner.calls, 2);

  const std::string shooting = text("bar 5");
  // Copies the training of the bindPlayer. Both objects must receive it, and the bars and the
  // owner must follow at once.
  press("tbsx");
  EXPECT_EQ(net().last("2201")["honorId"].asString(), std::to_string(kHonourId));
  for (const PlayerInstanceVo* player : {user().playerDic.at(bound), user().honourCardDic.at(kHonourId)}) {
    EXPECT_EQ(player->getSkillBreakLv(), 7);
    EXPECT_EQ(player->getRAtkLevel(), 20);
  }
  EXPECT_NE(text("bar 5"), shooting);
  EXPECT_EQ(owner.calls, 3);

  net().trouble("2198", TestNet::Trouble::Refused);
  press("follow");
  EXPECT_EQ(user().honourCardDic.at(kHonourId)->getFocusStatus(), 0);
  // A refusal must not be reported as a change, so the count stays at 3.
  EXPECT_EQ(owner.calls, 3);
  expectSameAfterNewLogin(*this);
}

TEST_F(CardWalk, TheCardOfAnUnboundHonourPlayerOpensOnlyFromTheHonourList) {
  openHonour(0);
  EXPECT_FALSE(card());
  openHonour();
  ASSERT_TRUE(card());
  // An ID of 0 means that no owned card belongs to the honour player.
  EXPECT_EQ(card()->cardId(), 0);
  EXPECT_FALSE(has("tbsx"));
  EXPECT_EQ(node<ImageView>("bindMark")->pictureName(), "hp_bind0.png");
  toFoot();
  // One level short of the required one, so binding ends in a hint.
  user().teamInfo.setLevel(74);
  press("bind");
  EXPECT_TRUE(shows(texts::reinforce("hp_open_level")));
}

TEST_F(CardWalk, AGloryPlayersCardShowsNoBonusesAndCountsHisInjuryInMatches) {
  // The card is made from a starter and then changed, so the training is included in the value
  // while the bonus stays 0.
  const auto shown = make<ShownCard>(at(9));
  PlayerInstanceVo& player = shown->playerVo;
  player.setWound(2);
  player.setCardType(1);
  player.setCardNum(3);
  open(shown, "GloryCardInfoLayer");
  EXPECT_EQ(text("bar 7"), formatted("%d(+0)", player.getChuanQiu() + player.getAddChuanqiu()));
  EXPECT_TRUE(shows(word("huifu_tactical_2")));
  EXPECT_FALSE(has("skill"));  // the player's own skill does not count in this campaign
  // Here the injury is counted in matches, and pressing it sends no request 1231.
  press("injury");
  EXPECT_EQ(net().count("1231"), 0);
  press("booking");
  EXPECT_TRUE(shows(formatted(word("yellow_card_tactical"), 3)));
}

TEST_F(CardWalk, ASkillGrowsWithTheStars) {
  SkillVo skill;
  skill.setIcon(701);
  skill.setDesc("远射");
  skill.setIcon(1);
  skill.setTypeRate(20);
  // The three values appear as the percentages below: 10 at four stars, 20 at six, 30 at nine. An
  // honour player has 30 at five stars already, while his skill level is still 1.
  skill.setAddValueType1(10), skill.setAddValueType2(20), skill.setAddValueType3(30);
  const struct {
    int star;
    bool honour;
    const char *level, *description;
  } cases[] = {{3, false, "1", "远射 0%"},
               {4, false, "1", "远射 10%"},
               {5, true, "1", "远射 30%"},
               {6, false, "2", "远射 20%"},
               {9, false, "3", "远射 30%"}};
  // One row serves all cases, so setData must overwrite whatever the previous case left behind.
  const auto row = make<SkillInfoItem>();
  for (const auto& c : cases) {
    row->setHonourPlayer(c.honour);
    row->setData(skill, c.star, 0);
    EXPECT_EQ(row->find("skillLevel")->shownText(), c.level);
    EXPECT_EQ(row->find("skillDescription")->shownText(), c.description);
    EXPECT_EQ(row->find("skillBonus")->shownText(), "");
  }
  row->setData(skill, 7, 5);
  const float firstLine = row->find("skillBonus")->position().y;
  EXPECT_NE(row->find("skillBonus")->shownText(), "");
  // A long description takes more lines, and the bonus has to move down below it. The y axis
  // points upwards, so lower means a smaller y.
  skill.setDesc(std::string(60, 'x'));
  row->setData(skill, 7, 5);
  EXPECT_LT(row->find("skillBonus")->position().y, firstLine);
}

TEST_F(CardWalk, AnAttributeBarShowsTrueNumbersAndZerosWithoutAMaximum) {
  // A maximum of 0 gives "0/0" whatever the value is. A value above the maximum is still printed
  // in full, and a bar without a bonus picture prints no bonus.
  const struct {
    const char* bonusBar;
    int value, bonus, most;
    const char* shown;
  } cases[] = {{"newcard_info_yellow.png", 10, 5, 0, "0/0"},
               {"newcard_info_yellow.png", 6000, 7, 5000, "6000(+7)"},
               {"", 812, 95, 5000, "812"}};
  for (const auto& c : cases) {
    const auto bar = make<PowerBar>("newcard_info_red.png", c.bonusBar, "newcard_info_black.png");
    bar->updateItem(c.value, c.bonus, c.most);
    // The label is the child added last, so it lies over the bars.
    EXPECT_EQ(as<Label>(bar->children().back().get())->text(), c.shown);
  }
}

}  // namespace
