/*
 * Shows the mail box and three forms of the mail pop. The tag given to the constructor fixes the
 * form, and a second call then fills in the content: setViewContent for plain text, setGetContent
 * for text with goods.
 */
#include "Scenes/Home/Email/EmailListLayer.h"
#include "Scenes/Home/Email/EmailPop.h"
#include "sample/world/screen.h"

namespace {

// One string made of several literals; the doubled line breaks leave an empty line between the
// paragraphs.
constexpr const char* kReleaseLetter =
    "各位教练：\n\n本次更新调整了联赛的赛程，每轮比赛的间隔缩短为十分钟。\n\n杯赛的奖励有所提高，进入八强即可获得钻石。"
    "\n\n"
    "球员训练所需的材料减少，已经消耗的部分会通过邮件返还。\n\n好友每天可以互相鼓舞十次。\n\n"
    "聊天中可以屏蔽和举报不当的发言。\n\n青训学院每天会有三名少年前来试训。\n\n感谢你一直以来的支持！";

Ref<EmailPop> mailWithText(EmailPop::Tag tag, const char* text) {
  const auto pop = make<EmailPop>(tag);
  pop->setViewContent(text);
  return pop;
}

Ref<EmailPop> claimedMail() {
  GoodsList goods;
  // Makes four goods, with 5 of each number in the list.
  for (const int item : {717, 742, 981, 982}) goods.push_back(make<GoodsVo>(3, item, 5));
  const auto pop = make<EmailPop>(EmailPop::kClaimed);
  pop->setGetContent("球队在杯赛中晋级，球迷送来了贺礼。", goods);
  return pop;
}

const Screen mailScreens[] = {
    {"mail box", +[] { return make<EmailListLayer>(); }},
    {"mail claimed", &claimedMail},
    {"mail question", +[] { return mailWithText(EmailPop::kQuestion, "要忽略这一页所有可以忽略的邮件吗？"); }},
    {"mail with a long text", +[] { return mailWithText(EmailPop::kLongText, kReleaseLetter); }}};

}  // namespace
