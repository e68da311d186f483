using System.ComponentModel;
using System.Diagnostics;

namespace Tarnwick.Game.Core;

/// <summary>Hands a reminder to the desktop's own notification service. Where there is none, nothing shows.</summary>
public static class DesktopNotifier
{
    public static void Show(Reminder reminder)
    {
        string[] command = Command(reminder);
        if (command.Length == 0) return;
        try
        {
            using var service = Process.Start(new ProcessStartInfo(command[0], command[1..]));
        }
        catch (Win32Exception)
        {
            // this desktop has no such program
        }
    }

    /// <summary>A program and its arguments, never a line for a shell: the text holds the player's name.</summary>
    static string[] Command(Reminder reminder)
    {
        if (OperatingSystem.IsLinux()) return ["notify-send", "--app-name=Tarnwick", "--", reminder.Title, reminder.Body];
        if (!OperatingSystem.IsMacOS()) return [];
        return
        [
            "osascript", "-e", "on run argv", "-e", "display notification (item 2 of argv) with title (item 1 of argv)", "-e", "end run",
            reminder.Title, reminder.Body,
        ];
    }
}
