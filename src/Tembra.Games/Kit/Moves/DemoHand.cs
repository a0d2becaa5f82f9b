namespace Tembra.Games.Kit.Moves;

/// <summary>The hand that shows a child how a move is made.</summary>
public sealed class DemoHand : Component
{
    public const string PartName = "Hand";

    private const double Approach = 0.8;
    private const double Press = 0.25;
    private const double CarryTime = 1.1;
    private const double Leave = 0.3;
    private const double Rest = 0.8;

    /// <summary>
    /// It touches a thing this far under the middle, as a part of its height, and so leaves what is written there in
    /// sight.
    /// </summary>
    private const float UnderMiddle = 0.3f;

    /// <summary>Below this level an upright hand would reach off the stage, so it points from the side.</summary>
    private const float LowestUpright = -2.7f;
    private const float FromTheSide = 55;
    private const float FromTheMiddle = -80;

    /// <summary>
    /// Over the child's avatar an upright hand would hide its face, so it comes from the middle of the stage.
    /// </summary>
    private static readonly Bounds OverAvatar = new(new(5.4f, -0.9f), new(8, 1.8f));

    /// <summary>What the hand carries is a likeness, through which the stage is still seen.</summary>
    private const float Faint = 0.7f;

    private static readonly Vector2 Entrance = new(1.2f, -1.6f);

    private Move? repeated;
    private bool halts;

    public static double TimeFor(Move move) => Approach + Press + (move.Way is null ? 0.15 : CarryTime + 0.2);

    /// <summary>Shows a move once.</summary>
    /// <param name="halts">The way leads from place to place, and the hand halts at each.</param>
    public static SceneObject Show(Move move, bool halts = false)
    {
        var hand = Create();
        hand.halts = halts;
        hand.StartRoutine(async () =>
        {
            await hand.Perform(move);
            hand.Owner.Destroy();
        });
        return hand.Owner;
    }

    /// <summary>Shows a move once, and leaves at its end the likeness that it has carried there.</summary>
    /// <param name="taken">The hand has taken hold.</param>
    /// <param name="letGo">Takes over the likeness.</param>
    public static async Task Carry(Move move, Action taken, Action<SceneObject> letGo)
    {
        var hand = Create();
        await hand.StartRoutine(() => hand.Perform(move, taken, letGo));
        hand.Owner.Destroy();
    }

    /// <summary>A hidden hand that shows a move over and over for as long as it is active.</summary>
    public static SceneObject Repeating(Move move)
    {
        var hand = Create();
        hand.repeated = move;
        return hand.Owner.Hidden();
    }

    protected override void OnEnable()
    {
        if (repeated is not { } move)
            return;
        StartRoutine(async () =>
        {
            while (true)
            {
                await Perform(move);
                await Delay(Rest);
            }
        });
    }

    private static DemoHand Create()
    {
        var hand = new SceneObject(PartName) { Opacity = 0 };
        hand.Add(
            new SpriteRenderer
            {
                Sprite = Controls.PointingHand,
                SortingLayer = SortingLayer.Effects,
                Order = 2,
            }
        );
        return hand.Add(new DemoHand());
    }

    private async Task Perform(Move move, Action? taken = null, Action<SceneObject>? letGo = null)
    {
        Owner.DestroyChildren();
        Onlookers.Watch(Owner, TimeFor(move));
        var under =
            (move.Brush, move.Spot) is (null, null) && move.Thing.Get<Collider>() is { } touch
                ? touch.Bounds.Height * UnderMiddle
                : 0;
        var aside = Vector2.UnitY * under;
        var touched = move.Grip - aside;
        (Owner.Position, Owner.Scale, Owner.Opacity) = (touched + Entrance, Vector2.One, 0);
        Owner.Rotation =
            move.Way is not null ? 0
            : touched.Y < LowestUpright ? FromTheSide
            : OverAvatar.Contains(touched) ? FromTheMiddle
            : 0;
        _ = Owner.FadeTo(1, Leave);
        // What rides on a belt has moved on by then.
        var from = Owner.Position;
        await Owner.Animate(0, 1, Approach, part => Owner.Position = Vector2.Lerp(from, move.Grip - aside, part));
        await Owner.ScaleTo(0.85f, Press);
        Fx.Ripple.PlayAt(Owner.Position);

        if (move.Way?.Invoke() is { } way)
        {
            var likeness = move.Brush is null ? LikenessOf(move.Load ?? move.Thing) : null;
            if (move.Load is not null)
                likeness?.Position = move.Grip;
            likeness?.Reparent(Owner);
            taken?.Invoke();
            var legs = halts ? 1 : way.Count;
            foreach (var point in way)
                await Owner.MoveTo(point - aside, CarryTime / legs).Ease(legs > 1 ? Ease.Linear : Ease.InOutSine);
            if (letGo is not null && likeness is not null)
            {
                likeness.Reparent(null);
                likeness.Scale = Vector2.One;
                letGo(likeness);
            }
        }
        _ = Owner.ScaleTo(1, Press);
        await Owner.FadeTo(0, Leave).After(Press);
    }

    /// <summary>A picture of a thing as it looks now, apart from the thing itself.</summary>
    public static SceneObject LikenessOf(SceneObject thing)
    {
        var likeness = new SceneObject("Likeness") { Position = thing.Position, Opacity = Faint };
        var pictures = thing.GetAllInChildren<SpriteRenderer>();
        var seen = pictures.FindAll(picture => picture.Alpha > 0);
        foreach (var picture in seen.Count > 0 ? seen : pictures)
            new SceneObject("Part", likeness)
            {
                Scale = picture.Owner.WorldScale,
                Rotation = TurnOf(picture.Owner),
                Position = picture.Owner.Position,
            }.Add(
                new SpriteRenderer
                {
                    Sprite = picture.Sprite,
                    SortingLayer = SortingLayer.Effects,
                    Order = Math.Min(picture.Order, 1),
                }
            );
        return likeness;
    }

    private static float TurnOf(SceneObject thing) =>
        float.RadiansToDegrees(MathF.Atan2(thing.WorldMatrix.M12, thing.WorldMatrix.M11));
}
