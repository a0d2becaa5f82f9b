namespace Tembra.Games.Guided.Game485;

/// <summary>
/// The cards keep one size throughout, so their focus frames are fitted once, for the first challenge.
/// </summary>
public sealed class GP_Game_485KeyboardAccessibility : StageKeyboard
{
    private bool hasFrames;

    public override void UpdateBorders()
    {
        if (!hasFrames)
            base.UpdateBorders();
        hasFrames = isIntrofinished;
    }
}
