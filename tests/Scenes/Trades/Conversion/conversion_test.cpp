/*
 * Checks the exchange of a card and a piece of equipment for a reward, from filling the slots to
 * the state of the club afterwards. The tests fill slots from their lists, press the convert
 * button of an offer and then look at the sent ids, the club's holdings and whether the button can
 * still be touched. Request 1565 loads the page and 1566 converts. A script given to the fixture
 * shapes the club before the home screen is shown, so each test starts from known holdings.
 */
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "engine/ui/widgets.h"
#include "tests/driver/game_test.h"
#include "tests/driver/holdings.h"

namespace {

struct Conversion : GameTest {
  void enter(const std::string& prepare = "") {
    playAs(Account::Manager, prepare);
    user().setHelpStep(100);
    showHome();
    openScreen("SurpriseConvertLayer");
    step(1);
  }
  // Takes the first piece the list offers and confirms it; at least one has to be on offer.
  void fill(const char* slot, int row = 1) {
    press(slot, row);
    press("tick");
    press("queding");
  }
  bool isOpen(const char* convert) { return node<Widget>(convert)->isTouchable(); }
  static int diamonds() { return user().teamInfo.getDiamond(); }
};

TEST_F(Conversion, APlayerAndAPieceOfEquipmentAreConvertedIntoDiamonds) {
  enter();
  const int before = diamonds();
  EXPECT_FALSE(isOpen("convert 1"));
  fill("slot 1");
  fill("slot 2");
  EXPECT_EQ(net().count("1565"), 1) << "the page is not loaded again after the lists";
  press("convert 1");
  // The ids are taken from the request, since the test does not know beforehand which entries the
  // lists put first.
  const long long player = std::stoll(sent("1566", "eqId1")), piece = std::stoll(sent("1566", "eqId2"));
  EXPECT_FALSE(user().playerDic.has(player));
  EXPECT_FALSE(user().equipmentDic.has(piece));
  EXPECT_EQ(diamonds(), before + 100);
  EXPECT_FALSE(isOpen("convert 1"));
  step(1);
  press("ok");
  EXPECT_EQ(net().count("1565"), 2);
  EXPECT_TRUE(shows(texts::surpriseconvert("left_count", 2)));
  expectSameAfterNewLogin(*this);
}

TEST_F(Conversion, CardsAndEquipmentInUseAreNotOffered) {
  // Equipment that a player wears is left unlocked by the script, so an empty second list shows
  // that worn pieces are left out as well as locked ones.
  enter(
      "for _, card in pairs(club.cards) do card.lock = 1 end "
      "for _, piece in pairs(club.equipment) do if piece.playerId == 0 then piece.lock = 1 end end");
  press("slot 1");
  EXPECT_TRUE(has("empty"));
  press("queding");
  press("slot 2");
  EXPECT_TRUE(has("empty"));
  press("queding");
  EXPECT_FALSE(isOpen("convert 1"));
}

TEST_F(Conversion, ACardFillsOnlyOneSlotAtATime) {
  // One kind of card stays unlocked, so both offers have to compete for it.
  enter("for _, card in pairs(club.cards) do if card.playerId ~= 10030203 then card.lock = 1 end end");
  fill("slot 1");
  scrollTo("convert 3", "offers");
  // Slot names repeat in every offer, so the slot is looked up beside the button of the third one.
  press(node<Widget>("convert 3")->parent()->find<Widget>("slot 2"));
  press("tick");
  press("queding");
  scrollTo("convert 1", "offers", {0, -1});
  fill("slot 2");
  // Had the card stayed in the first offer, both of its slots would be filled now and the button
  // would be open.
  EXPECT_FALSE(isOpen("convert 1"));
}

TEST_F(Conversion, ARefusedConversionKeepsTheChoice) {
  enter("club.bag[717] = 3");
  fill("slot 1");
  fill("slot 2");
  press("convert 1");
  EXPECT_TRUE(user().playerDic.has(std::stoll(sent("1566", "eqId1"))));
  EXPECT_TRUE(canTap("convert 1"));
}

TEST_F(Conversion, AFilledOfferStaysOpenWhenAnotherOneIsConverted) {
  enter();
  const auto slot = [this](const char* convert, const char* name) {
    return node<Widget>(convert)->parent()->find<Widget>(name);
  };
  for (const char* offer : {"convert 1", "convert 2"})
    for (const char* name : {"slot 1", "slot 2"}) {
      // Offers differ in how many slots they show; a hidden one cannot be pressed.
      if (!slot(offer, name)->isVisible()) continue;
      press(slot(offer, name));
      press("tick");
      press("queding");
    }
  EXPECT_TRUE(isOpen("convert 1") && isOpen("convert 2"));
  press("convert 1");
  step(1);
  press("ok");
  EXPECT_TRUE(isOpen("convert 2"));
}

TEST_F(Conversion, AConversionWithoutAResponseClearsTheChoice) {
  // A lost response is noticed later than a missing connection, hence ten seconds of waiting
  // against one. Each round logs in again, so the second does not inherit the first one's choice.
  for (const auto& [trouble, wait] : {std::pair(TestNet::Trouble::Lost, 10.0f), {TestNet::Trouble::NoConnection, 1}}) {
    enter();
    fill("slot 1");
    fill("slot 2");
    net().troubleOnce("1566", trouble);
    press("convert 1");
    step(wait);
    EXPECT_FALSE(isOpen("convert 1")) << wait;
  }
}

}  // namespace
