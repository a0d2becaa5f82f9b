namespace Tembra.Games.Guided.Game520;

/// <summary>The focus passes over things that have flown to their places.</summary>
public sealed class Override_GP_Game_520_KeyboardAccessibilityManager : StageKeyboard
{
    public Override_GP_Game_520_KeyboardAccessibilityManager() =>
        spriteBorder = new Override_GP_Game_520_SpriteBorder();
}

/// <summary>Draws the focus frame well above its option.</summary>
public sealed class Override_GP_Game_520_SpriteBorder : SpriteBorder
{
    private const int Lift = 10;

    protected override void Arrange(FocusFrame frame, Renderer picture)
    {
        base.Arrange(frame, picture);
        frame.Order += Lift;
    }
}
