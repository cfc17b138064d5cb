/*
 * Tests how skins are combined from fragments, worn, taken off and bought, and how their bonuses
 * are chosen. The screens change the client's cards and skins as well as the server's, so many
 * tests check a value in both or after a new login. A choice of bonuses is stored as two pairs of
 * skin and type, such as "301101-2#301101-1", with the main one first. The last tests check that
 * format and the picking rules without screens.
 */
#include "Control/LayerController.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinItemPanel.h"
#include "Scenes/Cards/PlayerSkin/PlayerSkinLayer.h"
#include "Scenes/Cards/PlayerSkin/SkinStores.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

// The striker owns his first skin and has 18 of the 50 fragments of his second; the playmaker has 34 of 30.
constexpr long long kStriker = 9000000010, kPlaymaker = 9000000007;

class SkinTest : public HomeTest {
 protected:
  float pace() const override { return 0.6f; }
  void openFragments() {
    openHome();
    press("CardLayer");
    scrollTo("CardSkinLayer", "rooms");
    press("CardSkinLayer");
  }
  // The layer is pushed directly, without the way through the rooms. The panel decides whether the
  // card is treated as one of the club or of the clan.
  void openSkins(long long cardId, int panel = PlayerSkinLayer::kClub) {
    openHome();
    LayerController::getInstance()->pushSubLayer(make<PlayerSkinLayer>(card(cardId), panel));
    step(0.6f);
  }
  static PlayerInstanceVo& card(long long id) { return *user().playerDic.at(id); }
};

TEST_F(SkinTest, ASkinIsCombinedInTheDressingRoomAndWornFromTheCard) {
  openFragments();
  // Bit 4 of the status is the red dot for skins that can be combined; the other bits do not
  // matter here.
  EXPECT_EQ(TipUtil::getInstance()->getNewDebrisStatus() & 4, 4);
  pressIn("fragment 1", "head");
  EXPECT_TRUE(shows("决赛夜的聚光灯下"));
  EXPECT_FALSE(has("hecheng"));
  back();
  step(1);

  pressIn("fragment 1", "combine");
  // Type 1 combines a skin. No card is involved yet, so the id is 0.
  EXPECT_EQ(sent("1681", "type") + " " + sent("1681", "skinId") + " " + sent("1681", "id"), "1 301071 0");
  // The playmaker has 34 fragments and needs 30, which leaves 4 over.
  EXPECT_TRUE(shows("多余的4个碎片"));
  EXPECT_TRUE(user().isPlayerHasSkin(301071));
  press("unlocked skin");
  EXPECT_EQ(net().count("1777"), 3) << "at each entry";

  back();
  step(1);
  scrollTo("CardPlayerLayer", "rooms", {0, -1});
  press("CardPlayerLayer");
  // The name can occur in several nodes. The first one is enough, and the head is found through
  // the parent they share.
  for (Node* name : find(card(kPlaymaker).getName())) {
    tap(name->parent()->find("head"));
    break;
  }
  step(1);
  press("skin");
  const int power = card(kPlaymaker).getZhanLi();
  press("look 1");
  press("xuanzhong");
  // Type 2 puts the skin on, and now the card's id is sent too.
  EXPECT_EQ(sent("1681", "type") + " " + sent("1681", "id"), "2 9000000007");
  EXPECT_EQ(card(kPlaymaker).getSkinAttr(), "301071-1#301071-2");
  EXPECT_GT(card(kPlaymaker).getZhanLi(), power);
  EXPECT_TRUE(shows("使用中"));
  EXPECT_FALSE(has("xuanzhong"));
  EXPECT_EQ(posted("lineupPlayerUpdateTili"), 1);

  back();
  step(1);
  tap("bigCard");
  step(1);
  EXPECT_TRUE(has("skin preview"));

  // A new login replaces the client's data, so the skin and its bonuses must come from the server.
  playAs(Account::Manager);
  EXPECT_EQ(card(kPlaymaker).getSkinId(), 301071);
  EXPECT_EQ(card(kPlaymaker).getSkinAttr(), "301071-1#301071-2");
}

TEST_F(SkinTest, FragmentsThatWereBoughtInTheShopAreInTheListOnTheReturn) {
  openFragments();
  EXPECT_NE(node("fragment 1")->find("held")->shownText(), "50");
  pressIn("fragment 1", "head");
  // The count changes on the server while the client still has 34, so 50 can appear only if the
  // return loads the list again.
  onServer("club.skins[301071].skinNum = 50");
  back();
  step(1);
  EXPECT_EQ(node("fragment 1")->find("held")->shownText(), "50");
}

TEST_F(SkinTest, OneKeyCombinesAllCompleteSkinsAndRemovesTheRedDot) {
  openFragments();
  press("btn_text_yjhc");
  press("ok");
  EXPECT_TRUE(user().isPlayerHasSkin(302091));
  // This skin lacks fragments and must be left out.
  EXPECT_FALSE(user().isPlayerHasSkin(301111));
  EXPECT_EQ(TipUtil::getInstance()->getNewDebrisStatus() & 4, 0);
  press("btn_text_yjhc");
  // Nothing complete is left after the first time, so the second press sends no request.
  EXPECT_EQ(net().count("1778"), 1);
}

TEST_F(SkinTest, APlayersOwnLookTakesTheSkinOffButKeepsItsBonusesAlsoInTheClan) {
  playAs(Account::Manager, "merge(club.cards[9000000010], {skinId = 301101, skinAttr = '301101-2#301101-1'})");
  // The clan data gets a copy of the card and not the same object. Taking the skin off has to
  // change both.
  ClanUserData::getInstance()->playerDic.set(kStriker, make<PlayerInstanceVo>(card(kStriker)));
  openSkins(kStriker, PlayerSkinLayer::kClan);
  EXPECT_TRUE(text("zhuAttribute").ends_with("+3% "));
  drag("look 1", {200, 0});
  step(1);
  EXPECT_FALSE(has("exchange"));
  press("xuanzhong");
  // Type 3 takes the skin off and names the one that was worn.
  EXPECT_EQ(sent("1681", "type") + " " + sent("1681", "skinId"), "3 301101");
  EXPECT_EQ(card(kStriker).getSkinId(), 0);
  // The look and the bonuses are separate: the skin id becomes 0 while the chosen bonuses stay in
  // force.
  EXPECT_EQ(card(kStriker).getSkinAttr(), "301101-2#301101-1");
  EXPECT_EQ(ClanUserData::getInstance()->playerDic.at(kStriker)->getSkinId(), 0);
}

TEST_F(SkinTest, ACombinationAppliesToTheRequestedSkinEvenIfAnotherIsChosenMeanwhile) {
  openSkins(kPlaymaker);
  press("attributes");
  EXPECT_TRUE(shows("拥有形象后才能选择属性"));
  press("look 1");
  press("look 2");
  EXPECT_FALSE(canTap("hecheng"));
  press("exchange");
  EXPECT_TRUE(shows("完成球员精进即可获得"));
  press("look 1");
  // With the responses held back, the second touch comes while the first request is still open,
  // and it must not send another.
  net().hold();
  {
    const taps::CausedByTap byTap(true);
    node<Widget>("hecheng")->sendTouch(TouchEvent::Ended);
    node<Widget>("hecheng")->sendTouch(TouchEvent::Ended);
  }
  // Another look is selected before the response arrives. The result belongs to the skin in the
  // request, 301071, and not to the one selected now.
  node<PlayerSkinItemPanel>("looks")->onSelect(2);
  net().release();
  step(1);
  EXPECT_EQ(net().count("1681"), 1);
  EXPECT_TRUE(user().isPlayerHasSkin(301071));
  EXPECT_FALSE(user().isPlayerHasSkin(301072));
}

TEST_F(SkinTest, ARefusedChoiceOfBonusesIsDroppedAndASuccessWithoutDataKeepsIt) {
  // Owning a second skin allows a choice of two bonuses from different skins.
  playAs(Account::Manager, "club.skins[301102].debrisStatus = 1");
  openSkins(kStriker);
  const auto choose = [this] {
    for (const char* way : {"attributes", "bonus 301101-2", "bonus 301102-1", "ok"}) press(way);
  };
  // After a refusal the picks must not remain on the screen as if they had been accepted.
  net().answer("2100", R"({"code":500})");
  choose();
  EXPECT_TRUE(shows("data error"));
  EXPECT_EQ(text("zhuAttribute"), "主属性：暂无加成");

  // This success brings no data, so the client has to apply the picks that it sent.
  net().answer("2100", R"({"code":200})");
  const int power = card(kStriker).getZhanLi();
  choose();
  // The bonus of 301102 was tapped last but is sent as A, because the higher one becomes the main
  // one whatever the order of taps.
  EXPECT_EQ(sent("2100", "skinIdA") + sent("2100", "typeA") + " " + sent("2100", "skinIdB") + sent("2100", "typeB"),
            "3011021 3011012");
  EXPECT_EQ(card(kStriker).getSkinAttr(), "301102-1#301101-2");
  EXPECT_GT(card(kStriker).getZhanLi(), power);
  EXPECT_TRUE(text("zhuAttribute").ends_with("+5% "));
}

TEST_F(SkinTest, AChoiceOfBonusesIsShownEverywhereEvenIfTheResponseWasLost) {
  playAs(Account::Manager, "club.skins[301102].debrisStatus = 1");
  openSkins(kStriker);
  net().troubleOnce("2100", TestNet::Trouble::Lost);
  for (const char* way : {"attributes", "bonus 301101-2", "bonus 301102-1", "ok"}) press(way);
  step(3);
  EXPECT_TRUE(text("zhuAttribute").ends_with("+5% "));
  // The card is read only after leaving, so that the choice is proved to have reached the squad
  // and not just this screen.
  back();
  step(1);
  EXPECT_EQ(card(kStriker).getSkinAttr(), "301102-1#301101-2");
}

TEST_F(SkinTest, FragmentsBoughtInTheExchangeCanBeCombinedOnTheReturn) {
  // With 29 fragments the skin is one short. Two more make 31, and each costs 3 of the 10
  // universal fragments, which leaves 4.
  playAs(Account::Manager, "club.skins[301111].skinNum = 29 club.bag[1013] = 10");
  openSkins(9000000009);
  press("look 1");
  EXPECT_FALSE(canTap("hecheng"));
  press("exchange");
  EXPECT_EQ(user().getEnterStoreStatus(), 1);
  press("buy 117001");
  tap("btn_add");
  press("btn_duihuan");
  EXPECT_EQ(text("balance"), "万能碎片：4");
  back();
  step(1);
  EXPECT_TRUE(shows("31"));
  EXPECT_TRUE(canTap("hecheng"));
}

TEST_F(SkinTest, TheSkinShopOpenedAloneSellsOneFragmentAtATimeAndPostsTheChange) {
  // Opened without a skin layer below it, the shop buys at the first press, without a dialog for
  // the number. The posted notification tells other screens about the new count.
  show(make<PlayerSkinStoreLayer>());
  step(0.5f);
  press("buy 117001");
  EXPECT_EQ(sent("1034", "num"), "1");
  EXPECT_EQ(user().playerSkinDic.at(301111)->getSkinNum(), 13);
  EXPECT_EQ(posted("PlayerSkinLayerUpdateNum"), 1);
}

TEST_F(SkinTest, FragmentsOfAnOwnedSkinAreNotSold) {
  playAs(Account::Manager, "club.skins[301111].debrisStatus = 1 club.bag[1013] = 10");
  show(make<PlayerSkinStoreLayer>());
  step(0.5f);
  press("buy 117001");
  EXPECT_TRUE(shows("已经拥有这款皮肤"));
  // The server's balance is checked, since a toast alone would not prove that nothing was paid.
  EXPECT_EQ(onServer("club.bag[1013]"), 10);
}

TEST_F(SkinTest, ASkinCombinedForAYouthPlayerBelongsToHimAlone) {
  PlayerInstanceVo youth, other;
  youth.setAcademyId(5);
  youth.setPlayerId(70);
  other.setAcademyId(6);
  other.setPlayerId(71);
  // A youth player is known by his academy id. His skin is recorded for him and must not enter the
  // club's list, where every card of that player would have it.
  skins::markComposed(youth, 12);
  EXPECT_TRUE(skins::isOwned(youth, 12));
  EXPECT_FALSE(skins::isOwned(other, 12));
  EXPECT_FALSE(user().isPlayerHasSkin(12));
}

TEST(SkinAttr, MalformedAttributesCountAsNoChoice) {
  // The text must have exactly two parts, or the whole choice is dropped, as with "12-1". If there
  // are two and only one is malformed, the other survives: "12#15-1" becomes "0-0#15-1".
  const std::pair<const char*, const char*> cases[] = {{"12-2#15-1", "12-2#15-1"}, {"", "0-0#0-0"},
                                                       {"12-1", "0-0#0-0"},        {"1-1#2-2#3-1", "0-0#0-0"},
                                                       {"12#15-1", "0-0#15-1"},    {"12-1#15-1-3", "12-1#0-0"}};
  for (const auto& [stored, read] : cases) EXPECT_EQ(SkinAttr::parse(stored).text(), read) << stored;
}

TEST(SkinPicks, TheHigherOfTwoDifferentAttributesIsTheMainOne) {
  // The numbers after the pair are the attribute and its height. kLow and kTwin share attribute 5,
  // while kEqual has another attribute but the same height as kLow.
  constexpr SkinBonus kLow{{1, 1}, 5, 5}, kHigh{{2, 1}, 6, 8}, kEqual{{3, 2}, 7, 5}, kTwin{{4, 1}, 5, 9};
  const struct {
    std::vector<SkinBonus> taps;
    SkinPicks::Outcome last;
    const char* attr;
  } cases[] = {
      {{kLow, kHigh}, SkinPicks::Done, "2-1#1-1"},         {{kHigh, kLow}, SkinPicks::Done, "2-1#1-1"},
      {{kLow, kEqual}, SkinPicks::Done, "1-1#3-2"},        {{kLow, kTwin}, SkinPicks::SameAttribute, "1-1#0-0"},
      {{kLow, kHigh, kEqual}, SkinPicks::Full, "2-1#1-1"}, {{kLow, kHigh, kHigh}, SkinPicks::Done, "1-1#0-0"}};
  // With kLow and then kHigh, 8 beats 5 and kHigh becomes the main one. At equal height the first
  // tap stays in front. kTwin is refused for its attribute although 9 is higher, a third bonus is
  // refused as Full, and a second tap on kHigh removes it again.
  for (const auto& [taps, last, attr] : cases) {
    SkinPicks picks;
    SkinPicks::Outcome outcome{};
    for (const SkinBonus& bonus : taps) outcome = picks.toggle(bonus);
    EXPECT_EQ(outcome, last) << attr;
    EXPECT_EQ(picks.attr().text(), attr);
  }
}

}  // namespace
