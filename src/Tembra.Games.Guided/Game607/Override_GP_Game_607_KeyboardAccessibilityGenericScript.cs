namespace Tembra.Games.Guided.Game607;

public sealed class Override_GP_Game_607_KeyboardAccessibilityGenericScript : StageKeyboard
{
    public Override_GP_Game_607_KeyboardAccessibilityGenericScript() =>
        spriteBorder = new Override_GP_Game_607_SpriteBorder();
}

/// <summary>A focus frame that stays in front of its tile, also while that is carried.</summary>
public sealed class Override_GP_Game_607_SpriteBorder : SpriteBorder
{
    protected override void Arrange(FocusFrame frame, Renderer picture) =>
        (frame.SortingLayer, frame.Order) = (SortingLayer.Foreground, picture.Order + 2);
}
