// The players that the current recruitment can bring, a page for each club.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Tabs.h"
#include "Model/Activities/Activity/ActivityCommonModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/PageArrows.h"

namespace {

// Shows the stars of each club on a page of its own, two at most. The answer fills clubs_, from
// which addPage builds pages one by one: a few at once, then one more at each turn. The arrows
// follow the page view and are refreshed whenever its pages change.
class ActivityRecruitLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    const float foot = areaBottom();
    addGround("model_bkg1.jpg");
    add(make<ImageView>("jx_title.png"), 320, top() - 94);
    add(make<ImageView>("jx_board.png"), 320, top() - 171);
    timer_ = addCountdown({320, top() - 171});
    pages_ = add(make<PageView>(), 0, foot + 165);
    pages_->setSize(width(), areaHeight() - 365);
    pages_->setName("stars");
    pages_->onTurn(this, &ActivityRecruitLayer::pageViewEvent);
    addHint("jx_title12.png", "lot_of_certificate", foot + 143);
    addHint("jx_title13.png", "some_certificate", foot + 93);
    // The arrows sit 11 above the middle of the page view, whose lower edge is at foot + 165.
    const float middle = foot + 176 + pages_->height() / 2;
    arrows_ = add(make<PageArrows>(*pages_, Vec{35, middle}, "ns_img6.png", Vec{width() - 35, middle}, "ns_img7.png"));
    addBarButton("zhaomu", {this, &ActivityRecruitLayer::recruitCallback});
    auto* store = add(GmControl::createImageButton("btn_text_jxsc.png", {this, &ActivityRecruitLayer::storeCallback}),
                      inBar(560));
    store->setName("star store");
    return true;
  }

 private:
  void addHint(const char* picture, const char* key, float y) {
    addAnchored(*this, make<ImageView>(picture), {310, y}, 1);
    addText(*this, texts::activity(key), {330, y}, {.size = 27, .color = colors::yellow});
  }

  void requestInfo() override {
    model_.ask(this, &ActivityRecruitLayer::onActivityInfoCb, &ActivityCommonModel::getActivityNewRecruitInfo,
               activityId());
  }

  // Replaces the clubs and pages but keeps the player's place, for the request may be answered
  // again while a later page is open.
  void onActivityInfoCb(ActivityCommonModel& model) {
    constexpr int kAtOnce = 3;  // the other pages are added as the player turns them
    noteLoaded();
    timer_->start(model.getRemainingTime());
    clubs_.clear();
    // The references let addPage read the clubs later, after this callback has ended.
    for (auto [club, stars] : model.superStarDic) clubs_.push_back(Ref(&stars));
    // Must be read before removeAll, which takes the pages away.
    const int shown = pages_->current();
    pages_->removeAll();
    // Enough pages to reach the old place: on page 0 this builds 3, on page 5 it builds 6, so that
    // index 5 exists. addPage does nothing once the clubs run out.
    for (int i = 0; i < std::max(kAtOnce, shown + 1); ++i) addPage();
    // If just 2 clubs are left while page 5 was open, the view goes to page 1.
    pages_->jumpToPage(std::min(shown, pages_->count() - 1));
    arrows_->refresh();
  }

  // Builds the page of the next club. The number of pages serves as the index into clubs_, so
  // pages must be added in order and removed all together.
  void addPage() {
    constexpr float kBeside = 133;
    const auto built = static_cast<size_t>(pages_->count());
    if (built >= clubs_.size()) return;
    const auto page = make<Panel>(pages_->width(), pages_->height());
    const int first = clubs_[built]->getPlayerId1(), second = clubs_[built]->getPlayerId2();
    // Two stars stand 133 to the left and right of the middle; a single one stands in the middle,
    // whichever of the two ids it has.
    const float apart = first > 0 && second > 0 ? kBeside : 0;
    addStar(*page, first, -apart);
    addStar(*page, second, apart);
    pages_->addPage(page);
  }

  void addStar(Panel& page, int playerId, float x) {
    // An id below 1 marks an empty place.
    if (playerId < 1) return;
    auto* light = page.addNode(make<Sprite>("jx_light.png"), page.width() / 2 + x, page.height() / 2);
    // The light rises and sinks by 30 in a cycle of 3 seconds. The card is its child and floats
    // with it.
    light->run(act::forEver(act::sequence({act::moveBy(1.5f, {0, 30}), act::moveBy(1.5f, {0, -30})})));
    auto* card = light->add(gained::card(goods::kPlayer, playerId), light->size().middle());
    card->setName(formatted("star %d", playerId));
    card->onTap(this, &ActivityRecruitLayer::showCardInfo);
    card->add(make<Particles>("superStarLight.plist"), card->width() / 2, -10);
  }

  // One page is added per turn, which keeps built pages ahead of the player: with 3 pages, the
  // turn to page 1 adds the fourth. The arrows come last, so that they see the new count.
  void pageViewEvent() {
    addPage();
    arrows_->refresh();
  }

  // The card carries its data as its user object, which is handed on to the info screen.
  void showCardInfo(Node* card) {
    keepOnReturn();
    openScreen("NewCardInfoLayer", Ref<Object>(card->userObject()));
  }
  void storeCallback() {
    keepOnReturn();
    openScreen("StarMallStoreLayer");
  }
  void recruitCallback() { goToTab(tab::kRecruit); }

  std::vector<Ref<SuperStarVo>> clubs_;
  BashenTimer* timer_ = nullptr;
  PageView* pages_ = nullptr;
  PageArrows* arrows_ = nullptr;
  Pending<ActivityCommonModel> model_;
};

const Door limitedRecruitDoor{"ActivityRecruitLayer", [](int id) { return make<ActivityRecruitLayer>(id); }};

}  // namespace
