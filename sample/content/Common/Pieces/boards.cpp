// The lists and pops that rankings and activities share.
#include "Scenes/Common/Boards/ClaimPop.h"
#include "Scenes/Common/Boards/PrizeList.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Goods/ItemPopNode.h"
#include "engine/base/text.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/content/Common/Pieces/samplegoods.h"
#include "sample/world/screen.h"

namespace {

// Shows two kinds of band in one list: single places with a title and a picture, and ranges with
// from and to. Places 1 to 3 get 6, 5 and 4 kinds of goods, since the argument is 7 - place.
const Screen prizeBands{"prize list", +[] {
                          auto screen = make<WidgetLayer>();
                          screen->add(make<Sprite>("bkg000.jpg"), screen->size().middle());
                          std::vector<PrizeBand> bands;
                          for (int place = 1; place <= 3; ++place)
                            bands.push_back({.title = formatted("第%d名", place),
                                             .picture = formatted("ph_rank%d.png", place),
                                             .goods = sampleItems(7 - place)});
                          // Gives seven bands of ten places: 4 to 13, 14 to 23 and so on up to 64
                          // to 73. Each has three kinds of goods and no title or picture of its
                          // own.
                          for (int from = 4; from < 70; from += 10)
                            bands.push_back({.from = from, .to = from + 9, .goods = sampleItems(3)});
                          screen->add(make<PrizeList>(screen->size()))->show(bands);
                          return screen;
                        }};

// Fills the claim list with fixed awards and answers a claim locally, so the three claim states
// can be seen and tried without any other data.
class SampleClaims : public ClaimPop {
 public:
  bool init() override {
    // The base must be set up before list() is filled, and its failure is passed on with no awards
    // shown.
    if (!ClaimPop::init()) return false;
    std::vector<Claim> claims;
    // Ids 1 and 2 are ready, 3 and 4 taken, 5 to 8 locked. This agrees with the progress numbers:
    // with 20 in hand, id 4 needs exactly 20 and id 5 already needs 25.
    for (int id = 1; id <= 8; ++id)
      claims.push_back({.id = id,
                        .state = id < 3   ? ClaimState::Ready
                                 : id < 5 ? ClaimState::Taken
                                          : ClaimState::Locked,
                        .text = formatted("赢得%d场比赛", 5 * id),
                        .goods = sampleItems(1 + id % 3),
                        .have = 20,
                        .need = 5 * id});
    list().show(claims);
    return true;
  }

 private:
  // Changes only the row in the list; no goods are handed out here.
  void claim(const Claim& award) override { list().markTaken(award.id); }
};
void openClaims() { Pop::show<SampleClaims>(); }
// The function is a template argument of over, which turns it into a factory without parameters as
// the table entry needs.
const Screen claimPop{"awards to claim", &over<openClaims>};

void openPrizePreview() { ItemPopNode::show("通关后可以获得", sampleItems(6)); }
void openRulePicture() { ActivityPop::show(116); }
const Screen prizePreview{"prize preview", &over<openPrizePreview>};
const Screen rulePicture{"rule picture", &over<openRulePicture>};

}  // namespace
