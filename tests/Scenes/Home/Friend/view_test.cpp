/*
 * Checks the views that show another club's lineup, one opened from the friends list and one from
 * the chat, and the row that shows a friend in lists. The views load their club from the test
 * server or from an answer set before they are opened. The row is tested by itself, as it is
 * filled again and again with different data.
 */
#include "Base/Texts.h"
#include "Scenes/Common/Boards/FriendListLayerCell.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Home/Friend/ChatFriendViewLayer.h"
#include "Scenes/Home/Friend/FriendViewLayer.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/Scenes/Squads/Lineup/view_fixture.h"

namespace {

// The name contains a tag and a format sign, so it is found on the screen only if it is shown
// unchanged.
FriendVo aFriend() {
  FriendVo club;
  club.setUid("1-100302");
  club.setTeamName("<b>%s");
  club.setIcon(20508);
  return club;
}

class FriendsView : public ViewWalk {
 protected:
  FriendViewLayer* openFriend() {
    const auto view = make<FriendViewLayer>();
    view->setParam(ConfigFriendData(aFriend()));
    return open(view);
  }
};

TEST_F(FriendsView, TheLineupOfAFriendOpensHonoursTheOwnLineupAndAFriendly) {
  FriendViewLayer* view = openFriend();
  EXPECT_EQ(net().last("1120")["friendUid"].asString(), "1-100302");
  for (const char* button : {"honours", "own lineup"}) {
    press(button);
    EXPECT_NE(top(), view) << button;
    press("back");
    // The view must be the same object as before, or the presses that follow would go to another
    // screen. The count below shows that coming back doesn't load the lineup again.
    ASSERT_EQ(top(), view);
  }
  EXPECT_EQ(net().count("1120"), 1);
  press("youyi");
  EXPECT_EQ(net().last("1121")["friendUid"].asString(), "1-100302");
}

// Five players of one club, and a special player who counts as one of another club. Six of a club earn 1 %.
TEST_F(FriendsView, SpecialPlayersCountForTheLargestGroupOnlyInAFriendsLineup) {
  // The special player and the five others make a group of 6, which gives the value 100, shown as
  // +1.0%. In the view from the chat he doesn't count; the five that remain earn nothing.
  std::string players = formatted(R"({"playerId":%d,"position":1})", kSpecialPlayer);
  for (int place = 2; place <= 6; ++place)
    players += formatted(R"(,{"playerId":%d,"position":%d,"academyStatus":1,"clubAdd":20508})", place, place);
  const std::string lineup = R"({"icon":20101,"formatId":1,"playerList":[)" + players + "]}";
  // Both views get the same lineup, so the difference in the bonus comes from the view and not
  // from the data.
  answerWith(1120, lineup);
  answerWith(1175, lineup);
  const SetBonus bonus = openFriend()->bonus();
  EXPECT_EQ(std::tuple(bonus.club, bonus.count, bonus.value), std::tuple(20508, 6, 100));
  EXPECT_EQ(text("set bonus"), bonus.name + " +1.0%");
  EXPECT_EQ(open(make<ChatFriendViewLayer>("1-100302"))->bonus().value, 0);
}

TEST_F(FriendsView, AClubFromTheChatCanBeAddedAfterARefusal) {
  // The club must not be a friend yet, or the button would offer nothing to apply for.
  onServer("club.friends.list = {}");
  open(make<ChatFriendViewLayer>("1-100304"));
  EXPECT_TRUE(shows(onServer("rival(4).teamName").asString()));
  net().answer("1112", R"({"code":4100,"msg":"full"})");
  press("jiahaoyou");
  EXPECT_TRUE(shows("full"));
  net().answer("1112", "");
  press("jiahaoyou");
  EXPECT_EQ(net().last("1112")["friendUid"].asString(), "1-100304");
  EXPECT_TRUE(shows(texts::friends("sendok")));
  // The view remembers the successful application. A further press says that the two are friends
  // already.
  press("jiahaoyou");
  EXPECT_TRUE(shows("你们已经是好友"));
}

TEST_F(GameTest, ARowOfTheFriendsListCanBeReusedForAnotherClub) {
  auto* row = show(make<Layer>())->add(make<FriendListLayerCell>(), 6, 400);
  Caller first, second;
  FriendVo club = aFriend();
  row->setData(ConfigFriendData(club), FriendListLayerCell::kNormal);
  row->setGuwuCallback({&first, &Caller::called});
  // A row has one receiver for this button. The second call replaces the first, otherwise a reused
  // row would also report to its former owner.
  row->setGuwuCallback({&second, &Caller::called});
  tap("inspire");
  EXPECT_EQ(std::pair(first.calls, second.calls), std::pair(0, 1));
  EXPECT_FALSE(has("vip") || has("shield") || has("delete") || shows("Lv"));
  EXPECT_EQ(row->find("titles")->position().x, 100);

  // The same row is filled again without being made anew. The VIP level now takes up space, so the
  // titles move from 100 to 185, and the status disables the gift.
  club.setStatus(1);
  club.setVip(7);
  // The entry for this uid is what gives the name the champion's colour.
  user().crossServerChampionDic.set(club.getUid(), make<Box<int>>(1));
  row->setData(ConfigFriendData(club), FriendListLayerCell::kNormal);
  EXPECT_FALSE(canTap("inspire"));
  EXPECT_EQ(text("vip"), "7");
  EXPECT_EQ(row->find("titles")->position().x, 185);
  EXPECT_EQ(node("<b>%s")->color(), kChampionColor);

  row->setConfigType(FriendListLayerCell::kEditing);
  EXPECT_TRUE(has("shield") && has("delete") && !has("send") && !has("inspire"));
}

}  // namespace
