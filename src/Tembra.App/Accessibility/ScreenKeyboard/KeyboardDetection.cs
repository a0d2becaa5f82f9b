using System.ComponentModel;
using System.Diagnostics;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.ScreenKeyboard;

/// <summary>
/// Says whether a hardware keyboard is attached, and starts and ends Windows' own on-screen keyboard.
/// </summary>
public sealed class KeyboardDetection : LoopService
{
    private const string WindowsKeyboard = "OSK.exe";

    private Process? keyboardProcess;

    public static KeyboardDetection instance => GameLoop.Current.Service<KeyboardDetection>();

    /// <summary>A host that cannot tell has no keyboard.</summary>
    public static bool KeyboardDetected()
    {
        try
        {
            return DeviceFacts.Current.IsKeyboardAttached();
        }
        catch (Exception exception)
        {
            Settings.LogException("KeyboardDetection || KeyboardDetected || ", exception);
            return false;
        }
    }

    /// <summary>A field needs no wiring: the system brings up its own keyboard when one takes the focus.</summary>
    public void SetInputEvents(TextField feild) { }

    public void StartOnScreenKeyboard()
    {
        try
        {
            keyboardProcess = Process.Start(
                new ProcessStartInfo(Path.Combine(Environment.SystemDirectory, WindowsKeyboard))
                {
                    UseShellExecute = OperatingSystem.IsWindows(),
                }
            );
        }
        catch (Win32Exception)
        {
            Log.Warning("Unable to start the on screen keyboard");
        }
    }

    public void CLoseOnScreenKeyboard()
    {
        using var process = keyboardProcess;
        keyboardProcess = null;
        try
        {
            process?.Kill();
        }
        catch (Exception exception) when (exception is Win32Exception or InvalidOperationException)
        {
            Log.Warning("Unable to kill the on screen keyboard");
        }
    }

    public override void Dispose() => CLoseOnScreenKeyboard();
}
