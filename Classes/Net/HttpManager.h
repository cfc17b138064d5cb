#pragma once
#include <array>
#include <string>

#include "Net/Parameters.h"
#include "engine/net/httpclient.h"

// Sends the requests of all models: wraps and signs them, passes each response to its handler, and shows the loading
// sign while a request that wants it is open. At most ten requests are open at a time.
class HttpManager : public Object {
 public:
  using Handler = Call<const Json::Value&>;

  static HttpManager* getInstance();

  // Returns false if ten requests are open already: nothing is sent then. A failed transfer gives the handler
  // {"code":-1}. Without a handler the response is ignored. "owner" identifies the request for freeDelegate().
  bool doPost(const Object* owner, Handler handler, const std::string& url, const Parameters& parameters,
              bool showLoading);
  bool doGet(const Object* owner, Handler handler, const std::string& url, bool showLoading);

  // Ignores the responses to all open requests of "owner", for example when it is destroyed. Returns false if there are
  // none.
  bool freeDelegate(const Object* owner);
  void purgeSelf();  // ignores the responses to all open requests, and stops repeating failed questions: on logout

  int openRequests() const;  // number of requests without a response yet
  int openAwaited() const;   // number of open requests that the player waits for
  int openOrders() const;    // number of open orders (requests that pay or change the club)

  // Returns the name of an address in the log: "command 1609", or the address without its parameters, which may be
  // private.
  static std::string nameOf(const std::string& url);

 private:
  struct HttpSlot {
    const Object* owner = nullptr;
    Handler handler;
    bool showLoading = false;
    int request = 0;     // number of the request; 0: the slot is free
    std::string name{};  // for the log; "": the request has no address, so it fails without being sent
  };

  HttpSlot* setHttpCallback(const Object* owner, Handler handler, bool showLoading);
  void send(HttpSlot& slot, HttpRequest request);
  std::string encapCommonParams(const Parameters& parameters) const;
  void onHttpRequestComplete(const HttpResponse& response);
  void drop(HttpSlot& slot);  // ignores the response, and logs that
  void free(HttpSlot& slot);

  std::array<HttpSlot, 10> slots_;
  int loadingCount_ = 0;
  int ts_ = 0;  // number of the last request since the game was started
};
