#pragma once
#include <arpa/inet.h>
#include <linux/filter.h>
#include <sys/socket.h>
#include <unistd.h>

#include <atomic>
#include <chrono>
#include <cstring>
#include <functional>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

// A server on this machine that answers every request with exactly the given bytes, so that a test can cut a response
// off, lose it, hang or send nonsense. Like real servers it keeps its connections open. "answer" gets the whole
// request, and never runs twice at the same time.
class WireServer {
 public:
  enum Then {
    Stays,   // open for the next request; after an incomplete response nothing follows
    Closes,  // without bytes: before the response begins
    Dies,    // like a network that has gone: nothing arrives any more, and nothing is acknowledged
    Dozes    // like Dies for 2.5 seconds; the response comes 2.5 seconds later
  };
  struct Answer {
    std::string bytes;
    Then then = Stays;
  };

  explicit WireServer(std::function<Answer(const std::string& request)> answer) : answer_(std::move(answer)) {
    socket_ = ::socket(AF_INET, SOCK_STREAM, 0);
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    ::bind(socket_, reinterpret_cast<sockaddr*>(&address), sizeof address);
    ::listen(socket_, 50);
    socklen_t size = sizeof address;
    ::getsockname(socket_, reinterpret_cast<sockaddr*>(&address), &size);
    port_ = ntohs(address.sin_port);
    thread_ = std::thread([this] { accept(); });
  }
  ~WireServer() {
    over_ = true;
    ::shutdown(socket_, SHUT_RDWR);
    thread_.join();
    ::close(socket_);
    for (const Connection& one : connections_) ::shutdown(one.socket, SHUT_RDWR);
    for (Connection& one : connections_) {
      one.thread.join();
      ::close(one.socket);
    }
  }

  std::string url(const std::string& path = "") const {
    return "http://127.0.0.1:" + std::to_string(port_) + "/" + path;
  }
  int connections() const { return count_; }  // since the start
  static std::string ok(const std::string& body) {
    return "HTTP/1.1 200 OK\r\nContent-Length: " + std::to_string(body.size()) + "\r\n\r\n" + body;
  }

 private:
  struct Connection {
    int socket;
    std::thread thread;
  };

  void accept() {
    for (;;) {
      const int socket = ::accept(socket_, nullptr, nullptr);
      if (socket < 0 || over_) return;
      ++count_;
      connections_.push_back({socket, std::thread([this, socket] { talk(socket); })});
    }
  }

  void talk(int socket) {
    for (std::string request = read(socket); !request.empty(); request = read(socket)) {
      Answer answer;
      {
        const std::lock_guard lock(answering_);
        answer = answer_(request);
      }
      if (answer.then == Dies || answer.then == Dozes) {
        sock_filter none{BPF_RET | BPF_K, 0, 0, 0};
        const sock_fprog filter{1, &none};
        ::setsockopt(socket, SOL_SOCKET, SO_ATTACH_FILTER, &filter, sizeof filter);
      }
      if (answer.then == Dozes) {
        constexpr std::chrono::milliseconds kHalf{2500};
        std::this_thread::sleep_for(kHalf);
        const int none = 0;
        ::setsockopt(socket, SOL_SOCKET, SO_DETACH_FILTER, &none, sizeof none);
        std::this_thread::sleep_for(kHalf);
      }
      for (size_t sent = 0; sent < answer.bytes.size();) {
        const ssize_t count = ::send(socket, answer.bytes.data() + sent, answer.bytes.size() - sent, MSG_NOSIGNAL);
        if (count <= 0) break;
        sent += static_cast<size_t>(count);
      }
      if (answer.then == Closes) break;
    }
    ::shutdown(socket, SHUT_RDWR);
  }

  // Returns "" if the other side has closed.
  static std::string read(int socket) {
    std::string request;
    char block[65536];
    for (size_t whole = std::string::npos; request.size() < whole;) {
      const ssize_t count = ::recv(socket, block, sizeof block, 0);
      if (count <= 0) return "";
      request.append(block, static_cast<size_t>(count));
      const size_t head = request.find("\r\n\r\n");
      if (head == std::string::npos) continue;
      const char* const length = ::strcasestr(request.c_str(), "\r\ncontent-length:");
      whole = head + 4 + (length ? std::stoul(length + 17) : 0);
    }
    return request;
  }

  std::function<Answer(const std::string&)> answer_;
  std::mutex answering_;
  int socket_ = -1, port_ = 0;
  std::atomic<bool> over_ = false;
  std::atomic<int> count_ = 0;
  std::vector<Connection> connections_;  // only used by the accepting thread until that has ended
  std::thread thread_;
};
