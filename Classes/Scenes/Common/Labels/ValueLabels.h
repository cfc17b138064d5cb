#pragma once
#include "engine/draw/label.h"

// A text followed by a value, each in its own colour.
class AddLabel : public Node {
 public:
  AddLabel(const std::string& text, const std::string& value, Color textColor = colors::white,
           Color valueColor = colors::white, float fontSize = 16);
  int updateLabelText(const std::string& text, const std::string& value);  // both return the new width
  int updateTextLabel(const std::string& text);
  int getLabelWidth() const;

 private:
  int layOut();
  Label *text_, *value_;
};

// The colours of a TipNumLabel.
struct TipColors {
  Color prefix = colors::white, number = colors::orange, suffix = colors::white;
};

// Three texts in a row, each in its own colour.
class TipNumLabel : public Node {
 public:
  enum class From { Middle = 0, Left = 1, Right = 2 };  // which part of the row is at the node's position
  TipNumLabel(const std::string& prefix, const std::string& number, const std::string& suffix,
              const TipColors& colors = {}, float fontSize = 18, From from = From::Middle);
  void setNumString(const std::string& number);

 private:
  void layOut();
  Label* labels_[3];
  From from_;
};

// Shows "3/5", in one colour if there is enough and in another if not.
class PropertyNumLabel : public Node {
 public:
  PropertyNumLabel(int value, int required, float fontSize = 20, Color enough = colors::green,
                   Color tooFew = colors::red);
  void updatePropertyNum(int value, int required);
  void setFontSize(float size) { label_->setFontSize(size); }

 private:
  Label* label_;
  Color enough_, tooFew_;
};

// A bar with a text. Style 1: value/second above the bar; 2: value/maximum on it; 3: second/maximum below it; 4: a text
// of "stadium.xml" beside it; others: no text.
class PowerProgressBar : public Node {
 public:
  PowerProgressBar(const std::string& fill, const std::string& background, int style);
  void updateBar(int value, int second, int maximum);      // a negative value leaves the bar unchanged
  void updateBar2(int value, double second, int maximum);  // for a "second" with decimals
  void resetBar() { bar_->setPercent(0); }
  void setLabelStr(const std::string& text);

 private:
  bool fill(int value, int maximum);
  ProgressBar* bar_;
  Label* label_ = nullptr;
  int style_;
};
