using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game621;

/// <summary>On the ice, the child finds the figure of a number word, and each one adds a part to a snowman.</summary>
public sealed class Game621Scene() : ChallengeScene(621, Setting.Ice, new NumeralNames(level: 3))
{
    private static readonly Vector2 Board = new(-1.3f, 2.3f);
    private static readonly Vector2 SnowmanFeet = new(3.7f, -1.1f);
    private static readonly Ink Snow = 0xF4FAFF;

    /// <summary>In the order of building.</summary>
    private static readonly Action<Sketch>[] SnowmanParts =
    [
        s =>
        {
            s.Shadow(0, 0, 80);
            s.Bold(Oval(0, -58, 76, 62), Snow);
        },
        s =>
        {
            s.Line("M-40-150L-104-186M-86-176L-90-202M40-150L104-186M86-176L90-202", Paints.Bark, 7);
            s.Bold(Oval(0, -142, 56, 48), Snow);
            s.Flat(Disc(0, -146, 6) + Disc(0, -122, 6), Ink.Dusk);
        },
        s => s.Bold(Disc(0, -214, 42), Snow),
        s =>
        {
            s.Flat(Disc(15, -224, 5).Paired, Ink.Dusk);
            s.Line("M-16-198Q0-186 16-198", Ink.Dusk, 4);
            s.Solid(Polygon(-2, -217, 36, -209, -2, -204), Paints.Tangerine);
        },
        s =>
        {
            s.Solid(Tube("M-36-178Q0-166 36-178M24-174L34-132", 16), Paints.Cherry);
            s.Solid(Box(-28, -298, 56, 52, 6) + Box(-46, -254, 92, 12, 6), Paints.Cobalt);
        },
    ];

    public override Sprite Icon => Pictures.Snowman;

    protected override Line Story =>
        new(
            "Read the numbers with me, and we will build a snowman!",
            "¡Lee los números conmigo y haremos un muñeco de nieve!"
        );

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Override_Game_621_ChallengeController
            {
                frameObjecttofade =
                [
                    stage.Prop(Cards.Blank(Hue.Blue, 460, 180), Board, order: -10).Unseen(),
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
        stage.OwnSubjects();
        (stage.Rules.shouldSkipAfter3WrongAns, stage.OpensOnCover) = (true, true);
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.PointOutOptions(game.WiggleChallengeOption);
        stage.Every(round => round.Skip.Speech).Clear().Say(Patter.MoveOn);
        var snowman = new SceneObject("Snowman");
        stage.Earns(
            round =>
                stage.Prop(
                    Drawn.Sprite($"snowman part {round.Number}", SnowmanParts[round.Index]),
                    SnowmanFeet,
                    parent: snowman,
                    order: round.Number - 20
                ),
            Sounds.Rustle
        );
    }

    private Sprite Word(StagedRound round)
    {
        var number = (int)round.Lesson.Right[0].Value;
        var word = Lettering.Of(Language == Language.Spanish ? Wording.Spanish(number) : Wording.English(number));
        return word.Fitted(4.8f, 1.6f);
    }
}
