namespace Tembra.Games.Mechanics.HandIn;

/// <summary>The green button as a challenge's one option: it is tapped even in a drag game.</summary>
public sealed class HandInOption : InteractionManager
{
    public const float Size = 1.7f;

    public static readonly Sprite Released = Controls.GreenButton.Fitted(Size, Size);
    public static readonly Sprite Pressed = Controls.GreenButtonPressed.Fitted(Size, Size);

    protected override bool IsDraggable => false;

    public override void Press()
    {
        base.Press();
        Owner.Picture().Sprite = TakesTap ? Pressed : Released;
    }

    public override void Release() => Owner.Picture().Sprite = Released;

    public override void Tap()
    {
        Release();
        base.Tap();
    }
}
