#pragma once
#include <signal.h>
#include <sys/ptrace.h>
#include <sys/syscall.h>
#include <sys/wait.h>
#include <unistd.h>

#include <functional>

// Whether a process that has stopped is about to open, change, move or remove a file.
inline bool isAtFileChange(pid_t process) {
  __ptrace_syscall_info info{};
  ptrace(PTRACE_GET_SYSCALL_INFO, process, sizeof info, &info);
  if (info.op != PTRACE_SYSCALL_INFO_ENTRY) return false;
  for (const long change : {SYS_openat, SYS_write, SYS_writev, SYS_mkdirat, SYS_unlinkat, SYS_renameat,
#ifdef SYS_rename
                            SYS_open, SYS_mkdir, SYS_rmdir, SYS_unlink, SYS_rename
#endif
       })
    if (info.entry.nr == static_cast<unsigned long long>(change)) return true;
  return false;
}

// Some machines forbid one process to watch another.
inline bool mayWatch() {
  const pid_t child = fork();
  if (child == 0) _exit(ptrace(PTRACE_TRACEME, 0, nullptr, nullptr) == 0 ? 0 : 1);
  int status = 0;
  waitpid(child, &status, 0);
  return WIFEXITED(status) && WEXITSTATUS(status) == 0;
}

// Does some work in a process of its own, and kills that before its n-th change to a file. False: the work was done by
// then.
inline bool killedAt(int change, const std::function<void()>& work) {
  const pid_t child = fork();
  if (child == 0) {
    ptrace(PTRACE_TRACEME, 0, nullptr, nullptr);
    raise(SIGSTOP);
    work();
    _exit(0);
  }
  int status = 0;
  waitpid(child, &status, 0);
  ptrace(PTRACE_SETOPTIONS, child, nullptr, PTRACE_O_TRACESYSGOOD);
  for (long signal = 0; change > 0 && WIFSTOPPED(status);) {
    ptrace(PTRACE_SYSCALL, child, nullptr, signal);
    waitpid(child, &status, 0);
    if (!WIFSTOPPED(status)) break;
    const bool isCall = WSTOPSIG(status) == (SIGTRAP | 0x80);
    signal = isCall || WSTOPSIG(status) == SIGTRAP ? 0 : WSTOPSIG(status);
    if (isCall && isAtFileChange(child)) --change;
  }
  if (!WIFSTOPPED(status)) return false;
  kill(child, SIGKILL);
  waitpid(child, &status, 0);
  return true;
}
