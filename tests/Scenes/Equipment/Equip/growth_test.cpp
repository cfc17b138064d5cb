/*
 * Raises, evolves and breaks through one piece of equipment, and checks prices, caps and what
 * happens on failure. startWith() gives the piece and the club a known state on the server,
 * train() opens a screen for that piece, and socks() reads the client's copy afterwards. Request
 * 1009 adds levels, 1149 evolves and 2156 breaks through; 1067 and 1186 ask for the materials. The
 * first test reaches the piece through the picker instead of train().
 */
#include "Base/Texts.h"
#include "Data/Items/EquipmentLevel.h"
#include "Scenes/Cards/Card/CardRules.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Equipment/Gear/EquipTraining.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "tests/Scenes/Cards/Reinforce/training_fixture.h"

namespace {

struct EquipGrowthTest : TrainingTest {
  static constexpr long long kSocks = 9200000055;  // the striker's
  // Looked up at each call, because startWith() loads the equipment anew and a kept reference
  // could be stale.
  static EquipmentInstanceVo& socks() { return *user().equipmentDic.at(kSocks); }

  // The text in more runs last, so it can replace the default coins and materials, and it can use
  // the local variable piece.
  void startWith(int star, int level, const std::string& more = "") {
    start(Account::Manager,
          formatted("local piece = club.equipment[%lld] piece.star = %d piece.level = %d "
                    "piece.equipmentId = row('common_equipment_info', {star = 5, category = piece.type}).id "
                    "club.coin = 9000000 club.bag[717] = 200 club.bag[1124] = 20 %s",
                    kSocks, star, level, more));
  }
  // In EquipReinforceLayer, tab 0 raises levels and tab 1 evolves.
  void train(const char* screen, int tab = 0) {
    openScreen(screen, EquipToTrain{kSocks, tab});
    step(0.5f);
  }
  bool isRed(const std::string& amount) { return node<LabelCoin>(amount)->getLabel()->color() == colors::red; }
};

TEST_F(EquipGrowthTest, APieceIsChosenRaisedAndEvolved) {
  // All other pieces are removed, which leaves a single one to tick in the picker.
  startWith(6, 42, "for id, other in pairs(club.equipment) do if other ~= piece then club.equipment[id] = nil end end");
  openScreen("ReinforceLayer");
  step(0.5f);
  press("entry 6");
  EXPECT_FALSE(canTap("up1ji"));
  press("bigCard");
  tap("tick");
  press("queding");
  const std::string promised = text("next attribute 1");
  // Calculates the power once before reading it, so that the comparison below starts from a
  // current value.
  user().calcPlayerZhanli(card(kStriker), true);
  const int power = card(kStriker).getZhanLi();
  tapTwice("up1ji", "1009");
  EXPECT_EQ(text("level"), "43");
  EXPECT_EQ(text("attribute 1"), promised);
  EXPECT_EQ(text("coins"), "8852080");  // 80 x 43 x 43 less
  EXPECT_GT(card(kStriker).getZhanLi(), power);

  press("zbjh");
  EXPECT_EQ(text("stones"), "200/114");
  const std::string evolved = text("next attribute 1");
  tapTwice("jinhua", "1149");
  EXPECT_EQ(socks().getStar(), 7);
  // 114 of the 200 stones are used, and at seven stars no further evolution has a price.
  EXPECT_EQ(text("stones"), "86/0");
  EXPECT_EQ(text("next attribute 1"), evolved);
  EXPECT_FALSE(canTap("jinhua") || has("attribute 1"));
  EXPECT_EQ(user().teamInfo.getCoin(), onServer("club.coin").asInt64());

  press("zbsj");
  EXPECT_EQ(text("attribute 1"), evolved);
  press("zbjh");
  EXPECT_FALSE(canTap("jinhua")) << "seven stars do not come along";
}

TEST_F(EquipGrowthTest, TheMaterialsAreLoadedAgainWhenTheScreenIsReloaded) {
  const struct {
    const char *screen, *count, *question;
    int tab, star, level;
  } cases[] = {{"EquipReinforceLayer", "stones", "1067", 1, 6, 42}, {"EquipTupoLayer", "lab1", "1186", 0, 7, 70}};
  // The first question is refused, so the count starts at 0. Going to the picker and back must ask
  // again and find the 200.
  for (const auto& c : cases) {
    startWith(c.star, c.level);
    net().troubleOnce(c.question, TestNet::Trouble::Refused);
    train(c.screen, c.tab);
    EXPECT_TRUE(text(c.count).starts_with("0/")) << c.screen;
    press("bigCard");
    press("back");
    EXPECT_TRUE(text(c.count).starts_with("200/")) << c.screen;
  }
}

TEST_F(EquipGrowthTest, FiveLevelsEndAtTheCap) {
  // The prices of levels 58 to 60 at six stars: 80 x (3364 + 3481 + 3600) = 835600.
  constexpr int kLastThree = 80 * (58 * 58 + 59 * 59 + 60 * 60);
  // One coin too few must buy none of the levels, not just those that could be paid for. The exact
  // sum buys three, because six stars end at level 60.
  for (const int coins : {kLastThree - 1, kLastThree}) {
    startWith(6, 57, formatted("club.coin = %d", coins));
    train("EquipReinforceLayer");
    EXPECT_EQ(text("up5ji price"), std::to_string(kLastThree));
    EXPECT_EQ(isRed("up5ji price"), coins < kLastThree);
    press("up5ji");
    EXPECT_EQ(socks().getLevel(), coins < kLastThree ? 57 : 60);
  }
  // These checks use the state from the second pass, in which the piece has reached level 60.
  EXPECT_TRUE(has("max level"));
  EXPECT_FALSE(canTap("up1ji") || has("up1ji price") || has("next attribute 1"));
  press("zbjh");
  press("zbsj");
  EXPECT_EQ(text("level"), "0") << "a piece at its cap does not come along";
}

TEST_F(EquipGrowthTest, LevelsCostMoreThanTheyAddToTheSalePrice) {
  for (int star = 1; star <= 10; ++star) {
    EquipmentInstanceVo piece;
    piece.setStar(star);
    piece.setLevel(1);
    // The price at level 1 is subtracted below, so that just the part gained by levels is
    // compared. If it grew faster than the cost, raising and selling would make coins.
    const long long price = cardRules::priceOf(piece);
    for (int level = 2; level <= star * 10; ++level) {
      piece.setLevel(level);
      EXPECT_GE(EquipmentLevel::getInstance()->getTotalCoinByLevel(1, level, star), cardRules::priceOf(piece) - price)
          << star << " stars, level " << level;
    }
  }
}

TEST_F(EquipGrowthTest, AFailedResponseChangesNoEquipment) {
  const struct {
    const char *screen, *button, *command, *answer;
    // The first answer reports success and names a coin balance but brings no equipment; even that
    // balance must not be booked. The other two are plain errors.
    int tab, star, level;
  } cases[] = {{"EquipReinforceLayer", "up1ji", "1009", R"({"code":200,"data":{"player":{},"coin":"1"}})", 0, 6, 42},
               {"EquipReinforceLayer", "jinhua", "1149", R"({"code":500,"msg":"no"})", 1, 6, 42},
               {"EquipTupoLayer", "break", "2156", R"({"code":500,"msg":"no"})", 0, 7, 70}};
  for (const auto& c : cases) {
    SCOPED_TRACE(c.command);
    startWith(c.star, c.level);
    net().answer(c.command, c.answer);
    train(c.screen, c.tab);
    press(c.button);
    step(3);
    EXPECT_EQ(net().count(c.command), 1);
    EXPECT_EQ(std::pair(socks().getStar(), socks().getLevel()), std::pair(c.star, c.level));
    EXPECT_EQ(user().teamInfo.getCoin(), 9000000);
    EXPECT_TRUE(canTap(c.button));
  }
}

TEST_F(EquipGrowthTest, ABreakthroughGivesAStarAndTheLastOneCostsNothingMore) {
  startWith(9, 90, "club.bag[717] = 400");
  train("EquipTupoLayer");
  EXPECT_EQ(text("lab1") + " " + text("lab2") + " " + text("needed coins"), "400/333 20/9 3000000");
  // Read before the breakthrough, because the preview is gone once the piece has ten stars.
  const std::string promised = node<Widget>("after")->get("pro2")->shownText();
  forget();
  tapTwice("break", "2156");
  step(3);
  // 400 - 333 = 67 and 20 - 9 = 11 remain. At ten stars the labels show what is owned without a
  // needed amount.
  EXPECT_EQ(socks().getStar(), 10);
  EXPECT_EQ(posted("updatePlayer"), 1);
  EXPECT_FALSE(has("after"));
  EXPECT_EQ(text("pro2"), promised);
  EXPECT_EQ(text("lab1") + " " + text("lab2") + " " + text("needed coins"), "67 11 0");
}

TEST_F(EquipGrowthTest, ABreakthroughIsNotSentWhileSomethingIsMissing) {
  // Seven stars need level 70, so 69 is one short. Missing materials give a tip as well, while
  // missing coins disable the button, which is why the last case has no tip.
  const struct {
    int level;
    const char *lack, *tip;
  } cases[] = {
      {69, "", "equip_tupo_tip2"}, {70, "club.bag[1124] = 2", "equip_tupo_tip1"}, {70, "club.coin = 5", nullptr}};
  for (const auto& c : cases) {
    startWith(7, c.level, c.lack);
    train("EquipTupoLayer");
    press("break");
    EXPECT_TRUE(c.tip ? shows(texts::reinforce(c.tip)) : !canTap("break")) << c.lack;
    EXPECT_EQ(net().count("2156"), 0) << c.lack;
  }
}

TEST_F(EquipGrowthTest, TheLessonLeadsThroughBothTabsAndIsReportedOnce) {
  start(Account::Manager, "club.level = 15", 16);
  // Speech is tapped away first, otherwise the marked place is tapped. The limit of twelve rounds
  // ends the loop if the lesson gets stuck.
  for (int i = 0; i < 12 && user().getHelpStep() == 16; ++i, step(1)) {
    if (has("speech"))
      tapAt({320, 100});
    else if (has("here"))
      tapAt(NewbieHelper::middleOf(*node("here")));
  }
  EXPECT_EQ(user().getHelpStep(), 17);
  EXPECT_EQ(net().count("1651"), 1);
}

}  // namespace
