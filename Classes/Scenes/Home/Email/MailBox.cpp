/*
 * Keeps the mails of all tabs in one list, from which of() picks those of one tab in the same
 * order. Whatever changes the list also reports a new count to TipUtil.
 */
#include "Scenes/Home/Email/MailBox.h"

#include <algorithm>

#include "Util/Tips/TipUtil.h"

namespace {

void countMails(long long count) { TipUtil::getInstance()->setMailCount(static_cast<int>(std::max(0LL, count))); }
// Subtracts with signed numbers: 2 counted and 3 removed give -1, which countMails() raises to 0,
// where an unsigned result would be huge.
void countOff(size_t gone) { countMails(TipUtil::getInstance()->getMailCount() - static_cast<long long>(gone)); }

}  // namespace

void MailBox::replace(const TextDictionary<EmailVo>& mails) {
  mails_.clear();
  for (auto [id, mail] : mails) mails_.emplace_back(&mail);
  countMails(std::ranges::count_if(mails_, [](const Ref<EmailVo>& mail) { return mail->getAnnex() > 0; }));
}

MailBox::Mails MailBox::of(int tab) const {
  Mails found;
  for (const Ref<EmailVo>& mail : mails_)
    if (mail->getType() == tab) found.push_back(mail);
  return found;
}

int MailBox::openingTab() const {
  for (const int tab : kTabs)
    if (!of(tab).empty()) return tab;
  // With no mails at all, the first tab serves, so callers get a valid tab.
  return kTabs[0];
}

void MailBox::remove(const std::string& id) {
  countOff(std::erase_if(mails_, [&](const Ref<EmailVo>& mail) { return mail->getId() == id; }));
}

void MailBox::removeIgnorable(int tab) {
  countOff(
      std::erase_if(mails_, [&](const Ref<EmailVo>& mail) { return mail->getType() == tab && mail->isIgnorable(); }));
}

void MailBox::removeClaimed(const std::vector<std::string>& ids) {
  std::erase_if(mails_, [&](const Ref<EmailVo>& mail) { return std::ranges::count(ids, mail->getId()) > 0; });
  countMails(std::ssize(mails_));
}
