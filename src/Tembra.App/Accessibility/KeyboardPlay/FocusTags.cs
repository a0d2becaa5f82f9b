namespace Tembra.App.Accessibility.KeyboardPlay;

/// <summary>
/// The tags that tell keyboard play what an object is. OS things are chosen by a tap, DD things are dragged.
/// </summary>
public static class FocusTags
{
    public const string ExtraOptionsOS = nameof(ExtraOptionsOS);
    public const string ExtraOptionsDD = nameof(ExtraOptionsDD);
    public const string GameOptionsOS = nameof(GameOptionsOS);
    public const string GameOptionsDD = nameof(GameOptionsDD);
    public const string StopButton = nameof(StopButton);
    public const string Host = nameof(Host);
    public const string Avatar = nameof(Avatar);
    public const string GreenButton = nameof(GreenButton);
    public const string Brush = nameof(Brush);
    public const string Anonymous = nameof(Anonymous);

    // An IterationManager does not tell taps from drags.
    public const string ExtraOptions = nameof(ExtraOptions);
    public const string GameOptions = nameof(GameOptions);
}
