/*
 * Stages a reading game with a row of word cards under a branch and pictures on lily pads. Each
 * round starts with the full row. The controller then fades all words but the round's own, and
 * that one slides to the middle to be read. After a right answer the frog hops to the picture, the
 * picture goes beside the word, and the frog returns to the bank. The ending brings in a finished
 * card for every round.
 */
using Tembra.Games.Sets.WordCards;

namespace Tembra.Games.Guided.Game355;

/// <summary>
/// At the pond, the child reads a word from the branch, and a frog hops along the bank to its picture.
/// </summary>
public sealed class Game355Scene() : GuidedScene(355, Setting.Pond, new ReadTheWord(level: 2))
{
    private const float CardWidth = 2.1f;
    private const float WordLevel = 2.2f;
    private const double SlideTime = 0.4;
    private static readonly Vector2 Bank = new(0, -1.25f);
    private static readonly Vector2 Behind = new(0, 1.25f);
    private static readonly Vector2 Middle = new(0, WordLevel);
    private static readonly Vector2 BesideWord = Middle + new Vector2(2.2f, 0);

    public override Sprite Icon => Pictures.Frog;
    protected override Line Story => new("This frog is learning to read!", "¡Esta rana está aprendiendo a leer!");

    /// <summary>A frog sits on the stage, so it would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Frog);

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Layout.Branch().Furniture!(stage.Scene.Setting), new Vector2(0, WordLevel + 0.75f), order: -8);
        // One card for each round, in round order, because the controller finds its word by
        // challenge number. The row is centred on index 2: with steps of 2.2, index 0 hangs at x =
        // -4.4 and index 4 at 4.4.
        var words = stage.Each(round =>
            stage
                .Prop(
                    Cards.Blank(Hue.At(round.Index), 200, 140).With(round.Lesson.Shown[0]),
                    new Vector2((round.Index - 2) * (CardWidth + 0.1f), WordLevel),
                    CardWidth
                )
                .Pegged()
        );
        var (picture, frog) = (new Delivery(stage), stage.Standing(Pictures.Frog, Bank, size: 1.6f, order: 20));
        var game = stage.Controller(new GP_Game_355ChallengeController { words = words, birdOption = picture.Load });
        stage.Options(
            new()
            {
                On = Holders.LilyPad,
                Size = new(3.1f, 2.3f),
                Layout = Layout.Arc(y: -2.25f, rise: -0.5f, width: 8.7f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsAtOptionsWith(game.OptionWiggle);
        foreach (var (round, word) in stage.Rounds.Zip(words))
        {
            // Prepared hidden for the ending, in a narrower row than the words that the child
            // reads from.
            var found = stage
                .Prop(stage.WordCard(round), new Vector2(stage.InRow(round, 1.85f), WordLevel - 0.2f), size: 1.9f)
                .Pegged()
                .Hidden();
            stage.Ending.Before.Enters(found);
            // Read now, before any slide. Read inside the callback, it would be the place to which
            // the card had moved, and the card would stay in the middle.
            var place = word.Position;
            // Every round begins with all words.
            foreach (var other in stage.Rounds)
                other.Prepare(() => word.Position = place);
            var glow = stage
                .Prop(
                    Props.Frame(200, 146, Hue.Yellow),
                    place,
                    CardWidth + 0.3f,
                    stage.DuringOnly(round, word),
                    order: 1
                )
                .Animated(Motions.Breathe);
            // The controller switches off the first target of a correct option, so the glow goes
            // out as soon as the right picture is chosen.
            round.Right.Record.targetObjData = [new() { targetObject = glow }];
            // The row stays whole for 0.6 seconds before the other words fade. The slide starts
            // 0.1 seconds after the signal, and the last wait lets the word arrive before the
            // question is spoken.
            round
                .Question.Before.Wait(0.6)
                .Signal(game.Fade2Words)
                .Wait(0.1)
                .Move(word, Middle, SlideTime)
                .Wait(SlideTime);
            // The wait equals the hop, so the frog has landed behind the answer before the steps
            // that follow.
            round.Solved.Before.Sound(Sounds.Ribbit).Move(frog, round.Right.Home + Behind, 0.6, hop: 1.2f).Wait(0.6);
            round.Solved.After.Move(frog, Bank, 0.6, hop: 1.2f);
            picture.Keeps(round, game.DeactivateCorrectOption, BesideWord, size: 1.6f, round.Group);
        }
    }
}
