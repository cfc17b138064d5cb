#pragma once
#include <string>
#include <vector>

#include "engine/base/call.h"

struct HttpRequest {
  std::string url;
  std::string body;  // sent as it is
  bool post = false;
  std::vector<std::string> headers;  // "Name: value"
  double connectSeconds = 120;
  double readSeconds = 120;  // without a single byte
  std::string file;          // full path: the body goes there and not into memory
  long long most = 1 << 20;  // bytes of an answer, which as JSON can take fifty times as much; one with more fails
  Call<int> progress;        // whole percent, when it changes
};

struct HttpResponse {
  bool success = false;  // the transfer was finished and its status is 2xx
  int status = 0;        // 0: no answer
  std::string body;
  std::string error;  // why it failed
  int request = 0;    // the number that send() gave
};

// Sends requests from a thread of its own and answers on the main thread, always later than send(). Everything here is
// called on the main thread.
class HttpClient {
 public:
  using Done = Call<const HttpResponse&>;

  static HttpClient& get();
  static void use(HttpClient* other);  // tests; none: the real one
  static void shutdown();              // drops what is out and ends the thread; a later get() starts anew

  virtual ~HttpClient() = default;
  virtual int send(HttpRequest request, Done done) = 0;  // the number of the request, above 0
  virtual void cancel(int request) = 0;                  // no answer comes; nothing happens when it is over
};
