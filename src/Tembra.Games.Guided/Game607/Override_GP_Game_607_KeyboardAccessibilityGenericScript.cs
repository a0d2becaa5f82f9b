namespace Tembra.Games.Guided.Game607;

/// <summary>Carrying a tile with the arrows counts as touching it.</summary>
public sealed class Override_GP_Game_607_KeyboardAccessibilityGenericScript : StageKeyboard
{
    public Override_GP_Game_607_KeyboardAccessibilityGenericScript() =>
        spriteBorder = new Override_GP_Game_607_SpriteBorder();

    protected override void CarryTo(SceneObject obj, Vector2 position)
    {
        StaticGameValues.StampTouch();
        base.CarryTo(obj, position);
    }
}

/// <summary>A focus frame that stays in front of its tile, also while that is carried.</summary>
public sealed class Override_GP_Game_607_SpriteBorder : SpriteBorder
{
    protected override void Arrange(FocusFrame frame, Renderer picture) =>
        (frame.SortingLayer, frame.Order) = (SortingLayer.Foreground, picture.Order + 2);
}
