/*
 * Plays through the dressing room and the bag: locking, selling, wearing and combining cards,
 * equipment and fragments. A test enters a room from the home screen, finds a row by the id of its
 * item and taps a part of that row, then compares the player's data, the requests sent and the
 * texts shown. The rows carry numbers, not ids, so each tap first looks up the item's current
 * place in the list. The sale mode and the ticks belong to the open room, which makes the order of
 * the taps matter.
 */
#include <algorithm>

#include "Scenes/Cards/Card/CardLayer.h"
#include "Scenes/Cards/Card/CardTabs.h"
#include "Scenes/Cards/Card/FragmentList.h"
#include "Scenes/Cards/Card/SaleList.h"
#include "Scenes/Cards/CardInfo/CardValues.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Equipment/Gear/GoodsInfoLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Cards/Card/dressing_fixture.h"
#include "tests/driver/holdings.h"

namespace {

// Ids from the sample club. At the start the keeper wears kKeepersBoots and the back kBacksBoots,
// which the swap below relies on.
constexpr long long kTwoStars = 9000000037, kOtherTwoStars = 9000000038, kKeeper = 9000000001, kBack = 9000000002;
constexpr long long kKeepersBoots = 9200000001, kBacksBoots = 9200000007;

class Dressing : public DressingTest {
 protected:
  // The ids in the order of the rows. A TabHost must be the top sublayer, so this cannot be used
  // while a card or the list of wearers is open.
  static std::vector<long long> listed() { return top<TabHost>()->page<SaleList>(CardTabs::kOwned)->listed(); }
  // Counts from 0 and gives the size of the list for an id that is not in it. The default list is
  // read anew at each call, so the place is right even after a sale has moved the rows. partOf
  // adds one: place 0 is the row "player 1".
  static size_t placeOf(long long id, const std::vector<long long>& ids = listed()) {
    return static_cast<size_t>(std::ranges::find(ids, id) - ids.begin());
  }
  static bool isListed(long long id) { return placeOf(id) < listed().size(); }
  void tapPlayer(long long id, const char* part) { tap(partOf("player", placeOf(id), part)); }
  void tapPiece(long long id, const char* part) { tap(partOf("equipment", placeOf(id), part)); }
  // Looks in the list of wearers, which has its own order and its own rows. A tap on a ticked
  // player removes the tick.
  void tickWearer(long long id) { tap(partOf("player", placeOf(id, top<PickList>()->listed()), "tick", "picks")); }

  void enterFragments(const char* room, const char* tab) {
    enter(room);
    tap(tab);
    step(0.5f);
  }
  // Read from the page at each call, because combining and selling change the order.
  static std::vector<long long> fragments() {
    std::vector<long long> ids;
    for (const auto& item : top<TabHost>()->page<FragmentList>(CardTabs::kFragments)->items())
      ids.push_back(item->debrisVo.getId());
    return ids;
  }
  void tapFragment(int id, const char* part) { tap(partOf("fragment", placeOf(id, fragments()), part)); }
  // One bit for each kind: 1 for fragments of players, 2 for those of equipment, 32 for posters.
  static int dots() { return TipUtil::getInstance()->getNewDebrisStatus(); }
};

TEST_F(Dressing, TheHubShowsRedDotsAndOpensEachRoomAtItsLevel) {
  // The bits for equipment and posters only, so the players' room must stay without a dot.
  TipUtil::getInstance()->setNewDebrisStatus(2 | 32);
  auto* hub = show(make<CardLayer>());
  const auto hasDot = [&](const char* room) {
    // The red dot is the last child of a room's button.
    return as<TipItem>(hub->find<Node>(room)->children().back().get())->getIsVisible();
  };
  EXPECT_FALSE(hasDot("CardPlayerLayer"));
  EXPECT_TRUE(hasDot("CardEquipLayer"));
  EXPECT_TRUE(hasDot("PosterLayer"));
  for (const auto& [room, level] : {std::pair("HorPlayerLayer", 75), {"PosterLayer", 100}, {"SouvenirLayer", 110}}) {
    // One level short, the tap must show the needed level instead of opening the room.
    user().teamInfo.setLevel(level - 1);
    scrollTo(room, "rooms");
    tap(room);
    EXPECT_TRUE(shows(formatted("达到%d级", level)));
  }
  AuditUtil::getInstance()->setAuditFlag(1);
  // A new hub is made, since the rooms are chosen when it is built.
  EXPECT_FALSE(show(make<CardLayer>())->find<Node>("PosterLayer"));
}

TEST_F(Dressing, OneCardIsLockedAndAnotherSold) {
  constexpr long long kSpirit = 9300000009;
  // Gives the fight spirit to the card that will be sold, so the sale has something to take off.
  playAs(Account::Manager, formatted("find(club.spirits.owned, {id = %lld}).playerId = %lld", kSpirit, kOtherTwoStars));
  enter("CardPlayerLayer");
  EXPECT_EQ(text("count"), "40");
  EXPECT_EQ(listed().front(), 9000000010) << "the starter with most stars";
  tapPlayer(kTwoStars, "lock");
  step(0.5f);
  EXPECT_EQ(user().playerDic.at(kTwoStars)->getLockStatus(), 1);

  tap("chushou");
  // The card that was just locked is no longer offered for sale, and neither is the keeper.
  EXPECT_FALSE(isListed(kTwoStars));
  EXPECT_FALSE(isListed(kKeeper));
  const long long before = coins();
  tapPlayer(kOtherTwoStars, "tick");
  tap("queding");
  confirm();
  EXPECT_EQ(net().last("1051")["playerId"].asString(), "9000000038");
  EXPECT_FALSE(isListed(kOtherTwoStars));
  EXPECT_EQ(user().fightSpiritDic.at(kSpirit)->getPlayerId(), 0) << "no player wears the fight spirit of the sold one";
  EXPECT_GT(coins(), before);
  EXPECT_EQ(coins(), onServer("club.coin").asInt64());
  // Still in the sale mode, so the number covers the cards that can be sold, not all of the 39
  // that are left.
  EXPECT_EQ(text("count"), "22");
  expectSameAfterNewLogin(*this);
}

TEST_F(Dressing, CardsStayTickedAfterARefusedSaleButNotAfterLeavingTheSaleMode) {
  enter("CardPlayerLayer");
  tap("chushou");
  tapPlayer(kTwoStars, "tick");
  net().trouble("1051", TestNet::Trouble::Refused);
  // Nothing is ticked between the attempts, so the second request can only come from a tick that
  // survived the refusal.
  for (int attempt = 1; attempt <= 2; ++attempt) {
    tap("queding");
    confirm();
    EXPECT_EQ(net().count("1051"), attempt);
  }
  EXPECT_TRUE(user().playerDic.has(kTwoStars));
  // Leaving the sale mode drops the ticks; after coming back the sale finds nothing chosen.
  tap("btn_text_qx");
  tap("chushou");
  tap("queding");
  EXPECT_TRUE(shows("请先选择"));
}

TEST_F(Dressing, EquipmentStaysTickedWhileAnotherPieceIsLookedAt) {
  enter("CardEquipLayer");
  tap("chushou");
  const std::vector<long long> pieces = listed();
  tapPiece(pieces[1], "tick");
  // A tap on the head opens the details on top of the list. The tick on the other piece must still
  // be there after the return.
  tapPiece(pieces[0], "head");
  step(0.5f);
  tap("back");
  step(0.5f);
  tap("queding");
  confirm();
  EXPECT_FALSE(isListed(pieces[1]));
}

TEST_F(Dressing, TheListKeepsItsPositionAfterASale) {
  enter("CardEquipLayer");
  tap("chushou");
  tapPiece(listed().back(), "tick");
  tap("queding");
  confirm();
  EXPECT_EQ(net().count("1052"), 1);
  // No scrolling follows the sale, so finding the last row shows that the list stayed at its end
  // instead of jumping to the top.
  EXPECT_TRUE(has(formatted("equipment %d", static_cast<int>(listed().size()))));
}

TEST_F(Dressing, TheOneKeySaleSellsOnlySpareCardsAndEquipment) {
  enter("CardPlayerLayer");
  // Takes this card out of the spare ones: the ids sold below include 9000000038 but not
  // 9000000037. Two cards with two stars and one with three make the three ids.
  user().playerDic.at(kTwoStars)->setRecruit(1);
  tap("btn_text_yjcs");
  EXPECT_TRUE(shows("一星0名、二星2名、三星1名"));
  confirm();
  EXPECT_EQ(net().last("1051")["playerId"].asString(), "9000000028,9000000038,9000000039");
  tap("btn_text_yjcs");
  EXPECT_TRUE(shows("没有可用的球员"));

  tap("back");
  tap("CardEquipLayer");
  step(0.5f);
  const int pieces = user().equipmentDic.count();
  tap("btn_text_yjcs");
  // Six pieces at 1381 each make 8286.
  EXPECT_TRUE(shows("三星6件，\n获得8286欧元"));
  confirm();
  EXPECT_EQ(std::ssize(listed()), pieces - 6);
  tap("chushou");
  EXPECT_EQ(listed().size(), 12u) << "worn equipment cannot be sold";
  expectSameAfterNewLogin(*this);
}

TEST_F(Dressing, EquipmentIsSwappedWithThatOfItsNewWearerAndCanBeTakenOff) {
  enter("CardEquipLayer");
  const int power = user().playerDic.at(kBack)->getZhanLi();
  tapPiece(kKeepersBoots, "wear");
  step();
  // The present wearer comes first and is already ticked, so confirming at once changes nothing
  // and must send no request.
  EXPECT_EQ(top<PickList>()->listed().front(), kKeeper);
  EXPECT_EQ(top<PickList>()->listed().size(), 16u);
  tap("queding");
  EXPECT_EQ(net().count("1005") + net().count("1624"), 0) << "nothing has changed";

  tapPiece(kKeepersBoots, "wear");
  tickWearer(kBack);
  // Looks at the card of the player who was just ticked and returns, to show that the tap on the
  // head is not taken for a tap on the tick.
  tap(partOf("player", placeOf(kBack, top<PickList>()->listed()), "head", "picks"));
  step(0.5f);
  tap("back");
  step(0.5f);
  tap("queding");
  step(0.5f);
  EXPECT_EQ(user().equipmentDic.at(kKeepersBoots)->getPid(), kBack) << "a look at his card changes no tick";
  // The back already wore boots, so the two pairs change places and the keeper is not left without
  // any.
  EXPECT_EQ(user().equipmentDic.at(kBacksBoots)->getPid(), kKeeper);
  EXPECT_GT(user().playerDic.at(kBack)->getZhanLi(), power);

  tapPiece(kKeepersBoots, "wear");
  // The back is the wearer now, so this tap removes his tick. Confirming with nobody ticked takes
  // the piece off.
  tickWearer(kBack);
  tap("queding");
  step(0.5f);
  EXPECT_EQ(net().last("1624")["eqId"].asString(), "9200000001");
  EXPECT_EQ(user().equipmentDic.at(kKeepersBoots)->getPid(), 0);
  EXPECT_TRUE(top<CardEquipLayer>());
  expectSameAfterNewLogin(*this);
}

TEST_F(Dressing, ACardShowsTheSameRatingAsItsRowInTheList) {
  playAs(sample::Account::Veteran);
  enter("CardPlayerLayer");
  // Rows from both groups, because the power of a starter and that of a reserve are obtained in
  // different ways.
  constexpr size_t kStarter = 0, kReserve = 25;
  for (const size_t index : {kStarter, kReserve}) {
    tap(partOf("player", index, "head"));
    step(0.5f);
    const auto* card = top<NewCardInfoLayer>();
    ASSERT_TRUE(card && card->card().canManage);
    const int rating = cardValues::rating(*card->player(), card->place());
    // Three values must agree: the rating on the card, the one stored with the player and the one
    // calculated for him.
    EXPECT_EQ(rating, card->card().playerVo.getZonghe()) << index;
    // A reserve keeps the power that the server has sent; only a starter's is computed.
    EXPECT_EQ(rating, user().calcPlayerZhanli(*card->player(), index == kStarter)) << index;
    tap("back");
    step(0.5f);
  }
}

TEST_F(Dressing, OwnedEquipmentOffersTrainingAndAFragmentDoesNot) {
  enter("CardEquipLayer");
  tap(partOf("equipment", 0, "head"));
  step(0.5f);
  ASSERT_TRUE(top<GoodsInfoLayer>());
  EXPECT_TRUE(has("level up"));
  EXPECT_FALSE(has("xxzb"));
  tap("back");
  step(0.5f);

  tap("zbsp");
  step(0.5f);
  tap(partOf("fragment", 0, "head"));
  step(0.5f);
  // Fragments open the same kind of screen as owned pieces, so only the buttons tell them apart.
  ASSERT_TRUE(top<GoodsInfoLayer>());
  EXPECT_FALSE(has("level up"));
}

TEST_F(Dressing, FragmentsBecomeACardThatIsThenInTheList) {
  enterFragments("CardPlayerLayer", "qysp");
  const std::vector<long long> ids = fragments();
  EXPECT_EQ(std::vector(ids.begin(), ids.begin() + 3), (std::vector<long long>{10030210, 10030203, 10030209}))
      << "complete ones first, then by stars and by count";
  EXPECT_EQ(dots() & 1, 1);
  tapFragment(10030210, "combine");
  step(2);
  EXPECT_TRUE(has("card 1"));
  EXPECT_FALSE(has("zaichou"));
  tap("back");
  tap("qy");
  step(0.5f);
  // The 40 cards of the sample club and the new one.
  EXPECT_EQ(text("count"), "41");

  tap("qysp");
  EXPECT_EQ(net().count("1093"), 2);  // loaded again: some fragments may have been won on another screen
  tap("btn_text_yjhc");
  confirm();
  // After combining all, no complete fragments are left, so the players' bit must go out.
  EXPECT_EQ(dots() & 1, 0);
  EXPECT_EQ(user().getPlayerSyncFlag(), 1);
  tap("btn_text_yjhc");
  EXPECT_TRUE(shows("没有可以合成的球员碎片"));
  expectSameAfterNewLogin(*this);
}

TEST_F(Dressing, TheRedDotOfEquipmentFragmentsIsUpdatedOnlyAfterAChange) {
  enter("CardEquipLayer");
  // Leaves out the equipment bit although complete fragments exist. Opening the tab must not
  // correct it; only a change does. After the first piece more can be combined, giving 1 | 2 = 3,
  // and after the rest it is 1 again, with the players' bit untouched throughout.
  TipUtil::getInstance()->setNewDebrisStatus(1);
  const int pieces = user().equipmentDic.count();
  tap("zbsp");
  step(0.5f);
  EXPECT_EQ(dots(), 1);
  tapFragment(3115, "combine");
  step(2);
  EXPECT_TRUE(has("card 1"));
  EXPECT_EQ(dots(), 3);
  tap("back");
  tap("btn_text_yjhc");
  confirm();
  EXPECT_EQ(dots(), 1);
  EXPECT_EQ(user().equipmentDic.count(), pieces + 2);

  tap("chushou");
  tapFragment(3614, "sell");
  confirm();
  EXPECT_TRUE(shows("获得15份"));
  // The place equals the size of the list, which means that the fragment is gone.
  EXPECT_EQ(placeOf(3614, fragments()), fragments().size());
  expectSameAfterNewLogin(*this);
}

TEST_F(Dressing, TheTypedNumberOfFragmentsStaysWithinWhatIsHeld) {
  enterFragments("CardPlayerLayer", "qysp");
  tap("chushou");
  tapFragment(10031303, "sell");
  // Seven are held, so 12 and even a number too long for 64 bits become 7. A full-width digit
  // counts as a digit, while mixed or empty input becomes 0.
  for (const auto& [typed, shown] :
       {std::pair("12", "7"), {"２", "2"}, {"99999999999999999999", "7"}, {"3a", "0"}, {"", "0"}}) {
    type("typed number", typed);
    EXPECT_EQ(text("typed number"), shown) << typed;
  }
  confirm();
  // With the number at 0, confirming must not send a sale.
  EXPECT_EQ(net().count("1217"), 0);
  type("typed number", "3");
  confirm();
  EXPECT_EQ(net().last("1217")["num"].asString(), "3");
  EXPECT_EQ(user().teamInfo.getQiuhun(), 6);
}

TEST_F(Dressing, TheSaleUsesTheNumberThatIsStillBeingTyped) {
  enterFragments("CardPlayerLayer", "qysp");
  tap("chushou");
  tapFragment(10031303, "sell");
  // Types with the keyboard and leaves the field open, so the sale has to take over the 5 without
  // waiting for the input to end.
  tap("typed number");
  keyboard::erase();
  keyboard::type("5");
  confirm();
  EXPECT_EQ(sent("1217", "num"), "5");
}

TEST_F(Dressing, OnlyACompleteResponseReplacesTheClubsSkins) {
  // Runs one request and returns the model with its result. The extra text is pasted behind the
  // first list, so it must be empty or begin with a comma.
  const auto ask = [this](CardDebrisListModel::Family family, const std::string& more) {
    net().answer("1778", R"({"code":200,"data":{"debrisList":[{"debrisId":8,"num":2,"needNum":30}])" + more + "}}");
    const auto model = make<CardDebrisListModel>();
    model->onekeyHeChengSkin(family, {});
    step();
    return model;
  };
  const std::string skins = R"(,"playerSkinList":[{"uid":"1-1","skinId":9,"skinNum":0,"debrisStatus":1}])";
  const int owned = user().playerSkinDic.count();
  // When skins are asked for, a response without the club's skins is an error, and the skins
  // already held must not be lost.
  EXPECT_EQ(ask(CardDebrisListModel::kSkins, "")->getMsg(), "data error");
  // The same skins come along here, but the request was for players, so they must be ignored.
  EXPECT_EQ(ask(CardDebrisListModel::kPlayers, skins)->debrisDic.at(8)->getNum(), 2);
  EXPECT_EQ(user().playerSkinDic.count(), owned);
  EXPECT_EQ(ask(CardDebrisListModel::kSkins, skins)->skinDebrisDic.at(8)->getNeedNum(), 30);
  // The skins in the response replace the old ones and are not added to them, so one is left.
  EXPECT_EQ(user().playerSkinDic.count(), 1);
  EXPECT_TRUE(user().isPlayerHasSkin(9));
}

}  // namespace
