namespace Tembra.Games.Challenge.Game538;

/// <summary>The senses hang from a branch, and each right one takes the squirrel nearer to its acorn.</summary>
public sealed class Game538Scene() : ChallengeScene(538, Setting.TreeHouse, new Senses(level: 2))
{
    private const float Deck = -3.85f;
    private static readonly Vector2 TableTop = new(0, -1.55f);

    public override Sprite Icon => Pictures.Squirrel;

    protected override Line Story =>
        new("The squirrel uses its senses to find an acorn!", "¡La ardilla usa sus sentidos para buscar una bellota!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new ChallengeController_Game_538());
        stage.Options(
            new()
            {
                OnHue = FrameProps.Banner,
                Size = new(2.8f),
                Layout = Layout.Branch(3.2f),
            }
        );
        stage.PointOutOptions(game.WiggleOption);
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Table(230, 100).WithPivot(0.5f, 0.93f), TableTop, order: -12);
        foreach (var round in stage.Rounds)
        {
            var thing = stage.Standing(round.Lesson.Shown[0], TableTop, size: 1.9f, round.Group, order: -10);
            round.Prepare(() => thing.Play(Motions.PopIn));
        }

        stage.Standing(Pictures.Acorn, new Vector2(-4.4f, Deck), size: 0.9f).Animated(Motions.Breathe);
        stage.Travels(
            stage.Standing(Pictures.Squirrel, new Vector2(4.2f, Deck), size: 1.4f),
            new Vector2(-3.3f, Deck),
            Sounds.Hop,
            hop: 0.6f
        );
    }
}
