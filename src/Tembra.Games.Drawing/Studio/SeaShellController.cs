namespace Tembra.Games.Drawing.Studio;

/// <summary>A drawing game on the beach. From the second opportunity on, a first line wakes the green button at once.</summary>
public abstract class SeaShellController : DrawingChallengeController
{
    public required SpriteRenderer seaShells;

    protected override bool LineWakesButton => isPromptFinished || ChallengeId > 1;
    protected override float SpentAlpha => FaintAlpha;

    /// <summary>The shells that close the game take the green button's turn.</summary>
    public void ShowSeaShells()
    {
        Fade(seaShells, 1, 0.2);
        FadeGreenButton(0, 0.5);
    }
}
