using System.ComponentModel;
using System.Diagnostics;

namespace Tarnwick.Game.Core;

/// <summary>Hands a reminder to the desktop's own notification service. Where there is none, nothing shows.</summary>
public static class DesktopNotifier
{
    /// <summary>A balloon beside the clock, which Windows shows as its other notifications. It goes with the program that shows it.</summary>
    const string Balloon = """
        Add-Type -AssemblyName System.Windows.Forms, System.Drawing;
        $icon = New-Object System.Windows.Forms.NotifyIcon;
        $icon.Icon = [System.Drawing.SystemIcons]::Information;
        $icon.Visible = $true;
        $icon.ShowBalloonTip(10000, $env:TARNWICK_TITLE, $env:TARNWICK_BODY, 'None');
        Start-Sleep 12;
        $icon.Dispose()
        """;

    public static void Show(Reminder reminder)
    {
        if (Service(reminder) is not { } program) return;
        try
        {
            using var service = Process.Start(program);
        }
        catch (Win32Exception)
        {
            // this desktop has no such program
        }
    }

    /// <summary>The text holds the player's name, and so it is never part of a line that a shell or a script reads.</summary>
    static ProcessStartInfo? Service(Reminder reminder)
    {
        if (OperatingSystem.IsLinux()) return new("notify-send", ["--app-name=Tarnwick", "--", reminder.Title, reminder.Body]);
        if (OperatingSystem.IsMacOS())
            return new("osascript",
            [
                "-e", "on run argv", "-e", "display notification (item 2 of argv) with title (item 1 of argv)", "-e", "end run",
                reminder.Title, reminder.Body,
            ]);
        if (!OperatingSystem.IsWindows()) return null;
        return new("powershell", ["-NoProfile", "-NonInteractive", "-Command", Balloon])
        {
            CreateNoWindow = true, Environment = { ["TARNWICK_TITLE"] = reminder.Title, ["TARNWICK_BODY"] = reminder.Body },
        };
    }
}
