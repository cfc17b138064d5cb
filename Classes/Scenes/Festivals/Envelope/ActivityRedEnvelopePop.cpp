// A red envelope from the chat. The player can take a share; then the pop lists all players who have taken one.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Model/Festivals/Envelope/ActivityRedEnvelopModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Festivals/Envelope/EnvelopeParts.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/PropertyUtil.h"

namespace {

// Opening and claiming are two requests whose answers both end in openEnvelopCb(). The gain status
// in the answer decides whether the claim button or the list of takers fills content_, and info_
// below is rebuilt to match.
class ActivityRedEnvelopePop : public Pop {
 public:
  explicit ActivityRedEnvelopePop(const RedEnvelopeWish& wish) : wish_(wish) {}
  bool init() override;
  void onEnter() override;
  void close() override;

 private:
  using Model = ActivityRedEnvelopModel;
  // Reduces the entry type to one of the two values used for requests: whatever isn't kFromPop is
  // sent as kFromChat.
  int requestType() const { return wish_.entryType == Model::kFromPop ? Model::kFromPop : Model::kFromChat; }

  void linquBtnEvent() {
    model_.ask(this, &ActivityRedEnvelopePop::lingquCb, &Model::lingquRedEnvelope, requestType(), wish_.chatId);
  }
  void openEnvelopCb(Model& model);
  void lingquCb(Model& model);

  void createLinequPanel(const Model& envelope);
  void createGainPanel(const Model& envelope);
  static void addSender(Widget& on, int icon);
  static void addTaker(ListView& list, const RedEnvelopeInfoVo& taker);
  void updateInfoPanel(const Model& envelope);

  // The pop's own copy, so that the later claim and close() don't depend on the caller's object.
  const RedEnvelopeWish wish_;
  Pending<Model> model_;
  ImageView* content_ = nullptr;
  Panel* info_ = nullptr;
  TextView* title_ = nullptr;
};

const Door envelopeDoor{"ActivityRedEnvelopePop",
                        [](const RedEnvelopeWish& wish) { return make<ActivityRedEnvelopePop>(wish); }};

bool ActivityRedEnvelopePop::init() {
  if (!setUp({.board = ""})) return false;
  auto* frame = addWidgets(*this)->add(make<ImageView>("red_env_bg4.png"), size().middle());
  content_ = frame->add(make<ImageView>("red_env_bg3.png"), 0, -23);
  // The panel is placed by its lower left corner, while the frame counts from its middle. An x of
  // -237, half of the width 474, therefore centres it.
  info_ = frame->add(make<Panel>(474, 52), -237, -230);
  title_ = frame->add(make<TextView>("", 24.0f), 0, 177);
  title_->setName("title");
  auto* close = frame->add(make<Button>("ac_pop_close.png", "ac_pop_close.png", "ac_pop_close.png"), 264, 221);
  close->setName("close");
  // The cast makes the target fit &Pop::close. The call is virtual, so a tap still runs the
  // close() of this class with its jump to the chat.
  close->onTap(static_cast<Pop*>(this), &Pop::close);
  return true;
}

// With any other entry type no request is sent, and the title and both panels stay empty.
void ActivityRedEnvelopePop::onEnter() {
  Pop::onEnter();
  if (wish_.entryType == Model::kFromPop || wish_.entryType == Model::kFromChat)
    model_.ask(this, &ActivityRedEnvelopePop::openEnvelopCb, &Model::openRedEnvelope, requestType(), wish_.chatId);
}

// The wish is read and the jump posted before Pop::close(), so nothing here touches the pop once
// it has closed.
void ActivityRedEnvelopePop::close() {
  if (wish_.jumpToChat) notifications::post("mainjumptoChat");
  Pop::close();
}

void ActivityRedEnvelopePop::openEnvelopCb(Model& model) {
  const std::string sender = oneLine(model.getSendTeamName());
  // After a claim the old panel with its button is still there and has to make room for the list.
  content_->removeAll();
  if (model.getGainStatus() == 0)
    createLinequPanel(model);
  else
    createGainPanel(model);
  // The types 2 and 3 set the sender's name into a sentence. With any other type the name stands
  // alone.
  title_->setText(model.getMinType() == 2   ? texts::activity("redenvetip8", sender)
                  : model.getMinType() == 3 ? texts::activity("redenvetip7", sender)
                                            : sender);
  updateInfoPanel(model);
}

// The response has no balance, so the diamonds are added here.
void ActivityRedEnvelopePop::lingquCb(Model& model) {
  // Done only for a claim and not in openEnvelopCb(): an envelope that was claimed earlier also
  // reports its gain when it is opened again, and the diamonds would be counted twice. A claim
  // that won nothing leaves the balance alone.
  if (model.getGainDiamond() > 0) PropertyUtil::updateProperty(goods::kItem, item::kDiamond, model.getGainDiamond());
  openEnvelopCb(model);
}

void ActivityRedEnvelopePop::createLinequPanel(const Model& envelope) {
  content_->add(make<ImageView>("red_env_pop_gxfc.png"), 0, 113);
  content_->add(make<ImageView>("red_env_cell_line.png"), 0, 72);
  addSender(*content_, envelope.getSendTeamIcon());
  // The name is put into a widget, since content_->removeAll() removes only widgets.
  addTitledName(*content_->add(make<Panel>()), envelope.getSendTeamName(), envelope.honourDic, {0, -42}, 0.5f);
  auto* claim = content_->add(make<Button>("lingqu001_1t.png", "lingqu001_2t.png", "lingqu001_1t.png"), 0, -110);
  claim->setName("claim");
  claim->onTap(this, &ActivityRedEnvelopePop::linquBtnEvent);
}

// The sender can also be one of the game's mascots.
void ActivityRedEnvelopePop::addSender(Widget& on, int icon) {
  // Indexed by icon - 1, and the order isn't that of the file names: icon 2 shows hv_pet5_1.png.
  // Sorting the list would change the senders' pictures.
  constexpr const char* kMascots[] = {"hv_pet1_1.png", "hv_pet5_1.png", "hv_pet4_1.png", "hv_pet2_1.png",
                                      "hv_pet3_1.png"};
  constexpr int kLastMascot = 9;
  constexpr float kMascotHeight = 77;
  // Numbers above 9 are club icons and 1 to 5 are mascots. For 6 to 9, and for 0 or less, no
  // picture is added.
  if (icon > kLastMascot) {
    on.add(make<ImageView>(AuditUtil::getInstance()->getClubIcon(icon, "")), 0, 18)->setScale(0.6f);
  } else if (icon >= 1 && icon <= 5) {
    auto* mascot = on.add(make<ImageView>(kMascots[icon - 1]), 0, 18);
    // Brings each mascot to a height of 77, so an image 154 high is scaled by 0.5. The check
    // avoids a division by zero when the image has no height.
    if (mascot->height() > 0) mascot->setScale(kMascotHeight / mascot->height());
  }
}

void ActivityRedEnvelopePop::createGainPanel(const Model& envelope) {
  // The list starts at its lower left corner, so half the size of content_ is taken off, and with
  // the same size it covers content_ exactly.
  auto* list = content_->add(make<ListView>(), -content_->width() / 2, -content_->height() / 2);
  list->setName("takers");
  list->setSize(content_->size());
  for (auto [place, taker] : envelope.awardDic) addTaker(*list, taker);
}

void ActivityRedEnvelopePop::addTaker(ListView& list, const RedEnvelopeInfoVo& taker) {
  auto* row = list.append(make<Panel>(472, 97));
  row->add(make<ImageView>(AuditUtil::getInstance()->getClubIcon(taker.getTeamIcon(), "")), 47, 49)->setScale(0.5f);
  addTitledName(*row, taker.getTeamName(), taker.honourDic, {103, 66}, 0);
  addText<TextView>(*row, taker.getGainDate(), {103, 30}, {.size = 16});
  addText<TextView>(*row, taker.getGainTime(), {220, 30}, {.size = 16, .color = {19, 243, 215}});
  auto* amount = row->addNode(make<LabelCoin>(std::to_string(taker.getGainDiamond()), 20.0f, Currency::Diamond), 0, 66);
  amount->setColor(colors::white);
  // The width is known only once the label exists, so the x of 0 above is provisional. The amount
  // ends at x 458: one that is 60 wide starts at 398.
  amount->setX(458 - amount->width());
  if (taker.getLuckStatus() == 1) row->add(make<ImageView>("img_yqw.png"), 413, 30)->setName("luckiest");
  row->add(make<ImageView>("red_env_cell_line.png"), 236, 2);
}

void ActivityRedEnvelopePop::updateInfoPanel(const Model& envelope) {
  const float x = info_->width() / 2, y = info_->height() / 2;
  const int left = envelope.getLeftGainCount(), all = envelope.getTotalCount(), gained = envelope.getGainDiamond();
  // Runs after opening and again after a claim, so the earlier line has to be cleared.
  info_->removeAll();
  if (envelope.getGainStatus() != 0) {
    // True only if every share is still left and this player has gained nothing. Otherwise the
    // text names the gain.
    const bool nobody = left == all && gained <= 0;
    info_->add(
        make<TextView>(nobody ? texts::activity("redenvetip11") : texts::activity("redenvetip12", gained), 18.0f), x,
        y);
    return;
  }
  info_->add(make<TextView>(texts::activity("redenvetip5"), 18.0f), x - 105, y);
  addText<TextView>(*info_, formatted("%d/%d", left, all), {x - 74, y}, {.size = 18, .color = colors::yellow});
  const auto* words = addText<TextView>(*info_, texts::activity("redenvetip6"), {x + 20, y}, {.size = 18});
  // The amount gets a panel of its own for the same reason as the name in createLinequPanel():
  // removeAll() on info_ must take it away too.
  auto* rest = info_->add(make<Panel>())
                   ->addNode(make<LabelCoin>(std::to_string(envelope.getLeftDiamond()), 18.0f, Currency::Diamond),
                             rightOf(*words), y);
  rest->setColor(colors::yellow);
}

}  // namespace
