/*
 * Builds the ice scene: a card with a number word, four globes with figures, and a snowman that
 * gains a piece per round. Build hands the card and the words of the rounds to the controller,
 * which swaps and fades them as challenges come and go. The ending then enlarges the snowman and
 * brings it to the middle.
 */
namespace Tembra.Games.Challenge.Game621;

/// <summary>On the ice, the child finds the figure of a number word, and each one adds a part to a snowman.</summary>
public sealed class Game621Scene() : ChallengeScene(621, Setting.Ice, new NumeralNames(level: 3))
{
    private const float Nearness = 1.2f;
    private static readonly Vector2 Board = new(0, 2.3f);
    private static readonly Vector2 SnowmanFeet = new(4.4f, -1.1f);

    public override Sprite Icon => Pictures.Snowman;

    protected override Line Story =>
        new(
            "Read the numbers with me, and we will build a snowman!",
            "¡Lee los números conmigo y haremos un muñeco de nieve!"
        );

    protected override void Build(Stage stage)
    {
        // The order matters: the controller replaces the picture of the second object and fades
        // both. They start unseen and appear with the options.
        var game = stage.Controller(
            new Override_Game_621_ChallengeController
            {
                frameObjecttofade =
                [
                    stage.Prop(Cards.Blank(Hue.Blue, 460, 180), Board, order: -10).HeldUp(stage).Unseen(),
                    stage.Prop(Word(stage.Rounds[0]), Board, order: -9).Unseen(),
                ],
                spriteObject = stage.Each(Word),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Globe,
                Size = new(2.1f, 2.5f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        foreach (var part in game.frameObjecttofade)
            stage.Ending.Before.Fade(part, 0);
        stage.OwnSubjects();
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.PointOutOptions(game.WiggleChallengeOption);
        var snowman = new SceneObject("Snowman");
        // The order rises with the round, so later pieces lie over earlier ones.
        stage.Earns(
            round => stage.Prop(Snowmen.Piece(round.Index), SnowmanFeet, parent: snowman, order: round.Number - 20),
            Sounds.Rustle
        );
        // Scaling also moves the feet away from the origin, so the target subtracts their scaled
        // place. They would come to (5.28, -1.32), and the shift of (-5.28, -0.58) puts them at
        // (0, -1.9).
        stage
            .Ending.Before.Scale(snowman, Nearness, 0.8)
            .Move(snowman, new Vector2(0, -1.9f) - Nearness * SnowmanFeet, seconds: 0.8);
        var numbers = stage.Each(round => $"{round.Right.Choice.Value}");
        stage.Reunites(
            round =>
                Cards.Labelled(Lettering.Of(numbers[round.Index], among: numbers), NameOf(round), Hue.At(round.Index)),
            level: -4.1f,
            size: 2
        );
    }

    private Sprite Word(StagedRound round) => Lettering.Of(NameOf(round)).Fitted(4.8f, 1.6f);

    /// <summary>
    /// Needs at least one right answer in the lesson. Languages other than Spanish get the English
    /// word.
    /// </summary>
    private string NameOf(StagedRound round)
    {
        var number = (int)round.Lesson.Right[0].Value;
        return Language == Language.Spanish ? Wording.Spanish(number) : Wording.English(number);
    }
}
