#pragma once
#include "engine/draw/label.h"

// A text and a value beside it, in colours of their own.
class AddLabel : public Node {
 public:
  AddLabel(const std::string& text, const std::string& value, Color textColor = colors::white,
           Color valueColor = colors::white, float fontSize = 16);
  int updateLabelText(const std::string& text, const std::string& value);  // each answers the new width
  int updateTextLabel(const std::string& text);
  int getLabelWidth() const;

 private:
  int layOut();
  Label *text_, *value_;
};

struct TipColors {
  Color prefix = colors::white, number = colors::orange, suffix = colors::white;
};

// Three texts in a row, the middle one in a colour of its own.
class TipNumLabel : public Node {
 public:
  enum class From { Middle = 0, Left = 1, Right = 2 };  // where its place lies in the row
  TipNumLabel(const std::string& prefix, const std::string& number, const std::string& suffix,
              const TipColors& colors = {}, float fontSize = 18, From from = From::Middle);
  void setNumString(const std::string& number);

 private:
  void layOut();
  Label* labels_[3];
  From from_;
};

// "3/5" in one colour when there is enough, and in another when not.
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

// A bar with its numbers. Style 1: value/second above it, 2: value/maximum on it, 3: second/maximum below it, 4: a text
// of "stadium.xml" beside it; others: no text.
class PowerProgressBar : public Node {
 public:
  PowerProgressBar(const std::string& fill, const std::string& background, int style);
  void updateBar(int value, int second, int maximum);      // a value below 0 leaves the bar as it is
  void updateBar2(int value, double second, int maximum);  // the same with parts of a number
  void resetBar() { bar_->setPercent(0); }
  void setLabelStr(const std::string& text);

 private:
  bool fill(int value, int maximum);
  ProgressBar* bar_;
  Label* label_ = nullptr;
  int style_;
};
