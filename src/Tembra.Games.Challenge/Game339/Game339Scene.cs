namespace Tembra.Games.Challenge.Game339;

/// <summary>
/// In the field, numbers hang on a line above a bed of sunflowers, and the child has one try at one more or one less.
/// </summary>
public sealed class Game339Scene()
    : ChallengeScene(339, Setting.Field, new OneMoreOneLess(level: 3, Pictures.Sunflower))
{
    private const float LineHeight = 3;
    private const double HopTime = 0.7;

    public override Sprite Icon => Pictures.Sunflower;

    protected override Character Host => Character.Borro;

    protected override Line Story => new("The numbers are hanging out to dry!", "¡Los números están tendidos al sol!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Shown = [Bed(round.Quantities[0].Count)],
        };

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_339_challengeControllerOverride { hostObj = stage.Cast.Host.Owner });
        var beds = stage.Subjects(new() { Area = Bounds.Around(new(0, -1.65f), new(6, 3.8f)) });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Shirt,
                Size = new(2.5f),
                Layout = Layout.WashingLine(LineHeight),
                Motion = Motions.Sway,
                Mark = Marks.Chosen,
            }
        );

        var chick = stage.Prop(
            Pictures.Chick.Sprite.WithPivot(0.5f, 0.03f),
            new Vector2(0, LineHeight),
            size: 1.1f,
            order: 20
        );
        // Smaller than on offer, they hang higher, so that their pegs still hold the line.
        stage.Exhibits(stage.Found(), new Vector2(0, stage.Rounds[0].Right.Home.Y + 0.14f), step: 2.1f);
        foreach (var round in stage.Rounds)
        {
            round.Turns[0] = round.Turns[0] with { WrongEndsIt = true };
            foreach (var option in round.Options.Where(option => !option.IsRight))
                option.Feedback.Speech.Clear().Say(option.Choice.Naming);
            round
                .Solved.Before.Sound(Sounds.Chirp)
                .Move(chick, round.Right.Home with { Y = LineHeight }, HopTime, hop: 0.6f);
            round.Skip.Before.Show(round.Right.Mark);
            var changed = Bed((int)round.Lesson.Right[0].Value);
            stage.FillsGap(round, beds[round.Index][0], changed);
            round.Question.Before.Move(chick, new Vector2(0, LineHeight), HopTime, hop: 0.6f);
        }
    }

    /// <summary>Each flower keeps its place, so it is seen which one has come or gone.</summary>
    private static Sprite Bed(int flowers) => Groups.TenFrame(flowers, Pictures.Sunflower);
}
