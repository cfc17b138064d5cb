/*
 * Tests the pitch page of the lineup by dragging cards and pressing buttons as a player would. The
 * pitch holds an arrangement of its own, and the club's squad changes when request 1012 succeeds,
 * so many tests compare pitch().getPositions() with at(). Leaving the page with unsaved changes
 * raises a question, and the tests cover what confirming, cancelling and going back do to the
 * arrangement and to the page shown next. The rest covers the bench, stamina, cheers, a squad with
 * its own requests, and the lesson on dragging.
 */
#include "Data/CoreHooks.h"
#include "Data/Grounds/StadiumCheerData.h"
#include "Data/Lineup/SubPos.h"
#include "Scenes/Cards/CardInfo/NewCardInfoLayer.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Common/Tutorial/NewbieHelperTouch.h"
#include "Util/Team/SquadData.h"
#include "tests/Scenes/Squads/Lineup/lineup_fixture.h"
#include "tests/driver/holdings.h"

namespace {

TEST_F(LineupWalk, ADraggedSubstituteChangesTheRatingsAtOnceAndIsSavedAfterTheConfirmation) {
  openLineup();
  const long long starter = at(9).getId(), substitute = at(12).getId();
  // Gives the substitute a club that differs from the one behind the set bonus, so bringing him on
  // lowers the count by exactly one.
  at(12).setClubAdd(1);
  notifications::post("updatePlayer", &at(12));
  const std::string ratings = text("ratings");
  const int sharing = clubSquad().bonus().count;
  dragCard(12, 9);
  EXPECT_NE(text("ratings"), ratings);
  // The bonus of the arrangement on the pitch is computed separately from the saved one. The label
  // must follow the pitch, although the squad still has the old starter.
  EXPECT_EQ(clubSquad().bonusOf(pitch().arrangement()).count, sharing - 1);
  EXPECT_EQ(text("set bonus"), clubSquad().bonusOf(pitch().arrangement()).text());
  EXPECT_EQ(at(9).getId(), starter) << "nothing is saved yet";

  press("md");
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kPitch);
  back();
  EXPECT_EQ(pitch().getPositions()[9], substitute) << "the back key keeps the unsaved change";
  press("md");
  press("ok");
  EXPECT_EQ(net().last("1012")["position9"].asString(), std::to_string(substitute));
  // The bench is sent as pairs of position and player id, so the replaced starter appears first as
  // the new holder of place 12.
  EXPECT_TRUE(net().last("1012")["alternate"].asString().starts_with("12-" + std::to_string(starter)));
  EXPECT_EQ(at(9).getId(), substitute);
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kList);
  expectSameAfterNewLogin(*this);
}

TEST_F(LineupWalk, UnsavedChangesSurviveAReloadOfTheClub) {
  openLineup();
  dragCard(1, 2);
  const auto arranged = pitch().getPositions();
  // The lost answer makes the game load the club again with request 1001. The fresh data must not
  // overwrite the dragged cards.
  coreHooks.answerLost();
  const int requestsBefore = net().count("1001");
  step(2);
  EXPECT_EQ(net().count("1001"), requestsBefore + 1);
  EXPECT_EQ(pitch().getPositions(), arranged);
  press("save lineup");
  EXPECT_EQ(at(2).getId(), arranged.at(2));
  expectSameAfterNewLogin(*this);
}

TEST_F(LineupWalk, CancellingATabChangeKeepsTheNextSaveOnTheSameTab) {
  openLineup();
  dragCard(1, 2);
  press("md");
  // Going back closes the question and must also forget the tab that was asked for. Otherwise the
  // save below would still move to the list.
  back();
  press("save lineup");
  EXPECT_EQ(net().count("1012"), 1);
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kPitch);
}

TEST_F(LineupWalk, TheRatingsPreviewedForAFormationAreThoseAfterItsSave) {
  openLineup();
  const int formation = clubSquad().formation(), coaches = user().coachInfo.getShemen();
  press("zhenxing");
  press("formation_343");
  // The preview uses formation 2, which the button selected, with the arrangement on the pitch.
  // The squad's own formation and the coach's values stay untouched until the save.
  const SquadRatings preview = clubSquad().ratingsOf(pitch().arrangement(), 2, clubSquad().bonus().value);
  EXPECT_EQ(clubSquad().formation(), formation);
  EXPECT_EQ(user().coachInfo.getShemen(), coaches);
  net().hold();
  tap("save lineup");
  // This tap falls while the answer is held back. It must neither send a second save nor disturb
  // the first.
  tapAt({560, 32});
  net().release();
  step(0.5f);
  EXPECT_EQ(net().count("1012"), 1);
  EXPECT_EQ(clubSquad().formation(), 2);
  // A difference of 1 is allowed between the preview and the saved ratings.
  EXPECT_NEAR(clubSquad().ratings().all, preview.all, 1);
  EXPECT_NEAR(clubSquad().ratings().front, preview.front, 1);
  expectSameAfterNewLogin(*this);
}

// The chosen formation takes no taps. Even so, a drag on it must not turn the page below.
TEST_F(LineupWalk, AFlickThatStartsOnTheChosenFormationScrollsTheStrip) {
  openLineup();
  press("zhenxing");
  const auto all = seen::all();
  const auto chosen = std::ranges::find_if(all, [](const Node* node) {
    const auto* box = as<CheckBox>(node);
    return box && box->name().starts_with("formation_") && box->isSelected();
  });
  ASSERT_NE(chosen, all.end());
  const Vec place = seen::area(**chosen).middle();
  // The drag is quick and almost horizontal, the kind that could also turn the page. The strip
  // must take it and move left by more than 50.
  dragAt(place, {-150, 12}, 0.02f);
  step(1);
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kPitch);
  EXPECT_LT(seen::area(**chosen).middle().x, place.x - 50);
}

TEST_F(LineupWalk, ARefusedSaveKeepsTheArrangementAndCancellingDropsIt) {
  openLineup();
  const long long keeper = at(1).getId();
  dragCard(1, 2);
  net().answer("1012", R"({"code":9634,"msg":"他是导师"})");
  press("save lineup");
  EXPECT_TRUE(shows("他是导师"));
  // Cancel has two meanings here. After a refused save it keeps the arrangement, while in the
  // question on leaving the tab it drops the changes and goes on to the tactics.
  press("cancel");
  EXPECT_EQ(pitch().getPositions()[2], keeper);
  press("zs");
  press("cancel");
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kTactics);
  EXPECT_EQ(pitch().getPositions()[1], keeper);
  EXPECT_EQ(at(1).getId(), keeper);
}

TEST_F(LineupWalk, ViewingAnInjuredPlayerKeepsUnsavedChangesAndShowsHisRecovery) {
  at(3).setWound(1);
  const long long injured = at(3).getId(), keeper = at(1).getId();
  openLineup();
  dragCard(1, 2);
  press(at(3).getName());
  // He recovers while his card is open. On the return the pitch has to refresh the player data
  // held by its cards and yet keep the unsaved positions.
  at(3).setWound(0);
  press("back");
  EXPECT_EQ(pitch().getPositions()[2], keeper);
  EXPECT_EQ(pitch().getPositions()[3], injured);
  EXPECT_EQ(pitch().cardAt(3)->item()->playerVo.getWound(), 0);
  press("back");
  press("ok");
  EXPECT_EQ(net().count("1012"), 1);
}

TEST_F(LineupWalk, UnsavedChangesSurviveAVisitToAnotherScreenUnlessTheTeamHasChanged) {
  openLineup();
  const long long keeper = at(1).getId();
  dragCard(1, 2);
  for (const char* button : {"head coach", "coach hall", "back"}) press(button);
  ASSERT_TRUE(editor());
  EXPECT_EQ(pitch().getPositions()[2], keeper);

  user().subPositionDic.clear();  // a privilege may have opened more of the bench
  // An empty layer on top takes the editor off the screen, and removing it makes the editor enter
  // again, the moment at which it decides whether to keep the changes.
  const auto elsewhere = [this] {
    LayerController::getInstance()->pushSubLayer(make<Layer>());
    step(0.5f);
  };
  elsewhere();
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_EQ(pitch().getPositions()[2], keeper);
  EXPECT_FALSE(user().subPositionDic.empty());

  elsewhere();
  const long long gone = at(12).getId();
  // A substitute leaves the team while the editor is covered. The unsaved arrangement no longer
  // fits the squad, so the pitch returns to the saved lineup without him.
  clubSquad().takeOff(gone);
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_EQ(pitch().getPositions()[1], keeper);
  EXPECT_FALSE(pitch().cardAt(12));
  press("md");
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kList) << "no unsaved change is left, so no question comes";
}

TEST_F(LineupWalk, StaminaCanBeRestoredOnlyAfterUnsavedChangesAreSavedOrDropped) {
  openLineup();
  const long long keeper = at(1).getId();
  // Cancel has to come first: it restores the saved lineup, so the second pass drags the same
  // keeper from 1 to 2. The single 1012 belongs to the pass with ok.
  for (const char* answer : {"cancel", "ok"}) {
    dragCard(1, 2);
    press("recovery");
    EXPECT_FALSE(has("use"));
    press(answer);
    // Neither answer opens the drinks by itself; the button is pressed again, and this time no
    // question stands in the way.
    press("recovery");
    EXPECT_TRUE(has("use")) << answer;
    press("closeBtn");
  }
  EXPECT_EQ(at(2).getId(), keeper);
  EXPECT_EQ(net().count("1012"), 1);
}

TEST_F(LineupWalk, TheKitsOpenOnceUnsavedChangesAreSavedOrDropped) {
  openLineup();
  const long long keeper = at(1).getId();
  for (const char* answer : {"cancel", "ok"}) {
    dragCard(1, 2);
    press("kits");
    press("xzqy");
    // Unlike the stamina button, this question continues to the kits by itself, after cancel as
    // well as after ok.
    press(answer);
    EXPECT_TRUE(has("wdqyg")) << answer;
    press("back");
    press("heads");
  }
  EXPECT_EQ(at(2).getId(), keeper);
  EXPECT_EQ(net().count("1012"), 1);
}

TEST_F(LineupWalk, ASaveAfterARefusedOneStaysOnItsTab) {
  openLineup();
  dragCard(1, 2);
  net().trouble("1012", TestNet::Trouble::Refused);
  // The save started by a change of tab fails, so the editor stays. The wish to go to the list
  // must end with that failure, or the next successful save would carry it out.
  press("md");
  press("ok");
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kPitch);
  net().trouble("1012", TestNet::Trouble::None);
  press("save lineup");
  EXPECT_TRUE(shows(said("saveOk2")));
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kPitch);
}

TEST_F(LineupWalk, ARefusalBecauseOfATutorOffersTheAcademysSquad) {
  openLineup();
  dragCard(1, 2);
  net().answer("1012", R"({"code":9634,"msg":"他是导师"})");
  press("save lineup");
  // Confirming this refusal sends request 2108 and leads away from the editor; going back must
  // bring the editor up again.
  press("ok");
  EXPECT_EQ(net().count("2108"), 1);
  back();
  step(0.5f);
  EXPECT_TRUE(editor());
}

TEST_F(LineupWalk, TheBenchIsLoadedOnceAndALockedPlaceShowsHowToOpenIt) {
  // Level 40 opens place 17 and level 39 does not, so the two accounts lie on either side of the
  // limit.
  playAs(Account::Manager, "club.level = 40");
  EXPECT_EQ(onServer("find(ask(1107).alternateList, {position = 17}).status"), 1) << "as its lesson says";
  playAs(Account::Manager, "club.level = 39");
  openLineup("md");
  press("zr");
  // The pitch is shown twice with the list in between, and both need the bench, yet one request
  // each must be enough.
  EXPECT_EQ(net().count("1107"), 1);
  EXPECT_EQ(net().count("1625"), 1);
  ASSERT_EQ(user().subPositionDic.at(17)->getStatus(), 0);
  tapAt(pitch().toWorld(pitch().placeOf(17)));
  EXPECT_TRUE(shows(said("tibujihuo")));
  press("close");
  EXPECT_FALSE(shows(said("tibujihuo")));
}

TEST_F(LineupWalk, ASaveNeverRemovesSubstitutesWhosePlacesAreNotLoaded) {
  net().trouble("1107", TestNet::Trouble::Refused);
  openLineup();
  // A save lists the whole bench. While the places are unknown such a list would lack the
  // substitutes, so nothing is sent at all.
  press("save lineup");
  EXPECT_EQ(net().count("1012"), 0);
  net().trouble("1107", TestNet::Trouble::None);
  press("md");
  press("zr");

  const long long substitute = at(12).getId();
  user().subPositionDic.clear();  // as the news do when the privilege changes
  // The second save checks that the first one did not leave the pitch without its bench: the
  // substitute must be in both requests and still have a card.
  for (const int save : {1, 2}) {
    dragCard(1, 2);
    press("save lineup");
    EXPECT_TRUE(sent("1012", "alternate").starts_with(formatted("12-%lld,13-", substitute))) << save;
    ASSERT_TRUE(pitch().cardAt(12));
  }
  EXPECT_EQ(net().count("1012"), 2);
  // An answer without a list counts as no knowledge of the bench, not as an empty bench, so the
  // substitute must still be sent.
  answerWith(1107, R"({"alternateList":null})");
  user().subPositionDic.clear();
  press("md");
  press("zr");
  press("save lineup");
  EXPECT_TRUE(sent("1012", "alternate").starts_with(formatted("12-%lld,13-", substitute)));
}

TEST_F(LineupWalk, StaminaDrinksRestoreTheWholeEleven) {
  onServer("gain{[742] = 99}");
  openLineup();
  // One starter and one substitute are tired. The drink brings the starter from 83 to 100, while
  // the substitute stays at 40 because the bench takes no part.
  at(3).setTili(83);
  at(12).setTili(40);
  press("recovery");
  drag("use", {0, 300});
  step(1);
  // Every drink has a button of the same name, so the right one is found by its item id in the
  // tag.
  for (Node* button : find("use"))
    if (button->tag() == 742) tap(button);
  step(0.5f);
  EXPECT_TRUE(shows("体能饮料，"));
  // A question comes first, and request 1300 leaves after the confirmation.
  EXPECT_EQ(net().count("1300"), 0);
  press("ok");
  EXPECT_EQ(net().count("1300"), 1);
  EXPECT_EQ(pitch().cardAt(3)->item()->playerVo.getTili(), 100);
  EXPECT_EQ(at(12).getTili(), 40);
}

TEST_F(LineupWalk, DraggingACardDoesNotTurnThePage) {
  openLineup();
  dragAt(pitch().toWorld(pitch().placeOf(1)), {-150, -12});
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kPitch);
  // This drag is shorter than the one above but starts beside the card, and it does turn the page.
  // So the starting point decides, not the distance.
  dragAt(pitch().toWorld(pitch().placeOf(1)) + Vec{150, 0}, {-60, 12});
  EXPECT_EQ(editor()->currentTab(), SquadEditor::kList);
}

TEST_F(LineupWalk, ThePlayerTrainsACheerAndOpensTheCheerleaders) {
  playAs(Account::Veteran);
  openLineup("zw");
  EXPECT_TRUE(shows("+20 +2%"));
  const long long coins = user().teamInfo.getCoin();
  press("item1");
  tap(node("item1")->find("btn"));
  step(5);
  EXPECT_EQ(net().last("2259")["growthType"].asString(), "1");
  EXPECT_EQ(node("item1")->find("level")->shownText(), "7");
  EXPECT_EQ(user().teamInfo.getCoin(), coins - 35000);
  // With no coins left the button must lead to a question instead of sending request 2317.
  user().teamInfo.setCoin(0);
  tap(node("item3")->find("btn2"));
  EXPECT_EQ(net().count("2317"), 0);
  press("cancel");
  press("back");
  EXPECT_TRUE(shows("+22 +2%"));
  press("lld");
  EXPECT_EQ(net().count("2301"), 1);
}

TEST_F(LineupWalk, TrainingACheerKeepsTheItemCountIfTheResponseHasNone) {
  playAs(Account::Veteran);
  openLineup("zw");
  press("item1");
  const auto held = [this] {
    const std::string text = node("item1")->find("num1")->shownText();
    // The label has the form held/needed, and the part before the slash is the number held.
    return text.substr(0, text.find('/'));
  };
  const std::string before = held();
  // With nothing held, a missing count that was read as 0 would go unnoticed below.
  EXPECT_NE(before, "0");
  answerWith("2259", formatted(R"({"id":%d})", user().stadiumCheerDic.at(pairKey(1, 1))->getNid()));
  tap(node("item1")->find("btn"));
  step(5);
  EXPECT_EQ(node("item1")->find("level")->shownText(), "7");
  EXPECT_EQ(held(), before);
}

// The squad of another competition, with its own requests and its own formula for the power.
struct RivalSquad : SquadData {
  // A power that depends on the position alone makes the ratings predictable without looking at
  // the players.
  int powerAt(Player&, int position, int, int) override { return position == 1 ? 10000 : 0; }
};
Squad& rivalSquad() { return *single<RivalSquad>(); }
const SquadMode kRivalMode{.squad = &rivalSquad,
                           .requests = {.load = 1735, .save = 1736, .loaded = [](const Json::Value&) {
                                          // The prepared answer has no data, so the players are
                                          // copied from the club here. A squad that is already
                                          // filled is kept, along with its saved changes.
                                          if (!rivalSquad().players().empty()) return true;
                                          for (auto [position, player] : clubSquad().lineup())
                                            rivalSquad().players().set(player.getId(), make<PlayerInstanceVo>(player));
                                          single<RivalSquad>()->setFormationId(8);
                                          return true;
                                        }}};

TEST_F(LineupWalk, AnotherSquadIsLoadedAndSavedByItsOwnRequests) {
  net().answer("1735", R"({"code":200,"data":{}})");
  net().answer("1736", R"({"code":200,"data":{}})");
  showHome();
  LayerController::getInstance()->pushSubLayer(make<SquadEditor>(kRivalMode));
  step(0.5f);
  // The division is a whole one: 1272 + 20 = 1292, and 1292 / 7 gives 184.
  EXPECT_EQ(rivalSquad().ratings().back, (3 * 424 + 4 * 5) / 7);
  const long long keeper = at(1).getId();
  dragCard(1, 2);
  press("back");
  net().hold();
  tap("ok");
  net().release();
  step();
  net().hold();
  step(0.5f);
  EXPECT_TRUE(shows(said("saveOk2"))) << "the editor was left before the saved lineup arrived";
  EXPECT_EQ(rivalSquad().lineup().at(2)->getId(), keeper);
  // The club's keeper has not moved, since this squad holds copies of the players.
  EXPECT_EQ(at(1).getId(), keeper);
  EXPECT_FALSE(LayerController::getInstance()->getCurSubLayer());
}

TEST_F(LineupWalk, APitchWithoutManagementOpensCardsWithoutManagement) {
  openLineup();
  // The look is changed on an open pitch, and the card opened from it has to take over both
  // restrictions.
  pitch().setLook({.manages = false, .equipment = false});
  tap(pitch().cardAt(9));
  step(0.5f);
  const auto* card = as<NewCardInfoLayer>(LayerController::getInstance()->getCurLayer());
  ASSERT_TRUE(card);
  EXPECT_FALSE(card->card().canManage);
  EXPECT_FALSE(card->card().equipSelectEnable);
}

TEST_F(LineupWalk, ALongBenchCanBeScrolledWithinItsLimits) {
  openLineup();
  Dictionary<SubPosVo> places;
  for (int position = 12; position < 20; ++position) {
    places.set(position, make<SubPosVo>());
    places.at(position)->setPos(position);
  }
  pitch().setDataTibu(places, clubSquad().lineup());
  // The moves add up until a limit stops them: from 57.5 a move of -50 gives 7.5 in full, but -500
  // more would give -492.5 and ends at -117.5.
  for (const auto& [dx, x] : {std::pair{10.0f, 57.5f}, {-50.0f, 7.5f}, {-500.0f, -117.5f}}) {
    pitch().adjustPosition(dx);
    EXPECT_FLOAT_EQ(pitch().cardAt(12)->position().x, x);
  }
}

// The lesson on dragging a card. The player may have changed the view before it begins.
class LineupLesson : public LineupWalk {
 protected:
  // Opens the lineup under step 100 so that the lesson does not begin yet, lets the test change
  // the view, and then starts the lesson at 5, part 2. Returns null if no lesson on dragging
  // appears. An empty name presses nothing.
  const NewbieHelperTouch* beginAfter(const char* button) {
    user().setHelpStep(100);
    openLineup();
    if (*button) press(button);
    user().setHelpStep(5);
    NewbieHelper::getInstance()->setHelpStep(5);
    NewbieHelper::getInstance()->setSubHelpStep(2);
    notifications::post("newhelper", 0);
    step(0.5f);
    return has("drag") ? as<NewbieHelperTouch>(node("drag")->parent()) : nullptr;
  }
};

TEST_F(LineupLesson, TheLessonOnDraggingShowsTheBenchWithThePlayerToDrag) {
  for (const char* before : {"", "l_tibu2_1t", "zhenxing"}) {
    const NewbieHelperTouch* lesson = beginAfter(before);
    ASSERT_TRUE(lesson) << before;
    // The lesson itself tells where the drag starts and ends, so this also proves that the card
    // really lies under the spot it points to.
    dragAt(lesson->from(), lesson->to() - lesson->from());
    step(1);
    EXPECT_FALSE(has("drag")) << before;
    EXPECT_TRUE(has("speech")) << before;
  }
}

TEST_F(LineupLesson, TheLessonOnDraggingStartsWithTheSavedLineup) {
  user().setHelpStep(100);
  openLineup();
  const long long keeper = at(1).getId();
  dragCard(1, 2);
  LayerController::getInstance()->pushSubLayer(make<Layer>());
  step(0.5f);
  // The step is set while the editor is covered, so the lesson is due on the return. It needs the
  // saved lineup, and the unsaved swap is dropped, unlike after an ordinary visit elsewhere.
  user().setHelpStep(5);
  NewbieHelper::getInstance()->setHelpStep(5);
  LayerController::getInstance()->popSubLayer();
  step(0.5f);
  EXPECT_EQ(pitch().getPositions()[1], keeper);
}

TEST_F(LineupLesson, TheLessonOnDraggingEndsIfNoPlayerIsLeftToDrag) {
  ASSERT_TRUE(beginAfter(""));
  // An empty lineup leaves the bench without players. The lesson must then end at the next tap and
  // give the screen back, or the player could never get past it.
  pitch().setDataTibu(clubSquad().benchPlaces(), {});
  tapAt({320, 700});
  EXPECT_FALSE(has("drag"));
  EXPECT_TRUE(canTap("zhenxing"));
}

TEST_F(LineupLesson, TheLessonOnDraggingContinuesAfterALateResponseReplacedTheDraggedCard) {
  const NewbieHelperTouch* lesson = beginAfter("");
  ASSERT_TRUE(lesson);
  const Vec from = lesson->from(), to = lesson->to();
  touches::press(from);
  step();
  // The bench is rebuilt between the press and the move, so the card under the finger is gone and
  // this drag has no effect. The lesson must wait for another try, which the complete drag below
  // then makes.
  pitch().setDataTibu(clubSquad().benchPlaces(), clubSquad().lineup());
  touches::move(to);
  step();
  touches::lift(to);
  step(0.5f);
  EXPECT_TRUE(has("drag"));
  dragAt(from, to - from);
  step(1);
  EXPECT_FALSE(has("drag"));
}

}  // namespace
