namespace Tembra.Games.Mechanics;

/// <summary>Lifts the picture of each right answer off its card, and sends it somewhere in a hop.</summary>
/// <param name="withHolder">What it lies on goes with it, as a crate does.</param>
public sealed class Delivery(Stage stage, bool withHolder = false)
{
    private const double HopTime = 0.8;
    private const float HopHeight = 1.4f;
    private const double FadeTime = 0.25;
    private const float Morsel = 0.5f;

    /// <summary>Shows what is on its way, once the controller has given it the picture.</summary>
    public SpriteRenderer Load { get; } =
        new SceneObject("Delivery", stage.Play).Hidden().Add(new SpriteRenderer { Order = 39 });

    /// <summary>Ends a round with the hop, after which the picture is gone.</summary>
    /// <param name="handOver">The signal that hides the option.</param>
    /// <param name="size">To which the picture shrinks on its way.</param>
    public Steps Sends(StagedRound round, Action handOver, Vector2 to, float size) =>
        Brings(round, handOver, to, size).Hide(Load.Owner);

    /// <summary>As <see cref="Sends"/>, but what looks the same is there from then on.</summary>
    public Steps Becomes(SceneObject twin, StagedRound round, Action handOver, float size) =>
        Brings(round, handOver, twin.Position + twin.Picture().LocalBounds.Center, size)
            .Show(twin)
            .Wait(FadeTime)
            .Hide(Load.Owner);

    /// <summary>As <see cref="Sends"/>, but the picture stays where it lands.</summary>
    public Steps Keeps(StagedRound round, Action handOver, Vector2 at, float size, SceneObject? parent = null)
    {
        var kept = stage.Prop(PictureOf(round).WithPivot(0.5f, 0.5f), at, size, parent, order: 1).Hidden();
        return Sends(round, handOver, at, size).Show(kept).Play(kept, Motions.Squash);
    }

    /// <summary>Sends every right answer, or those of some rounds, into something that is glad of it.</summary>
    public void Feeds(SceneObject receiver, Action handOver, AudioClip thanks, IEnumerable<StagedRound>? rounds = null)
    {
        foreach (var round in rounds ?? stage.Rounds)
            Sends(round, handOver, receiver.Position + receiver.Picture().LocalBounds.Center, Morsel)
                .Play(receiver, Motions.Hop)
                .Sound(thanks)
                .Wait(HopTime);
    }

    /// <summary>Sends every round's right answer into something that swallows it.</summary>
    public void Into(Vector2 place)
    {
        foreach (var round in stage.Rounds)
            Sends(round, HandOver, place, Morsel);
    }

    /// <summary>Keeps every round's right answer in a row that grows from its middle.</summary>
    public void Onto(Vector2 middle, float step)
    {
        foreach (var round in stage.Rounds)
            Keeps(round, HandOver, middle + Vector2.UnitX * round.FromMiddle(step), 0.9f * step);
    }

    private Action HandOver => ((GuidedController)stage.Game).DeactivateCorrectOption;

    private Steps Brings(StagedRound round, Action handOver, Vector2 to, float size) =>
        round
            .Solved.After.Signal(() => Lift(round), "lift")
            .Signal(handOver, handOver.Method.Name)
            .Sound(Sounds.Hop)
            .Move(Load.Owner, to - PictureOf(round).Bounds.Center * Shrink(round, size), HopTime, HopHeight)
            .Signal(() => Load.Owner.ScaleTo(Shrink(round, size), HopTime), "shrink")
            .Wait(HopTime);

    private void Lift(StagedRound round)
    {
        var option = round.Right.Object;
        (Load.Owner.Position, Load.Owner.Scale) = (option.Position, Vector2.One);
        Load.Sprite = PictureOf(round).Readable();
        if (withHolder)
            Load.Owner.Scale *= option.Require<Collider>().Bounds.Width / Load.Sprite.Size.X;
    }

    private Sprite PictureOf(StagedRound round) => withHolder ? round.Answer : round.Right.Data.optionSprite!;

    private float Shrink(StagedRound round, float size) =>
        size / Math.Max(PictureOf(round).Size.X, PictureOf(round).Size.Y);
}
