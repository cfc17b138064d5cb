// The star players of a new server, a page for each.
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Common/Pages/PageArrows.h"
#include "Scenes/Offers/NewServer/NewServerPanel.h"

namespace {

// Shows one player card per page, with arrows beside the pages and buttons to recruit and to the
// star store. onInfo stores the ids of all players but builds just the first pages, and onTurned
// adds one more page at a turn. Pages are added in the order of players_, so the number of pages
// is also the index of the next player to add.
class NewServerStarLayer : public NewServerPanel {
 public:
  using NewServerPanel::NewServerPanel;

  bool init() override {
    constexpr float kMiddle = 349;
    NewServerPanel::init();
    auto* frame = add(make<ImageView>("jx_frame.png"), width() / 2, top() - kMiddle);
    frame->add(make<ImageView>("ns_title1.png"), 0, frame->height() / 2 - 37);
    addTime(*frame->add(make<ImageView>("ns_img4.png"), 0, 208), {298, -82});
    frame->add(make<ImageView>("ns_img5.png"), 0, -117);

    // The sum of top() and areaBottom() less 848: a sum of 848 gives 0, and 900 gives 52.
    room_ = top() - 2 * kMiddle + areaBottom() - 150;
    // The view starts lower by room_ and is taller by the same amount, so its upper edge stays at
    // 93 in the frame for every window height. addPage raises the cards by room_ to match.
    pages_ = frame->add(make<PageView>(), -230, -307 - room_);
    pages_->setSize(460, room_ + 400);
    pages_->setName("stars");
    pages_->onTurn(this, &NewServerStarLayer::onTurned);
    const Vec middle{width() / 2, top() - kMiddle - 107};
    arrows_ = add(make<PageArrows>(*pages_, middle - Vec{230, 0}, "ns_img6.png", middle + Vec{230, 0}, "ns_img7.png"));

    add(GmControl::createTextButton("zhaomu", {this, &NewServerStarLayer::recruit}), inBar(320));
    auto* store =
        add(GmControl::createImageButton("btn_text_jxsc.png", {this, &NewServerStarLayer::openStore}), inBar(560));
    store->setName("star store");
    return true;
  }

 private:
  void requestInfo() override {
    model_.ask(this, &NewServerStarLayer::onInfo, &NewServerModel::starInfo, activityId());
  }
  void onInfo(NewServerModel& model) {
    constexpr size_t kAtOnce = 4;  // the other pages are added as the player turns them
    noteLoaded();
    players_.clear();
    for (auto [club, star] : model.starDic)
      if (star.getPlayerId() > 0) players_.push_back(star.getPlayerId());
    // The current page has to be read before removeAll, so that a new reply can bring the player
    // back to it.
    const int shown = pages_->current();
    pages_->removeAll();
    // On page 0 four pages are built. On page 5 six are built, so that the page to return to
    // exists. There are never more pages than players.
    const size_t count = std::min(players_.size(), std::max(kAtOnce, static_cast<size_t>(shown) + 1));
    for (size_t i = 0; i < count; ++i) addPage(players_[i]);
    // If the new list is shorter, the view goes to its last page: page 5 of a list that now has 3
    // pages becomes page 2.
    pages_->jumpToPage(std::min(shown, pages_->count() - 1));
    arrows_->refresh();
    showTime(model);
  }

  void addPage(int playerId) {
    const auto page = make<Panel>(460.0f, 400.0f);
    const Vec middle{230, room_ + 200};
    page->add(make<Sprite>("jx_light.png"), middle);
    auto* card = page->add(gained::card(goods::kPlayer, playerId), middle);
    card->setName(formatted("star %d", playerId));
    card->onTap(this, &NewServerStarLayer::showCard);
    pages_->addPage(page);
  }

  void onTurned() {  // also called when a new list opens at its first page
    const auto count = static_cast<size_t>(pages_->count());
    // With 4 pages and 10 players, the first turn adds the fifth page, so there is a page ahead
    // before the player gets to the end. Page 0 adds nothing, which keeps an opening list at its
    // first pages.
    if (pages_->current() > 0 && count < players_.size()) addPage(players_[count]);
    arrows_->refresh();
  }

  void showCard(Node* card) {
    keepOnReturn();
    openScreen("NewCardInfoLayer", Ref<Object>(card->userObject()));
  }
  void openStore() {
    keepOnReturn();
    openScreen("NewServerStarStoreLayer");
  }
  void recruit() { goToTab(tab::kRecruit); }

  std::vector<int> players_;
  float room_ = 0;  // height that the window has beyond the shortest one
  PageView* pages_ = nullptr;
  PageArrows* arrows_ = nullptr;
};

const Door newServerStarsDoor{"NewServerStarLayer", [](int id) { return make<NewServerStarLayer>(id); }};

}  // namespace
