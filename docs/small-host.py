#!/usr/bin/env python3
"""A host of one window: opens it, signs somebody in and shows three computers. host.md explains each byte.

From the project's root, once the program is built: docs/small-host.py
"""
import os
import socket
import struct
import subprocess

CALL, REPLY = 1, 2
D, V = "com.ostrane.dazozev/", "com.ostrane.viewer/"


def size(number):
    return bytes([number]) if number < 254 else b"\xfe" + struct.pack("<H", number)


def value(thing):
    """A value as it crosses the link. Other types than these aren't needed here."""
    if thing is None:
        return b"\0"
    if isinstance(thing, bool):
        return b"\1" if thing else b"\2"
    if isinstance(thing, int):
        return b"\3" + struct.pack("<i", thing)
    if isinstance(thing, str):
        return b"\7" + size(len(thing.encode())) + thing.encode()
    if isinstance(thing, list):
        return b"\x0c" + size(len(thing)) + b"".join(map(value, thing))
    return b"\x0d" + size(len(thing)) + b"".join(value(key) + value(item) for key, item in thing.items())


class Window:
    def __init__(self, *arguments):
        self.link, other = socket.socketpair()
        self.calls = 0
        subprocess.Popen(["build/bin/ostrane-rarirev", *arguments], pass_fds=[other.fileno()],
                         env={**os.environ, "OSTRANE_HOST_FD": str(other.fileno())})
        other.close()

    def write(self, kind, body):
        self.link.sendall(struct.pack("<IB", len(body) + 1, kind) + body)

    def call(self, channel, method, argument=None):
        self.calls += 1
        name = channel.encode()
        self.write(CALL, struct.pack("<IH", self.calls, len(name)) + name + value(method) + value(argument))

    def answer(self, call, result=None):
        self.write(REPLY, struct.pack("<IB", call, 1) + b"\0" + value(result))

    def frames(self):
        """What the window sends, until it ends."""
        stream = self.link.makefile("rb")
        while header := stream.read(5):
            length, kind = struct.unpack("<IB", header)
            yield kind, stream.read(length - 1)


def method_of(message):
    # A short text: its type, its size, its letters.
    return message[2:2 + message[1]].decode()


COMPUTERS = [{"uuid": name, "name": name, "onlineStatus": "online", "os": "Ubuntu 24.04"}
             for name in ("Reception", "Workshop", "Studio")]

window = Window("isAb")
for kind, body in window.frames():
    if kind != CALL:
        continue
    call, length = struct.unpack_from("<IH", body)
    channel, method = body[6:6 + length].decode(), method_of(body[6 + length:])
    if method == "willStartApp":
        window.answer(call)
        window.call(D + "obConns", "paramChanged", True)
        window.call(D + "signInChannel", "signInSignedIn", ["Mara Lind", "Mara", "Lind", "mara.lind@example.com"])
        window.call(D + "signInChannel", "signInAllTeamsListed", [True, True])
        window.call(D + "deviceAccessFromNative", "updateUnfilteredServerCount", len(COMPUTERS))
        window.call(D + "isBusyChannel", "isBusy", False)
        window.call(D + "appNavigationCh", "setInitialPage", "deviceAccess")
    elif method in ("listFilteredServers", "listRecentServers"):
        window.answer(call, COMPUTERS)
    elif method == "getValuesForFilterOption":
        window.answer(call, [])
    elif method == "windowClosed":
        break
    else:
        window.answer(call)
