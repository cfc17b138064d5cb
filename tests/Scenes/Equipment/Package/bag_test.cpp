/*
 * Opens the bag from the home screen and checks what becomes of its items when they are opened,
 * sold or used. The fixture gives the club known amounts before the login and keeps the shown
 * layer, from which the tests read rows and counts. Rows are found by item id at each use, because
 * they move when an item runs out. A test presses buttons in a row, lets time pass for the answer,
 * and compares the request, the purse and the amounts left.
 */
#include "Scenes/Common/Goods/PackagePops.h"
#include "Scenes/Equipment/Package/PackageLayer.h"
#include "Util/Players/PlayerUtil.h"
#include "tests/Scenes/Cards/Card/dressing_fixture.h"
#include "tests/driver/holdings.h"

namespace {

constexpr int kCardPack = 100001, kGearPack = 100002, kCoinPack = 100003, kChoicePack = 100004, kFansBox = 798,
              kDiamondBox = 752, kGoldenKey = 732;

class Bag : public DressingTest {
 protected:
  // The amounts below are the basis of the numbers in the tests: of ten items 701 three are sold
  // and 7 remain. If the layer does not open, the fatal failure here keeps the test body from
  // running with a null bag_.
  void SetUp() override {
    playAs(Account::Manager,
           "club.bag = {[701] = 10, [706] = 4, [732] = 1, [735] = 2, [742] = 5, [752] = 3, [981] = 3, [992] = 1, "
           "[1147] = 8}");
    openHome();
    tap("more");
    step(1);
    tap("PackageLayer");
    step(0.5f);
    bag_ = top<PackageLayer>();
    ASSERT_TRUE(bag_);
  }
  // Gives the size of the list if the item is not shown. That value must not be used as an index.
  size_t placeOf(int id) const {
    size_t place = 0;
    while (place < bag_->shown().size() && bag_->shown()[place]->goodsVo.getGoodsId() != id) ++place;
    return place;
  }
  // 0 means that the item is not shown, be it used up or merely hidden, as while selling.
  int held(int id) const {
    return placeOf(id) < bag_->shown().size() ? bag_->shown()[placeOf(id)]->goodsVo.getGoodsNum() : 0;
  }
  // Looks up the row anew for each press. The item has to be shown, since the place is passed on
  // unchecked.
  void press(int id, const char* button) {
    tap(partOf("goods", placeOf(id), button));
    step(0.2f);
  }
  PackageLayer* bag_ = nullptr;
};

TEST_F(Bag, APackageIsOpenedAndThreeOfAnItemAreSold) {
  const long long before = coins();
  press(kCoinPack, "open");
  step(2);
  EXPECT_EQ(coins(), before + 50000);
  // The row is gone while the message about the award is still open.
  EXPECT_EQ(held(kCoinPack), 0);
  tap("ok");
  step(1);

  PlayerUtil::getInstance()->setHelpTexun(1);
  tap("btn_text_cs");
  // These are not for sale and are hidden in this mode. The card packs are back, all 12 of them,
  // once it is left.
  for (const int kept : {kCardPack, 735, 706}) EXPECT_EQ(held(kept), 0) << kept;
  tap("queding");
  EXPECT_TRUE(shows("请先选择要出售的道具"));
  step(3);
  // "all" chooses the five held, and "more" cannot go beyond them.
  press(742, "all");
  press(742, "more");
  // "less" at zero stays at zero, so the three presses of "more" give 3 and not 2.
  for (const char* button : {"less", "more", "more", "more"}) press(701, button);
  press(981, "more");
  press(981, "less");
  tap("queding");
  EXPECT_TRUE(shows("出售8个道具，获得800欧元"));
  confirm();
  // Each part is an item id and its number. Item 981 went up to one and back to zero, so it is
  // left out, and 5 + 3 make the eight items of the question.
  EXPECT_EQ(net().last("2253")["propId"].asString(), "742-5#701-3");
  EXPECT_EQ(coins(), before + 50800);
  tap("btn_text_qx");
  EXPECT_EQ(held(701), 7);
  EXPECT_EQ(placeOf(742), bag_->shown().size());
  EXPECT_EQ(held(kCardPack), 12);
  expectSameAfterNewLogin(*this);
}

TEST_F(Bag, AnOpenedPackageIsGoneEvenIfTheResponseWasLost) {
  net().troubleOnce("1172", TestNet::Trouble::Lost);
  press(kCoinPack, "open");
  step(3);
  EXPECT_EQ(held(kCoinPack), 0);
  // A bag that failed to load would also show no coin pack; this rules that out.
  EXPECT_GT(held(kCardPack), 0);
}

TEST_F(Bag, ATypedNumberStaysWithinTheHeldItemsAndRemainsAfterARefusal) {
  tap("btn_text_cs");
  // An empty text counts as 0. The eleven digits exceed a 32-bit int and must end at the ten items
  // held, not at an overflowed number.
  for (const auto& [typed, count] : {std::pair("4", 4), {"", 0}, {"99999999999", 10}}) {
    tap(partOf("goods", 0, "count"));
    // Typing adds to the text in the field, so what the previous pass left is erased first.
    for (int i = 0; i < 3; ++i) keyboard::erase();
    keyboard::type(typed);
    keyboard::confirm();
    EXPECT_EQ(bag_->shown()[0]->getSaleNum(), count) << typed;
  }
  net().trouble("2253", TestNet::Trouble::Refused);
  tap("queding");
  confirm();
  // A refusal leaves both the items and the number chosen for sale, so the player can try again.
  EXPECT_EQ(held(701), 10);
  EXPECT_EQ(bag_->shown()[0]->getSaleNum(), 10);
}

TEST_F(Bag, EachKindOfPackageHasItsRequest) {
  press(kCardPack, "openSeveral");
  // Twelve packs are held, but one request opens ten.
  EXPECT_EQ(net().last("1218")["num"].asString(), "10");
  step(1);
  tap("skip");
  EXPECT_TRUE(has("card 10"));
  tap("back");
  EXPECT_EQ(user().getPlayerSyncFlag(), 1);

  press(kGearPack, "openSeveral");
  EXPECT_EQ(net().last("1218")["num"].asString(), "3");
  step(3);
  tap("back");

  EXPECT_FALSE(partOf("goods", placeOf(kFansBox), "openSeveral")->isVisible());
  press(kFansBox, "open");
  EXPECT_EQ(net().last("1287")["id"].asString(), "798");
  step(2);
  tap("ok");
  step(1);

  const int diamonds = user().teamInfo.getDiamond();
  press(kDiamondBox, "openSeveral");
  step(2);
  // Three boxes are held and opened together, 50 diamonds for each, so their row disappears.
  EXPECT_EQ(user().teamInfo.getDiamond(), diamonds + 150);
  EXPECT_EQ(held(kDiamondBox), 0);
  tap("ok");
  step(1);
  press(kGoldenKey, "open");
  EXPECT_EQ(sent("1172", "id"), "732");
  step(2);
  tap("ok");
  step(1);

  press(kChoicePack, "open");
  tap("box", 2);
  tap("add");
  tap("add");
  tap("btn1");
  step(0.5f);
  // Four were in the bag from the start, and the choice adds 30.
  EXPECT_EQ(held(706), 34);
  EXPECT_FALSE(has("btn1")) << "the choice has closed";
}

TEST_F(Bag, PlayersAndEquipmentFromPackagesAreRevealedAsCards) {
  const auto one = [](int type, int id, int num = 1) {
    return formatted(R"({"type":%d,"id":%d,"num":%d})", type, id, num);
  };
  const std::string player = one(1, 10030210), piece = one(2, 3115), honour = one(19, 10030210);
  // Cards appear only if all awards are known players, pieces or honours with a number of one.
  // "open" shows a card for a single award, while "openSeveral" lists a lone honour but reveals a
  // mixture. An ordinary item, a number of two or an unknown player turns the whole result into a
  // list.
  const struct {
    const char* button;
    std::string awards;
    bool asCards;
  } cases[] = {{"open", player, true},
               {"open", piece, true},
               {"open", honour, true},
               {"open", player + "," + player, false},
               {"openSeveral", honour, false},
               {"openSeveral", player + "," + honour + "," + piece, true},
               {"openSeveral", player + "," + one(3, 701), false},
               {"openSeveral", player + "," + one(1, 10030210, 2), false},
               {"openSeveral", player + "," + one(1, 10009998), false}};
  expectWarning("unknown player 10009998");
  for (const auto& c : cases) {
    // The two buttons send different commands, so both get the same answer. It also sets the packs
    // to 12 again, which keeps the row there for the next case.
    for (const char* command : {"1172", "1218"})
      net().answer(command, R"({"code":200,"data":{"list":[)" + c.awards +
                                R"(],"proplist":[{"type":9,"id":100001,"num":12,"status":1}]}})");
    press(kCardPack, c.button);
    step(3);
    EXPECT_EQ(has("card 1"), c.asCards) << c.button << c.awards;
    // Cards and lists are closed by different buttons; either way the next case starts from the
    // bag.
    tap(has("card 1") ? "back" : "ok");
    step(1);
  }
}

TEST_F(Bag, ItemsLeadToWhereTheyAreUsed) {
  user().teamInfo.setLevel(9);
  press(701, "use");
  EXPECT_TRUE(shows("该功能尚未开放"));
  press(981, "use");
  EXPECT_FALSE(top<PackageLayer>());
  // Two of the three items are spent on the server while another screen is open. On return the bag
  // has to show the one that is left.
  onServer("spend{[981] = 2}");
  tap("back");
  step(0.5f);
  EXPECT_EQ(held(981), 1);

  press(1147, "use");
  // The drag goes far enough to reach the end of the range, which is the eight items held, so the
  // row is gone afterwards.
  drag("number", {400, 0});
  confirm();
  EXPECT_EQ(net().last("2239")["day"].asString(), "8");
  EXPECT_EQ(held(1147), 0);
}

}  // namespace
