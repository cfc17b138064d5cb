// Red envelopes that the player fills with diamonds: for anybody, or only for those who type a phrase.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Festivals/Envelope/LegRedEnvModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/TypedCount.h"
#include "engine/base/clock.h"
#include "engine/scene/taps.h"

namespace {

// The player's choices live in kind_, phrase_, channel_, shares_ and diamonds_ until
// fafangBtCallback() sends them. The answers to entering and to sending both pass through show(),
// which replaces info_ and redraws the labels and the balance.
class LegRedEnvLayer : public ActivityPanel, public EditBox::Delegate {
 public:
  using ActivityPanel::ActivityPanel;
  bool init() override;
  void editBoxReturned(EditBox* box) override;

 private:
  using Model = LegRedEnvModel;
  // Used as button tags and stored unchanged in kind_, as the values of Amount are in edited_. The
  // ranges are kept apart from each other and from the channel tags, which start at 301.
  enum Kind { Lucky = 101, Phrase = 102 };
  enum Amount { Shares = 201, Diamonds = 202 };
  static constexpr int kChannels = 300;  // the tag of a channel's button is the number of the channel plus this

  void requestInfo() override { model_.ask(this, &LegRedEnvLayer::enterCb, &Model::getMainInfo, activityId()); }
  void enterCb(Model& model);
  void fafangBtCallback();
  void sendCb(Model& model);
  void show(Model& model);

  void redPanelCallback(Widget* button);
  void updateKouling();
  void selectChannelCallback(Widget* button);
  void tiaozhengCallback(Widget* button);
  bool accepts(int amount);
  TextView* amountLabel(int amount) const { return panel_->get<TextView>(amount == Shares ? "lab_people" : "lab_nun"); }

  Pending<Model> model_;
  // Starts as a fresh object, because the buttons read it and may be tapped before the first
  // answer.
  Ref<LegRedEnvInfoVo> info_ = make<LegRedEnvInfoVo>();
  // A 0 in shares_ or diamonds_ means that no amount is set yet, and a 0 in phrase_ that no phrase
  // has been drawn.
  int kind_ = Lucky, edited_ = Shares, shares_ = 0, diamonds_ = 0, phrase_ = 0;
  Widget *root_ = nullptr, *panel_ = nullptr;
  Button* channel_ = nullptr;
  CommonTimer* timer_ = nullptr;
  LabelCoin* balance_ = nullptr;
  EditBox* box_ = nullptr;
};

const Door phraseEnvelopeDoor{"LegRedEnvLayer", [](int id) { return make<LegRedEnvLayer>(id); }};

// Where the edit box waits while nothing is being typed. tiaozhengCallback() moves it onto the
// label of an amount, and editBoxReturned() brings it back here.
constexpr Vec kOffScreen{2000, 2000};

bool LegRedEnvLayer::init() {
  constexpr int kRules = 102;
  constexpr float kUnderStrip = 2;
  addGround("lre_bg.jpg", 130);
  ControlButton* send = addBarButton("fafang", {this, &LegRedEnvLayer::fafangBtCallback});
  add(CommonRulePop::button(kRules), inBar(560), 2);
  root_ = addLayout("LegRedEnvLayer.json", {width() / 2, top() + kUnderStrip}, {0.5f, 1});
  Widget* caption = root_->get("lab_time_desc");
  caption->setAnchor(0, 0.5f);
  timer_ = addLeftTimer(*root_, {0, caption->position().y});

  for (const auto& [name, kind] : {std::pair{"btn_shouqi", Lucky}, {"btn_kouling", Phrase}}) {
    root_->get(name)->setTag(kind);
    root_->get(name)->onTap(this, &LegRedEnvLayer::redPanelCallback);
  }
  panel_ = root_->get("panel");
  for (const auto& [name, amount] : {std::pair{"btn_tz_1", Shares}, {"btn_tz_2", Diamonds}}) {
    auto* change = panel_->get<Button>(name);
    change->load("clan_tz_1t.png", "clan_tz_2t.png", "clan_tz_1t.png");
    change->setTag(amount);
    change->onTap(this, &LegRedEnvLayer::tiaozhengCallback);
  }
  // Counts down so that channel_ ends on the button of channel 1, which is the choice at the start
  // and is therefore made untouchable below.
  for (int channel = 3; channel >= 1; --channel) {
    channel_ = panel_->get<Button>(formatted("btn_select%d", channel));
    channel_->setTag(kChannels + channel);
    channel_->onTap(this, &LegRedEnvLayer::selectChannelCallback);
  }
  channel_->setTouchable(false);
  balance_ = panel_->addNode(make<LabelCoin>("0", 24.0f, Currency::Diamond), 318, 86);
  balance_->setColor(colors::yellow);
  balance_->setName("balance");
  // The button ignores hasty taps for a second after its price has changed. The balance counts as the price, since each
  // envelope changes it.
  taps::markPrice(*send, true, balance_);
  box_ = panel_->addNode(make<EditBox>(Size{400, 40}, "lre_bg2.png"), kOffScreen.x, kOffScreen.y);
  box_->setName("amount");
  box_->setFont(24, colors::white);
  box_->setMode(EditBox::Mode::Number);
  box_->setDelegate(this);
  return true;
}

// ---- responses

void LegRedEnvLayer::enterCb(Model& model) {
  // The suggested amounts are taken over only on a new visit. Any other answer to this request
  // keeps what the player has typed and the phrase on show.
  if (takeNewVisit()) {
    shares_ = model.infoVo->getAwardCount();
    diamonds_ = model.infoVo->getAwardDiamond();
    if (kind_ == Phrase) updateKouling();
  }
  show(model);
}

void LegRedEnvLayer::show(Model& model) {
  // Comes first, since the lines below and the later checks of the balance read info_.
  info_ = model.infoVo;
  showCountdown(*root_->get("lab_time_desc"), *timer_, info_->getRemainTime(), {.middle = root_->width() / 2});
  root_->get<TextView>("lab_tip")->setText(
      texts::activity("lre_cost_tip", info_->getRedueDiamond(), info_->getAddDiamond()));
  amountLabel(Shares)->setText(shares_);
  amountLabel(Diamonds)->setText(diamonds_);
  balance_->setText(std::to_string(info_->getMyDiamond()));
}

void LegRedEnvLayer::fafangBtCallback() {
  // Catches amounts that are still unset as well as a balance that is too small, with the same
  // message. For 500 diamonds a balance of 499 is refused and one of 500 passes.
  if (diamonds_ <= 0 || info_->getMyDiamond() < diamonds_)
    return void(CommonTip::show(texts::activity("lre_send_tip2")));
  // Taking kChannels off the tag gives the channel, so 302 becomes 2. A lucky envelope sends 0 as
  // its phrase, even if phrase_ still holds an earlier one.
  model_.ask(this, &LegRedEnvLayer::sendCb, &Model::sendRedEnv, activityId(), channel_->tag() - kChannels,
             kind_ == Phrase ? phrase_ : 0, shares_, diamonds_);
}

void LegRedEnvLayer::sendCb(Model& model) {
  show(model);
  // The phrase just sent is used up, so the next envelope gets another.
  if (kind_ == Phrase) updateKouling();
  CommonTip::show(texts::activity("lre_send_tip1"));
}

// ---- choices

void LegRedEnvLayer::redPanelCallback(Widget* button) {
  // A tap on the kind that is already chosen would otherwise draw another phrase.
  if (button->tag() == kind_) return;
  kind_ = button->tag();
  for (const auto& [name, kind] : {std::pair{"btn_shouqi", Lucky}, {"btn_kouling", Phrase}}) {
    const int number = kind == Lucky ? 1 : 2;
    const std::string plain = formatted("red_env_check%d_1t.png", number),
                      chosen = formatted("red_env_check%d_2t.png", number);
    root_->get<Button>(name)->load(kind == kind_ ? chosen : plain, chosen, plain);
  }
  // Leaving the phrase kind clears only the label. phrase_ keeps its number, so the next draw
  // still differs from the phrase shown last.
  if (kind_ == Phrase)
    updateKouling();
  else
    panel_->get<TextView>("lab_kouling")->setText("");
}

// Draws a new phrase, which differs from the last one.
void LegRedEnvLayer::updateKouling() {
  // Draws from one number fewer and skips the last phrase. With 10 phrases and 4 as the last, the
  // draw gives 1 to 9, and 4 to 9 move up to 5 to 10, so 4 can't come again. At the first draw
  // nothing is skipped.
  const int others = phrase_ ? Model::kPhrases - 1 : Model::kPhrases;
  int drawn = randomNumber(others) + 1;
  if (phrase_ && drawn >= phrase_) ++drawn;
  phrase_ = drawn;
  panel_->get<TextView>("lab_kouling")->setText(texts::activity(formatted("lre_kouling_%d", phrase_)));
}

void LegRedEnvLayer::selectChannelCallback(Widget* button) {
  // The old button is released and repainted before channel_ moves on, because channel_ is the
  // only record of which one was chosen.
  channel_->setTouchable(true);
  channel_->load("lre_btn1.png", "lre_btn1.png", "lre_btn1.png");
  channel_ = static_cast<Button*>(button);
  channel_->setTouchable(false);
  channel_->load("lre_btn2.png", "lre_btn2.png", "lre_btn2.png");
}

// ---- amounts

void LegRedEnvLayer::tiaozhengCallback(Widget* button) {
  // Remembered until the box returns, since editBoxReturned() and accepts() use it to tell which
  // amount was typed.
  edited_ = button->tag();
  if (shares_ == 0) shares_ = info_->getAwardCount();
  if (diamonds_ == 0) diamonds_ = info_->getAwardDiamond();
  box_->setPosition(amountLabel(edited_)->position());
  box_->setText(std::to_string(edited_ == Shares ? shares_ : diamonds_));
  // Sends the box the event of a finished tap, so that typing starts without a second tap. Its
  // place and text have to be set before.
  box_->send(ControlEvent::TouchUpInside);
}

void LegRedEnvLayer::editBoxReturned(EditBox* box) {
  // Done before any check, so the box also disappears when the input is refused.
  box->setPosition(kOffScreen);
  const std::optional<int> amount = typedCount(*box);
  // Without a usable number, or with one that is refused, the old amount and its label stay as
  // they were.
  if (!amount || !accepts(*amount)) return;
  (edited_ == Shares ? shares_ : diamonds_) = *amount;
  amountLabel(edited_)->setText(*amount);
}

// Checks against the limits of the amount in edited_ and tells the player why a number is refused.
// The limits themselves are allowed: 5 and 30 shares pass, 4 and 31 don't.
bool LegRedEnvLayer::accepts(int amount) {
  constexpr int kFewestShares = 5, kMostShares = 30, kFewestDiamonds = 500;
  const char* refusal = nullptr;
  if (edited_ == Shares) {
    if (amount < kFewestShares || amount > kMostShares) refusal = "lre_input_tip1";
  } else if (amount < kFewestDiamonds) {
    // Tested before the balance, so a player who owns 300 and types 400 is told about the minimum.
    // The balance can change after this check, which is why fafangBtCallback() compares it again.
    refusal = "lre_input_tip2";
  } else if (amount > info_->getMyDiamond()) {
    refusal = "lre_input_tip3";
  }
  if (refusal) CommonTip::show(texts::activity(refusal));
  return !refusal;
}

}  // namespace
