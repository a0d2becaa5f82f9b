using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game434;

/// <summary>
/// In the playroom, the child finds the letter that comes next, and its block jumps onto the toy train.
/// </summary>
public sealed class Game434Scene() : GuidedScene(434, Setting.Playroom, new AlphabetOrder(level: 1))
{
    private static readonly Holder Car = Holders.TrainCar(Hue.Blue);

    /// <summary>They show between the cars.</summary>
    private static readonly Sprite Couplings = Drawn.Sprite(
        "couplings of a toy train",
        s => s.Flat(Forms.Box(-270, -5, 480, 10, 5), 0x4A4660)
    );

    public override Sprite Icon => Pictures.Train;

    protected override Line Story => new("All aboard the alphabet train!", "¡Todos al tren del abecedario!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Shelf(840, new Vector2(0, 0.6f), order: -12);
        var engine = stage.Standing(Pictures.Train, new Vector2(-3.55f, 0.6f), size: 2.6f);
        var cars = stage.Subjects(new() { On = Car, Area = new(new(-2.4f, 0.6f), new(5, 2.7f)) });
        foreach (var (round, row) in stage.Rounds.Zip(cars))
        {
            var couplings = stage.Prop(Couplings, new Vector2(1.3f, 1.16f), parent: round.Group, order: -12);
            foreach (var car in row)
                car.Owner.OnShadow(-11);
            round.Correct.After.Sound(Sounds.TrainWhistle);
            foreach (var part in row.Select(car => car.Owner).Append(couplings).Append(engine))
                round.Correct.After.Play(part, Motions.RollForth(-1));
            round.Correct.After.Wait(0.8);
        }
        var game = stage.Controller(
            new GP_Game_434_ChallengeController
            {
                targetObj = stage.Each(round =>
                    stage.AnswerOver(cars[round.Index][^1], Car.With(round.Lesson.Right[0].Picture))
                ),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Block,
                Layout = Layout.Ground(),
                Children = OptionStyle.Cards,
            }
        );

        stage.Reunites(Load, level: -3.4f, step: 2.05f, size: 1.9f);
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
    }

    /// <summary>
    /// The three letters of a round's train. The last ones of all rounds would stand there like an alphabet with gaps.
    /// </summary>
    private static Sprite Load(StagedRound round)
    {
        var last = (char)round.Right.Choice.Value;
        return Cards.Word($"{(char)(last - 2)}{(char)(last - 1)}{last}", Hue.At(round.Index));
    }
}
