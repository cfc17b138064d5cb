#pragma once
#include <bitset>
#include <map>
#include <string>

// The lines of the formation, by the server's codes.
enum class TalkGroup { None = 0, Forwards = 1, Midfield = 2, Defence = 4 };

// The type of a talk with one player: one of these for an ordinary talk; 100, 200, 300 or 400 for a special one.
inline constexpr int kSecondTalkLine = 2, kThirdTalkLine = 3;
inline bool isSpecialTalk(int type) { return type >= 100; }
inline bool isPlayerCondition(int condition) { return condition >= 1 && condition <= 6; }

// Chooses what the manager says to one player, so that lines repeat as late as possible.
class TalkLines {
 public:
  // Returns the text key of a random line that was not drawn yet. When all were drawn, it is the first line.
  std::string draw(int type, int disposition);
  void refill() { drawn_.clear(); }

 private:
  int drawIndex(int pool, int size);
  std::map<int, std::bitset<8>> drawn_;
};

// Returns the text key of the player's reply. "before" and "after" are the numbers of his condition.
std::string talkReplyKey(int type, int disposition, int before, int after);
// Return keys of "stadium.xml" for the result of a talk with several players. "manner" is 1 to 3.
std::string groupTalkKey(TalkGroup group, int manner);
std::string squadTalkKey(int manner);
