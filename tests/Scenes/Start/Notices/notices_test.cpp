#include "Data/Records/TeamRecords.h"
#include "Scenes/Start/Notices/FoldedAffichePop.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/tour/seen.h"
#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, ANoticeUnfoldsBelowItsTitleAndFoldsTheOneBefore) {
  Dictionary<LoginNoticeVo> notices;
  for (const int id : {4, 9}) {
    LoginNoticeVo& notice = notices.need(id);
    notice.setId(id);
    notice.setTitle(formatted("title %d", id));
    notice.setDesc(formatted("words %d", id));
    notice.setJump(id == 9 ? 6 : 0);
  }
  notices.at(4)->package.goods = sampleItems(4);
  show(make<Layer>());
  Pop::show<FoldedAffichePop>(notices);
  step(0.1f);
  EXPECT_TRUE(shows("title 4") && shows("title 9") && !shows("words"));
  const float folded = node("notice 9")->toWorld({}).y;

  press("notice 4");
  EXPECT_TRUE(shows("words 4"));
  EXPECT_LT(node("notice 9")->toWorld({}).y, folded - 200) << "below the text and two lines of goods";
  press("notice 9");
  EXPECT_TRUE(shows("words 9") && !shows("words 4"));
  press("notice 9");
  EXPECT_FALSE(shows("words"));
  EXPECT_EQ(node("notice 9")->toWorld({}).y, folded);

  press("notice 9");
  press("go 6");
  EXPECT_FALSE(shows("title"));
  EXPECT_EQ(posted("bottommenu"), 1);
}

TEST_F(GameTest, ANoticeLeadsToWhatItTellsOf) {
  showHome();
  for (const auto& [jump, page] :
       {std::pair{7, "ActivityZanzhushangLayer"}, {8, "StoreGoodsPanel"}, {9, "ActivityShootingGameTwo"}}) {
    Dictionary<LoginNoticeVo> notices;
    notices.need(1).setJump(jump);
    Pop::show<NewAffichePop>(notices);
    press(formatted("go %d", jump));
    std::set<std::string> shown;
    for (const Node* node : seen::all()) shown.insert(seen::className(*node));
    EXPECT_TRUE(shown.contains(page)) << jump;
  }
}

}  // namespace
