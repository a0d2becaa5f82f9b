namespace Tembra.Games.Guided.Game552;

/// <summary>The options keep the focus frames that they were given at first: a new challenge only hides them.</summary>
public sealed class Override_GP_Game_552_KeyboardAccessibility : StageKeyboard
{
    public override void UpdateBorders()
    {
        foreach (var option in Graph.Objects.Where(IsOption))
            option.Get<FocusFrame>()?.Enabled = false;
    }
}
