#include "Scenes/Grounds/Stadium/NewsCenter.h"
#include "tests/driver/game_test.h"

namespace {

class ClubNews : public GameTest {
 protected:
  void SetUp() override {
    net().answer("1367", R"({"code":200,"data":{"headStatus":1,"headNew":{"desc":"<row>H</row>"},
        "newList":[{"desc":"<row>0</row>"},{"desc":"<row>1</row>"},{"desc":"<row>2</row>"}]}})");
    grounds_ = show(make<WidgetLayer>());
  }
  Ref<NewsCenter> enter(const Ref<NewsCenter>& news = make<NewsCenter>()) {
    grounds_->removeAll();
    grounds_->add(news, 10, 500);
    step(0.2f);
    return news;
  }
  std::string newest() { return node("news ticker")->children().back()->children()[0]->shownText(); }
  Node* grounds_ = nullptr;
};

TEST_F(ClubNews, EveryFourthLineOfTheTickerIsTheHeadNews) {
  const Ref<NewsCenter> news = enter();
  std::string shown;
  for (int turn = 0; turn < 10; ++turn, step(3.02f)) shown += newest();
  EXPECT_EQ(shown, "00120H201H");
  enter(news);
  EXPECT_EQ(net().count("1367"), 1);
}

TEST_F(ClubNews, AFailedListOfNewsIsLoadedAgainAndAFoldedTickerStaysFolded) {
  net().trouble("1367", TestNet::Trouble::Refused);
  const Ref<NewsCenter> news = enter();
  net().trouble("1367", TestNet::Trouble::None);
  enter(news);
  EXPECT_EQ(newest(), "0");
  step(0.4f);
  EXPECT_EQ(node<ImageView>("news")->pictureName(), "nc_enter_bkg2.png");
  tap("news arrow");
  enter();
  EXPECT_FALSE(has("news ticker"));
  tap("news arrow");
  EXPECT_TRUE(has("news ticker"));
}

}  // namespace
