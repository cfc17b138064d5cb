/*
 * Shows the clan's daily sign-in and sends the player's choices. requestEnter() asks for the
 * state, and the replies to entering, signing in and claiming a chest all end in showState(),
 * which redraws the screen from the model. The upper half belongs to SignAwards, which reports a
 * claim through onClaim and leaves the sending to this class. The lower half shows either the
 * boxes of the sign-in kinds or, once the player has signed in, the log.
 */
#include "Scenes/Clans/ClanDaily/ClanSignLayer.h"

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanDaily/SignAwards.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"

bool ClanSignLayer::init() {
  setUp("zdqd", "clan_new_top_img1.png");
  body_ = addLayout("ClanSign.json", {width() / 2, header().foot() - 5}, {0.5f, 1});
  awards_ = add(make<SignAwards>(*body_));
  awards_->onClaim = {this, &ClanSignLayer::requestClanSignCount};
  // The number in the box's name comes from the size of kinds_ before the push, so Stamina gets
  // sign_type1 and Diamond sign_type3. showState() pairs these boxes with signInfoDic by place, so
  // a new order here would put the wrong currency beside a price.
  for (const Currency currency : {Currency::Stamina, Currency::Coin, Currency::Diamond}) {
    Widget* box = body_->get(formatted("sign_type%d", kinds_.size() + 1));
    kinds_.push_back({box, box->addNode(make<LabelCoin>("", 18.0f, currency), 80, 21, 1)});
    box->get("btn")->onTap(this, &ClanSignLayer::requestClanSign);
    box->setVisible(false);
  }
  logPanel_ = body_->get("sign_msg");
  signedCount_ = logPanel_->get<TextView>("lab_num");
  signedCount_->setName("signed count");  // the awards have another "lab_num"
  logPanel_->get("btn_call")->onTap(this, &ClanSignLayer::requestCall);
  ticker_ = putInPlaceOf(*logPanel_->get("listView"), make<Ticker>(Size{600, 200}, TickerKind{.lines = 5},
                                                                   Ticker::Fill(this, &ClanSignLayer::fillLogLine)));
  showSingPanel(false);
  addClanRuleButton();
  return true;
}

void ClanSignLayer::requestEnter() { request_.ask(this, &ClanSignLayer::enterCb, &ClanModel::clanSignInfo); }

void ClanSignLayer::enterCb(ClanModel& model) { showState(model); }

void ClanSignLayer::showState(const ClanModel& model) {
  const bool isSigned = model.getSignStatus() == ClanSignInfoVo::kSigned;
  header().show(model);
  awards_->show(model.signAwardDic);
  showSingPanel(isSigned);
  // fillLogLine() reads log_ by index without a check, so the log is replaced before the ticker
  // gets its new count.
  log_ = model.signLogArr;
  ticker_->setCount(isSigned ? log_.size() : 0);
  logPanel_->get("btn_call")->setEnabled(model.getCallStatus() == 1);
  signedCount_->setText(formatted("%d/%d", model.getSignNum(), model.getTotleNum()));
  // The places serve as indices into kinds_, which holds three boxes. A dictionary of another size
  // is skipped, and the boxes then stay as they were.
  if (isSigned || model.signInfoDic.count() != std::ssize(kinds_)) return;
  for (auto [place, kind] : model.signInfoDic) showKind(kinds_[static_cast<size_t>(place)], kind);
}

// Hides the kinds after a sign-in but doesn't bring them back otherwise; showKind() does that when
// there is data for a box.
void ClanSignLayer::showSingPanel(bool isSigned) {
  logPanel_->setVisible(isSigned);
  body_->get<ImageView>("sign_type_title")->load(isSigned ? "clan_sign_log.png" : "clan_sign_type.png");
  body_->get("sign_type1_di")->setVisible(!isSigned);
  if (isSigned)
    for (const KindBox& kind : kinds_) kind.box->setVisible(false);
}

void ClanSignLayer::showKind(const KindBox& shown, const ClanSignInfoVo& kind) {
  Widget *box = shown.box, *button = box->get("btn");
  box->setVisible(true);
  box->get<TextView>("lab_socre")->setText(texts::clanNew("clan_sign_score", kind.getExp()));
  box->get<TextView>("lab_prop")->setText(texts::clanNew("clan_sign_prop", kind.getCorpsNum()));
  shown.cost->setText(std::to_string(kind.getPropNum()));
  // Must follow setText(), as the label's width depends on the price. With the button at 80 and a
  // label 40 wide, x becomes 80 - 20 - 2 = 58.
  shown.cost->setX(button->position().x - shown.cost->width() / 2 - 2);
  button->setEnabled(kind.getSignStatus() == ClanSignInfoVo::kOpen);
  // The tag carries the type to requestClanSign(), which sends it.
  button->setTag(kind.getType());
}

void ClanSignLayer::fillLogLine(Widget& line, size_t index) {
  const ClanSignMsgVo& entry = *log_[index];
  const std::pair<std::string, Color> pieces[] = {
      {texts::clanNew("clan_sign_msg1", Util::getStrBySid(entry.getTeamName(), entry.getChannel(), entry.getSid())),
       colors::white},
      {texts::clanNew(formatted("clan_sign_msg2_%d", entry.getSignType())), colors::green},
      {texts::clanNew("clan_sign_msg3", entry.getAdd()), colors::white}};
  // The left edge of the next piece. Pieces 100 and 80 wide put the three labels at 22, 122 and
  // 202.
  float x = 22;
  for (const auto& [words, color] : pieces) {
    auto* label = line.add(make<TextView>(words, 20.0f, color), x, 20);
    label->setAnchor(0, 0.5f);
    x += label->width();
  }
}

void ClanSignLayer::requestClanSign(Widget* button) {
  request_.send(this, &ClanSignLayer::clanSignCb, &ClanModel::clanSignLingQuAward, button->tag());
}

// A shortage of stamina or money ends in its own popup, without a redraw or the success tip.
void ClanSignLayer::clanSignCb(ClanModel& model) {
  if (model.getCode() == code::kNoStamina) return void(OutOfResPop::show(model));
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Clan)) return;
  showState(model);
  CommonTip::show(texts::clanNew("clan_sign_tip3"));
}

void ClanSignLayer::requestClanSignCount(const ClanSignAwardVo& award) {
  // The goods are noted now, because the reply redraws the awards before it shows what was gained.
  // If ask() returns false, the goods of the earlier claim stay in place.
  if (request_.ask(this, &ClanSignLayer::clanSignCountCb, &ClanModel::clanSignLingQuCountAward, award.getId()))
    claimed_ = award.awardDic;
}

void ClanSignLayer::clanSignCountCb(ClanModel& model) {
  showState(model);
  gainGoods(claimed_);
  CommonTip::show(texts::clanNew("clan_sign_tip2"));
}

void ClanSignLayer::requestCall() { request_.ask(this, &ClanSignLayer::callCb, &ClanModel::clanSignCall); }

void ClanSignLayer::callCb() {
  // Switched off here without a new request; the next showState() sets the button from the call
  // status again.
  logPanel_->get("btn_call")->setEnabled(false);
  CommonTip::show(texts::clanNew("clan_sign_tip6"));
}
