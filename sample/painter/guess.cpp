/*
 * Derives from a file name what a picture shows. guess sets the caption, family, size and look,
 * and symbolOf chooses a symbol. Both search the name for the words of constant tables, where case
 * counts, a word may sit inside a longer one, and the first matching row wins, so the order of
 * rows is part of the result. The name must be set before either is called.
 */
#include "sample/painter/guess.h"

#include <algorithm>
#include <utility>

#include "sample/painter/places/features.h"

namespace painter {
namespace {

// Words in file names, and their symbols. The first word of this list that a name contains decides.
constexpr std::pair<std::string_view, std::string_view> kSymbols[] = {
    {"diamond", "gem"},    {"zuan", "gem"},       {"gem", "gem"},        {"baoshi", "gem"},      {"coin", "coin"},
    {"jinbi", "coin"},     {"money", "coin"},     {"fund", "coin"},      {"tili", "drink"},      {"huifu", "drink"},
    {"vitality", "bolt"},  {"jingli", "bolt"},    {"speed", "bolt"},     {"debris", "piece"},    {"suipian", "piece"},
    {"puzzle", "piece"},   {"red_env", "packet"}, {"redbag", "packet"},  {"redEnv", "packet"},   {"rebate", "packet"},
    {"lottery", "wheel"},  {"dzp", "wheel"},      {"DZP", "wheel"},      {"flip", "wheel"},      {"scratch", "wheel"},
    {"bingo", "wheel"},    {"vip", "crown"},      {"guizu", "crown"},    {"legend", "crown"},    {"chuanqi", "crown"},
    {"fans", "horn"},      {"fensi", "horn"},     {"notice", "horn"},    {"laba", "horn"},       {"advertise", "sign"},
    {"ad_", "sign"},       {"zanzhu", "sign"},    {"mail", "mail"},      {"affiche", "mail"},    {"news", "mail"},
    {"chat", "chat"},      {"talk", "chat"},      {"msg", "chat"},       {"store", "shop"},      {"shop", "shop"},
    {"mall", "shop"},      {"goumai", "shop"},    {"sale", "shop"},      {"gift", "gift"},       {"libao", "gift"},
    {"award", "gift"},     {"lingqu", "gift"},    {"treasure", "chest"}, {"duobao", "chest"},    {"box", "chest"},
    {"chest", "chest"},    {"package", "bag"},    {"bag", "bag"},        {"prop", "bag"},        {"medal", "medal"},
    {"badge", "medal"},    {"achieve", "medal"},  {"cup", "cup"},        {"glory", "cup"},       {"champion", "cup"},
    {"hono", "cup"},       {"guanjun", "cup"},    {"rank", "rank"},      {"ladder", "rank"},     {"paihang", "rank"},
    {"clan", "shield"},    {"guild", "shield"},   {"corps", "shield"},   {"club", "shield"},     {"friend", "team"},
    {"member", "team"},    {"group", "team"},     {"team", "team"},      {"scout", "scout"},     {"recruit", "scout"},
    {"zhaomu", "scout"},   {"coach", "coach"},    {"mana", "coach"},     {"clerk", "coach"},     {"infirmary", "cross"},
    {"wound", "cross"},    {"yiliao", "cross"},   {"kangfu", "cross"},   {"treatment", "cross"}, {"train", "train"},
    {"texun", "train"},    {"peiyang", "train"},  {"skill", "target"},   {"trial", "target"},    {"Trial", "target"},
    {"target", "target"},  {"tactic", "board"},   {"lineup", "board"},   {"zhenxing", "board"},  {"stadium", "arena"},
    {"qiuchang", "arena"}, {"build", "house"},    {"house", "house"},    {"cheer", "cheer"},     {"laladui", "cheer"},
    {"whoop", "cheer"},    {"cloth", "shirt"},    {"wardrobe", "shirt"}, {"skin", "shirt"},      {"guide", "book"},
    {"story", "book"},     {"history", "book"},   {"study", "book"},     {"task", "list"},       {"list", "list"},
    {"record", "list"},    {"nation", "flag"},    {"country", "flag"},   {"career", "flag"},     {"flag", "flag"},
    {"world", "globe"},    {"society", "globe"},  {"shequ", "globe"},    {"setting", "gear"},    {"reform", "gear"},
    {"remo", "gear"},      {"gaizao", "gear"},    {"trans", "swap"},     {"exchange", "swap"},   {"duihuan", "swap"},
    {"jiaohuan", "swap"},  {"refresh", "turn"},   {"reset", "turn"},     {"quiz", "ask"},        {"answer", "ask"},
    {"help", "ask"},       {"guize", "ask"},      {"rule", "ask"},       {"find", "look"},       {"chakan", "look"},
    {"look", "look"},      {"lock", "lock"},      {"suo", "lock"},       {"time", "clock"},      {"clock", "clock"},
    {"sign", "tick"},      {"day", "tick"},       {"qiandao", "tick"},   {"peak", "fire"},       {"fierce", "fire"},
    {"fire", "fire"},      {"card", "cards"},     {"player", "cards"},   {"match", "ball"},      {"ball", "ball"},
    {"qiu", "ball"},       {"goal", "ball"},      {"ticket", "ticket"},  {"juan", "ticket"},     {"tree", "tree"},
    {"egg", "egg"},        {"map", "map"},        {"key", "key"},        {"dice", "dice"},       {"star", "star"},
    {"share", "share"},    {"plus", "plus"},      {"arrow", "arrow"},    {"equip", "boot"}};

// Button and word captions by name. "btn_reset_award.png" contains two of these words and gets the
// caption of "reset", whose row comes first. Moving a row can therefore change the captions of
// existing pictures.
constexpr std::pair<std::string_view, std::string_view> kCaptions[] = {
    {"chakan", "查看"},  {"lingqu", "领取"},   {"goumai", "购买"},  {"duihuan", "兑换"}, {"quding", "确定"},
    {"queding", "确定"}, {"quxiao", "取消"},   {"refresh", "刷新"}, {"shuaxin", "刷新"}, {"chongzhi", "充值"},
    {"baoming", "报名"}, {"tiaozhan", "挑战"}, {"fanhui", "返回"},  {"back", "返回"},    {"fangqi", "放弃"},
    {"hecheng", "合成"}, {"jinjie", "进阶"},   {"juexing", "觉醒"}, {"chushou", "出售"}, {"guwu", "鼓舞"},
    {"guize", "规则"},   {"rule", "规则"},     {"guanbi", "关闭"},  {"close", "关闭"},   {"saodang", "扫荡"},
    {"tiaoguo", "跳过"}, {"skip", "跳过"},     {"start", "开始"},   {"kaishi", "开始"},  {"enter", "进入"},
    {"buy", "购买"},     {"onekey", "一键"},   {"shengji", "升级"}, {"upgrade", "升级"}, {"use", "使用"},
    {"reset", "重置"},   {"send", "发送"},     {"share", "分享"},   {"invite", "邀请"},  {"join", "加入"},
    {"jiaru", "加入"},   {"save", "保存"},     {"baocun", "保存"},  {"goto", "前往"},    {"jump", "前往"},
    {"find", "查找"},    {"rank", "排行"},     {"award", "奖励"},   {"jiangli", "奖励"}, {"gift", "礼包"},
    {"record", "记录"},  {"history", "历史"},  {"speed", "加速"},   {"finish", "完成"},  {"success", "成功"},
    {"fail", "失败"},    {"win", "胜利"},      {"copy", "复制"},    {"select", "选择"},  {"choose", "选择"},
    {"xuanze", "选择"},  {"info", "详情"},     {"match", "比赛"},   {"train", "训练"},   {"store", "商店"},
    {"shop", "商店"},    {"ok_", "确定"},      {"sure", "确定"}};

// One rule of guess: a name that contains word gets this family, size and look. The family must be
// spelled as in the table of painters, since an unknown one is painted as an item. The look may
// hold several words separated by spaces, as in "chevron left".
struct Form {
  std::string_view word, family;
  int width, height;
  std::string_view look;
};
// Special words must stay above the general ones they contain. "vip_progressBg.png" also matches
// "rogress", "_pro" and "Bg", but its first row makes it a bar with the look "track". Likewise
// "titlebg" must precede "itle", and "left" must precede "eft", or left arrows would become glows.
// Words such as "rogress" and "itle" omit their first letter so that they match it in either case.
constexpr Form kForms[] = {{"btn_text", "word", 110, 36, "white"},
                           {".jpg", "background", 640, 1386, ""},
                           {"progressBg", "bar", 300, 20, "track"},
                           {"rogress", "bar", 300, 20, ""},
                           {"_pro", "bar", 300, 20, ""},
                           {"line", "panel", 500, 2, "line"},
                           {"mask", "panel", 102, 102, "veil"},
                           {"title_b", "tab", 556, 56, "heading"},
                           {"titlebg", "tab", 556, 56, "heading"},
                           {"itle", "word", 240, 48, ""},
                           {"guize", "pop", 540, 1000, "rules"},
                           {"rule", "pop", 540, 1000, "rules"},
                           {"text", "word", 140, 36, "white"},
                           {"word", "word", 140, 36, "white"},
                           {"_zi", "word", 140, 36, "white"},
                           {"_num", "digits", 200, 30, ""},
                           {"pop", "pop", 540, 640, "plain"},
                           {"cell", "panel", 600, 120, "row"},
                           {"item_b", "panel", 600, 120, "row"},
                           {"bkg", "panel", 600, 200, ""},
                           {"_bg", "panel", 600, 200, ""},
                           {"Bg", "panel", 600, 200, ""},
                           {"panel", "panel", 600, 200, ""},
                           {"board", "panel", 600, 200, ""},
                           {"left", "mark", 56, 52, "chevron left"},
                           {"right", "mark", 56, 52, "chevron"},
                           {"arrow", "mark", 44, 44, "arrow"},
                           {"select", "panel", 110, 110, "frame"},
                           {"light", "glow", 200, 200, ""},
                           {"eft", "glow", 300, 300, "rays"},
                           {"_tag", "mark", 80, 26, "ribbon"},
                           {"head", "head", 102, 102, ""},
                           {"rank", "badge", 52, 52, "place"},
                           {"star", "mark", 34, 34, "star"},
                           {"add.", "mark", 44, 44, "plus"},
                           {"award", "item", 92, 92, ""},
                           {"gift", "item", 92, 92, ""},
                           {"bar", "bar", 300, 20, ""},
                           {"img", "panel", 200, 44, "well"}};

// Takes the table as a reference to an array, so that n is deduced and the loop knows its end. The
// result refers to a literal and stays valid.
template <size_t n>
std::string_view firstOf(const std::pair<std::string_view, std::string_view> (&table)[n], std::string_view name) {
  for (const auto& [word, meaning] : table)
    if (name.find(word) != std::string_view::npos) return meaning;
  // Callers test for this empty result: symbolOf goes on to its next choice, while guess leaves
  // the caption empty.
  return "";
}

// Recognises names with a state digit from 1 to 6 before "t.", as in "buy_2t.png": the last "t."
// is at 5 and the character at 4 is '2'. In "list.png" the character before it is 's', so the
// answer is no. The test t > 1 demands at least one character before the digit and also keeps the
// index valid.
bool isStateful(std::string_view name) {
  const size_t t = name.rfind("t.");
  return t != std::string_view::npos && t > 1 && name[t - 1] >= '1' && name[t - 1] <= '6';
}

// Returns whether the name contains a formation, whose lines have ten players together: "formation_4231_2t.png".
bool isFormation(std::string_view name) {
  // Without a digit, start is npos, the second search then gives npos as well, and the next line
  // returns before substr could throw. Only the first run of digits counts, so
  // "item_12_4231_2t.png" fails on "12", which is too short.
  const size_t start = name.find_first_of("123456"), end = name.find_first_not_of("123456", start);
  if (end == name.npos || end - start < 3 || end - start > 5 || name.find("t.png") == name.npos) return false;
  int players = 0;
  // "4231" adds up to 4 + 2 + 3 + 1 = 10; the goalkeeper is not part of the notation. The sum
  // rejects other numbers of three to five digits, such as "123" with 6.
  for (char line : name.substr(start, end - start)) players += line - '0';
  return players == 10;
}

}  // namespace

// Overwrites caption, family, width, height and look, whatever they held before. The tests go from
// the narrowest to the widest: formation, button, the table of forms, and at last a bare item, so
// every name gets a family.
void guess(Picture& picture) {
  const auto take = [&](const Form& form) {
    picture.family = form.family;
    picture.width = form.width;
    picture.height = form.height;
    picture.look = form.look;
  };
  // Set before the early returns below, so formations and buttons keep this caption too.
  picture.caption = firstOf(kCaptions, picture.name);
  // The word of this form is empty because take does not read it.
  if (isFormation(picture.name)) return take({"", "tab", 136, 144, "formation"});
  // Comes before the table, so "vip_rank_2t.png" is a button of 160 x 62 and not a badge, although
  // it contains "rank".
  if (isStateful(picture.name) || picture.name.find("btn") != std::string::npos)
    return take({"", "button", 160, 62, ""});
  const Form bare{"", "item", 72, 72, "bare"};
  // The search ends at the end of kForms if no word fits, and that pointer must not be read. Hence
  // the comparisons with std::end in the lines that follow.
  const Form* found = std::find_if(std::begin(kForms), std::end(kForms),
                                   [&](const Form& form) { return picture.name.find(form.word) != std::string::npos; });
  take(found == std::end(kForms) ? bare : *found);
  // Only the plain title row takes its caption from the features. The two heading rows, "title_b"
  // and "titlebg", have other words and keep the caption found above.
  if (found != std::end(kForms) && found->word == "itle") picture.caption = featureOf(picture.name);
  // Digits need all ten characters as their caption, so whatever the name suggested is replaced.
  if (picture.family == "digits") picture.caption = "0123456789";
}

// Tries three sources in turn: the picture's own "symbol" value, the words in its name, and a
// choice among a few general symbols. It therefore never returns an empty string.
std::string symbolOf(const Picture& picture) {
  if (std::string named = picture.value("symbol"); !named.empty()) return named;
  // "redbag_open.png" gives "packet", since "redbag" stands above "bag" in the table.
  if (const auto found = firstOf(kSymbols, picture.name); !found.empty()) return std::string(found);
  static constexpr const char* kOthers[] = {"star", "gift", "medal", "ticket", "chest", "piece"};
  // The 6 is the length of kOthers, and the result is used as an index into it; change both
  // together.
  return kOthers[picture.choose(6, 31)];
}

}  // namespace painter
