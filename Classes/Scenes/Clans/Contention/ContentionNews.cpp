/*
 * Fills the running news line, the list of all news and the list of foes. The news list requests
 * its data when it enters, gives each message a row height by measuring its text, and keeps the
 * shown messages in news_ in the same order as the heights, because showRow finds a message by its
 * row index. A tap on a revenge button leads through a confirmation with the price to a request,
 * and its success marks the held message and redraws the rows.
 */
#include "Scenes/Clans/Contention/ContentionNews.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Contention/ContentionParts.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr float kFoesMiddle = 276, kFoesApart = 180, kFoeEmblem = 110;

Ref<RichTextView> newsContent(const SocietyMessageVo& news) {
  return RichStringParser::parseRichString(news.getContent(), {520, 100}, true, false);
}

// The height beyond the text leaves room for the time, and for a defeat also for the button: a
// text 50 high gives a row of 90 for news and 120 for a defeat. A result of 0 means that the type
// isn't listed.
float newsHeight(const SocietyMessageVo& news) {
  if (news.getType() == SocietyMessageVo::kNews) return newsContent(news)->height() + 40;
  if (news.getType() == SocietyMessageVo::kDefeat) return newsContent(news)->height() + 70;
  return 0;
}

}  // namespace

bool SocietyStadiumMessage::init() {
  add(make<ImageView>("so_stadium_panel7.png"), Vec{59, 0}, 1)->onTap(this, &SocietyStadiumMessage::tapped);
  strip_ = add(make<TickerStrip>(Size{640, 60}, StripKind{.repeatsLast = true}), Vec{-320, -35}, 2);
  strip_->setName("news line");
  auto* button = add(make<Button>("so_stadium_btn_1t.png", "so_stadium_btn_2t.png"), Vec{-259, 0}, 3);
  button->setName("news");
  button->onTap(this, &SocietyStadiumMessage::tapped);
  return true;
}

void SocietyStadiumMessage::updateMessage(const std::string& markUp) {
  // An empty text is not pushed, so the strip goes on with what it already has.
  if (!markUp.empty()) strip_->push(RichStringParser::parseRichString2(markUp, {}, true, true));
}

bool SocietyStadiumMessagePop::init() {
  setUp({.board = ""});
  root_ = addLayout("contentionNews.json");
  root_->get("title")->setY(root_->height() / 2 - 47);
  root_->get("close")->onTap(this, &SocietyStadiumMessagePop::close);
  list_ = root_->add(make<MixedRowList>(Size{552, 534}, MixedRowList::Fill(this, &SocietyStadiumMessagePop::showRow)),
                     -276, -251);
  list_->setName("news list");
  return true;
}

void SocietyStadiumMessagePop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &SocietyStadiumMessagePop::newsCb, &SocietyStadiumModel::news);
}

void SocietyStadiumMessagePop::newsCb(SocietyStadiumModel& model) {
  const AuditUtil& art = *AuditUtil::getInstance();
  // Under any other flags the picture from the layout stays.
  if (art.getAuditFlag() != 1 && art.getResFlag() == 1)
    root_->get<ImageView>("club")->load(
        formatted("so_club%d_%dt.png", user().teamInfo.getClub(), model.getClubStatus()));
  news_.clear();
  std::vector<float> heights;
  for (auto [id, news] : model.newsDic) {
    const float height = newsHeight(news);
    // A message without a row has to be left out of both lists; otherwise the row indexes would no
    // longer fit news_.
    if (height == 0) continue;
    news_.emplace_back(&news);
    heights.push_back(height);
  }
  list_->setRows(heights);
  list_->scrollToEnd();
}

void SocietyStadiumMessagePop::showRow(Widget& row, size_t index) {
  const Ref<SocietyMessageVo>& news = news_[index];
  row.add(make<TextView>(news->getUpdateTime(), 16.0f, Color{102, 155, 234}), 14, 12)->setAnchor(0, 0.5f);
  row.add(newsContent(*news), 14, row.height() - 5)->setAnchor(0, 1);
  row.add(make<ImageView>("so_guild_line.png"), 276, 1);
  if (news->getType() != SocietyMessageVo::kDefeat) return;
  auto* revenge = row.add(make<Button>("so_cmd_btn7_1t.png", "so_cmd_btn7_2t.png", "so_cmd_btn7_3t.png"), 505, 30);
  revenge->setName("revenge");
  // The tap callback gets only the widget, so the button itself carries its message.
  revenge->setUserObject(news);
  revenge->onTap(this, &SocietyStadiumMessagePop::enemyBtnCb);
  // A status other than 0 disables the button; revengeCb sets 1 for that reason.
  revenge->setEnabled(news->getMatchStatus() == 0);
}

void SocietyStadiumMessagePop::enemyBtnCb(Widget* button) {
  const auto& news = *as<SocietyMessageVo>(button->userObject());
  // The id is bound to the confirmation, so revenge needs neither the button nor its row.
  CsCommonPop::show({}, texts::stadium("revenge", news.getDiamond()),
                    {this, &SocietyStadiumMessagePop::revenge, news.getId()});
}

void SocietyStadiumMessagePop::revenge(int id) {
  // The id changes only when ask accepts the request. A refused tap on a second defeat therefore
  // can't make the callback mark the wrong message.
  if (request_.ask(this, &SocietyStadiumMessagePop::revengeCb, &SocietyStadiumModel::revenge, id)) revengedId_ = id;
}

void SocietyStadiumMessagePop::revengeCb() {
  for (const Ref<SocietyMessageVo>& news : news_)
    if (news->getId() == revengedId_) news->setMatchStatus(1);
  list_->refresh();
}

bool SocietyStadiumRevengePop::init() {
  setUp({.board = "so_enemy_pop.png", .closesOutside = true});
  board()->add(make<Sprite>("so_stadium_title5.png"), kFoesMiddle, 260);
  board()->add(make<TextView>(texts::stadium("revengeadd"), 22.0f, Color{255, 200, 0}), kFoesMiddle, 25);
  foes_ = board()->add(make<Node>());
  return true;
}

void SocietyStadiumRevengePop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &SocietyStadiumRevengePop::infoCb, &SocietyStadiumModel::revengeList);
}

void SocietyStadiumRevengePop::infoCb(SocietyStadiumModel& model) {
  // The list is requested on every entry, so the foes of an earlier response are removed first.
  foes_->removeAll();
  if (model.revengeDic.empty()) foes_->add(make<TextView>(texts::stadium("wu"), 22.0f), kFoesMiddle, 150);
  // Centres the emblems around the middle: three foes stand at 96, 276 and 456, a single one at
  // 276. With none, the loop adds nothing and only the text above is shown.
  float x = kFoesMiddle - kFoesApart * static_cast<float>(model.revengeDic.count() - 1) / 2;
  for (auto [index, foe] : model.revengeDic) {
    auto* emblem = foes_->add(make<Sprite>(societyEmblem(foe.getClub())), x, 160);
    scaleToWidth(*emblem, kFoeEmblem);
    keepClear(foes_->add(make<TextView>(societyName(foe.getClub(), foe.getChannel(), foe.getSid())), x,
                         160 - emblem->height() / 2 - 12));
    x += kFoesApart;
  }
}
