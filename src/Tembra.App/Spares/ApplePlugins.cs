namespace Tembra.App.Spares;

/// <summary>Where an Apple build sets up its audio session. No other system has one to set up.</summary>
public sealed class AudioSessionSetter : Component
{
    public static void SetAudioSession() { }
}

/// <summary>The object to which an Apple build's native code sends its messages. Elsewhere none come.</summary>
public sealed class IOSBridgeScript : Component;
