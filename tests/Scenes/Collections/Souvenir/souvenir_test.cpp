/*
 * Plays the souvenir pages as the veteran: the board with its tray, the draws, and the tabs for
 * raising, trading and decomposing. A test enters through enter() or develop(), acts through drags
 * and taps, and then compares three views of the result: the request that was sent, the nodes on
 * the screen and the client's data in user(). Refused, empty and lost responses are set on net()
 * just before the action they shall hit. The last two tests call the rules for shapes without a
 * screen.
 */
#include "Model/Shops/Store/RechargeManager.h"
#include "Scenes/Collections/Souvenir/SouvenirLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirListLayer.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"
#include "tests/driver/hasty.h"
#include "tests/driver/night.h"

namespace {

using Ids = PickList::Ids;

// The veteran has nine souvenirs on the board (ids 1 to 9) and fifteen beside it. Each level raises the bonus of a
// souvenir by its quality (1 to 4). The step from level l to the next costs 10 x l x quality pieces of material.
class SouvenirTest : public HomeTest {
 protected:
  float pace() const override { return 0.6f; }
  // The script of the test runs after the default level, so it can lower it again, as the test of
  // the locked rows does with 119.
  void enter(const std::string& prepare = "") {
    playAs(Account::Veteran, "club.level = 150; " + prepare);
    openHome();
    press("CardLayer");
    scrollTo("SouvenirLayer", "rooms");
    press("SouvenirLayer");
  }
  // An empty tab stays on the page that opens first.
  void develop(const char* tab, const std::string& prepare = "") {
    enter(prepare);
    press("jnps");
    if (*tab) press(tab);
  }
  // Returns the point halfway between the middles of two cells. For 41 and 49, which touch at a
  // corner, this is the centre of the block 41, 42, 48, 49; the same cell twice gives its own
  // middle.
  Vec onBoard(int first, int last) {
    return node("panel_blue")->toWorld((souvenir::middleOf(first) + souvenir::middleOf(last)) * 0.5f);
  }
  // Drags a tile straight up out of the tray, and then to the middle between two cells.
  void carry(const char* tile, int first, int last) {
    // The start is read before the touch, since the tile moves with the finger. The finger stays
    // down at the end, so that the caller can look at the marks and then lift or cancel.
    const Vec from = node(tile)->toWorld(node(tile)->size().middle());
    touches::press(from);
    touches::move(from + Vec{0, 21});
    touches::move(onBoard(first, last));
  }
  void place(const char* tile, int first, int last) {
    carry(tile, first, last);
    touches::lift(touches::place());
    step(0.6f);
  }
  // A hidden mark counts as "", so joining several marks and comparing with "" proves that none of
  // them is lit.
  std::string mark(int cell) {
    const auto* image = node("panel_blue")->find<ImageView>(formatted("img%d", cell));
    return image->isVisible() ? image->pictureName() : "";
  }
  // Needs an open list: without the node "picks" there is no parent to cast.
  SouvenirListLayer& picks() { return *as<SouvenirListLayer>(node("picks")->parent()); }
  // Rows are named by their place in the list, counted from 1, so the id is first turned into its
  // index plus one. The list goes back to its top so that each search for a row starts from the
  // same place. The id must be listed, otherwise the name is one past the last row.
  void tick(long long id) {
    const Ids ids = picks().listed();
    const std::string row = formatted("souvenir %d", std::ranges::find(ids, id) - ids.begin() + 1);
    node<RowList>("picks")->scrollToTop();
    step(0.1f);
    scrollTo(row, "picks");
    tap(node(row)->find("tick"));
    step(0.1f);
  }
  void pick(const char* slot, long long id) {
    press(slot);
    tick(id);
    press("queding");
  }
  // The lineup is refreshed before the sum, so that a souvenir placed a moment ago is counted.
  static int power() {
    int sum = 0;
    user().updatePlayerBattleDic();
    for (auto [position, player] : user().playerBattleDic) sum += player.getZonghe();
    return sum;
  }
};

TEST_F(SouvenirTest, ASouvenirDraggedOntoTheBoardRaisesThePower) {
  enter();
  const int addition = user().getSouvenirAdd(), before = power();
  EXPECT_TRUE(shows(formatted("首发球员全属性 +%d", addition)));

  // Cells 22 and 30 span the block 22, 23, 29, 30. One occupied cell is enough to refuse the
  // place, and lifting there clears the marks without a request.
  carry("souvenir 1", 22, 30);  // the shirt of level 3, over the horn
  EXPECT_EQ(mark(30), "s_square_red.png");
  touches::lift(touches::place());
  EXPECT_EQ(mark(30), "");
  EXPECT_EQ(net().count("2323"), 0);

  carry("souvenir 1", 41, 49);
  EXPECT_EQ(mark(48), "s_square_blue.png");
  touches::lift(touches::place());
  step(0.6f);
  EXPECT_EQ(sent("2323", "id"), "10");
  // The position sent is the upper left cell of the shape, not the cell under the finger.
  EXPECT_EQ(sent("2323", "position"), "41");
  EXPECT_TRUE(shows(formatted("首发球员全属性 +%d", addition + 16)));
  EXPECT_GT(power(), before);
  EXPECT_EQ(text("souvenir 1").find("传奇球衣"), std::string::npos);

  press("placed 10");
  press("btn");
  EXPECT_EQ(sent("2324", "id"), "10");
  EXPECT_FALSE(net().last("2324").isMember("position"));
  EXPECT_FALSE(has("placed 10"));
  EXPECT_NEAR(power(), before, 1);  // the home screen rounds ratings down at another step
  // The shirt is back at the head of the tray, so the same drag works again and sends a second
  // request.
  place("souvenir 1", 41, 49);
  EXPECT_EQ(net().count("2323"), 2);
}

TEST_F(SouvenirTest, ARefusedOrCancelledPlacingChangesNothing) {
  enter();
  const int before = power();
  carry("souvenir 1", 41, 49);
  touches::cancel();
  EXPECT_EQ(net().count("2323"), 0);
  // Unlike the cancelled drag, this one reaches the server. The refusal must leave the board, the
  // position (0 is off the board) and the power as they were.
  net().trouble("2323", TestNet::Trouble::Refused);
  place("souvenir 1", 41, 49);
  EXPECT_EQ(net().count("2323"), 1);
  EXPECT_EQ(mark(41) + mark(49), "");
  EXPECT_FALSE(has("placed 10"));
  EXPECT_EQ(user().souvenirDic.at(10)->getPosition1(), 0);
  EXPECT_EQ(power(), before);
}

TEST_F(SouvenirTest, TapsFindTheSouvenirThatFillsTheCell) {
  enter();
  tapAt(onBoard(9, 9));  // the cup's foot, in the free corner of the boot that lies over it
  step(0.1f);
  EXPECT_EQ(text("lab_title"), "冠军奖杯");
  // The title has to be gone before the next tap, or the check after it would prove nothing.
  tapAt({5, 500});
  tapAt(onBoard(10, 10));  // the cup's own free corner
  EXPECT_FALSE(has("lab_title"));
  press("size 3");
  press("souvenir 2");
  EXPECT_EQ(text("lab_title"), "决赛角旗");
  EXPECT_FALSE(has("btn"));
}

TEST_F(SouvenirTest, LockedRowsTakeNothingAndShowNothing) {
  enter("club.level = 119");
  EXPECT_TRUE(has("placed 6"));
  EXPECT_FALSE(has("placed 7"));  // stands in the fourth row
  press("img_lock2");
  EXPECT_TRUE(shows("球队达到130级"));
  // Rows have seven cells: 25 lies in the fourth row, which is locked at level 119, while 21 is
  // the last cell of the third.
  place("souvenir 3", 25, 25);
  EXPECT_EQ(net().count("2323"), 0);
  place("souvenir 3", 21, 21);
  EXPECT_TRUE(has("placed 12"));
}

TEST_F(SouvenirTest, AFreeDrawPutsARedDotOnTheDressingRoomBeforeAnyVisit) {
  // Without tickets only the free draw can set the bit 0x40.
  playAs(Account::Veteran, "club.souvenirs.tickets = 0");
  openHome();
  EXPECT_TRUE(TipUtil::getInstance()->getNewDebrisStatus() & 0x40);
}

TEST_F(SouvenirTest, DrawsAreFreeOnceThenCostTickets) {
  enter("club.souvenirs.tickets = 11");
  const auto dot = [] { return TipUtil::getInstance()->getNewDebrisStatus() & 0x40; };
  EXPECT_TRUE(dot());
  press("draw");
  press("btn1");
  EXPECT_EQ(sent("2319", "type"), "1");
  EXPECT_EQ(find("drawn").size(), 1u);
  press("zaichou");
  EXPECT_EQ(sent("2319", "type"), "2");
  back();
  step(0.6f);
  // Of the 11 tickets one paid for the repeat, as the first draw was free. Ten are left, just
  // enough for the draw of ten, and the next repeat is refused without a request.
  EXPECT_TRUE(shows("10/10"));
  press("btn2");
  EXPECT_EQ(find("drawn").size(), 10u);
  press("zaichou");
  EXPECT_TRUE(shows("纪念品券不足"));
  EXPECT_EQ(net().count("2319"), 3);
  back();
  step(0.6f);
  // 24 owned at the start, and 1 + 1 + 10 drawn.
  EXPECT_EQ(user().souvenirDic.count(), 24 + 12);
  EXPECT_FALSE(dot());
}

TEST_F(SouvenirTest, AHastySecondTapDoesNotReplaceTenThatWereJustDrawn) {
  enter("club.souvenirs.tickets = 50");
  press("draw");
  press("btn2");
  tapHastily(*this, "zaichou");
  // The draw itself and one repeat make two requests; the hasty tap adds none. A later, unhurried
  // press counts again.
  EXPECT_EQ(net().count("2319"), 2);
  press("zaichou");
  EXPECT_EQ(net().count("2319"), 3);
}

TEST_F(SouvenirTest, APlayerWhoTapsOnceASecondDrawsTenWithEachTap) {
  enter("club.souvenirs.tickets = 50");
  press("draw");
  net().setLate(15);
  pressAndWait("btn2", 3);
  // The place is kept because the taps below go to a point and not to a named button. Five draws
  // of ten use up exactly the 50 tickets.
  const Vec again = seen::area(*node("zaichou")).middle();
  for (int draws = 2; draws <= 5; ++draws) {
    tapAt(again);  // unlike press(), it does not wait until the button accepts taps
    EXPECT_EQ(net().count("2319"), draws);
    for (int frame = 0; frame < 57; ++frame) step();  // draws each frame: a price counts from when it is drawn
  }
}

TEST_F(SouvenirTest, ADrawIsFreeAgainAfterMidnightOnAnOpenPage) {
  enter("club.souvenirs.tickets = 11");
  press("draw");
  press("btn1");
  back();
  step(0.6f);
  EXPECT_FALSE(shows("本次免费"));
  // The page stays open over midnight, so the offer has to come back without a new visit.
  passMidnight(*this);
  EXPECT_TRUE(shows("本次免费"));
  press("btn1");
  EXPECT_EQ(sent("2319", "type"), "1");
}

TEST_F(SouvenirTest, TicketsForTenDrawsArriveOnMonday) {
  // A Sunday evening, so the next midnight begins a Monday. The clock is set before the login. The
  // two tickets do not pay for ten draws, but with the ten of Monday there are 12.
  setTime("2026-03-08 20:00:00");
  enter("club.souvenirs.tickets = 2");
  press("draw");
  press("btn2");
  EXPECT_EQ(net().count("2319"), 0);
  passMidnight(*this);
  EXPECT_TRUE(shows("12/10"));
  press("btn2");
  EXPECT_EQ(find("drawn").size(), 10u);
  setTime("2026-04-06 10:00:00");
  // Two tickets remained after the draw, and four Mondays have added ten each, which makes 42. The
  // server is asked directly, as the client has not loaded anything since.
  EXPECT_EQ(onServer("ask(2318).recruitHome.propNum"), 2 + 4 * 10) << "after four weeks without a login";
}

TEST_F(SouvenirTest, AFreeDrawIsNotOfferedAgainAfterALostResponse) {
  enter();
  press("draw");
  // The client cannot tell whether the server has made the draw, so it must stop offering it for
  // free.
  net().troubleOnce("2319", TestNet::Trouble::Lost);
  press("btn1");
  step(2);
  EXPECT_FALSE(shows("本次免费"));
}

TEST_F(SouvenirTest, LevelsAreBoughtUpToTheHighestAndReachTheBoard) {
  develop("", "club.souvenirs.owned[5].level = 26; club.bag[1688] = 4400");
  const int before = power();
  EXPECT_EQ(sent("1067", "propId"), "1688");
  pick("bigCard", 5);
  EXPECT_EQ(text("cost of 1"), "1040");
  // Only four steps are left below level 30, so the price of five covers 26 + 27 + 28 + 29 = 110
  // levels x 10 x quality 4 = 4400.
  EXPECT_EQ(text("cost of 5"), "4400");
  press("up1ji");
  EXPECT_EQ(text("material"), "3360");
  EXPECT_EQ(user().souvenirDic.at(5)->getAddValue(), 27 * 4 + 1);
  // Changing the tab and coming back must keep the chosen souvenir.
  press("jnp_jy");
  press("jnp_sj");
  EXPECT_EQ(text("level"), "27");
  press("up5ji");
  // The request still says 5 although three steps remain. They cost (27 + 28 + 29) x 40 = 3360,
  // all the material that is left.
  EXPECT_EQ(sent("2320", "addLevel"), "5");
  EXPECT_EQ(text("level"), "30");
  EXPECT_TRUE(has("max"));
  EXPECT_FALSE(has("cost of 1"));

  pick("bigCard", 1);
  EXPECT_EQ(node<LabelCoin>("cost of 1")->getLabel()->color(), colors::red);
  press("up1ji");
  EXPECT_TRUE(shows("纪念品胶水不足"));
  EXPECT_EQ(net().count("2320"), 2);
  back();
  step(0.6f);
  EXPECT_EQ(text("placed 5"), "Lv30");
  EXPECT_GT(power(), before);
}

TEST_F(SouvenirTest, TheAmountOfMaterialIsLoadedAgainAfterARefusal) {
  enter("club.bag[1688] = 4400");
  net().troubleOnce("1067", TestNet::Trouble::Refused);
  press("jnps");
  // The refused amount counts as 0 at first; the page has to ask again by itself within the next
  // seconds.
  EXPECT_EQ(text("material"), "0");
  step(12);
  EXPECT_EQ(text("material"), "4400");
}

TEST_F(SouvenirTest, ASouvenirViewedFromAListCannotBeTakenOffTheBoard) {
  develop("");
  press("bigCard");  // those on the board come first
  pressIn("souvenir 1", "head");
  EXPECT_TRUE(has("lab_quality"));
  EXPECT_FALSE(has("btn"));
}

TEST_F(SouvenirTest, TwoOfAKindAreTradedForANewOne) {
  develop("jnp_jy", "club.coin = 60000");
  press("first");
  tick(4);
  EXPECT_TRUE(shows("请先从收藏架上取下"));
  tick(14);
  press("queding");
  press("second");
  // Only souvenirs that match the first one are offered, without the first itself. The free one
  // precedes the two on the board.
  EXPECT_EQ(picks().listed(), (Ids{15, 9, 4}));
  tick(15);
  press("queding");
  pick("first", 13);  // of another size, so the second slot is emptied
  press("trade");
  EXPECT_TRUE(shows("请选择第二件纪念品"));
  pick("first", 14);
  pick("second", 15);

  net().trouble("2321", TestNet::Trouble::EmptyData);
  press("trade");
  step(2);
  EXPECT_TRUE(user().souvenirDic.has(14));
  EXPECT_EQ(text("balance"), "60000");

  net().trouble("2321", TestNet::Trouble::None);
  // The answer reuses id 14 for the new souvenir, so the old entry must be overwritten and not
  // kept. The balance is larger than 32 bits can hold, to prove that it is not cut off.
  net().answer("2321", R"({"code":200,"data":{"coin":"5000000000","info":{"id":14,"commonId":7,"level":1}}})");
  press("trade");
  EXPECT_EQ(sent("2321", "stuffId"), "15");
  step(2);
  EXPECT_EQ(text("gained"), "决赛战靴");
  press("ok");
  EXPECT_EQ(text("balance"), "5000000000");
  EXPECT_EQ(text("price"), "0");
  EXPECT_FALSE(user().souvenirDic.has(15));
  ASSERT_TRUE(user().souvenirDic.has(14));
  EXPECT_EQ(user().souvenirDic.at(14)->getAddValue(), 6);
}

TEST_F(SouvenirTest, ATradeCostsThePriceOfItsFirstSouvenir) {
  develop("jnp_jy", "club.coin = 39999");
  pick("first", 19);
  pick("second", 20);
  press("trade");
  EXPECT_TRUE(shows("欧元不足"));
  // This pair costs 20000, which 39999 can pay: 19999 remain. The request waits for the answer to
  // the question.
  pick("first", 22);
  pick("second", 23);
  press("trade");
  EXPECT_EQ(net().count("2321"), 0) << "the first has been raised";
  press("ok");
  EXPECT_EQ(user().teamInfo.getCoin(), 19999);
  EXPECT_TRUE(user().souvenirDic.has(25));
}

TEST_F(SouvenirTest, ATradeShowsItsPriceEvenIfAPaymentArrivesWhileASouvenirIsChosen) {
  develop("jnp_jy");
  press("first");
  const int requestsBefore = net().count("1001");
  // The payment makes the client load the club again while the list is open. The choice made
  // afterwards must still find its slot and price.
  RechargeManager::getInstance()->hear(user().teamInfo.getVipDiamond() + 60);
  step(1);
  EXPECT_EQ(net().count("1001"), requestsBefore + 1);
  tick(14);
  press("queding");
  EXPECT_EQ(text("price"), "60000");
}

TEST_F(SouvenirTest, ATradeLeavesBothSlotsEmptyAfterALostResponse) {
  develop("jnp_jy", "club.coin = 60000");
  pick("first", 14);
  pick("second", 15);
  net().troubleOnce("2321", TestNet::Trouble::Lost);
  press("trade");
  step(2);
  // The server may have used up both souvenirs, so neither may stay chosen for another trade.
  EXPECT_EQ(text("price"), "0");
  EXPECT_FALSE(canTap("trade"));
}

TEST_F(SouvenirTest, TheCheapestAreDecomposedAtOnceAndAValuableOneAfterAQuestion) {
  develop("jnp_cr", "club.bag[1688] = 0");
  press("btn_text_yjxz");
  EXPECT_EQ(text("preview"), "210");
  press("decompose");
  EXPECT_EQ(sent("2322", "sellId"), "23_24_22_21_20_19");
  EXPECT_EQ(text("material"), "210");
  EXPECT_EQ(user().souvenirDic.count(), 18);

  press("slot 1");
  // Of the fifteen beside the board six are gone, and the nine on the board are not offered at
  // all.
  EXPECT_EQ(picks().listed(), (Ids{18, 17, 16, 14, 15, 13, 12, 11, 10}));
  for (const int id : {18, 17, 16, 14, 15, 12, 11}) tick(id);
  EXPECT_TRUE(shows("一次最多分解6件"));
  press("queding");
  // A tap on a filled slot empties it, here of 17, which is therefore missing from the ids sent at
  // the end.
  press("slot 2");
  for (int look = 0; look < 2; ++look) {
    press("slot 2");
    EXPECT_TRUE(has("picks")) << "the slot stays empty, so that a tap opens the list";
    press("back");
  }
  press("decompose");
  EXPECT_EQ(net().count("2322"), 1);
  press("ok");
  EXPECT_EQ(sent("2322", "sellId"), "18_16_14_15_12");
}

// In a mask "*" separates the rows and "_" the cells of a row; 1 is filled and 0 is free.
SouvenirVo shaped(int width, int height, const char* mask) {
  SouvenirVo kind;
  kind.setWidth(width);
  kind.setHeight(height);
  kind.setGroupStr(mask);
  return kind;
}

TEST(SouvenirRules, ShapesStayOnTheOpenBoard) {
  // An empty list means that the place is refused as a whole. A shape of two cells at 7 would run
  // into the next row, one at 15 with 21 open cells would need the closed cell 22, and the largest
  // int must not overflow on the way.
  const struct {
    SouvenirVo kind;
    int first, open;
    std::vector<int> cells;
  } cases[] = {{shaped(2, 2, "1_0*1_1"), 13, 21, {13, 20, 21}},
               {shaped(3, 2, "1_1_1*0_1_0"), 40, 49, {40, 41, 42, 48}},
               {shaped(2, 1, "1_1"), 7, 49, {}},
               {shaped(1, 2, "1*1"), 15, 21, {}},
               {shaped(1, 1, "1"), 0, 49, {}},
               {shaped(1, 1, "1"), 2'147'483'647, 49, {}},
               {shaped(3, 2, "1_1_1*1_1_0"), 1, 49, {}},
               {shaped(1, 1, "1*1"), 49, 49, {}}};
  for (const auto& one : cases)
    EXPECT_EQ(souvenir::filledCells(one.kind, one.first, one.open), one.cells) << one.kind.getGroupStr() << one.first;
}

TEST(SouvenirRules, AShapeOverTheEdgeOfTheOpenBoardDoesNotFit) {
  const struct {
    Vec place;
    int first;
    std::vector<int> cells;
    // Unlike filledCells(), coverAt() still names the cells that lie on the open board when others
    // do not, so that they can be marked. At cell 7 the shape keeps 7 and 14 and loses its right
    // column.
    bool whole;
  } cases[] = {{{83, 495}, 1, {1, 8, 9}, true},
               {{130, 450}, 9, {9, 16, 17}, true},
               {{570, 495}, 7, {7, 14}, false},
               {{83, 335}, 15, {15}, false},
               {{83, 100}, 0, {}, false}};
  for (const auto& one : cases) {
    const souvenir::Cover cover = souvenir::coverAt(shaped(2, 2, "1_0*1_1"), one.place, 21);
    EXPECT_EQ(std::tie(cover.first, cover.cells, cover.whole), std::tie(one.first, one.cells, one.whole));
  }
}

}  // namespace
