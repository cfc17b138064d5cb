/*
 * Lists the final awards in four tabs, one band for each range of ranks. Entering the layer asks
 * the server for the awards, and the answer is kept in awards_ for all tabs. entered() hands a tab
 * its part, with the tab's tag as the index. Since a tab is already open when the answer arrives,
 * onFinalAwardList() fills the current one again.
 */
#include "Scenes/Matches/Smackdown/SmackdownAwardLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

class FinalAwardPage : public ScreenPage {
 public:
  bool init() override {
    const LayoutHelp& layout = *LayoutHelp::getInstance();
    const Size view{width(), layout.getMidLayoutTop() - layout.getMidLayoutBottom() - 65};
    rows_ = add(make<MixedRowList>(view, MixedRowList::Fill(this, &FinalAwardPage::showBand)), 0,
                layout.getMidLayoutBottom());
    return true;
  }

  void show(const Dictionary<SmackFinalAwardVo>& awards) {
    // The page keeps the awards because showBand() looks them up by row index. They have to be set
    // before the rows, or the list could ask for an index of the former awards.
    awards_ = awards;
    // A plate is made just to measure its height, and 4 is the gap between bands.
    rows_->setRows(awards_.count(), make<ImageView>(kPlate)->height() + 4);
  }

 private:
  static constexpr const char* kPlate = "panel013.png";

  void showBand(Widget& row, size_t index) {
    const SmackFinalAwardVo& award = *awards_.at(index);
    auto* plate = row.add(make<ImageView>(kPlate), row.size().middle());
    addRanks(*plate, award);
    showGoods(row, award.awardPackage.goods,
              {.first = {plate->box().x + 225, plate->height() / 2}, .width = 82, .step = 105});
  }

  static void addRanks(Widget& plate, const SmackFinalAwardVo& award) {
    static constexpr const char* kPlaces[] = {"first.png", "second.png", "third.png"};
    const int last = award.getLastRank();
    // A last rank of 0 has a picture of its own. Ranks 1 to 3 get a rank picture and a place
    // picture, so 3 takes "ph_rank3.png" and "third.png". Other values are written as a range, for
    // example from 4 to 10.
    if (last == 0) {
      plate.add(make<ImageView>("smack_zzzw.png"), -215, 0);
    } else if (last > 0 && last <= std::ssize(kPlaces)) {
      plate.add(make<ImageView>(formatted("ph_rank%d.png", last)), -260, 0);
      plate.add(make<ImageView>(kPlaces[last - 1]), -195, 0);
    } else {
      const std::string ranks = texts::worldrank("Text04", award.getTopRank(), last);
      plate.add(make<TextView>(ranks, 24.0f, Color{4, 255, 255}), -215, 0);
    }
  }

  Dictionary<SmackFinalAwardVo> awards_;
  MixedRowList* rows_ = nullptr;
};

}  // namespace

bool SmackdownAwardLayer::init() {
  add(make<Sprite>("smack_bkg1.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  add(make<Sprite>("title_bg_1.png"), 320, LayoutHelp::getInstance()->getMidLayoutTop() + 51);
  const Maker page = pageOf<FinalAwardPage>();
  // The tags 0 to 3 also select the entry of awards_ in entered().
  setTabs({{0, "score0", page}, {1, "score1", page}, {2, "score2", page}, {3, "score3", page}}, {});
  return true;
}

void SmackdownAwardLayer::onEnter() {
  TabHost::onEnter();
  request_.ask(this, &SmackdownAwardLayer::onFinalAwardList, &SmackdownModel::getFinalAward);
}

void SmackdownAwardLayer::entered(int tag) { page<FinalAwardPage>(tag)->show(awards_[tag]); }

void SmackdownAwardLayer::onFinalAwardList(SmackdownModel& model) {
  awards_ = model.finalAwards;
  entered(currentTab());
}
