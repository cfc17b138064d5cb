/*
 * Small nodes that show values through labels placed side by side or over a bar. Labels are placed
 * by their measured widths, so a text that changes the width of a row has to be followed by
 * layOut(), which the update methods do themselves. The bar takes its fill and its text from the
 * same call, and its style decides which numbers the text shows.
 */
#include "Scenes/Common/Labels/ValueLabels.h"

#include "Base/Texts.h"

AddLabel::AddLabel(const std::string& text, const std::string& value, Color textColor, Color valueColor, float fontSize)
    : text_(add(make<Label>(text, fontSize, textColor))), value_(add(make<Label>(value, fontSize, valueColor))) {
  for (Label* label : {text_, value_}) label->setAnchor(0, 0.5f);
  layOut();
}

int AddLabel::layOut() {
  // Both labels are anchored at their left edge, so the value starts exactly where the text ends.
  value_->setX(text_->width());
  return getLabelWidth();
}

int AddLabel::updateLabelText(const std::string& text, const std::string& value) {
  // The value goes first, because updateTextLabel() then measures both new texts and returns the
  // full width.
  value_->setText(value);
  return updateTextLabel(text);
}

int AddLabel::updateTextLabel(const std::string& text) {
  text_->setText(text);
  return layOut();
}

int AddLabel::getLabelWidth() const { return static_cast<int>(text_->width() + value_->width()); }

TipNumLabel::TipNumLabel(const std::string& prefix, const std::string& number, const std::string& suffix,
                         const TipColors& colors, float fontSize, From from)
    : labels_{add(make<Label>(prefix, fontSize, colors.prefix)), add(make<Label>(number, fontSize, colors.number)),
              add(make<Label>(suffix, fontSize, colors.suffix))},
      from_(from) {
  for (Label* label : labels_) label->setAnchor(from == From::Left ? 0 : from == From::Right ? 1 : 0.5f, 0.5f);
  layOut();
  setSize(labels_[0]->width() + labels_[1]->width() + labels_[2]->width(), labels_[0]->height());
}

void TipNumLabel::setNumString(const std::string& number) {
  labels_[1]->setText(number);
  layOut();
}

void TipNumLabel::layOut() {
  const float w1 = labels_[0]->width(), w2 = labels_[1]->width(), w3 = labels_[2]->width();
  // One line for each From, in the order of the enum; the anchors set in the constructor decide
  // which point of a label a place means. Widths 40, 20 and 60 give centres -40, -10 and 30 for
  // Middle, so the row reaches from -60 to 60. Left gives the left edges 0, 40 and 60, Right the
  // right edges -80, -60 and 0.
  const float places[][3] = {{-(w2 + w3) / 2, (w1 - w3) / 2, (w1 + w2) / 2}, {0, w1, w1 + w2}, {-(w3 + w2), -w3, 0}};
  for (int i = 0; i < 3; ++i) labels_[i]->setX(places[static_cast<int>(from_)][i]);
}

PropertyNumLabel::PropertyNumLabel(int value, int required, float fontSize, Color enough, Color tooFew)
    : label_(add(make<Label>(formatted("%d/%d", value, required), fontSize, enough))),
      enough_(enough),
      tooFew_(tooFew) {
  label_->setAnchor(0.5f, 0.5f);
  setSize(label_->size());
}

void PropertyNumLabel::updatePropertyNum(int value, int required) {
  label_->setText(formatted("%d/%d", value, required));
  label_->setColor(value < required ? tooFew_ : enough_);
}

PowerProgressBar::PowerProgressBar(const std::string& fill, const std::string& background, int style) : style_(style) {
  auto* back = add(make<Sprite>(background));
  bar_ = add(make<ProgressBar>(make<Sprite>(fill)));
  bar_->setAnchor(0.5f, 0.5f);
  bar_->setPercent(100);
  setSize(back->size());
  // For other styles label_ stays null, which the update methods check before they set a text.
  if (style < 1 || style > 4) return;
  const Vec places[] = {{0, 12}, {0, 0}, {0, -24}, {back->width() / 2 + 10, 0}};
  const std::string text = style == 4 ? texts::stadium("coachpowerbar1", 0, 0) : "0/0";
  label_ = add(make<Label>(text, style == 3 ? 20.0f : 14.0f), places[style - 1]);
  label_->setAnchor(style == 4 ? 0.0f : 0.5f, 0.5f);
}

bool PowerProgressBar::fill(int value, int maximum) {
  // A maximum below 1 would make the division useless, so the callers then leave both bar and text
  // as they are.
  if (maximum < 1) return false;
  // 3 of 4 gives 75 percent. A negative value skips only the bar: the result is still true, so the
  // text changes.
  if (value >= 0) bar_->setPercent(static_cast<float>(value) * 100 / static_cast<float>(maximum));
  return true;
}

void PowerProgressBar::updateBar(int value, int second, int maximum) {
  // fill() has to come first in the condition, so that a bar without a text moves too.
  if (!fill(value, maximum) || !label_) return;
  label_->setText(style_ == 1   ? formatted("%d/%d", value, second)
                  : style_ == 2 ? formatted("%d/%d", value, maximum)
                  : style_ == 3 ? formatted("%d/%d", second, maximum)
                                : texts::stadium("coachpowerbar1", value, second));
}

void PowerProgressBar::updateBar2(int value, double second, int maximum) {
  if (!fill(value, maximum) || !label_) return;
  label_->setText(style_ == 1   ? formatted("%d/%f", value, second)
                  : style_ == 4 ? texts::stadium("coachpowerbar2", value, second)
                                : formatted("%d/%d", value, maximum));
}

void PowerProgressBar::setLabelStr(const std::string& text) {
  if (label_) label_->setText(text);
}
