/*
 * Builds the objects that show one answer and dresses them anew for the rounds they serve. The
 * constructor nests them once: an outer object moved by the arrival, a holder at the option's
 * home, the option itself and its children. During staging, Serve fills in the round's option data
 * and registers a callback. When the round is prepared, that callback resets the objects, puts on
 * the round's sprites, makes them transparent and hands them to the arrival, so one slot can serve
 * many rounds.
 */
namespace Tembra.Games.Kit.Options;

/// <summary>
/// The objects of one option: a holder at its place in the layout, the option in it, and the option's children.
/// </summary>
internal sealed class OptionSlot
{
    /// <summary>Above the furniture, and below all that stands on it.</summary>
    private const int UnderOptions = -7;

    private readonly OptionStyle style;
    private readonly Stage stage;
    private readonly SpriteRenderer own;
    private readonly BoxCollider collider;
    private readonly GroundShadow? shadow;
    private readonly OptionArrival arrival;
    /// <summary>
    /// Round is the zero-based index of the one round that a child is for, or null for a child that
    /// is used in all of them.
    /// </summary>
    private readonly List<(OptionPart Part, int? Round, SpriteRenderer Renderer)> parts = [];

    public OptionSlot(int place, OptionStyle style, Stage stage, SceneObject parent)
    {
        (this.style, this.stage) = (style, stage);
        // It sits on an object of its own, outside the holder, because it overwrites its owner's
        // pose while it runs. The holder's place and motion are left alone by that.
        arrival = new SceneObject($"Place {place}", parent).Add(
            new OptionArrival(
                stage.Arrivals,
                style.Count,
                Stands ? ArrivalWay.SetDown
                    : style.Layout is { Ripens: true } ? ArrivalWay.Ripen
                    : style.Layout is { Hangs: true } ? ArrivalWay.RollDown
                    : ArrivalWay.Rise,
                style.From
            )
        );
        Holder = new SceneObject($"Holder {place}", arrival.Owner) { LocalPosition = new Vector2(place, 0) }.Animated(
            style.Motion,
            Motions.PopIn
        );
        Object = new SceneObject($"Option {place}", Holder).Hidden();
        var isPile = style.Layout is { IsPile: true };
        if (isPile)
            Object.Layer = Layout.PileLayer;
        // Above the shadows at -7, and below a layout's clip at 20 for places up to 9.
        Object.Add(new SortingGroup { Order = 10 + place });
        // Set before the children are made, since AddChild has the mark fade with it.
        own = Object.Add(new SpriteRenderer());
        collider = Object.Add(new BoxCollider());
        if (!isPile && style.Layout is not { Hangs: true })
            shadow = Holder.Add(
                new GroundShadow
                {
                    Thing = Object,
                    Order = UnderOptions,
                    OnlyOn = Stands ? null : stage.Scene.Setting.Place,
                }
            );
        Object.Add(style.Input());
        if (style.DropOn.Count > 0)
            Object.Add(new TransformAnimation());

        // A per-round part gets a child for each round of the stage, so three rounds give three.
        // Another part gets one, and its round number is not used.
        var rounds = stage.Rounds.Count;
        foreach (var part in style.Children)
            for (var round = 0; round < (IsPerRound(part) ? rounds : 1); round++)
                parts.Add((part, IsPerRound(part) ? round : null, AddChild(part, round)));
    }

    public SceneObject Holder { get; }
    public SceneObject Object { get; }

    private bool Stands => style.Layout is { Stands: true };
    private bool HasHolderChild => style.Children.Any(part => part is OptionPart.Holder or OptionPart.HolderPerRound);
    private bool HasPictureChild =>
        style.Children.Any(part => part is OptionPart.Picture or OptionPart.PicturePerRound);

    /// <summary>
    /// Tells the round how this slot serves one of its options, and has it dressed when the round opens.
    /// </summary>
    public void Serve(StagedRound round, StagedOption option, Mounted look, Vector2 home)
    {
        var shown = parts
            .Where(part => part.Part != OptionPart.Mark && (part.Round ?? round.Index) == round.Index)
            .ToList();
        (option.Home, option.Look) = (home, look);
        option.Data.overrideFadingSprites = [Object, .. shown.Select(part => part.Renderer.Owner)];
        // With the children of OptionStyle.Cards this is (true, false): a child draws the card and
        // the option itself keeps the bare picture. In a bare style there is no holder, so a
        // picture child leaves null here.
        option.Data.optionSprite = (HasHolderChild, HasPictureChild) switch
        {
            (false, false) => look.Whole,
            (true, false) => look.Bare,
            (false, true) => look.Holder,
            _ => null,
        };

        if (!style.FreshEachRound)
            round.Reuses(Object);
        // Put off until the round opens, because staging serves shared slots for all rounds in one
        // go. Dressing them at once would leave them in the look of the last round.
        round.Prepare(() =>
        {
            // Has to come first, as it turns off the children of all rounds, and the loop after it
            // turns on those of this one.
            Reset(home, look);
            own.Sprite = option.Data.optionSprite;
            shadow?.Picture = look.Whole;
            foreach (var (part, _, renderer) in shown)
            {
                renderer.Sprite = part is OptionPart.Holder or OptionPart.HolderPerRound ? look.Holder : look.Bare;
                renderer.Owner.Active = true;
            }
            // The arrival sets out only after it has seen its pictures hidden and then shown, so
            // they have to begin at zero.
            foreach (var picture in option.Record.FadingSprites())
                picture.Alpha = 0;
            var box = Stands ? look.Ground.PaintedBounds : look.Whole.Bounds;
            // What only covers the options comes and goes while they stay.
            var pictures = option.Record.FadingSprites().Where(picture => !stage.Veils.Contains(picture.Owner));
            // The look is measured from the holder's pivot, but the arrival from the outer object,
            // hence the shift by home.
            arrival.Await(pictures, new(box.Min + home, box.Max + home));
        });
    }

    private static bool IsPerRound(OptionPart part) => part is OptionPart.HolderPerRound or OptionPart.PicturePerRound;

    private void Reset(Vector2 home, Mounted look)
    {
        var area = Scenery.TouchArea(Stands ? look.Ground.AboveFeet : Bounds.Around(Vector2.Zero, look.Whole.Size));
        Holder.Active = true;
        (Holder.LocalPosition, Holder.Scale, Holder.Rotation) = (home, Vector2.One, 0);
        (Object.LocalPosition, Object.Scale, Object.Rotation) = (Vector2.Zero, Vector2.One, 0);
        Holder.Require<Animator>().Reset();
        (collider.Size, collider.Offset) = (area.Size, area.Center);
        foreach (var (part, _, renderer) in parts)
        {
            renderer.Owner.Active = false;
            // Made again each time, because the size of the look can differ from round to round.
            if (part == OptionPart.Mark)
                (renderer.Sprite, renderer.Color) = (style.Mark!(look.Whole.Size), Color.White);
        }
    }

    private SpriteRenderer AddChild(OptionPart part, int round)
    {
        // Named after its part, which is how OptionParts.Part finds it.
        var child = new SceneObject(part.ToString(), Object).Hidden();
        // Rounds are counted from one here, so index 0 becomes round 1.
        if (IsPerRound(part))
            child.ForRound(round + 1);
        if (part == OptionPart.Mark)
            child.Add(new FadesWith { Leader = own });
        if (part == OptionPart.Mark && style.MarkGlitters)
            Fx.Twinkle.CreateHidden(child).Owner.Active = true;
        // Within the option, a holder lies behind the picture, and the mark in front of both.
        var order = part switch
        {
            OptionPart.Mark => 2,
            OptionPart.Holder or OptionPart.HolderPerRound => -1,
            _ => 1,
        };
        return child.Add(new SpriteRenderer { Order = order });
    }
}
