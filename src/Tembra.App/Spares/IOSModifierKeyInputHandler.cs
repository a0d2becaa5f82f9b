namespace Tembra.App.Spares;

/// <summary>Where a host that reports modifier keys by their USB codes, as Apple's tablets do, delivers them.</summary>
public static class IOSModifierKeyInputHandler
{
    public static void HandleKeyInput(long keyCode, bool pressed)
    {
        if (!pressed)
            return;

        var name = GCKeyCodeMapper.GetKeyName(keyCode);
        Log.Info($"Modifier key received: {name}");
        var modifier = name switch
        {
            "Left Shift" or "Right Shift" => "Shift",
            "Left Control" or "Right Control" => "Control",
            "Left Alt" or "Right Alt" => "Alt/Option",
            "Left GUI" or "Right GUI" => "Command",
            _ => null,
        };
        if (modifier is not null)
            Log.Info($"{modifier} key action triggered");
    }
}
