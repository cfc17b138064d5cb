#pragma once
#include <string>
#include <vector>

#include "engine/ui/scroll.h"

// The balls with the drawn numbers, eight in a row of the layout's list. New ones stay hidden until they are revealed.
class BingoBalls : public Object {
 public:
  explicit BingoBalls(ListView& list) : list_(list) {}
  void show(std::vector<std::string> numbers, size_t revealed);
  void showAll() { show(numbers_, numbers_.size()); }
  bool revealNext();  // returns false if that was the last one
  size_t count() const { return numbers_.size(); }
  bool needsScrolling() const { return list_.count() > 3; }

 private:
  void showBall(size_t index);

  ListView& list_;
  std::vector<std::string> numbers_;
  size_t revealed_ = 0;
};
