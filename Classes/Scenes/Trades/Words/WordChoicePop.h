#pragma once
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Base of the pops that lay out words, three in a row, for the player to choose from.
class WordChoicePop : public Pop {
 protected:
  bool build(const char* title, const char* tip, bool showsTip);  // the title's picture, and the text in an empty list
  Widget* addWord(int id);                                        // its cell, without a count
  Widget& layout() const { return *layout_; }

 private:
  Widget* layout_ = nullptr;
  ListView* list_ = nullptr;
  int count_ = 0;
};
