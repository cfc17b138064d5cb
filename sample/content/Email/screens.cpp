/*
 * Names the mail list and several mail popups as screens. The popup's tag picks its kind, and its
 * content is set after it is made.
 */
#include "Scenes/Email/EmailListLayer.h"
#include "Scenes/Email/EmailPop.h"
#include "sample/world/screen.h"

namespace {

// Joins the text to itself the given number of times; nine copies make the long mail, and zero or
// less leaves it empty.
Ref<EmailPop> mailWithText(EmailPop::Tag tag, const char* text, int times) {
  std::string whole;
  while (times-- > 0) whole += text;
  const auto pop = make<EmailPop>(tag);
  pop->setViewContent(whole);
  return pop;
}

// Four goods share one type and a count of 5, and differ by id.
Ref<EmailPop> claimedMail() {
  constexpr int kItem = 3;
  GoodsList goods;
  for (const int item : {717, 742, 981, 982}) {
    goods.push_back(make<GoodsVo>());
    goods.back()->setGoodsType(kItem);
    goods.back()->setGoodsId(item);
    goods.back()->setGoodsNum(5);
  }
  const auto pop = make<EmailPop>(EmailPop::kClaimed);
  pop->setGetContent("球队闯入杯赛八强，球迷们送来了贺礼。", goods);
  return pop;
}

const Screen mailScreens[] = {
    {"mail box", +[] { return make<EmailListLayer>(); }},
    {"mail claimed", &claimedMail},
    {"mail question", +[] { return mailWithText(EmailPop::kQuestion, "要忽略这一页所有可以忽略的邮件吗？", 1); }},
    {"mail with a long text", +[] { return mailWithText(EmailPop::kLongText, "本次更新调整了联赛的赛程，杯赛的奖励也有所提高。\n\n", 9); }}};

}  // namespace
