using Tembra.Art;
using Tembra.Art.Things;
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// A tile of the dressing room: a category, a style or a hair colour. The chosen one is golden and ticked.
/// </summary>
public sealed class DressingRoomItemNew : PictureButton
{
    private const float Rounding = 22;
    private const float PopScale = 1.2f;
    private const double PopTime = 0.1;
    private const double BeckonTime = 0.45;

    private static readonly Box Plain = new(Palette.White, Rounding) { Border = Color.Hex("#D9CCF2"), BorderWidth = 3 };
    private static readonly Box Chosen = new(Color.Hex("#FFF2BF"), Rounding) { Border = Palette.Gold, BorderWidth = 6 };

    private readonly Image tick = new(Controls.Tick)
    {
        Width = 38,
        Height = 34,
        Anchor = Anchor.BottomRight,
        Offset = new(8, 6),
        Visible = false,
    };

    private bool isBeckoning;

    public DressingRoomItemNew(string name, float side, Sprite? picture = null)
        : base(name, picture, side)
    {
        (Background, Padding) = (Plain, 7);
        Add(tick);
    }

    public bool showHighlight
    {
        get;
        set
        {
            field = value;
            (Background, tick.Visible) = (value ? Chosen : Plain, value && IsTicked);
        }
    }

    /// <summary>The style in a slot of a panel. An empty slot is dimmed and cannot be pressed.</summary>
    public StyleTile? Tile
    {
        get;
        set
        {
            field = value;
            StopRewardAnim();
            (Name, Picture.Sprite, Interactable) = ($"{value?.Style.id ?? 0}", value?.Picture, value is not null);
        }
    }

    /// <summary>Whether its highlight means "worn", and so carries a tick.</summary>
    public bool IsTicked { get; init; } = true;

    public void PlayItemSelectionAnim()
    {
        StopRewardAnim();
        StartRoutine(() => PlayItemAnimWait(PopTime));
    }

    /// <summary>Swells and shrinks until it is pressed, hidden or given another style.</summary>
    public void AnimateRewardItem() =>
        StartRoutine(async () =>
        {
            for (isBeckoning = true; isBeckoning; )
                await PlayItemAnimWait(BeckonTime);
        });

    protected override void OnDisable()
    {
        base.OnDisable();
        StopRewardAnim();
        Picture.Owner.Scale = Vector2.One;
    }

    /// <summary>The swell under way is left to finish, so that the picture ends at its own size.</summary>
    private void StopRewardAnim() => isBeckoning = false;

    private async Task PlayItemAnimWait(double seconds)
    {
        await Picture.Owner.ScaleTo(PopScale, seconds);
        await Picture.Owner.ScaleTo(1, seconds);
    }
}
