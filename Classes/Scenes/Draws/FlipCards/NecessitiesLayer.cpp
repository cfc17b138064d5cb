// The day's choice: nine kinds of goods. The player can take one of them.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Draws/FlipCards/NecessitiesModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Draws/FlipCards/FlipJoyPops.h"

namespace {

// Lets the player pick one card out of up to nine and claim its goods. init() makes the cards
// hidden; the answer to requestInfo() goes through enterCb(), which stores the status and goods
// and has updatePageInfo() draw them. A tap only moves the selection, and the button sends the
// selected id. lingquCb() shows the goods received, then takes a new page from the same model
// through enterCb() or marks the claimed goods itself. The id travels as the tag of each card's
// ground picture, so selection, request and redraw rely on that tag.
class NecessitiesLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr int kRule = 101;
    addGround("fj_num_bg.jpg", 170);
    add(make<Sprite>("fj_decorate.png"), Vec{width() / 2, bottom()}, -1)->setAnchor(0.5f, 0);
    addBarButton("lingqu", {this, &NecessitiesLayer::lingquBtCallback});
    add(CommonRulePop::button(kRule), inBar(560), 2);
    root_ = addLayout("NecessitiesLayer.json", {width() / 2, top() + 2}, {0.5f, 1});
    Widget* caption = root_->get("lab_time_desc");
    countdown_ = addLeftTimer(*root_, caption->position());
    for (int i = 0; i < kCards; ++i) {
      // Counts from the top left around the middle of the parent: card 0 is at (-182, 171), card 4
      // at (0, 1), card 8 at (182, -169).
      const Vec place{182 * static_cast<float>(i % 3 - 1), 170 * static_cast<float>(1 - i / 3) + 1};
      Widget* card = root_->get("img_pro_bg")->add(loadLayout("NePropItem.json"), place, 0, i);
      card->setAnchor(0.5f, 0.5f);
      card->setVisible(false);
      card->get("img_bg")->onTap(this, &NecessitiesLayer::selectAwadCallback);
      cards_.push_back(card);
    }
    return true;
  }

 private:
  static constexpr int kCards = 9, kTaken = 1;

  void requestInfo() override {
    model_.ask(this, &NecessitiesLayer::enterCb, &NecessitiesModel::getMainInfo, activityId());
  }
  void enterCb(NecessitiesModel& model) {
    showCountdown(*root_->get("lab_time_desc"), *countdown_, model.getCountDown());
    status_ = model.getStatus();
    goods_ = model.goods;
    const int day = model.getDay();
    auto* title = root_->get<ImageView>("img_title");
    title->setVisible(true);
    // A day outside 1 to 7 loads picture 0.
    title->load(formatted("ne_desc_%d.png", day >= 1 && day <= 7 ? day : 0));
    updatePageInfo();
  }

  void updatePageInfo() {
    // The selected id is read before the loop gives the grounds new tags, since the same goods may
    // come back on another card.
    const int chosen = selected_ ? selected_->tag() : 0;
    selected_ = nullptr;
    for (size_t i = 0; i < cards_.size(); ++i) {
      Widget& card = *cards_[i];
      // Cards beyond the number of goods stay hidden, which also keeps goods_[i] in range.
      card.setVisible(i < goods_.size());
      if (!card.isVisible()) continue;
      const NecessitiesInfoVo& one = *goods_[i];
      card.get<ImageView>("img_icon")->load(formatted("ne_pro_%d.png", one.getPropId()));
      card.get<TextView>("lab_num")->setText(formatted("x%d", one.getPropNum()));
      auto* badge = card.get<ImageView>("img_top");
      badge->setVisible(one.getHotStatus() > 0);
      if (badge->isVisible()) badge->load(formatted("ne_top%d.png", one.getHotStatus()));
      const bool isTaken = one.getStatus() == kTaken;
      card.get("img_ylq")->setVisible(isTaken);
      auto* ground = card.get<ImageView>("img_bg");
      ground->setTag(one.getId());
      // The selection survives a redraw only while the status is 0 and its goods are still listed
      // and not taken.
      if (status_ == 0 && !isTaken && one.getId() == chosen) selected_ = ground;
      ground->load(isTaken || ground == selected_ ? "ne_card2.png" : "ne_card1.png");
    }
  }

  void selectAwadCallback(Widget* ground) {
    // Once the status is no longer 0, the cards ignore taps.
    if (status_ != 0 || ground == selected_) return;
    if (selected_) selected_->load("ne_card1.png");
    selected_ = as<ImageView>(ground);
    selected_->load("ne_card2.png");
  }

  void lingquBtCallback() {
    if (status_ == kTaken) return void(CommonTip::show(texts::activity("ne_tip3")));
    if (!selected_) return void(CommonTip::show(texts::activity("ne_tip1")));
    const int id = selected_->tag();
    // claimed_ changes only if ask() returns true, so lingquCb() marks the goods that were really
    // asked for.
    if (id > 0 && model_.ask(this, &NecessitiesLayer::lingquCb, &NecessitiesModel::getLingquAward, activityId(), id))
      claimed_ = id;
  }

  void lingquCb(NecessitiesModel& model) {
    gainGoods(model.awardDic);
    if (!model.awardDic.empty()) FlipJoyGetPop::show(texts::activity("ne_tip2"), model.awardDic);
    if (model.hasPage) return enterCb(model);
    status_ = kTaken;  // without a new page in the response, the shown one is updated
    for (const Ref<NecessitiesInfoVo>& one : goods_)
      if (one->getId() == claimed_) one->setStatus(kTaken);
    updatePageInfo();
  }

  Widget* root_ = nullptr;
  CommonTimer* countdown_ = nullptr;
  std::vector<Widget*> cards_;
  ImageView* selected_ = nullptr;
  std::vector<Ref<NecessitiesInfoVo>> goods_;
  int status_ = 0, claimed_ = 0;
  Pending<NecessitiesModel> model_;
};

const Door necessitiesDoor{"NecessitiesLayer", [](int id) { return make<NecessitiesLayer>(id); }};

}  // namespace
