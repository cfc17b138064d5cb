/*
 * Shows the player's mails under the tabs of MailBox and sends the requests for what he does with
 * them. mails_ holds the loaded mails, and rows_ holds those of the current tab; showMails()
 * renews rows_ after a change, and the table draws from it. A button in a row leads through
 * onCellCallback() to request(), which notes mail and action in requested_. onMailCb() reads them
 * when the response comes and, on success, has the mail deleted, at once or by the button of a
 * pop-up. While isGetAll_ is set, deleteEmail() also starts the next claim.
 */
#include "Scenes/Home/Email/EmailListLayer.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "Base/Texts.h"
#include "Control/BaseLayer.h"
#include "Control/Doors.h"
#include "Scenes/Common/Events/ActivityPop.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Scenes/Home/Email/EmailListCell.h"
#include "Scenes/Home/Email/EmailPop.h"
#include "Scenes/Home/Friend/FriendChatPop.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/text.h"

namespace {

// The tag under which madeButtons() adds the mark to a tab's button and showMails() finds it
// again.
constexpr int kTabMark = 1;

const Door mailDoor{"EmailListLayer", [](int) { return make<EmailListLayer>(); }};

void replyTo(const EmailVo& mail) {
  FriendVo sender;
  sender.setTeamName(mail.getFromName());
  sender.setUid(mail.getFromId());
  FriendChatPop::show(sender);
}

}  // namespace

bool EmailListLayer::init() {
  setPlainTabs({{EmailVo::kMine, "wd", {}},
                {EmailVo::kFriends, "hy", {}},
                {EmailVo::kEvents, "sj", {}},
                {EmailVo::kSystem, "xt", {}}},
               EmailVo::kMine, "");
  page_ = add(make<BaseLayer>());
  const Size view{width(), LayoutHelp::getInstance()->getMidLayoutTop() - bottom() - 64};
  table_ = page_->add(make<TableView>(static_cast<TableSource*>(this), view), 10, bottom());
  table_->setName("mails");
  oneKeyBtn_ =
      addBarButton(*this, GmControl::createImageButton("btn_text_yjhl.png", {this, &EmailListLayer::oneKeyBtnCallback}),
                   "ignore all", 560);
  allGetBtn_ = addBarButton(*this, GmControl::createTextButton("qblq", {this, &EmailListLayer::allGetBtnCallback}),
                            "claim all", 320);
  schedule(&EmailListLayer::passTime);
  return true;
}

void EmailListLayer::onEnter() {
  PlainTabs::onEnter();
  observe(EmailListCell::kExpired, &EmailListLayer::updateEmailList);
  // fresh_ is below zero when its time has run out or when doubtMails() has set it to -1. An empty
  // box is asked for again at each entry.
  if (mails_.empty() || fresh_ < 0 || loadedState_.isOld()) requestGetEmailList();
}

void EmailListLayer::onExit() {
  // The timer of updateEmailList() ends here, so allowRefresh() has to be called by hand.
  // Otherwise mayRefresh_ could stay false, and expired mails would no longer load the list.
  unschedule(&EmailListLayer::allowRefresh);
  allowRefresh();
  PlainTabs::onExit();
}

// ---- the list

void EmailListLayer::madeButtons() {
  for (const int tab : MailBox::kTabs) tabButton(tab)->add(make<TipItem>(), Vec{140, 43}, 1, kTabMark);
}

void EmailListLayer::entered(int tab) {
  if (std::exchange(shownTab_, tab) == tab) return;
  // A series of claims belongs to the tab where it began: claimNext() searches rows_, which is
  // about to hold the mails of another tab.
  isGetAll_ = false;
  showMails(true);
  table_->reloadData();
}

void EmailListLayer::showMails(bool isByPlayer) {
  // Has to come before rows_ changes, since places() pairs rows_[i] with the cell that the table
  // now has at index i.
  const Places before = places();
  rows_ = mails_.of(currentTab());
  for (const int tab : MailBox::kTabs) tabButton(tab)->child<TipItem>(kTabMark)->setShown(!mails_.of(tab).empty());
  // Before the first response an empty list only means that nothing has come yet, so the note
  // about it waits for hasCome_.
  page_->showEmptyList(rows_.empty() && hasCome_);
  oneKeyBtn_->setEnabled(std::ranges::any_of(rows_, [](const Ref<EmailVo>& mail) { return mail->isIgnorable(); }));
  allGetBtn_->setEnabled(std::ranges::any_of(rows_, [](const Ref<EmailVo>& mail) { return mail->hasGoods(); }));
  table_->reloadInPlace();
  if (!isByPlayer) restMoved(before);
}

EmailListLayer::Places EmailListLayer::places() const {
  Places places;
  // The table has no cell for a row out of view, so such mails are left out.
  for (size_t i = 0; i < rows_.size(); ++i)
    if (const TableCell* row = table_->cellAtIndex(static_cast<int>(i)))
      places.emplace_back(rows_[i]->getId(), row->toWorld(Vec{}).y);
  return places;
}

// Called when a response has changed the list. If a mail is now where another one was, the next tap may be meant for
// the other one. So the buttons of a person's mail answer nobody for a moment.
void EmailListLayer::restMoved(const Places& before) {
  constexpr double kRestSeconds = 1.3;  // a tap in the first 0.3 seconds after a response doesn't reach the buttons
  // Rows are 136 high, so a mail counts as being in another's place when they are less than 68
  // apart. If the mail at 500 is deleted and the next one moves from 364 to 500, the distance is 0
  // and the ids differ, so it rests; at time_ 10 that lasts until 11.3. A mail that hasn't moved
  // is 136 away from its old neighbours and stays usable.
  const float half = cellSizeForTable(table_).height / 2;
  for (const auto& [id, y] : places())
    for (const auto& [other, otherY] : before)
      if (other != id && std::abs(otherY - y) < half) restUntil_[id] = time_ + kRestSeconds;
}

Ref<TableCell> EmailListLayer::tableCellAtIndex(TableView* table, int index) {
  // A row may be used again for another mail, so setConfigData() must replace what the former one
  // left. The cast is right because each new row is made here as an EmailListCell.
  Ref<TableCell> row = table->dequeue();
  if (!row) row = make<EmailListCell>(EmailListCell::Act{this, &EmailListLayer::onCellCallback});
  row->setName(formatted("mail %d", index + 1));
  static_cast<EmailListCell&>(*row).setConfigData(rows_[static_cast<size_t>(index)]);
  return row;
}

// Shows a friend's message in full, since its row has room only for the beginning.
void EmailListLayer::tableCellTouched(TableView*, TableCell* cell) {
  const EmailVo& mail = *rows_[static_cast<size_t>(cell->index())];
  if (mail.getAnnex() != EmailVo::kFriendMessage) return;
  const std::string head = texts::friends("sendMsgTitle", oneLine(mail.getTitle()));
  EmailPop::show(EmailPop::kLongText, {})
      ->setViewContent(head + "\n\n" + texts::friends("sendMsgDesc", mail.getDesc()));
}

void EmailListLayer::requestGetEmailList() {
  request_.ask(this, &EmailListLayer::onGetEmialListCb, &EmailModel::getEmailList);
}

void EmailListLayer::onGetEmialListCb(EmailModel& model) {
  constexpr int kFreshSeconds = 600;
  fresh_ = kFreshSeconds;
  loadedState_.note();
  hasCome_ = true;
  mails_.replace(model.emailDic);
  // If the current tab is empty, the page turns to the first tab with mails, or to the first of
  // all if there are none. If it is there already, showing the list is enough.
  if (!mails_.of(currentTab()).empty() || mails_.openingTab() == currentTab()) return showMails();
  // entered() calls showMails(true), which lets no buttons rest. This change comes from a
  // response, though, so the places are compared here.
  const Places before = places();
  jumpToTag(mails_.openingTab());
  restMoved(before);
}

// Called when a mail has expired. Many mails can expire together, so the list is loaded at most once in 30 seconds.
void EmailListLayer::updateEmailList() {
  constexpr float kRestSeconds = 30;
  // A notice that comes during the pause is dropped, not kept: mails that expire after 0, 5 and 31
  // seconds load the list at 0 and at 31.
  if (!std::exchange(mayRefresh_, false)) return;
  scheduleOnce(&EmailListLayer::allowRefresh, kRestSeconds);
  requestGetEmailList();
}

// ---- one mail

void EmailListLayer::onCellCallback(const EmailVo& mail, MailAction action) {
  // A mail without an entry gets 0 from the map, and time_ is never below that, so its buttons
  // answer.
  if (mail.isFromPerson() && time_ < restUntil_[mail.getId()]) return void(CommonTip::show("请重新确认"));
  if (action == MailAction::Reply) return replyTo(mail);
  if (action != MailAction::Replay) return void(request(mail, action));
  // The mail is deleted only by onReplayCb(). Its id is kept apart from requested_, which belongs
  // to request().
  if (startEmailPvpMatch(this, mail.getSpecial(), {this, &EmailListLayer::onReplayCb})) replayedId_ = mail.getId();
}

// Returns whether the request has gone out; claimNext() needs this to know if its series goes on.
bool EmailListLayer::request(const EmailVo& mail, MailAction action) {
  using enum MailAction;
  // Has to come before requested_ is set: onMailCb() would otherwise treat the awaited response as
  // one for the new mail and action.
  if (request_.waiting()) return false;
  const std::string& id = mail.getId();
  requested_ = {id, mail.getType(), action};
  const auto send = [&](auto operation, const auto&... arguments) {
    return request_.send(this, &EmailListLayer::onMailCb, operation, arguments...);
  };
  switch (action) {
    case Open:
    case OpenLong:
    case OpenWelcome:
      return send(&EmailModel::viewEmail, id);
    case Claim:
    case ClaimShared:
      return send(&EmailModel::getAnnex, id);
    case Ignore:
      return send(&EmailModel::ignoreEmail, id);
    case AcceptFriend:
      return send(&EmailModel::friendAgree, id);
    case RejectFriend:
      return send(&EmailModel::friendReject, id);
    case Shield:
      // This is the one action here that is sent with the sender's id instead of the mail's.
      return send(&EmailModel::friendShield, mail.getFromId());
    case AcceptClan:
      return send(&EmailModel::clanEmail, id, EmailModel::kAgree);
    case DeclineClan:
      return send(&EmailModel::clanEmail, id, EmailModel::kDecline);
    case Replay:
    case Reply:
      break;
  }
  return false;
}

// Shows the failure of a request, and returns whether there was one. A clan's request that the server has refused is
// deleted, since it is of no more use.
bool EmailListLayer::showFailure(const EmailModel& model) {
  const MailAction action = requested_.action;
  if (!(action == MailAction::Claim ? showGainFailure(model) : CommonTip::showFailure(model))) return false;
  // Has to come before deleteEmail() below, which would otherwise go on with the next claim.
  isGetAll_ = false;
  refused_.insert(requested_.id);
  doubtMails(model);
  const bool isForClan = action == MailAction::AcceptClan || action == MailAction::DeclineClan;
  if (isForClan && model.isRefused()) deleteEmail(requested_.id);
  return true;
}

// If a response was lost, the mail may no longer exist. So the list is loaded again when the page next enters the
// stage.
void EmailListLayer::doubtMails(const EmailModel& model) {
  if (model.getCode() < 1) fresh_ = -1;
}

void EmailListLayer::onMailCb(EmailModel& model) {
  using enum MailAction;
  if (showFailure(model)) return;
  // The mail stays in the list until the pop-up's button calls deleteEmail(). So the cases that
  // return a pop-up skip the deletion at the end, and a series of claims waits for the player's
  // tap.
  const auto pop = [this](EmailPop::Tag tag) {
    return EmailPop::show(tag, {this, &EmailListLayer::deleteEmail, requested_.id});
  };
  switch (requested_.action) {
    case Open:
      return pop(EmailPop::kOpened)->setGetContent(model.getDesc(), model.annexDic);
    case OpenLong:
      return pop(EmailPop::kLongText)->setViewContent(model.getDesc());
    case Claim:
    case ClaimShared:
      // Goods must be added once. For the other tabs setGetContent() does it in the pop-up; gifts
      // of friends get no pop-up, so gainGoods() is called here.
      if (requested_.tab != EmailVo::kFriends)
        return pop(requested_.action == Claim ? EmailPop::kClaimed : EmailPop::kClaimedShared)
            ->setGetContent(model.getDesc(), model.annexDic);
      gainGoods(model.annexDic);
      CommonTip::show(texts::activity("lingqu"));
      break;
    case OpenWelcome:
      ActivityPop::show(ActivityPop::kNewPlayerLetter);
      break;
    case AcceptFriend:
      CommonTip::show(texts::friends("agree"));
      break;
    case Shield:
      CommonTip::show(texts::friends("Shield_sucess"));
      break;
    case AcceptClan:
      CommonTip::show(texts::friends("clan_agree"));
      break;
    // Ignored mails, and requests that were rejected or declined, go without a message.
    default:
      break;
  }
  deleteEmail(requested_.id);
}

void EmailListLayer::deleteEmail(const std::string& id) {
  mails_.remove(id);
  // Renews rows_ before claimNext() searches it; the deleted mail would otherwise be found and
  // claimed again.
  showMails();
  if (isGetAll_) claimNext();
}

// ---- a whole tab

void EmailListLayer::oneKeyBtnCallback() {
  // The tab is fixed when the question is asked, so the answer concerns that tab even if another
  // one is shown by then.
  EmailPop::show(EmailPop::kQuestion, {this, &EmailListLayer::ignoreAll, currentTab()})
      ->setViewContent(texts::popup("ignoreemail"));
}

void EmailListLayer::ignoreAll(int tab) {
  if (request_.ask(this, &EmailListLayer::onIgnoreAllCb, &EmailModel::oneKeyIgnoreEmail, tab)) ignoredTab_ = tab;
}

void EmailListLayer::onIgnoreAllCb() {
  mails_.removeIgnorable(ignoredTab_);
  showMails();
}

void EmailListLayer::allGetBtnCallback() {
  CsCommonPop::show({}, texts::popup("getall"), {this, &EmailListLayer::claimAll, currentTab()});
}

// Only the gifts of friends can be claimed with one request. On the other tabs the mails are claimed one after the
// other.
void EmailListLayer::claimAll(int tab) {
  if (tab != currentTab()) return;  // the screen has turned to another tab since the question
  if (tab != EmailVo::kFriends) return claimNext();
  std::string ids;
  // Joins the ids with "-": the mails 12 and 15 give "12-15".
  for (const Ref<EmailVo>& mail : rows_) ids += (ids.empty() ? "" : "-") + mail->getId();
  request_.send(this, &EmailListLayer::onGetAllCb, &EmailModel::getAllEmail, ids);
}

// Claims the first mail with goods that hasn't been refused, and the refused ones only when no
// other is left. If A of A, B and C fails, the series stops; when the player starts it again, B
// and C come first, then refused_ is emptied and A gets another try.
void EmailListLayer::claimNext() {
  const auto isNext = [this](const Ref<EmailVo>& mail) {
    return mail->hasGoods() && !refused_.contains(mail->getId());
  };
  auto next = std::ranges::find_if(rows_, isNext);
  if (next == rows_.end()) {
    refused_.clear();
    next = std::ranges::find_if(rows_, isNext);
  }
  isGetAll_ = next != rows_.end() && request(**next, claimOf(**next));
  if (isGetAll_) table_->scrollToIndex(static_cast<int>(next - rows_.begin()));
}

void EmailListLayer::onGetAllCb(EmailModel& model) {
  if (showGainFailure(model)) return doubtMails(model);
  gainGoods(model.allAwardDic);
  PropertyPop::show(model.allAwardDic);
  // Only mails that the response names leave the box; the others stay and can be claimed later.
  mails_.removeClaimed(model.claimedIds);
  showMails();
}
