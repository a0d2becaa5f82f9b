namespace Tembra.Games.Guided.Game552;

/// <summary>The options keep the focus frames of the first challenge: a later one only hides them.</summary>
public sealed class Override_GP_Game_552_KeyboardAccessibility : StageKeyboard
{
    private bool hasFrames;

    public override void UpdateBorders()
    {
        if (!hasFrames)
            base.UpdateBorders();
        foreach (var option in Graph.Objects.Where(IsOption))
            option.Get<FocusFrame>()?.Enabled = false;
        hasFrames = isIntrofinished;
    }
}
