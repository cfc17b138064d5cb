#pragma once
#include <string>

#include "Data/Record.h"
#include "Data/Records/GoodsExVo.h"
#include "Net/HttpManager.h"
#include "engine/base/json.h"

// Base of all requests to the game server. An operation is one line and answers whether "done" will be called:
//   bool ClothModel::use(int id, Call<> done) { return post(1609, {{"debrisId", id}}, &ClothModel::useCb, done); }
// Its handler, void useCb(const Json::Value& data), reads the "data" of a successful answer; its numbers and texts are
// FIELDs like those of a record: read(*this, data, kFields). Then, or after a failure, "done" is called, once:
// getCode() is 200 for success, and getMsg() says what else. A model that goes drops its answer.
class BaseModel : public BaseObject {
 public:
  ~BaseModel() override;

  FIELD(int, Code)  // 200: success; 0: no answer, or one without data
  FIELD(std::string, Msg)
  FIELD(int, Count)  // these four: what was short, with the codes 303, 304 and 306
  FIELD(int, Diamond)
  FIELD(int, Num)
  FIELD(int, GoodsID)
  FIELD(int, Uid)
  FIELD(std::string, Token)
  FIELD(std::string, AccessToken)

  bool isAwaited() const { return mayChangeClub_; }
  void setAsker(Object* asker) { asker_ = asker; }  // who gets the answer

  static std::string getVersion();
  static std::string getServerUrl();
  // The goods of an award list, by place.
  static void parseCommonAward(const Json::Value& awards, Dictionary<GoodsExVo>& goods);

 protected:
  // Loading covers the screen while the answer is awaited, and so it is for all that pays or changes the club; only who
  // shows by a picture of his own that he waits is Animated. Asking looks like Loading, and Quiet shows nothing: these
  // two change nothing, so that a tap may ask them at any time.
  enum Indicator { Loading, Animated, Asking, Quiet };
  using Handler = HttpManager::Handler;

  template <class M, class... P>
  bool post(int command, const Parameters& parameters, void (M::*handler)(P...), Call<> done,
            Indicator show = Loading) {
    return postTo(commandUrl(command), parameters, {static_cast<M*>(this), handler}, std::move(done), show);
  }
  template <class M, class... P>
  bool post(int command, void (M::*handler)(P...), Call<> done, Indicator show = Loading) {
    return post(command, {}, handler, std::move(done), show);
  }
  // Nothing of the answer is read but its code.
  bool post(int command, const Parameters& parameters, Call<> done, Indicator show = Loading) {
    return postTo(commandUrl(command), parameters, {}, std::move(done), show);
  }
  // Nobody waits for the answer: the model may go at once.
  bool report(int command, const Parameters& parameters = {});
  // Another server than the game's; "url" is the whole address.
  bool postTo(const std::string& url, const Parameters& parameters, Handler handler, Call<> done,
              Indicator show = Loading);

  static std::string commandUrl(int command);
  // The whole answer, while a handler runs.
  const Json::Value& answer() const { return *answer_; }
  // Whether the handler gets to read the answer; notes its code, and what went wrong otherwise.
  virtual bool baseParser(const Json::Value& answer);
  // The answer lacks what it must have. Answers false.
  bool fail(const std::string& why = "data error", int code = 0);

 private:
  void answered(const Json::Value& answer);
  void answerLost() const;

  Handler handler_;
  Call<> done_;
  const Json::Value* answer_ = &Json::Value::nullSingleton();
  Weak<Object> asker_;
  std::string address_;
  bool mayChangeClub_ = false;
  bool isByTap_ = false;
  std::string whyHeldBack_;  // the screen has to ask first
  bool isSilent_ = false, isRepeated_ = false;
};

// What is asked meanwhile by itself shows no loading sign and says nothing of a failure, nor does what follows from its
// answer.
struct Silently {
  explicit Silently(bool is) : before(std::exchange(now, is)) {}
  ~Silently() { now = before; }
  static inline bool now = false;
  static inline bool repeats = false;  // the player knows of the network's failure: only that goes unsaid
  const bool before;
};
