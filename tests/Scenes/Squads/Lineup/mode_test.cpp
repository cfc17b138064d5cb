/*
 * Tests that the lineup screens work for a squad other than the club's, driven by a mode that
 * names the squad, its requests and its pages. The fixture fills a separate squad with copies of
 * the club's starters and substitutes and prepares the answer to its save request. Tests then
 * adjust the mode, open the editor with it and check which rules of that squad take effect. Others
 * skip the editor and ask the squad directly about bonds, ratings and arrivals.
 */
#include "Model/Squads/Shared/SquadReader.h"
#include "Scenes/Squads/Cloth/ClothBagLayer.h"
#include "Scenes/Squads/Lineup/LineupRows.h"
#include "Scenes/Squads/Lineup/SquadEditor.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"
#include "engine/base/json.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"

namespace {

// A squad that uses every rule in which a competition may differ from the club and the clan.
class ModeSquad : public SquadData {
 public:
  static ModeSquad* getInstance() { return single<ModeSquad>(); }
  // Saves send this id instead of the player's own, which lets a test tell the two apart in a
  // request.
  long long sentIdOf(const Player& player) const override { return player.getIndexId(); }
  Owners owners() const override { return {.lendersBond = false, .skinsById = true}; }
  SetBonusRule bonusRule() const override { return {.byCountry = true, .wholePercents = true}; }
  void rate(Player&) override { ++rated; }
  // Counts the calls, so a test can see that the squad was told about a new player exactly once.
  void cameIn(Player&) override { ++arrivals; }
  int rated = 0, arrivals = 0;
  Dictionary<ClothInfoVo> clothDic;
};

class ModeTest : public LineupWalk {
 protected:
  ModeTest() {
    for (auto [position, player] : clubSquad().lineup()) {
      // The players are copied, so moving them in this squad leaves the club's lineup as it is.
      // The index id is 500 plus the position: the player at 1 gets 501.
      squad_.playerDic.set(player.getId(), make<PlayerInstanceVo>(player));
      squad_.playerDic.at(player.getId())->setIndexId(500 + static_cast<int>(position));
    }
    squad_.setFormationId(clubSquad().formation());
    squad_.setClubId(user().teamInfo.getClub());
    // Marks the squad as up to date. Together with the WhenStale setting in mode() this keeps the
    // editor from sending its load request.
    squad_.setPlayerSyncFlag(0);
    net().answer("2081", R"({"code":200,"data":{}})");
  }
  SquadPitch& open(const SquadMode& mode) {
    showHome();
    editor_ = make<SquadEditor>(mode);
    LayerController::getInstance()->pushSubLayer(editor_);
    step(0.5f);
    return *editor_->page<SquadPitch>(mode.pages.pitch);
  }
  static SquadMode mode() {
    return {.squad = []() -> Squad& { return *ModeSquad::getInstance(); },
            .requests = {.load = 2080, .save = 2081},
            .loads = SquadMode::WhenStale,
            .pages = {.pitch = 101, .list = 100, .tactics = 0, .cheer = 0},
            .freshSquad = false};
  }
  // The formation is set on the view directly, without a tap, so the mark for unsaved changes is
  // set by hand as well.
  static void change(SquadPitch& pitch) {
    pitch.view().changeFormationById(3);
    pitch.setLineupChanged(true);
  }

  ModeSquad& squad_ = *ModeSquad::getInstance();
  Ref<SquadEditor> editor_;
};

TEST_F(ModeTest, AnUpToDateSquadIsNotLoadedAgainAndIsSavedWithItsOwnIds) {
  const SquadMode own = mode();
  change(open(own));
  press("save lineup");
  // 501 is the index id given in the constructor, 500 + 1.
  EXPECT_EQ(sent("2081", "position1"), "501");
  EXPECT_TRUE(shows(said("saveOk2")));
  EXPECT_EQ(net().count("2080"), 0);
  EXPECT_EQ(SetBonus().text(true), said("countryadd"));
}

TEST_F(ModeTest, AMemberWithoutRightsLosesHisChangesWithoutAConfirmation) {
  SquadMode own = mode();
  // Without the right to manage, leaving the tab discards the change at once: the editor moves to
  // the list with no question in between, and the pitch no longer counts as changed.
  own.manages = [] { return false; };
  SquadPitch& pitch = open(own);
  EXPECT_FALSE(canTap("save lineup") || canTap("kits") || canTap("zhenxing"));
  change(pitch);
  press("md");
  EXPECT_EQ(editor_->currentTab(), own.pages.list);
  EXPECT_FALSE(pitch.getLineupChanged());
}

TEST_F(ModeTest, ARowCanShowAnotherBadgeAndTheLenderAndHideTheTakeOffButton) {
  SquadMode own = mode();
  own.badge = [](const PlayerInstanceVo&) { return std::string(); };
  // Row 1 alone gets a lender. His name takes the room of the stars and the club there, while row
  // 2 keeps its stars.
  own.lender = [](const PlayerInstanceVo& player) { return std::string(player.getPosition() == 1 ? "星河_S3" : ""); };
  open(own);
  press("md");
  const auto partOf = [&](int row, const char* name) {
    return as<Widget>(node(formatted("player %d", row))->find(name));
  };
  EXPECT_EQ(partOf(1, "lender")->shownText(), "星河_S3");
  EXPECT_FALSE(partOf(1, "stars")->isVisible() || partOf(1, "club")->isVisible());
  EXPECT_TRUE(partOf(2, "stars")->isVisible());
  const ConfigLineupListCell reserve{ConfigLineupListCell::kSubstitute, 12, {}};
  // The selected substitute would normally offer to be taken off. The last argument forbids this,
  // and the button falls back to viewing him.
  EXPECT_EQ(buttonOf(reserve, &reserve, false).action, RowButton::kView);
}

TEST_F(ModeTest, ASquadWithItsOwnKitsPutsThemOnWithoutChangingTheClubs) {
  const KitMode own{.squad = []() -> SquadData& { return *ModeSquad::getInstance(); },
                    .use = &ClothModel::nationUse,
                    .ownKits = []() -> Dictionary<ClothInfoVo>& { return ModeSquad::getInstance()->clothDic; },
                    .bag = &ClothModel::nationBag,
                    .answerDresses = false};
  net().answer("1911", R"({"code":200,"data":{}})");
  // This list gives 6001 the status 1, so the 0 expected for it later cannot come from the answer;
  // the screen has to update the squad's kits itself after the change.
  net().answer("1913", R"({"code":200,"data":{"jerseysList":[
      {"debrisId":6001,"level":0,"userStatus":1},{"debrisId":6002,"level":1,"userStatus":0}]}})");
  showHome();
  const int clubs = user().clothInfo.getDebrisId();
  user().clothBagDic.need(0).setDebrisId(6002);
  LayerController::getInstance()->pushSubLayer(make<ClothBagLayer>(own));
  step(0.5f);
  for (const char* button : {"kit 6002", "action"}) press(button);
  EXPECT_EQ(squad_.clothInfo.getDebrisId(), 6002);
  EXPECT_EQ(squad_.clothDic.at(0)->getUserStatus(), 0);
  EXPECT_FALSE(canTap("action") || squad_.clothAddDic.empty());
  // The club wears the same kit as before, although both squads use the same bag screen.
  EXPECT_EQ(user().clothInfo.getDebrisId(), clubs);
  for (const char* button : {"back", "back"}) press(button);
}

TEST_F(ModeTest, BondsAndRemouldValuesAreFoundByTheirOwner) {
  const Json::Value data = parseJson(R"({"playerFetterList":[{"playerId":7,"level":3,"uid":"1-9"}],
      "playerReformAdd":[{"playerId":"77","uid":"1-9","type":8,"addValue1":2}]})");
  readOwnersLists(data, squad_);
  PlayerInstanceVo player;
  player.setPlayerId(7);
  player.setRentStatus(1);
  player.setRentOutUid("1-9");
  // The bond belongs to uid 1-9. A match with the lender is not enough here, because owners()
  // switches lendersBond off; it is found once the player's own uid matches.
  EXPECT_FALSE(squad_.favourOf(player));
  player.setUid("1-9");
  ASSERT_TRUE(squad_.favourOf(player));
  EXPECT_EQ(squad_.favourOf(player)->getLevel(), 3);
  // With skinsById the entry is stored under the player's id alone, without the uid.
  EXPECT_TRUE(squad_.reformAddDic.has("77"));
}

TEST_F(ModeTest, ASetBonusCanCountInWholePercentsAndAnArrivalAtAnEmptyPlaceIsReported) {
  const Arrangement eleven = arrangementOf(squad_.playerDic);
  // Whole percents drop the remainder of a hundred: 200 and 299 both count as 2, and 300 is the
  // first value to raise the power.
  const int plain = squad_.ratingsOf(eleven, squad_.formation(), 200).power;
  EXPECT_EQ(squad_.ratingsOf(eleven, squad_.formation(), 299).power, plain);
  EXPECT_GT(squad_.ratingsOf(eleven, squad_.formation(), 300).power, plain);

  PlayerInstanceVo& newcomer = squad_.playerDic.need(4);
  newcomer.setId(4);
  // Player 0 at position 20 stands for the empty place. The newcomer, who has position 0, goes
  // there and is reported as one arrival.
  squad_.swap({0, 20}, {4, 0}, -1);
  EXPECT_EQ(std::pair(newcomer.getPosition(), squad_.arrivals), std::pair(20, 1));
}

}  // namespace
