// Red envelopes with diamonds, which players send into the chat. Two rankings show who has given and who has received
// most.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Festivals/Envelope/ActivityRedEnvelopModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Festivals/Envelope/ActivityRedEnvelopeAfficheLayer.h"
#include "Scenes/Festivals/Envelope/EnvelopeParts.h"

namespace {

// Each answer to requestInfo() is kept in info_ and drawn by selectCheckBtn(). A change of tab
// draws from the same info_ without a new request, while a sent envelope leads to one.
class ActivityRedEnvelope : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;

 private:
  using Model = ActivityRedEnvelopModel;
  // The values serve as tags and as indexes into tabs_, and plus one they give the number in the
  // names of images and texts. They must stay 0 and 1.
  enum Tab { Senders = 0, Receivers = 1 };
  static constexpr float kMiddle = 441;  // height of the window's middle above the foot of the lowest board

  void addTabs();
  void addOwnPanel();
  LabelCoin* addAmount(Widget& on, Vec place, const char* name);

  void requestInfo() override {
    model_.ask(this, &ActivityRedEnvelope::onGetInfo, &Model::getRedEnvelopeInfo, activityId());
  }
  void onGetInfo(Model& model);
  // The tag is the channel that addOwnPanel() gave the button, so one handler serves both
  // channels.
  void sendBtnCallback(Widget* button) {
    model_.ask(this, &ActivityRedEnvelope::onSendRedEnvelopeCb, &Model::sendEnvelope, button->tag());
  }
  // The answer to sending isn't read here. New info is requested instead, so that the total, the
  // number left and the rankings are drawn from one answer.
  void onSendRedEnvelopeCb() {
    CommonTip::show(texts::activity("redenvetip9"));
    requestInfo();
  }

  // A change of tab also reports the box that loses its mark, and only the Selected event may
  // switch the ranking.
  void selectedStateEvent(Widget* box, CheckBox::Event event) {
    if (event == CheckBox::Event::Selected) selectCheckBtn(static_cast<Tab>(box->tag()));
  }
  void selectCheckBtn(Tab tab);
  void addRank(size_t place, const RedEnvelopeRankVo& rank);

  Tab tab_ = Senders;
  // Starts as a fresh model, because init() already draws from it before the first answer has
  // come.
  Ref<Model> info_ = make<Model>();
  Pending<Model> model_;
  CheckBox* tabs_[2] = {};
  Panel* area_ = nullptr;
  Widget* ranks_ = nullptr;
  TextView *caption_ = nullptr, *valueWords_ = nullptr, *leftWords_ = nullptr, *left_ = nullptr;
  LabelCoin *total_ = nullptr, *value_ = nullptr;
  DownCountLabel* timer_ = nullptr;
};

const Door redEnvelopeDoor{"ActivityRedEnvelope", [](int id) { return make<ActivityRedEnvelope>(id); }};

bool ActivityRedEnvelope::init() {
  constexpr int kRules = 66;
  constexpr float kLeastHeight = 1136, kTimeLine = 30;
  addGround("jieri_bg.jpg");
  // Some parts are placed from the upper edge, others from the middle of the window. In a short window they would
  // overlap, so the area keeps the height that they need, and is shown smaller.
  const float missing = std::max(kLeastHeight - height(), 0.0f), edge = top() + (missing - height()) / 2 + kMiddle;
  // In the area's own coordinates the window's middle lies at kMiddle, and edge is the height of
  // top() above it, raised by half of the missing height. A window 960 high lacks 176, so edge
  // lies 88 higher than it would without that correction.
  area_ = addFitting(edge, kTimeLine);
  area_->add(make<ImageView>("red_env_titlebg.png"), 303, edge - 56);
  // Midway between edge - 112 and kMiddle + 241, so the strip stays centred in that gap when the
  // window's height changes.
  area_->add(make<ActivityRedEnvelopeAfficheLayer>(), 320, (edge - 112 + kMiddle + 241) / 2);
  addTabs();
  ranks_ = area_->add(make<Widget>(), 320, kMiddle);
  addOwnPanel();
  add(CommonRulePop::button(kRules), inBar(560));
  timer_ = add(make<DownCountLabel>(texts::activity("downCount1"), 18.0f, colors::white, Color{19, 243, 215},
                                    DownCountLabel::From::Right),
               width() - 18, barLineY());
  timer_->setName("countdown");
  // Has to come after addTabs(), ranks_ and addOwnPanel(), since it writes to the widgets that
  // they create.
  selectCheckBtn(Senders);
  return true;
}

void ActivityRedEnvelope::addTabs() {
  auto* board = area_->add(make<ImageView>("red_env_bg1.png"), 320, kMiddle + 26);
  for (const int tab : {Senders, Receivers}) {
    const std::string plain = formatted("red_env_check%d_1t.png", tab + 1),
                      chosen = formatted("red_env_check%d_2t.png", tab + 1);
    tabs_[tab] = board->add(make<CheckBox>(), tab == Senders ? -148 : 148, 187);
    tabs_[tab]->load(plain, plain, chosen, chosen, chosen);
    tabs_[tab]->setTag(tab);
    tabs_[tab]->setName(formatted("tab %d", tab + 1));
    tabs_[tab]->onChange(this, &ActivityRedEnvelope::selectedStateEvent);
    tabs_[tab]->add(make<TextView>(texts::activity(formatted("redenvetag%d", tab + 1)), 20.0f), 0, 2);
  }
}

LabelCoin* ActivityRedEnvelope::addAmount(Widget& on, Vec place, const char* name) {
  auto* amount = on.addNode(make<LabelCoin>("0", 20.0f, Currency::Diamond), place.x, place.y);
  amount->setColor(colors::yellow);
  amount->setName(name);
  return amount;
}

// The x of total_, value_, valueWords_, left_ and leftWords_ is only provisional. selectCheckBtn()
// arranges them once the texts, and so the widths, are known.
void ActivityRedEnvelope::addOwnPanel() {
  auto* own = area_->add(make<ImageView>("red_env_bg2.png"), 320, kMiddle - 326);
  caption_ = addText<TextView>(*own, "", {-280, 87});
  total_ = addAmount(*own, {0, 87}, "total");
  valueWords_ = addText<TextView>(*own, texts::activity("redenvetip2"), {0, 28});
  value_ = addAmount(*own, {0, 28}, "value");
  leftWords_ = addText<TextView>(*own, texts::activity("redenvetip3"), {0, -12});
  left_ = addText<TextView>(*own, "0", {0, -12}, {.color = colors::yellow});
  left_->setName("left");
  // The channel becomes the button's tag, which is later sent to the model, while the images are
  // numbered from channel + 1.
  for (const int channel : {Model::World, Model::Club}) {
    const std::string plain = formatted("red_env_btn%d_1t.png", channel + 1);
    auto* send = own->add(make<Button>(plain, formatted("red_env_btn%d_2t.png", channel + 1), plain),
                          channel == Model::World ? -112 : 112, -70);
    send->setTag(channel);
    send->setName(formatted("send %d", channel));
    send->onTap(this, &ActivityRedEnvelope::sendBtnCallback);
  }
}

// Redraws the tab that is open, so an answer doesn't throw the player back to the senders.
void ActivityRedEnvelope::onGetInfo(Model& model) {
  info_ = Ref(&model);
  selectCheckBtn(tab_);
  timer_->setLeftTime(info_->getRemainTime());
}

// Draws everything that depends on the tab or on info_. It can be called again at any time, since
// it overwrites the texts and replaces the rows.
void ActivityRedEnvelope::selectCheckBtn(Tab tab) {
  constexpr size_t kShown = 3;
  tab_ = tab;
  for (CheckBox* box : tabs_) {
    box->setSelected(box->tag() == tab);
    // The open tab can't be tapped, otherwise a second tap would clear its mark and leave no tab
    // chosen.
    box->setTouchable(box->tag() != tab);
  }
  caption_->setText(texts::activity(tab == Senders ? "redenvetip1" : "redenvetip13"));
  total_->setText(std::to_string(tab == Senders ? info_->getSendDiamond() : info_->getAwardDiamond()));
  putBehind(*total_, *caption_);
  value_->setText(std::to_string(info_->getValueCount()));
  left_->setText(info_->getLeftCount());
  // Follows the new texts, because the place of each pair depends on the number of digits.
  centrePair(*valueWords_, *value_, 0);
  centrePair(*leftWords_, *left_, 0);
  ranks_->removeAll();
  const auto& ranks = tab == Senders ? info_->usedRankDic : info_->awardRankDic;
  // Looks up the places 0, 1 and 2 by key. A missing place leaves its own row empty, and the
  // others don't move up.
  for (size_t place = 0; place < kShown; ++place)
    if (const RedEnvelopeRankVo* rank = ranks.at(static_cast<long long>(place))) addRank(place, *rank);
}

void ActivityRedEnvelope::addRank(size_t place, const RedEnvelopeRankVo& rank) {
  constexpr Vec kFirst{0, 111};
  // The rows lie 111 apart around the origin of ranks_: places 0, 1 and 2 get the heights 111, 0
  // and -111.
  auto* row = ranks_->add(make<ImageView>("red_env_cell_bg.png"), kFirst - Vec{0, 111 * static_cast<float>(place)});
  row->add(make<ImageView>("red_env_cell_line.png"));
  row->add(make<ImageView>(formatted("ac_rank_tag%d.png", place + 1)), -209, 0);
  addTitledName(*row, rank.getTeamName(), rank.honourDic, {0, 16}, 0.5f);
  // Relies on tab_, which selectCheckBtn() sets before it adds the rows.
  auto* words = addText<TextView>(*row, texts::activity(tab_ == Senders ? "redenvetip4" : "redenvetip10"), {0, -16});
  auto* amount = addAmount(*row, {0, -16}, "diamonds");
  amount->setText(std::to_string(rank.getGainDiamond()));
  centrePair(*words, *amount, 0);
  for (TapItem* icon : showGoods(*row, Ref(rank.propDic.at(0)), {.first = {214, 0}, .width = 0, .counts = false}))
    icon->setScale(0.8f);
}

}  // namespace
