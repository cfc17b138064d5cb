// The souvenirs of the sample's club.
#include "Scenes/Collections/Souvenir/SouvenirDecomposePanel.h"
#include "Scenes/Collections/Souvenir/SouvenirDevelopLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirInfoPop.h"
#include "Scenes/Collections/Souvenir/SouvenirLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirListLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirLvPanel.h"
#include "Scenes/Collections/Souvenir/SouvenirShopLayer.h"
#include "Scenes/Collections/Souvenir/SouvenirTradePanel.h"
#include "Scenes/Collections/Souvenir/SouvenirTradePop.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

using Develop = SouvenirDevelopLayer;

// Completes every owned souvenir in place and then returns the user's own dictionary, not a copy.
// Screens that read souvenirs call this first, so that the entries are filled in.
const Dictionary<SouvenirVo>& souvenirs() {
  for (auto [id, owned] : user().souvenirDic) souvenir::complete(owned);
  return user().souvenirDic;
}

// The development screen with a choice made on one of its tabs.
class Chosen : public Develop {
 public:
  using Develop::Develop;
  // The base runs first, so that its pages can exist before they are looked up. A layer can be
  // entered more than once, so the choice is made at the first entry only.
  void onEnter() override {
    Develop::onEnter();
    // exchange returns the old value: false at the first entry, which goes on, and true at later
    // ones, which return here.
    if (std::exchange(chosen_, true)) return;
    // The pointer is null for a tab whose page has not been made, so one class serves all three
    // tabs and acts on the pages it finds.
    if (auto* levels = pageIfMade<SouvenirLvPanel>(kLevelUp)) levels->choose({3});
    if (auto* slots = pageIfMade<SouvenirDecomposePanel>(kDecompose)) slots->choose({19, 21, 22, 23});
    if (auto* trade = pageIfMade<SouvenirTradePanel>(kTrade)) {
      // A trade needs two sides, so both are chosen, 14 for the first and 15 for the second.
      trade->chooseFirst({14});
      trade->chooseSecond({15});
    }
  }

 private:
  bool chosen_ = false;
};

const Screen collection{"souvenir collection", +[] { return make<SouvenirLayer>(); }};
// Built like the screen above; the Manager account makes the difference.
const Screen lockedRows{"souvenir collection locked", +[] { return make<SouvenirLayer>(); }, sample::Account::Manager};
// first is dereferenced, so the sample user must own at least one souvenir.
const Screen info{"souvenir info", +[] { return make<SouvenirInfoPop>(*souvenirs().first()); }};
const Screen shop{"souvenir draw", +[] { return make<SouvenirShopLayer>(36, 1); }};
const Screen drawn{"souvenir drawn", +[] { return make<SouvenirShowLayer>(souvenirs(), Call<>()); }};
const Screen levels{"souvenir level-up", +[] { return make<Chosen>(Develop::kLevelUp); }};
// Uses the plain base class, so nothing is chosen on the tab it opens by default.
const Screen unchosen{"souvenir level-up empty", +[] { return make<Develop>(); }};
const Screen trade{"souvenir trade", +[] { return make<Chosen>(Develop::kTrade); }};
// Entry 3 must exist in the completed dictionary, as at is dereferenced.
const Screen traded{"souvenir traded", +[] { return make<SouvenirTradePop>(*souvenirs().at(3)); }};
const Screen decompose{"souvenir decomposition", +[] { return make<Chosen>(Develop::kDecompose); }};
const Screen picks{"souvenir list", +[] {
                     // Called for its effect alone: the list layer takes no dictionary, so the
                     // user's souvenirs must be completed before it is made.
                     souvenirs();
                     return make<SouvenirListLayer>(SouvenirListLayer::Wish{SouvenirListLayer::Mode::LevelUp, {13}},
                                                    SouvenirListLayer::Done());
                   }};

}  // namespace
