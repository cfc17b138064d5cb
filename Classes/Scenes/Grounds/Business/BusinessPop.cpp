#include "Scenes/Grounds/Business/BusinessPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"

bool BusinessPop::init() {
  if (!setUp({.board = "bp_pop.png"})) return false;
  const float middle = board()->width() / 2, top = board()->height();
  addEvent();
  Label* rival = addText(texts::match("shengli", rival_), 20, middle, top - 196, 388);
  rival->setAnchor(0.5f, 1);
  rival->setColor(colors::red);
  addText(texts::match("huosheng"), 20, 92, top - 272, 0);
  showGoods(*board(), goods_,
            {.first = {192, top - 272}, .width = 75, .step = 103, .tappable = false, .origin = "4-3"});
  addButton("signinclose.png", "signinclose.png", 450, top - 38, {this, &Pop::close})->setName("close");
  return true;
}

void BusinessPop::addEvent() {
  static constexpr const char* kEvents[] = {"xingzheng", "shangye", "shequ"};
  if (type_ < BusinessInfoVo::kAdministration || type_ > BusinessInfoVo::kCommunity) return;
  const char* event = kEvents[type_ - BusinessInfoVo::kAdministration];
  const float middle = board()->width() / 2, top = board()->height();
  board()->add(make<Sprite>(formatted("bp_pop_%s.png", event)), middle, top - 50);
  addText(texts::match(event), 20, middle, top - 85, 388, Align::Left)->setAnchor(0.5f, 1);

  const bool canPay = type_ != BusinessInfoVo::kAdministration;
  addChoice(kView, "bp_pop_view_%dt.png", middle - (canPay ? 122 : 65));
  addChoice(kChallenge, "bp_pop_tz%dt.png", middle + (canPay ? 20 : 90), "1jingli");
  if (canPay) addChoice(kPayThrough, "bp_pop_rx%dt.png", middle + 145, "4jingli");
}

void BusinessPop::addChoice(Choice choice, const char* picture, float x, const char* cost) {
  constexpr float kHeight = 85;
  auto* button = addButton(formatted(picture, 1), formatted(picture, 2), x, kHeight, {this, &BusinessPop::choose});
  button->setTag(choice);
  button->setName(formatted("choice %d", choice));
  if (*cost) addText(texts::match(cost), 18, x, kHeight - 38, 0);
}

void BusinessPop::choose(Control* button) {
  close();
  chosen_(button->tag());
}

namespace {

std::string boxText(const BusinessAwardVo& award) {
  static constexpr const char* kTexts[] = {"awardpop4", "awardpop1", "awardpop2"};
  const int status = award.getAwardStatus();
  return status < 0 || status > 2 ? "" : texts::activity(kTexts[status], award.getGridNum());
}

}  // namespace

BusinessAwardPop::BusinessAwardPop(const BusinessAwardVo& award)
    : AwardPop(award.propDic, boxText(award), award.getAwardStatus()), id_(award.getId()) {}

void BusinessAwardPop::take() {
  request_.send(this, &BusinessAwardPop::onLingquCb, &BusinessExtendModel::getAward, id_);
}

void BusinessAwardPop::onLingquCb(BusinessExtendModel& model) {
  taken(model, model.propDic, "BusinessGameLayerAward", make<Box<int>>(id_));
}
