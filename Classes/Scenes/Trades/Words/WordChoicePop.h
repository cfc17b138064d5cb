#pragma once
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Base of the pops in which the player chooses words from a list with three words in a row.
class WordChoicePop : public Pop {
 protected:
  bool build(const char* title, const char* tip, bool showsTip);  // picture of the title, and text for an empty list
  Widget* addWord(int id);                                        // returns the word's cell, without a count
  Widget& layout() const { return *layout_; }

 private:
  Widget* layout_ = nullptr;
  ListView* list_ = nullptr;
  int count_ = 0;
};
