/*
 * Binds two accounts to each other, and lets the player switch to another account from a list. In
 * HWAccountBindPop, bindsShown_ decides the texts, the order of the two ids in the request and
 * whether closing the pop posts a notification. HWAccountListPop asks for the accounts on
 * entering, puts the player's own first and posts a different one when it is picked. The last pick
 * is kept in the settings to mark its row later.
 */
#include "Scenes/Start/Account/HWAccountPops.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Account/FormBox.h"
#include "Util/Phone/SystemUtil.h"
#include "engine/base/settings.h"

namespace {

constexpr const char* kLast = "lastHwuid";

}  // namespace

bool HWAccountBindPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("HWAccountPop.json");
  root->get<TextView>("accountId")->setText(accountId_);
  for (int line = 1; line <= 3; ++line) {
    auto* tip = root->get<TextView>(formatted("tip_%d", line));
    // The first digit is the direction, the second the line: "hwaccount11" to "hwaccount13" if
    // bindsShown_ is true, otherwise "hwaccount01" to "hwaccount03".
    tip->setText(texts::login(formatted("hwaccount%d%d", bindsShown_, line)));
    tip->setVisible(true);
  }
  other_ = addFormBox(*this, *root, bindsShown_ ? "hwaccountInput1" : "hwaccountInput0", 220);
  other_->setMaxLength(0);
  for (const char* name : {"img_close", "btn_left"}) root->get(name)->onTap(this, &HWAccountBindPop::leave);
  root->get("btn_copy")->onTap(this, &HWAccountBindPop::copy);
  root->get("btn_right")->onTap(this, &HWAccountBindPop::bind);
  return true;
}

void HWAccountBindPop::leave() {
  // Leaving without a binding still enters the game, unless bindsShown_ is set or the id has been
  // copied.
  if (!bindsShown_ && !skips_) notifications::post("enterGame");
  close();
}

void HWAccountBindPop::copy() {
  // From now on leave() posts nothing, and onBound() posts "hwBindSuccess" instead of "enterGame".
  skips_ = true;
  SystemUtil::getInstance()->copyText(accountId_);
  CommonTip::show(texts::activity("copysuccess"));
}

void HWAccountBindPop::bind() {
  const std::string typed = other_->code();
  // The direction decides the order of the ids. With A shown and B typed, the request gets A, B if
  // bindsShown_ is true, otherwise B, A.
  model_.ask(this, &HWAccountBindPop::onBound, &HwLoginModel::getHWAccInfoBinding, bindsShown_ ? accountId_ : typed,
             bindsShown_ ? typed : accountId_);
}

void HWAccountBindPop::onBound() {
  if (!bindsShown_) notifications::post(skips_ ? "hwBindSuccess" : "enterGame");
  close();
}

bool HWAccountListPop::init() {
  if (!setUp({.board = ""})) return false;
  Widget* root = addLayout("HWAccountListPop.json");
  root->get("img_close")->onTap(this, &Pop::close);
  list_ = root->get<ListView>("listView");
  return true;
}

void HWAccountListPop::onEnter() {
  Pop::onEnter();
  model_.ask(this, &HWAccountListPop::onList, &HwLoginModel::getHWAccInfoList, uid_);
}

void HWAccountListPop::onList(HwLoginModel& model) {
  list_->removeAll();
  // The player's own row is made here rather than taken from the answer. Its two equal uids make
  // addRow() use the text without a number, so the 0 passed is not shown; the others count from 1.
  auto own = make<HwAccVo>();
  own->setUid(uid_);
  own->setBindingUid(uid_);
  own->setSnsId(snsId_);
  addRow(own, 0);
  int number = 0;
  for (const Ref<HwAccVo>& account : model.accList) addRow(account, ++number);
}

void HWAccountListPop::addRow(const Ref<HwAccVo>& account, int number) {
  auto row = make<Panel>(500, 60);
  row->setUserObject(account);
  row->addNode(make<Sprite>("sp_line.png"), 250, 1);
  const auto write = [&](const std::string& text, float x, Color color) {
    row->addNode(make<Label>(text, 22, color), x, 30)->setAnchor(0, 0.5f);
  };
  const int last = settings::getInt(kLast), bound = account->getBindingUid();
  write(account->getUid() == bound ? texts::login("hwaccountText0") : texts::login("hwaccountText1", number), 25,
        colors::white);
  write(account->getSnsId(), 150, bound == last ? colors::yellow : colors::green);
  // For an account that is both the current and the last picked one, the text for the current one
  // wins, while its name is still yellow.
  if (bound == uid_ || bound == last)
    write(texts::login(bound == uid_ ? "hwaccountText2" : "hwaccountText3"), 400, colors::white);
  row->onTap(this, &HWAccountListPop::pick);
  list_->append(row);
}

void HWAccountListPop::pick(Widget* row) {
  // This reference keeps the account alive through the notification, even if a listener causes the
  // row to be removed.
  const Ref<HwAccVo> account(as<HwAccVo>(row->userObject()));
  // The pick is stored even if it is the current account; only the notification is left out then.
  settings::setInt(kLast, account->getBindingUid());
  settings::flush();
  if (account->getBindingUid() != uid_) notifications::post("getHWAccInfoToken", account);
  close();
}
