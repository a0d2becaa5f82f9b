namespace Tembra.Games.Challenge.Game456;

/// <summary>
/// On the coast, the child answers a board of dots with the flag that has their number, and a boat sails on.
/// </summary>
public sealed class Game456Scene() : ChallengeScene(456, Setting.Coast, new QuickLook(level: 3))
{
    private const double SailingTime = 1;
    private const float BesideAllDots = -4.25f;

    /// <summary>From flag to flag at the end, and between the dots above them.</summary>
    private const float Spacing = 1.65f;

    /// <summary>Where the boat lies in each round and at last, on the water and clear of the posts.</summary>
    private static readonly float[] Berths = [4.6f, 3.6f, 2.6f, 0, -2.5f, -3.3f];

    /// <summary>The board with the dots of all rounds, in the order of the flags below.</summary>
    private static readonly Vector2 Counted = new(0, 2.9f);

    public override Sprite Icon => Pictures.Boat;

    protected override Line Story => new("The boat sails on when we count!", "¡El barco avanza cuando contamos!");

    protected override void Build(Stage stage)
    {
        stage.Effects.shouldWrongAnswerFade = false;
        stage.Controller(new Game_456_Override());
        stage.Subjects(new() { Area = Bounds.Around(new(0, 3.1f), new(5.4f, 2.4f)), Motion = Motions.Bob });
        stage.Options(
            new()
            {
                OnHue = Holders.Flag,
                Size = new(3, 3.2f),
                Layout = Layout.Ground(y: -3.8f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f, Spacing, size: 2);
        var counted = new SceneObject("All dots").Hidden();
        stage.Board(700, 96, Counted, parent: counted, order: -12);
        stage.Ending.Before.Show(counted);
        stage.Exhibits(stage.Each(round => round.Lesson.Shown[0]), Counted, Spacing);
        var boat = stage.Prop(Pictures.Boat, new Vector2(Berths[0], 0.9f), size: 1.9f, order: -12);
        boat.Animated(Motions.Sway).BehindPosts();
        foreach (var round in stage.Rounds)
            round
                .Solved.Story.Sound(Sounds.ShipHorn)
                .Move(boat, boat.Position with { X = Berths[round.Number] }, SailingTime);
        stage.Ending.Before.Move(boat, boat.Position with { X = BesideAllDots }, SailingTime);
    }
}
