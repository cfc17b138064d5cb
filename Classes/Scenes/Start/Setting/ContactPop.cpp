/*
 * Lets the player write a question to the service or read the earlier ones, on two panels that the
 * tabs exchange. The widgets come from a layout file and are found by their tags. Both panels
 * share request_, so changing the tab gives up what the other one was waiting for. The text being
 * written lives in field_, is saved whenever the pop closes and is put back when it opens again.
 */
#include "Scenes/Start/Setting/ContactPop.h"

#include <algorithm>

#include "Base/Page.h"
#include "Base/Texts.h"
#include "Control/TickOnly.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Account/AccountLogoutPop.h"
#include "engine/base/single.h"
#include "engine/scene/taps.h"
#include "engine/ui/scroll.h"

namespace {

// These numbers must match the tags in the layout. The value 1 can serve as a tab, a list and a
// type of question because each is looked up in a different parent: the root, questions_ and
// submit_.
enum ContactTag {
  kWriteTab = 1,
  kReadTab = 2,
  kQuestionList = 1,
  kQuestionTypes = 5,
  kSend = 100,
  kQuestionField = 101,
  kSubmitPanel = 1001,
  kListPanel = 1002,
  kDeleteAccount = 10527
};

// The tabs stay usable while the list of questions is loading, so that the player can write a new one.
struct ContactTabs : Widget, WayOut {};

// Keeps the typed text after the pop has closed, because a single tap outside closes it.
struct Unsent : Object {
  std::string question;
  void purgeSelf() { question.clear(); }
};

Ref<Widget> createCell(const ContactVo& entry) {
  const auto text = make<TextView>(entry.getQuestion());
  text->setArea({465, 0});
  // The text's width is set first, since its wrapping decides this height. A text 80 high gives a
  // row of 120 and is centred at 45, which leaves the top for the type and the time. Short texts
  // still get a row of 100.
  const float height = std::max(100.0f, text->height() + 40);
  const auto row = make<Panel>(470.0f, height);
  row->add(make<ImageView>("contact_line.png"), 235, 0);
  row->add(make<TextView>(texts::setting(entry.getType() <= 0 ? "type_1" : "type_0")), 5, height - 20)
      ->setAnchor(0, 0.5f);
  row->add(text, 5, (height - 30) / 2)->setAnchor(0, 0.5f);
  row->add(make<TextView>(entry.getUpdateTime()), 465, height - 20)->setAnchor(1, 0.5f);
  return row;
}

}  // namespace

bool ContactPop::init() {
  setUp({.board = "", .closesOutside = true});
  Widget* root = addLayout("ContactPanel.json");
  root->setY(root->position().y + 30);
  submit_ = root->get(kSubmitPanel);
  questions_ = root->get(kListPanel);
  for (const int tab : {kWriteTab, kReadTab})
    tabs_.emplace_back(root->get<CheckBox>(tab))->onChange(this, &ContactPop::tabBtnCallback);
  for (int type = 1; type <= kQuestionTypes; ++type)
    types_.emplace_back(submit_->get<CheckBox>(type))->onChange(this, &ContactPop::typeBtnCallback);
  auto* tabs = root->addNode(make<ContactTabs>());
  for (CheckBox* tab : tabs_) tabs->add(Ref(tab));
  tickOnly(tabs_, kWriteTab);
  tickOnly(types_, type_);
  root->get(kDeleteAccount)->onTap(this, &ContactPop::logoutBtnCallback);
  submit_->get(kSend)->onTap(this, &ContactPop::sendBtnCallback);
  field_ = submit_->get<TextArea>(kQuestionField);
  field_->setText(single<Unsent>()->question);
  field_->onTap(this, &ContactPop::openKeyboard);
  // The box has no size and stays hidden: field_ shows the text, and this one only serves to bring
  // up the keyboard.
  input_ = submit_->addNode(make<EditBox>(Size{}, ""), field_->position().x, field_->position().y);
  input_->setVisible(false);
  input_->setDelegate(this);
  return true;
}

void ContactPop::close() {
  // Saved before the base class closes the pop. After a question has been sent the field is empty,
  // so the saved text is cleared as well.
  single<Unsent>()->question = field_->text();
  Pop::close();
}

void ContactPop::tabBtnCallback(Widget* box) {
  constexpr float kShown = 19, kAside = -600;
  tickOnly(tabs_, box->tag());
  const bool reads = box->tag() == kReadTab;
  // The panel not in use stays visible but is moved out of view to the left, so it keeps its
  // content.
  submit_->setX(reads ? kAside : kShown);
  questions_->setX(reads ? kShown : kAside);
  request_.drop();                          // the other tab's request
  const taps::CausedByTap byItself(false);  // the page's requests count as its own questions, not as orders of the tap
  if (reads) request_.ask(this, &ContactPop::onRequestQuestionCb, &ContactModel::getAllQuestion);
}

void ContactPop::typeBtnCallback(Widget* box) {
  // The tag, from 1 to 5, is also the type sent with the question.
  type_ = box->tag();
  tickOnly(types_, type_);
}

void ContactPop::openKeyboard() {
  // The hidden box takes over the current text first, so that editing goes on from what the field
  // shows. The event then stands in for a tap on the box.
  input_->setText(field_->text());
  input_->send(ControlEvent::TouchUpInside);
}

void ContactPop::sendBtnCallback() {
  if (field_->text().empty()) return void(CommonTip::show(texts::setting("input_none")));
  request_.ask(this, &ContactPop::onSendQuestionCb, &ContactModel::sendQuestion, type_, field_->text());
}

void ContactPop::onSendQuestionCb() {
  CommonTip::show(texts::setting("send_success"));
  // Cleared only when the request has succeeded, so a failed one leaves the text to be sent again.
  field_->setText("");
}

void ContactPop::onRequestQuestionCb(ContactModel& model) {
  auto* list = questions_->get<ListView>(kQuestionList);
  // The questions are loaded anew each time the tab is opened, and without this they would be
  // listed twice.
  list->removeAll();
  for (auto [place, entry] : model.questions) list->append(createCell(entry));
  list->scrollToEnd();
}

void ContactPop::logoutBtnCallback() {
  // Goes through this class's close(), so an unsent question is kept here too.
  close();
  Pop::show<AccountLogoutPop>();
}
