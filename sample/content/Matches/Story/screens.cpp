/*
 * Builds the story screens with made-up progress. Sections, detail and awards have builders that
 * fill the value objects first; the rest are made in the table from fixed arguments. The detail
 * and the description share kStoryWords, so a change of that text shows in both.
 */
#include "Scenes/Common/Events/RioGoldPop.h"
#include "Scenes/Matches/Story/LegendStoryLayer.h"
#include "Scenes/Matches/Story/StoryDetailLayer.h"
#include "Scenes/Matches/Story/StoryPlotLayer.h"
#include "Scenes/Matches/Story/StoryPops.h"
#include "Scenes/Matches/Story/StorySectionLayer.h"
#include "sample/content/Common/Pieces/maintab.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

// The text has two sentences, so it also shows how a longer passage wraps.
constexpr const char* kStoryWords =
    "那一天没有人看好这支球队，可是十一个人谁也没有后退一步。现在，轮到你带着他们再踢一次。";

Ref<Scene> storySections() {
  CategoryListVo category;
  category.setCategoryId(2);
  category.setNumber(2);
  category.setAwardStatus(1);
  Dictionary<StorySectionVo> sections;
  for (int i = 0; i < 11; ++i) {
    // Keys start at 0 and match numbers at 1, so key 3 is match 4.
    StorySectionVo& section = sections.need(i);
    section.setMatchNumber(i + 1);
    // The first three matches get 3, 2 and 1 stars, and the others get none.
    section.setStar(i < 3 ? 3 - i : 0);
    // Matches 1 to 3 are passed, match 4 is open and 5 to 11 are locked. The bound of 3 must stay
    // in step with the line above, or a locked match would have stars.
    section.setMatchStatus(i < 3 ? StorySectionVo::Passed : i == 3 ? StorySectionVo::Open : StorySectionVo::Locked);
  }
  return overGround("bkg000.jpg", make<StorySectionLayer>(category, 5, sections, true));
}

Ref<Layer> storyDetail() {
  // The three awards further down are assigned through pointers, so this object must already hold
  // an award in each of them.
  const auto detail = make<StoryDetailVo>();
  detail->setStar(2);
  detail->setPlotId(1);
  detail->setDesc(kStoryWords);
  detail->setMatchCondition1("首发阵容满11人");
  detail->setCondition1(1);
  // A state is set for the first condition alone; the second keeps its default.
  detail->setMatchCondition2("球队等级达到60级");
  *detail->awardVo = *sampleItem(706, 2);
  *detail->addAwardVo = *sampleItem(717, 5);
  *detail->oneAwardVo = *sampleItem(714, 20);
  return make<StoryDetailLayer>(StoryPlace{2, 2, 2, 6, 33, 5}, detail);
}

Ref<Layer> storyAwards() {
  Dictionary<StoryAwardVo> awards;
  for (const int stars : {8, 20, 33}) {
    // The count is read before the entry is added, so the keys become 0, 1 and 2.
    StoryAwardVo& award = awards.need(awards.count());
    // The ids follow from the stars: 108, 120 and 133.
    award.setId(100 + stars);
    award.setStar(stars);
    // The new entry is counted by now, so the count is 1, 2, 3 and the statuses come out as 2, 1,
    // 0. Reading the count before the entry was added would shift them all by one.
    award.setAwardStatus(3 - awards.count());
    // The star number is passed on as the second argument of sampleItem, so it rises with the
    // award: 8, 20, then 33.
    for (const int item : {706, 714, 717}) award.propList.set(item, sampleItem(item, stars));
  }
  return make<StoryAwardPop>(awards);
}

const Screen storyScreens[] = {{"story", +[] { return make<LegendStoryLayer>(); }},
                               {"story sections", &storySections},
                               {"story detail", &storyDetail},
                               {"story plot",
                                +[] {
                                  // The plot starts from a saved place instead of a fresh one.
                                  return make<StoryPlotLayer>(1, StoryPlotLayer::Saved{2, 4, 0, "LegendStoryStart"});
                                }},
                               {"story awards", &storyAwards},
                               {"story description", +[] { return make<StoryDescPop>(kStoryWords); }},
                               {"story picture", +[] { return make<StoryPicPop>("secpic_1_1_1.png", "出发前的合影"); }},
                               {"medals won", +[] {
                                  return make<RioGoldPop>(RioGoldPop::Won{2, 0, 1, 30}, RioGoldPop::Rio);
                                }}};

}  // namespace
