namespace Tembra.Games.Guided.Game510;

/// <summary>In the meadow, letters grow on flowers, and a bee visits the one with which the picture starts.</summary>
public sealed class Game510Scene() : GuidedScene(510, Setting.Meadow, new FirstLetter(level: 2))
{
    private const float TopScale = 1.6f;
    private const double FlightTime = 0.8;
    private static readonly Vector2 BeePlace = new(3.4f, 2.2f);

    public override Sprite Icon => Pictures.Bee;

    protected override Line Story =>
        new("This bee is looking for letters in the flowers!", "¡Esta abeja busca letras en las flores!");

    protected override void Build(Stage stage)
    {
        var looks = stage.Each(round => Mounting.All(round.Lesson.Shown, _ => Holders.Cloud)[0].Scaled(TopScale));
        var top = stage.Prop(looks[0].Bare, new Vector2(0, 2.4f), order: -9);
        var frame = stage.Prop(looks[0].Holder!, top.Position, parent: top, order: -10);
        top.Picture().Alpha = frame.Picture().Alpha = 0;
        stage.OwnSubjects();

        var game = stage.Controller(
            new Override_GP_Game_510_ChallengeController
            {
                topImage = top,
                topFrame = frame,
                topImageList = [.. looks.Select(look => new GP_Game_510_MidImageRed(look.Bare, look.Holder!))],
            }
        );
        Fixtures.SharedRewards();
        stage.Options(
            new()
            {
                OnHue = Holders.Flower,
                Size = new(2.9f, 3.6f),
                Layout = Layout.Ground(-3.7f),
                Motion = Motions.Sway,
            }
        );
        // All letters dim alike, so that the right one is not the first to go.
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.Every(round => round.Question.Before).Signal(() => game.FadeImage(1), "show the picture");

        var bee = stage.Prop(Pictures.Bee, BeePlace, size: 1.2f, order: 30).Animated(Motions.Bob);
        foreach (var round in stage.Rounds)
        {
            var blossom = round.Right.Home + Vector2.UnitY * (round.Right.Look!.Whole.Size.Y / 2 + 0.3f);
            round.Correct.Before.Sound(Sounds.Bee).Move(bee, blossom, FlightTime, hop: 0.6f);
            round
                .Correct.After.Signal(game.FadeOptionImage)
                .Signal(() => game.FadeImage(0), "hide the picture")
                .Move(bee, BeePlace, FlightTime);
        }
    }
}
