namespace Tembra.Games.Mechanics;

/// <summary>A bird, or anything else that flies, which swoops down on each right answer and carries it off.</summary>
public sealed class Courier
{
    private const double SwoopTime = 0.7;
    private const double LeaveTime = 1.1;
    private const double BringTime = 0.8;
    private const double FallTime = 0.25;

    /// <summary>How much smaller a thing is in somebody's hands, so that the face is seen.</summary>
    private const float InHands = 0.55f;
    private const float HandsBelowMiddle = 0.2f;
    private static readonly Vector2 Away = new(-10.5f, 6);

    private readonly Stage stage;
    private readonly SceneObject flier;
    private readonly Vector2 perch;
    private readonly bool hasHands;

    /// <param name="picture">What flies, and leaves to the left.</param>
    /// <param name="perch">Where it hovers while the child thinks.</param>
    /// <param name="sits">Gives it something to sit on there.</param>
    /// <param name="hasHands">To carry with, instead of feet.</param>
    /// <param name="size">Of a box that it fits.</param>
    /// <param name="facesRight">The picture does, so it is turned round.</param>
    public Courier(
        Stage stage,
        Sprite picture,
        Vector2 perch,
        bool sits = false,
        bool facesRight = false,
        bool hasHands = false,
        float size = 2
    )
    {
        (this.stage, this.perch, this.hasHands) = (stage, perch, hasHands);
        flier = stage.Prop(picture, perch, size, order: 40).Animated(sits ? Motions.Breathe : Motions.Bob);
        flier.Picture().FlipX = facesRight;
        if (sits)
            stage.Perch(perch + Vector2.UnitY * flier.Picture().Sprite!.PaintedBounds.Min.Y);
        flier.Touchable().Add(new CarriedToAnswer(stage));
        Load = new SceneObject("Load", flier).Hidden().Add(new SpriteRenderer { Order = 39 });
    }

    /// <summary>Shows what it carries.</summary>
    public SpriteRenderer Load { get; }

    /// <summary>
    /// It sits on the rim of every right answer while that is explained, and then flies off with its picture.
    /// </summary>
    /// <param name="handOver">The signal that hides the option.</param>
    /// <param name="reward">
    /// What of a round it brings back, if anything, and lets fall into its place on the way to the perch.
    /// </param>
    public void FetchesRightAnswers(Action handOver, Func<StagedRound, SceneObject>? reward = null)
    {
        foreach (var round in stage.Rounds)
        {
            var picture = round.Right.Data.optionSprite!;
            var rim = round.Right.Look?.Whole.Bounds ?? picture.Bounds;
            round.Solved.Before.Move(flier, round.Right.Home + Above(rim), SwoopTime, hop: 0.6f);
            round
                .Solved.After.Signal(() => TakeHold(picture.Readable()), "take hold")
                .Signal(handOver, handOver.Method.Name)
                .Sound(Sounds.Whoosh)
                .Move(flier, Away, LeaveTime, hop: -1)
                .Wait(LeaveTime)
                .Hide(Load.Owner)
                .Signal(() => flier.Position = new Vector2(10, perch.Y + 1), "come round again");
            if (reward?.Invoke(round) is { } thing)
                round.Solved.After.Signal(() => Bring(thing), $"bring {thing.Name}").Wait(BringTime);
            round.Solved.After.Move(flier, perch, LeaveTime);
        }
    }

    /// <summary>After the farewell it flies away for good.</summary>
    public void LeavesAtLast(AudioClip sound) =>
        stage.Ending.After.Sound(sound).Move(flier, Away, LeaveTime, hop: -1).Wait(LeaveTime);

    private void TakeHold(Sprite picture)
    {
        var thing = Load.Owner;
        (thing.LocalPosition, thing.Active, Load.Sprite) = (-Above(picture.PaintedBounds), true, picture);
        if (!hasHands)
            return;
        var (body, from) = (flier.Picture().Sprite!.PaintedBounds, thing.LocalPosition);
        var hands = body.Center - Vector2.UnitY * HandsBelowMiddle * body.Height;
        (thing.Scale, Load.Order) = (new Vector2(InHands), flier.Picture().Order + 1);
        thing.LocalPosition = hands - InHands * picture.Bounds.Center;
        thing.Play(Motions.From(from - thing.LocalPosition, 1 / InHands));
    }

    private void Bring(SceneObject thing)
    {
        const float Height = 1.5f;
        var (place, grip) = (thing.Position, Above(thing.Picture().LocalBounds));
        (thing.Position, thing.Active) = (flier.Position - grip, true);
        flier.MoveTo(place + Vector2.UnitY * Height + grip, BringTime);
        thing
            .MoveTo(place + Vector2.UnitY * Height, BringTime)
            .Then(() => thing.MoveTo(place, FallTime).Ease(Ease.InQuad));
    }

    /// <summary>From the pivot of a picture to where the flier is that has its feet on it.</summary>
    private Vector2 Above(Bounds picture)
    {
        const float Grip = 0.15f;
        return new(picture.Center.X, picture.Max.Y - flier.Picture().Sprite!.PaintedBounds.Min.Y - Grip);
    }
}
