#pragma once
#include <bitset>
#include <map>
#include <string>

// The lines of the formation, by the codes that the server knows them by.
enum class TalkGroup { None = 0, Forwards = 1, Midfield = 2, Defence = 4 };

// A talk with one player has a type: that of an ordinary line, or 100, 200, 300, 400 for a special one.
inline constexpr int kSecondTalkLine = 2, kThirdTalkLine = 3;
inline bool isSpecialTalk(int type) { return type >= 100; }
inline bool isPlayerCondition(int condition) { return condition >= 1 && condition <= 6; }

// Hands out the manager's lines for one player so that they repeat as late as possible.
class TalkLines {
 public:
  // The text key of one that was not drawn yet; of the first once all were.
  std::string draw(int type, int disposition);
  void refill() { drawn_.clear(); }

 private:
  int drawIndex(int pool, int size);
  std::map<int, std::bitset<8>> drawn_;
};

// The text key of an answer of the player, whose condition went from one number to another.
std::string talkReplyKey(int type, int disposition, int before, int after);
// Keys of "stadium.xml": what came of a talk with several in one of the manners 1 to 3.
std::string groupTalkKey(TalkGroup group, int manner);
std::string squadTalkKey(int manner);
