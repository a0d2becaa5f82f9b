namespace Tembra.Games.Challenge.Game600;

/// <summary>Lets go of a saucer that is about to fly off.</summary>
public sealed class KeyboardAccessiblitiyOverride_Game_600 : StageKeyboard
{
    public void ResetAccessiblity() => ResetTempHighlightedObject();
}
