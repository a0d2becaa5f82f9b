namespace Tembra.Games.Challenge.Game592;

/// <summary>The two end objects get their frames once the challenges are over.</summary>
public sealed class Override_Game_592_keyboardAccessabilityManager : StageKeyboard
{
    public override void EndChallenegeCompleted()
    {
        base.EndChallenegeCompleted();
        UpdateBorders();
    }
}
