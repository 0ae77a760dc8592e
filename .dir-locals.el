;; Beside a file with unsaved changes, Emacs would keep a link that leads nowhere, and the build would look for its end.
((nil . ((create-lockfiles . nil))))
