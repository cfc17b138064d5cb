// Rewards for a rank in the world ranking.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Boards/ClaimList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Offers/NewServer/NewServerPanel.h"
#include "Util/Team/UserData.h"

namespace {

// Lists the rewards in rows and leads to the ranking screen. onInfo collects the rewards in
// ranks_, setRows gives the list their number, and showRow fills a row from its index. A claim
// changes the reward that its button carries, and showRanks then lays the rows out again.
class NewServerRankLayer : public NewServerPanel {
 public:
  using NewServerPanel::NewServerPanel;

  bool init() override {
    constexpr int kRankingLevel = 10;
    NewServerPanel::init();
    const ImageView* banner = addBanner("ns_img2.png");
    const MixedRowList::Fill fill{this, &NewServerRankLayer::showRow};
    list_ = add(make<MixedRowList>(Size{640, areaHeight() - banner->height()}, fill), 0, areaBottom());
    list_->setName("ranks");
    // The level is read once, when the panel is built. The look of the button and the effect of a
    // tap both follow from this value, so they agree: at level 9 a tap shows a tip, at level 10 it
    // opens the ranking.
    isOpen_ = user().teamInfo.getLevel() >= kRankingLevel;
    add(GmControl::createTextButton("qianwang", {this, &NewServerRankLayer::goToRanking}, !isOpen_), inBar(320), 2);
    return true;
  }

 private:
  void goToRanking() {
    // The casts to void give both branches the same type, which the conditional operator needs
    // here.
    isOpen_ ? void(openScreen("MatchesWorldRankLayer")) : void(CommonTip::show(texts::activity("ranknotopen")));
  }

  void requestInfo() override {
    model_.ask(this, &NewServerRankLayer::onInfo, &NewServerModel::rankInfo, activityId());
  }
  void onInfo(NewServerModel& model) {
    ranks_.clear();
    for (auto [id, rank] : model.rankDic) ranks_.emplace_back(&rank);
    showRanks();
    showTime(model);
  }

  void showRanks() {
    constexpr float kRow = 122, kMargin = 5;
    // A row is 127 high, for a panel of 122 that showRow places 5 above the lower edge. The rest
    // is the gap between two panels.
    list_->setRows(ranks_.size(), kRow + kMargin);
    list_->scrollToTop();
  }
  void showRow(Widget& line, size_t index) {
    constexpr int kPending = 1;
    NewServerRankVo& rank = *ranks_[index];
    auto* row = line.add(make<Panel>(640.0f, 122.0f), 0, 5);
    row->add(make<ImageView>("panel007.png"), 320, 61);
    addText<TextView>(*row, texts::activity("NewServerRankDesc"), {136, 86}, {.size = 22});
    addText<TextView>(*row, rank.getDesc(), {136, 34}, {.size = 22});
    showGoods(*row, rank.propDic, {.first = {75, 61}, .width = 92, .most = 1, .origin = "2"});
    auto* button =
        row->add(make<Button>(), Vec{566, rank.getAwardStatus() == kPending ? 56.0f : 61.0f}, 0, rank.getId());
    button->setName(formatted("claim %d", rank.getId()));
    button->setUserObject(Ref<Object>(&rank));
    button->onTap(this, &NewServerRankLayer::claim);
    showClaimButton(*button, stateOf(rank));
  }

  void claim(Widget* button) {
    const Ref<NewServerRankVo> rank(as<NewServerRankVo>(button->userObject()));
    // The reward is remembered only if the request was accepted, because onClaimed marks whatever
    // claimed_ holds.
    if (model_.ask(this, &NewServerRankLayer::onClaimed, &NewServerModel::rankGet, activityId(), rank->getId()))
      claimed_ = rank;
  }
  void onClaimed(NewServerModel& model) {
    // The reward is marked before the rows are drawn, as showRow takes the state of the button
    // from it.
    take(*claimed_);
    showRanks();
    gain(model.awardDic);
  }

  std::vector<Ref<NewServerRankVo>> ranks_;
  Ref<NewServerRankVo> claimed_;  // the reward in the open request
  MixedRowList* list_ = nullptr;
  bool isOpen_ = false;
};

const Door newServerRanksDoor{"NewServerRankLayer", [](int id) { return make<NewServerRankLayer>(id); }};

}  // namespace
