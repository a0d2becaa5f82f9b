namespace Tembra.Art.Speech;

/// <summary>Whose voice says a line.</summary>
public enum Speaker
{
    /// <summary>The voice of whichever host leads the scene.</summary>
    Narrator,

    /// <summary>A lower voice, for a second character.</summary>
    Friend,
}
