/*
 * Registers the category layer, the matches of one made-up category and the awards pop. Only the
 * matches need data built here; the awards pop is opened through over<>.
 */
#include "Scenes/Games/ClassReview/ClassReviewAwardPop.h"
#include "Scenes/Games/ClassReview/ClassReviewLayer.h"
#include "Scenes/Games/ClassReview/ClassReviewMatchLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

// A category that is under way.
Ref<ClassReviewMatchLayer> reviewedMatches() {
  const auto info = make<WorldCupCategoryVo>();
  info->setMatchCategoryId(2);
  info->setMatchCount(2);
  const char* names[] = {"北海联队", "南岭联队", "东湾联队", "西原联队"};
  // Four names give three matches because neighbours are paired: match 0 is names[0] against
  // names[1], match 2 is names[2] against names[3]. A fourth match would need a fifth name.
  for (int i = 0; i < 3; ++i) {
    const auto match = make<CRMatchListVo>();
    match->setCategoryId(2);
    match->setIcon(i + 1);
    match->setHomeName(names[i]);
    match->setVisitingName(names[i + 1]);
    match->setDesc("经典对决，改写历史的机会就在眼前。");
    // Gives 2, 1 and 0 in turn, so the three matches each show a different status.
    match->setMatchStatus(2 - i);
    match->setUserStatus(i < 2 ? 1 : 0);
    match->setParam(-5);
    info->matchDic.set(i, match);
  }
  // The sample goods come as GoodsVo, while awardDic holds GoodsExVo, hence the cast. count() is
  // read before the insertion, so it is the next free key, starting at 0.
  for (const Ref<GoodsVo>& goods : sampleItems(4))
    info->awardDic.set(info->awardDic.count(), Ref(as<GoodsExVo>(goods.get())));
  return make<ClassReviewMatchLayer>(info, true);
}

void openReviewAwards() { Pop::show<ClassReviewAwardPop>(); }

const Screen reviewScreens[] = {{"classic categories", +[] { return make<ClassReviewLayer>(); }},
                                {"classic matches", &reviewedMatches},
                                {"classic awards", &over<openReviewAwards>}};

}  // namespace
