/*
 * Plays the puzzle event, in all but one test through its screens, and checks both what is shown
 * and which requests leave the game. A Lua snippet given to enter sets up the club before the
 * screen opens; later calls to onServer change the club behind the open screen, as a friend or
 * another visit might. Request counts add up over a whole test, so a later expected count includes
 * the earlier requests.
 */
#include "Base/Texts.h"
#include "tests/Scenes/Countries/Shared/season_fixture.h"

namespace {

struct PuzzleWalk : SeasonWalk {
  void enter(const std::string& prepare) { enterEvent("btn5", prepare); }
  std::string countOf(const char* piece) { return node(piece)->find<TextView>("num")->text(); }
};

TEST_F(PuzzleWalk, TheLastPieceBringsTheGift) {
  // Fills 15 of the 16 places and leaves place 3 empty with two copies of its piece: one completes
  // this picture, the other starts the next.
  enter("for id = 1, 16 do club.puzzle.filled[id] = id ~= 3 end club.puzzle.pieces[3] = 2");
  press("zhuliGift");
  EXPECT_TRUE(shows(texts::popup("libao"))) << "only to look at";
  press("ok");
  press("piece 2");
  EXPECT_EQ(net().count("1853"), 0) << "the piece is already in its place";
  press("piece 3");
  EXPECT_EQ(sent("1853", "clickDebrisID"), "3");
  EXPECT_EQ(countOf("piece 3"), "1");
  step(1);
  press("zhuliGift");
  EXPECT_EQ(net().count("1852"), 1);
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  press("dailybtn");
  ASSERT_TRUE(waitFor("ok"));
  press("ok");
  EXPECT_FALSE(has("dailybtn"));
  press("piece 3");
  EXPECT_EQ(countOf("piece 3"), "0") << "the picture starts again";
  // Place 3 is filled again and no copy is left, so this press sends nothing and the count stays
  // at 2, one for each picture.
  press("piece 3");
  EXPECT_EQ(net().count("1853"), 2);
  press("back");
  EXPECT_TRUE(has("btn5"));
  expectSameAfterNewLogin(*this);
}

TEST_F(PuzzleWalk, ANewClubHasAllPiecesOfAPictureEachWeek) {
  playAs(Account::Newcomer);
  // A Wednesday and the Monday after it: only five days apart, but in different weeks.
  for (const char* day : {"2026-03-04 10:00:00", "2026-03-09 10:00:00"}) {
    setTime(day);
    onServer("for id = 1, 16 do if not club.puzzle.filled[id] then ask(1853, {clickDebrisID = id}) end end");
    EXPECT_FALSE(onServer("ask(1852).awardList").empty()) << day;
  }
}

TEST_F(PuzzleWalk, ANewPuzzleIsNotHiddenByTheLastOne) {
  enter("for id = 1, 16 do club.puzzle.filled[id] = true end");
  EXPECT_TRUE(has("finished picture"));
  onServer("club.puzzle.filled = {}");
  press("jiaohuan");
  press("back");
  EXPECT_FALSE(has("finished picture"));
}

TEST_F(PuzzleWalk, PiecesAreExchangedWithFriends) {
  enter("club.puzzle.pieces[3], club.puzzle.pieces[7] = 1, 0");
  press("jiaohuan");
  press("exchangeBtn");
  EXPECT_EQ(sent("1847", "publishID"), "1");
  EXPECT_TRUE(shows(texts::worldcup2018("exchangePuzzleSuccess")));
  EXPECT_EQ(net().count("1846"), 2);

  press("fabujiaohuan");
  press("addmy");
  EXPECT_FALSE(has("piece 3")) << "the club has no such piece left";
  // The exchange above turned the club's only piece 3 into a piece 7, so 7 is now the one it can
  // give.
  press("piece 7");
  press("sureBtn");
  EXPECT_FALSE(canTap("publishBtn"));
  press("addexchange");
  press("piece 7");
  EXPECT_TRUE(shows(texts::worldcup2018("exchangePuzzlesame_tip")));
  press("piece 3");
  press("sureBtn");
  press("publishBtn");
  EXPECT_EQ(sent("1848", "giveDebrisID"), "7");
  EXPECT_EQ(sent("1848", "getDebrisID"), "3");
  EXPECT_FALSE(has("publishBtn"));
  press("fabujiaohuan");
  EXPECT_TRUE(has("hasPublishTxt"));
  press("closeButton");

  press("btn_text_jiaohuanhuishou");
  onServer("club.puzzle.offer.taken = true");
  press("shanchuBtn");
  EXPECT_EQ(net().count("1849"), 2) << "a friend was faster";
  // Only the first request is refused, so the second press must find the button still working.
  net().troubleOnce("1850", TestNet::Trouble::Refused);
  press("huishouBtn");
  press("huishouBtn");
  EXPECT_EQ(sent("1850", "changeStatus"), "1");
  EXPECT_TRUE(has("midTip"));
  press("publishBtn");
  press("addmy");
  EXPECT_TRUE(has("piece 3") && !has("piece 7"));
}

TEST_F(PuzzleWalk, TheFriendWhoTookAPieceIsNamedInTheMiddleHoweverLongHisName) {
  constexpr float kRest = 175;  // width of the text behind the name
  net().nameAll("星河万里洛阳城南牡丹园足球俱乐部少年预备队");
  enter("club.puzzle.offer = {give = 3, get = 8, taken = true}");
  press("jiaohuan");
  press("btn_text_jiaohuanhuishou");
  const Rect name = seen::area(*node("friendname"));
  // The name and the text behind it are centred as one block on x = 320: a name 200 wide would
  // have to start at 320 - (200 + 175) / 2 = 132.5.
  EXPECT_NEAR(name.x + (name.width + kRest) / 2, 320, 2);
}

}  // namespace
