/*
 * Tells the player what is missing and leads to a remedy: recharging, the sponsors, or buying at
 * once. Both show() methods turn a code of 0 or less into a toast and return null. Otherwise they
 * store the code, which selects the texts and later decides what the buttons do. OutOfResPop sends
 * its purchase through purchase_, and onGoumaiCb() books the result or opens the next pop. The
 * affords functions compare the known balance with a price and open OutOfMoneyPop themselves.
 */
#include "Scenes/Common/Pops/ShortagePops.h"

#include "Base/Texts.h"
#include "Control/Hubs.h"
#include "Data/Club/UserVip.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Tabs.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Team/UserData.h"

namespace {

constexpr const char* kSponsors = "ActivityZanzhushangLayer";

// Null means that the code has no remedy here. OutOfMoneyPop::show() then displays the text it was
// given, without buttons.
const char* textKey(int code) {
  switch (code) {
    case code::kNoDiamonds:
      return "outofpop9";
    case code::kNoCoins:
      return "outofpop10";
    case code::kVipTooLow:
      return "outofpop14";
    case code::kRechargeFirst:
      return "outofpop16";
    default:
      return nullptr;
  }
}

// With a code of 0 or less, nothing is known to be missing: there was no response, it was incomplete, or the game
// itself has refused to send the order. This shows only a toast then, since a pop would block the page.
bool tellsNoAnswer(int code, const std::string& text) {
  if (code > 0) return false;
  CommonTip::show(text);
  return true;
}

void openSponsors(OutOfMoneyPop::From from) {
  if (from == OutOfMoneyPop::Daily)
    turnToPage(kSponsors);
  else
    openScreen(kSponsors);
}

}  // namespace

// Null is also returned when a toast was shown, so callers can't take it for "nothing happened".
// "text" is unused for the codes that textKey() knows, which is why the affords functions pass an
// empty one.
OutOfMoneyPop* OutOfMoneyPop::show(int code, const std::string& text, From from, const PopCallback& cancelled) {
  if (tellsNoAnswer(code, text)) return nullptr;
  auto* pop = Pop::show<OutOfMoneyPop>();
  if (!pop) return nullptr;
  pop->code_ = code;
  pop->from_ = from;
  pop->cancelled_ = cancelled;
  const Size board = pop->board()->size();
  if (const char* key = textKey(code)) {
    pop->addText(texts::popup(from == AnotherText ? "outofpop15" : key), 20, board.width / 2, board.height / 2 + 20);
    pop->addOkAndCancel({pop, &OutOfMoneyPop::okBtnCallback}, {pop, &OutOfMoneyPop::cancelBtnCallback});
  } else {
    pop->addText(text, 20, board.width / 2, board.height / 2, board.width - 60);
    pop->closeAfter(1);
  }
  return pop;
}

bool OutOfMoneyPop::showFailure(const BaseModel& model, From from) {
  // Just the two money codes open the pop. For all others, success included, CommonTip decides
  // what is shown and returned.
  if (model.getCode() != code::kNoDiamonds && model.getCode() != code::kNoCoins) return CommonTip::showFailure(model);
  show(model.getCode(), model.getMsg(), from);
  return true;
}

// Only compares and takes nothing. A balance equal to the price is enough: 50 diamonds pay for 50.
bool affordsDiamonds(long long price, OutOfMoneyPop::From from) {
  if (user().teamInfo.getDiamond() >= price) return true;
  OutOfMoneyPop::show(code::kNoDiamonds, "", from);
  return false;
}

bool affordsCoins(long long price, OutOfMoneyPop::From from) {
  if (user().teamInfo.getCoin() >= price) return true;
  OutOfMoneyPop::show(code::kNoCoins, "", from);
  return false;
}

// The plus sign makes the lambda a plain function pointer, a form that PopCallback takes directly.
void offerDrinks() {
  CsCommonPop::show(
      texts::cardinfo("tiliyinliaobuzu"), texts::cardinfo("tilipropbuy"), +[] { openScreen("StoreGoodsPanel"); });
}

// Missing coins come first, whatever screen asked. On the VIP screen a notification replaces
// opening that screen again.
void OutOfMoneyPop::okBtnCallback() {
  if (code_ == code::kNoCoins)
    openSponsors(from_);
  else if (from_ == VipScreen)
    notifications::post("rechargenotify", tab::kRecharge);
  else
    openScreen("VipLayer", code_ == code::kVipTooLow ? 0 : 1);
  close();
}

// The callback belongs to this button alone; neither "ok" nor the closing after a second runs it.
void OutOfMoneyPop::cancelBtnCallback() {
  cancelled_();
  close();
}

OutOfResPop* OutOfResPop::show(int code, int count, int price, int amount, int goodsId, const std::string& text) {
  if (tellsNoAnswer(code, text)) return nullptr;
  auto* pop = Pop::show<OutOfResPop>();
  if (!pop) return nullptr;
  pop->code_ = code;
  pop->amount_ = amount;
  pop->goodsId_ = goodsId;
  if (code == code::kNoStamina || code == code::kNoEnergy || code == code::kNoItems) {
    pop->setContent(count, price);
  } else {
    const Size board = pop->board()->size();
    pop->addText(text, 20, board.width / 2, board.height / 2, board.width - 60);
    pop->closeAfter(1);
  }
  return pop;
}

void OutOfResPop::setContent(int left, int price) {
  struct Words {
    const char *title, *left, *offer, *none;
  };
  static constexpr Words kWords[] = {{"outofpop6", "outofpop1", "outofpop2", "outofpop5"},
                                     {"outofpop7", "outofpop3", "outofpop4", "outofpop5"},
                                     {"outofpop11", nullptr, "outofpop12", "outofpop13"}};
  // Stamina (303) and energy (304) give the rows 0 and 1. Items (306) would give 3, as 305 stands
  // for coins, so they get row 2 explicitly. That row has no line for the purchases left, hence
  // its null.
  const Words& words = kWords[code_ == code::kNoItems ? 2 : code_ - code::kNoStamina];
  const Vec middle = board()->size().middle();
  // Whether to point to a higher VIP level once no purchase is left. For stamina and energy that
  // makes no sense at the highest level.
  const bool mayRise = code_ == code::kNoItems || user().teamInfo.getVip() < UserVip::getInstance()->getMaxVip();
  addText(texts::popup(words.title), 24, middle.x, board()->height() - 55);
  if (words.left) addText(texts::popup(words.left, left), 20, middle.x, middle.y + 30);
  if (left > 0)
    addText(texts::popup(words.offer, price, amount_), 20, middle.x, middle.y - 10);
  else if (mayRise)
    addText(texts::popup(words.none), 20, middle.x, middle.y - 10);

  const Tap ok{this, &OutOfResPop::okBtnCallback};
  // Nothing can be bought and no level is left to gain, so a single "ok" is enough. The other
  // cases pair "buy" or "ok" with "cancel", at 150 and 450 on a board 600 wide.
  if (left <= 0 && !mayRise) {
    addOk(ok);
    return;
  }
  if (left > 0)
    addButton("goumai002_1t.png", "goumai002_2t.png", middle.x / 2, 55, {this, &OutOfResPop::goumaiCallback})
        ->setName("buy");
  else
    addOk(ok, {middle.x / 2, 55});
  addCancel({this, &Pop::close}, {middle.x * 1.5f, 55});
}

// The level is compared again at the tap. At the highest one, "ok" only closes.
void OutOfResPop::okBtnCallback() {
  if (user().teamInfo.getVip() < UserVip::getInstance()->getMaxVip()) goToTab(tab::kRecharge);
  close();
}

// Buys one unit, which brings amount_. The pop stays open until onGoumaiCb() has the answer.
void OutOfResPop::goumaiCallback() {
  purchase_.send(this, &OutOfResPop::onGoumaiCb, &MallModel::buySomething, goodsId_, 1);
}

// Raises the local values without asking for them again: stamina of 20 with an amount of 50
// becomes 70. For items no count changes here; only the notifications go out.
void OutOfResPop::takeGoods() {
  TeamInfoVo& team = user().teamInfo;
  if (code_ == code::kNoStamina) team.setTili(team.getTili() + amount_);
  if (code_ == code::kNoEnergy) team.setJingli(team.getJingli() + amount_);
  notifications::post("teaminfo");
  notifications::post(code_ == code::kNoStamina  ? "CommonRefreshHuoLi"
                      : code_ == code::kNoEnergy ? "worldrankupdatejingli"
                                                 : "updatePropNum");
}

void OutOfResPop::onGoumaiCb(MallModel& model) {
  switch (model.getCode()) {
    case code::kSuccess:
      // Stored before takeGoods() notifies, so that listeners already find the new balance.
      storeDiamonds(model.diamonds);
      takeGoods();
      CommonTip::show(texts::popup("outofpop8"));
      break;
    case code::kNoDiamonds:
      OutOfMoneyPop::show(code::kNoDiamonds, model.getMsg());
      break;
    case code::kExplained:
    case code::kExplainedToo:
      CommonPop::show(model.getMsg());
      break;
    default:
      CommonTip::show(model.getMsg());
  }
  // Closes after every answer, also a failed one; the message has its own toast or pop by then.
  close();
}
