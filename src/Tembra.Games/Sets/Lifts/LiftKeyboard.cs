namespace Tembra.Games.Sets.Lifts;

/// <summary>The handle is out of reach while answers are, and the arrows take it only up and down.</summary>
public abstract class LiftKeyboard : StageKeyboard
{
    public void ResetAccessibility() => ResetTempHighlightedObject();
}
