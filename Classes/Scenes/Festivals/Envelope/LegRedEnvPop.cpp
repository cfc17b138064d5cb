// A red envelope from the chat. Some of these envelopes ask for a phrase.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Festivals/Envelope/LegRedEnvModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"

namespace {

// Shows one envelope, either still to be claimed or already taken. onEnter and the response to a
// claim both go through updatePageInfo, which hides the optional parts and then shows those that
// fit the award status. An envelope with a phrase uses phrasePanel_, another one luckPanel_;
// shares_ belongs to both.
class LegRedEnvPop : public Pop, public EditBox::Delegate {
 public:
  // Makes an own object from the reference, so the pop doesn't depend on how long the caller keeps
  // the envelope.
  explicit LegRedEnvPop(const LegRedEnvDetailVo& envelope) : envelope_(make<LegRedEnvDetailVo>(envelope)) {}
  bool init() override;
  void onEnter() override {
    Pop::onEnter();
    updatePageInfo();
  }
  void editBoxBegan(EditBox* box) override;
  void editBoxChanged(EditBox*, const std::string& text) override { setInputFieldText(text); }
  void editBoxReturned(EditBox* box) override;

 private:
  static constexpr int kOpen = 1, kTaken = 2;
  static constexpr float kBoxX = 235;

  // An id of zero or less means that no phrase is needed. A positive id is also part of the text's
  // key: 7 gives "lre_kouling_7".
  bool hasPhrase() const { return envelope_->getPasswordId() > 0; }
  std::string phrase() const { return texts::activity(formatted("lre_kouling_%d", envelope_->getPasswordId())); }
  void updatePageInfo();
  void showEnvelope(Widget& panel);
  void upadateListView();
  void setInputFieldText(const std::string& text);
  void copyBtnCallback();
  void lingquBtnCallback();
  void lingquCb(LegRedEnvModel& model);

  Ref<LegRedEnvDetailVo> envelope_;
  Pending<LegRedEnvModel> model_;
  // The phrase without the hint. The label shows a hint while this is empty, so the two can
  // differ.
  std::string typed_;
  Widget *root_ = nullptr, *phrasePanel_ = nullptr, *luckPanel_ = nullptr, *shares_ = nullptr;
  LabelCoin* rest_ = nullptr;
};

const Door phrasePopDoor{"LegRedEnvPop",
                         [](const LegRedEnvDetailVo& envelope) { return make<LegRedEnvPop>(envelope); }};

bool LegRedEnvPop::init() {
  if (!setUp({.board = ""})) return false;
  root_ = addLayout("LegRedEnvPop.json");
  phrasePanel_ = root_->get("panel_kouling");
  luckPanel_ = root_->get("panel_shouqi");
  shares_ = root_->get("left_panel");
  // Both panels have a button named "btn_lingqu", so each is looked up in its own panel and not
  // from the root.
  luckPanel_->get<Button>("btn_lingqu")->load("lingqu001_1t.png", "lingqu001_1t.png", "lingqu001_1t.png");
  phrasePanel_->get<Button>("btn_lingqu")->load("lre_lq1.png", "lre_lq2.png", "lre_lq1.png");
  for (Widget* panel : {phrasePanel_, luckPanel_})
    panel->get("btn_lingqu")->onTap(this, &LegRedEnvPop::lingquBtnCallback);
  phrasePanel_->get("btn_copy")->onTap(this, &LegRedEnvPop::copyBtnCallback);
  root_->get("btn_close")->onTap(static_cast<Pop*>(this), &Pop::close);
  auto* box = phrasePanel_->addNode(make<EditBox>(Size{390, 40}, "lre_bg2.png"), kBoxX, 87, -1);
  box->setName("phrase");
  box->setFont(24, colors::white);
  box->setTouchPriority(buttonPriority() - 1);
  box->setDelegate(this);
  rest_ = shares_->addNode(make<LabelCoin>("0", 18.0f, Currency::Diamond), 298, 25);
  rest_->setColor(colors::yellow);
  setInputFieldText("");
  return true;
}

void LegRedEnvPop::updatePageInfo() {
  // Without a positive id nothing is touched, and the parts stay as they were.
  if (envelope_->getNewId() <= 0) return;
  // Hidden first because this also runs after a claim, when the panel of the unclaimed envelope is
  // still on view.
  for (Widget* part : {phrasePanel_, luckPanel_, shares_, root_->get("lab_get")}) part->setVisible(false);
  auto* takers = root_->get<ListView>("listView");
  // Without this, a second call would append the same takers again below the old rows.
  takers->removeAll();
  takers->setVisible(envelope_->getAwardStatus() == kTaken);  // the list may be in front of the envelope's buttons
  root_->get<TextView>("lab_title")
      ->setText(
          texts::activity(hasPhrase() ? "lre_info_title1" : "lre_info_title2", oneLine(envelope_->getTeamName())));
  // With a status other than these two, the pop shows just the title and its fixed parts.
  if (envelope_->getAwardStatus() == kOpen) showEnvelope(hasPhrase() ? *phrasePanel_ : *luckPanel_);
  if (envelope_->getAwardStatus() == kTaken) upadateListView();
}

void LegRedEnvPop::showEnvelope(Widget& panel) {
  const int all = envelope_->getMaxCount();
  panel.setVisible(true);
  shares_->setVisible(true);
  if (hasPhrase()) panel.get<TextView>("lab_title")->setText(phrase());
  panel.get<ImageView>("img_icon")->load(AuditUtil::getInstance()->getClubIcon(envelope_->getTeamIcon()));
  putName(*panel.get<TextView>("lab_name"), envelope_->getTeamName());
  // The left number is what remains: a maximum of 10 and an award count of 3 give "7/10".
  shares_->get<TextView>("lab2")->setText(formatted("%d/%d", all - envelope_->getAwardCount(), all));
  rest_->setText(std::to_string(envelope_->getRemainDiamond()));
}

void LegRedEnvPop::upadateListView() {
  const int gained = envelope_->getGainDiamond();
  auto* line = root_->get<TextView>("lab_get");
  line->setVisible(true);
  // The text with the amount is chosen if either number shows that something was handed out. The
  // other text needs an award count of zero and no gain for the player.
  line->setText(envelope_->getAwardCount() != 0 || gained > 0 ? texts::activity("redenvetip12", gained)
                                                              : texts::activity("redenvetip11"));
  for (auto [place, taker] : envelope_->awardDic) {
    Widget* row = root_->get<ListView>("listView")->append(loadLayout("LegRedEnvItem.json"));
    row->get<ImageView>("img_icon")->load(AuditUtil::getInstance()->getClubIcon(taker.getTeamIcon()));
    putName(*row->get<TextView>("lab_name"), taker.getTeamName());
    row->get<TextView>("lab_year")->setText(taker.getGainDate());
    row->get<TextView>("lab_hour")->setText(taker.getGainTime());
    row->get("img_luck")->setVisible(taker.getLuckStatus() == 1);
    row->addNode(make<LabelCoin>(std::to_string(taker.getAwardDiamond()), 24.0f, Currency::Diamond, false), 450, 64)
        ->setColor(colors::white);
  }
}

// ---- the phrase

void LegRedEnvPop::editBoxBegan(EditBox* box) {
  // While the player types, the box stands far outside the window and lab_input shows the text
  // instead, kept up to date by editBoxChanged. editBoxReturned moves the box back to kBoxX, where
  // it can be tapped again.
  box->setX(-2000);
  // The box gets the stored phrase, so the player goes on from what he entered before.
  box->setText(typed_);
}

void LegRedEnvPop::editBoxReturned(EditBox* box) {
  // The text must be read before the box gets another one in the next line.
  setInputFieldText(box->text());
  box->setText("");
  box->setX(kBoxX);
}

void LegRedEnvPop::setInputFieldText(const std::string& text) {
  constexpr size_t kMostSigns = 15;
  typed_ = Util::getStrByLength(text, kMostSigns);
  // The hint goes to the label alone. typed_ stays empty, and by that lingquBtnCallback knows that
  // a phrase is still missing.
  phrasePanel_->get<TextView>("lab_input")->setText(typed_.empty() ? texts::activity("lre_enter_tip") : typed_);
}

// Copies the phrase without the words around it.
void LegRedEnvPop::copyBtnCallback() {
  // The result is stored as if the player had typed it, so he can claim at once without opening
  // the box.
  typed_ = Util::replace(phrase(), texts::activity("lre_kouling"), "");
  phrasePanel_->get<TextView>("lab_input")->setText(typed_);
  CommonTip::show(texts::activity("lre_copy_succeed"));
}

void LegRedEnvPop::lingquBtnCallback() {
  // Stops a claim without a phrase before a request is made. Whether the phrase is the right one
  // isn't decided here. An envelope without a phrase skips this test.
  if (hasPhrase() && (typed_.empty() || typed_ == texts::activity("lre_enter_tip")))
    return void(CommonTip::show(texts::activity("lre_enter_tip1")));
  model_.ask(this, &LegRedEnvPop::lingquCb, &LegRedEnvModel::lingquRedEnvInfo, envelope_->getType(),
             envelope_->getNewId(), phrasePanel_->get<TextView>("lab_input")->text());
}

void LegRedEnvPop::lingquCb(LegRedEnvModel& model) {
  // The new details must be in place before updatePageInfo, which reads the status from them and
  // so changes from the panel to the list of takers.
  envelope_ = model.detailVo;
  updatePageInfo();
  CommonTip::show(texts::activity("lingqu"));
}

}  // namespace
