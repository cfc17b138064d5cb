/*
 * Shows amounts beside the picture of their currency. CoinLabel does the arrangement, and its
 * setText() repeats it for the new width; the derived labels choose font, picture and scale. For
 * balances, followBalance() adds a BalanceWriter as a child, which rewrites the label's text on
 * each "teaminfo" event. CommonZonghe stands apart and shows three numbers on a board.
 */
#include "Scenes/Common/Labels/CoinLabels.h"

#include <algorithm>

#include "Util/Team/UserData.h"
#include "engine/base/log.h"
#include "engine/scene/taps.h"

namespace {

// The picture beside digits: only the first nine currencies have one.
std::string stripIcon(Currency currency) {
  return currency == Currency::Chip  ? "coachTicket.png"
         : currency < Currency::Chip ? currencyIcon(currency).picture
                                     : "";
}

// A child of a label that keeps its text up to date.
class BalanceWriter : public Node {
 public:
  // The label must be a TextTarget, otherwise the cast throws std::bad_cast.
  BalanceWriter(Node& label, Currency currency, const std::string& text)
      : label_(dynamic_cast<TextTarget&>(label)), currency_(currency), text_(text) {
    write();
  }
  void onEnter() override {
    Node::onEnter();
    observe("teaminfo", &BalanceWriter::write);
    // The balance may have changed while the label was off stage.
    write();
  }

 private:
  // A currency without a balance in teamInfo is shown as 0; followBalance() logs a warning for it.
  void write() { label_.setText(formatted(text_, heldOf(currency_, user().teamInfo).value_or(0))); }
  TextTarget& label_;
  Currency currency_;
  std::string text_;
};

}  // namespace

CoinLabel::CoinLabel(Ref<Node> label, const std::string& picture, float scale, float gap, bool leftAligned, float least)
    : label_(add(label)), icon_(add(make<Sprite>(picture))), gap_(gap), least_(least), leftAligned_(leftAligned) {
  for (Node* part : std::initializer_list<Node*>{label_, icon_}) part->setAnchor(leftAligned_ ? 0 : 1, 0.5f);
  setAnchor(leftAligned_ ? 0 : 1, 0);
  // Must come before layOut(), which multiplies the picture's width by this scale.
  icon_->setScale(scale);
  layOut();
}

void CoinLabel::setText(const std::string& text) {
  dynamic_cast<TextTarget&>(*label_).setText(text);
  layOut();
}
const std::string& CoinLabel::text() const { return dynamic_cast<TextTarget&>(*label_).text(); }

// Both alignments give the same row, only measured from different ends of the parts. With a text
// of 40, a scaled picture of 25 and a gap of 5, the width is 70: the picture's left end is at 45,
// or its right end at 70.
void CoinLabel::layOut() {
  const float icon = icon_->width() * icon_->scaleX();
  setSize(label_->width() + icon + gap_, std::max(least_, icon_->height()));
  label_->setX(leftAligned_ ? 0 : label_->width());
  icon_->setX(leftAligned_ ? label_->width() + gap_ : width());
}

LabelCoin::LabelCoin(const std::string& text, float fontSize, Currency currency, bool leftAligned)
    : CoinLabel(make<Label>(text, fontSize, Color{21, 181, 36}), currencyIcon(currency).picture,
                currencyIcon(currency).scale, 5, leftAligned, fontSize) {
  taps::markPrice(*this, currency == Currency::Diamond);
}

BalanceLabel::BalanceLabel(const std::string& text, float fontSize, Currency currency, bool leftAligned)
    : LabelCoin("", fontSize, currency, leftAligned) {
  followBalance(*this, currency, text);
}

void followBalance(Node& label, Currency currency, const std::string& text) {
  // A balance is not a price. This takes back the mark that the LabelCoin constructor sets for
  // diamonds, so it has to run after it.
  taps::markPrice(label, false);
  if (!heldOf(currency, user().teamInfo))
    logWarnOnce(formatted("a label cannot show the balance of this currency: %s", currencyIcon(currency).picture));
  label.add(make<BalanceWriter>(label, currency, text));
}

LabelAtlasCoin::LabelAtlasCoin(const std::string& text, Currency currency, bool leftAligned)
    : CoinLabel(make<AtlasLabel>(text, "num005.png", 15.0f, 21.0f), stripIcon(currency), 0.8f, 2, leftAligned, 21) {
  taps::markPrice(*this, currency == Currency::Diamond);
}

void LabelAtlasCoin::setCurrency(Currency currency) {
  // Currencies outside this range keep the former picture, but the price mark below follows the
  // new currency in any case.
  if (currency >= Currency::Coin && currency <= Currency::Chip) icon()->load(stripIcon(currency));
  taps::markPrice(*this, currency == Currency::Diamond);
}

CommonZonghe::CommonZonghe() {
  auto* board = add(make<Sprite>("zonghebkg0.png"));
  setSize(board->size());
  // Centres of the three numbers on the board picture; another picture needs other places.
  constexpr float places[] = {55, 135, 216};
  for (int i = 0; i < 3; ++i) {
    labels_[i] = board->add(make<Label>("0", 18.0f), places[i], board->height() / 2);
    labels_[i]->setAnchor(0.5f, 0.5f);
  }
}

void CommonZonghe::updateZonghe(int front, int middle, int back) {
  const int values[] = {front, middle, back};
  for (int i = 0; i < 3; ++i) labels_[i]->setText(std::to_string(values[i]));
}
