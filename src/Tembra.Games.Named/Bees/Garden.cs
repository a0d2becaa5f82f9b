using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;

namespace Tembra.Games.Named.Bees;

/// <summary>
/// The bee game's things in their places: six flowers for the bees, the queen with her bubble, and the hive.
/// </summary>
internal sealed class Garden
{
    /// <summary>The queen is drawn this far above the point that the game moves.</summary>
    private static readonly Vector2 QueenLift = new(0, 2.3f);
    private static readonly Vector2 Lookout = new(4.9f, 3.5f);

    /// <summary>From a flower's heart to the middle of the bee that sits on it.</summary>
    private static readonly Vector2 Seat = new(0, 1);

    /// <summary>Its door is beside the queen when she sits on the tallest flower.</summary>
    private static readonly Vector2 HivePlace = BeeGameController.Targets[^1] + QueenLift - 0.8f * Vector2.UnitX;

    private static readonly Vector2 HiveNear = new(0, 3);

    private const float LowestGoal = -3.45f;
    private const double FlyingTime = 0.8;

    /// <summary>Any first few of them are spread over the stage.</summary>
    private static readonly (Vector2 Heart, float Height, Ink Petals)[] Flowers =
    [
        (new(-3.15f, -0.1f), 1.7f, Rose),
        (new(3.15f, -0.1f), 1.7f, Lilac),
        (new(-1.95f, -3), 0.9f, Ink.White),
        (new(1.95f, -3), 0.9f, Cherry),
        (new(-4.15f, -2.9f), 0.9f, Cobalt),
        (new(4.15f, -2.9f), 0.9f, Tangerine),
    ];

    private static readonly AnimationClip Buzzing = new AnimationClip("buzzing", 0.24f, ClipEnd.Loop).Stretch(
        "",
        (0, 1, 1),
        (0.12f, 0.92f, 0.75f),
        (0.24f, 1, 1)
    );

    private static readonly AnimationSet Flight = new AnimationSet()
        .OnTrigger(BeeInteractionManager.Idle, null)
        .With(Hovering());

    private readonly Stage stage;
    private readonly SceneObject hive;
    private readonly SceneObject queen;
    private readonly SpriteRenderer clue;

    public Garden(Stage stage)
    {
        this.stage = stage;
        foreach (var (heart, height, petals) in Flowers)
            stage.Prop(BeeArt.Blossom(height, petals), heart, order: -5);
        hive = stage.Prop(BeeArt.Hive, HivePlace, order: -6);

        Queen = new SceneObject("Queen", stage.Play) { Position = Lookout - QueenLift };
        queen = stage.Prop(BeeArt.Queen, Lookout, parent: Queen, order: 21).Animated(Motions.Bob);
        stage.Prop(BeeArt.Wings, Lookout, parent: queen, order: 20).Animated(Buzzing);

        Bubble = stage.Prop(BeeArt.Bubble, Lookout + new Vector2(-2.3f, 0.35f), order: 5).Hidden();
        clue = new SceneObject("Clue", Bubble).Add(new SpriteRenderer { Order = 6 });
    }

    public SceneObject Queen { get; }
    public SceneObject Bubble { get; }

    public static Vector2 PerchOf(int flower) => Flowers[flower].Heart + Seat;

    /// <summary>Where the queen leads her bees once they are counted.</summary>
    public static Vector2 GoalOf(StagedRound round)
    {
        var target = BeeGameController.Targets[round.Index];
        return target == BeeGameController.Targets[^1] ? HivePlace : target + QueenLift;
    }

    public void ShowClue(Sprite picture)
    {
        Bubble.Play(Bubble.Active ? Motions.Swell : Motions.PopIn);
        (Bubble.Active, clue.Sprite) = (true, picture);
    }

    public void CallQueenBack() => Queen.ArcTo(Lookout - QueenLift, height: 0.5f, seconds: 1.2);

    /// <summary>The queen is in the hive while the others are counted.</summary>
    public void GoIn()
    {
        queen.MoveTo(HivePlace, FlyingTime);
        queen.ScaleTo(0, FlyingTime).Ease(Ease.InCubic);
    }

    /// <summary>She sits in the door when all are home, and the hive comes near.</summary>
    public void LookOut()
    {
        hive.ScaleTo(1.8f, FlyingTime).Ease(Ease.OutCubic);
        hive.MoveTo(HiveNear, FlyingTime);
        queen.MoveTo(HiveNear - new Vector2(0, 0.5f), FlyingTime);
        queen.ScaleTo(0.4f, FlyingTime).Ease(Ease.OutCubic);
    }

    /// <param name="isHome">She waits beside the hive, to let her bees in before her.</param>
    public void ComeOut(bool isHome)
    {
        queen.Position = HivePlace;
        queen.MoveTo(isHome ? HivePlace + new Vector2(2, -0.5f) : Queen.Position + QueenLift, FlyingTime);
        queen.ScaleTo(1, FlyingTime).Ease(Ease.OutCubic);
    }

    /// <summary>
    /// A golden flower in the middle, just tall enough for the queen to land on, and clear of the captions.
    /// </summary>
    public void GrowGoal(StagedRound round)
    {
        var goal = GoalOf(round);
        var heart = goal with { Y = Math.Max(goal.Y - 0.75f, LowestGoal) };
        stage.Prop(BeeArt.Blossom(Math.Max(0.55f, heart.Y + 2), Lemon), heart, parent: round.Group, order: -4);
    }

    /// <summary>A bee that waits beside the stage to fly to that flower.</summary>
    public BeeInteractionManager Bee(StagedRound round, int turn, int flower)
    {
        var perch = PerchOf(flower);
        var start = new Vector2(Math.Sign(perch.X) * (9.5f + flower / 2), perch.Y + 3);
        var bee = new SceneObject($"Bee {turn + 1}", round.Group) { Position = start };
        var body = new SceneObject("Body", bee);
        body.Add(new Animator { States = Flight, Speed = 0.8f + 0.09f * flower });
        var picture = stage
            .Prop(BeeArt.Worker(round.Lesson.Right[turn].Picture), start, parent: body, order: 11)
            .Named("Picture");
        stage
            .Prop(BeeArt.Wings, start + new Vector2(0, 0.4f), parent: body, order: 10)
            .Add(new FadesWith { Leader = picture.Picture() });
        bee.Add(BoxCollider.Over(new(new(-0.95f, -1), new(0.95f, 1.3f))));
        return bee.Add(new BeeInteractionManager { myID = turn });
    }

    private static AnimationClip Hovering()
    {
        const int Beats = 20;
        const float Time = 2.4f;
        var wingBeats = Enumerable.Range(0, Beats + 1).Select(beat => (beat * Time / Beats, 1f, 1 - beat % 2 * 0.25f));
        return new AnimationClip(BeeInteractionManager.Fly, Time, ClipEnd.Loop)
            .Move("", (0, 0, 0), (0.6f, 0.14f, 0.3f), (1.2f, 0, 0.12f), (1.8f, -0.14f, 0.3f), (Time, 0, 0))
            .Stretch(BeeArt.Wings.Name, [.. wingBeats]);
    }
}
