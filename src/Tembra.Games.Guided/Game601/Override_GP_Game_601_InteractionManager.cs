namespace Tembra.Games.Guided.Game601;

/// <summary>
/// The green button, or a tile that lies over its number on the chart and shows only while it is held. A tile's ring
/// shows round that number for as long as it can be taken.
/// </summary>
public sealed class Override_GP_Game_601_InteractionManager : GameOption<Override_GP_Game_601_ChallangeController>
{
    public const string Ring = "Ring";

    private const float HeldScale = 1.3f;

    private Sprite? GreenSprite;

    public override void Press()
    {
        if (!IsDraggable && StaticGameValues.CanClickGameOptions)
        {
            Game.StopGreenButtonpulse();
            GreenSprite ??= Owner.Picture().Sprite;
            Owner.Picture().Sprite = Game.yellowButtonSprite;
        }
        base.Press();
    }

    public override void Release()
    {
        if (GreenSprite is not null)
            Owner.Picture().Sprite = GreenSprite;
        base.Release();
    }

    protected override void PickUp()
    {
        base.PickUp();
        (Owner.Picture().Alpha, Owner.Scale) = (1, new Vector2(HeldScale));
        Game.StopPulseOption();
    }

    protected override void OnLateUpdate()
    {
        if (IsDraggable)
            Owner.Part(Ring).Active = Owner.Require<Collider>().Enabled && Owner.LocalPosition == Vector2.Zero;
    }
}

/// <summary>A shell keeps the focus after Enter, so that the child can go on counting from it.</summary>
public sealed class Override_GP_Game_601_KeyboardAccessibility() : StageKeyboard(new() { KeepsFocusOnExtras = true });
